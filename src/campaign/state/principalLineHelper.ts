import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { type ReminderCount, ReminderProxy } from '../../data/reminders/ReminderProxy';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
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
    const finished: typeof onDone = (outcome, reply) => {
      Event.emit(EventKeyEnum.progress_principal_line_level);
      onDone(outcome, reply);
    };
    mainLineHelper.finishEvent(message, finished, (code) => {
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

  /** 1 when the player can pay for a replay of the chapter, else 0. */
  static chkSmallChapterRedPoint(chapter: number): number {
    return Number(chapterRows().some((row) => row.chapter === chapter && mayBeReplayed(row)));
  }

  /** The same for any chapter of a stage. */
  static chkBigChapterRedPoint(stage: number): number {
    return Number(chapterRows().some((row) => row.big_chapter === stage && mayBeReplayed(row)));
  }
}

const chapterRows = () => AppMain.Invoke.PrincipalLineMgr.chapterRows();

/** -1 for none, 0 while nobody knows. */
const replayedChapter = () => AppMain.Invoke.principalLineData.getPrincipalLineInfo().backChapterId ?? 0;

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
