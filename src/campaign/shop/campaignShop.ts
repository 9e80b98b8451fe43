/** The campaign's own among the item shops. */
export const campaignShop = 6;
export const shop = 'mainScene/prefabs/principalLinePrefab/principalLineShopPrefab';
