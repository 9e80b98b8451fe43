import { sumBy } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
import { numberIn, rowsOf, settingsOf, type TableRow } from '../../foundation/config/Tables';
import { i18nMgr } from '../../foundation/i18n/i18nMgr';
import { effectiveLevel, type HeroRecord } from '../power/HeroCalculator';
import { fitsSlotCost, isSlotUnlocked, type SlotCost, typeOfGroup } from './reformSlots';

/** A reform group that the account has; units carry it at this level. */
export interface ReformGroup {
  groupId: number;
  level?: number;
}

/** Groups of this type rise through tiers, each with a skill of its own. */
const TIERED = 2;

export function accountGroups(): Record<string, ReformGroup> {
  return AppMain.Invoke.userData.getUserInfo().reformData ?? {};
}

const levelOf = (groupId: number) => accountGroups()[groupId]?.level ?? 0;
/** A reform at the account's level of it: what every unit that carries it has. */
export const reformNow = (groupId: number): TableRow<'reform'> | null | undefined =>
  AppMain.Invoke.Config.get('reform')?.getRowFrom2ColName('group', groupId, 'lev', levelOf(groupId));
const groupsOf = (type: number) =>
  Object.values(accountGroups()).filter(({ groupId }) => typeOfGroup(AppMain.Invoke.Config, groupId) === type);

/** What a reform does. The texts mark what grows with the level; here they stand plain. */
export const plainText = (row: TableRow<'reform'>): string => i18nMgr._getLabel(row.desc).replace(/<\/?lev\d>/g, '');

/** Copies of the units that could open a slot of the target, the ones easiest to spare first. */
export function slotMaterial(cost: SlotCost, target: string): HeroRecord[] {
  const { Card, Config } = AppMain.Invoke;
  return Card.GetAllHeroList()
    .filter((hero) => hero.idAlias !== target && fitsSlotCost(Config, cost, hero))
    .sort(
      (a, b) => Card.GetStarById(a.id) - Card.GetStarById(b.id) || effectiveLevel(a) - effectiveLevel(b) || a.id - b.id,
    );
}

/** An open slot without a group, while the account has one for it. */
export function isSlotIdle(hero: HeroRecord, type: number): boolean {
  const slot = hero.reformMap[type];
  if (!slot || slot.groupId || !isSlotUnlocked(AppMain.Invoke.Config, hero, type)) return false;
  return groupsOf(type).length > 0;
}

/** What the account's groups of a type add to every unit. */
export function attributesOfType(type: number): { atk: number; def: number; hp_max: number; speed: number } {
  const rows = groupsOf(type).map(({ groupId }) => reformNow(groupId));
  const sum = (column: 'atk' | 'def' | 'hp_max' | 'speed') => sumBy(rows, (row) => numberIn(row, column));
  return { atk: sum('atk'), def: sum('def'), hp_max: sum('hp_max'), speed: sum('speed') };
}

/** Levels that the account's groups of a type have gathered, in all (tier 0) or in one tier. */
export function levelsInTier(type: number, tier = 0): number {
  return sumBy(groupsOf(type), ({ groupId, level = 0 }) => {
    if (tier === 0) return level;
    if (type === TIERED) {
      return Math.min(level, lastLevelOf(tier) ?? level) - Math.min(level, lastLevelOf(tier - 1) ?? 0);
    }
    return numberIn(reformNow(groupId), 'lev_type') === tier ? level : 0;
  });
}

/** The rows to choose from for a slot, one a group and tier: what the account has comes first. */
export function groupsToChoose(type: number, tier = 0): TableRow<'reform'>[] {
  const { Config } = AppMain.Invoke;
  const rows = rowsOf(Config, 'reform', 'type', type);
  const shown = rows.filter((row) => {
    const rowTier = numberIn(row, 'lev_type');
    if (tier !== 0 && rowTier !== tier) return false;
    return numberIn(row, 'lev') === (type === TIERED ? shownLevel(row, rowTier) : levelOf(numberIn(row, 'group')));
  });
  const groups = accountGroups();
  const isMissing = (row: TableRow<'reform'>) => Number(!groups[numberIn(row, 'group')]);
  return shown.sort((a, b) => isMissing(a) - isMissing(b) || numberIn(a, 'group') - numberIn(b, 'group'));
}

/** A tier to come shows its first level, one that is behind its last. */
function shownLevel(row: TableRow<'reform'>, tier: number): number {
  const group = numberIn(row, 'group');
  const current = reformNow(group);
  if (!current) return -1;
  const currentTier = numberIn(current, 'lev_type');
  if (tier === currentTier) return current.lev;
  const before = lastLevelOf(tier - 1);
  if (tier > currentTier) return before === undefined ? 0 : before + 1;
  return lastLevelOf(tier) ?? 0;
}

/** The last level of a tier, when the table names one. */
function lastLevelOf(tier: number): number | undefined {
  const row = AppMain.Invoke.Config.get('reform_maxlev')?.getRowFrom2ColName('type', TIERED, 'lev_type', tier);
  return row ? numberIn(row, 'max_lev') : undefined;
}

/** The levels of one of a unit's skills that reforms can reach. */
export function skillLevels(heroId: number, skillNum: number): TableRow<'reform_skill_lev'>[] {
  return AppMain.Invoke.Config.get('reform_skill_lev')?.getRowsFrom2ColName('id', heroId, 'skill_num', skillNum) ?? [];
}

/** Whether a type of unit can be reformed at all: only those that rise high enough. */
export function isReformable(heroId: number): boolean {
  const { Card, Config } = AppMain.Invoke;
  const [needed] = settingsOf(Config, 'public').reform_need_maxstar;
  return Card.GetStarMaxById(heroId) > needed;
}
