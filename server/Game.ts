import { isEqual } from 'es-toolkit';
import type { Calendar } from '../src/foundation/tools/Calendar';
import { FrameCode } from '../src/net/frames';
import {
  checkReply,
  type Message,
  type NetReply,
  type PushBody,
  type PushName,
  type RouteName,
} from '../src/net/protocol';
import { Code, Refusal, refuse } from './codes';
import type { Feature, Handler } from './feature';
import { newPlayer } from './newPlayer';
import { difference } from './players/difference';
import { Player, type Surroundings } from './players/Player';
import type { PlayerFiles } from './players/PlayerFiles';
import type { PlayerRecord } from './players/PlayerRecord';
import { isOpen, servers } from './servers';

/** One player's client, as far as the game knows it. */
export interface Client {
  userId?: number;
  readonly isOpen: boolean;
  /** `onReceived` is called when the client has dealt with it; never, when the connection ends first. */
  push<P extends PushName>(name: P, body: PushBody<P>, onReceived?: () => void): void;
  /** Ends the connection and says why. */
  kick(reason: string): void;
}

interface Seat {
  record: PlayerRecord;
  client: Client;
  /** Numbers of the orders whose rewards this client was told of. */
  toldOrders: Set<string>;
}

/** Parts of the record that the client's stores take whole, not merged. */
const wholeParts = ['shipData', 'heroSyncData', 'heroFettersData'] as const;

const longestAccount = 64;

/** The players who are online, and the requests that change them: for each player one at a time. */
export class Game implements Surroundings {
  private readonly seats = new Map<number, Seat>();
  /** The end of the last request of each player who has any running. */
  private readonly turns = new Map<number, Promise<void>>();

  constructor(
    readonly players: PlayerFiles,
    private readonly features: Feature,
    readonly calendar: Calendar,
    readonly now: () => number,
  ) {}

  knows(route: RouteName): boolean {
    return route in this.features || route === 'connector.entryHandler.login';
  }

  /** Answers a request through `reply`, after the changes that it caused were saved and sent. */
  async request<R extends RouteName>(
    client: Client,
    route: R,
    message: Message<R>,
    reply: (reply: NetReply) => void,
  ): Promise<void> {
    try {
      if (route === 'connector.entryHandler.login') await this.login(client, message as never, reply);
      else if (client.userId === undefined) reply({ code: FrameCode.notLoggedIn });
      else await this.play(client, client.userId, route, message, reply);
    } catch (error) {
      if (!(error instanceof Refusal)) console.error(`${route} failed:`, error);
      reply({ code: error instanceof Refusal ? error.code : FrameCode.failed });
    }
  }

  leave(client: Client): void {
    const { userId } = client;
    if (userId === undefined) return;
    client.userId = undefined;
    if (this.seats.get(userId)?.client === client) this.seats.delete(userId);
  }

  /** Ends when every request that has come in so far is answered. */
  async settled(): Promise<void> {
    await Promise.all(this.turns.values());
  }

  private async play<R extends RouteName>(
    client: Client,
    userId: number,
    route: R,
    message: Message<R>,
    reply: (reply: NetReply) => void,
  ): Promise<void> {
    await this.inTurn(userId, async () => {
      const seat = this.seats.get(userId);
      if (seat?.client !== client) return reply({ code: FrameCode.notLoggedIn });
      const player = new Player(seat.record, this);
      countDay(player);
      const handler = this.features[route] as unknown as Handler<R>;
      const answer = { code: FrameCode.ok, result: await handler(player, message) };
      const fault = checkReply(route, answer);
      if (fault) throw new Error(`the reply doesn't fit: ${fault}`);
      await this.save(seat, player);
      for (const { name, body } of player.pushes) client.push(name, body);
      reply(answer);
      this.tellRecharges(userId, seat);
      if (player.news.length) this.announce(player.user.gameId, player.news);
    });
  }

  private async save(seat: Seat, player: Player): Promise<void> {
    const { record } = player;
    const user = difference(seat.record.user, record.user);
    const bag = difference(seat.record.bag, record.bag);
    const isQuiet = isEqual(seat.record.notes, record.notes) && isEqual(seat.record.own, record.own);
    if (!user && !bag && isQuiet) return;
    await this.players.write(record);
    seat.record = record;
    if (user) {
      for (const part of wholeParts) if (part in user) user[part] = record.user[part];
      seat.client.push('on_user_change', user);
    }
    if (bag) seat.client.push('on_bag_change', bag);
  }

