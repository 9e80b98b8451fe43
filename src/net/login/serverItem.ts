import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { Thor } from '../../foundation/ui/Thor';
import { ServerStatus } from '../protocol/http';
import { type ServerEntry, serverListHelper } from '../serverListHelper';
import { showServer } from './serverLine';

const closedName = '#7b7b7b';
const openName = '#000000';

export class serverItem extends Thor {
  static override readonly className: string = 'serverItem';

  private gameId = 0;

  setData(server: ServerEntry): void {
    const { _labServer, _open, _closed, _new, _role } = this.$ui;
    const isClosed = server.status === ServerStatus.MAINTAIN;
    this.gameId = server.gameId;
    showServer(this.$ui, server);
    _labServer.$Label.color = isClosed ? closedName : openName;
    _open.active = !isClosed;
    _closed.active = isClosed;
    _new.active = Boolean(server.newServerTag);
    _role.active = serverListHelper.isCreateRole(server.gameId);
  }

  _onTouchEnd(): void {
    serverListHelper.setCurSelectGameId(this.gameId);
    Event.emit(EventKeyEnum.ServerSelect, this.gameId);
  }
}
