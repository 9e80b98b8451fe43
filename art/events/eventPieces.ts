import { colors } from '../draw/palette';
import { path, rightGradient, svg } from '../draw/svg';
import { roadSky } from '../road/growthRoad';
import { challengePieces, endlessStairs, wantedWall } from './challenges';
import { arrivals, launchPieces, postOffice } from './launchWeeks';
import { bunkRoom, levelFundPieces } from './levelFund';
import { crewDeck, loginGiftPieces } from './loginGift';
import { footShade, office, pinboard } from './office';
import { recruitingOffice } from './recruitment';
import { dropZone, supplyPieces } from './royalSupply';
import { pantry, savingsPieces } from './savings';
import { drawingBoard, sevenDaysPieces } from './sevenDays';
import { clockRoom, signInPieces } from './signIn';

/** The places of events, by the names of their pictures. */
export const eventPlaces: Record<string, () => string> = {
  img_sevenActivity_bg: crewDeck,
  img_sevenDays_bg: drawingBoard,
  img_monthsign_bg: clockRoom,
  img_pilotgift_bg: bunkRoom,
  img_royal_bg: dropZone,
  img_recruitment_bg: recruitingOffice,
  img_openServerSign_bg: arrivals,
  img_openWeekGift: postOffice,
  img_dailySavings_bg: pantry,
  img_wanted_bg: wantedWall,
  img_stairs_bg: endlessStairs,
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
  ...challengePieces,
  ...signInPieces,
  ...levelFundPieces,
  ...supplyPieces,
  ...launchPieces,
  ...savingsPieces,
  ...sevenDaysPieces,
};
