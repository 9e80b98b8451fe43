/*
 * Joins the facts of the tournament, the three best players and the buttons to shop, records,
 * formation and ranks. Two requests feed it independently: the lobby info, which updateUI reads
 * back from pvpEliteHelper, and the board, which goes straight to the three slots. Pushes repaint
 * from the lobby info the helper holds, and ask for both again only when the tournament has ended.
 */
import { BATTLE_MODE, BATTLE_SCENE } from '../../../battle/BattleGNS';
import { CurEmbattleMgr } from '../../../formation/CurEmbattleMgr';
import { AppMain } from '../../../foundation/AppMain';
import { Help } from '../../../foundation/dialogs/Help';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { iconButton, panel } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { box, type Piece, row, screen, text, whole } from '../../../foundation/layout/pieces';
import { isComponentValid } from '../../../foundation/ui/GameDecorator';
import { Thor } from '../../../foundation/ui/Thor';
import { menuButton } from '../../../home/menuButton';
import { openRanks } from '../../../rank/openRanks';
import type { RankListResult } from '../../../rank/records';
import { shopPrefab } from '../../../shop/openShop';
import { ShopId } from '../../../shop/ShopId';
import { placesToEnter } from '../EliteCalendar';
import { pvpEliteHelper } from '../pvpEliteHelper';
import { showTopThree, topThree } from './topThree';

/** What the tournament is about, and who has won the last one. */
export class pvpEliteHall extends Thor {
  override start(): void {
    Event.on(EventKeyEnum.pvpEliteInteract_update, this.onPush, this);
  }

  /** Each time that the player looks in. The answers may be quicker than the first frame. */
  override onEnable(): void {
    // Shows three empty places before the first answer. In start this could wipe out an answer
    // that was already painted; on later visits the old champions stay until new ones arrive.
    if (!this.started) showTopThree(this.$ui, { rankList: [] });
    this.ask();
  }

  private ask(): void {
    // Neither request waits for the other, so the facts and the champions may appear in either
    // order.
    pvpEliteHelper.requestLobbyInfo(() => this.updateUI());
    pvpEliteHelper.requestRank123(({ result }) => this.showBest(result));
  }

  private onPush(push: string): void {
    // With the end come new champions.
    if (pvpEliteHelper.getLobbyInfo()?.status === -1 && push === 'on_pve_elite_status_change') this.ask();
    else this.updateUI();
  }

  @isComponentValid
  private showBest(board: RankListResult): void {
    showTopThree(this.$ui, board);
  }

  @isComponentValid
  updateUI(): void {
    const lobby = pvpEliteHelper.getLobbyInfo();
    // A push can come before the lobby info has been answered; there is nothing to paint then.
    if (!lobby) return;
    const { $ui } = this;
    const isCross = pvpEliteHelper.isCross();
    const { status, round, wave, startTime, isIn, myRank, raceRank } = lobby;
    $ui._labZone.$i18nLabel.init(isCross ? '5_pvpElite6' : '5_pvpElite5');
    // The helper may leave out the parameters; named fills in an empty list so that the pair can
    // be spread into init.
    $ui._labStage.$i18nLabel.init(...named(pvpEliteHelper.getScheduleNameI18n(status, round, wave)));
    const start = AppMain.Invoke.userData.getServerMomentBy(startTime);
    // The end is the start plus the match time. Its label gives only the hour, as the date already
    // stands before the start.
    const end = AppMain.Invoke.userData.getServerMomentBy(startTime + pvpEliteHelper.getMatchTime());
    $ui._labTime.$i18nLabel.showPlain(`${start.format('M/D HH:mm')} – ${end.format('HH:mm')}`);
    for (const [label, rank] of [[$ui._labRank, myRank] as const, [$ui._labRaceRank, raceRank] as const]) {
      // A rank of 0 counts as having none, just like a missing one, and gets the text instead of a
      // number.
      if (rank) label.$i18nLabel.showPlain(rank);
      else label.$i18nLabel.init('5_pvpElite21');
    }
    $ui._labCondition.$i18nLabel.init(isCross ? '5_pvpElite20' : '5_pvpElite19', [placesToEnter()]);
    $ui._labIn.$i18nLabel.init(isIn ? 'arena_isIn' : '');
  }

