/*
 * Works out the attributes of a unit type at its highest star and level from the tables alone, and
 * scores them as combat power. previewOf joins the growth, star and promotion rows of the type;
 * previewCombat takes its result and weighs each attribute. Rates are fractions in the preview but
 * ten-thousandths in the tables, so they are converted on the way out and back again for scoring.
 */
import { scoreTypeOf } from '../../equipment/powerScore';
import { numberIn, numberOf, type Tables } from '../../foundation/config/Tables';
import { logger } from '../../foundation/tools/logger';
import { lastStepOfStar } from '../growth/levelCaps';
import { BASE_CRIT_RATIO } from '../power/HeroCalculator';

/** What a unit type can become, without anything that the account adds. */
export interface HandbookPreview {
  hp_max: number;
  atk: number;
  def: number;
  speed: number;
  /** Fractions. */
  hit_rate: number;
  crit_ratio: number;
}

/** Levels go on above this step, its constants don't. */
const LAST_STEP_OF_CONSTANTS = 8;

/** A type at its highest star and the highest level that this allows. */
export function previewOf(tables: Tables, heroId: number): HandbookPreview | null {
  const grow = tables.get('heroGrow')?.getRowFromColName('heroID', heroId);
  const maxStar = numberOf(tables, 'hero', 'id', heroId, 'max_star');
  // Needs the row of exactly the highest star; a lower star doesn't stand in for it.
  const star = tables.get('hero_star')?.getRowFrom2ColName('bid', heroId, 'star', maxStar);
  if (!grow) {
    logger.error(`heroGrow table heroID column ${heroId}`);
    return null;
  }
  if (!star) {
    logger.error(`hero_star table bid column ${heroId} and star column ${maxStar}`);
    return null;
  }
  const steps = tables.get('heroPromotion');
  const lastStep = lastStepOfStar(tables, maxStar);
  // Constants and level may come from different steps: if the last step is 10, the constants are
  // read from step 8 but the level cap below from step 10.
  const step = steps?.getRowFromColName('break_lev', Math.min(lastStep, LAST_STEP_OF_CONSTANTS));
  const level = numberOf(tables, 'heroPromotion', 'break_lev', lastStep, 'max_lev');
  const value = (
    attr: 'hp_max' | 'atk' | 'def' | 'speed',
    growth: 'hpGrow' | 'atkGrow' | 'defGrow' | 'speedGrow',
    promotion: 'hpPro' | 'atkPro' | 'defPro' | 'speedPro',
  ) => {
    // Factors are ten-thousandths. Level 20 with factors 12,000, 11,000 and 10,000 grows to 20 ×
    // 1.2 × 1.1 × 1 = 26.4; the flat amounts are added to that and only the sum is rounded.
    const factors = [numberIn(grow, growth), numberIn(step, promotion), numberIn(star, promotion)];
    const grown = factors.reduce((product, factor) => (product * factor) / 10_000, level);
    return Math.round(numberIn(grow, attr) + numberIn(step, attr) + numberIn(star, attr) + grown);
  };
  return {
    hp_max: value('hp_max', 'hpGrow', 'hpPro'),
    atk: value('atk', 'atkGrow', 'atkPro'),
    def: value('def', 'defGrow', 'defPro'),
    speed: value('speed', 'speedGrow', 'speedPro'),
    hit_rate: numberIn(grow, 'hit_rate') / 10_000,
    crit_ratio: numberIn(grow, 'crit_ratio') / 10_000,
  };
}

/** Scored as the power of owned units is. */
export function previewCombat(tables: Tables, heroId: number, preview: HandbookPreview): number {
  const weights = tables.get('attrConfig');
  const scoreType = scoreTypeOf(tables, heroId);
  // Weights apply to table units, so a hit rate of 0.95 counts as 9,500 again. Of the critical
  // ratio only what exceeds the base scores.
  const points = {
    ...preview,
    hit_rate: preview.hit_rate * 10_000,
    crit_ratio: preview.crit_ratio * 10_000 - BASE_CRIT_RATIO,
  };
  // The property names of the preview double as keys into the weight table, so renaming one would
  // change the score.
  return Object.entries(points).reduce((sum, [name, value]) => {
    const row = weights?.getRowFrom2ColName('scoreType', scoreType, 'name', name);
    return sum + value * numberIn(row, 'scoreCom');
  }, 0);
}
