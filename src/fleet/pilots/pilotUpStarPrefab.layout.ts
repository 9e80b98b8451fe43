/*
 * Lays out the popup for a pilot's next star as a comparison: the stars before and after at the
 * top, and the special bonus before and after below. Both bonuses come from the same builder,
 * which differs only in name, left edge and color, and puts the text in a scroll area so that a
 * long one stays inside its ground.
 */
import { scrollArea } from '../../foundation/layout/controls';
import { heading } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { framed, type Piece, picture, placed, richText, row, screen, text } from '../../foundation/layout/pieces';
import { starRow } from '../../units/pieces/starRow';
import { besideCard, bodyWidth, growthPopup } from './growthPopup';
import { pilotUpStarPrefab, starSize } from './pilotUpStarPrefab';

const look = { title: '6_pilot_10010', height: 536, price: '4_reinforce17', action: '4_reinforce18' };
/**
 * The width of one bonus, with 40 left between the two for the arrow. If bodyWidth were 840, each
 * would be 400 wide and the second would begin at 440.
 */
const half = (bodyWidth - 40) / 2;

/** The special bonus at one star. */
const bonus = (name: string, left: number, ink: string): Piece =>
  framed(`${name}Ground`, 'ui/well', { left, top: 256, width: half, height: 76 }, [
    scrollArea(
      `${name}Area`,
      { left: 14, right: 14, top: 8, bottom: 8 },
      richText(name, { size: 17, maxWidth: half - 28, color: ink }),
    ),
  ]);

export default screen(pilotUpStarPrefab, [
  growthPopup(look, [
    row('stars', { left: besideCard, top: 22, width: 420, height: 40, gap: 16, justify: 'start' }, [
      placed('_starsBefore', starRow(starSize)),
      picture('arrow', 'ui/next', { width: 14, height: 22, color: color.green }),
      placed('_starsAfter', starRow(34)),
    ]),
    text('_txtMax', { size: 17, right: 0, top: 0, width: 300, align: 'right', color: color.dim }),
    heading('7_pilot2', { left: 0, top: 230 }),
    bonus('_bonusBefore', 0, color.dim),
    picture('turn', 'ui/next', { width: 14, height: 22, top: 283, color: color.green }),
    bonus('_bonusAfter', half + 40, color.text),
  ]),
]);
