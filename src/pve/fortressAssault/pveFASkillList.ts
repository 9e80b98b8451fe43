/*
 * Lists the supplies on board in a popup, in the order that pveFortHelper.supplies gives them. The
 * ids are read once when the popup starts, and each becomes the data of one pveFASkillListItem.
 */
import { button, list, popup } from '../../foundation/layout/controls';
import { screen } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import supply from './pveFASkillListItem';
import { pveFortHelper } from './pveFortHelper';

/** The supplies that help the team until the attempt ends. */
export class pveFASkillList extends Thor {
  override start(): void {
    // The cell is named by a string here, which has to match the class of the cell given to the
    // list below.
    this.$ui._supplies.$ScrollViewE.initScrollview(pveFortHelper.supplies(), 'pveFASkillListItem');
  }
}

export default screen(pveFASkillList, [
  popup('5_pveFASelectSkill_4', { width: 600, height: 470 }, [
    list('_supplies', { left: 0, right: 0, top: 0, bottom: 66, cell: supply, empty: 'sorties_nothingOnBoard' }),
    button('_btnCancel', '5_pveFASelectSkill_5', { bottom: 0, width: 200, height: 54 }),
  ]),
]);
