import { sum } from 'es-toolkit';
import type { RawData, WebSocket } from 'ws';
import {
  type ClientFrame,
  clientFrame,
  FrameCode,
  maxFrameBytes,
  oldPage,
  readFrame,
  type ServerFrame,
} from '../../src/net/connection/frames';
import { checkMessage, isRoute, type NetReply, type PushBody, type PushName } from '../../src/net/protocol';
import type { Game } from '../Game';
import type { Client } from '../Seats';
import { Allowance } from './Allowance';
import type { Faults } from './Faults';

const beatSeconds = 20;
/** Without any frame for this long, the other side is gone. A browser lets a hidden page beat only once a minute. */
const longestSilence = 90_000;
const helloTime = 10_000;
export const frameLimits = { atOnce: 400, perSecond: 100 };
/** In ms: half of the time that the server has. */
const timeAtOnce = 2000;
const timePerSecond = 500;
/** Refusals that a flooding peer gets before the connection ends. */
const patience = 1000;
/** Bytes that a peer may leave unread, beside what a login brings: a big account has some more. */
const mostUnread = 2 * 1024 * 1024;
const loginPushes: PushName[] = ['on_login_data', 'on_login_other_data'];
/** In letters: what a client has asked for waits in memory for its turn, and grows there. */
const mostAsked = 2 * maxFrameBytes;
/** In letters: all that comes before a login is short. */
const longestOfStrangers = 4096;

const closing = { done: 1000, badFrame: 1008, tooBig: 1009 };

/** One client's socket. Whatever comes in is checked here; only sound messages reach the game. */
export class Connection implements Client {
  userId?: number;
  readonly since = performance.now();
  private greeted = false;
  private readonly unconfirmed = new Map<number, () => void>();
  private lastPushId = 0;
  /** Of each push of a login, the bytes of the first one that isn't read yet. */
  private readonly unreadLogin = new Map<PushName, number>();
  private readonly allowance = new Allowance(frameLimits.atOnce, frameLimits.perSecond);
  private readonly time = new Allowance(timeAtOnce, timePerSecond);
  private rest: NodeJS.Timeout | undefined;
  /** What isn't answered yet, in letters. */
  private asked = 0;
  private silence: NodeJS.Timeout;

  constructor(
    private readonly socket: WebSocket,
    private readonly game: Game,
    private readonly faults: Faults,
    private readonly pageBuild: string,
    readonly mayBegin: () => boolean,
  ) {
    this.silence = setTimeout(() => this.kick('no hello'), helloTime);
    socket.on('message', (data, isBinary) => {
      const since = performance.now();
      void this.receive(data, isBinary);
      // Big messages take long to read and to check, whatever becomes of them.
      this.heldUp(performance.now() - since);
    });
    // The socket closes by itself after an error, with a code that says why.
    socket.on('error', () => {});
    socket.on('close', () => {
      clearTimeout(this.silence);
      clearTimeout(this.rest);
      game.leave(this);
    });
  }

  get isOpen(): boolean {
    return this.socket.readyState === this.socket.OPEN;
  }

  push<P extends PushName>(name: P, body: PushBody<P>, onReceived?: () => void): void {
    const id = onReceived && ++this.lastPushId;
    if (id) this.unconfirmed.set(id, onReceived);
    if (this.faults.lostPushes?.includes(name)) return;
    const text = JSON.stringify({ t: 'push', id, name, msg: body } satisfies ServerFrame);
    if (!loginPushes.includes(name) || this.unreadLogin.has(name)) return this.write(text);
    this.unreadLogin.set(name, text.length);
    this.write(text, () => this.unreadLogin.delete(name));
  }

  tellTime(): void {
    this.send({ t: 'beat', now: this.game.now() });
  }

  /** Who takes more than a fair share isn't heard for a while; what has come in already is answered. */
  heldUp(ms: number): void {
    if (this.time.spend(ms)) return;
    this.socket.pause();
    clearTimeout(this.rest);
    this.rest = setTimeout(() => this.socket.resume(), this.time.wait * 1000);
  }

  kick(reason: string, code = closing.done): void {
    this.send({ t: 'kick', reason });
    this.socket.close(code, reason);
    this.game.leave(this);
  }

  private async receive(data: RawData, isBinary: boolean): Promise<void> {
    if (!this.isOpen) return;
    if (!this.allowance.spend() && this.allowance.debt > patience)
      return this.kick('too many messages', closing.badFrame);
    const text = data.toString();
    const longest = this.userId === undefined ? longestOfStrangers : maxFrameBytes;
    if (text.length > longest) return this.kick('message too big', closing.tooBig);
    if (this.asked + text.length > mostAsked) return this.kick('too many messages', closing.badFrame);
    const frame = isBinary ? undefined : readFrame(clientFrame, text);
    if (!frame) return this.kick('unreadable message', closing.badFrame);
    if (!this.greeted && frame.t !== 'hello') return this.kick('no hello', closing.badFrame);
    if (this.greeted) this.silence.refresh();
    this.asked += text.length;
    await this.handle(frame);
    this.asked -= text.length;
  }

  /** A request is answered later. */
  private handle(frame: ClientFrame): Promise<void> | void {
    switch (frame.t) {
      case 'hello':
        if (this.isOld(frame.version)) return this.kick(oldPage);
        this.greeted = true;
        clearTimeout(this.silence);
        this.silence = setTimeout(() => this.socket.terminate(), longestSilence);
        return this.send({ t: 'welcome', beat: beatSeconds, now: this.game.now() });
      case 'beat':
        return this.tellTime();
      case 'request':
        return this.ask(frame.route, frame.msg, (reply) => this.answer(frame.id, frame.route, reply), frame.key);
      case 'notify':
        return this.ask(frame.route, frame.msg, () => {});
      case 'received':
        this.unconfirmed.get(frame.id)?.();
        this.unconfirmed.delete(frame.id);
    }
  }

  /** Clients that aren't pages of this server tell no build. */
  private isOld(version: string): boolean {
    const build = version.split('+')[1];
    return Boolean(build && this.pageBuild) && build !== this.pageBuild;
  }

  private ask(route: string, message: unknown, reply: (reply: NetReply) => void, key?: string): Promise<void> | void {
    if (this.allowance.debt > 0) return reply({ code: FrameCode.tooMany });
    // Answered past the player's other requests: the client drops a connection that is slow to answer this one.
    if (route === 'game.currencyHandler.heartbeat') return reply({ code: FrameCode.ok, result: {} });
    if (!isRoute(route) || !this.game.knows(route)) return reply({ code: FrameCode.unknownRoute });
    if (checkMessage(route, message)) return reply({ code: FrameCode.badMessage });
    return this.game.request(this, route, message as never, reply, key);
  }

  private answer(id: number, route: string, reply: NetReply): void {
    const fault = isRoute(route) ? this.faults.replies?.[route] : undefined;
    if (fault?.cut) return this.socket.terminate();
    const text = fault?.text ?? JSON.stringify({ t: 'reply', id, reply } satisfies ServerFrame);
    if (fault?.delay) setTimeout(() => this.write(text), fault.delay);
    else this.write(text);
  }

  private send(frame: ServerFrame): void {
    this.write(JSON.stringify(frame));
  }

  private write(text: string, onSent?: () => void): void {
    if (!this.isOpen) return;
    const unread = this.socket.bufferedAmount - sum([...this.unreadLogin.values()]);
    if (unread > mostUnread) return this.socket.terminate();
    this.socket.send(text, onSent);
  }
}
