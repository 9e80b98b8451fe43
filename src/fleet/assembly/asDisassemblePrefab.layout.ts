/*
 * Arranges the panel beside the unit list: the yield in a four-column grid at the top, a tip and a
 * toggle below it, and two buttons along the bottom edge. The underscored names are those
 * asDisassemblePrefab looks up in $ui or answers with a touch handler, so renaming a piece here
 * means changing the class too.
 */
import { addToggle, amberButton, button, list } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import rewardItem from '../../home/items/rewardItem.layout';
import { asDisassemblePrefab } from './asDisassemblePrefab';

/**
 * Shared side margin. The left button runs from 24 to 224 and the amber one starts at 24 + 212 =
 * 236, which leaves 12 between them.
 */
const edge = 24;

export default widget(asDisassemblePrefab, 546, 624, [
  framed('panel', 'ui/panelBig', { ...whole, blocks: true }, [
    text('title', { key: '4_wish76', size: 26, bold: true, left: edge, width: 270, top: 16 }),
    text('_count', { size: 21, weight: 600, right: edge, width: 210, top: 19, align: 'right', color: color.cyan }),
    framed('well', 'ui/well', { left: 16, right: 16, top: 62, bottom: 224 }, [
      list('_rewards', {
        left: 12,
        right: 12,
        top: 4,
        bottom: 4,
        cell: rewardItem,
        columns: 4,
        gap: 2,
        empty: '4_wish73',
        emptyIcon: 'ui/icon/mech',
      }),
    ]),
    text('tip', {
      ...{ key: '4_wish77', size: 17, color: color.dim, left: edge, right: edge, bottom: 142, height: 66 },
      ...{ flow: 'fit', valign: 'center' },
    }),
    box('_auto', { left: edge, right: edge, bottom: 88, height: 46, with: addToggle }, [
      picture('box', 'ui/box', { left: 0, width: 28, height: 28 }),
      picture('on', 'ui/check', { left: 4, width: 20, height: 20 }),
      text('text', { key: '4_wish78', size: 19, left: 42, right: 0 }),
    ]),
    button('_btnSelect', '4_wish81', { left: edge, bottom: 20, width: 200, height: 56 }),
    amberButton('_btnDismantle', '4_wish80', { left: edge + 212, right: edge, bottom: 20, height: 56, size: 24 }),
  ]),
]);
