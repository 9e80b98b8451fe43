/*
 * Lays out the bond screen as a popup with a line of explanation above a scrolling list;
 * fetterPrefab fills _list, whose cells are fetterItem rows.
 */
import { list, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { screen, text } from '../../foundation/layout/pieces';
import fetterItem from './fetterItem.layout';
import { fetterPrefab } from './fetterPrefab';

export default screen(fetterPrefab, [
  popup('6_fetter_10007', { width: 900, height: 620 }, [
    text('about', { key: 'ui_bondsAbout', size: 17, left: 0, right: 0, top: 0, align: 'left', color: color.dim }),
    list('_list', { left: 0, right: 0, top: 36, bottom: 0, cell: fetterItem, gap: 8 }),
  ]),
]);
