/*
 * Asks for the guild's log when it starts, and shows it as one scrolling list of day headings and
 * entries. The answer is flattened into rows first; the list then asks by index for a row's size
 * and cell, and both look into that same array. An entry's text comes from the table row of its
 * type, with parameters worked out here.
 */
import dayjs from 'dayjs';
import type { Node } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';
import { escapeText } from '../../foundation/i18n/escapeText';
import { list, popup } from '../../foundation/layout/controls';
import { screen } from '../../foundation/layout/pieces';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import type { GuildLogEntry, GuildPosition } from '../GuildRecord';
import { guildHelper } from '../guildHelper';
import line, { dayHeader, headerHeight, lineHeight } from './guildDailyItemsPrefab';

type LogRow = { day: string } | GuildLogEntry;

/** Each day once, before its first entry, as the player's own calendar has it. */
export function rowsOfLog(entries: GuildLogEntry[]): LogRow[] {
  // Remembers days over the whole log, so a day gets one heading even if its entries are not side
  // by side. Two entries of one day and one of the next make five rows.
  const seen = new Set<string>();
  return entries.flatMap((entry): LogRow[] => {
    const day = dayjs(entry.createTime).format('YYYY/MM/DD');
    if (seen.has(day)) return [entry];
    seen.add(day);
    return [{ day }, entry];
  });
}

/** What fills the text of an entry, by its type. */
export function paramsOfLog({ type, data }: GuildLogEntry): string[] {
  // Names are escaped because the parameters can carry tags of their own, as a position does. A
  // missing name becomes an empty text.
  const name = (text = '') => escapeText(text);
  const position = (one: GuildPosition = 4) => `<LAN>${AppMain.Invoke.guildData.getI18nKeyByPosition(one)}</LAN>`;
  if (type <= 3) return [name(data.nickname)];
  if (type === 4) return [name(data.operationNickName), name(data.kickNickname)];
  // The new position goes before the old one, and a missing one counts as 4.
  if (type === 5)
    return [name(data.nickname), name(data.changeNickname), position(data.nowPosition), position(data.position)];
  return type === 6 ? [name(data.oldNickName), name(data.newNickname)] : [];
}

/** What has happened in the guild, day by day. */
export class guildDailyPrefab extends Thor {
  override start(): void {
    guildHelper.getGuildLog({}, ({ result }) => this.take(result.guildLog));
  }

  @isComponentValid
  private take(log: GuildLogEntry[]): void {
    const rows = rowsOfLog(log);
    const list = this.$ui._list.$ScrollViewE;
    const cellOf = (index: number) => {
      const row = rows[index];
      const piece = 'day' in row ? dayHeader : line;
      // Asked for by piece, so that a heading is not filled as an entry: each has labels that the
      // other lacks.
      const cell = list.dequeueCell(piece) ?? list.newCell(piece);
      if (cell) this.fill(cell, row);
      return cell;
    };
    const sizeOf = (index: number) => ('day' in rows[index] ? headerHeight : lineHeight);
    list.setScrollview(() => rows.length, sizeOf, cellOf, undefined);
  }

  private fill(cell: Node, row: LogRow): void {
    const label = (name: string) => cell.find(name)!.$i18nLabel;
    if ('day' in row) return label('_labDay').showPlain(row.day);
    label('_labTime').showPlain(dayjs(row.createTime).format('HH:mm'));
    // A type without a row in the table gives an empty key.
    const key = AppMain.Invoke.Config.getRowAttr('guildLog', 'id', row.type, 'text') ?? '';
    label('_labText').init(key, paramsOfLog(row));
  }
}

export default screen(guildDailyPrefab, [
  popup('4_guild53', { width: 760, height: 580 }, [
    list('_list', { left: 0, right: 0, top: 0, bottom: -8, gap: 0, empty: '4_guild90' }),
  ]),
]);
