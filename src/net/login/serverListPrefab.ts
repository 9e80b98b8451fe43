import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { Thor } from '../../foundation/ui/Thor';
import { type ServerGroup, serverListHelper } from '../serverListHelper';

/** A tab of the dialog: its group, whether it is the shown one, and how it becomes it. */
export interface ServerTab {
  group: ServerGroup;
  isChosen: boolean;
  choose(): void;
}

export class serverListPrefab extends Thor {
  static override readonly className: string = 'serverListPrefab';

  private chosen: ServerGroup['area'] | undefined;

  override start(): void {
    AppMain.Invoke.AudioMgr.playSound('common_enter');
    Event.on(EventKeyEnum.ServerSelect, this.close, this);
    this.chosen = serverListHelper.getServerListGroup()[0]?.area;
    this.updateUI();
  }

  updateUI(): void {
    const groups = serverListHelper.getServerListGroup();
    const tabs = groups.map((group): ServerTab => {
      const choose = () => {
        this.chosen = group.area;
        this.updateUI();
      };
      return { group, isChosen: group.area === this.chosen, choose };
    });
    const servers = groups.find(({ area }) => area === this.chosen)?.serverList ?? [];
    this.$ui._tabs.$ScrollViewE.initScrollview(tabs, 'serverTabItem');
    this.$ui._servers.$ScrollViewE.initScrollview(servers, 'serverItem');
  }
}
