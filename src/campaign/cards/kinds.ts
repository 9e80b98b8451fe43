import { EventKind } from '../tables/storyEvents';
/** The colour of a card's upper edge, by the kind of its event. */
export const kindTints: Record<number, string> = {
  0: '#4a6078',
  [EventKind.talk]: '#2f86c8',
  [EventKind.standoff]: '#a0509a',
  [EventKind.battle]: '#d2452e',
  [EventKind.supplies]: '#2f9a74',
  [EventKind.camp]: '#5a9a3c',
  [EventKind.hub]: '#7a5ac8',
  [EventKind.mirror]: '#3c9ab0',
  [EventKind.interrogation]: '#a8802a',
  [EventKind.infiltration]: '#46708f',
  [EventKind.decipher]: '#8a5cc8',
  [EventKind.unknown]: '#4a62c8',
  [EventKind.market]: '#c8902a',
  [EventKind.moveOn]: '#2f9ab0',
};

export const cardPictures = '$bundleRes/public/img/principalLine/';
