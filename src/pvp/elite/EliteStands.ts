import { omitBy, pick } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { askServer, type Heard } from '../../net/askServer';
import type { EliteLobby, EliteSupport, Message } from '../../net/protocol';
import { requestOnce } from '../../net/requestOnce';
import { RankListType } from '../../rank/RankListType';
import type { RankListResult } from '../../rank/records';
import { TASDKManager } from '../../sdk/TASDKManager';
import { EliteCalendar } from './EliteCalendar';
import { RoundPhase } from './RoundPhase';

const stage = ['status', 'round', 'wave', 'endTime'] as const;
const fighters = ['userA', 'userB', 'userABattleData', 'userBBattleData'] as const;
const result = ['battleUuid', 'winTeamId'] as const;
const support = ['coin', 'betCoin', 'supportANum', 'supportBNum', 'supportUserId', 'oddsA', 'oddsB'] as const;
const placesOnShow = 3;

const known = <Entry extends object>(entry: Entry) => omitBy(entry, (value) => value === undefined) as Partial<Entry>;
const isEmpty = (value: unknown) => !value || !Object.keys(value).length;

/** The tournament as it runs: what the server tells of it, and what the player does in the stands. */
export class EliteStands extends EliteCalendar {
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
    const { status, endTime = 0 } = EliteStands.gussInfo ?? {};
    return status === RoundPhase.preparation && AppMain.Invoke.userData.getServerTime() < endTime;
  }

  // ---- requests

  static requestLobbyInfo(ok?: Heard<'game.pveEliteHandler.lobbyInfo'>): void {
    EliteStands.addEvents();
    askServer('game.pveEliteHandler.lobbyInfo', {}, (reply) => {
      EliteStands.lobbyInfo = reply.result;
      ok?.(reply);
    });
  }

  static requestGussInfo(ok?: Heard<'game.pveEliteHandler.gussInfo'>): void {
    askServer('game.pveEliteHandler.gussInfo', {}, (reply) => {
      EliteStands.gussInfo = reply.result;
      ok?.(reply);
    });
  }

  static requestMatchList(ok: Heard<'game.pveEliteHandler.selfMatchList'>): void {
    askServer('game.pveEliteHandler.selfMatchList', {}, ok);
  }

  static requestMatchGroupList(ok: Heard<'game.pveEliteHandler.matchGroupList'>): void {
    askServer('game.pveEliteHandler.matchGroupList', {}, ok);
  }

  static requestLastMatchResult(ok: Heard<'game.pveEliteHandler.getLastMatchResult'>): void {
    askServer('game.pveEliteHandler.getLastMatchResult', {}, ok);
  }

  static enterChannel(): void {
    EliteStands.addEvents();
    askServer('game.pveEliteHandler.enterChannel', {});
  }

  static exitChannel(): void {
    askServer('game.pveEliteHandler.exitChannel', {});
  }

  static guss(message: Message<'game.pveEliteHandler.guss'>, ok: () => void): void {
    requestOnce('game.pveEliteHandler.guss', message, () => {
      TASDKManager.Ta_track_pvp_elite_guss({ gussUserId: message.gussUserId, bet: message.bet });
      ok();
    });
  }

  static requestChat(content: string, ok: () => void): void {
    requestOnce('game.pveEliteHandler.chat', { content }, ok);
  }

  /** The best three of the last tournament. */
  static requestRank123(ok: (board: RankListResult) => void): void {
    const asked = { type: RankListType.elite, count: placesOnShow };
    askServer('game.rankHandler.getRankList', asked, ({ result: board }) => {
      ok({ ...board!, rankList: board!.rankList.toSorted((a, b) => a.rank - b.rank) });
    });
  }

  static requestRankClick(userId: number | string, ok: (gold: number) => void): void {
    requestOnce('game.rankHandler.rankClick', { type: RankListType.elite, userId }, ({ rewards }) =>
      ok(rewards?.[0]?.num ?? 0),
    );
  }

  static getBattleDataHeroDetail(
    message: Message<'game.currencyHandler.getBattleDataHeroDetail'>,
    ok: Heard<'game.currencyHandler.getBattleDataHeroDetail'>,
  ): void {
    askServer('game.currencyHandler.getBattleDataHeroDetail', message, ok);
  }

  // ---- what the server tells: the stage to everybody, the match to those who watch

  private static addEvents(): void {
    if (EliteStands.bAddEvents) return;
    EliteStands.bAddEvents = true;
    const { Net } = AppMain.Invoke;
    const tell = (name: string, ...more: unknown[]) => Event.emit(EventKeyEnum.pvpEliteInteract_update, name, ...more);
    const keep = (news: Partial<EliteSupport>, name: string) => {
      if (!EliteStands.gussInfo) return;
      Object.assign(EliteStands.gussInfo, news);
      tell(name);
    };
    Net.on('on_pve_elite_battle_change', (news) => {
      const drawn = fighters.map((field) => [field, isEmpty(news[field]) ? null : news[field]]);
      keep(Object.fromEntries(drawn), 'on_pve_elite_battle_change');
    });
    Net.on('on_pve_elite_battle_result_change', (news) =>
      keep(known(pick(news, result)), 'on_pve_elite_battle_result_change'),
    );
    Net.on('on_pve_elite_guss_change', (news) => keep(known(pick(news, support)), 'on_pve_elite_guss_change'));
    Net.on('on_pve_elite_status_change', (news) => {
      const now = known(pick(news, stage));
      if (EliteStands.gussInfo) Object.assign(EliteStands.gussInfo, now);
      if (EliteStands.lobbyInfo) Object.assign(EliteStands.lobbyInfo, now);
      tell('on_pve_elite_status_change');
    });
    Net.on('on_pve_elite_chat_change', ({ chatRecord = {} }) => tell('on_pve_elite_chat_change', chatRecord));
  }
}
