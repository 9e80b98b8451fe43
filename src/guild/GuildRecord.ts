import type { PlayerBrief } from '../net/protocol';
import type { Hits } from './adventure/board';
import type { GuildWarData } from './war/WarRecord';

/** 1 leader, 2 deputy, 3 officer, 4 member. */
export type GuildPosition = 1 | 2 | 3 | 4;

export interface GuildMember {
  userId: number;
  position: GuildPosition;
  /** What the member has done for the guild this week, today, and since joining. */
  userActive?: number;
  todayActive?: number;
  totalActive?: number;
  userData?: GuildFace;
}

/** Somebody as the lists of a guild show them. */
export type GuildFace = PlayerBrief & { online?: boolean; loginTime?: number };

/** A guild as anybody may see it in a list. */
export interface GuildBrief {
  guildId: number;
  gameId: number;
  name: string;
  /** Cloth and emblem, joined by "-". */
  flag?: string;
  level: number;
  userNum: number;
  member_max: number;
  /** This week's activity. */
  active: number;
  limitLevel: number;
  /** 1: whoever applies is a member at once. */
  automaticJoin: number;
  recruitNotice: string;
}

/** The player's own guild, as its members see it. */
export interface GuildRecord extends Omit<GuildBrief, 'userNum' | 'active'> {
  /** Towards the next level; the upkeep is paid from it, too. */
  exp: number;
  daily_cost: number;
  guildNotice: string;
  /** Today's activity of all members, and how many the day began with: so much the boxes ask for. */
  todayActive: number;
  morningMembers: number;
  userMap: Record<string, GuildMember>;
  /** Who has left this week, by user id: they keep their places in it. */
  former: Record<string, GuildFace | undefined>;
  /** Who asks to join, by user id: since when. */
  applyMap: Record<string, number>;
  /** Who backs the impeachment that runs until `kickWaitTime`. */
  kickMap: Record<string, number>;
  kickWaitTime: number;
  /** When the guild ends for lack of funds; 0 while it can pay. */
  dissolutionTime: number;
  /** By their number. */
  giftMap: Record<string, GuildGift>;
  boss: GuildBoss;
  adventure: GuildAdventure;
  guildGVGData: GuildWarData;
}

/** An entry of the guild's log: a row of the table "guildLog", and what fills its text. */
export interface GuildLogEntry {
  type: number;
  createTime: number;
  data: GuildLogData;
}

export interface GuildLogData {
  nickname?: string;
  operationNickName?: string;
  kickNickname?: string;
  changeNickname?: string;
  nowPosition?: GuildPosition;
  position?: GuildPosition;
  oldNickName?: string;
  newNickname?: string;
}

/** A gift that somebody has handed out to all members. */
export interface GuildGift {
  /** A row of the table "guildGift". */
  id: number;
  userId: number;
  nickname: string;
  words: string;
  endTime: number;
  /** How much each part holds; they go in this order. */
  parts: number[];
  /** Who has taken one, in the order in which they came. */
  taken: { userId: number; nickname: string }[];
}

/** The boss that a guild fights together. */
export interface GuildBoss {
  /** A row of the table "guildBoss". */
  bossId: number;
  /** 0: this one never falls. */
  life: number;
  hurt: number;
  /** What a fight of the guild's average member does. */
  fight: number;
  /** The damage of each member, by user id. */
  damageMap: Record<string, number>;
  /** Who stands by for the next to fight. */
  supporters: number[];
  /** All damage of the week, whichever boss it hit. */
  weekDamage: number;
}

/** This week's adventure. */
export interface GuildAdventure {
  startTime: number;
  endTime: number;
  /** The enemies' level on the middle way: that of the guild's average member. */
  level: number;
  /** What a team should have for each way, the easy one first. */
  powers: number[];
  /** Landed by the members, by enemy. */
  hits: Hits;
  /** Who has hit an enemy last. */
  last: Record<string, number>;
  /** Enemies that somebody has marked for all, and who did. */
  marks: Record<string, number>;
  /** When the relic fell; 0 until then. */
  clearedAt: number;
  /** The hits of each member. */
  contribution: Record<string, number>;
  /** Relic boxes that whoever was there may still open. */
  boxes: Record<string, number>;
  /** What was last found in them, the newest first. */
  finds: { nickname: string; id: number; num: number }[];
}

/** An enemy that fell, as the adventure's log has it. */
export interface RaidLogEntry {
  time: number;
  nickname: string;
  enemyId: number;
}
