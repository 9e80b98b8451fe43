/*
 * Decides for each battle mode what its victory shows: a block of its own, the player's experience
 * and the rewards. `resultOf` looks the mode up by the scene in the map's info. The caller gets a
 * description and no screen: `dataOf` still has to be called with the battle's outcome, and its
 * array holds the arguments for the block.
 */
import { BATTLE_SCENE } from '../../battle/BattleGNS';
import type { MapIdInfo } from '../../battle/BattleSceneMapIdMgr';
import type { BattleEndInfo } from '../../battle/endScreens';
import type { SettlementInfo } from '../../battle/modes/BattleMode';
import { addedUp } from '../../data/bag/addedUp';
import type { ItemEntry } from '../../net/protocol';
import { sellFirst } from './spoils';

interface Won {
  end: BattleEndInfo;
  settlement: SettlementInfo;
  place: MapIdInfo;
}

/** What the victory of a mode shows between the word and the buttons. */
interface ModeResult {
  /** The block of the mode's own: a prefab of the folder "battleEnd". */
  block?: string;
  /** What the block is given; null leaves it out. */
  dataOf?: (won: Won) => unknown[] | null;
  /** The player's experience has a block of its own. */
  showsLevel?: true;
  /**
   * A function may change the list before it is shown, and may take its time over it, since a
   * promise is allowed. `PVE_BATTLE` sells the first reward this way.
   */
  rewards?: 'evenWhenEmpty' | 'none' | ((rewards: ItemEntry[]) => ItemEntry[] | Promise<ItemEntry[]>);
}

const settlementAlone = ({ settlement }: Won) => [settlement];
const drill: ModeResult = { showsLevel: true, rewards: 'evenWhenEmpty' };

/**
 * For modes that add neither a block nor rewards, and for scenes that the table doesn't know.
 */
const nothing: ModeResult = { rewards: 'none' };

/**
 * The `Record` type demands an entry for each scene, so a new one doesn't compile until its result
 * is settled here.
 */
const results: Record<BATTLE_SCENE, ModeResult> = {
  [BATTLE_SCENE.MAIN]: { block: 'battleEndSkbd', dataOf: settlementAlone, showsLevel: true },
  [BATTLE_SCENE.PVE_VIR]: drill,
  [BATTLE_SCENE.PVE_FORT]: drill,
  [BATTLE_SCENE.PVE_ANNI]: {
    block: 'annihilationWin',
    dataOf: settlementAlone,
    rewards: 'none',
  },
  [BATTLE_SCENE.PVE_PLANE]: {
    block: 'pveSTEndPrefab',
    // The block gets `dunConditionIdArr` under the name `dunMap`, along with a mark that the
    // battle is over.
    dataOf: ({ settlement: { chapterId, lev, dunConditionIdArr } }) => [
      { chapterId, lev, dunMap: dunConditionIdArr, end: true },
    ],
  },
  [BATTLE_SCENE.PVE_RIFT]: {},
  [BATTLE_SCENE.PVE_FORTRESS]: { block: 'pveMFResulttPrefab', dataOf: settlementAlone, rewards: addedUp },
  [BATTLE_SCENE.PVE_BATTLE]: { rewards: sellFirst },
  [BATTLE_SCENE.PVP_ING]: {
    block: 'twoPlayers',
    dataOf: ({ end }) => (end.pvpPointsInfo ? [end.pvpPointsInfo] : null),
  },
  [BATTLE_SCENE.PVP_QUALIFYING]: {
    block: 'pvpQualifyingEnd',
    dataOf: ({ settlement, place }) => {
      const historyRankRewardArr = settlement['historyRankRewardArr'] as ItemEntry[] | undefined;
      // The opponent may have moved since the place was chosen.
      const { rank = place.qualifyingInfo?.rank } = settlement;
      // `rank` stands last to win over the one spread from `qualifyingInfo`: chosen at 12 and
      // settled at 10, the place shown is 10. Without rewards, or with an empty list, the block is
      // left out.
      return historyRankRewardArr?.length ? [{ ...place.qualifyingInfo, historyRankRewardArr, rank }] : null;
    },
  },
  [BATTLE_SCENE.PVP_ELITE]: nothing,
  [BATTLE_SCENE.GUILD_WAR]: nothing,
  [BATTLE_SCENE.GUILD_ADV]: {},
  [BATTLE_SCENE.GUILD_BOSS]: {
    block: 'pveMFResulttPrefab',
    // The fortress shares this block but passes the settlement alone; the second argument tells
    // the guild boss apart.
    dataOf: ({ settlement }) => [settlement, BATTLE_SCENE.GUILD_BOSS],
  },
  [BATTLE_SCENE.ACTIVITY_BOSS]: {
    block: 'battleEndActivityBoss',
    dataOf: ({ settlement: { totalDamage } }) => [{ totalDamage }],
  },
  [BATTLE_SCENE.STORY]: {},
  [BATTLE_SCENE.ACTIVITY_INFINITE]: {
    block: 'battleEndActivityInfinite',
    dataOf: ({ settlement: { point } }) => [{ point }],
  },
  [BATTLE_SCENE.TEST]: nothing,
};

/**
 * The cast checks nothing at run time, so a scene without an entry falls back to `nothing`.
 */
export const resultOf = ({ battleScene }: MapIdInfo): ModeResult => results[battleScene as BATTLE_SCENE] ?? nothing;
