import { minBy } from 'es-toolkit';
import * as v from 'valibot';
import { isAlike } from '../src/data/plainData';
import { type Calendar, day, hour } from '../src/foundation/tools/Calendar';
import { FrameCode } from '../src/net/connection/frames';
import { checkReply, type Message, type NetReply, type RouteName, type ServerRow } from '../src/net/protocol';
import { Agenda } from './Agenda';
import type { Random } from './battle/Random';
import type { Replays } from './battle/Replays';
import { isCaptain } from './captains/Captain';
import { Captains } from './captains/Captains';
import { Code, Refusal, refuse } from './codes';
import type { Feature, Handler } from './feature';
import { followers, lastFollowers } from './followers';
import { type Briefs, Hand, type Surroundings } from './Hand';
import { Luck } from './Luck';
import { newPlayer } from './newPlayer';
import { bringOwed } from './owed';
import type { Brief } from './players/brief';
import { difference, keepAlike } from './players/difference';
import { hasTraded, keepAnswer } from './players/lastAnswers';
import { Player } from './players/Player';
import type { PlayerRecord } from './players/PlayerRecord';
import { inTime, Turns } from './players/Turns';
import { beginDay, isNewDay } from './rules/gameDay';
import { type Client, type Seat, Seats } from './Seats';
import { isOpen, serversSince } from './servers';
import { givenNumbers, type SharedRecords, sharedKind } from './store/SharedRecords';
import type { Change } from './store/Vault';
import type { World } from './World';

const longestAccount = 64;

/** How far the server's time was moved on, in ms. */
const passedTime = sharedKind('passedTime', v.looseObject({ ms: v.number() }), () => ({ ms: 0 }));
interface Founding {
  /** When the first player could come. */
  at: number;
  /** Minutes that the server's clock is ahead of UTC, ever since: summer time would begin each day and season anew. */
  utcOffset?: number;
}
const founding = sharedKind<Founding>('founding', v.looseObject({ at: v.number() }), () => ({ at: 0 }));
const only = 'server';
/** Among the given numbers. */
const userIds = 'player';

/** Nothing for a server that has never run. */
export const utcOffsetOf = ({ shared }: World): number | undefined => shared.look(founding, only)?.utcOffset;

/** The players who are online, and the requests that change them: for each player one at a time. */
export class Game implements Surroundings {
  private readonly seats = new Seats();
  private readonly turns = new Turns();
  readonly captains: Captains;
  private readonly agenda = new Agenda(this, (work) => this.act(work));
  /** Deeds that were due by then have been brought, or wait for the next login. */
  private lookedAt = -1;
  /** Routes that traded without a key: the log tells of each once, however often a client asks. */
  private readonly keyless = new Set<RouteName>();

  constructor(
    private readonly world: World,
    private readonly features: Feature,
    readonly calendar: Calendar,
    private readonly clock: () => number,
    readonly random: Random = new Luck(),
  ) {
    this.captains = new Captains(this, world.players.servers);
    world.players.goOnAfter(this.shared.look(givenNumbers, userIds)!.last);
  }

  // ---- time

  now(): number {
    return this.clock() + this.shared.look(passedTime, only)!.ms;
  }

  /** Called once a second: whatever is due happens now. */
  async wake(): Promise<void> {
    if (this.shared.look(founding, only)!.utcOffset === undefined) await this.found();
    await this.agenda.catchUp();
    const now = this.now();
    for (const userId of this.world.deeds.receivers(this.lookedAt, now)) this.bringDeeds(userId);
    if (hourOf(now) !== hourOf(this.lookedAt)) this.forgetPassersBy(now);
    this.lookedAt = now;
    for (const userId of this.seats.online()) this.greetDay(userId);
    this.captains.lookAhead();
  }

