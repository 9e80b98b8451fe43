/*
 * Maps prefab paths to functions that import the matching module. Nothing listed here is loaded
 * when the map is built: an import starts when its function is called. The paths are plain
 * strings, so a caller that opens a popup has to spell the same path as the key here. A changed
 * key therefore needs the same change at its callers.
 */
import type { PrefabModule } from '../engine/assets/assets';

const unitPages = 'mainScene/prefabs/torvikPrefab/';
const equips = 'mainScene/prefabs/CardDetails/cardEquip/';
/**
 * The merge screen builds its popup paths from the same folder string, so the two have to stay
 * equal.
 */
const chips = 'mainScene/prefabs/CardDetails/cardChip/';

/** What units wear: its places, the lists to choose from, the forge, and the tactical chips. */
export const equipmentPrefabs: Record<string, () => Promise<PrefabModule>> = {
  // The import paths stay literal inside each function, which lets a bundler find the modules and
  // split them off.
  [`${unitPages}torvikHeroEquipPrefab`]: () => import('./slots/torvikHeroEquipPrefab'),
  [`${unitPages}torvikEquipPrefab`]: () => import('./picker/torvikEquipPrefab'),
  [`${equips}equip_details`]: () => import('./card/equip_details'),
  'public/prefabs/equipSkillTipPrefab': () => import('./card/equipSkillTipPrefab'),
  [`${equips}equip_resonate`]: () => import('./resonance/equip_resonate'),
  [`${equips}equipStrongResonateContentPrefab`]: () => import('./forge/equipStrongResonateContentPrefab'),
  [`${equips}equipPropertyPrefab`]: () => import('./forge/equipPropertyPrefab'),
  [`${equips}equipStrongPrefab`]: () => import('./forge/equipStrongPrefab'),
  [`${equips}equipRecastPrefab`]: () => import('./forge/equipRecastPrefab'),
  [`${equips}equip_strong_success`]: () => import('./forge/equip_strong_success'),
  [`${equips}equipBtnItemPrefab`]: () => import('./forge/equipBtnItemPrefab'),
  [`${equips}equip_item1`]: () => import('./forge/equip_item1'),
  [`${chips}cardWearChipPrefab`]: () => import('./picker/cardWearChipPrefab'),
  [`${chips}cardChipRecasePrefab`]: () => import('./chips/cardChipRecasePrefab.layout'),
  [`${chips}cardChipLuckyRecasePrefab`]: () => import('./chips/cardChipLuckyRecasePrefab'),
  [`${chips}cardPreviewChipPrefab`]: () => import('./chips/cardPreviewChipPrefab'),
  // The layout module is named here because it holds the default export; cardChipCompoundPrefab.ts
  // exports just the class.
  [`${chips}cardChipCompoundPrefab`]: () => import('./merge/cardChipCompoundPrefab.layout'),
  [`${chips}cardChipCompoundPickOnPrefab`]: () => import('./merge/cardChipCompoundPickOnPrefab'),
  [`${chips}cardChipCompoundSuccPrefab`]: () => import('./merge/cardChipCompoundSuccPrefab'),
  [`${chips}cardChipCompoundFailPrefab`]: () => import('./merge/cardChipCompoundFailPrefab'),
  [`${chips}cardChipCompoundResearchRewardPrefab`]: () => import('./merge/cardChipCompoundResearchRewardPrefab'),
  'public/prefabs/cardChipDetailsPrefab': () => import('./chips/cardChipDetailsPrefab'),
  'public/prefabs/cardChipTipPrefab': () => import('./chips/cardChipTipPrefab'),
  'public/prefabs/cardChipResolvePrefab': () => import('./chips/cardChipResolvePrefab'),
};
