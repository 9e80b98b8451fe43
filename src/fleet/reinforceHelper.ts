import { AppMain } from '../foundation/AppMain';
import type { TableRow } from '../foundation/config/Tables';
import type { NetReply } from '../net/protocol';

/** A robot that was built, as the server tells of it. */
export interface RobotRecord {
  reinforceId: number;
  idAlias: string;
  level: number;
  star: number;
}

/** A kind of robot, whether the player has built it or not. */
export interface RobotEntry {
  id: number;
  idAlias: string;
  lev: number;
  star: number;
  unlock: boolean;
  line: { id: number; quality: number };
}

export interface ReinforceState {
  industryLevel: number;
  industryExp: number;
  reinforceList: RobotRecord[];
  robotArr: RobotEntry[];
}

/** The support robots: who is there, and how strong. */
export class reinforceHelper {
  private static readonly state: ReinforceState = {
    industryLevel: 0,
    industryExp: 0,
    reinforceList: [],
    robotArr: [],
  };
  private static selectRobotObj: { id: number; index: number } | null = null;

  static getList(_message: object, callback?: (reply: NetReply) => void): void {
    AppMain.Invoke.Net.request('game.reinforceHandler.getList', {}, (reply) => {
      if (reply.code !== 200) return;
      const { industryLevel, industryExp = 0, reinforceList = [] } = reply.result!;
      const built = reinforceList as RobotRecord[];
      Object.assign(reinforceHelper.state, {
        industryLevel,
        industryExp,
        reinforceList: built,
        robotArr: entries(built),
      });
      callback?.(reply);
    });
  }

  /** The live state; empty until the list was fetched. */
  static getReinforceData(): ReinforceState {
    return reinforceHelper.state;
  }

  static getWreinforce_levData(industryLevel: number): { nowData: TableRow<'reinforce_lev'> | null } {
    return { nowData: AppMain.Invoke.Config.get('reinforce_lev')?.getRowFromColName('lev', industryLevel) ?? null };
  }

  /** What a robot adds to the power of its team; 0 for one that isn't known. */
  static setCombatById(id: number): number {
    const robot = reinforceHelper.state.robotArr.find((entry) => entry.id === id);
    return robot ? reinforceHelper.powerOf(robot) : 0;
  }

  static powerOf({ id, star, lev }: Pick<RobotEntry, 'id' | 'star' | 'lev'>): number {
    const { Config } = AppMain.Invoke;
    const ofStar = Config.getRowAttrByKey2('reinforce_robot_star', 'id', id, 'star', star, 'score', true) ?? 0;
    const ofLevel = Config.getRowAttrByKey2('reinforce_robot_lev', 'id', id, 'lev', lev, 'score', true) ?? 0;
    return (ofStar + ofLevel) * reinforceHelper.industryFactor();
  }

  /** How much the player's industry strengthens every robot. */
  static industryFactor(): number {
    const { nowData } = reinforceHelper.getWreinforce_levData(reinforceHelper.state.industryLevel);
    return 1 + (nowData?.getValFromColName('dam_up_per') ?? 0) / 10_000;
  }

  /** The robot on which its screen opens. */
  static setSelectRobot(robot: { id: number; index: number } | null): void {
    reinforceHelper.selectRobotObj = robot;
  }

  static getSelectRobot(): { id: number; index: number } | null {
    return reinforceHelper.selectRobotObj;
  }
}

function entries(built: RobotRecord[]): RobotEntry[] {
  const robots: RobotEntry[] = [];
  AppMain.Invoke.Config.forEachTable('reinforce_robot_make', (row) => {
    const id = row.getValFromColName('id');
    const own = built.find(({ reinforceId }) => reinforceId === id);
    robots.push({
      id,
      idAlias: own?.idAlias ?? '',
      lev: own?.level ?? 0,
      star: own?.star ?? 1,
      unlock: own !== undefined,
      line: { id, quality: row.getValFromColName('quality') },
    });
  });
  return robots;
}
