/*
 * Lays out the boss's buffs as one horizontal list that fills the whole widget.
 */
import { list } from '../../foundation/layout/controls';
import { widget } from '../../foundation/layout/pieces';
import buffCell from './battle3dStatusItem1.layout';
import { battleBossBuff } from './battleBossBuff';

export default widget(battleBossBuff, 200, 28, [
  list('_list', { width: 200, height: 28, cell: buffCell, gap: 4, horizontal: true }),
]);
