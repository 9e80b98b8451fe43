/*
 * Shows one server in the list of servers: its name, its state, a mark for a new server and one
 * for a server where the player has a role. The plate behind them depends on the server's status
 * and on the current selection in serverListHelper. A tap stores this server as the selection and
 * then announces it by an event.
 */
import { Graphics } from '../../engine/draw/Graphics';
import { Button } from '../../engine/ui/Button';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { tag } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, has, type Piece, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { ServerStatus } from '../protocol/http';
import { type ServerEntry, serverListHelper } from '../serverListHelper';
import { serverTags, showServer } from './serverLine';

const closedName = '#7b7b7b';
const openName = '#000000';

export class serverItem extends Thor {
  /**
   * Kept from the last `setData`, so that a tap knows which server it stands for.
   */
  private gameId = 0;

  setData(server: ServerEntry): void {
    const { _labServer, _open, _chosen, _closed, _new, _role } = this.$ui;
    const isChosen = server.gameId === serverListHelper.getCurSelectGameId();
    const isClosed = server.status === ServerStatus.MAINTAIN;
    this.gameId = server.gameId;
    // Finds its label and tags by node name in `$ui`, so the names in the layout below must match
    // those in serverLine.
    showServer(this.$ui, server);
    _labServer.$Label.color = isClosed ? closedName : openName;
    // Exactly one of the three plates shows. Maintenance outranks the choice: a chosen server
    // under maintenance gets the closed plate.
    _open.active = !isClosed && !isChosen;
    _chosen.active = !isClosed && isChosen;
    _closed.active = isClosed;
    _new.active = Boolean(server.newServerTag);
    _role.active = serverListHelper.isCreateRole(server.gameId);
  }

  _onTouchEnd(): void {
    // Stored before the event, so a listener that asks the helper already gets the new selection.
    serverListHelper.setCurSelectGameId(this.gameId);
    Event.emit(EventKeyEnum.ServerSelect, this.gameId);
  }
}

const width = 300;
const height = 64;
const cut = 10;

/** A plate of plain steel: light while the server is open, lit when it is the player's choice. */
const plate = (name: string, tint: string): Piece =>
  box(name, { width, height }, [], (node) => {
    const [x, y] = [width / 2, height / 2];
    // Two opposite corners are cut by 10. With half sizes 150 and 32, the corner at (-150, 32)
    // becomes the points (-140, 32) and (-150, 22).
    const corners = [
      { x: -x + cut, y },
      { x, y },
      { x, y: -y + cut },
      { x: x - cut, y: -y },
      { x: -x, y: -y },
      { x: -x, y: y - cut },
    ];
    node.addComponent(Graphics).polygon(corners).fill(tint);
  });

export default widget(
  serverItem,
  width,
  height,
  [
    plate('_open', '#a9bccd'),
    plate('_chosen', color.cyan),
    plate('_closed', '#1b2836'),
    text('_labServer', { size: 20, weight: 600, left: 16, width: 144 }),
    tag('_new', 'ui_new', { left: 0, top: 0, width: 50, height: 20, active: false }),
    picture('_role', 'ui/icon/user', { right: 112, width: 22, height: 22, color: color.ink, active: false }),
    box('state', { right: 8, width: 100, height: 28 }, [
      framed('well', 'ui/well', whole),
      box('tags', { left: 8, width: 92, height: 24 }, serverTags),
    ]),
  ],
  { with: has(Button) },
);
