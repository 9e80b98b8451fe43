/** The tabs of the forge. */
export const EQUIPSTRONGVIEW = { strong: 0, recast: 1 } as const;
export type ForgeTab = (typeof EQUIPSTRONGVIEW)[keyof typeof EQUIPSTRONGVIEW];
