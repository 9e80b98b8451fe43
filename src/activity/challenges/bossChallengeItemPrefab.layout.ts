/*
 * Lays out one reward mark, 98 by 74, as a tappable face with a chest, a check and a damage label,
 * which bossChallengeItemPrefab then dresses by the player's best hit.
 */
import { Button } from '../../engine/ui/Button';
import { dressed, framed, has, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { bossChallengeItemPrefab } from './bossChallengeItemPrefab';

export default widget(bossChallengeItemPrefab, 98, 74, [
  framed('_face', 'ui/panel', dressed(whole, has(Button)), [
    picture('_crate', 'public/itemIcon/chest_4', { top: -8, width: 70, height: 70 }),
    picture('_done', 'ui/check', { right: 8, top: 8, width: 22, height: 20 }),
    text('_labDamage', { left: 4, right: 4, bottom: 4, size: 17, weight: 600, align: 'center' }),
  ]),
]);
