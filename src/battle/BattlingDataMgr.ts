import { sumBy } from 'es-toolkit';
import { AppMain } from '../foundation/AppMain';
import { GuideManager } from '../foundation/guide/GuideManager';

/** One battle that runs on in server time after the player left the stage. */
export interface BattlingData {
  userId: number;
  /** Begins with the battle scene, up to the first "_". */
  mapId: string;
  beginTimestamp: number;
  /** Its fights, in the order of play. */
  data: { uuid: string; round: number; skillCount: number; winTeamId: number }[];
}

/** How long one skill takes in the background. */
const battleSkillUseTime = 500;
const pollInterval = 6000;

/** The battles that run in the background, one a scene at most. */
export class BattlingDataMgr {
  /** Settles a battle that has run its course; the end of battles puts itself here. */
  static settle: (battle: BattlingData) => void = () => {};

  private static battles: BattlingData[] = [];
  private static poll: ReturnType<typeof setInterval> | undefined;

  static setBattlingDataList(battles: BattlingData[]): void {
    BattlingDataMgr.battles = battles;
  }

  static getBattlingDataList(): BattlingData[] {
    return BattlingDataMgr.battles;
  }

  static isBattlingByScene(scene: number): boolean {
    return BattlingDataMgr.battles.some(({ mapId }) => Number(mapId.split('_')[0]) === scene);
  }

  /** Asked before a mode opens: true stops it, because its battle is still running. */
  static checkBackBattling(scene: number): boolean {
    return BattlingDataMgr.isBattlingByScene(scene);
  }

  /** Settles one battle at a time; rests once none is left. */
  static startBattlingInterval(): void {
    BattlingDataMgr.poll ??= setInterval(BattlingDataMgr.settleNext, pollInterval);
  }

  private static readonly settleNext = (): void => {
    const { battles } = BattlingDataMgr;
    if (!battles.length) {
      clearInterval(BattlingDataMgr.poll);
      BattlingDataMgr.poll = undefined;
      return;
    }
    if (GuideManager.getCurGuide()?.isEventGuide()) return;
    const over = battles.find(isOver);
    if (over) BattlingDataMgr.settle(over);
  };
}

function isOver({ beginTimestamp, data }: BattlingData): boolean {
  const played = Math.floor((AppMain.Invoke.userData.getServerTime() - beginTimestamp) / battleSkillUseTime);
  return played > sumBy(data, ({ skillCount }) => skillCount);
}
