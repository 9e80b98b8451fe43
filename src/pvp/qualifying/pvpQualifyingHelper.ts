import { AppMain } from '../../foundation/AppMain';
import { askServer, type Heard } from '../../net/askServer';
import type { Message, Result } from '../../net/protocol';

type Timetable = Result<'game.pvpQualifyingHandler.getTimetable'>;

/** The qualifying matches: places that players take from one another. */
export class pvpQualifyingHelper {
  private static timetable: Timetable = {
    ...{ matchTime0: 0, challengeTime0: 0, challengeTime1: 0, lastMatchTime0: 0 },
    crossStatus: false,
  };
  private static isAsking = false;

  /** Season, challenges from and to, next season; a week that is over is asked for anew. */
  static getTimeInfo(): Timetable {
    const { timetable } = pvpQualifyingHelper;
    const isOver = timetable.lastMatchTime0 <= AppMain.Invoke.userData.getServerTime();
    if (isOver && !pvpQualifyingHelper.isAsking) {
      pvpQualifyingHelper.isAsking = true;
      AppMain.Invoke.Net.request('game.pvpQualifyingHandler.getTimetable', {}, ({ code, result }) => {
        pvpQualifyingHelper.isAsking = false;
        if (code === 200) pvpQualifyingHelper.timetable = result!;
      });
    }
    return timetable;
  }

  static get crossStatus(): boolean {
    return pvpQualifyingHelper.timetable.crossStatus;
  }

  /** The opponent's place as it is now. */
  static checkUserRank(
    message: Message<'game.pvpQualifyingHandler.checkUserRank'>,
    ok: Heard<'game.pvpQualifyingHandler.checkUserRank'>,
    fail?: () => void,
  ): void {
    askServer('game.pvpQualifyingHandler.checkUserRank', message, ok, fail);
  }
}
