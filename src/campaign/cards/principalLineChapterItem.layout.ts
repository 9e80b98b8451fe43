/*
 * Builds one row of the stage list, 256 by 104: a panel over the whole row holds the labels, two
 * camp pictures, the lock and the red dot.
 */
import { Reminder } from '../../data/Reminder';
import type { Node } from '../../engine/node/Node';
import { Button } from '../../engine/ui/Button';
import { redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { principalLineChapterItem } from './principalLineChapterItem';

/**
 * Both components go on the panel node itself, so the button and the reminder belong to the whole
 * row.
 */
const pressable = (node: Node) => {
  node.addComponent(Button);
  node.addComponent(Reminder);
};

/**
 * The percentage and the lock share the bottom right corner, so showing both at once would make
 * them overlap.
 */
export default widget(principalLineChapterItem, 256, 104, [
  framed('_face', 'ui/panel', { ...whole, with: pressable }, [
    text('_txt_stage', { left: 16, top: 12, width: 120, size: 16, weight: 600, color: color.dim }),
    text('_txt_name', { left: 16, right: 12, top: 34, height: 28, size: 20, bold: true }),
    picture('_img_camp0', '', { left: 16, bottom: 10, width: 24, height: 24 }),
    picture('_img_camp1', '', { left: 46, bottom: 10, width: 24, height: 24 }),
    text('_txt_state', { right: 16, bottom: 10, width: 90, size: 18, bold: true }),
    picture('_img_lock', 'ui/lock', { right: 14, bottom: 10, width: 24, height: 24 }),
    redDot({ right: -3, top: -5 }),
  ]),
]);
