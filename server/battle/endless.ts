import { type Lineup, withUnits } from './Lineup';

const endurance = 1000;
const fury = 0.15;

/** Nobody brings its boss down, and each round it hits harder: what counts is how much it was hurt. */
export const endless = (lineup: Lineup): Lineup =>
  withUnits(lineup, (unit) => {
    if (!unit.isBoss) return unit;
    return { ...unit, attr: { ...unit.attr, hpMax: unit.attr.hpMax * endurance }, talent: { ...unit.talent, fury } };
  });