  private async found(): Promise<void> {
    // When the note of it is lost, the first of the players tells.
    const first = minBy([...this.world.players.records.values()], ({ user }) => user.createTime ?? this.now());
    const note = async ({ shared, now }: Hand) => {
      const day = await shared.open(founding, only);
      day.at ||= hourOf(first?.user.createTime ?? now);
      day.utcOffset = this.calendar.utcOffset;
    };
    await this.act(note).catch((error) => console.error('the day of the founding is lost:', error));
  }

  /** Who has neither chosen a name within a day nor risen won't come back: strangers leave thousands of such accounts. */
  private forgetPassersBy(now: number): void {
    for (const { userId, hasRole, level, lastSeen } of this.world.players.briefs.values()) {
      if (hasRole || level > 1 || now - lastSeen < day) continue;
      const forget = async () => {
        if (!this.seats.has(userId)) await this.world.forget(userId);
      };
      this.turns.take(userId, forget).catch((error) => console.error(`player ${userId} isn't forgotten:`, error));
    }
  }

  /** Whoever is online at the refresh hour has the new day at once. */
  private greetDay(userId: number): void {
    const record = this.seats.get(userId)?.record;
    if (!record || !this.isNewDay(record)) return;
    void this.turns.take(userId, async () => {
      const seat = this.seats.get(userId);
      if (seat) await this.upToDate(seat.record);
    });
  }

  async passTime(ms: number): Promise<void> {
    await this.act(async ({ shared }) => {
      (await shared.open(passedTime, only)).ms += ms;
    });
    this.seats.tellTime();
    await this.wake();
  }

  // ---- what features see

  get servers(): readonly ServerRow[] {
    return serversSince(this.shared.look(founding, only)!.at || hourOf(this.now()));
  }

  readonly briefs: Briefs = {
    has: (userId) => this.briefs.get(userId) !== undefined,
    get: (userId) => {
      const brief = this.world.players.briefs.get(userId) ?? this.captains.briefOf(userId);
      return brief && this.withoutOldTitle(brief);
    },
    values: () => [...this.world.players.briefs.values(), ...this.captains.briefs()].map(this.withoutOldTitle),
  };

  /** One that is over stays in the record of whoever stays away. */
  private readonly withoutOldTitle = (brief: Brief): Brief =>
    brief.titleEnd && brief.titleEnd <= this.now() ? { ...brief, title: 0 } : brief;

  get shared(): SharedRecords {
    return this.world.shared;
  }

  get replays(): Replays {
    return this.world.replays;
  }

  /** What everybody may know of an account's role. */
  find(uid: string, gameId: number): Brief | undefined {
    return this.world.players.find(uid, gameId);
  }

  isGone(userId: number): boolean {
    return !isCaptain(userId) && !this.world.players.has(userId);
  }

  isOnline(userId: number): boolean {
    return this.seats.has(userId) || (this.captains.find(userId)?.isOnline(this.now()) ?? false);
  }

  playersOnline(gameId?: number): number[] {
    return this.seats.online(gameId);
  }

  async recordOf(userId: number): Promise<PlayerRecord | undefined> {
    return this.seats.get(userId)?.record ?? this.captains.recordOf(userId) ?? this.world.players.records.get(userId);
  }

  // ---- requests

  knows(route: RouteName): boolean {
    return route in this.features || route === 'connector.entryHandler.login';
  }

  /**
   * Answers a request through `reply`, after the changes that it caused were saved and sent. By its `key` the client finds
   * the answer again if that is lost with the line.
   */
  async request<R extends RouteName>(
    client: Client,
    route: R,
    message: Message<R>,
    reply: (reply: NetReply) => void,
    key?: string,
  ): Promise<void> {
    try {
      if (route === 'connector.entryHandler.login') await this.login(client, message as never, reply);
      else if (client.userId === undefined) reply({ code: FrameCode.notLoggedIn });
      else await this.play(client, client.userId, route, message, reply, key);
    } catch (error) {
      if (!(error instanceof Refusal)) console.error(`${route} failed:`, error);
      reply({ code: error instanceof Refusal ? error.code : FrameCode.failed });
    }
  }

