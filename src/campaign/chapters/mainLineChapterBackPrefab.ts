import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { color } from '../../foundation/layout/look';
import { dressFrame } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { DataThor } from '../../foundation/ui/DataThor';
import { fillRows } from '../../foundation/widgets/fillRows';
import { everyEvent } from '../events/eventSlots';
import { endingCompletion, replaysLeft, visitChapter } from './chapters';
import ending from './endingItem.layout';
import { offerRunningReplay } from './principalLineTipsPrefab';

export interface ChapterEnd {
  /** A thread of the chapter, the one whose endings count. */
  oThreadId: number;
  /** The player looks back on it: the way on is in the chapter list. */
  isPassBack?: boolean;
}

const replayDialog = 'mainScene/prefabs/mainLinePrefab/mainLineChallengeResetPrefab';
const countTime = 0.5;

/** Beside the map of a finished chapter: how much of its end the player has seen, the next chapter, and the replay. */
export class mainLineChapterBackPrefab extends DataThor<ChapterEnd> {
  static override readonly className: string = 'mainLineChapterBackPrefab';

  private get chapter(): number {
    return AppMain.Invoke.mainLineData.GetChapterLev(this.data!.oThreadId)?.[0] ?? 0;
  }

  protected override show({ oThreadId, isPassBack = false }: ChapterEnd): void {
    const { Config, MainLineManager, mainLineData } = AppMain.Invoke;
    const { chapter } = this;
    const name = Config.getRowAttr('principal_renown_chapter', 'chapter', chapter, 'chapter_name');
    this.$ui._txt_name.$i18nLabel.init(name ?? '');
    const { recodeMap } = mainLineData.getFocus();
    this.countUp(endingCompletion(oThreadId, recodeMap));
    if (!isPassBack) this.stamp();
    const endings = everyEvent(oThreadId).map(({ eventId, indexPos }) => ({
      eventId,
      isSeen: Boolean(recodeMap[`${oThreadId}-${indexPos}`]),
    }));
    fillRows(this.$ui._endings, ending, endings);

    const { _img_nextChapter, _img_rechallenge, _txt_rechallenge, _txt_later, _middle } = this.$ui;
    const opensAt = MainLineManager.setting('repeat_open');
    const isOpen = mainLineData.getFocus().threadId >= opensAt;
    _img_nextChapter.active = !isPassBack;
    _img_rechallenge.active = isOpen;
    // Alone it is the main thing to do here.
    _img_rechallenge.$Widget.place = { ..._img_rechallenge.$Widget.place, bottom: isPassBack ? 18 : 90 };
    dressFrame(_img_rechallenge, isPassBack ? 'ui/buttonMain' : 'ui/button');
    _txt_rechallenge.$Label.color = isPassBack ? color.onAmber : color.text;
    _middle.$Widget.place = { ..._middle.$Widget.place, bottom: isPassBack ? 88 : 160 };
    _txt_later.active = !isOpen && chapter > 0;
    const [before = 1] = mainLineData.GetChapterLev(opensAt - 1) ?? [];
    _txt_later.$i18nLabel.init('6_mainLine_10054', [before]);
  }

  /** The chapter has only just ended. */
  private stamp(): void {
    const { _img_seal } = this.$ui;
    Object.assign(_img_seal, { scale: 5, opacity: 0 });
    tween(_img_seal).delay(0.3).to(0.3, { scale: 1, opacity: 255 }, 'cubicIn').start();
  }

  private countUp(percent: number): void {
    const { _ring, _txt_percent } = this.$ui;
    const count = { value: 0 };
    const draw = () => {
      _txt_percent.$Label.string = `${Math.ceil(count.value)}%`;
      _ring.$Ring.share = count.value / 100;
    };
    draw();
    tweens.stop(_ring);
    // The panel itself is on its way in, which ends whatever else moves it.
    tween(count).bind(_ring).to(countTime, { value: percent }, 'cubicOut', draw).start();
  }

  _onImg_nextChapterTouchEnd(): void {
    const next = this.chapter + 1;
    const isThere = AppMain.Invoke.Config.get('principal_renown_chapter')?.getRowFromColName('chapter', next);
    if (isThere) visitChapter(next);
    else TooltipText.i18nShow('6_mainLine_10050', [next]);
  }

  _onImg_rechallengeTouchEnd(): void {
    if (!replaysLeft()) TooltipText.i18nShow('6_mainLine_10061');
    else if (!offerRunningReplay()) openPopup(replayDialog, this.chapter);
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    mainLineChapterBackPrefab: mainLineChapterBackPrefab;
  }
}
