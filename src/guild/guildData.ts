import { once } from 'es-toolkit';
import { mergeData } from '../data/mergeData';
import { ReminderProxy } from '../data/reminders/ReminderProxy';
import { AppMain } from '../foundation/AppMain';
import { settingsOf, type TableRow } from '../foundation/config/Tables';
import type { RowOf, Settings } from '../foundation/config/tableTypes';
import type { PushBody } from '../net/protocol';
import type { GuildMember, GuildPosition, GuildRecord } from './GuildRecord';
import { GuildReds } from './GuildReds';
import { hasRight } from './rights';
import type { GuildWarState } from './war/WarRecord';

/** Language keys of the positions, which are rows of the table "guildConfig" too. */
const positions = {
  1: 'guild_position_master',
  2: 'guild_position_submaster',
  3: 'guild_position_offical',
  4: 'guild_position_member',
} as const;
type PositionKey = (typeof positions)[GuildPosition];

type Setting = Settings<RowOf<'guildConfig'>>;

/** What `getChange` says of a player whom a change has taken out of the guild. */
const lost = 2;

/** The player's guild and the guild war. */
export class guildData extends GuildReds {
  static readonly getInstance = once(() => new guildData());

  private record: GuildRecord | null = null;
  private change = 0;
  private level = 0;
  private war: GuildWarState | null = null;

  /** The live record, none without a guild. */
  override getData(): GuildRecord | null {
    return this.record;
  }

  setData(record: GuildRecord): void {
    this.record = record;
    this.change = 0;
    this.level = record.level ?? 0;
    ReminderProxy.changeAllSoon();
  }

  /** Nothing of another player's guild stays. */
  forget(): void {
    Object.assign(this, { record: null, change: 0, level: 0, war: null });
  }

  /** A change without a guild tells that the player has none any more. */
  setChangeData(change: Partial<GuildRecord>): void {
    if (change.guildId === 0) {
      this.record = null;
      this.change = lost;
    } else if (this.record) {
      mergeData(this.record, change);
      this.level = this.record.level ?? this.level;
    }
    ReminderProxy.changeAllSoon();
  }

  getChange(): number {
    return this.change;
  }

  /** The player knows of the loss. */
  clearUserGuildLevel(): void {
    this.change = 0;
    this.level = 0;
  }

  // ---- members

  getMembers(): GuildMember[] {
    return Object.values(this.record?.userMap ?? {});
  }

  getLeader(): GuildMember | undefined {
    return this.getMembers().find(({ position }) => position === 1);
  }

  /** Who isn't in the list is a member like any other. */
  getOwnPosition(): GuildPosition {
    return this.record?.userMap?.[AppMain.Invoke.userData.getUserInfo().userId ?? 0]?.position ?? 4;
  }

  /** The guild as a channel reports it with the player's role. */
  getGuildData(): { guildId: number; name: string; position: GuildPosition } | null {
    const { guildId, name = '' } = this.record ?? {};
    return guildId ? { guildId, name, position: this.getOwnPosition() } : null;
  }

  /** What a position is called. Who has none is a member. */
  getI18nKeyByPosition(position: number): PositionKey {
    return positions[position as GuildPosition] ?? positions[4];
  }

  getGuildLimitData(position: GuildPosition, right: number): boolean {
    return hasRight(position, right);
  }

  /** Whether the player may do something here. */
  override may(right: number): boolean {
    return this.record !== null && hasRight(this.getOwnPosition(), right);
  }

  // ---- tables

  getGuildConfigureData<Id extends keyof Setting>(id: Id): Setting[Id] {
    return settingsOf(AppMain.Invoke.Config, 'guildConfig')[id];
  }

  /** The row of a joint operation's boss. */
  getGuildBossData(bossId: number): TableRow<'guildBoss'> | null {
    return AppMain.Invoke.Config.get('guildBoss')?.getRowFromColName('id', bossId) ?? null;
  }

  /** The boss of a joint operation as letters tell of it: its number and its unit. */
  getMailGuildBossId(bossId: number): { index: number; id: number } | null {
    const id = this.getGuildBossData(bossId)?.unit_id;
    return id ? { index: bossId, id } : null;
  }

  // ---- what the guild adds to the player's units

  /** The level that strengthens the player's units; 0 without a guild. */
  getGuildLevel(): number {
    return this.level;
  }

  setGuildLevel(level: number): void {
    this.level = level;
  }

  // ---- the guild war

  getGuildWarData(): GuildWarState | null {
    return this.war;
  }

  setGuildWarData(war: GuildWarState | null = null): void {
    this.war = war;
    ReminderProxy.changeAllSoon();
  }

  mergeGuildWarData(change: PushBody<'on_gvg_change'>): void {
    this.war ??= {} as GuildWarState;
    mergeData(this.war, change);
    ReminderProxy.changeAllSoon();
  }
}
