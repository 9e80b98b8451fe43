/** A bag with nothing in it, for the client and for the server. */
export const emptyBag = (heroBagNum = 0) => ({
  heroMap: {},
  equipMap: {},
  chipMap: {},
  pilotMap: {},
  reinforceMap: {},
  propMap: {},
  heroCountMap: {},
  /** How many units it holds. */
  heroBagNum,
});
