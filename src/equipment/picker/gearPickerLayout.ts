/*
 * Builds the full screen on which a piece of gear is chosen for a unit: the places of the unit on
 * the left, a panel with the list of offers on the right. The screen class comes in as a
 * parameter, so the same arrangement serves any picker that is handed to gearPicker. Pieces whose
 * names start with an underscore are the ones a component reaches through $ui; texts without a
 * key, such as _title and _unit, get their words at run time.
 */
import { Currency } from '../../data/bag/itemKinds';
import { Reminder } from '../../data/reminders/Reminder';
import { button, list, panel, redDot } from '../../foundation/layout/controls';
import { figure } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import {
  type Box,
  box,
  fill,
  has,
  type Piece,
  placed,
  row,
  type ScreenClass,
  text,
  whole,
} from '../../foundation/layout/pieces';
import { fullScreen } from '../../home/fullScreen';
import unitStand from '../../units/show/unitStand';
import { wall } from '../pieces/wall';
import { wornGearSlots } from '../slots/wornGearSlots';

/**
 * Both sides are measured from this. The panel stands 16 from the right edge, so it begins 632 +
 * 16 = 648 from there, and the places end at 632 + 36 = 668, which leaves 20 between them. The
 * list loses 14 on either side, 632 - 28 = 604, which is the width gearRow is drawn for; change
 * the two together.
 */
const panelWidth = 632;
const currencies = [Currency.combatData, Currency.gold];

/** The stand brings its own wall along, which ends at the edge of a wide window. */
const hall = box('hall', whole, [wall, placed('_stand', unitStand)]);

/**
 * As wide as a place (92), so that the centred word stands in the middle of it. The side comes in
 * through `place`, spread last so that it can also override the defaults.
 */
const chipLabel = (name: string, place: Box): Piece =>
  text(name, {
    key: '1_cardChipCompound_10057',
    size: 16,
    top: 322,
    width: 92,
    align: 'center',
    color: color.dim,
    ...place,
  });

/** The unit with its places on the left, what fits the chosen place on the right. */
export const gearPicker = (type: ScreenClass): Piece =>
  fullScreen(type, { title: 'ui_units', currencies, background: hall }, [
    box('_slots', { left: 20, right: panelWidth + 36, top: 88, bottom: 30, safe: true }, [
      ...wornGearSlots({ size: 92, pitch: 108, chipGap: 28 }),
      chipLabel('chipLeft', { left: 0 }),
      chipLabel('chipRight', { right: 0 }),
      button('_btn_oneUnWear', '6_torvik_10003', { left: 0, bottom: 0, width: 140, size: 18 }),
      button('_btn_eqRes', '6_torvik_10010', { bottom: 0, width: 140, size: 18 }),
      button('_btn_oneWear', '6_torvik_10004', { right: 0, bottom: 0, width: 140, size: 18, with: has(Reminder) }, [
        redDot(),
      ]),
    ]),
    panel({ right: 16, top: 84, bottom: 30, width: panelWidth, safe: true, blocks: true }, [
      row('head', { left: 24, width: 380, top: 14, height: 44, gap: 20, justify: 'start' }, [
        text('_title', { size: 26, bold: true }),
        text('_unit', { size: 17, weight: 600, color: color.dim }),
      ]),
      row('power', { right: 24, width: 260, top: 14, height: 44, gap: 14, justify: 'end' }, [
        text('word', { key: '6_torvik_10038', size: 17, weight: 600, color: color.dim }),
        figure('_power', { size: 30 }),
      ]),
      fill('line', color.line, { left: 1, right: 1, top: 56, height: 1 }),
      list('_list', {
        left: 14,
        right: 14,
        top: 70,
        bottom: 16,
        stretch: true,
        gap: 8,
        empty: '6_principalLine_10012',
      }),
    ]),
  ]);
