/** The colour of a card's upper edge, by the kind of its event. */
export const kindTints: Record<number, string> = {
  0: '#4a6078',
  1: '#2f86c8',
  2: '#a0509a',
  3: '#d2452e',
  4: '#2f9a74',
  5: '#5a9a3c',
  6: '#7a5ac8',
  7: '#3c9ab0',
  8: '#a8802a',
  9: '#46708f',
  10: '#8a5cc8',
  11: '#4a62c8',
  12: '#c8902a',
  13: '#2f9ab0',
};

export const cardPictures = '$bundleRes/public/img/principalLine/';
