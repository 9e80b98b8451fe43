import { AppMain } from '../../foundation/AppMain';
import { Confirm } from '../../foundation/dialogs/Confirm';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { Wait } from '../../foundation/dialogs/Wait';
import { Event } from '../../foundation/EventManager';
import { errorStack, errorText } from '../../foundation/errorLog';
import { AppConst } from '../../foundation/settings/AppConst';
import { logger } from '../../foundation/tools/logger';
import { hideSecrets } from '../../foundation/tools/secrets';
import { restart } from '../../sdk/restart';
import { EmojTool } from '../EmojTool';
import { features } from '../features';
import type { EntryAnswer, Message, NetReply, PushBody, PushName, Result, RouteName } from '../protocol';
import { FrameCode, oldPage } from './frames';
import { tellOfUpdate } from './pageUpdate';
import { type Arrival, type Subscription, Subscriptions } from './Subscriptions';
import { type SocketAddress, SocketClient, type SocketEvent } from './socketClient';

export type LoginRequest = Message<'connector.entryHandler.login'>;
export type Account = Pick<LoginRequest, 'uid' | 'gameId'>;

/** What a request's callback gets. `result` is there only with the code 200: test the code first. */
export type Reply<R extends RouteName> = Required<NetReply<Result<R>>>;

/** The answer to a request whose connection ended first. */
export const noReply: NetReply = { code: 0 };

/** An event of the socket comes with a word about it. */
type ArrivalBody<A extends Arrival> = A extends PushName ? PushBody<A> : string | undefined;

interface PendingRequest {
  route: RouteName;
  /** As the caller gave it, not yet encoded. */
  data: unknown;
  callback: ((reply: never) => void) | undefined;
  bNotShowWait: boolean;
  /** The server finds the answer again by it; only `requestOnce` sends one. */
  key: string | undefined;
}

/** How long each step of a login may take, in ms: the way to the game server, its socket, the login data. */
export const loginLimits = { entry: 3000, socket: 3000, data: 15_000 };
const lateReplyTime = 3000;
const livenessTime = 4000;
const mostReconnects = 4;

const heartbeat = 'game.currencyHandler.heartbeat';
const loginRoute = 'connector.entryHandler.login';
/** Asks what became of others, and changes nothing. */
export const answerRoute = 'game.userHandler.findAnswer';
const routesWithoutLock = new Set<RouteName>(['game.currencyHandler.getBattleData', 'game.userHandler.setClientData']);
const routesWithoutLateCheck = new Set<RouteName>([heartbeat, loginRoute]);
const endingEvents = ['io-error', 'error', 'close', 'hearbeat timeout'] as const satisfies SocketEvent[];
const sessionEvents = [...endingEvents, 'onKick', 'on_kick_user', 'on_admin_kick_user'] as const;

/** The one session with the game server: its socket, requests, pushes and reconnects. */
export class connectorHelper {
  static socket: SocketClient | undefined;
  static connected = false;
  /** A login runs; nobody starts another one meanwhile. */
  static logging = false;
  static bLogin = false;
  static tryReconnect = false;
  static isReconnected = false;
  static isKick = false;
  static reconnectTimes = 0;
  static loginRequestData: LoginRequest | undefined;
  /** The pending result of the socket's opening; called once. */
  static cbConnect: ((err: boolean) => void) | undefined;
  /** Called once when the connection ends, whoever ends it. */
  static cbLost: (() => void) | undefined;
  static checkReconnectIntervalId: ReturnType<typeof setInterval> | undefined;
  /** When the request in flight on a route was sent. */
  static readonly requestLock = new Map<RouteName, number>();
  static readonly requestQueue = new Map<RouteName, PendingRequest[]>();
  static lastCheckNetTime = Number.NEGATIVE_INFINITY;
  /** What was asked while the client was on its way back to the server, each with its waiting mask. */
  private static readonly held: { request: PendingRequest; mask: number }[] = [];
  /** Routes whose answer went with the connection. */
  private static readonly unanswered = new Set<RouteName>();

  private static readonly subscriptions = new Subscriptions();

  // --- connection

  static connect(account: Account, cb: (err: boolean) => void): void {
    connectorHelper.getConnectorInfo(account, (err, info) => {
      if (err || !info) return cb(true);
      connectorHelper.connected = true;
      connectorHelper.connectToConnector({ host: info.host, port: info.port, wss: info.bWSS ?? false }, cb);
    });
  }

  static getConnectorInfo({ uid, gameId }: Account, cb: (err: boolean, info?: EntryAnswer['result']) => void): void {
    let reported = false;
    const report: typeof cb = (err, info) => {
      if (reported) return;
      reported = true;
      clearTimeout(timer);
      cb(err, info);
    };
    const timer = setTimeout(() => report(true), loginLimits.entry);
    const onAnswer = (answer?: EntryAnswer) => report(answer?.code !== 200, answer?.result);
    // Without a mask of its own, which would outlive the limit above by far.
    const url = `${AppConst.HTTP_URL_HEAD}/api/query_entry`;
    AppMain.Invoke.Http.postRequest(url, { uid, gameId }, onAnswer, undefined, false, true);
  }

