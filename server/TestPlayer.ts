/*
 * Plays the client's side of the protocol over a real WebSocket and keeps each frame that arrives.
 * Waiting methods search that list and look again whenever a frame comes, while `user` and `bag`
 * are rebuilt from it at each reading. A push that fails `checkPush` is remembered and makes the
 * next answered request throw. `connect` has to finish its hello and welcome before `login` sends
 * a request.
 */
import { keyBy } from 'es-toolkit';
import WebSocket from 'ws';
import { mergeData } from '../src/data/mergeData';
import type { ClientFrame, ServerFrame } from '../src/net/connection/frames';
import {
  checkPush,
  type Message,
  type NetReply,
  type PushBody,
  type PushName,
  type Result,
  type RouteName,
  type UserInfo,
} from '../src/net/protocol';
import type { BagRecord } from './players/PlayerRecord';

/** A bare client for tests: one socket, and everything that came over it in order. */
export class TestPlayer {
  readonly frames: ServerFrame[] = [];
  readonly ended: Promise<{ code: number; reason: string }>;
  private lastId = 0;
  /** Of the first push that the real client would refuse. */
  private fault: string | undefined;
  private onFrame = () => {};

  private constructor(private readonly socket: WebSocket) {
    socket.on('message', (data) => {
      const frame: ServerFrame = JSON.parse(data.toString());
      this.frames.push(frame);
      // Once a fault is set, `??=` skips the check, so the first one is kept.
      this.fault ??= frame.t === 'push' ? checkPush(frame.name, frame.msg) : undefined;
      this.onFrame();
    });
    // An `error` event without a listener would be thrown by Node; the `close` that follows
    // settles `ended`.
    socket.on('error', () => {});
    this.ended = new Promise((resolve) => {
      socket.on('close', (code, reason) => resolve({ code, reason: reason.toString() }));
    });
  }

  static async connect(port: number, headers = {}): Promise<TestPlayer> {
    const player = new TestPlayer(new WebSocket(`ws://127.0.0.1:${port}`, { headers }));
    await new Promise((resolve) => player.socket.once('open', resolve));
    player.send({ t: 'hello', version: '1.0.0' });
    await player.next((frame) => frame.t === 'welcome');
    return player;
  }

  static async login(port: number, uid: string, gameId = 1): Promise<TestPlayer> {
    const player = await TestPlayer.connect(port);
    const { code } = await player.request('connector.entryHandler.login', { uid, gameId });
    if (code !== 200) throw new Error(`login of ${uid} refused with ${code}`);
    return player;
  }

  /**
   * A refusal comes back as a reply with its code and doesn't throw; only a push that broke the
   * protocol or a lost connection does.
   */
  async request<R extends RouteName>(route: R, msg: Message<R>): Promise<NetReply<Result<R>>> {
    const id = this.ask(route, msg);
    const frame = await this.next((one) => one.t === 'reply' && one.id === id);
    if (this.fault) throw new Error(`a push doesn't fit the protocol: ${this.fault}`);
    return (frame as { reply: NetReply<Result<R>> }).reply;
  }

  /** Sends a request without waiting for its answer. */
  ask(route: string, msg: unknown): number {
    // Ids count up from 1, so replies find their requests even when several are under way.
    this.send({ t: 'request', id: ++this.lastId, route, msg, key: 'test' });
    return this.lastId;
  }

  send(frame: ClientFrame): void {
    this.sendText(JSON.stringify(frame));
  }

  sendText(text: string): void {
    this.socket.send(text);
  }

  pushes<P extends PushName>(name: P): PushBody<P>[] {
    return this.frames.flatMap((frame) =>
      frame.t === 'push' && frame.name === name ? [frame.msg as PushBody<P>] : [],
    );
  }

  /**
   * Looks from the first frame on: a push that came earlier answers at once, and a second call for
   * the same name gets the same push again.
   */
  push<P extends PushName>(name: P): Promise<PushBody<P>> {
    return this.next((frame) => frame.t === 'push' && frame.name === name).then(
      (frame) => (frame as { msg: PushBody<P> }).msg,
    );
  }

  /** The player's record as a client holds it: what came with the login, with every change merged in. */
  get user(): UserInfo {
    const user = {} as UserInfo;
    for (const frame of this.frames) {
      if (frame.t !== 'push') continue;
      if (frame.name === 'on_login_data') mergeData(user, (frame.msg as { userData: object }).userData);
      if (frame.name === 'on_user_change') mergeData(user, frame.msg as object);
    }
    return user;
  }

  /** The same of what the player owns. */
  get bag(): BagRecord {
    const bag = {} as BagRecord;
    for (const frame of this.frames) {
      if (frame.t !== 'push') continue;
      // A login replaces whole maps, a later change is merged into them; so the order of the
      // frames matters.
      if (frame.name === 'on_login_other_data') Object.assign(bag, asMaps(frame.msg as { bagData: BagLists }));
      if (frame.name === 'on_bag_change') mergeData(bag, frame.msg as object);
    }
    return bag;
  }

  countOf(itemId: number): number {
    return this.bag.propMap[itemId]?.num ?? 0;
  }

  cut(): void {
    // Drops the line without a closing handshake, so `ended` reports code 1006.
    this.socket.terminate();
  }

  private next(fits: (frame: ServerFrame) => boolean): Promise<ServerFrame> {
    return new Promise((resolve, reject) => {
      const look = () => {
        const frame = this.frames.find(fits);
        if (frame) resolve(frame);
      };
      // Waiters form a chain: each calls the one before it, so that several can wait at the same
      // time.
      const before = this.onFrame;
      this.onFrame = () => {
        before();
        look();
      };
      void this.ended.then(() => reject(new Error('the connection ended first')));
      // This runs before the rejection above can, so a frame that is already here is found even
      // after the connection has ended.
      look();
    });
  }
}

type BagLists = Record<'propList' | 'heroList' | 'equipList', { id: number; idAlias: string }[]>;

/**
 * The login brings lists, but changes come as maps. A prop `{ id: 7, num: 3 }` becomes
 * `propMap[7]`, and `countOf(7)` gives 3. Heroes and equipment go by `idAlias`; whatever is in
 * `rest` stays as it came.
 */
const asMaps = ({ bagData: { propList, heroList, equipList, ...rest } }: { bagData: BagLists }) => ({
  ...rest,
  propMap: keyBy(propList, ({ id }) => id),
  heroMap: keyBy(heroList, ({ idAlias }) => idAlias),
  equipMap: keyBy(equipList, ({ idAlias }) => idAlias),
});
