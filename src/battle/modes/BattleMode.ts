import type { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import type { BattlePlace, EmbattleParam } from '../../formation/EmbattleParam';
import type { EventKey } from '../../foundation/EventKeyEnum';
import type { Line } from '../../home/items/rewards/claimRow';
import type { BattleInfo, ItemEntry, NetReply } from '../../net/protocol';
import type { MapIdInfo, MapIdOf } from '../BattleSceneMapIdMgr';

/** A mode's own answer to the end of its battle; the result screens show parts of it. */
export type SettlementInfo = Record<string, unknown>;

/** How a battle ended, whatever its mode. */
export interface Settled {
  bWin: boolean;
  rewards: ItemEntry[];
  settlementInfo: SettlementInfo;
  /** Points race: both players with their points. */
  pvpPointsInfo?: { userData1: Record<string, unknown>; userData2: Record<string, unknown> };
}

interface JoinReply extends NetReply {
  /** Both sides, for the stage to show until it asks for the fight. */
  preview?: BattleInfo;
}

/** Asks the server for a battle; `mapIdOf` names it by where in the mode it takes place. */
interface BattleJoin {
  /** What of the formation's parameter says where the battle takes place. */
  block: keyof BattlePlace;
  send(param: EmbattleParam, mapIdOf: MapIdOf): Promise<JoinReply>;
}

/** The way back after a battle: a screen, and the one that the player finds behind it. */
export interface ModeScreens {
  screen: string;
  behind?: string;
  /** Above the screen behind it instead of in its place. */
  isPopup?: true;
  onlyInGuild?: true;
}

/** What a mode's battles need of the player before they can be skipped, and what the toast says otherwise. */
export interface SkipRule {
  level?: number;
  vip?: number;
  isOpen?: () => boolean;
  tip: string;
}

/** What the hub shows of a mode. */
export interface HubEntry {
  /** Its number in the hub's table. */
  type: number;
  name: string;
  icon: string;
  /** What opens its red dots. */
  dotsUnlock?: number;
  dots: ReminderProfessionType[];
  /** How far the player has come and what is left for today, in a line or two. */
  state(): Line[];
}

/** What sets the battles of one mode apart. */
export interface BattleMode {
  /** The title's language key and parameters, or a name that needs no translation. */
  title(place: MapIdInfo): [key: string, params?: (string | number)[]] | { text: string } | null;
  /** Null for battles that begin another way than from the formation. */
  join: BattleJoin | null;
  /** Some of its units are lent: nobody keeps its lineup, or sets up more than that. */
  lendsUnits?: true;
  /** Keeps the lineup in a place of its own, too. */
  keepLineup?(param: EmbattleParam): void;
  /** False when the player, asked once more before a fight, would rather not. */
  confirm?(param: EmbattleParam): Promise<boolean>;
  /** A part of the formation screen that only this mode has, and what its hint says. */
  formationPart?: string;
  hint?(param: EmbattleParam): string;
  /** From its first fight on, more come to the stage by themselves, with no settlement between them. */
  comesInWaves?: true;
  /** Asks for the battle that may follow a victory on the same stage; null when none does. */
  next?(place: MapIdInfo, mapIdOf: MapIdOf): (() => Promise<NetReply>) | null;
  /** Ends the battle with the server, which answers with the rewards; null for what is only watched. */
  settle: ((mapId: string, battle: BattleInfo | null) => Promise<NetReply<Settled>>) | null;
  /** Tells analytics how a battle ended. */
  report?(end: { place: MapIdInfo; bWin: boolean; battle: BattleInfo }): void;
  /** Where the player comes back to; null where `activityOf` or the story leads on. */
  screens: ModeScreens | null;
  activityOf?(place: MapIdInfo): number;
  hub?: HubEntry;
  skip?: SkipRule | 'never';
  /** A part of the HUD that only this mode has, and by what it hears of each hit on a boss. */
  hudPart?: string;
  hitEvent?: EventKey;
}

/** A mode whose battles others have fought. */
export const watched = { join: null, settle: null, screens: null } as const;

export function joinBy<Block extends keyof BattlePlace>(
  block: Block,
  send: (place: NonNullable<EmbattleParam[Block]>, mapIdOf: MapIdOf) => Promise<JoinReply>,
): BattleJoin {
  return { block, send: (param, mapIdOf) => send(param[block] as NonNullable<EmbattleParam[Block]>, mapIdOf) };
}

/** Reads a mode's own answer; a refusal stays what it is. */
export function settledBy<Answer>(reply: NetReply<Answer>, read: (answer: Answer) => Settled): NetReply<Settled> {
  return reply.code === 200 ? { code: 200, result: read(reply.result as Answer) } : { code: reply.code };
}

/** Most modes answer with the winner and the rewards. */
export const byWinner = (answer: { winTeamId: number; rewards?: ItemEntry[] }): Settled => ({
  bWin: answer.winTeamId === 1,
  rewards: answer.rewards ?? [],
  settlementInfo: answer,
});
