/*
 * Lays out the VIP screen that vipPrefab fills: the lift with needle, level and experience at the
 * left, the rights of one level at the upper right, and the packs in a sideways list below them.
 * The underscored names are the nodes and buttons that the class uses.
 */
import { button, iconButton, list, panel, progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, picture, screen, text } from '../../foundation/layout/pieces';
import vip_item from './vip_item.layout';
import vipInfoItem from './vipInfoItem.layout';
import { vipPrefab } from './vipPrefab';

const outline = { color: color.ink, width: 2 };
/**
 * Spread into each text in the lift, so that all of them are centred between the same edges.
 */
const inLift = { left: 30, right: 30, align: 'center' as const };

/**
 * With anchorY 0 the needle turns about its end and not its middle, as a pointer on a dial must.
 * The rights list has a text and an icon of its own for a level without any rights.
 */
export default screen(vipPrefab, [
  box('lift', { left: 8, bottom: 16, width: 300, height: 576 }, [
    picture('doors', 'ui/shop/liftDoors', { width: 300, height: 576 }),
    picture('_needle', 'ui/shop/needle', { left: 142, top: 46, width: 16, height: 100, anchorY: 0 }),
    text('_vipLevel', { ...inLift, top: 196, size: 46, bold: true, outline }),
    text('_labExp', { ...inLift, top: 262, size: 18, weight: 600, outline }),
    progressBar('_expBar', { left: 48, right: 48, top: 292, height: 10, tint: color.amber }),
    picture('_expIcon', '', { top: 318, width: 52, height: 52 }),
    text('way1', { key: '3_vip2', ...inLift, top: 378, height: 48, size: 16, flow: 'wrap', outline }),
    text('way2', { key: '3_vip3', ...inLift, top: 430, height: 44, size: 16, flow: 'wrap', outline }),
    button('_btnExp', '3_vip4', { bottom: 26, width: 200 }),
  ]),
  panel({ left: 326, right: 16, top: 16, height: 236 }, [
    text('_labRights', { top: 16, width: 300, size: 22, bold: true }),
    iconButton('_btnLeft', 'ui/back', { left: 14, top: 8, width: 60, height: 44, size: 18 }),
    iconButton('_btnRight', 'ui/next', { right: 14, top: 8, width: 60, height: 44, size: 18 }),
    list('_rights', {
      left: 14,
      right: 14,
      top: 60,
      bottom: 12,
      columns: 2,
      stretch: true,
      gap: 6,
      cell: vipInfoItem,
      empty: 'shop_groundFloor',
      emptyIcon: 'ui/icon/vip',
    }),
  ]),
  list('_packs', { left: 326, right: 0, bottom: 16, height: 368, horizontal: true, cell: vip_item }),
]);