  static connectToConnector(address: SocketAddress, cb: (err: boolean) => void): void {
    const mask = Wait.show(`connect ${address.host}:${address.port}`);
    const timer = setTimeout(() => connectorHelper.loseConnection(), loginLimits.socket);
    connectorHelper.cbConnect = (err) => {
      clearTimeout(timer);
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
    connectorHelper.removeEvents();
    for (const event of endingEvents) {
      connectorHelper.on(event, () => {
        connectorHelper.tryReconnect = true;
        connectorHelper.loseConnection();
      });
    }
    connectorHelper.on('onKick', (reason) => {
      logger.notify('the server closes the connection:', reason);
      if (reason !== oldPage) return;
      connectorHelper.isKick = true;
      clearInterval(connectorHelper.checkReconnectIntervalId);
      connectorHelper.failHeld();
      tellOfUpdate();
    });
    connectorHelper.on('on_kick_user', () => {
      connectorHelper.isKick = true;
    });
    connectorHelper.on('on_admin_kick_user', () => {});
  }

  static disconnect(): void {
    connectorHelper.loseConnection();
  }

  static reset(): void {
    connectorHelper.loginRequestData = undefined;
    connectorHelper.isReconnected = false;
    connectorHelper.isKick = false;
    connectorHelper.removeEvents();
    connectorHelper.loseConnection();
    connectorHelper.failHeld();
  }

  /** The server knows the player again: whatever waited for that goes out. */
  static admit(): void {
    connectorHelper.tryReconnect = false;
    connectorHelper.unanswered.clear();
    connectorHelper.settleHeld((request) => connectorHelper.submit(request));
  }

  private static failHeld(): void {
    connectorHelper.settleHeld((request) => connectorHelper.answer(request, noReply));
  }

  private static settleHeld(settle: (request: PendingRequest) => void): void {
    for (const { request, mask } of connectorHelper.held.splice(0)) {
      settle(request);
      Wait.hide(mask);
    }
  }

  private static removeEvents(): void {
    for (const name of sessionEvents) connectorHelper.off(name);
  }

  private static reportConnect(err: boolean): void {
    const cb = connectorHelper.cbConnect;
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

  /** Closes the socket. Whoever waits for an answer, in flight or queued, gets a failure; nothing is sent again. */
  private static endSocket(): void {
    const socket = connectorHelper.socket;
    connectorHelper.socket = undefined;
    const queued = [...connectorHelper.requestQueue.values()].flat();
    connectorHelper.requestQueue.clear();
    socket?.close();
    for (const request of queued) connectorHelper.answer(request, noReply);
  }

  // --- requests

  /** The line is lost, and the client on its way back: what is asked now waits until it is there. */
  static get isComingBack(): boolean {
    const { tryReconnect, loginRequestData, isKick } = connectorHelper;
    return tryReconnect && loginRequestData !== undefined && !isKick;
  }

  static request<R extends RouteName>(
    route: R,
    msg: Message<R>,
    cb?: (reply: Reply<R>) => void,
    bNotShowWait = false,
    key?: string,
  ): void {
    const request = { route: route.trim() as R, data: msg, callback: cb, bNotShowWait, key };
    const { isComingBack, held, unanswered } = connectorHelper;
    if (!isComingBack || request.route === loginRoute) return connectorHelper.submit(request);
    // What the server may have done already isn't asked for again: a tap in haste would pay twice.
    if (unanswered.has(request.route)) setTimeout(() => connectorHelper.answer(request, noReply));
    // A screen that opens just now would stay empty.
    else held.push({ request, mask: bNotShowWait ? 0 : Wait.show(`request held route:${request.route}`) });
  }

  private static submit(request: PendingRequest): void {
    const sentAt = connectorHelper.requestLock.get(request.route);
    if (sentAt === undefined || !connectorHelper.isAddRequestLock(request.route)) return connectorHelper.send(request);

    if (performance.now() - sentAt < 1000) {
      logger.warn(`------route-----------1秒内多次请求，route：${request.route}`);
    }
    const queue = connectorHelper.requestQueue.get(request.route);
    if (queue) queue.push(request);
    else connectorHelper.requestQueue.set(request.route, [request]);
  }

  static isAddRequestLock(route: RouteName): boolean {
    return !routesWithoutLock.has(route);
  }

  static notify<R extends RouteName>(route: R, msg: Message<R>): void {
    logger.notify(`notify route:${route}:`, msg);
    trace('msgLog', `notify ${route}`, msg);
    if (connectorHelper.socket?.isOpen) connectorHelper.socket.notify(route, EmojTool.encodeJson(msg));
  }

  private static send(request: PendingRequest): void {
    const { route, data = {}, bNotShowWait, key } = request;
    const sentAt = performance.now();
    connectorHelper.requestLock.set(route, sentAt);
    const msg = EmojTool.encodeJson(data);
    const description = JSON.stringify(hideSecrets(msg));
    const mask = bNotShowWait ? 0 : Wait.show(`request route:${route} data:${description}`, 4);
    const lateCheck = routesWithoutLateCheck.has(route)
      ? undefined
      : setTimeout(() => connectorHelper.checkNet(), lateReplyTime);
    logger.request(`route:${route}:`, description);

    const onReply = (raw?: NetReply) => {
      clearTimeout(lateCheck);
      connectorHelper.requestLock.delete(route);
      if (!raw && route !== answerRoute) connectorHelper.unanswered.add(route);
      const next = connectorHelper.requestQueue.get(route)?.shift();
      if (next) connectorHelper.send(next);
      const reply = connectorHelper.readReply(route, description, raw);
      if (performance.now() - sentAt >= lateReplyTime) {
        logger.warn(`------route----------请求超过3秒，route：${route}`);
      }
      Wait.hide(mask);
      connectorHelper.answer(request, reply);
    };
    if (connectorHelper.socket?.isOpen) connectorHelper.socket.request(route, msg, onReply, key);
    else setTimeout(onReply, 0);
  }

  /** Decodes a successful reply, shows the code's text for any other. */
  private static readReply(route: RouteName, description: string, raw?: NetReply): NetReply {
    const reply = raw ? checkedReply(route, raw) : noReply;
    if (reply.code === FrameCode.ok) {
      const decoded = EmojTool.decodeJson(reply);
      logger.response(`route:${route}:`, decoded);
      trace('msgLog', `${route} ${description}`, decoded);
      return decoded;
    }
    logger.error(`response error! route:${route}, data:${description} :${JSON.stringify(reply)}`);
    const text = reply.code && AppMain.Invoke.Config.getRowAttr('code', 'value', reply.code, 'lanid', true);
    if (text) TooltipText.i18nShow(text);
    return reply;
  }

  private static answer({ route, callback }: PendingRequest, reply: NetReply): void {
    const deliver = () => {
      if (callback) run(callback, reply);
      announce(`netResponse://${route}`);
    };
    if (AppConst.getUrlParamValue('delay') === '1') setTimeout(deliver, 3000);
    else deliver();
  }

  // --- pushes

  static on<A extends Arrival>(name: A, cb: (msg: ArrivalBody<A>) => void, target: unknown = connectorHelper): void {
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
    const listeners = connectorHelper.subscriptions.take(name);
    if (!listeners.length) return;
    if (listeners.some(({ once }) => !once)) announce(`netMsg://${name}`);
    const decoded = EmojTool.decodeJson(msg);
    logger.notify(`on eventName:${name}:`, decoded);
    for (const { cb, target } of listeners) run(cb, decoded, target);
  }

  // --- health

  static checkNet(): void {
    const socket = connectorHelper.socket;
    const now = performance.now();
    if (!socket?.isOpen || now - connectorHelper.lastCheckNetTime < livenessTime) return;
    connectorHelper.lastCheckNetTime = now;

    const fail = () => {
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
    if (logging) return;
    if (reconnectTimes >= mostReconnects) return connectorHelper.giveUp('3_common5');
    if (!tryReconnect || !loginRequestData) return;
    if (isKick) return connectorHelper.giveUp('3_common8');
    connectorHelper.reconnect();
    connectorHelper.reconnectTimes++;
  }

  private static giveUp(strTip: string): void {
    clearInterval(connectorHelper.checkReconnectIntervalId);
    connectorHelper.tryReconnect = false;
    connectorHelper.failHeld();
    Confirm.show({ strTip, bOneBtn: true, isModal: true, cbClickR: restart });
  }
}

/** The reply if it fits its route, else a refusal of our own. */
function checkedReply(route: RouteName, reply: NetReply): NetReply {
  const fault = features.checkReply(route, reply);
  if (!fault) return reply;
  logger.error(`reply refused: ${route}, ${fault}`);
  return { code: FrameCode.badMessage };
}

function announce(channel: `netMsg://${string}` | `netResponse://${string}`): void {
  trace('guideCfg', `${'<'.repeat(40)}\n${channel}\n${'>'.repeat(40)}`);
  Event.emit(channel);
}

/** What developers of a web test build switch on in the page's address. */
function trace(parameter: 'msgLog' | 'guideCfg', ...values: unknown[]): void {
  if (AppConst.getUrlParamValue(parameter) === '1' && AppConst.isWebTest()) logger.log(...values);
}

/** A handler that throws must not take the answer or the push from the next one. */
function run(handler: (msg: never) => void, msg: unknown, target?: unknown): void {
  try {
    handler.call(target, msg as never);
  } catch (error) {
    logger.error(errorStack(error));
  }
}
