/**
 * Holds the prefab path under which the campaign screen opens its shop.
 */
export const shop = 'mainScene/prefabs/principalLinePrefab/principalLineShopPrefab';
