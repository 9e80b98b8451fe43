import { application, device } from '../../engine/device';
import { AppConst } from '../../foundation/settings/AppConst';
import type { NetReply } from '../protocol';
import { type ClientFrame, readFrame, serverFrame } from './frames';

export interface SocketAddress {
  host: string;
  port: number;
  wss: boolean;
}

/** What ends a connection, "onKick" when the server announces that it will close it. */
export type SocketEvent = 'io-error' | 'error' | 'close' | 'hearbeat timeout' | 'onKick';

interface SocketOwner {
  onOpen(): void;
  /** The server's time, with every beat. */
  onTime(now: number): void;
  onEvent(event: SocketEvent, detail?: string): void;
  onPush(name: string, msg: unknown): void;
}

/** The reply as the server sent it; nothing when the connection ended before it came. */
type ReplyCallback = (reply?: NetReply) => void;

/** A server that still beats but owes an answer for so long has lost it. */
const longestAnswer = 60_000;
const missedBeatsAllowed = 2;

/** One connection to the game server, from its opening to its end. */
export class SocketClient {
  /** Node has no WebSocket of its own: tests and tools put another maker here. */
  static createSocket: (url: string) => WebSocket = (url) => new WebSocket(url);

  private readonly socket: WebSocket;
  private readonly waiting = new Map<number, { since: number; cb: ReplyCallback }>();
  private lastRequestId = 0;
  private beatTimer: ReturnType<typeof setInterval> | undefined;
  private missedBeats = 0;
  private open = false;

  constructor(
    address: SocketAddress,
    private readonly owner: SocketOwner,
  ) {
    this.socket = SocketClient.createSocket(`${address.wss ? 'wss' : 'ws'}://${address.host}:${address.port}`);
    this.socket.onopen = () => this.send({ t: 'hello', version: `${AppConst.VERSION}+${device.build}` });
    this.socket.onmessage = (event) => this.receive(event.data);
    this.socket.onerror = () => this.owner.onEvent('io-error');
    this.socket.onclose = () => this.owner.onEvent('close');
  }

  get isOpen(): boolean {
    return this.open;
  }

  request(route: string, msg: unknown, cb: ReplyCallback, key?: string): void {
    const id = ++this.lastRequestId;
    this.waiting.set(id, { since: performance.now(), cb });
    this.send({ t: 'request', id, route, msg, key });
  }

  notify(route: string, msg: unknown): void {
    this.send({ t: 'notify', route, msg });
  }

  /** Ends the connection without a further event and answers every request in flight with nothing. */
  close(): void {
    this.open = false;
    clearInterval(this.beatTimer);
    application.off('show', this.beat);
    this.socket.onopen = null;
    this.socket.onmessage = null;
    this.socket.onclose = null;
    // A socket closed while it still connects reports an error, which nobody waits for any more.
    this.socket.onerror = () => {};
    this.socket.close();
    const unanswered = [...this.waiting.values()];
    this.waiting.clear();
    for (const { cb } of unanswered) cb();
  }

  private send(frame: ClientFrame): void {
    this.socket.send(JSON.stringify(frame));
  }

  private receive(data: unknown): void {
    this.missedBeats = 0;
    const frame = readFrame(serverFrame, String(data));
    // Which answer it was can't be told: only a new connection frees whoever waits for it.
    if (!frame) return this.owner.onEvent('error', 'unreadable frame');
    switch (frame.t) {
      case 'welcome':
        this.open = true;
        this.beatTimer = setInterval(this.beat, frame.beat * 1000);
        // Whoever comes back may have slept, or set the device's clock.
        application.on('show', this.beat);
        this.owner.onTime(frame.now);
        return this.owner.onOpen();
      case 'beat':
        return this.owner.onTime(frame.now);
      case 'reply': {
        const request = this.waiting.get(frame.id);
        this.waiting.delete(frame.id);
        return request?.cb(frame.reply);
      }
      case 'push':
        this.owner.onPush(frame.name, frame.msg);
        if (frame.id !== undefined) this.send({ t: 'received', id: frame.id });
        return;
      case 'kick':
        return this.owner.onEvent('onKick', frame.reason);
    }
  }

  private readonly beat = () => {
    const [oldest] = this.waiting.values();
    if (oldest && performance.now() - oldest.since > longestAnswer) return this.owner.onEvent('error', 'no answer');
    if (this.missedBeats >= missedBeatsAllowed) return this.owner.onEvent('hearbeat timeout');
    this.missedBeats++;
    this.send({ t: 'beat' });
  };
}
