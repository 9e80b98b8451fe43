/*
 * Sends what a player does about the guild to the server and hands the answer to a callback.
 * Questions go through `read` or `lookUp`, changes through `change`, and only the boss fight lets
 * the caller hear of a refusal. Replies to `read` and `change` are wrapped with code 200, while
 * some methods unpack them again and pass on just the list or the rewards. Founding and joining
 * are tracked after the server has agreed, leaving before it is asked.
 */
import { AppMain } from '../foundation/AppMain';
import { askServer, type Heard, type Refused } from '../net/askServer';
import { lookUp } from '../net/lookUp';
import type { ItemEntry, Message, Result, RouteName } from '../net/protocol';
import { requestOnce } from '../net/requestOnce';
import { TASDKManager } from '../sdk/TASDKManager';
import type { GuildBrief, GuildFace, GuildPosition } from './GuildRecord';

type BossStart = 'game.guildBossHandler.battleStart';
type BossEnd = 'game.guildBossHandler.battleEnd';
type Done<R extends RouteName> = (reply: { code: number; result: Result<R> }) => void;

/**
 * `done` gets code 200 in each case, as it is only handed results. No handler for a refusal goes
 * along, so a caller can't learn of one from the code.
 */
const read = <R extends RouteName>(route: R, message: Message<R>, done?: Done<R>): void =>
  lookUp(route, message, (result) => done?.({ code: 200, result }));

/** Changes something; the stores have it before `done` runs. */
const change = <R extends RouteName>(route: R, message: Message<R>, done?: Done<R>): void =>
  requestOnce(route, message, (result) => done?.({ code: 200, result }));

/**
 * A function, because the id changes with founding, joining and leaving. Without a guild it is 0.
 */
const guild = () => ({ guild_id: AppMain.Invoke.userData.getUserInfo().guildId ?? 0 });

/** What players do about their guild. */
export class guildHelper {
  static getList(name: string, done: (list: GuildBrief[], servers: number[]) => void): void {
    lookUp('game.guildHandler.getList', { name }, ({ list, servers }) => done(list, servers));
  }

  static createGuild(message: Message<'game.guildHandler.create'>, done?: Done<'game.guildHandler.create'>): void {
    change('game.guildHandler.create', message, (reply) => {
      // The stores are up to date by now, so `guild()` already names the new guild. Tracking goes
      // first, before `done` can change anything.
      TASDKManager.Ta_track_create_guild(guild());
      done?.(reply);
    });
  }

  static setGuild(message: Message<'game.guildHandler.setGuild'>, done?: Done<'game.guildHandler.setGuild'>): void {
    change('game.guildHandler.setGuild', message, done);
  }

  /** Where everybody is welcome the player belongs to the guild when `done` runs. */
  static applyGuild(message: Message<'game.guildHandler.apply'>, done?: Done<'game.guildHandler.apply'>): void {
    change('game.guildHandler.apply', message, (reply) => {
      // Must wait for the reply: before it the player has no guild that could be reported.
      guildHelper.reportJoining();
      done?.(reply);
    });
  }

  static quickJoin(done: () => void): void {
    change('game.guildHandler.quickJoin', {}, () => {
      guildHelper.reportJoining();
      done();
    });
  }

  private static reportJoining(): void {
    // An application that still awaits an answer leaves the id at 0, and then nothing is tracked.
    if (guild().guild_id) TASDKManager.Ta_track_add_guild(guild());
  }

  /** The members of any guild. */
  static getGuildUserList(
    message: Message<'game.guildHandler.getUserList'>,
    _isOther: boolean,
    done: Done<'game.guildHandler.getUserList'>,
  ): void {
    read('game.guildHandler.getUserList', message, done);
  }

  static getGuildLog(message: Message<'game.guildHandler.getLog'>, done: Done<'game.guildHandler.getLog'>): void {
    read('game.guildHandler.getLog', message, done);
  }

