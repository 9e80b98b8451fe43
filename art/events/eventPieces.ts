import { colors } from '../draw/palette';
import { path, rightGradient, svg } from '../draw/svg';
import { roadSky } from '../road/growthRoad';
import { crewDeck, loginGiftPieces } from './loginGift';
import { footShade, office, pinboard } from './office';

/** The places of events, by the names of their pictures. */
export const eventPlaces: Record<string, () => string> = {
  img_sevenActivity_bg: crewDeck,
  img_tasks_bg: office,
  img_growthRoad_bg: roadSky,
};

/** Under the rail of posters, so that they stand out from any place. */
const railShade = () =>
  svg(
    { width: 200, height: 40 },
    rightGradient('r', [0, colors.ink, 0.94], [0.7, colors.ink, 0.7], [1, colors.ink, 0]) +
      path('M0 0H200V40H0Z', 'url(#r)'),
  );

/** What events are made of. */
export const eventPieces: Record<string, () => string> = {
  railShade,
  footShade,
  pinboard,
  ...loginGiftPieces,
};
