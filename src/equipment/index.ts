import type { PrefabModule } from '../engine/assets/assets';

const unitPages = 'mainScene/prefabs/torvikPrefab/';
const chips = 'mainScene/prefabs/CardDetails/cardChip/';

/** What units wear: its places, the lists to choose from, the forge, and the tactical chips. */
export const equipmentPrefabs: Record<string, () => Promise<PrefabModule>> = {
  [`${unitPages}torvikHeroEquipPrefab`]: () => import('./slots/torvikHeroEquipPrefab.layout'),
  [`${unitPages}torvikEquipPrefab`]: () => import('./picker/torvikEquipPrefab.layout'),
  [`${chips}cardWearChipPrefab`]: () => import('./picker/cardWearChipPrefab.layout'),
};
