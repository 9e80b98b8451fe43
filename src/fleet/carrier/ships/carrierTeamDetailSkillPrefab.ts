import { AppMain } from '../../../foundation/AppMain';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { popup } from '../../../foundation/layout/controls';
import { column, screen } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';
import { fillRows } from '../../../foundation/widgets/lists/fillRows';
import carrierDetailScienceItem from './carrierDetailScienceItem';

/** The skills of a ship, to activate and to use. */
export class carrierTeamDetailSkillPrefab extends DataThor<number> {
  override start(): void {
    Event.on(EventKeyEnum.CARRIERTEAMDETAIL, this.updateUI, this);
    Event.on(EventKeyEnum.change_bag_propertyList, this.updateUI, this);
    super.start();
  }

  protected override show(ship: number): void {
    const skills = AppMain.Invoke.Carrier.rules.tech(ship)?.skills ?? [];
    const leave = () => this.close();
    fillRows(
      this.$ui._skills,
      carrierDetailScienceItem,
      skills.map((skill) => ({ ship, skill, leave })),
    );
  }
}

export default screen(
  carrierTeamDetailSkillPrefab,
  [
    popup('6_carrier_10001', { width: 920, height: 394 }, [
      column('_skills', { left: 0, right: 0, top: 0, bottom: 0, gap: 12 }),
    ]),
  ],
  { blocks: true },
);
