import { isEqual } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { Wait } from '../../foundation/dialogs/Wait';
import { AppConst } from '../../foundation/settings/AppConst';
import { logger } from '../../foundation/tools/logger';
import { hideSecrets } from '../../foundation/tools/secrets';
import { EmojTool } from '../EmojTool';
import { features } from '../features';
import type { NetReply, RouteName } from '../protocol';
import { announce, run, trace } from './announce';
import { FrameCode } from './frames';
import type { SocketClient } from './socketClient';

/** The answer to a request whose connection ended first. */
export const noReply: NetReply = { code: 0 };

export interface Request {
  route: RouteName;
  /** As the caller gave it, not yet encoded. */
  data: unknown;
  callback: ((reply: never) => void) | undefined;
  bNotShowWait: boolean;
  /** The server finds the answer again by it; only `requestOnce` sends one. Whatever has none may be asked again. */
  key: string | undefined;
}

/** What requests need to know of the session that carries them. */
interface Session {
  readonly socket: SocketClient | undefined;
  /** The line is lost, and the client on its way back. */
  readonly isComingBack: boolean;
  /** An answer is late: is anybody there? */
  checkNet(): void;
}

const lateReplyTime = 3000;
export const heartbeat = 'game.currencyHandler.heartbeat';
const loginRoute = 'connector.entryHandler.login';
const routesWithoutLock = new Set<RouteName>(['game.currencyHandler.getBattleData', 'game.userHandler.setClientData']);
const routesWithoutLateCheck = new Set<RouteName>([heartbeat, loginRoute]);

/**
 * The requests of a session: one at a time on each route, and each answered once, whatever becomes of the line. No answer is
 * no refusal: what was lost on its way is asked again when the player is back, unless it might pay twice.
 */
export class Requests {
  /** When the request in flight on a route was sent. */
  readonly inFlight = new Map<RouteName, number>();
  /** Those that come after it. */
  readonly queue = new Map<RouteName, Request[]>();
  /** What waits until the player is back, with its waiting masks. */
  private readonly held: { request: Request; masks: number[] }[] = [];

  constructor(private readonly session: Session) {}

  ask(request: Request): void {
    if (this.mayWait(request)) this.hold(request);
    else this.submit(request);
  }

  hasLock(route: RouteName): boolean {
    return !routesWithoutLock.has(route);
  }

  sendHeld(): void {
    this.settleHeld((request) => this.submit(request));
  }

  failHeld(): void {
    this.settleHeld((request) => answer(request, noReply));
  }

  /** Ends the line by `close`. What can't wait for the next one gets a failure. */
  failAll(close: () => void): void {
    const queued = [...this.queue.values()].flat();
    this.queue.clear();
    close();
    for (const request of queued) {
      if (this.mayWait(request)) this.hold(request);
      else answer(request, noReply);
    }
  }

  /** Only while the client is on its way back. A login's own steps make up that way. */
  private mayWait({ route }: Request): boolean {
    return this.session.isComingBack && route !== loginRoute;
  }

  /** What may be asked again goes out once for all who ask the same: each login asks for its lists anew. */
  private hold(
    request: Request,
    mask = request.bNotShowWait ? 0 : Wait.show(`request held route:${request.route}`),
  ): void {
    const same = this.held.find(({ request: known }) => isSame(known, request));
    if (!same) return void this.held.push({ request, masks: [mask] });
    const { callback } = same.request;
    same.masks.push(mask);
    same.request = {
      ...request,
      bNotShowWait: request.bNotShowWait && same.request.bNotShowWait,
      callback: (reply: never) => {
        if (callback) run(callback, reply);
        request.callback?.(reply);
      },
    };
  }

  private settleHeld(settle: (request: Request) => void): void {
    for (const { request, masks } of this.held.splice(0)) {
      settle(request);
      for (const mask of masks) Wait.hide(mask);
    }
  }

  private submit(request: Request): void {
    const { route } = request;
    const sentAt = this.inFlight.get(route);
    if (sentAt === undefined || !this.hasLock(route)) return this.send(request);
    if (performance.now() - sentAt < 1000) logger.warn(`------route-----------1秒内多次请求，route：${route}`);
    const queue = this.queue.get(route);
    if (queue) queue.push(request);
    else this.queue.set(route, [request]);
  }

  private send(request: Request): void {
    const { route, data = {}, bNotShowWait, key } = request;
    const { socket } = this.session;
    const sentAt = performance.now();
    this.inFlight.set(route, sentAt);
    const msg = EmojTool.encodeJson(data);
    const description = JSON.stringify(hideSecrets(msg));
    const mask = bNotShowWait ? 0 : Wait.show(`request route:${route} data:${description}`, 4);
    const lateCheck = routesWithoutLateCheck.has(route)
      ? undefined
      : setTimeout(() => this.session.checkNet(), lateReplyTime);
    logger.request(`route:${route}:`, description);

    const onReply = (raw?: NetReply) => {
      clearTimeout(lateCheck);
      this.inFlight.delete(route);
      const next = this.queue.get(route)?.shift();
      if (next) this.send(next);
      if (!raw && !key && this.mayWait(request)) return this.hold(request, mask);
      const reply = readReply(route, description, raw);
      if (performance.now() - sentAt >= lateReplyTime) {
        logger.warn(`------route----------请求超过3秒，route：${route}`);
      }
      Wait.hide(mask);
      answer(request, reply);
    };
    if (socket?.isOpen) socket.request(route, msg, onReply, key);
    else setTimeout(onReply, 0);
  }
}

const isSame = (one: Request, other: Request) =>
  !one.key && !other.key && one.route === other.route && isEqual(one.data, other.data);

/** Decodes a successful reply, shows the code's text for any other. */
function readReply(route: RouteName, description: string, raw?: NetReply): NetReply {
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

/** The reply if it fits its route, else a refusal of our own. */
function checkedReply(route: RouteName, reply: NetReply): NetReply {
  const fault = features.checkReply(route, reply);
  if (!fault) return reply;
  logger.error(`reply refused: ${route}, ${fault}`);
  return { code: FrameCode.badMessage };
}

function answer({ route, callback }: Request, reply: NetReply): void {
  const deliver = () => {
    if (callback) run(callback, reply);
    announce(`netResponse://${route}`);
  };
  if (AppConst.getUrlParamValue('delay') === '1') setTimeout(deliver, 3000);
  else deliver();
}
