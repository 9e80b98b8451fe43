/*
 * Fills the panel for a finished chapter from a thread of it and the outcomes in the campaign
 * data's current focus. It shows the share of endings seen as a number and a ring that count up
 * together, and one cell for each ending. Looking back on a chapter leaves only the replay button,
 * which then moves down and takes the main look. The buttons lead to the next chapter through
 * visitChapter, or to the replay popup unless a replay already runs.
 */
import { tween, tweens } from '../../engine/time/Tween';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { amberButton, panel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  box,
  column,
  dressFrame,
  framed,
  has,
  picture,
  row,
  text,
  whole,
  widget,
} from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { DataThor } from '../../foundation/ui/DataThor';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import { everyEvent } from '../events/eventSlots';
import type { ChapterLev } from '../tables/ThreadTable';
import { endingCompletion, replaysLeft, visitChapter } from './chapters';
import ending from './endingItem';
import { offerRunningReplay } from './principalLineTipsPrefab';
import { Ring } from './Ring';

export interface ChapterEnd {
  /** A thread of the chapter, the one whose endings count. */
  oThreadId: number;
  /** The player looks back on it: the way on is in the chapter list. */
  isPassBack?: boolean;
  /**
   * Makes the seal come down with a stamp; otherwise it is simply there.
   */
  hasJustEnded?: boolean;
}

const replayDialog = 'mainScene/prefabs/mainLinePrefab/mainLineChallengeResetPrefab';
const countTime = 0.5;

/** Beside the map of a finished chapter: how much of its end the player has seen, the next chapter, and the replay. */
export class mainLineChapterBackPrefab extends DataThor<ChapterEnd> {
  /**
   * A thread that belongs to no chapter counts as chapter 0, so the callers needn't deal with
   * undefined.
   */
  private get place(): ChapterLev {
    return AppMain.Invoke.mainLineData.GetChapterLev(this.content.oThreadId) ?? [0, 0];
  }

  protected override show({ oThreadId, isPassBack = false, hasJustEnded }: ChapterEnd): void {
    const { Config, MainLineManager, mainLineData } = AppMain.Invoke;
    const [chapter] = this.place;
    const name = Config.getRowAttr('principal_renown_chapter', 'chapter', chapter, 'chapter_name');
    this.$ui._txt_name.$i18nLabel.init(name ?? '');
    // The percentage and the cells read the same outcomes, so they can't disagree about what was
    // seen.
    const { recodeMap } = mainLineData.getFocus();
    this.countUp(endingCompletion(oThreadId, recodeMap));
    if (hasJustEnded) this.stamp();
    // Outcomes are kept under thread and slot, such as 10009-2; any truthy entry counts as seen.
    const endings = everyEvent(oThreadId).map(({ eventId, indexPos }) => ({
      eventId,
      isSeen: Boolean(recodeMap[`${oThreadId}-${indexPos}`]),
    }));
    fillRows(this.$ui._endings, ending, endings);

    const { _img_nextChapter, _img_rechallenge, _txt_rechallenge, _txt_later, _middle } = this.$ui;
    const opensAt = MainLineManager.setting('repeat_open');
    // The thread in focus decides, not the chapter shown, so reaching opensAt opens the replay on
    // every finished chapter at once.
    const isOpen = mainLineData.getFocus().threadId >= opensAt;
    _img_nextChapter.active = !isPassBack;
    _img_rechallenge.active = isOpen;
    // Alone it is the main thing to do here.
    _img_rechallenge.$Widget.place = { ..._img_rechallenge.$Widget.place, bottom: isPassBack ? 18 : 90 };
    dressFrame(_img_rechallenge, isPassBack ? 'ui/buttonMain' : 'ui/button');
    _txt_rechallenge.$Label.color = isPassBack ? color.onAmber : color.text;
    // The middle ends 10 above the topmost button: 18 + 60 + 10 = 88 with one, 90 + 60 + 10 = 160
    // with two.
    _middle.$Widget.place = { ..._middle.$Widget.place, bottom: isPassBack ? 88 : 160 };
    // The prologue gets no hint that its replay comes later.
    _txt_later.active = !isOpen && chapter > 0;
    // Names the chapter to finish first, the one holding the thread just before the opening one.
    // If that were 10010, thread 10009 would give chapter 1. The default stands in only for a
    // missing chapter, not for 0.
    const [before = 1] = mainLineData.GetChapterLev(opensAt - 1) ?? [];
    _txt_later.$i18nLabel.init('6_mainLine_10054', [before]);
  }

