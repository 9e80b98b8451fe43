/*
 * Arranges the full screen for taking units apart: camp buttons and the unit list on the left, the
 * yield panel on the right, and a furnace scene behind them. The scene is centred on the space
 * left of the panel, so it depends on the panel's width.
 */
import { Currency } from '../../data/itemKinds';
import { list } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, fill, picture, placed, row, whole } from '../../foundation/layout/pieces';
import { fullScreen } from '../../home/fullScreen';
import asDisassembleItemPrefab from './asDisassembleItemPrefab.layout';
import asDisassemblePrefab from './asDisassemblePrefab.layout';
import { assemblingPrefab } from './assemblingPrefab';
import { campButton } from './assemblingProfessionPrefab.layout';

const SCRAP = 9;
/**
 * Also sets the list's right edge and the middle of the scene. At 546 the list stops 574 from the
 * right, 12 short of the panel, and the scene shifts by (28 - 546) / 2 = -259.
 */
const panelWidth = 546;
/** The camps from left to right. */
const camps = [1, 2, 3, 6, 4, 5];

/** The furnace burns in the middle of what the panel leaves free, and waits for those who are chosen. */
const middle = { centerX: (28 - panelWidth) / 2 };
/**
 * _chosen begins without a picture and inactive; assemblingPrefab gives it one when a unit is
 * ticked.
 */
const hall = box('hall', whole, [
  fill('wall', '#101b28', whole),
  picture('furnace', 'public/bg/furnace', { width: 1827, height: 1029, top: 30, ...middle }),
  fill('dusk', color.ink, { ...whole, opacity: 70 }),
  picture('_heat', 'ui/glow', { width: 760, height: 760, top: 62, ...middle, color: '#ff8a2a', opacity: 60 }),
  picture('_chosen', '', { width: 320, height: 380, top: 290, ...middle, active: false }),
]);

/**
 * The safe flag is set on the buttons, the list and the panel, but not on the pieces of the
 * background.
 */
export default fullScreen(
  assemblingPrefab,
  { title: '7_torvik_1', help: '_btnHelp', currencies: [SCRAP, Currency.combatData], home: true, background: hall },
  [
    row('_camps', { left: 16, top: 80, width: 520, height: 48, gap: 8, safe: true }, camps.map(campButton)),
    list('_list', {
      left: 16,
      right: panelWidth + 28,
      top: 140,
      bottom: 0,
      safe: true,
      cell: asDisassembleItemPrefab,
      gap: 12,
      empty: 'ui_noUnits',
      emptyIcon: 'ui/icon/mech',
    }),
    placed('_panel', asDisassemblePrefab, { right: 16, top: 80, bottom: 16, width: panelWidth, safe: true }),
  ],
);
