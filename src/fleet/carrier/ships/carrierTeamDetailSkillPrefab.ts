import { AppMain } from '../../../foundation/AppMain';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { DataThor } from '../../../foundation/ui/DataThor';
import { fillRows } from '../../../foundation/widgets/fillRows';
import carrierDetailScienceItem from './carrierDetailScienceItem.layout';

/** The skills of a ship, to activate and to use. */
export class carrierTeamDetailSkillPrefab extends DataThor<number> {
  static override readonly className: string = 'carrierTeamDetailSkillPrefab';

  override start(): void {
    Event.on(EventKeyEnum.CARRIERTEAMDETAIL, this.updateUI, this);
    Event.on(EventKeyEnum.change_bag_propertyList, this.updateUI, this);
    super.start();
  }

  protected override show(ship: number): void {
    const skills = AppMain.Invoke.Carrier.rules.tech(ship)?.getValFromColName('skills') ?? [];
    const leave = () => this.close();
    fillRows(
      this.$ui._skills,
      carrierDetailScienceItem,
      skills.map((skill) => ({ ship, skill, leave })),
    );
  }
}
