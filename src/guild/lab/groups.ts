import { sumBy } from 'es-toolkit';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { AppMain } from '../../foundation/AppMain';
import { numberIn, rowsOf, type TableRow } from '../../foundation/config/Tables';
import type { ItemEntry } from '../../net/protocol';
import { accountGroups } from '../../units/reform/reforms';

/** What a group does: a new skill, better attributes, or higher skills. */
export const groupTypes = [1, 2, 3] as const;
export type GroupType = (typeof groupTypes)[number];

/** A reform that the lab raises for all units of the player. */
export interface LabGroup {
  group: number;
  type: GroupType;
  level: number;
  last: number;
  /** The levels that all groups together still need. */
  missing: number;
  /** The price of the next level; nothing at the last one. */
  cost: ItemEntry[];
  now: TableRow<'reform'>;
  next: TableRow<'reform'> | undefined;
}

export const addedLevels = (): number => sumBy(Object.values(accountGroups()), ({ level = 0 }) => level);

export function labGroup(group: number): LabGroup {
  const { Config } = AppMain.Invoke;
  const levels = rowsOf(Config, 'reform', 'group', group);
  const level = accountGroups()[group]?.level ?? 0;
  const unlock = numberIn(Config.get('reform_group')?.getRowFromColName('group', group), 'unlock_lev');
  return {
    group,
    type: levels[0].type as GroupType,
    level,
    last: levels.length - 1,
    missing: Math.max(0, unlock - addedLevels()),
    cost: levels[level].cost,
    now: levels[level],
    next: levels[level + 1],
  };
}

export const labGroups = (type?: GroupType): LabGroup[] =>
  rowsOf(AppMain.Invoke.Config, 'reform_group')
    .map((row) => labGroup(row.group))
    .filter((one) => type === undefined || one.type === type);

export const canRaise = ({ cost, missing }: LabGroup): boolean =>
  cost.length > 0 && missing === 0 && AppMain.Invoke.Bag.covers(...cost);

const isMember = () => Boolean(AppMain.Invoke.userData.getUserInfo().guildId);
const waiting = (type?: GroupType) => isMember() && labGroups(type).some(canRaise);

/** The lab's red dots: a group that can be raised. */
export const labDots = {
  registerReminder(): void {
    ReminderProxy.registerCommand(Kind.GUILDLABREFORMBYTYPEALL, () => waiting());
    ReminderProxy.registerCommand(
      Kind.GUILDLABREFORMBYTYPEATTR,
      (type) => waiting(Number(type) as GroupType) && Number(type) !== 3,
    );
    ReminderProxy.registerCommand(Kind.GUILDLABREFORMBYTYPESKILLUP, () => waiting(3));
    ReminderProxy.registerCommand(
      Kind.GUILDLABREFORMBYTYPESINGLE,
      (group) => isMember() && Boolean(group) && canRaise(labGroup(Number(group))),
    );
  },
};