  /** The store holds the fresh record when `done` runs. */
  static getMyGuildMsg(message: object = {}, done?: Done<'game.guildHandler.getMyGuild'>): void {
    read('game.guildHandler.getMyGuild', message, done);
  }

  /** After a login. From then on the client counts its red dots itself. */
  static loadGuild(): void {
    const { userData, serverRedData } = AppMain.Invoke;
    // Set for players without a guild too, so the client also counts the dots of a guild they join
    // later on.
    serverRedData.getCTakeoverSRedMap().guildRedMap = true;
    // Without a guild there is no record to fetch. Nobody waits for this one; the store simply has
    // it once it comes.
    if (userData.getUserInfo().guildId) guildHelper.getMyGuildMsg();
  }

  static getApplyList(done: (list: GuildFace[]) => void): void {
    lookUp('game.guildHandler.getApplyList', {}, ({ list }) => done(list));
  }

  /**
   * 1 takes the applicant in, 0 turns the application down.
   */
  static answerApply(userId: number, accept: 0 | 1, done: () => void): void {
    change('game.guildHandler.answerApply', { userId, accept }, done);
  }

  static setPosition(userId: number, position: GuildPosition): void {
    change('game.guildHandler.setPosition', { userId, position });
  }

  static kick(userId: number): void {
    change('game.guildHandler.kick', { userId });
  }

  /** Backs the impeachment of the leader. */
  static kickPresiden(message: object, done?: Done<'game.guildHandler.kickPresident'>): void {
    change('game.guildHandler.kickPresident', message, done);
  }

  // ---- the fight with the guild's boss

  static battleStart(message: Message<BossStart>, ok: Heard<BossStart>, fail: Refused<BossStart>): void {
    // Goes to `askServer` directly, since a fight needs to know of a refusal as well. The answer
    // reaches `ok` without the wrapping that `change` adds.
    askServer('game.guildBossHandler.battleStart', message, ok, fail);
  }

  static battleEnd(message: Message<BossEnd>, ok: Heard<BossEnd>, fail: Refused<BossEnd>): void {
    askServer('game.guildBossHandler.battleEnd', message, ok, fail);
  }

  // ---- council, interior and gifts

  static donate(done: (rewards: ItemEntry[]) => void): void {
    // Unpacks the reply, so the caller gets only the rewards to show. The stores already hold the
    // effect of the donation at that point.
    change('game.guildBuildHandler.donate', {}, ({ result }) => done(result.rewards));
  }

  static receiveBox(id: number, done: (rewards: ItemEntry[]) => void): void {
    change('game.guildBuildHandler.receiveBox', { id }, ({ result }) => done(result.rewards));
  }

  /** The errands of the day are known when `done` runs. */
  static enterInterior(message: object, done?: Done<'game.guildInteriorHandler.enter'>): void {
    read('game.guildInteriorHandler.enter', message, done);
  }

  static dispatch(key: number, heroIds: string[], done: () => void): void {
    change('game.guildInteriorHandler.dispatch', { key, heroIds }, done);
  }

  static receiveErrands(done: (rewards: ItemEntry[]) => void): void {
    change('game.guildInteriorHandler.receive', {}, ({ result }) => done(result.rewards));
  }

  static raiseInterior(done: () => void): void {
    change('game.guildInteriorHandler.upLevel', {}, done);
  }

  static handOutGift(id: number, words: string, done: () => void): void {
    change('game.guildGiftHandler.handOut', { id, words }, done);
  }

  static receiveGift(number: number, done: (rewards: ItemEntry[]) => void): void {
    change('game.guildGiftHandler.receive', { number }, ({ result }) => done(result.rewards));
  }

  static leave(): void {
    // Tracked before the request, while the player's data still names the guild that is being
    // left; afterwards the id could be 0.
    TASDKManager.Ta_track_leave_guild(guild());
    change('game.guildHandler.leave', {});
  }

  static dissolve(): void {
    change('game.guildHandler.dissolve', {});
  }
}
