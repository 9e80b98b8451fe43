import type { PrefabModule } from '../engine/assets/assets';

const unitPages = 'mainScene/prefabs/torvikPrefab/';
const equips = 'mainScene/prefabs/CardDetails/cardEquip/';
const chips = 'mainScene/prefabs/CardDetails/cardChip/';

/** What units wear: its places, the lists to choose from, the forge, and the tactical chips. */
export const equipmentPrefabs: Record<string, () => Promise<PrefabModule>> = {
  [`${unitPages}torvikHeroEquipPrefab`]: () => import('./slots/torvikHeroEquipPrefab.layout'),
  [`${unitPages}torvikEquipPrefab`]: () => import('./picker/torvikEquipPrefab.layout'),
  [`${equips}equip_details`]: () => import('./card/equip_details.layout'),
  [`${equips}equip_resonate`]: () => import('./resonance/equip_resonate.layout'),
  [`${equips}equipStrongResonateContentPrefab`]: () => import('./forge/equipStrongResonateContentPrefab.layout'),
  [`${equips}equipPropertyPrefab`]: () => import('./forge/equipPropertyPrefab.layout'),
  [`${equips}equipStrongPrefab`]: () => import('./forge/equipStrongPrefab.layout'),
  [`${equips}equipRecastPrefab`]: () => import('./forge/equipRecastPrefab.layout'),
  [`${equips}equip_strong_success`]: () => import('./forge/equip_strong_success.layout'),
  [`${equips}equipBtnItemPrefab`]: () => import('./forge/equipBtnItemPrefab.layout'),
  [`${equips}equip_item1`]: () => import('./forge/equip_item1.layout'),
  [`${chips}cardWearChipPrefab`]: () => import('./picker/cardWearChipPrefab.layout'),
};
