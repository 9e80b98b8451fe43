/*
 * Lays out the campaign's top bar as a row of two camp frames, the space-time gauge and the
 * chapter name. The camp frames come from one builder, and the mainLineTopPrefab component fills
 * and hides the parts by name.
 */
import { Reminder } from '../../data/Reminder';
import { ReminderProfessionType } from '../../data/ReminderProfessionType';
import type { Node } from '../../engine/node/Node';
import { Button } from '../../engine/ui/Button';
import { progressBar, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, has, type Piece, picture, row, text, whole, widget } from '../../foundation/layout/pieces';
import { UpdateLabelValue } from '../../foundation/widgets/UpdateLabelValue';
import { mainLineTopPrefab } from './mainLineTopPrefab';

/**
 * The place becomes part of each name, so camp(1) yields _node_camp1, _img_camp1 and so on, the
 * same pattern by which the component looks them up. The bar ends at 52 + 136 = 188, leaving the
 * 12 at the right that the text keeps too.
 */
const camp = (place: 1 | 2): Piece =>
  framed(`_node_camp${place}`, 'ui/panel', { width: 200, height: 48 }, [
    picture(`_img_camp${place}`, '', { left: 8, width: 36, height: 36 }),
    text(`_txt_camp${place}`, { right: 12, top: 5, width: 130, size: 18, bold: true }),
    progressBar(`_img_progressMask${place}`, { left: 52, bottom: 9, width: 136, height: 8 }),
  ]);

/**
 * Runs on the frame's own node: it makes the frame a button and ties it to the reminder for this
 * profession type.
 */
const gauge = (node: Node) => {
  has(Button)(node);
  node.addComponent(Reminder).refreshReminder(ReminderProfessionType.PRINCIPALBACKCHAPTERSPACETIME);
};

/**
 * The flare starts at opacity 0 and remains unseen until the component animates it.
 */
export default widget(mainLineTopPrefab, 800, 48, [
  row('parts', { ...whole, gap: 8 }, [
    camp(1),
    camp(2),
    framed('_btn_spaceTime', 'ui/panel', { width: 190, height: 48, with: gauge }, [
      picture('_flare', 'ui/glow', { left: -12, width: 72, height: 72, opacity: 0 }),
      picture('icon', 'ui/icon/time', { left: 10, width: 28, height: 28, color: color.cyan }),
      text('label', {
        key: '1_reversi_10001',
        left: 46,
        width: 92,
        height: 42,
        size: 16,
        flow: 'fit',
        color: color.dim,
      }),
      text('_txt_spaceTime', { right: 12, width: 44, size: 20, bold: true, with: has(UpdateLabelValue) }),
      redDot(),
    ]),
    framed('_chapter', 'ui/panel', { width: 230, height: 48 }, [
      text('_txt_chapter_name', { left: 14, right: 14, size: 19, bold: true, align: 'center' }),
    ]),
  ]),
]);
