/*
 * Lays out one card, 152 by 172. Back and face sit in the same _body, so squeezing that one node
 * turns both, while the glow outside it keeps its width; the face waits inactive until the card is
 * opened.
 */
import { Button } from '../../../engine/ui/Button';
import { color } from '../../../foundation/layout/look';
import { box, has, picture, placed, text, whole, widget } from '../../../foundation/layout/pieces';
import itemIcon from '../../../home/items/itemIconPrefab.layout';
import { annihilationCard } from './annihilationCard';

export const [cardWidth, cardHeight] = [152, 172];

export default widget(annihilationCard, cardWidth, cardHeight, [
  picture('_light', 'ui/glow', { width: 260, height: 300, color: color.amber, opacity: 0 }),
  box('_body', whole, [
    picture('_back', 'ui/sorties/tag', whole),
    picture('_face', 'ui/sorties/tagTurned', { ...whole, active: false }, [
      placed('_icon', itemIcon, { centerY: -6, width: 92, height: 92 }),
      text('_labCount', { left: 6, right: 6, bottom: 6, size: 20, bold: true, align: 'center', color: '#ffe9a8' }),
    ]),
  ]),
  box('_touch', { ...whole, with: has(Button) }),
]);
