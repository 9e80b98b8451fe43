/*
 * Finds the way to the game server, opens a socket there and keeps the flags that tell how far the
 * client has got. A login asks the entry service for an address, connects to it and goes on once
 * cbConnect has its answer. A lost line goes through loseConnection, which fails what is in flight
 * and then answers whoever waits for the opening or the end. A watcher, started when a socket
 * opens, looks every second whether to log in again. netHelper drives the order: reset or
 * disconnect, then connect, then admit when the stores are filled.
 */
import { game } from '../../engine/Game';
import { AppMain } from '../../foundation/AppMain';
import { Confirm } from '../../foundation/dialogs/Confirm';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { Wait } from '../../foundation/dialogs/Wait';
import { errorText } from '../../foundation/errorLog';
import { AppConst } from '../../foundation/settings/AppConst';
import { logger } from '../../foundation/tools/logger';
import { restart } from '../../sdk/restart';
import { EmojTool } from '../EmojTool';
import { features } from '../features';
import type { EntryAnswer, Message, NetReply, PushBody, PushName, Result, RouteName } from '../protocol';
import { afterWaiting } from './afterWaiting';
import { announce, run, trace } from './announce';
import { FrameCode, oldPage } from './frames';
import { tellOfUpdate } from './pageUpdate';
import { heartbeat, Requests } from './Requests';
import { type Arrival, type Subscription, Subscriptions } from './Subscriptions';
import { type SocketAddress, SocketClient, type SocketEvent } from './socketClient';

export type LoginRequest = Message<'connector.entryHandler.login'>;
export type Account = Pick<LoginRequest, 'uid' | 'gameId'>;

/** What a request's callback gets. `result` is there only with the code 200: test the code first. */
export type Reply<R extends RouteName> = Required<NetReply<Result<R>>>;

/** An event of the socket comes with a word about it. */
type ArrivalBody<A extends Arrival> = A extends PushName ? PushBody<A> : string | undefined;

/** How long each step of a login may take, in ms: the way to the game server, its socket, the login data. */
export const loginLimits = { entry: 3000, socket: 3000, data: 15_000 };
/**
 * Serves twice, in ms: as the least gap between two checks of the line, and as the longest wait
 * for a check's answer.
 */
const livenessTime = 4000;
const mostReconnects = 4;

const endingEvents = ['io-error', 'error', 'close', 'hearbeat timeout'] as const satisfies SocketEvent[];
const sessionEvents = [...endingEvents, 'onKick', 'on_kick_user', 'on_admin_kick_user'] as const;

/** The one session with the game server: its socket, requests, pushes and reconnects. */
export class connectorHelper {
  static socket: SocketClient | undefined;
  /**
   * Set as soon as the entry service has answered, so it is true before the socket is open.
   */
  static connected = false;
  /** A login runs; nobody starts another one meanwhile. */
  static logging = false;
  static bLogin = false;
  /**
   * Raised when the line is lost, lowered by admit and giveUp. `reset` leaves it as it is and
   * clears loginRequestData instead, which is enough to stop the watcher from reconnecting.
   */
  static tryReconnect = false;
  static isReconnected = false;
  static isKick = false;
  /**
   * Counted up by the watcher and set back to 0 only by a completed login.
   */
  static reconnectTimes = 0;
  static loginRequestData: LoginRequest | undefined;
  /** The pending result of the socket's opening; called once. */
  static cbConnect: ((err: boolean) => void) | undefined;
  /** Called once when the connection ends, whoever ends it. */
  static cbLost: (() => void) | undefined;
  static checkReconnectIntervalId: ReturnType<typeof setInterval> | undefined;
  /**
   * Static fields are set from top to bottom: the two below read this one and must stay after it.
   */
  private static readonly requests = new Requests(connectorHelper);
  static readonly requestLock = connectorHelper.requests.inFlight;
  static readonly requestQueue = connectorHelper.requests.queue;
  static lastCheckNetTime = Number.NEGATIVE_INFINITY;
  private static readonly subscriptions = new Subscriptions();

  // --- connection

  static connect(account: Account, cb: (err: boolean) => void): void {
    connectorHelper.getConnectorInfo(account, (err, info) => {
      // No socket exists yet, so the failure goes straight to `cb` and not through cbConnect.
      if (err || !info) return cb(true);
      connectorHelper.connected = true;
      connectorHelper.connectToConnector({ host: info.host, port: info.port, wss: info.bWSS ?? false }, cb);
    });
  }

  static getConnectorInfo({ uid, gameId }: Account, cb: (err: boolean, info?: EntryAnswer['result']) => void): void {
    // The answer and the time limit race. The first one reports, and the other finds this flag
    // set.
    let reported = false;
    const report: typeof cb = (err, info) => {
      if (reported) return;
      reported = true;
      clearInterval(timer);
      cb(err, info);
    };
    // Has to stand before the request is sent, since `report` reads `timer`.
    const timer = afterWaiting(loginLimits.entry, () => report(true));
    const onAnswer = (answer?: EntryAnswer) => report(answer?.code !== 200, answer?.result);
    // Without a mask of its own, which would outlive the limit above by far.
    const url = `${AppConst.HTTP_URL_HEAD}/api/query_entry`;
    AppMain.Invoke.Http.postRequest(url, { uid, gameId }, onAnswer, undefined, false, true);
  }

