/*
 * Lists the reforms of one group type in a popup. The type is the popup's data; show turns it into
 * groups through labGroups and hands them to the list, and a reform update runs updateUI.
 */
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { list, popup } from '../../foundation/layout/controls';
import { screen } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { type GroupType, labGroups } from './groups';
import { reformCard } from './guildReformLabAttrItem';
import { guildReformLabSkillItem } from './guildReformLabSkillItem';

/** The reforms that raise skills, each with its red dot. */
export class guildReformLabSkillUpPrefab extends DataThor<GroupType> {
  override start(): void {
    Event.on(EventKeyEnum.TORVIKREFORMUPDATE, this.updateUI, this);
    super.start();
  }

  /**
   * The string is the name of the class that the layout passes to reformCard, so the two have to
   * change together.
   */
  protected override show(type: GroupType): void {
    this.$ui._list.$ScrollViewE.initScrollview(labGroups(type), 'guildReformLabSkillItem');
  }
}

export default screen(guildReformLabSkillUpPrefab, [
  popup('6_reform_10006', { width: 780, height: 360 }, [
    list('_list', {
      left: 0,
      right: 0,
      top: 0,
      bottom: -8,
      cell: reformCard(guildReformLabSkillItem),
      columns: 2,
      gap: 12,
    }),
  ]),
]);
