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
  [`${chips}cardChipRecasePrefab`]: () => import('./chips/cardChipRecasePrefab.layout'),
  [`${chips}cardChipLuckyRecasePrefab`]: () => import('./chips/cardChipLuckyRecasePrefab.layout'),
  [`${chips}cardPreviewChipPrefab`]: () => import('./chips/cardPreviewChipPrefab.layout'),
  [`${chips}cardChipCompoundPrefab`]: () => import('./merge/cardChipCompoundPrefab.layout'),
  [`${chips}cardChipCompoundPickOnPrefab`]: () => import('./merge/cardChipCompoundPickOnPrefab.layout'),
  [`${chips}cardChipCompoundSuccPrefab`]: () => import('./merge/cardChipCompoundSuccPrefab.layout'),
  [`${chips}cardChipCompoundFailPrefab`]: () => import('./merge/cardChipCompoundFailPrefab.layout'),
  [`${chips}cardChipCompoundResearchRewardPrefab`]: () => import('./merge/cardChipCompoundResearchRewardPrefab.layout'),
  'public/prefabs/cardChipDetailsPrefab': () => import('./chips/cardChipDetailsPrefab.layout'),
  'public/prefabs/cardChipTipPrefab': () => import('./chips/cardChipTipPrefab.layout'),
  'public/prefabs/cardChipResolvePrefab': () => import('./chips/cardChipResolvePrefab.layout'),
};
