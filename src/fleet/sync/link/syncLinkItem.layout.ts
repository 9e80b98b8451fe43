/*
 * Lays out one cell of the link's list, with `_empty` and `_full` as alternatives over the same
 * area.
 */
import { color } from '../../../foundation/layout/look';
import { box, framed, picture, placed, row, text, whole, widget } from '../../../foundation/layout/pieces';
import itemIcon from '../../../home/items/itemIconPrefab.layout';
import { syncLinkItem } from './syncLinkItem';

/**
 * `_reward` and `_txtFull` both lie in the strip at the bottom, so they must not show together;
 * syncLinkItem sees to that.
 */
export default widget(syncLinkItem, 112, 150, [
  framed('_empty', 'ui/well', { ...whole, opacity: 110 }),
  box('_full', whole, [
    framed('ground', 'ui/panel', whole),
    placed('_icon', itemIcon, { top: 7 }),
    picture('_mark', 'ui/dot', { right: 4, top: 4, width: 14, height: 14, color: color.cyan }),
    row('_reward', { left: 4, right: 4, bottom: 4, height: 38, gap: 5, justify: 'center', blocks: true }, [
      picture('_img', '', { width: 30, height: 30 }),
      text('_txtCount', { size: 20, bold: true }),
    ]),
    text('_txtFull', {
      key: '3_syncLink10',
      size: 16,
      weight: 600,
      color: color.amber,
      left: 4,
      right: 4,
      bottom: 11,
      align: 'center',
    }),
  ]),
]);
