/*
 * Lays out the popup with the supplies on board, one row each, and a text for when there are none.
 */
import { list, popup } from '../../foundation/layout/controls';
import { screen } from '../../foundation/layout/pieces';
import { pveFASkillList } from './pveFASkillList';
import supply from './pveFASkillListItem.layout';

export default screen(pveFASkillList, [
  popup('5_pveFASelectSkill_4', { width: 600, height: 470 }, [
    list('_supplies', { left: 0, right: 0, top: 0, bottom: 0, cell: supply, empty: 'sorties_nothingOnBoard' }),
  ]),
]);
