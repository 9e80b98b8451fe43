/** The colours of the look. */
export const color = {
  ink: '#0b121b',
  /** Covers what isn't the player's concern now. */
  shade: '#05090e',
  line: '#34495e',
  text: '#e8eef4',
  dim: '#8fa3b5',
  cyan: '#4fd1e8',
  amber: '#ffb52e',
  /** Text on amber. */
  onAmber: '#2a1a00',
  red: '#ff4d4f',
  green: '#5fbf77',
  /** Levels that the sync centre gives. */
  synced: '#b9df1b',
  tiers: ['#8fa3b5', '#5fbf77', '#4a9fe8', '#a877e8', '#ffb52e', '#ff6a4d'],
  /** The camps 1 to 6; 0 stands for none. */
  camps: ['#8fa3b5', '#276ebe', '#f09d0f', '#c03e2a', '#328f6d', '#b9c6d3', '#814fba'],
} as const;

/** The frames that layouts are built of, with the edges that don't stretch (left, top, right, bottom). */
export const frameInsets = {
  'ui/panel': [14, 14, 14, 14],
  'ui/panelOn': [14, 14, 14, 14],
  'ui/panelAmber': [14, 14, 14, 14],
  'ui/button': [14, 14, 14, 14],
  'ui/buttonMain': [14, 14, 14, 14],
  'ui/buttonOff': [14, 14, 14, 14],
  'ui/row': [14, 14, 14, 14],
  'ui/well': [14, 14, 14, 14],
  'ui/tag': [8, 8, 8, 8],
  'ui/cell': [14, 14, 14, 14],
  'ui/cellOn': [14, 14, 14, 14],
  'ui/panelBig': [22, 22, 22, 22],
  'ui/panelBigOn': [22, 22, 22, 22],
  'ui/popup': [22, 22, 22, 22],
  'ui/popupTitle': [22, 0, 22, 0],
  'ui/campaign': [22, 22, 22, 22],
  'ui/toast': [24, 4, 24, 4],
  'ui/band': [0, 2, 0, 2],
  'ui/bandTitle': [24, 0, 24, 0],
} as const;

export type FrameName = keyof typeof frameInsets;

/** Plain pictures that are there from the start, beside the frames. */
export const pictureNames = [
  'ui/white',
  'ui/line',
  'ui/dot',
  'ui/back',
  'ui/next',
  'ui/close',
  'ui/check',
  'ui/chosen',
  'ui/box',
  'ui/knob',
  'ui/hand',
  'ui/ring',
  'ui/arrow',
  'ui/lock',
  'ui/glow',
] as const;
