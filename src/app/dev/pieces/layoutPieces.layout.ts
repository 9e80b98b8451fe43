/*
 * Lays out the screen of layoutPieces: a list of units with its drag bar on the left, the bay in
 * the middle, and a panel of sheets on the right, under a title bar with languages and gold. The
 * sheets share one box and lie on top of each other, so the tabs must show one at a time. The row
 * _tabs is empty here because layoutPieces fills it on start.
 */
import { ToggleGroup } from '../../../engine/ui/Toggle';
import { list, panel, tab, titleBar } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { box, fill, has, picture, row, screen } from '../../../foundation/layout/pieces';
import { DragBar } from '../../../foundation/widgets/DragBar';
import itemNum from '../../../home/items/itemNum.layout';
import { controls } from './controlsSheet.layout';
import { dialogs } from './dialogsSheet.layout';
import { layoutPieces } from './layoutPieces';
import { pictures } from './picturesSheet.layout';
import { bay } from './unitBay.layout';
import unitRow from './unitRow.layout';
import { widgets } from './widgetsSheet.layout';

/**
 * Three tabs of 100 leave 16 of the row's 316 for gaps.
 */
const language = { width: 100, height: 44, size: 17, align: 'center' } as const;

/**
 * The list ends at 236, the drag bar runs from 242 to 248 and the bay begins at 268. On the right
 * the panel takes 448, and the bay stops 8 before it.
 */
export default screen(layoutPieces, [
  picture('backdrop', 'ui/bg/space', { width: 1700, height: 960 }),
  bay({ left: 268, right: 456, top: 64, bottom: 0 }),
  titleBar('dev_pieces', [
    row('languages', { right: 16, width: 316, height: 44, safe: true, with: has(ToggleGroup) }, [
      tab('_cn', { ...language, key: 'dev_cn' }),
      tab('_en', { ...language, key: 'dev_en' }),
      tab('_vi', { ...language, key: 'dev_vi' }),
    ]),
    box('_gold', { right: 344, width: 148, height: 36, safe: true }, [itemNum]),
  ]),
  list('_units', { left: 16, top: 80, bottom: 16, width: 220, safe: true, cell: unitRow }),
  fill(
    'bar',
    color.ink,
    { left: 242, top: 80, bottom: 16, width: 6, safe: true, with: has(DragBar, { list: '_units' }) },
    [fill('handle', color.line, { width: 6, height: 60 })],
  ),
  panel({ right: 16, top: 80, bottom: 16, width: 432, safe: true, blocks: true }, [
    row('_tabs', { left: 16, right: 16, top: 16, height: 44, share: true }),
    box('sheet', { left: 20, right: 20, top: 80, bottom: 20 }, [controls, pictures, dialogs, widgets]),
  ]),
]);
