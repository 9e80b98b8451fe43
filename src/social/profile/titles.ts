import { groupBy, sortBy } from 'es-toolkit';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf, type TableRow } from '../../foundation/config/Tables';
import { StorageEx } from '../../foundation/tools/StorageEx';

const owned = (): Record<string, number | undefined> => AppMain.Invoke.userData.getUserInfo().titleMap ?? {};
const isOver = (end: number) => end > 0 && end <= AppMain.Invoke.userData.getServerTime();
const keyOf = (what: 'Honor' | 'HonorKnown') => `user_${AppMain.Invoke.userData.getUserInfo().userId}_${what}`;

/** Whether others see it: a title that is over is worn no more. */
export function isWorn(title: number | string | undefined): boolean {
  const end = title ? owned()[title] : undefined;
  return end !== undefined && !isOver(end);
}

/** When an owned title ends; 0 for never, nothing without it. */
export const endOfTitle = (title: number): number | undefined => owned()[title];

function isValidTitle(row: TableRow<'honorConfig'>): boolean {
  const end = owned()[row.id];
  if (end === undefined) return false;
  return row.time === 0 || end > AppMain.Invoke.userData.getServerTime();
}

// ---- those that are new to the player

export const newTitles = (): string[] => StorageEx.getObject<string[]>(keyOf('Honor')) ?? [];

export function setNewTitles(titles: string[]): void {
  StorageEx.set(keyOf('Honor'), JSON.stringify(titles));
  ReminderProxy.changeValue(Kind.PersonalHonor);
}

/** Whatever has come since this device last looked is new; on a new device nothing is. */
export function noteTitles(isChange: boolean): void {
  const titles = Object.keys(owned());
  const known = StorageEx.getObject<string[]>(keyOf('HonorKnown')) ?? (isChange ? [] : titles);
  const fresh = titles.filter((title) => !known.includes(title));
  if (fresh.length) setNewTitles([...new Set([...newTitles(), ...fresh])]);
  StorageEx.set(keyOf('HonorKnown'), JSON.stringify(titles));
  // They strengthen all units.
  if (isChange) AppMain.Invoke.heroData.upateAllHeroAttr();
}

export interface TitleEntry {
  row: TableRow<'honorConfig'>;
  isNew: boolean;
  isValid: boolean;
  index: number;
}

/** One title of each group: the best that is valid, or the first that could be earned. New ones lead, locked ones end the list. */
export function listTitles(): TitleEntry[] {
  const { Config } = AppMain.Invoke;
  const fresh = newTitles().filter((title) => !isOver(owned()[title] ?? 0));
  setNewTitles(fresh);
  const groups = groupBy(rowsOf(Config, 'honorConfig', 'is_show', 1), (row) => row.group);
  const idOf = (row: TableRow<'honorConfig'>) => row.id;
  // Groups come in the order of their numbers.
  const shown = Object.values(groups)
    .map((group) => {
      const rows = sortBy(group, [idOf]);
      return rows.findLast(isValidTitle) ?? rows[0];
    })
    .map((row) => ({ row, isValid: isValidTitle(row), isNew: fresh.includes(String(idOf(row))) }));
  const valid = [...shown.filter((one) => one.isValid), ...shown.filter((one) => !one.isValid)];
  return [...valid.filter((one) => one.isNew), ...valid.filter((one) => !one.isNew)].map((one, index) => ({
    ...one,
    index,
  }));
}