  leave(client: Client): void {
    const userId = this.seats.free(client);
    if (userId === undefined) return;
    const at = this.now();
    this.turns
      .take(userId, () => this.noteLeaving(userId, at))
      .catch((error) => console.error(`when player ${userId} left isn't noted:`, error));
  }

  /** Others read how long somebody is away. */
  private async noteLeaving(userId: number, at: number): Promise<void> {
    const record = this.seats.has(userId) ? undefined : await this.recordOf(userId);
    if (!record) return;
    await this.note(record, ({ own }) => {
      own.lastSeen = at;
    });
  }

  /** Ends when every request that has come in so far is answered. */
  async settled(): Promise<void> {
    await this.agenda.settled();
    await this.turns.settled();
  }

  private async play<R extends RouteName>(
    client: Client,
    userId: number,
    route: R,
    message: Message<R>,
    reply: (reply: NetReply) => void,
    key?: string,
  ): Promise<void> {
    const work = async () => {
      const seat = this.seats.get(userId);
      if (seat?.client !== client) return reply({ code: FrameCode.notLoggedIn });
      const handler = this.features[route] as unknown as Handler<R>;
      let answer: NetReply = { code: FrameCode.ok };
      const before = await this.upToDate(seat.record);
      const after = await this.change(before, async (player) => {
        answer = { code: FrameCode.ok, result: await handler(player, message) };
        const fault = checkReply(route, answer);
        if (fault) throw new Error(`the reply doesn't fit: ${fault}`);
        if (key) keepAnswer(player, route, key, answer.result);
      });
      if (!key && !this.keyless.has(route) && hasTraded(before, after)) {
        this.keyless.add(route);
        console.error(`${route} takes or gives: requestOnce has to send it`);
      }
      reply(answer);
      this.tellRecharges(userId, seat);
    };
    await this.turns.take(userId, work, (ms) => client.heldUp?.(ms));
  }

  /**
   * Lets `work` change a player, in that player's turn. Everything that it changed is saved together, or nothing when it
   * throws; then the clients concerned are told. Returns the player's new state.
   */
  private async change(
    last: PlayerRecord,
    work: (player: Player) => void | Promise<void>,
    alsoSaved: Change[] = [],
  ): Promise<PlayerRecord> {
    const player = new Player(last, this);
    try {
      await inTime(work(player));
      await player.hearCaptains();
      for (const follow of followers) follow(player);
      const { record } = player;
      keepAlike(last, record);
      for (const follow of lastFollowers) follow(player, record);
      const user = difference(last.user, record.user);
      const bag = difference(last.bag, record.bag);
      await this.world.save(player, isAlike(last, record) ? undefined : record, alsoSaved);
      const seat = this.seats.get(record.user.userId);
      if (seat) {
        seat.record = record;
        seat.tellChanges(user, bag);
        for (const { name, body } of player.pushes) seat.client.push(name, body);
      }
      if (player.news.length) this.seats.announce(player.user.gameId, player.news);
      this.tellWorld(player);
      return record;
    } catch (error) {
      await player.shared.seenIsSaved();
      throw error;
    } finally {
      player.shared.close();
    }
  }

  /** The server itself changes the game, in nobody's turn. */
  private async act(work: (hand: Hand) => Promise<void>): Promise<void> {
    const hand = new Hand(this);
    try {
      await work(hand);
      await hand.hearCaptains();
      await this.world.save(hand);
      this.tellWorld(hand);
    } finally {
      hand.shared.close();
    }
  }

  private tellWorld({ pushesToOthers, deeds, now }: Hand): void {
    for (const push of pushesToOthers) this.seats.tell(push);
    for (const userId of new Set(deeds.flatMap(({ userId, at = 0 }) => (at <= now ? userId : [])))) {
      this.bringDeeds(userId);
    }
  }

  // ---- what others have done to a player

  private bringDeeds(userId: number): void {
    this.turns
      .take(userId, async () => {
        const record = await this.recordOf(userId);
        if (record) await this.takeDeeds(record);
      })
      .catch((error) => console.error(`the deeds for player ${userId} wait:`, error));
  }