  private async login(
    client: Client,
    { uid, gameId: askedId }: Message<'connector.entryHandler.login'>,
    reply: (reply: NetReply) => void,
  ): Promise<void> {
    const gameId = Number(askedId);
    if (!uid.trim() || uid.length > longestAccount) throw refuse(Code.accountNotAllowed);
    const server = servers.find((one) => one.gameId === gameId);
    if (!server || !isOpen(server, this.now())) throw refuse(Code.serverClosed);

    const userId = this.players.userIdOf(uid, gameId);
    await this.inTurn(userId, async () => {
      const record = await this.visit(userId, uid, gameId);
      if (!client.isOpen) return;
      this.seat(client, record);
      client.push('on_login_data', { userData: record.user });
      client.push('on_login_other_data', { bagData: asLists(record.bag) });
      reply({ code: FrameCode.ok, result: {} });
      this.tellRecharges(userId, this.seats.get(userId)!);
    });
  }

  /** A purchase stays in the record until the client has heard of it, so that its rewards are always shown. */
  private tellRecharges(userId: number, { record, client, toldOrders }: Seat): void {
    for (const notice of record.own.recharges ?? []) {
      const { orderNum } = notice;
      if (toldOrders.has(orderNum)) continue;
      toldOrders.add(orderNum);
      client.push('on_recharge', notice, () => {
        this.forgetRecharge(userId, orderNum).catch((error) => console.error(`order ${orderNum} is kept:`, error));
      });
    }
  }

  private async forgetRecharge(userId: number, orderNum: string): Promise<void> {
    await this.inTurn(userId, async () => {
      const seat = this.seats.get(userId);
      const last = seat?.record ?? (await this.players.read(userId));
      if (!last) return;
      const recharges = last.own.recharges?.filter((notice) => notice.orderNum !== orderNum);
      const record = { ...last, own: { ...last.own, recharges } };
      await this.players.write(record);
      if (seat) seat.record = record;
    });
  }

  /** The player's record, with this visit noted in it. */
  private async visit(userId: number, uid: string, gameId: number): Promise<PlayerRecord> {
    const seat = this.seats.get(userId);
    const last = seat?.record ?? (await this.players.read(userId)) ?? newPlayer(userId, uid, gameId, this);
    const player = new Player(last, this);
    countDay(player);
    player.own.lastLogin = player.now;
    const { record } = player;
    await this.players.write(record);
    if (seat) seat.record = record;
    return record;
  }

  /** Only one client plays at a time: whoever sat here before is sent away. */
  private seat(client: Client, record: PlayerRecord): void {
    const { userId } = record.user;
    const before = this.seats.get(userId)?.client;
    if (before && before !== client) {
      before.push('on_kick_user', {});
      before.kick('logged in elsewhere');
    }
    if (client.userId !== userId) this.leave(client);
    client.userId = userId;
    this.seats.set(userId, { record, client, toldOrders: new Set() });
  }

  private announce(gameId: number, list: PushBody<'on_announcement'>['list']): void {
    for (const { record, client } of this.seats.values()) {
      if (record.user.gameId === gameId) client.push('on_announcement', { list });
    }
  }

  private inTurn(userId: number, work: () => Promise<void>): Promise<void> {
    const turn = (this.turns.get(userId) ?? Promise.resolve()).then(work);
    const end = turn
      .catch(() => {})
      .then(() => {
        if (this.turns.get(userId) === end) this.turns.delete(userId);
      });
    this.turns.set(userId, end);
    return turn;
  }
}

/** The first request of a game day begins it. */
function countDay({ user, own, calendar, now }: Player): void {
  const today = calendar.startOf('day', now);
  if (own.lastDay === today) return;
  own.lastDay = today;
  user.loginDayCount = (user.loginDayCount ?? 0) + 1;
  user.payEveryDayAmount = 0;
}

/** The bag as the login carries it. */
function asLists(bag: PlayerRecord['bag']): PushBody<'on_login_other_data'>['bagData'] {
  return {
    heroList: Object.values(bag.heroMap).map(({ wearEquipMap, wearChipMap, reformMap, ...hero }) => ({
      ...hero,
      wearEquipList: Object.values(wearEquipMap),
      wearChipList: Object.values(wearChipMap),
      reformList: Object.values(reformMap),
    })),
    equipList: Object.values(bag.equipMap),
    chipList: Object.values(bag.chipMap),
    pilotList: Object.values(bag.pilotMap),
    reinforceList: Object.values(bag.reinforceMap),
    propList: Object.values(bag.propMap),
    heroCountMap: bag.heroCountMap,
    heroBagNum: bag.heroBagNum,
  };
}
