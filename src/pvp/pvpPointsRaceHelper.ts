/*
 * Takes the type of the player's race record from the server's reply, and looks up other players
 * by their id.
 */
import { AppMain } from '../foundation/AppMain';
import type { Result } from '../net/protocol';

export type PointsRaceRecord = Result<'game.pvpIngHandler.getMyData'>;

/** The points race. */
export class pvpPointsRaceHelper {
  private static myData: PointsRaceRecord | null = null;

  /** Null until it was asked for. */
  static getMyData(): PointsRaceRecord | null {
    return pvpPointsRaceHelper.myData;
  }

  /**
   * Calls back for code 200 alone; any other answer passes in silence, so a caller mustn't wait
   * for it.
   */
  static getUserInfo(
    message: { userId: number | string },
    ok: (player: Result<'game.currencyHandler.getUserInfo'>) => void,
  ): void {
    AppMain.Invoke.Net.request('game.currencyHandler.getUserInfo', message, ({ code, result }) => {
      if (code === 200) ok(result);
    });
  }
}