  _onBtnShopTouchEnd(): void {
    shopPrefab.show(ShopId.arena);
  }

  _onBtnRecordTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab('mainScene/prefabs/pvpElite/pvpEliteRecord', 'Canvas');
  }

  /** The team that the server lets fight. */
  _onBtnFormationTouchEnd(): void {
    CurEmbattleMgr.goEmbattle({
      battleScene: BATTLE_SCENE.PVP_ELITE,
      battleMode: BATTLE_MODE.ATTACK,
      attackOnlySave: true,
    });
  }

  _onBtnRankTouchEnd(): void {
    openRanks('pvpEliteRank');
  }

  _onBtnHelpTouchEnd(): void {
    Help.i18nShow('5_pvpElite7', 'arena_eliteHelp');
  }
}

/**
 * The declared return type matters: a tuple of fixed length can be spread as two arguments, which
 * a plain array could not.
 */
const named = ([key, params = []]: readonly [string, (string | number)[]?]): [string, (string | number)[]] => [
  key,
  params,
];

/**
 * Lines are 52 high and 56 apart. The last, index 4, starts at 18 + 4 * 56 = 242 and ends at 294,
 * just above the caption that the layout puts at 300.
 */
const line = (key: string, name: string, index: number): Piece =>
  box(`line${index}`, { left: 20, right: 20, top: 18 + index * 56, height: 52 }, [
    text('caption', { key, left: 0, right: 0, top: 0, size: 16, color: color.dim }),
    text(name, { left: 0, right: 0, top: 22, size: 20, weight: 600 }),
  ]);
/**
 * Four buttons of 84 and three gaps of 13 make 375, which just fits the row of 376; a wider button
 * or a fifth one would not.
 */
const tool = { width: 84, height: 72 };

/**
 * The facts take the left 16 + 376 = 392 of the screen. The three best are moved right by half of
 * that, 196, to stand in the middle of what remains.
 */
export default screen(pvpEliteHall, [
  box('facts', { left: 16, bottom: 104, width: 376, height: 500, safe: true }, [
    panel(whole),
    line('5_pvpElite1', '_labZone', 0),
    line('5_pvpElite2', '_labStage', 1),
    line('5_pvpElite3', '_labTime', 2),
    line('5_pvpElite15', '_labRank', 3),
    line('5_pvpElite17', '_labRaceRank', 4),
    text('caption', { key: '5_pvpElite4', left: 20, right: 20, top: 300, size: 16, color: color.dim }),
    text('_labCondition', {
      left: 20,
      right: 20,
      top: 324,
      height: 72,
      size: 18,
      flow: 'fit',
      valign: 'top',
      align: 'left',
    }),
    text('_labIn', { left: 20, right: 20, bottom: 24, size: 19, weight: 600, color: color.cyan }),
    iconButton('_btnHelp', 'ui/icon/help', { right: 14, top: 14, ink: color.cyan }),
  ]),
  topThree({ centerX: 196, bottom: 104 }),
  row('tools', { left: 16, bottom: 16, width: 376, height: 72, gap: 13, safe: true }, [
    menuButton('_btnShop', { ...tool, icon: 'shop', key: '5_pvpElite8' }),
    menuButton('_btnRecord', { ...tool, icon: 'report', key: '5_pvpElite9' }),
    menuButton('_btnFormation', { ...tool, icon: 'shield', key: '5_pvpElite10' }),
    menuButton('_btnRank', { ...tool, icon: 'rank', key: '5_pvpElite11' }),
  ]),
]);
