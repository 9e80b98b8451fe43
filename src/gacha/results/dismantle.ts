import { uniq } from 'es-toolkit';
import { autoDismantleKey, hasCompany } from '../../fleet/assembly/assemblyHelper';
import { unitsOf } from '../../formation/lineups';
import { AppMain } from '../../foundation/AppMain';
import { settingsOf } from '../../foundation/config/Tables';
import { StorageEx } from '../../foundation/tools/StorageEx';
import { claimReward } from '../../net/claimReward';
import type { HeroData, ItemEntry } from '../../net/protocol';

const mostStar = 3;

/** Whether a unit is as it was built, and nobody counts on it. */
export function isSpare(unit: HeroData, inLineups: ReadonlySet<string>): boolean {
  const { id, idAlias, lock, syncLevel, level, steps, star, wearEquipMap = {} } = unit;
  const isRaised = level > 1 || steps > 0 || star > AppMain.Invoke.Card.GetStarById(id) || syncLevel > 0;
  const isWorn = Object.keys(wearEquipMap).length > 0 || hasCompany(unit);
  return star <= mostStar && !lock && !isRaised && !isWorn && !inLineups.has(idAlias);
}

export function unitsInLineups(): ReadonlySet<string> {
  const lineups = AppMain.Invoke.userData.getUserInfo().commonCountData?.atkAndDefMap ?? {};
  return new Set(Object.values(lineups).flat().flatMap(unitsOf));
}

/** Takes apart what the player doesn't need of the types that were drawn, if they have asked for that. */
export function autoDisassemble(rewards: ItemEntry[]): void {
  if (!StorageEx.getString(autoDismantleKey())) return;
  const { Config, heroData } = AppMain.Invoke;
  const inLineups = unitsInLineups();
  const types = uniq(rewards.map(({ id }) => id)).sort((a, b) => a - b);
  const spare = types.flatMap((id) => heroData.getDatasById(id)).filter((unit) => isSpare(unit, inLineups));
  const [most] = settingsOf(Config, 'massProduceConfig').extract_limit;
  const heroIds = spare.slice(0, most).map(({ idAlias }) => idAlias);
  claimReward('game.assemblyCenterHandler.resolveHero', { heroIds });
}
