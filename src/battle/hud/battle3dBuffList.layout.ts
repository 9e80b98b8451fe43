/*
 * Lays out the popup that lists one unit's buffs: a single list of buffLine cells filling the
 * popup.
 */
import { list, popup } from '../../foundation/layout/controls';
import { screen } from '../../foundation/layout/pieces';
import { battle3dBuffList } from './battle3dBuffList';
import buffLine from './battle3dBuffListItem.layout';

export default screen(battle3dBuffList, [
  popup('5_battleStatus', { width: 560, height: 480 }, [
    list('_list', { left: 0, right: 0, top: 0, bottom: 0, cell: buffLine, gap: 8 }),
  ]),
]);
