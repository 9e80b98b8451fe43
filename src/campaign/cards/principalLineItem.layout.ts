/*
 * Lays out one card of the stack with the pieces for its different states in one tree: glows,
 * lock, check, renown arrows and condition lines. The strip with icon and name ends at 2 + 46 =
 * 48; the shade starts there and ends at 48 + 216 = 264, where the picture ends as well, so the
 * name stays bright when the picture is dimmed. One glow comes before the face and the other after
 * it, which puts them behind and in front.
 */
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { column, fill, has, type Piece, picture, row, text, whole, widget } from '../../foundation/layout/pieces';
import { cardHeight, cardWidth, principalLineItem } from './principalLineItem';

const card = { width: cardWidth, height: cardHeight };
/**
 * 48 more in each direction, centred, lets the glow stand out 24 beyond every edge of the card.
 */
const around = { width: cardWidth + 48, height: cardHeight + 48 };
/**
 * The const assertion keeps both words as literal types; widened to plain strings they would no
 * longer match a fixed set of options.
 */
const middle = { flow: 'fit', align: 'center' } as const;

/**
 * The line number goes into the node names, which keeps the two rows apart. Mark and gap use 22 of
 * the 200, leaving 178 for the text.
 */
const condition = (line: 1 | 2): Piece =>
  row(`_condition${line}`, { width: 200, height: 20, gap: 6, justify: 'center' }, [
    picture(`_img_event_tjwc${line}`, 'ui/check', { width: 16, height: 16 }),
    text(`_txt_event_tips${line}`, { size: 16, weight: 600 }),
  ]);

/** What the event is stands on the upper edge: that is all that shows of the cards behind. */
export default widget(principalLineItem, cardWidth, cardHeight, [
  picture('_action', 'ui/cards/glow', { ...around, active: false }),
  picture('_face', 'ui/cards/face', { ...card, with: has(Button, { pressedScale: 0.97 }) }, [
    picture('_img_main', '', { top: 2, width: 214, height: 262 }),
    picture('_strip', 'ui/cards/strip', { top: 2, width: 214, height: 46 }),
    picture('_img_icon', '', { left: 16, top: 12, width: 26, height: 26 }),
    text('_txt_event_name', { left: 50, right: 10, top: 12, height: 26, size: 20, bold: true }),
    fill('_common_mask', color.shade, { left: 2, right: 2, top: 48, height: 216, opacity: 110 }),
    picture('_img_event_lock', 'ui/icon/lock', { top: 116, width: 48, height: 48 }),
    picture('_img_event_wc', 'ui/check', { top: 118, width: 44, height: 44 }),
    column('_words', { left: 0, right: 0, top: 232, height: 168, gap: 6, justify: 'center' }, [
      text('_txt_title', { width: 194, height: 26, size: 20, bold: true, align: 'center' }),
      text('_txt_event_explain', { width: 190, height: 42, size: 16, ...middle }),
      row('_renown', { width: 190, height: 32, gap: 6, justify: 'center' }, [
        picture('_img_camp_icon', '', { width: 32, height: 32 }),
        picture('_jiantou_xiao_up', 'ui/icon/up', { width: 24, height: 24, color: '#b9df1b' }),
        picture('_jiantou_xiao_down', 'ui/icon/down', { width: 24, height: 24, color: '#ff6a5a' }),
      ]),
      condition(1),
      condition(2),
      text('_txt_event_lock', { width: 190, height: 42, size: 16, weight: 600, color: '#b4bec8', ...middle }),
    ]),
    picture('_edge', 'ui/cards/edge', whole),
  ]),
  picture('_spine_node', 'ui/cards/glow', { ...around, color: '#c090ff', active: false }),
]);
