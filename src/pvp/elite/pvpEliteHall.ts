/*
 * Shows the facts of the tournament and the best three of the last one, with buttons to shop,
 * records, formation, ranks and help. Whenever the panel is enabled it asks for the lobby and the
 * board, and the answers fill separate parts: updateUI writes the facts, showBest passes the board
 * to showTopThree. The event pvpEliteInteract_update brings the facts up to date in between.
 */
import { BATTLE_MODE, BATTLE_SCENE } from '../../battle/BattleGNS';
import { CurEmbattleMgr } from '../../formation/CurEmbattleMgr';
import { AppMain } from '../../foundation/AppMain';
import { Help } from '../../foundation/dialogs/Help';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { openRanks } from '../../rank/openRanks';
import type { RankListResult } from '../../rank/records';
import { shopPrefab } from '../../shop/openShop';
import { placesToEnter } from './EliteCalendar';
import { pvpEliteHelper } from './pvpEliteHelper';
import { showTopThree } from './topThree';

const arenaShop = 2;

/** What the tournament is about, and who has won the last one. */
export class pvpEliteHall extends Thor {
  static override readonly className: string = 'pvpEliteHall';

  override start(): void {
    Event.on(EventKeyEnum.pvpEliteInteract_update, this.updateUI, this);
    // With an empty list the places stand as untaken until the board arrives.
    showTopThree(this.$ui, { rankList: [] });
  }

  /** Each time that the player looks in. */
  override onEnable(): void {
    // The answer itself isn't used here: updateUI reads the lobby back from the helper, so it
    // works the same when an event calls it.
    pvpEliteHelper.requestLobbyInfo(() => this.updateUI());
    pvpEliteHelper.requestRank123((board) => this.showBest(board));
  }

  @isComponentValid
  private showBest(board: RankListResult): void {
    showTopThree(this.$ui, board);
  }

  @isComponentValid
  updateUI(): void {
    const lobby = pvpEliteHelper.getLobbyInfo();
    // An event may come before there is a lobby; the labels then stay as they are.
    if (!lobby) return;
    const { $ui } = this;
    const isCross = pvpEliteHelper.isCross();
    const { status, round, wave, startTime, isIn, myRank, raceRank } = lobby;
    $ui._labZone.$i18nLabel.init(isCross ? '5_pvpElite6' : '5_pvpElite5');
    $ui._labStage.$i18nLabel.init(...named(pvpEliteHelper.getScheduleNameI18n(status, round, wave)));
    const start = AppMain.Invoke.userData.getServerMomentBy(startTime);
    // The lobby gives only the start, so the end is the start plus the match time. The label shows
    // the date once, for the start.
    const end = AppMain.Invoke.userData.getServerMomentBy(startTime + pvpEliteHelper.getMatchTime());
    $ui._labTime.$i18nLabel.showPlain(`${start.format('M/D HH:mm')} – ${end.format('HH:mm')}`);
    // Both ranks follow one rule: 12 shows as 12, while 0 or none shows the text 5_pvpElite21.
    for (const [label, rank] of [[$ui._labRank, myRank] as const, [$ui._labRaceRank, raceRank] as const]) {
      if (rank) label.$i18nLabel.showPlain(String(rank));
      else label.$i18nLabel.init('5_pvpElite21');
    }
    $ui._labCondition.$i18nLabel.init(isCross ? '5_pvpElite20' : '5_pvpElite19', [placesToEnter()]);
    $ui._labIn.$i18nLabel.init(isIn ? 'arena_isIn' : '');
  }

  _onBtnShopTouchEnd(): void {
    shopPrefab.show(arenaShop);
  }

  _onBtnRecordTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab('mainScene/prefabs/pvpElite/pvpEliteRecord', 'Canvas');
  }

  /** The team that the server lets fight. */
  _onBtnFormationTouchEnd(): void {
    CurEmbattleMgr.goEmbattle({
      ...{ battleScene: BATTLE_SCENE.PVP_ELITE, battleMode: BATTLE_MODE.ATTACK, attackOnlySave: true },
    });
  }

  _onBtnRankTouchEnd(): void {
    openRanks('pvpEliteRank');
  }

  _onBtnHelpTouchEnd(): void {
    Help.show({ strTitle: '5_pvpElite7', isI18nTitle: true, strText: 'arena_eliteHelp', isI18nText: true });
  }
}

/**
 * The schedule name may come without parameters. Spreading it into init needs a tuple of fixed
 * length, so a missing list becomes an empty one: ['a'] turns into ['a', []]. It may stand below
 * the class because it is first called when updateUI runs.
 */
const named = ([key, params = []]: readonly [string, (string | number)[]?]): [string, (string | number)[]] => [
  key,
  params,
];
