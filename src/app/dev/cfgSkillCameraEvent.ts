/*
 * Reads camera events out of the chosen skeletons into BattleData, where the two frame lists can
 * import them. The ids and animation names must be in BattleData before the node starts, because
 * they are read only then. During play the battle sends its frame numbers as events, which are
 * passed on to the list of the unit or the ship. Destroying the editor clears the unit's values
 * and sets the normal time scale again.
 */
import { BattleData, type CameraFrame } from '../../battle/BattleData';
import { EditEvent } from '../../engine/ui/EditBox';
import { slid } from '../../engine/ui/Slider';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { button, iconButton, input, panel, slider } from '../../foundation/layout/controls';
import { box, row, screen, text, whole } from '../../foundation/layout/pieces';
import { AppConst } from '../../foundation/settings/AppConst';
import { Thor } from '../../foundation/ui/Thor';
import { cameraFrameList, frameList } from './cameraFrameList';
import { framesOf } from './cameraFrames';

const slowestMissile = 60;

/** Stands over a battle and edits the camera and shake events of the skill animation that plays there. */
export class cfgSkillCameraEvent extends Thor {
  override start(): void {
    const { _slider, _editMissile, _ship } = this.$ui;
    Event.on(EventKeyEnum.GM_battle_skill_frame, this.onFrame, this);
    Event.on(EventKeyEnum.GM_battle_ship_skill_frame, this.onShipFrame, this);
    // The slider's progress is used as the time scale itself, without conversion.
    _slider.on(slid, () => this.setSpeed(_slider.$Slider.progress));
    _editMissile.on(EditEvent.ended, this.setMissileSpeed, this);
    // The ship's list shows only when both a tech id and an animation were entered.
    _ship.active = Boolean(BattleData.import3dCameraTechId && BattleData.importCameraShipAni);
    // Only the display is set here; the battle keeps the time scale it has.
    this.showSpeed(BattleData.timeScale1);
    // Not awaited: start() returns while the skeletons are still loading, and the lists can import
    // nothing until the events have arrived.
    void this.importEvents();
  }

  override onDestroy(): void {
    // With this name empty, a newly started editor reads no unit skeleton until a name is entered
    // again.
    BattleData.import3dCameraAnimName = '';
    BattleData.import3dCameraEvents = [];
    BattleData.import3dCameraEventsSucc = false;
    BattleData.useCameraEditTool = false;
    BattleData.cameraFrameCfg = [];
    // The time scale belongs to the battle, so a slow speed chosen here would otherwise outlast
    // the editor.
    BattleData.setTimeScale(BattleData.timeScale1);
  }

  _onBtnOpenTouchEnd(): void {
    this.$ui._panel.active = true;
    this.$ui._btnOpen.active = false;
  }

  _onBtnHideTouchEnd(): void {
    // Without a battle beneath it nothing else would close it.
    if (this.node.parent === AppMain.Invoke.Loader.getNodeTop()) return this.close();
    this.$ui._panel.active = false;
    this.$ui._btnOpen.active = true;
  }

  _onBtnSpeed1TouchEnd(): void {
    this.setSpeed(BattleData.timeScale1);
  }

  _onBtnSpeed2TouchEnd(): void {
    this.setSpeed(BattleData.timeScale2);
  }

  private onFrame(frame: number): void {
    // The component is certain to be there, since frameList attaches it to both panels.
    this.$ui._unit.getComponent(cameraFrameList)!.showFrame(`${frame}帧`);
  }

  private onShipFrame(frame: number): void {
    this.$ui._ship.getComponent(cameraFrameList)!.showFrame(`母舰${frame}帧`);
  }

  private setSpeed(speed: number): void {
    BattleData.setTimeScale(speed);
    this.showSpeed(speed);
  }

  private showSpeed(speed: number): void {
    // Moves the slider too, so that it agrees with a speed chosen by button.
    this.$ui._slider.$Slider.progress = speed;
    // Cuts to two decimals without rounding: 0.678 becomes 67 and then 0.67.
    this.$ui._labSpeed.$Label.string = `播放速度${Math.trunc(speed * 100) / 100}`;
  }

