/*
 * Plays the screen shown when a chapter ends. setData keeps the callback and passes the outcome to
 * the base class, show picks the title and the name, and start runs the sound and the three
 * tweens. A touch on the mask is ignored until mayClose is set; then it runs the callback and
 * closes the screen.
 */
import { tween } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { cover } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { column, picture, screen, text } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import type { MainEventResult } from '../state/eventOutcome';

const stampTime = 0.3;
const textAfter = 0.9;
const textTime = 0.3;

/** A chapter is over and the next one begins: a stamp comes down, and then the new chapter's name. */
export class principalLinePassChapterPrefab extends DataThor<MainEventResult> {
  private mayClose = false;
  private onClose: () => void = () => {};

  /**
   * The callback is stored before the base class gets the outcome. Without one, an empty function
   * takes its place, so _onMaskTouchEnd can call it unchecked.
   */
  override setData(outcome: MainEventResult, onClose = () => {}): void {
    this.onClose = onClose;
    super.setData(outcome);
  }

  override start(): void {
    super.start();
    AppMain.Invoke.AudioMgr.playSound('principalFinish');
    const { _img_stamp, _img_shadow, _texts } = this.$ui;
    Object.assign(_img_stamp, { scale: 10, opacity: 0 });
    tween(_img_stamp).to(stampTime, { scale: 1, opacity: 255 }, 'cubicIn').start();
    _img_shadow.opacity = 0;
    // The shadow waits 0.3 s for the stamp to land, then grows and fades for 0.6 s. It is gone at
    // 0.9 s, just when the text begins to appear.
    tween(_img_shadow).delay(stampTime).set({ opacity: 125 }).to(0.6, { scale: 4, opacity: 0 }, 'cubicOut').start();
    _texts.opacity = 0;
    tween(_texts).delay(textAfter).to(textTime, { opacity: 255 }).start();
    // Waits 0.9 + 2 * 0.3 = 1.5 s: the text is fully visible at 1.2 s and stays for another 0.3 s
    // before a touch can close the screen.
    this.scheduleOnce(
      () => {
        this.mayClose = true;
      },
      textAfter + 2 * textTime,
    );
  }

  protected override show({ oThreadPro }: MainEventResult): void {
    const [now = 0] = AppMain.Invoke.principalLineData.getPrincipalLineInfo().threadPro ?? [];
    // If the outcome holds chapter 3 and the player is now in 4, the title is
    // 6_principalLine_10010 with 4; if both are the same, it is 6_principalLine_10008.
    const isNew = now !== oThreadPro[0];
    this.$ui._txt_title.$i18nLabel.init(isNew ? '6_principalLine_10010' : '6_principalLine_10008', [now]);
    const name = AppMain.Invoke.Config.getRowAttr('principal_renown_chapter', 'chapter', now, 'chapter_name');
    this.$ui._txt_name.$i18nLabel.init(name ?? '');
  }

  _onMaskTouchEnd(): void {
    if (!this.mayClose) return;
    this.onClose();
    this.close();
  }
}

const seal = 'mainScene/img/principalLinePrefab/img_chapterSeal';
const stamp = { centerY: 70, width: 240, height: 240 };

export default screen(principalLinePassChapterPrefab, [
  cover,
  picture('_img_shadow', seal, stamp),
  picture('_img_stamp', seal, stamp),
  column('_texts', { centerY: -130, width: 900, height: 90, gap: 6 }, [
    text('_txt_title', { width: 900, size: 22, weight: 600, align: 'center', color: color.amber }),
    text('_txt_name', { width: 900, size: 38, bold: true, align: 'center' }),
  ]),
]);
