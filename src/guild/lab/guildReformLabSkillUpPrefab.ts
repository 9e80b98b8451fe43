import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { DataThor } from '../../foundation/ui/DataThor';
import { type GroupType, labGroups } from './groups';

/** The reforms that raise skills, each with its red dot. */
export class guildReformLabSkillUpPrefab extends DataThor<GroupType> {
  static override readonly className: string = 'guildReformLabSkillUpPrefab';

  override start(): void {
    Event.on(EventKeyEnum.TORVIKREFORMUPDATE, this.updateUI, this);
    super.start();
  }

  protected override show(type: GroupType): void {
    this.$ui._list.$ScrollViewE.initScrollview(labGroups(type), 'guildReformLabSkillItem');
  }
}
