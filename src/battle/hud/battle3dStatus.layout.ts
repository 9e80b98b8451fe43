/*
 * Lays out the status board: a popup with one list of unit rows for each side and a thin line
 * between them.
 */
import { list, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { fill, screen } from '../../foundation/layout/pieces';
import { battle3dStatus } from './battle3dStatus';
import unitRow from './battle3dStatusItem.layout';

/**
 * Shared by both lists, which differ only in their name and the edge they keep to.
 */
const side = { width: 400, top: 0, bottom: 0, cell: unitRow, gap: 8 };

export default screen(battle3dStatus, [
  popup('5_battleStatus', { width: 880, height: 600 }, [
    list('_listL', { ...side, left: 0 }),
    fill('line', color.line, { width: 1, top: 0, bottom: 0 }),
    list('_listR', { ...side, right: 0 }),
  ]),
]);
