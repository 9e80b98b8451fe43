import { compact, uniq } from 'es-toolkit';
import { autoDismantle, hasCompany } from '../../fleet/assembly/assemblyHelper';
import { unitsOf } from '../../formation/lineups';
import { AppMain } from '../../foundation/AppMain';
import { settingsOf } from '../../foundation/config/Tables';
import { claimReward } from '../../net/claimReward';
import type { HeroData, ItemEntry } from '../../net/protocol';

const mostStar = 3;

/** Whether a unit is as it was built, and nobody counts on it. */
export function isSpare(unit: HeroData, atWork: ReadonlySet<string>): boolean {
  const { id, idAlias, lock, syncLevel, level, steps, star, wearEquipMap = {} } = unit;
  const isRaised = level > 1 || steps > 0 || star > AppMain.Invoke.Card.GetStarById(id) || syncLevel > 0;
  const isWorn = Object.keys(wearEquipMap).length > 0 || hasCompany(unit);
  return star <= mostStar && !lock && !isRaised && !isWorn && !atWork.has(idAlias);
}

/** Who stands in a lineup, helps in the station or is out. */
export function unitsAtWork(): ReadonlySet<string> {
  const { commonCountData, workShopData, dispatchData, guildWork } = AppMain.Invoke.userData.getUserInfo();
  const teams = Object.values(commonCountData?.atkAndDefMap ?? {}).flat();
  const crews = [
    ...Object.values(workShopData?.facilities ?? {}),
    ...(dispatchData?.processingList ?? []),
    ...(guildWork?.interior?.errands ?? []),
  ];
  return new Set(compact([...teams.flatMap(unitsOf), ...crews.flatMap(({ heroIds = [] }) => heroIds)]));
}

/** Takes apart what the player doesn't need of the types that were drawn, if they have asked for that. */
export function autoDisassemble(rewards: ItemEntry[]): void {
  if (!autoDismantle.isOn()) return;
  const { Config, heroData } = AppMain.Invoke;
  const atWork = unitsAtWork();
  const types = uniq(rewards.map(({ id }) => id)).sort((a, b) => a - b);
  const spare = types.flatMap((id) => heroData.getDatasById(id)).filter((unit) => isSpare(unit, atWork));
  const [most] = settingsOf(Config, 'massProduceConfig').extract_limit;
  const heroIds = spare.slice(0, most).map(({ idAlias }) => idAlias);
  claimReward('game.assemblyCenterHandler.resolveHero', { heroIds });
}
