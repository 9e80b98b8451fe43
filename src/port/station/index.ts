import type { PrefabModule } from '../../engine/assets/assets';

const folder = 'mainScene/prefabs/workshop/';
const rises = () => import('./stationRises');

/** What raises the station's production: its level, and its facilities with those who help there. */
export const stationPrefabs: Record<string, () => Promise<PrefabModule>> = {
  [`${folder}workshopUpgrade`]: () => import('./workshopUpgrade'),
  [`${folder}workshopUpgradeSucc`]: async () => ({ default: (await rises()).stationRaised }),
  [`${folder}workshopFacilities`]: () => import('./workshopFacilities'),
  [`${folder}workshopAddHero`]: () => import('./workshopAddHero'),
  [`${folder}workshopHeroAddStar`]: () => import('./workshopHeroAddStar'),
  [`${folder}workshopHeroAddTask`]: async () => ({ default: (await rises()).facilityRaised }),
};
