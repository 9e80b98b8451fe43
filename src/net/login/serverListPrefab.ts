/*
 * Shows the dialog in which the player picks a server: groups as tabs, the chosen group's servers
 * beside them. Each choice of a tab stores its area and runs `updateUI`, which builds both lists
 * anew. The choice of a server comes back as an event from serverItem and closes the dialog.
 */
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { list, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { type Piece, picture, row, screen, text } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { type ServerGroup, serverListHelper } from '../serverListHelper';
import serverItem from './serverItem';
import serverTabItem from './serverTabItem';

/** A tab of the dialog: its group, whether it is the shown one, and how it becomes it. */
export interface ServerTab {
  group: ServerGroup;
  isChosen: boolean;
  choose(): void;
}

export class serverListPrefab extends Thor {
  /**
   * The area, not the group object, as the groups are asked for anew at each update. Undefined
   * when there are no groups.
   */
  private chosen: ServerGroup['area'] | undefined;

  override start(): void {
    AppMain.Invoke.AudioMgr.playSound('common_enter');
    Event.on(EventKeyEnum.ServerSelect, this.close, this);
    // Must be set before the first `updateUI`, or no tab would be chosen and the server list would
    // be empty.
    this.chosen = serverListHelper.getServerListGroup()[0]?.area;
    this.updateUI();
  }

  updateUI(): void {
    const groups = serverListHelper.getServerListGroup();
    const tabs = groups.map((group): ServerTab => {
      // Stores the area first, because `updateUI` derives both the marked tab and the servers from
      // it.
      const choose = () => {
        this.chosen = group.area;
        this.updateUI();
      };
      return { group, isChosen: group.area === this.chosen, choose };
    });
    // If no group has the chosen area, the list is emptied rather than left with old servers.
    const servers = groups.find(({ area }) => area === this.chosen)?.serverList ?? [];
    this.$ui._tabs.$ScrollViewE.initScrollview(tabs, 'serverTabItem');
    this.$ui._servers.$ScrollViewE.initScrollview(servers, 'serverItem');
  }
}

/**
 * An entry of the legend. It uses the same text keys and tints as the tags in serverLine, so
 * change them together.
 */
const sign = (key: string, tint: string): Piece =>
  row(key, { width: 100, height: 24 }, [
    picture('light', 'ui/white', { width: 8, height: 8, angle: 45, color: tint }),
    text('label', { key, size: 16, color: color.dim, width: 84, align: 'left' }),
  ]);

export default screen(serverListPrefab, [
  popup('3_login14', { width: 880, height: 500 }, [
    picture('art', '$bundleRes/public/mothership/1', { right: 40, bottom: 44, width: 480, height: 270, opacity: 46 }),
    list('_tabs', { left: 0, top: 0, bottom: 0, width: 176, cell: serverTabItem }),
    list('_servers', { left: 200, right: 0, top: 0, bottom: 40, cell: serverItem, columns: 2, gap: 12 }),
    row('legend', { left: 212, bottom: 0, width: 208, height: 24 }, [
      sign('3_login15', color.green),
      sign('3_login16', color.amber),
    ]),
  ]),
]);
