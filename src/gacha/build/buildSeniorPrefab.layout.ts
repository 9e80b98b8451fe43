/*
 * Builds the node tree for the advanced build's side panel and binds it to the `buildSeniorPrefab`
 * class. Two layers fill the same panel: `_wishBg` with three wish rows and the blessing block,
 * and `_openLayer`, which starts hidden and covers the locked case. The class reaches nodes by
 * name, as in `$ui._labShare`, and its tap handlers are named after nodes too, so `_btnBless`
 * pairs with `_onBtnBlessTouchEnd`. Renaming a node here means changing the class as well.
 */
import { Button } from '../../engine/ui/Button';
import { iconButton, panel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, fill, has, picture, placed, screen, text, whole } from '../../foundation/layout/pieces';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import { unitLine } from '../pieces/unitLine.layout';
import { buildSeniorPrefab } from './buildSeniorPrefab';

/**
 * Rows step down by 86 from 50, so indexes 1, 2 and 3 land at 50, 136 and 222. The index starts at
 * 1 because the class looks the rows up as `_item1` to `_item3`.
 */
const line = (index: number) => unitLine(`_item${index}`, { left: 16, top: 50 + (index - 1) * 86, with: has(Button) });

/**
 * Placed at 314, below the third row's start at 222. `_itemNode` starts hidden and the class turns
 * it on once a unit is chosen; the height of `_imgMask` is likewise only a starting value that the
 * class overwrites.
 */
const blessing = box('_blessBg', { left: 1, right: 1, top: 314, height: 185 }, [
  fill('ground', color.amber, { ...whole, bottom: 18, opacity: 22 }),
  fill('rule', color.amber, { left: 0, right: 0, top: 0, height: 1, opacity: 110 }),
  text('title', { key: 'ui_blessing', size: 20, bold: true, left: 15, top: 11, width: 108, color: color.amber }),
  iconButton('_btnBless', 'ui/icon/help', { left: 116, top: 4, width: 40, height: 38, size: 20, ink: color.amber }),
  text('_persent', { size: 20, bold: true, right: 15, top: 11, width: 84 }),
  box('_item4', { left: 15, top: 48, width: 122, height: 122, blocks: true, with: has(Button) }, [
    picture('frame', '$bundleRes/public/common_frame/item_4', whole),
    picture('add', 'ui/icon/add', { width: 44, height: 44, color: color.amber }),
    box('_itemNode', { ...whole, active: false }, [
      placed('_blessed', itemIcon, { ...whole, width: 122, height: 122 }),
      // It sinks as the blessing fills.
      fill('_imgMask', color.ink, { left: 3, right: 3, top: 3, height: 100, opacity: 176 }, [
        fill('edge', color.amber, { left: 0, right: 0, bottom: 0, height: 2 }),
      ]),
    ]),
  ]),
  text('_labBlessed', {
    ...{ left: 150, right: 12, top: 48, height: 122, size: 17, flow: 'fit' },
    ...{ align: 'left', color: '#ffe6c4' },
  }),
]);

/** The advanced build: whom the player wishes for, and who is sure to come one day. */
export default screen(buildSeniorPrefab, [
  panel(whole, [
    box('_wishBg', whole, [
      text('title', { key: 'ui_wishList', size: 20, bold: true, left: 16, top: 14, width: 110 }),
      text('_labShare', { size: 16, right: 16, top: 16, width: 124, color: color.dim }),
      ...[1, 2, 3].map(line),
      blessing,
    ]),
    box('_openLayer', { ...whole, active: false }, [
      picture('lock', 'ui/lock', { centerY: 60, width: 64, height: 64, color: color.amber }),
      text('title', { key: 'ui_wishList', size: 24, bold: true, centerY: 0, left: 16, right: 16, align: 'center' }),
      text('_openLevel', {
        ...{ centerY: -62, left: 24, right: 24, height: 80, size: 18 },
        ...{ flow: 'fit', align: 'center', valign: 'top', color: color.dim },
      }),
    ]),
  ]),
]);
