import { wayToGate } from '../dimensionWar/wayToGate';
import { colors } from '../draw/palette';
import { path, rightGradient, svg } from '../draw/svg';
import { starRace, starSplinters } from '../rifts/starRace';
import { roadSky } from '../road/growthRoad';
import { challengePieces, endlessStairs, wantedWall } from './challenges';
import { cinema, filmPieces } from './filmNight';
import { keeperPieces } from './keepers';
import { arrivals, launchPieces, postOffice } from './launchWeeks';
import { bunkRoom, levelFundPieces } from './levelFund';
import { liftPieces, shaftRoom } from './lift';
import { crewDeck, loginGiftPieces } from './loginGift';
import { luggagePieces, luggageRoom } from './luggage';
import { canteen, lunchPieces } from './lunchBox';
import { mobilePieces, starRoom } from './mobile';
import { nightStall } from './nightStall';
import { footShade, office, pinboard } from './office';
import { recruitingOffice } from './recruitment';
import { dropZone, supplyPieces } from './royalSupply';
import { pantry, savingsPieces } from './savings';
import { drawingBoard, sevenDaysPieces } from './sevenDays';
import { clockRoom, signInPieces } from './signIn';
import { depot, market, stallPieces } from './stalls';
import { ticketHall, ticketPieces } from './ticketMachine';
import { railYard, trainPieces } from './train';
import { stopPieces } from './unitStop';
import { winterGifts, winterLights, winterPieces, winterWishes } from './winter';

/** The places of events, by the names of their pictures. */
export const eventPlaces: Record<string, () => string> = {
  img_loginGift_bg: crewDeck,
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
  img_luggage_bg: luggageRoom,
  img_market_bg: market,
  img_depot_bg: depot,
  img_nightStall_bg: nightStall,
  img_canteen_bg: canteen,
  img_cinema_bg: cinema,
  img_upStarGift_bg: starRoom,
  img_liftShaft_bg: shaftRoom,
  img_ticketHall_bg: ticketHall,
  img_supplies_bg: railYard,
  img_winterGifts_bg: winterGifts,
  img_winterLights_bg: winterLights,
  img_winterWishes_bg: winterWishes,
  img_tasks_bg: office,
  img_growthRoad_bg: roadSky,
  img_activity_bg: starRace,
  img_dimensionWar_bg: wayToGate,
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
  starSplinters,
  ...loginGiftPieces,
  ...challengePieces,
  ...signInPieces,
  ...levelFundPieces,
  ...supplyPieces,
  ...launchPieces,
  ...savingsPieces,
  ...sevenDaysPieces,
  ...keeperPieces,
  ...luggagePieces,
  ...stallPieces,
  ...lunchPieces,
  ...filmPieces,
  ...mobilePieces,
  ...liftPieces,
  ...ticketPieces,
  ...trainPieces,
  ...stopPieces,
  ...winterPieces,
};
