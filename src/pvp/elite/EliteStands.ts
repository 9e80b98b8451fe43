/*
 * Keeps the server's last word on the tournament lobby and on the watched match, and sends the
 * player's requests. Replies replace the two static records, while pushed news is merged into them
 * and then announced through one event that carries the name of the news. The listeners are
 * registered by the first lobby request or the first entry into the channel. Dates and stages by
 * the tables come from the calendar that the class extends.
 */
import { omitBy, pick } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { askServer, type Heard, type Refused } from '../../net/askServer';
import type { EliteLobby, EliteSupport, Message, RouteName } from '../../net/protocol';
import { requestOnce } from '../../net/requestOnce';
import { RankListType } from '../../rank/RankListType';
import { TASDKManager } from '../../sdk/TASDKManager';
import { EliteCalendar } from './EliteCalendar';
import { RoundPhase } from './RoundPhase';

/**
 * These lists name the fields that each kind of news may change; anything else in a message is
 * left out of the records.
 */
const stage = ['status', 'round', 'wave', 'endTime'] as const;
const fighters = ['userA', 'userB', 'userABattleData', 'userBBattleData'] as const;
const result = ['battleUuid', 'winTeamId'] as const;
const support = ['coin', 'betCoin', 'supportANum', 'supportBNum', 'supportUserId', 'oddsA', 'oddsB'] as const;
const placesOnShow = 3;

/**
 * Drops fields that are undefined, so that merging partial news doesn't wipe values already held.
 * Null and 0 are kept and do overwrite.
 */
const known = <Entry extends object>(entry: Entry) => omitBy(entry, (value) => value === undefined) as Partial<Entry>;
/**
 * True for null and undefined, and also for an object or array without entries.
 */
const isEmpty = (value: unknown) => !value || !Object.keys(value).length;

type Lobby = 'game.pveEliteHandler.lobbyInfo';
type GussInfo = 'game.pveEliteHandler.gussInfo';
type Enter = 'game.pveEliteHandler.enterChannel';
type Guss = 'game.pveEliteHandler.guss';
type Chat = 'game.pveEliteHandler.chat';
type Ranks = 'game.rankHandler.getRankList';
type Click = 'game.rankHandler.rankClick';
type Detail = 'game.currencyHandler.getBattleDataHeroDetail';

/** A request that needs no message. */
const asking =
  <R extends RouteName>(route: R) =>
  (ok?: Heard<R>, fail?: Refused<R>): void =>
    askServer(route, {} as Message<R>, ok, fail);

/** The tournament as it runs: what the server tells of it, and what the player does in the stands. */
export class EliteStands extends EliteCalendar {
  /**
   * Both records are static, so all screens share them; each is null until its first reply.
   */
  private static lobbyInfo: EliteLobby | null = null;
  private static gussInfo: EliteSupport | null = null;
  private static bAddEvents = false;

  static getLobbyInfo(): EliteLobby | null {
    return EliteStands.lobbyInfo;
  }

  /** The match that the player watches. */
  static getGussInfo(): EliteSupport | null {
    return EliteStands.gussInfo;
  }

  static getGussCoin(): number {
    return EliteStands.gussInfo?.coin ?? 0;
  }

  static getGussBetCoin(): number {
    return EliteStands.gussInfo?.betCoin ?? 0;
  }

  /** Whether somebody can be supported now. */
  static isBetting(): boolean {
    // Without a watched match the status is undefined, and without an end time the end is 0;
    // either way nobody can be supported.
    const { status, endTime = 0 } = EliteStands.gussInfo ?? {};
    return status === RoundPhase.preparation && AppMain.Invoke.userData.getServerTime() < endTime;
  }

  // ---- requests

  static requestLobbyInfo(ok?: Heard<Lobby>, fail?: Refused<Lobby>): void {
    // Registered before the request goes out, so later news of the stage finds its listeners.
    EliteStands.addEvents();
    const take: Heard<Lobby> = (reply) => {
      // Stored before the caller is told, so that ok can already read the new lobby through
      // getLobbyInfo.
      EliteStands.lobbyInfo = reply.result;
      ok?.(reply);
    };
    askServer('game.pveEliteHandler.lobbyInfo', {}, take, fail);
  }

  /**
   * Registers no listeners itself: the match stays up to date only once requestLobbyInfo or
   * enterChannel has been called.
   */
  static requestGussInfo(ok?: Heard<GussInfo>, fail?: Refused<GussInfo>): void {
    const take: Heard<GussInfo> = (reply) => {
      EliteStands.gussInfo = reply.result;
      ok?.(reply);
    };
    askServer('game.pveEliteHandler.gussInfo', {}, take, fail);
  }

