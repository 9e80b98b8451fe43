/*
 * Shows and changes the volumes and the frame rate, and leads to gift codes, support and account
 * actions. `start` fills the controls from the audio manager, the user data and the game. From
 * then on each slider passes its value straight to the audio manager, while a tap on a preset sets
 * `game.frameRate` and redraws from it. The game's rate is thus the one source for the marker, the
 * labels and the stored value. Layout helpers at the end build the nodes whose names the class
 * puts together from the presets.
 */
import { device } from '../../engine/device';
import { game } from '../../engine/Game';
import type { Node } from '../../engine/node/Node';
import { Button } from '../../engine/ui/Button';
import { slid } from '../../engine/ui/Slider';
import { Toggle } from '../../engine/ui/Toggle';
import { AppMain } from '../../foundation/AppMain';
import { FrameRate } from '../../foundation/FrameRate';
import { button, popup, slider } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, column, framed, has, type Piece, picture, row, screen, text } from '../../foundation/layout/pieces';
import { AppConst } from '../../foundation/settings/AppConst';
import { StorageEx } from '../../foundation/tools/StorageEx';
import { Thor } from '../../foundation/ui/Thor';
import { channel } from '../../sdk/channels';
import { restart } from '../../sdk/restart';
import { ZELASDKHelper } from '../../sdk/ZELASDKHelper';

/**
 * Each name is both a key of `FrameRate` and a part of node names such as `_lab_low` and
 * `_node_lowFrame`, so a change here must reach the layout and the tap handlers too.
 */
const presets = ['low', 'mid', 'height'] as const;
/** What the row of account buttons takes of the panel. */
const accountButtonsHeight = 44;

type Preset = (typeof presets)[number];

/** Volumes, frame rate, gift codes and the account. */
export class settingPrefab extends Thor {
  /**
   * Meant to run once per dialog: it attaches slider handlers and may shorten the panel, and a
   * second run would do both again.
   */
  override start(): void {
    const { AudioMgr, userData } = AppMain.Invoke;
    const { _slider_music, _slider_sound, _slider_dubber, _btn_aiHelp, _btn_switch, _btn_binduser } = this.$ui;
    AudioMgr.playSound('common_enter');
    bindVolume(_slider_music, AudioMgr.getMusicConfiguration(), (volume) => AudioMgr.setMusicVolume(volume));
    bindVolume(_slider_sound, AudioMgr.getSoundConfiguration(), (volume) => AudioMgr.setSoundVolume(volume));
    bindVolume(_slider_dubber, AudioMgr.getDubberSoundConfiguration(), (volume) =>
      AudioMgr.setDubberSoundVolume(volume),
    );
    for (const button of [_btn_aiHelp, _btn_switch, _btn_binduser]) button.active = AppConst.GP_TEST_PASS;
    // Closes the gap that the hidden buttons leave: a panel 626 high becomes 582.
    if (!AppConst.GP_TEST_PASS) this.$ui._panel.height -= accountButtonsHeight;
    this.$ui._labAccount.$Label.string = userData.getUid();
    this.$ui._labVersion.$Label.string = versionText();
    // Comes without a tap, so opening the dialog also writes the current rate to storage.
    this.showFrameRate();
  }

  // ---- frame rate

  _onNode_lowFrameTouchEnd(): void {
    this.setFrameRate('low');
  }

  _onNode_midFrameTouchEnd(): void {
    this.setFrameRate('mid');
  }

  _onNode_heightFrameTouchEnd(): void {
    this.setFrameRate('height');
  }

  /** A mini-game runs at the rate that suits its device. */
  private setFrameRate(preset: Preset): void {
    // In a mini-game the tap leaves the rate alone, and the redraw below keeps the marker where it
    // was.
    if (!AppConst.isWxGame()) game.frameRate = FrameRate[preset];
    this.showFrameRate();
  }

  /**
   * Reads the rate back from the game instead of taking the tapped preset, so the display is right
   * even when the tap changed nothing.
   */
  private showFrameRate(): void {
    const rate = game.frameRate;
    // A rate between two presets counts as the lower one, and anything below `mid` as low. A rate
    // equal to `FrameRate.mid` fails the first test, passes the second and gives 'mid'.
    const chosen: Preset = rate < FrameRate.mid ? 'low' : rate < FrameRate.height ? 'mid' : 'height';
    for (const preset of presets) {
      // Exactly one preset shows its bright name; the others show the grey one in its place.
      this.$ui[`_lab_${preset}`].active = preset === chosen;
      this.$ui[`_lab_${preset}Gray`].active = preset !== chosen;
    }
    // The x can be copied as it is because the row of nodes is as wide as the box that holds the
    // marker.
    this.$ui._img_setFrame.x = this.$ui[`_node_${chosen}Frame`].x;
    // Stores the number itself, not the preset's name, so a rate between presets is kept
    // unrounded.
    StorageEx.set('gameFrameRate', rate);
  }

  // ---- gift code, notifications, account

  _onBtnCdKeyTouchEnd(): void {
    // The path has to match a key of `settingPrefabs`.
    AppMain.Invoke.Loader.loadPrefab('mainScene/prefabs/settingPrefab/cdKeyPrefab', 'Canvas');
  }

  _onBtn_aiHelpTouchEnd(): void {
    // Without a channel the tap does nothing.
    channel()?.openSupport();
  }

  _onBtn_switchTouchEnd(): void {
    const account = channel();
    // Where no channel can switch the account, a restart takes its place.
    if (account) account.switchAccount();
    else restart();
  }

