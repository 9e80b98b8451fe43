/** What a camp still thanks for while space-time is out of joint. */
const thanks = 1 / 3;

/** `changes` as events have them: camp, change, camp, change. Little is won while the gauge stands at its top. */
export const renownWhile = (isTorn: boolean, changes: number[]): number[] =>
  changes.map((value, index) => (isTorn && index % 2 && value > 0 ? Math.ceil(value * thanks) : value));
