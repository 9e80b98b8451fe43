/*
 * Lays out the band that equip_strong_success fills: the piece in a glow on the left, and on the
 * right its levels, two attribute rows and a panel for what has opened.
 */
import { color } from '../../foundation/layout/look';
import { box, framed, picture, placed, row, text } from '../../foundation/layout/pieces';
import { resultBand } from '../../foundation/layout/resultBand';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import cardUpText from '../../units/rise/card_up_text.layout';
import { equip_strong_success } from './equip_strong_success';

/**
 * The parts on the right share centerX 120 and so line up below each other. Their tops are fixed:
 * the rows sit at 124 and 176, so hiding one leaves its gap and doesn't move the panel at 238.
 */
export default resultBand(
  equip_strong_success,
  '2_10097',
  370,
  [
    box('piece', { centerX: -300, width: 260, height: 340 }, [
      picture('glow', 'ui/glow', { width: 420, height: 420, color: color.amber, opacity: 120 }),
      placed('_icon', itemIcon, { scale: 1.7 }),
    ]),
    row('levels', { centerX: 120, top: 44, width: 500, height: 60, gap: 18, justify: 'center' }, [
      text('_label1', { size: 32, weight: 600, color: color.dim }),
      picture('arrow', 'ui/next', { width: 14, height: 22, color: color.amber }),
      text('_label2', { size: 50, bold: true, color: color.amber }),
    ]),
    placed('_card_up_text1', cardUpText, { centerX: 120, top: 124 }),
    placed('_card_up_text2', cardUpText, { centerX: 120, top: 176 }),
    framed('_tips', 'ui/panelAmber', { centerX: 120, top: 238, width: 500, height: 56 }, [
      text('word', { key: '2_10098', size: 18, weight: 600, left: 18, width: 200, color: color.amber }),
      text('_unlocked', { size: 20, bold: true, right: 18, width: 260 }),
    ]),
  ],
  // Below the place where the unit's new power shows.
  { centerY: -102 },
);