  _onBtn_binduserTouchEnd(): void {
    ZELASDKHelper.bindUser('13');
  }
}

/**
 * Sets the start value before listening, so that filling the slider doesn't send the same volume
 * back to `set`.
 */
function bindVolume(slider: Node, volume: number, set: (volume: number) => void): void {
  slider.$Slider.progress = volume;
  slider.on(slid, () => set(slider.$Slider.progress));
}

/**
 * Names the hot version just on native devices that have one: with version 1.2.0 and hot version 7
 * it gives "v1.2.0, hot v7", elsewhere "v1.2.0".
 */
function versionText(): string {
  const { localHotVersion } = globalThis as { localHotVersion?: string };
  const hot = device.kind === 'native' && localHotVersion ? `, hot v${localHotVersion}` : '';
  return `v${AppConst.VERSION}${hot}`;
}

/** The whole row switches its tick. */
function isToggle(row: Node): void {
  // Needs a node `on` somewhere below the row; in the layout it sits inside `box`.
  row.addComponent(Toggle).checkMark = row.find('on');
}

/**
 * The text key also serves as the node's name, so one key can't head two sections without a name
 * clash.
 */
const heading = (key: string, top: number): Piece =>
  text(key, { key, size: 16, weight: 600, color: color.dim, left: 0, top, width: 300 });

/**
 * The row gets a name of its own, which leaves the plain name to the slider that `start` looks up.
 * Label, gap and slider take 110 + 16 + 490 = 616 of the 632.
 */
const volume = (name: string, key: string): Piece =>
  row(`${name}Row`, { width: 632, height: 44, gap: 16 }, [
    text('label', { key, size: 19, width: 110, align: 'left' }),
    slider(name, { width: 490 }),
  ]);

/**
 * Holds the grey name alone; the bright one is a sibling of the marker, made by `chosenName`.
 */
const preset = (name: string, key: string): Piece =>
  framed(`_node_${name}Frame`, 'ui/panel', { width: 200, height: 48, with: has(Button) }, [
    text(`_lab_${name}Gray`, { key, size: 19, color: color.dim, width: 180 }),
  ]);

/** The names stand above the marker, which moves from preset to preset. */
const chosenName = (name: string, key: string, centerX: number): Piece =>
  text(`_lab_${name}`, { key, size: 19, weight: 600, color: color.cyan, centerX, width: 180, active: false });

/**
 * Three frames of 200 with two gaps of 16 fill the 632 of the preset box, so neighbouring centres
 * lie 216 apart and the bright names stand at -216, 0 and 216. Order matters in that box: the
 * marker comes after the nodes to cover the grey name, and the bright names after the marker. The
 * account buttons start at 52 from the bottom, 8 above the account row, which is 44 high.
 */
export default screen(settingPrefab, [
  popup('1_setting_100003', { width: 680, height: 626 }, [
    heading('1_setting_100004', 0),
    column('volumes', { left: 0, top: 26, width: 632, height: 140, gap: 2 }, [
      volume('_slider_music', '1_setting_100005'),
      volume('_slider_sound', '1_setting_100006'),
      volume('_slider_dubber', '1_setting_100007'),
    ]),
    heading('1_setting_100008', 178),
    box('presets', { left: 0, top: 206, width: 632, height: 48 }, [
      row('nodes', { width: 632, height: 48, gap: 16 }, [
        preset('low', '1_setting_100009'),
        preset('mid', '1_setting_100010'),
        preset('height', '1_setting_100011'),
      ]),
      framed('_img_setFrame', 'ui/panelOn', { width: 200, height: 48 }),
      chosenName('low', '1_setting_100009', -216),
      chosenName('mid', '1_setting_100010', 0),
      chosenName('height', '1_setting_100011', 216),
    ]),
    heading('1_setting_100012', 272),
    framed('_push', 'ui/row', { left: 0, top: 300, width: 632, height: 48, with: isToggle }, [
      text('label', { key: '1_setting_100013', size: 18, left: 16, right: 70 }),
      picture('box', 'ui/box', { right: 14, width: 28, height: 28 }, [
        picture('on', 'ui/check', { width: 20, height: 20 }),
      ]),
    ]),
    heading('ui_giftCode', 366),
    framed('_btnCdKey', 'ui/row', { left: 0, top: 394, width: 632, height: 48, with: has(Button) }, [
      picture('icon', 'ui/icon/gift', { left: 14, width: 24, height: 24, color: color.amber }),
      text('label', { key: '1_setting_100014', size: 18, left: 50, right: 50 }),
      picture('next', 'ui/next', { right: 16, width: 12, height: 20 }),
    ]),
    row('account', { left: 0, bottom: 0, width: 470, height: 44, gap: 10 }, [
      text('label', { key: '1_setting_100015', size: 16, color: color.dim, width: 110, align: 'left' }),
      text('_labAccount', { size: 17, width: 350, align: 'left' }),
    ]),
    row('buttons', { right: 0, bottom: 52, width: 632, height: 44, justify: 'end' }, [
      button('_btn_aiHelp', '6_aihelp_10001', { width: 140, height: 44, size: 17 }),
      button('_btn_switch', '1_setting_100016', { width: 160, height: 44, size: 17 }),
      button('_btn_binduser', 'ui_bindUser', { width: 140, height: 44, size: 17 }),
    ]),
    text('_labVersion', { size: 16, color: color.dim, right: 0, bottom: 12, width: 220, align: 'right' }),
  ]),
]);
