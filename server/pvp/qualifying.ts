import { feature } from '../feature';
import { qualifyingTimes } from './qualifyingTimes';

/** Places that players take from one another. */
export const qualifying = feature({
  'game.pvpQualifyingHandler.getTimetable': ({ calendar, now }) => ({
    ...qualifyingTimes(calendar, now),
    crossStatus: false,
  }),
});
