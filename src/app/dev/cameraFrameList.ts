/*
 * Edits one list of camera events that lives in BattleData and not in the component. The side
 * named by of selects three BattleData fields through stores: the edited list, the imported events
 * and the flag for using the list. Import, paste, add and delete all assign to the frames setter,
 * which sorts, stores and redraws, so the screen and the stored list stay in step.
 */
import { BattleData } from '../../battle/BattleData';
import { device } from '../../engine/device';
import { toggled } from '../../engine/ui/Toggle';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { escapeText } from '../../foundation/i18n/escapeText';
import { button, checkBox, input, list, panel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { type Box, has, type Piece, row, text } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { ZELIOSSDKHelper } from '../../sdk/ZELIOSSDKHelper';
import { frameOf, hasFrame, parseFrames } from './cameraFrames';
import item from './cfgSkillCameraEventItem';

/** Where the battle keeps one edited list. */
const stores = {
  unit: { frames: 'cameraFrameCfg', imported: 'import3dCameraEvents', use: 'useCameraEditTool' },
  ship: { frames: 'cameraShipFrameCfg', imported: 'importShipCameraEvents', use: 'useCameraShipEditTool' },
} as const;

/** One list of camera events with what edits it: the unit's, or the carrier's. */
export class cameraFrameList extends Thor {
  /**
   * Must be set before start() runs, because the flag and the list are chosen by it there.
   * frameList supplies it when it attaches the component.
   */
  of: keyof typeof stores = 'unit';

  override start(): void {
    const { _toggleUse } = this.$ui;
    const { use } = stores[this.of];
    // The box is set from the stored flag before the listener is attached, so this first
    // assignment is not written back.
    _toggleUse.$Toggle.isChecked = BattleData[use];
    _toggleUse.on(toggled, () => {
      BattleData[use] = _toggleUse.$Toggle.isChecked;
    });
    // Draws what BattleData already holds, without sorting or storing it again.
    this.redraw();
  }

  showFrame(text: string): void {
    this.$ui._labFrame.$Label.string = text;
  }

  _onBtnSkeletonTouchEnd(): void {
    // Replaces the whole edited list with copies, so the imported events keep their own objects
    // and order and can be imported again. If nothing has been imported yet, the list becomes
    // empty.
    this.frames = BattleData[stores[this.of].imported].map((one) => ({ ...one, bEditFrame: true }));
  }

  _onBtnTextTouchEnd(): void {
    const box = this.$ui._editJson.$EditBox;
    // The box is emptied even when the text is refused. A refused text leaves the current list as
    // it was.
    const frames = parseFrames(box.string);
    box.string = '';
    if (frames) this.frames = frames;
    else TooltipText.show('格式有误，必须为json字符串');
  }

  _onBtnCopyTouchEnd(): void {
    // This is the form that parseFrames reads back, except that the "[]" of an empty list is
    // refused there.
    const text = JSON.stringify(this.frames);
    if (device.kind === 'native') ZELIOSSDKHelper.copyText({ text });
    else device.copyText(text);
    TooltipText.show('已复制到剪切板');
  }

  _onBtnAddTouchEnd(): void {
    const asked = this.askedFrame();
    // askedFrame() has already told the user what is missing.
    if (!asked) return;
    const { frame, name } = asked;
    // Frame and name together identify an event: frame 12 may hold both a camera and a shake
    // event, but not the same name twice. To change a value, the event has to be deleted and added
    // again.
    if (hasFrame(this.frames, frame, name)) TooltipText.show(`已有该帧，（帧${frame}）（事件名${escapeText(name)}）`);
    else this.frames = [...this.frames, frameOf(frame, name, this.$ui._editValue.$EditBox.string)];
  }

  _onBtnDeleteTouchEnd(): void {
    const asked = this.askedFrame();
    if (!asked) return;
    // An event goes only when both frame and name match, and the value box plays no part. With no
    // match the list keeps its content and is merely drawn again.
    this.frames = this.frames.filter(({ frame, eventName }) => frame !== asked.frame || eventName !== asked.name);
  }

  /**
   * Reads the frame and the name for adding and deleting. The frame must be digits only, so 0 is
   * allowed and "007" becomes 7, but a sign, a point or a space is refused. The name is taken
   * untrimmed, so spaces in it count when events are compared.
   */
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
    // sort() works in place, which is harmless to others because the callers in this class pass a
    // newly made array. Events of the same frame keep their order: 30, 12a, 12b becomes 12a, 12b,
    // 30.
    BattleData[stores[this.of].frames] = frames.sort((a, b) => a.frame - b.frame);
    this.redraw();
  }

  private redraw(): void {
    this.$ui._scrollview.$ScrollViewE.initScrollview(this.frames, 'cfgSkillCameraEventItem');
  }
}

const small = { size: 17, height: 44 };

/**
 * place is spread after the width, so a caller may override the 400 as well as set the edges. The
 * name comes last because it is what the editor uses to reach the panel.
 */
export const frameList = (name: string, of: cameraFrameList['of'], place: Box): Piece =>
  panel(
    { width: 400, ...place, blocks: true, with: has(cameraFrameList, { of }) },
    [
      text('title', {
        key: of === 'unit' ? 'dev_unitCamera' : 'dev_shipCamera',
        size: 22,
        bold: true,
        left: 20,
        top: 16,
        width: 230,
      }),
      text('_labFrame', { size: 20, weight: 600, color: color.cyan, right: 20, top: 17, width: 130 }),
      checkBox('_toggleUse', { left: 20, top: 56 }),
      text('use', { key: 'dev_useList', size: 17, left: 58, top: 59, width: 300 }),
      row('imports', { left: 20, right: 20, top: 96, height: 44 }, [
        button('_btnSkeleton', 'dev_fromSkeleton', { ...small, width: 176 }),
        button('_btnCopy', 'dev_copy', { ...small, width: 176 }),
      ]),
      row('texts', { left: 20, right: 20, top: 148, height: 44 }, [
        input('_editJson', { ...small, hint: 'dev_json', width: 176 }),
        button('_btnText', 'dev_fromText', { ...small, width: 176 }),
      ]),
      list('_scrollview', { left: 20, right: 20, top: 204, bottom: 124, gap: 4, cell: item }),
      row('entry', { left: 20, right: 20, bottom: 68, height: 44 }, [
        input('_editFrame', { ...small, hint: 'dev_frame', width: 76 }),
        input('_editName', { ...small, hint: 'dev_event', width: 144 }),
        input('_editValue', { ...small, hint: 'dev_value', width: 124 }),
      ]),
      row('changes', { left: 20, right: 20, bottom: 16, height: 44 }, [
        button('_btnDelete', 'dev_delete', { ...small, width: 176 }),
        button('_btnAdd', 'dev_add', { ...small, width: 176 }),
      ]),
    ],
    name,
  );
