import { BattleData } from '../../battle/BattleData';
import { device } from '../../engine/device';
import { toggled } from '../../engine/ui/Toggle';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { escapeText } from '../../foundation/i18n/escapeText';
import { Thor } from '../../foundation/ui/Thor';
import { ZELIOSSDKHelper } from '../../sdk/ZELIOSSDKHelper';
import { frameOf, has, parseFrames } from './cameraFrames';

/** Where the battle keeps one edited list. */
const stores = {
  unit: { frames: 'cameraFrameCfg', imported: 'import3dCameraEvents', use: 'useCameraEditTool' },
  ship: { frames: 'cameraShipFrameCfg', imported: 'importShipCameraEvents', use: 'useCameraShipEditTool' },
} as const;

/** One list of camera events with what edits it: the unit's, or the carrier's. */
export class cameraFrameList extends Thor {
  static override readonly className: string = 'cameraFrameList';

  of: keyof typeof stores = 'unit';

  override start(): void {
    const { _toggleUse } = this.$ui;
    const { use } = stores[this.of];
    _toggleUse.$Toggle.isChecked = BattleData[use];
    _toggleUse.on(toggled, () => {
      BattleData[use] = _toggleUse.$Toggle.isChecked;
    });
    this.redraw();
  }

  showFrame(text: string): void {
    this.$ui._labFrame.$Label.string = text;
  }

  _onBtnSkeletonTouchEnd(): void {
    this.frames = BattleData[stores[this.of].imported].map((one) => ({ ...one, bEditFrame: true }));
  }

  _onBtnTextTouchEnd(): void {
    const box = this.$ui._editJson.$EditBox;
    const frames = parseFrames(box.string);
    box.string = '';
    if (frames) this.frames = frames;
    else TooltipText.show('格式有误，必须为json字符串');
  }

  _onBtnCopyTouchEnd(): void {
    const text = JSON.stringify(this.frames);
    if (device.kind === 'native') ZELIOSSDKHelper.copyText({ text });
    else device.copyText(text);
    TooltipText.show('已复制到剪切板');
  }

  _onBtnAddTouchEnd(): void {
    const asked = this.askedFrame();
    if (!asked) return;
    const { frame, name } = asked;
    if (has(this.frames, frame, name)) TooltipText.show(`已有该帧，（帧${frame}）（事件名${escapeText(name)}）`);
    else this.frames = [...this.frames, frameOf(frame, name, this.$ui._editValue.$EditBox.string)];
  }

  _onBtnDeleteTouchEnd(): void {
    const asked = this.askedFrame();
    if (!asked) return;
    this.frames = this.frames.filter(({ frame, eventName }) => frame !== asked.frame || eventName !== asked.name);
  }

  private askedFrame(): { frame: number; name: string } | null {
    const frame = this.$ui._editFrame.$EditBox.string;
    const name = this.$ui._editName.$EditBox.string;
    if (!/^\d+$/.test(frame)) TooltipText.show('请输入第几帧');
    else if (!name) TooltipText.show('请输入事件名称');
    else return { frame: Number(frame), name };
    return null;
  }

  private get frames() {
    return BattleData[stores[this.of].frames];
  }

  private set frames(frames) {
    BattleData[stores[this.of].frames] = frames.sort((a, b) => a.frame - b.frame);
    this.redraw();
  }

  private redraw(): void {
    this.$ui._scrollview.$ScrollViewE.initScrollview(this.frames, 'cfgSkillCameraEventItem');
  }
}