  /**
   * These four only pass the reply to the caller; nothing of it is kept here.
   */
  static readonly requestMatchList = asking('game.pveEliteHandler.selfMatchList');
  static readonly requestMatchGroupList = asking('game.pveEliteHandler.matchGroupList');
  static readonly requestLastMatchResult = asking('game.pveEliteHandler.getLastMatchResult');
  static readonly exitChannel = asking('game.pveEliteHandler.exitChannel');

  static enterChannel(ok?: Heard<Enter>, fail?: Refused<Enter>): void {
    EliteStands.addEvents();
    askServer('game.pveEliteHandler.enterChannel', {}, ok, fail);
  }

  static guss(message: Message<Guss>, ok?: Heard<Guss>, fail?: Refused<Guss>): void {
    // Runs on success only, so a refused bet is not tracked. The first argument is skipped because
    // callers expect the whole reply.
    const take = (_: unknown, reply: Parameters<Heard<Guss>>[0]) => {
      TASDKManager.Ta_track_pvp_elite_guss({ gussUserId: message.gussUserId, bet: message.bet });
      ok?.(reply);
    };
    requestOnce('game.pveEliteHandler.guss', message, take, fail);
  }

  static requestChat(content: string, ok?: Heard<Chat>, fail?: Refused<Chat>): void {
    requestOnce('game.pveEliteHandler.chat', { content }, (_, reply) => ok?.(reply), fail);
  }

  /** The best three of the last tournament, the first one first. */
  static requestRank123(ok?: Heard<Ranks>, fail?: Refused<Ranks>): void {
    const take: Heard<Ranks> = (reply) => {
      // Sorts the reply's own list in place before ok sees it; a reply without a result is passed
      // on as it is.
      reply.result?.rankList.sort((a, b) => a.rank - b.rank);
      ok?.(reply);
    };
    askServer('game.rankHandler.getRankList', { type: RankListType.elite, count: placesOnShow }, take, fail);
  }

  static requestRankClick(userId: number | string, ok?: Heard<Click>, fail?: Refused<Click>): void {
    const message = { type: RankListType.elite, userId };
    requestOnce('game.rankHandler.rankClick', message, (_, reply) => ok?.(reply), fail, { isQuiet: true });
  }

  static getBattleDataHeroDetail(message: Message<Detail>, ok?: Heard<Detail>, fail?: Refused<Detail>): void {
    askServer('game.currencyHandler.getBattleDataHeroDetail', message, ok, fail);
  }

  /** The places always come from the leaderboard. */
  static isRankTemp(): boolean {
    return false;
  }

  // ---- what the server tells: the stage to everybody, the match to those who watch

  private static addEvents(): void {
    // The listeners are never removed here, so a second registration would announce each piece of
    // news twice.
    if (EliteStands.bAddEvents) return;
    EliteStands.bAddEvents = true;
    const { Net } = AppMain.Invoke;
    const tell = (name: string, ...more: unknown[]) => Event.emit(EventKeyEnum.pvpEliteInteract_update, name, ...more);
    const keep = (news: Partial<EliteSupport>, name: string) => {
      // News of a match is dropped without an event while no match is held, as there is nothing to
      // merge it into.
      if (!EliteStands.gussInfo) return;
      // Changes the held object itself, so a screen that got it from getGussInfo sees the news
      // too. The event follows the merge, so its listeners read the new values.
      Object.assign(EliteStands.gussInfo, news);
      tell(name);
    };
    Net.on('on_pve_elite_battle_change', (news) => {
      // Unlike the other news, a missing or empty field becomes null here, so nothing of the
      // previous pair stays. News with only userA clears userB and the battle data of both.
      const drawn = fighters.map((field) => [field, isEmpty(news[field]) ? null : news[field]]);
      keep(Object.fromEntries(drawn), 'on_pve_elite_battle_change');
    });
    // A result touches only the battle's id and its winner; the fighters stay.
    Net.on('on_pve_elite_battle_result_change', (news) =>
      keep(known(pick(news, result)), 'on_pve_elite_battle_result_change'),
    );
    Net.on('on_pve_elite_guss_change', (news) => keep(known(pick(news, support)), 'on_pve_elite_guss_change'));
    // The stage concerns the lobby as well as the match, so each record that exists is updated.
    // The event is sent even when neither does.
    Net.on('on_pve_elite_status_change', (news) => {
      const now = known(pick(news, stage));
      if (EliteStands.gussInfo) Object.assign(EliteStands.gussInfo, now);
      if (EliteStands.lobbyInfo) Object.assign(EliteStands.lobbyInfo, now);
      tell('on_pve_elite_status_change');
    });
    // Chat is not stored; the record travels with the event, as an empty object if the server sent
    // none.
    Net.on('on_pve_elite_chat_change', ({ chatRecord = {} }) => tell('on_pve_elite_chat_change', chatRecord));
  }
}