  static connectToConnector(address: SocketAddress, cb: (err: boolean) => void): void {
    const mask = Wait.show(`connect ${address.host}:${address.port}`);
    // Running out of time takes the same way as a lost line: loseConnection calls cbConnect with
    // true, which also hides the mask.
    const timer = afterWaiting(loginLimits.socket, () => connectorHelper.loseConnection());
    connectorHelper.cbConnect = (err) => {
      clearInterval(timer);
      Wait.hide(mask);
      cb(err);
    };
    connectorHelper.init(address, () => {
      connectorHelper.checkReconnect();
      AppMain.Invoke.userData.setCurConnectorInfo(address);
      connectorHelper.reportConnect(false);
    });
  }

  static init(address: SocketAddress, onOpen: () => void): void {
    // Not loseConnection: that would report a failure to the cbConnect which connectToConnector
    // has just set.
    connectorHelper.endSocket();
    connectorHelper.addEvents();
    try {
      connectorHelper.socket = new SocketClient(address, {
        onOpen,
        onTime: (now) => AppMain.Invoke.userData.setServerTime(now),
        onEvent: (event, detail) => connectorHelper.deliver(event, detail),
        onPush: (name, msg) => connectorHelper.receivePush(name, msg),
      });
    } catch (error) {
      logger.error(`socket refused by the page: ${errorText(error)}`);
      connectorHelper.loseConnection();
    }
  }

  static addEvents(): void {
    // Each login comes through here again. Without the removal every event would be handled once
    // more per login.
    connectorHelper.removeEvents();
    for (const event of endingEvents) {
      connectorHelper.on(event, () => {
        // The flag goes up first, so that the callbacks which loseConnection runs already find
        // isComingBack up to date.
        connectorHelper.tryReconnect = true;
        connectorHelper.loseConnection();
      });
    }
    connectorHelper.on('onKick', (reason) => {
      logger.notify('the server closes the connection:', reason);
      if (reason !== oldPage) return;
      connectorHelper.isKick = true;
      // With the watcher stopped, its own dialog about a kick doesn't appear beside the one about
      // the update.
      clearInterval(connectorHelper.checkReconnectIntervalId);
      connectorHelper.requests.failHeld();
      tellOfUpdate();
    });
    connectorHelper.on('on_kick_user', () => {
      // Only a mark. When the socket then ends, tryReconnect goes up as well, and the watcher's
      // next look finds both and gives up with '3_common8'.
      connectorHelper.isKick = true;
    });
    // Empty, but not without effect: `deliver` puts a name on the bus only when somebody listens
    // to it.
    connectorHelper.on('on_admin_kick_user', () => {});
  }

  /**
   * Doesn't raise tryReconnect, so by itself it doesn't make the watcher log in again.
   */
  static disconnect(): void {
    connectorHelper.loseConnection();
  }

  static reset(): void {
    connectorHelper.loginRequestData = undefined;
    connectorHelper.isReconnected = false;
    connectorHelper.isKick = false;
    // Before the connection is dropped, so that an event of the closing socket can't raise
    // tryReconnect.
    connectorHelper.removeEvents();
    connectorHelper.loseConnection();
    connectorHelper.requests.failHeld();
  }

  /** The player is back, and the stores are up to date: whatever waited for that goes out. */
  static admit(): void {
    connectorHelper.tryReconnect = false;
    connectorHelper.requests.sendHeld();
  }

  /**
   * Goes by the name alone, so it also takes away what others have subscribed to under these
   * names.
   */
  private static removeEvents(): void {
    for (const name of sessionEvents) connectorHelper.off(name);
  }

  private static reportConnect(err: boolean): void {
    const cb = connectorHelper.cbConnect;
    // Emptied before the call: the callback runs once, and one that connects again keeps the new
    // cbConnect that it sets.
    connectorHelper.cbConnect = undefined;
    cb?.(err);
  }

  private static loseConnection(): void {
    connectorHelper.connected = false;
    connectorHelper.bLogin = false;
    connectorHelper.endSocket();
    connectorHelper.reportConnect(true);
    const cb = connectorHelper.cbLost;
    connectorHelper.cbLost = undefined;
    cb?.();
  }

  private static endSocket(): void {
    const { socket } = connectorHelper;
    // Emptied before the requests fail, so that their callbacks don't find the old socket here.
    // The closure below still holds it for closing.
    connectorHelper.socket = undefined;
    connectorHelper.requests.failAll(() => socket?.close());
  }

  // --- requests

  /** The line is lost, and the client on its way back: what is asked now waits until it is there. */
  static get isComingBack(): boolean {
    const { tryReconnect, loginRequestData, isKick } = connectorHelper;
    return tryReconnect && loginRequestData !== undefined && !isKick;
  }

