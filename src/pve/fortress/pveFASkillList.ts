import { Thor } from '../../foundation/ui/Thor';
import { pveFortHelper } from './pveFortHelper';

/** The supplies that help the team until the attempt ends. */
export class pveFASkillList extends Thor {
  static override readonly className: string = 'pveFASkillList';

  override start(): void {
    this.$ui._supplies.$ScrollViewE.initScrollview(pveFortHelper.supplies(), 'pveFASkillListItem');
  }
}
