import { once } from 'es-toolkit';
import { mergeData } from '../data/mergeData';
import { AppMain } from '../foundation/AppMain';

/** 1 leader, 2 deputy, 3 officer, 4 member. */
export type GuildPosition = 1 | 2 | 3 | 4;

/** Language keys of the positions, which are rows of the table "guildConfig" too. */
const positions = {
  1: 'guild_position_master',
  2: 'guild_position_submaster',
  3: 'guild_position_offical',
  4: 'guild_position_member',
} as const;
type PositionKey = (typeof positions)[GuildPosition];

export interface GuildRecord {
  guildId?: number | string;
  name?: string;
  level?: number;
  /** By user id. */
  userMap?: Record<string, { userId: number; position: GuildPosition; [field: string]: unknown }>;
  [field: string]: unknown;
}

/** The player's guild and the guild war. */
export class guildData {
  static readonly getInstance = once(() => new guildData());

  private record: GuildRecord | null = null;
  private level = 0;
  private war: Record<string, unknown> | null = null;

  /** The live record, none without a guild. */
  getData(): GuildRecord | null {
    return this.record;
  }

  setData(record: GuildRecord): void {
    this.record = record;
    this.level = record.level ?? 0;
  }

  setChangeData(change: GuildRecord): void {
    this.record ??= {};
    mergeData(this.record, change);
    this.level = this.record.level ?? this.level;
  }

  /** The guild as a channel reports it with the player's role. */
  getGuildData(): { guildId: number | string; name: string; position: GuildPosition } | null {
    const { guildId, name = '', userMap = {} } = this.record ?? {};
    if (!guildId) return null;
    const { userId = 0 } = AppMain.Invoke.userData.getUserInfo();
    return { guildId, name, position: userMap[userId]?.position ?? 4 };
  }

  /** What a position is called. Who has none is a member. */
  getI18nKeyByPosition(position: number): PositionKey {
    return positions[position as GuildPosition] ?? positions[4];
  }

  /** The boss of a joint operation as letters tell of it: its number and its unit. */
  getMailGuildBossId(bossId: number): { index: number; id: number } | null {
    const id = AppMain.Invoke.Config.getRowAttr('guildBoss', 'id', bossId, 'unit_id');
    return id ? { index: bossId, id } : null;
  }

  /** The level that strengthens the player's units; 0 without a guild. */
  getGuildLevel(): number {
    return this.level;
  }

  setGuildLevel(level: number): void {
    this.level = level;
  }

  getGuildWarData(): Record<string, unknown> | null {
    return this.war;
  }

  setGuildWarData(war: Record<string, unknown> | null | undefined): void {
    this.war = war ?? null;
  }

  mergeGuildWarData(change: Record<string, unknown>): void {
    this.war ??= {};
    mergeData(this.war, change);
  }
}
