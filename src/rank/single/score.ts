import type { RankEntry } from '../records';
import type { Worth } from '../worth';

/** Words that the ranking of a feature has for itself. */
export interface SingleTexts {
  scoreName?: string;
}

export const usualScore = '5_rankSingle1';

export const scoreWorth = ({ integral = 0 }: RankEntry, texts?: SingleTexts): Worth => ({
  caption: texts?.scoreName ?? usualScore,
  value: integral,
});