  /** What fails is tried again when the player logs in. */
  private async takeDeeds(record: PlayerRecord): Promise<PlayerRecord> {
    const { deeds } = this.world;
    for (const file of deeds.waitingFor(record.user.userId, this.now())) {
      const work = (player: Player) => deeds.carryOut(file, player);
      record = await this.change(record, work, [deeds.done(file)]).catch((error) => {
        console.error(`${file} waits for player ${record.user.userId}:`, error);
        return record;
      });
    }
    return record;
  }

  // ---- login

  private async login(
    client: Client,
    { uid, gameId: askedId }: Message<'connector.entryHandler.login'>,
    reply: (reply: NetReply) => void,
  ): Promise<void> {
    const gameId = Number(askedId);
    if (!uid.trim() || uid.length > longestAccount) throw refuse(Code.accountNotAllowed);
    const server = this.servers.find((one) => one.gameId === gameId);
    if (!server || !isOpen(server, this.now())) throw refuse(Code.serverClosed);

    const { players } = this.world;
    if (!players.knows(uid, gameId) && client.mayBegin?.() === false) throw refuse(Code.tooFast);
    const userId = players.userIdOf(uid, gameId);
    await this.turns.take(userId, async () => {
      // Forgotten a moment ago, the account begins anew.
      if (players.userIdOf(uid, gameId) !== userId) return this.login(client, { uid, gameId }, reply);
      let record = await this.takeDeeds(await this.visit(userId, uid, gameId));
      if (!record.own.hasOwed) record = await this.note(record, bringOwed);
      if (!client.isOpen) return;
      if (this.seats.isLate(client, userId)) return client.kick('back on a newer line');
      if (client.userId !== userId) this.leave(client);
      const seat = this.seats.take(client, record);
      seat.tellAll();
      reply({ code: FrameCode.ok, result: {} });
      this.tellRecharges(userId, seat);
    });
  }

  /** On a full disk a known player can still look around: what only notes that they came isn't worth a refusal. */
  private async note(record: PlayerRecord, work: (player: Player) => void): Promise<PlayerRecord> {
    return this.change(record, work).catch((error) => {
      console.error(`the visit of player ${record.user.userId} isn't noted:`, error);
      return record;
    });
  }

  /** The player's record with the day begun that it is now. */
  private async upToDate(record: PlayerRecord): Promise<PlayerRecord> {
    return this.isNewDay(record) ? this.note(record, beginDay) : record;
  }

  private isNewDay({ own }: PlayerRecord): boolean {
    return isNewDay({ own, calendar: this.calendar, now: this.now() });
  }

  /** The player's record, with this visit noted in it. */
  private async visit(userId: number, uid: string, gameId: number): Promise<PlayerRecord> {
    const known = await this.recordOf(userId);
    const arrive = (player: Player) => {
      if (isNewDay(player)) beginDay(player);
      player.own.lastLogin = player.now;
    };
    if (known) return this.note(known, arrive);
    return this.change(newPlayer(userId, uid, gameId, this), async (player) => {
      arrive(player);
      const numbers = await player.shared.open(givenNumbers, userIds);
      numbers.last = Math.max(numbers.last, userId);
    });
  }

  // ---- purchases

  /** A purchase stays in the record until the client has heard of it, so that its rewards are always shown. */
  private tellRecharges(userId: number, seat: Seat): void {
    seat.tellRecharges((orderNum) => {
      this.forgetRecharge(userId, orderNum).catch((error) => console.error(`order ${orderNum} is kept:`, error));
    });
  }

  private forgetRecharge(userId: number, orderNum: string): Promise<void> {
    return this.turns.take(userId, async () => {
      const record = await this.recordOf(userId);
      if (!record) return;
      await this.change(record, ({ own }) => {
        own.recharges = own.recharges.filter((notice) => notice.orderNum !== orderNum);
      });
    });
  }
}

const hourOf = (time: number) => time - (time % hour);