  private setMissileSpeed(): void {
    const text = this.$ui._editMissile.$EditBox.string.trim();
    // An empty text gives 0 and not NaN, so it passes the check below and is told apart later by
    // the text itself.
    const speed = Number(text);
    if (Number.isNaN(speed)) TooltipText.show('格式有误');
    else if (AppConst.isWebTest()) {
      // An empty box stores 0. Typed numbers lose their fraction and are raised to at least 60:
      // "120.9" gives 120, while "45" and even "0" give 60. Outside a web test a valid number
      // changes nothing.
      BattleData.replaceMissileFlySpeed = text ? Math.max(slowestMissile, Math.trunc(speed)) : 0;
    }
  }

  private async importEvents(): Promise<void> {
    // The four values are taken before the first await, so clearing BattleData while a skeleton
    // loads does not alter what is read here.
    const { import3dCameraHeroId, import3dCameraAnimName, import3dCameraTechId, importCameraShipAni } = BattleData;
    if (import3dCameraHeroId && import3dCameraAnimName) {
      // A hero without a spineBones entry uses its own id as the folder name: id 101 then leads to
      // heroSpine/101.
      const spine = AppMain.Invoke.Config.getRowAttr('hero', 'id', import3dCameraHeroId, 'spineBones', true);
      const events = await this.read(`heroSpine/${spine ?? import3dCameraHeroId}`, import3dCameraAnimName);
      // An animation without camera events gives an empty array, which is truthy, so it still
      // counts as a success; only a null from read() leaves the old values and the flag alone.
      if (events) Object.assign(BattleData, { import3dCameraEvents: events, import3dCameraEventsSucc: true });
    }
    // The ship is read after the unit. A failed unit doesn't prevent it, because read() turns a
    // failure into null.
    if (import3dCameraTechId && importCameraShipAni) {
      const spine = AppMain.Invoke.Config.getRowAttr('mothership_tech', 'type', import3dCameraTechId, 'spine');
      const events = await this.read(`shipSpine/${spine}`, importCameraShipAni);
      if (events) Object.assign(BattleData, { importShipCameraEvents: events, importShipCameraEventsSucc: true });
    }
  }

  /** Nothing when the skeleton can't be read, or when the editor was closed meanwhile. */
  private async read(skeleton: string, animation: string): Promise<CameraFrame[] | null> {
    const { Loader } = AppMain.Invoke;
    try {
      const asset = await Loader.load('skeleton', `$bundleBattle/spine/${skeleton}`);
      Loader.letGo(asset);
      // Checked after the wait, because otherwise the events would be written into BattleData
      // after onDestroy() had cleared them.
      return this.isValid ? framesOf(asset.data, animation) : null;
    } catch {
      if (this.isValid) TooltipText.show('格式有误，必须为json字符串');
      return null;
    }
  }
}

/**
 * The speed row has 416 - 40 = 376 to fill. The two buttons and the input take 62 + 62 + 164 =
 * 288, which leaves 88 for the hide button and the gaps.
 */
export default screen(cfgSkillCameraEvent, [
  iconButton('_btnOpen', 'ui/icon/camera', { left: 16, top: 80, safe: true }),
  box('_panel', { ...whole, active: false }, [
    frameList('_unit', 'unit', { left: 16, top: 16, bottom: 16, safe: true }),
    frameList('_ship', 'ship', { right: 16, top: 16, bottom: 16, safe: true }),
    panel({ bottom: 16, width: 416, height: 132, blocks: true }, [
      text('_labSpeed', { left: 20, top: 18, width: 150, size: 18, weight: 600 }),
      slider('_slider', { right: 20, top: 8, width: 210 }),
      row('speeds', { left: 20, right: 20, bottom: 16, height: 44 }, [
        button('_btnSpeed1', `${BattleData.timeScale1}×`, { width: 62, height: 44 }),
        button('_btnSpeed2', `${BattleData.timeScale2}×`, { width: 62, height: 44 }),
        input('_editMissile', { hint: 'dev_missileSpeed', size: 17, width: 164, height: 44 }),
        iconButton('_btnHide', 'ui/close', { size: 18 }),
      ]),
    ]),
  ]),
]);