  private stamp(): void {
    const { _img_seal } = this.$ui;
    // The tween starts from the values the node has, so the large, invisible seal must be set
    // first. It waits 0.3 seconds and lands at 0.6.
    Object.assign(_img_seal, { scale: 5, opacity: 0 });
    tween(_img_seal).delay(0.3).to(0.3, { scale: 1, opacity: 255 }, 'cubicIn').start();
  }

  private countUp(percent: number): void {
    const { _ring, _txt_percent } = this.$ui;
    // A plain object carries the running value, since the number and the ring are both drawn from
    // it at each step.
    const count = { value: 0 };
    const draw = () => {
      // Rounding up shows 33 from 32.1 on; the end value is whole already, so it stays exact.
      _txt_percent.$Label.string = `${Math.ceil(count.value)}%`;
      _ring.$Ring.share = count.value / 100;
    };
    // Drawn once at 0, so that the former percentage doesn't show until the first step.
    draw();
    // A count still running from an earlier show would write to the same label and ring as the new
    // one.
    tweens.stop(_ring);
    // The panel itself is on its way in, which ends whatever else moves it.
    tween(count).bind(_ring).to(countTime, { value: percent }, 'cubicOut', draw).start();
  }

  _onImg_nextChapterTouchEnd(): void {
    const next = this.place[0] + 1;
    // After the last chapter there is no row for the next number, and the player gets a message
    // instead of an empty map.
    const isThere = AppMain.Invoke.Config.get('principal_renown_chapter')?.getRowFromColName('chapter', next);
    if (isThere) visitChapter(next);
    else TooltipText.i18nShow('6_mainLine_10050', [next]);
  }

  /**
   * The order matters: with no replays left the player only gets a message, then a running replay
   * is offered, and only then does the popup open. It receives the chapter and level pair as its
   * content.
   */
  _onImg_rechallengeTouchEnd(): void {
    if (!replaysLeft()) TooltipText.i18nShow('6_mainLine_10061');
    else if (!offerRunningReplay()) openPopup(replayDialog, this.place);
  }
}

const seal = 'mainScene/img/principalLinePrefab/img_chapterSeal';
const wide = { left: 24, right: 24, height: 60 };

/**
 * The bottom values of _middle and _img_rechallenge are only the start; show replaces them on each
 * call, so a change here has to be made there too.
 */
export default widget(mainLineChapterBackPrefab, 402, 526, [
  panel(whole),
  text('_txt_state', {
    key: 'ui_chapterComplete',
    left: 24,
    right: 116,
    top: 18,
    size: 18,
    bold: true,
    color: color.green,
  }),
  text('_txt_name', { left: 24, right: 116, top: 40, height: 36, size: 26, bold: true }),
  picture('_img_seal', seal, { right: 18, top: 8, width: 92, height: 92 }),
  // In the middle between the name and the buttons, however many there are.
  box('_middle', { left: 24, right: 24, top: 78, bottom: 160 }, [
    column('seen', { width: 354, height: 278, gap: 8 }, [
      box('_ring', { width: 156, height: 156, with: has(Ring) }, [
        text('_txt_percent', { size: 42, bold: true, width: 110, align: 'center' }),
      ]),
      text('completion', {
        key: '6_mainLine_10007',
        width: 354,
        height: 24,
        size: 18,
        align: 'center',
        color: color.dim,
      }),
      row('_endings', { width: 354, height: 78, gap: 10, justify: 'center' }),
    ]),
  ]),
  text('_txt_later', { ...wide, bottom: 86, size: 16, align: 'center', flow: 'fit', color: color.dim, active: false }),
  framed('_img_rechallenge', 'ui/button', { ...wide, bottom: 90, with: has(Button) }, [
    text('_txt_rechallenge', { key: '6_mainLine_10022', left: 12, right: 12, size: 24, bold: true, align: 'center' }),
  ]),
  amberButton('_img_nextChapter', 'ui_nextChapter', { ...wide, bottom: 18, size: 26 }),
]);

/**
 * This is for the type checker alone and adds nothing at run time.
 */
declare module '../../engine/node/Component' {
  interface ComponentNames {
    mainLineChapterBackPrefab: mainLineChapterBackPrefab;
  }
}
