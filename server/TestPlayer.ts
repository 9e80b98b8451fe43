import WebSocket from 'ws';
import type { ClientFrame, ServerFrame } from '../src/net/frames';
import type { Message, NetReply, PushBody, PushName, Result, RouteName } from '../src/net/protocol';

/** A bare client for tests: one socket, and everything that came over it in order. */
export class TestPlayer {
  readonly frames: ServerFrame[] = [];
  readonly ended: Promise<{ code: number; reason: string }>;
  private lastId = 0;
  private onFrame = () => {};

  private constructor(private readonly socket: WebSocket) {
    socket.on('message', (data) => {
      this.frames.push(JSON.parse(data.toString()));
      this.onFrame();
    });
    socket.on('error', () => {});
    this.ended = new Promise((resolve) => {
      socket.on('close', (code, reason) => resolve({ code, reason: reason.toString() }));
    });
  }

  static async connect(port: number): Promise<TestPlayer> {
    const player = new TestPlayer(new WebSocket(`ws://127.0.0.1:${port}`));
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

  async request<R extends RouteName>(route: R, msg: Message<R>): Promise<NetReply<Result<R>>> {
    const id = this.ask(route, msg);
    const frame = await this.next((one) => one.t === 'reply' && one.id === id);
    return (frame as { reply: NetReply<Result<R>> }).reply;
  }

  /** Sends a request without waiting for its answer. */
  ask(route: string, msg: unknown): number {
    this.send({ t: 'request', id: ++this.lastId, route, msg });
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

  push<P extends PushName>(name: P): Promise<PushBody<P>> {
    return this.next((frame) => frame.t === 'push' && frame.name === name).then(
      (frame) => (frame as { msg: PushBody<P> }).msg,
    );
  }

  cut(): void {
    this.socket.terminate();
  }

  private next(fits: (frame: ServerFrame) => boolean): Promise<ServerFrame> {
    return new Promise((resolve, reject) => {
      const look = () => {
        const frame = this.frames.find(fits);
        if (frame) resolve(frame);
      };
      const before = this.onFrame;
      this.onFrame = () => {
        before();
        look();
      };
      void this.ended.then(() => reject(new Error('the connection ended first')));
      look();
    });
  }
}
