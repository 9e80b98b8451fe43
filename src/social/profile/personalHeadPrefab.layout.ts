/*
 * Lays out the full-screen page on which a player tries on a portrait, head icon, frame and title.
 * From left to right stand a column of four tabs, a mirror previewing the look, and the lists to
 * choose from, with the back and save buttons below. Names that start with an underscore, such as
 * _heads and _labName, are the ones personalHeadPrefab looks up through $ui, so renaming one here
 * breaks the lookup there.
 */
import { Mask } from '../../engine/draw/Mask';
import { ToggleGroup } from '../../engine/ui/Toggle';
import { amberButton, button, list, tab } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  box,
  clipped,
  column,
  fill,
  has,
  localPicture,
  picture,
  placed,
  row,
  text,
} from '../../foundation/layout/pieces';
import { fullScreen } from '../../home/fullScreen';
import { circle } from '../../home/items/headPrefab.layout';
import bustFigure from '../card/bustFigure.layout';
import { halfItem, headItem, honorItem } from './lookItems.layout';
import { personalHeadPrefab } from './personalHeadPrefab';

const mirror = 388;
/**
 * Shared by the lists on the right. The mirror starts at 208 and ends at 208 + 388 = 596; another
 * 16 of gap gives left = 612.
 */
const lists = { left: 208 + mirror + 16, right: 16, top: 84, bottom: 96, safe: true } as const;
const outline = { color: color.ink, width: 3 };

/**
 * The three lists lie over the same area, since the controller activates one at a time. The head
 * and frame tabs share _heads. The row of groups sets bottom to undefined so that its own height
 * of 48 counts; it ends at 84 + 48 = 132, and _halves therefore starts at 142.
 */
export default fullScreen(personalHeadPrefab, { title: '6_personal_10018', home: true, background: 'ui/bg/wardrobe' }, [
  column('_tabs', { left: 16, top: 84, width: 176, height: 300, align: 'start', safe: true, with: has(ToggleGroup) }, [
    tab('_tabHalf', { key: '6_personal_10002' }),
    tab('_tabHead', { key: '6_personal_10003' }),
    tab('_tabFrame', { key: '6_personal_10004' }),
    tab('_tabTitle', { key: '6_personal_10005' }),
  ]),
  fill('mirror', '#5b7790', { left: 208, top: 84, bottom: 24, width: mirror, safe: true }, [
    clipped('glass', { left: 2, right: 2, top: 2, bottom: 2 }, [
      picture('wall', 'ui/people/studio', { top: 0, bottom: 0, width: 1260 }),
      placed('_person', bustFigure, { bottom: -60, width: 410, height: 592 }),
      picture('foot', 'ui/people/foot', { left: 0, right: 0, bottom: 0, height: 150 }),
    ]),
    box('headRoom', { left: 14, top: 14, width: 96, height: 96 }, [
      box('round', { width: 84, height: 84, scale: 0.93, with: has(Mask, { polygon: circle }) }, [
        picture('_head', '', { width: 90, height: 90 }),
      ]),
      picture('_frame', '', { width: 96, height: 96 }),
    ]),
    text('_labName', { left: 16, right: 16, bottom: 66, height: 44, size: 34, bold: true, align: 'center', outline }),
    localPicture('_honor', '', { bottom: 18, width: 165, height: 44 }),
  ]),
  row('_groups', { ...lists, bottom: undefined, height: 48, gap: 8, with: has(ToggleGroup) }, [
    tab('_groupCommanders', { key: '6_personal_10006', width: 150, height: 48, align: 'center' }),
    tab('_groupUnits', { key: '6_personal_10007', width: 150, height: 48, align: 'center' }),
  ]),
  list('_halves', { ...lists, top: 142, cell: halfItem, columns: 4, stretch: true }),
  list('_heads', { ...lists, cell: headItem, columns: 5, stretch: true }),
  list('_titles', { ...lists, cell: honorItem, stretch: true }),
  button('_btnBack', '1_personalSet_100014', { right: 232, bottom: 28, width: 230, height: 54, safe: true }),
  amberButton('_btnSave', '1_personalSet_100013', { right: 16, bottom: 28, width: 208, height: 54, safe: true }),
]);
