import type { PushBody, PushName } from '../src/net/protocol';
import type { PushToOthers } from './Hand';
import type { PlayerRecord } from './players/PlayerRecord';

/** One player's client, as far as the game knows it. */
export interface Client {
  userId?: number;
  readonly isOpen: boolean;
  /** When its line was opened, in ms since the server's start. */
  readonly since?: number;
  /** `onReceived` is called when the client has dealt with it; never, when the connection ends first. */
  push<P extends PushName>(name: P, body: PushBody<P>, onReceived?: () => void): void;
  /** Whether a new account may begin where this client is; there may have been too many. */
  mayBegin?(): boolean;
  /** The server's clock has jumped. */
  tellTime?(): void;
  /** A request of this client has kept all others waiting for so long, in ms. */
  heldUp?(ms: number): void;
  /** Ends the connection and says why. */
  kick(reason: string): void;
}

/** Parts of the record that the client's stores take whole, not merged. */
const wholeParts = ['shipData', 'heroSyncData', 'heroFettersData'] as const;

/** So many purchases wait for a client that doesn't say that it has heard of them. */
export const mostUnheard = 50;

/** A player who is online: the record as last saved, and the client that follows it. */
export class Seat {
  /** Numbers of the orders whose rewards this client was told of. */
  private readonly toldOrders = new Set<string>();

  constructor(
    readonly client: Client,
    public record: PlayerRecord,
  ) {}

  /** What a client begins with. */
  tellAll(): void {
    const { user, own, bag } = this.record;
    const guildData = user.guildId ? { guildId: user.guildId, level: own.guildLevel } : undefined;
    this.client.push('on_login_data', { userData: user, ...(guildData && { guildData }) });
    this.client.push('on_login_other_data', { bagData: asLists(bag) });
  }

  tellChanges(user?: Partial<PlayerRecord['user']>, bag?: Partial<PlayerRecord['bag']>): void {
    if (user) {
      for (const part of wholeParts) if (part in user) user[part] = this.record.user[part];
      this.client.push('on_user_change', user);
    }
    if (bag) this.client.push('on_bag_change', bag);
  }

  /** The rewards of purchases, each once; `onHeard` gets the order that the client knows of. */
  tellRecharges(onHeard: (orderNum: string) => void): void {
    for (const notice of this.record.own.recharges.slice(0, mostUnheard)) {
      const { orderNum } = notice;
      if (this.toldOrders.has(orderNum)) continue;
      this.toldOrders.add(orderNum);
      this.client.push('on_recharge', notice, () => onHeard(orderNum));
    }
  }
}

/** Who is online, each with one client. */
export class Seats {
  private readonly seats = new Map<number, Seat>();

  has(userId: number): boolean {
    return this.seats.has(userId);
  }

  get(userId: number): Seat | undefined {
    return this.seats.get(userId);
  }

  /** All players who are online, or those of one server. */
  online(gameId?: number): number[] {
    const seats = [...this.seats].filter(([, { record }]) => gameId === undefined || record.user.gameId === gameId);
    return seats.map(([userId]) => userId);
  }

  /** Whether the player has come back on a newer line: a login that arrives after that was held up on its way. */
  isLate({ since = 0 }: Client, userId: number): boolean {
    return since < (this.seats.get(userId)?.client.since ?? 0);
  }

  /** Whoever sat here before is sent away. */
  take(client: Client, record: PlayerRecord): Seat {
    const { userId } = record.user;
    const before = this.seats.get(userId)?.client;
    if (before && before !== client) {
      before.push('on_kick_user', {});
      before.kick('logged in elsewhere');
    }
    client.userId = userId;
    const seat = new Seat(client, record);
    this.seats.set(userId, seat);
    return seat;
  }

  /** The player who is away now; none when this client had no seat, or another one has taken it. */
  free(client: Client): number | undefined {
    const { userId } = client;
    client.userId = undefined;
    if (userId === undefined || this.seats.get(userId)?.client !== client) return undefined;
    this.seats.delete(userId);
    return userId;
  }

  /** What nobody hears isn't worked out. */
  tell({ userIds, name, bodyOf }: PushToOthers): void {
    const clients = [...userIds].flatMap((userId) => this.seats.get(userId)?.client ?? []);
    if (!clients.length) return;
    const body = bodyOf();
    for (const client of clients) client.push(name, body);
  }

  announce(gameId: number, list: PushBody<'on_announcement'>['list']): void {
    for (const { record, client } of this.seats.values()) {
      if (record.user.gameId === gameId) client.push('on_announcement', { list });
    }
  }

  tellTime(): void {
    for (const { client } of this.seats.values()) client.tellTime?.();
  }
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
