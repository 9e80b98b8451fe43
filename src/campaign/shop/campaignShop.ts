/** The campaign's own among the item shops. */
export const campaignShop = 6;
export const shop = 'mainScene/prefabs/principalLinePrefab/principalLineShopPrefab';
/** What its screens count above: camps are won with the one, goods are paid with the other. */
export const requisition = 13;
export const chronoCoin = 67;
