/** The item shops, by their number in the table `comShopConfig`. */
export const ShopId = {
  system: 1,
  arena: 2,
  guild: 3,
  scrap: 4,
  camps: 5,
  campaign: 6,
  trade: 7,
  dimension: 9,
  war: 10,
  hunt: 11,
  adventure: 12,
  lab: 13,
  labQuick: 14,
  surplus: 15,
};
