import { device } from '../../engine/device';
import { game } from '../../engine/Game';
import type { BoundNode } from '../../engine/node/Node';
import { slid } from '../../engine/ui/Slider';
import { AppConst } from '../../foundation/AppConst';
import { AppMain } from '../../foundation/AppMain';
import { FrameRate } from '../../foundation/FrameRate';
import { restart } from '../../foundation/restart';
import { StorageEx } from '../../foundation/tools/StorageEx';
import { Thor } from '../../foundation/ui/Thor';
import { channel } from '../../sdk/channels';
import { ZELASDKHelper } from '../../sdk/ZELASDKHelper';

const presets = ['low', 'mid', 'height'] as const;
/** What the row of account buttons takes of the panel. */
const accountButtonsHeight = 44;

type Preset = (typeof presets)[number];

/** Volumes, frame rate, gift codes and the account. */
export class settingPrefab extends Thor {
  static override readonly className: string = 'settingPrefab';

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
    if (!AppConst.GP_TEST_PASS) this.$ui._panel.height -= accountButtonsHeight;
    this.$ui._labAccount.$Label.string = userData.getUid();
    this.$ui._labVersion.$Label.string = versionText();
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
    if (!AppConst.isWxGame()) game.frameRate = FrameRate[preset];
    this.showFrameRate();
  }

  private showFrameRate(): void {
    const rate = game.frameRate;
    const chosen: Preset = rate < FrameRate.mid ? 'low' : rate < FrameRate.height ? 'mid' : 'height';
    for (const preset of presets) {
      this.$ui[`_lab_${preset}`].active = preset === chosen;
      this.$ui[`_lab_${preset}Gray`].active = preset !== chosen;
    }
    this.$ui._img_setFrame.x = this.$ui[`_node_${chosen}Frame`].x;
    StorageEx.set('gameFrameRate', rate);
  }

  // ---- gift code, notifications, account

  _onBtnCdKeyTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab('mainScene/prefabs/settingPrefab/cdKeyPrefab', 'Canvas');
  }

  _onBtn_aiHelpTouchEnd(): void {
    channel()?.openSupport();
  }

  _onBtn_switchTouchEnd(): void {
    const account = channel();
    if (account) account.switchAccount();
    else restart();
  }

  _onBtn_binduserTouchEnd(): void {
    ZELASDKHelper.bindUser('13');
  }
}

function bindVolume(slider: BoundNode, volume: number, set: (volume: number) => void): void {
  slider.$Slider.progress = volume;
  slider.on(slid, () => set(slider.$Slider.progress));
}

function versionText(): string {
  const { localHotVersion } = globalThis as { localHotVersion?: string };
  const hot = device.kind === 'native' && localHotVersion ? `, hot v${localHotVersion}` : '';
  return `v${AppConst.VERSION}${hot}`;
}
