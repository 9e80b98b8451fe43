/*
 * Lays out the card for one handed-out gift: picture, giver and words on the left, parts left and
 * the outcome on the right. The whole card is a button besides the take button inside it.
 */
import { Button } from '../../engine/ui/Button';
import { button } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, has, picture, row, text, whole, widget } from '../../foundation/layout/pieces';
import { guildWelfareLuckyItem } from './guildWelfareLuckyItem';

/**
 * Shared by the take button, the taken mark and the empty text. They can lie on top of each other
 * because guildWelfareLuckyItem shows one of them according to the gift's state.
 */
const end = { right: 10, width: 128, height: 50 };

export const giftCard = widget(
  guildWelfareLuckyItem,
  760,
  78,
  [
    framed('_ground', 'ui/row', whole),
    picture('_picture', '', { left: 10, width: 62, height: 62 }),
    text('_labFrom', { left: 84, right: 260, top: 13, size: 19, bold: true }),
    text('_labWords', { left: 84, right: 260, bottom: 12, size: 17, flow: 'cut', color: color.dim }),
    text('_labLeft', { right: 148, width: 104, size: 18, weight: 600, align: 'center' }),
    button('_btnTake', '7_guild35', end),
    row('_taken', { ...end, gap: 6, justify: 'center' }, [
      text('word', { key: '3_rankReward5', size: 16, color: color.green }),
      text('_labTaken', { size: 16, weight: 600 }),
    ]),
    text('_labEmpty', { key: 'guild_giftEmpty', ...end, size: 17, align: 'center', color: color.dim }),
  ],
  { with: has(Button, { pressedScale: 1 }) },
);
