/** A price in cents as buttons show it, in the build's own money. */
export const priceText = (cents: number): [key: string, params?: number[]] =>
  cents ? ['3_commonMoney', [cents / 100]] : ['4_guild104'];