  /**
   * netHelper.request is this same function, called on another class. The body therefore names
   * connectorHelper and can't use `this`.
   */
  static request<R extends RouteName>(
    route: R,
    msg: Message<R>,
    cb?: (reply: Reply<R>) => void,
    bNotShowWait = false,
    key?: string,
  ): void {
    connectorHelper.requests.ask({ route: route.trim() as R, data: msg, callback: cb, bNotShowWait, key });
  }

  static isAddRequestLock(route: RouteName): boolean {
    return connectorHelper.requests.hasLock(route);
  }

  static notify<R extends RouteName>(route: R, msg: Message<R>): void {
    logger.notify(`notify route:${route}:`, msg);
    trace('msgLog', `notify ${route}`, msg);
    // Without an open socket the message is dropped; nothing holds it for later.
    if (connectorHelper.socket?.isOpen) connectorHelper.socket.notify(route, EmojTool.encodeJson(msg));
  }

  // --- pushes

  static on<A extends Arrival>(name: A, cb: (msg: ArrivalBody<A>) => void, target: unknown = connectorHelper): void {
    // Without a target the class itself stands in. It has no isValid, so such a subscription stays
    // until `off` removes it.
    connectorHelper.subscriptions.add({ name, cb, target, once: false });
  }

  static once<A extends Arrival>(name: A, cb: (msg: ArrivalBody<A>) => void, target: unknown = connectorHelper): void {
    connectorHelper.subscriptions.add({ name, cb, target, once: true });
  }

  /** Removes the subscriptions that match every argument given; all of them without any. */
  static off(name?: Arrival, cb?: Subscription['cb'], target?: unknown): void {
    connectorHelper.subscriptions.remove(name, cb, target);
  }

  private static receivePush(name: string, msg: unknown): void {
    const fault = features.checkPush(name, msg);
    if (fault) logger.error(`push refused: ${name}, ${fault}`);
    else connectorHelper.deliver(name, msg);
  }

  private static deliver(name: string, msg: unknown): void {
    // Subscriptions for one time are gone before their handlers run, so a handler can subscribe
    // anew.
    const listeners = connectorHelper.subscriptions.take(name);
    if (!listeners.length) return;
    if (listeners.some(({ once }) => !once)) announce(`netMsg://${name}`);
    // Decoded once: all listeners get the same object, and what one changes the next one sees.
    const decoded = EmojTool.decodeJson(msg);
    logger.notify(`on eventName:${name}:`, decoded);
    for (const { cb, target } of listeners) run(cb, decoded, target);
  }

  // --- health

  static checkNet(): void {
    const socket = connectorHelper.socket;
    const now = performance.now();
    // After a check at 10,000 ms, calls up to 13,999 do nothing and one at 14,000 checks again.
    if (!socket?.isOpen || now - connectorHelper.lastCheckNetTime < livenessTime) return;
    connectorHelper.lastCheckNetTime = now;

    const fail = () => {
      // An old check must not end a newer socket. It also stops a second `fail`, when a bad answer
      // follows the timeout.
      if (socket !== connectorHelper.socket) return;
      connectorHelper.tryReconnect = true;
      connectorHelper.loseConnection();
    };
    const timer = setTimeout(fail, livenessTime);
    socket.request(heartbeat, {}, (reply) => {
      clearTimeout(timer);
      if (reply?.code !== FrameCode.ok) fail();
    });
  }

  static checkReconnect(): void {
    clearInterval(connectorHelper.checkReconnectIntervalId);
    connectorHelper.checkReconnectIntervalId = setInterval(connectorHelper.watchConnection, 1000);
  }

  static reconnect(): void {
    const { loginRequestData, logging, isKick } = connectorHelper;
    if (!loginRequestData || logging || isKick) return;
    connectorHelper.tryReconnect = true;
    TooltipText.i18nShow('3_common4', [], 3);
    AppMain.Invoke.Net.login(loginRequestData, true);
  }

  private static watchConnection(): void {
    const { logging, tryReconnect, loginRequestData, isKick, reconnectTimes } = connectorHelper;
    // A phone in the pocket would send away the computer that plays on.
    if (logging || game.isHidden) return;
    // Four tries bring the count to 4, and the first look after the fourth has ended shows the
    // dialog.
    if (reconnectTimes >= mostReconnects) return connectorHelper.giveUp('3_common5');
    if (!tryReconnect || !loginRequestData) return;
    if (isKick) return connectorHelper.giveUp('3_common8');
    connectorHelper.reconnect();
    // The login goes on in the background, and `logging` keeps the watcher still meanwhile. Its
    // success sets the count to 0 later than this line.
    connectorHelper.reconnectTimes++;
  }

  private static giveUp(strTip: string): void {
    clearInterval(connectorHelper.checkReconnectIntervalId);
    // From here on isComingBack is false. What was held would wait for a login that nobody starts,
    // so it fails now.
    connectorHelper.tryReconnect = false;
    connectorHelper.requests.failHeld();
    Confirm.show({ strTip, bOneBtn: true, isModal: true, cbClickR: restart });
  }
}
