import type { PrefabModule } from '../../engine/assets/assets';

const folder = 'mainScene/prefabs/workshop/';
const rises = () => import('./stationRises.layout');

/** What raises the station's production: its level, and its facilities with those who help there. */
export const stationPrefabs: Record<string, () => Promise<PrefabModule>> = {
  [`${folder}workshopUpgrade`]: () => import('./workshopUpgrade.layout'),
  [`${folder}workshopUpgradeSucc`]: async () => ({ default: (await rises()).stationRaised }),
  [`${folder}workshopFacilities`]: () => import('./workshopFacilities.layout'),
  [`${folder}workshopAddHero`]: () => import('./workshopAddHero.layout'),
  [`${folder}workshopHeroAddStar`]: () => import('./workshopHeroAddStar.layout'),
  [`${folder}workshopHeroAddTask`]: async () => ({ default: (await rises()).facilityRaised }),
};
