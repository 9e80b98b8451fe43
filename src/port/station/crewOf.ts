import { AppMain } from '../../foundation/AppMain';
import type { HeroRecord } from '../../units/power/HeroCalculator';
import { workshopHelper } from '../workshop/workshopHelper';

const infoOf = (facility: number) => workshopHelper.getWorkShopInfo().facilities?.[facility] ?? {};

export const levelOf = (facility: number): number => infoOf(facility).level ?? 1;

/** By place; an empty place has none. Units that the player no longer has leave theirs empty. */
export function crewOf(facility: number): (HeroRecord | undefined)[] {
  const { heroMap } = AppMain.Invoke.bagData.getBagData();
  const { heroIds = [] } = infoOf(facility);
  const places = workshopHelper.rules.facilityLevel(levelOf(facility))?.places ?? 0;
  return Array.from({ length: places }, (_, place) => heroMap[heroIds[place] ?? '']);
}

/** Everybody who doesn't help in another facility, the most useful first. */
export function candidatesFor(facility: number): HeroRecord[] {
  const { rules, station } = workshopHelper;
  const { facilities = {} } = station.info;
  const elsewhere = new Set(
    Object.entries(facilities).flatMap(([other, { heroIds = [] }]) => (other === String(facility) ? [] : heroIds)),
  );
  const wanted = rules.wantedUnit(facility, station);
  const worth = ({ id, star }: HeroRecord) =>
    star * rules.setting('star_speed') + (id === wanted ? rules.setting('up_speed') : 0);
  return AppMain.Invoke.heroData
    .getDatas(true)
    .filter(({ idAlias }) => !elsewhere.has(idAlias))
    .sort((a, b) => worth(b) - worth(a) || b.level - a.level);
}

/** Those who bring the facility the most. */
export const bestCrew = (facility: number): HeroRecord[] => candidatesFor(facility).slice(0, crewOf(facility).length);
