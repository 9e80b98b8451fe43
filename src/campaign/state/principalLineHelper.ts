import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { type ReminderCount, ReminderProxy } from '../../data/reminders/ReminderProxy';
import { AppMain } from '../../foundation/AppMain';
import { replaysLeft } from '../chapters/chapters';
import type { ChapterRow } from '../tables/principalLineManager';
import { markCampaignDots } from './campaignDots';
import { mainLineHelper } from './mainLineHelper';

export const cardStack = 'mainScene/prefabs/principalLinePrefab/principalLinePrefab';

/** The requests of the card stack: those of the map, but for what a refusal means; and the red dots of its chapters. */
export class principalLineHelper extends mainLineHelper {
  /** Until the player has gone to a replay from the chapter list, the dots tell of it. */
  private static _bFirst = true;

  /** A refusal means that the stack shows what isn't so any more: it closes, and opens with the true state. */
  static override readonly finishEvent: typeof mainLineHelper.finishEvent = (message, onDone, onFail) => {
    mainLineHelper.finishEvent(message, onDone, (code) => {
      AppMain.Invoke.Loader.findPrefabNode(cardStack)?.destroy();
      mainLineHelper.getList();
      onFail(code);
    });
  };

  static replayWasSeen(): void {
    principalLineHelper._bFirst = false;
    markCampaignDots();
  }

  // ---- red dots

  static override registerReminder(): void {
    const { chkBigChapterRedPoint, chkSmallChapterRedPoint } = principalLineHelper;
    const whileIdle = (count: ReminderCount) => (param: unknown) => replayedChapter() === -1 && count(param);
    const counts: [Kind, ReminderCount][] = [
      [Kind.PRINCIPALBACKCHAPTER, whileIdle(() => principalLineHelper._bFirst && chapterRows().some(mayBeReplayed))],
      [Kind.PRINCIPALBACKCHAPTERBYBIGCHAPTERID, whileIdle((stage) => chkBigChapterRedPoint(Number(stage)))],
      [Kind.PRINCIPALBACKCHAPTERBYSMALLCHAPTERID, whileIdle((chapter) => chkSmallChapterRedPoint(Number(chapter)))],
      [Kind.PRINCIPALBACKCHAPTERING, () => principalLineHelper._bFirst && replayedChapter() > 0],
      [
        Kind.PRINCIPALBACKCHAPTERBYBIGCHAPTERIDING,
        (stage) =>
          principalLineHelper._bFirst &&
          replayedChapter() > 0 &&
          AppMain.Invoke.PrincipalLineMgr.stageOf(replayedChapter()) === Number(stage),
      ],
      [
        Kind.PRINCIPALBACKCHAPTERBYSMALLCHAPTERIDING,
        (chapter) => principalLineHelper._bFirst && replayedChapter() > 0 && replayedChapter() === Number(chapter),
      ],
    ];
    for (const [kind, count] of counts) ReminderProxy.registerCommand(kind, count);
    ReminderProxy.registerCommand(Kind.PRINCIPALBACKCHAPTERSHOP, [{ type: Kind.MAINLINECHAPTERSHOP }]);
  }

  /** Whether the player can pay for a replay of the chapter. */
  static chkSmallChapterRedPoint(chapter: number): boolean {
    return chapterRows().some((row) => row.chapter === chapter && mayBeReplayed(row));
  }

  static chkBigChapterRedPoint(stage: number): boolean {
    return chapterRows().some((row) => row.big_chapter === stage && mayBeReplayed(row));
  }
}

const chapterRows = () => AppMain.Invoke.PrincipalLineMgr.chapterRows();

/** -1 for none, 0 while nobody knows. */
const replayedChapter = () => AppMain.Invoke.principalLineData.getMainLineInfo().backChapterId ?? 0;

function mayBeReplayed(row: ChapterRow): boolean {
  const { Bag, PrincipalLineMgr } = AppMain.Invoke;
  const [cost] = row.cost;
  return (
    row.chapter > 0 &&
    Boolean(cost) &&
    replaysLeft() > 0 &&
    Bag.covers(cost) &&
    PrincipalLineMgr.chkPrincipalLineChapterFinish(row.need_chapter)
  );
}
