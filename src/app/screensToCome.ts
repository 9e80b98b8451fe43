/** Paths of screens that are still to be built. A screen leaves the list when it arrives; nothing joins it. */
export const screensToCome = [
  'mainScene/prefabs/pveDimensionWar/DimensionDifficulty',
  'mainScene/prefabs/pveDimensionWar/DimensionWarBattle',
  'mainScene/prefabs/pveDimensionWar/DimensionWarCardInfo',
  'mainScene/prefabs/pveDimensionWar/DimensionWarMaterial',
  'mainScene/prefabs/pveDimensionWar/DimensionWarRepair',
  'mainScene/prefabs/pveDimensionWar/DimensionWarShop',
  'mainScene/prefabs/pveDimensionWar/DimensionWarSpoils',
  'mainScene/prefabs/pveDimensionWar/DimensionWarSupport',
  'mainScene/prefabs/pveDimensionWar/pveDimensionWar1',
  'public/prefabs/itemInfo/itemInfoOtherPrefab',
];
