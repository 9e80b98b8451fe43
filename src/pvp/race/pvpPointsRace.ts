/*
 * Runs the screen of the points race. Opening it, and the end of a battle, start two separate
 * requests: the player's record, which lands in pvpPointsRaceHelper and is drawn by `updateUI`,
 * and the opponents, which are kept here and drawn by `showRivals`. A tap on an opponent passes
 * the checks of `challenge`, and then `fight` leads either to the formation or, with skipping on,
 * straight to the result. `asked` and `isFighting` hold challenges back while an answer is still
 * due.
 */
import { minBy } from 'es-toolkit';
import { BATTLE_MODE, BATTLE_SCENE } from '../../battle/BattleGNS';
import { BattleSceneEndMgr } from '../../battle/BattleSceneEndMgr';
import { showBattleEnd } from '../../battle/endScreens';
import { canSkipRace } from '../../battle/modes/pvp';
import { BattleStorageMgr } from '../../battle/running/BattleStorageMgr';
import { BattlingDataMgr } from '../../battle/running/BattlingDataMgr';
import { game } from '../../engine/Game';
import { inThousands } from '../../engine/text/inThousands';
import { Touch } from '../../engine/touch/TouchEvent';
import { CurEmbattleMgr } from '../../formation/CurEmbattleMgr';
import { unitsOf } from '../../formation/lineups';
import { netBattleHelper } from '../../formation/netBattleHelper';
import { AppMain } from '../../foundation/AppMain';
import { Help } from '../../foundation/dialogs/Help';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { tipsPrefab } from '../../foundation/dialogs/tipsPrefab';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { i18nMgr } from '../../foundation/i18n/i18nMgr';
import { showDot } from '../../foundation/layout/controls';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { checkCosts } from '../../home/prices/costs';
import type { Heard } from '../../net/askServer';
import type { RaceRival } from '../../net/protocol';
import { openRanks } from '../../rank/openRanks';
import { shopPrefab } from '../../shop/openShop';
import { ShopId } from '../../shop/ShopId';
import { pvpPointsRaceHelper } from './pvpPointsRaceHelper';

const folder = 'mainScene/prefabs/pvpPointsRace/';
const scene = BATTLE_SCENE.PVP_ING;
const mapId = String(scene);
/**
 * As many as the layout has nodes for; further rows of the table are cut off, and the last of
 * these is the one whose bubble is shifted.
 */
const boxCount = 5;
/** The last bubble would leave the bar. */
const lastBubble = 40;

/** Four who can be challenged for points, whenever the player likes. */
export class pvpPointsRace extends Thor {
  /**
   * Begins as false, in step with the tick, which the layout leaves inactive.
   */
  private bSkip = false;
  /**
   * In the order of the reply, which must not be changed: the index is what a challenge sends as
   * `defIndex`.
   */
  private rivals: RaceRival[] = [];
  /** How often others were asked for, without an answer yet. */
  private asked = 0;
  /**
   * Set only for a fight without a stage, from the request until its result or failure, so that a
   * second tap can't start another one.
   */
  private isFighting = false;

  override start(): void {
    Event.on(EventKeyEnum.pvpPointsRace_updateUI, this.updateUI, this);
    Event.on(EventKeyEnum.endBattle_callback, this.refresh, this);
    Event.on(EventKeyEnum.pvePointsRace_update_boxList, this.showBoxes, this);
    // No box has null as its count, so null closes the bubbles of all of them.
    this.node
      .getChildByName('background')!
      .on(Touch.start, () => Event.emit(EventKeyEnum.pvpPointsRaceBox_close_other_reward_info, null));
    // Hidden until `updateUI` has a record to fill it with.
    this.$ui._own.active = false;
    this.showBoxes();
    this.refresh();
  }

  /** Each fight changes the points of both, and counts towards the boxes. */
  private refresh(): void {
    // Either answer may come first. Opponents drawn before the record is there are given 0 as the
    // player's points, and `updateUI` draws them again when it arrives.
    pvpPointsRaceHelper.requestMyData(() => this.updateUI());
    this.match(false);
  }

  // ---- the player

  @isComponentValid
  updateUI(): void {
    const data = pvpPointsRaceHelper.getMyData();
    if (!data) return;
    const { $ui } = this;
    $ui._own.active = true;
    const { myRank, myCrossRank, bCross, myIntegral, endTimestamp, visits } = data;
    const rank = bCross ? myCrossRank : myRank;
    const words = ['5_pvpPointsRace1', '5_pvpPointsRace2'].map((key) => i18nMgr._getLabel(key));
    // Joining two words with the rank puts it between them, so a language can have text before it,
    // after it or on both sides; `trim` drops the space left by an empty side. A rank of 0, or
    // none, gets a label of its own instead.
    if (rank) $ui._labRank.$i18nLabel.showPlain(words.join(inThousands(rank)).trim());
    else $ui._labRank.$i18nLabel.init('5_pvpElite21');
    $ui._labCross.active = bCross;
    $ui._labPoints.$i18nLabel.init('7_activity52', [myIntegral]);
    $ui._labSeason.$Countdown.until(endTimestamp, { around: '5_pvpIngTime1', over: '5_pvpIngTime3' });
    $ui._labFree.$i18nLabel.init('3_pvpPointsRace10', [pvpPointsRaceHelper.freeCount()]);
    $ui._visits.active = visits.num > 0;
    // A gain needs its plus written out, while a loss brings its own minus: 12 becomes "+12", -8
    // stays "-8" and 0 stays "0".
    const points = visits.points > 0 ? `+${visits.points}` : String(visits.points);
    $ui._labVisits.$i18nLabel.init('arena_visits', [visits.num, points]);
    showDot($ui._btnRecord, visits.num > 0);
    this.showBoxes();
    this.showRivals();
  }

  private showBoxes(): void {
    // Without a record the bar stands empty and the boxes can already be looked at.
    const reached = pvpPointsRaceHelper.getMyData()?.quarterChallengeCount ?? 0;
    const boxes = pvpPointsRaceHelper.boxes().slice(0, boxCount);
    this.$ui._labCount.$Label.string = reached;
    this.$ui._bar.$ProgressBar.progress = along(
      boxes.map(({ count }) => count),
      reached,
    );
    boxes.forEach((box, index) => {
      const moveL = index === boxCount - 1 ? lastBubble : 0;
      this.$ui[`_box${index}`].$pvpPointsRaceBox.setData({ ...box, moveL });
    });
  }

  // ---- the others

  /** A challenge names its opponent by the place in the line: nobody there is challenged until the new ones have come. */
  private match(bRefresh: boolean): void {
    // A count and not a flag, because a battle's end can ask again while an earlier request is
    // still open. Success and failure must both take one off, or no challenge would be possible
    // any more.
    this.asked++;
    const take: Heard<'game.pvpIngHandler.matching'> = ({ result }) => {
      this.asked--;
      this.lineUp(result.list);
    };
    pvpPointsRaceHelper.matching(bRefresh, take, () => this.asked--);
  }

  /**
   * The answer may come when the screen is already closed, so the decorator has to stay.
   */
  @isComponentValid
  private lineUp(rivals: RaceRival[]): void {
    this.rivals = rivals;
    // No mask keeps a hasty finger from somebody who has just come to stand under it.
    game.touch.rest(this.$ui._stage);
    this.showRivals();
    // Only after `showRivals`, which has made the nodes active and given them their data.
    for (const index of rivals.keys()) this.$ui[`_rival${index}`].$pvpPointsRaceItem.appear(index);
  }

  private showRivals(): void {
    // The weakest in combat. It is compared by identity below, so a tie still marks just one.
    const likeliest = minBy(this.rivals, ({ combat }) => combat);
    const ownPoints = pvpPointsRaceHelper.getMyData()?.myIntegral ?? 0;
    this.rivals.forEach((rival, index) => {
      const node = this.$ui[`_rival${index}`];
      node.active = true;
      const isLikeliest = rival === likeliest;
      node.$pvpPointsRaceItem.setData({ rival, ownPoints, isLikeliest, challenge: () => this.challenge(index) });
    });
  }

  /** The fights beyond the free ones are asked about before the team is set up. */
  private challenge(defIndex: number): void {
    // Remembered now, because the line-up may be another by the time the player has answered the
    // dialog.
    const rival = this.rivals[defIndex];
    if (this.isFighting || BattlingDataMgr.checkBackBattling(scene) || this.asked) return;
    if (pvpPointsRaceHelper.isSeasonOver()) return TooltipText.i18nShow('5_pvpIngTime3');
    if (pvpPointsRaceHelper.isSpent()) return TooltipText.i18nShow('4_battle7');
    const price = pvpPointsRaceHelper.price();
    const go = () => {
      // While the dialog was open, new opponents may have been asked for or have come. The place
      // must still hold the same user, or the player would pay to fight somebody else.
      if (!this.asked && this.rivals[defIndex]?.userId === rival.userId) this.fight(defIndex);
    };
    // No price means that a free fight is left, so nothing is asked.
    if (!price) return go();
    if (!checkCosts([price])) return;
    tipsPrefab.show({ strTip: 'arena_buyFight', strTipParams: [price.num], itemId: price.id, cbClickR: go });
  }

  private fight(defIndex: number): void {
    const saved = netBattleHelper.getBattleData({ scene, mode: BATTLE_MODE.ATTACK });
    // Skipping needs a saved team with at least one unit; without one the player goes to the
    // formation even with the tick set.
    if (this.bSkip && saved.some((queue) => unitsOf(queue).length)) return this.fightUnseen(defIndex);
    // The opponent is met with the team set up for defence, and only the first entry of the reply
    // is taken along. The skip choice travels with it, since this screen doesn't send the
    // challenge on this way.
    const asked = { userId: this.rivals[defIndex].userId, mode: BATTLE_MODE.DEFENSE, scene };
    netBattleHelper.getOtherBattleData(asked, ({ result }) => {
      CurEmbattleMgr.goEmbattle({
        battleScene: scene,
        battleMode: BATTLE_MODE.ATTACK,
        battleDataEnemy: result.list.slice(0, 1),
        pvpSceneParam: { pointsRaceParam: { bSkip: this.bSkip, defIndex } },
      });
    });
  }

  /** With the team as it was saved, and only the result to see. */
  private fightUnseen(defIndex: number): void {
    this.isFighting = true;
    /** The server may have fought, although its answer got lost. */
    const fail = () => {
      this.isFighting = false;
      if (this.isValid) this.refresh();
    };
    const showEnd = async () => {
      // Without its record, if that was lost with the line.
      const battle = await BattleStorageMgr.getSaveBattleInfo(mapId);
      void BattleSceneEndMgr.sendEndBattle(
        '',
        mapId,
        battle,
        (result, settlement) => {
          this.isFighting = false;
          showBattleEnd(result, settlement, { isGameHideEnd: true });
        },
        fail,
      );
    };
    // First the challenge; its answer leads to `showEnd`, which fetches the saved battle and asks
    // for the end. `fail` serves both steps, so `isFighting` is released wherever it breaks off.
    pvpPointsRaceHelper.challengeAndSettlement({ mapId, bSkip: true, defIndex }, showEnd, fail);
  }

  /** One after the other is answered: more taps would only make the player wait longer. */
  _onBtnRefreshTouchEnd(): void {
    if (!this.asked) this.match(true);
  }

  _onSkipTouchEnd(): void {
    // Only switching on is checked; switching off works at any time.
    if (!this.bSkip && !canSkipRace()) return TooltipText.i18nShow('5_skip3');
    this.bSkip = !this.bSkip;
    this.$ui._tick.active = this.bSkip;
  }

  // ---- ways from here

  /** Who attacks meets this team. */
  _onBtnDefenseTouchEnd(): void {
    CurEmbattleMgr.goEmbattle({ battleScene: scene, battleMode: BATTLE_MODE.DEFENSE });
  }

  _onBtnRecordTouchEnd(): void {
    const data = pvpPointsRaceHelper.getMyData();
    // Written into the helper's own record, so banner and dot stay away until a new record is
    // loaded. It has to come before `updateUI`, which reads it.
    if (data) data.visits = { num: 0, points: 0 };
    this.updateUI();
    AppMain.Invoke.Loader.loadPrefab(`${folder}pvpPointsRaceRecord`, 'Canvas');
  }

  _onVisitsTouchEnd(): void {
    this._onBtnRecordTouchEnd();
  }

  _onBtnRankTouchEnd(): void {
    openRanks('pvpPointsRaceRank');
  }

  _onBtnRewardTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(`${folder}pvpPointsRaceReward`, 'Canvas');
  }

  _onBtnShopTouchEnd(): void {
    shopPrefab.show(ShopId.arena);
  }

  _onBtnHelpTouchEnd(): void {
    Help.i18nShow('3_pvpName1', 'arena_raceHelp');
  }
}

/** Boxes stand at equal distances, though what they ask doesn't. */
function along(counts: number[], reached: number): number {
  // Expects rising counts. With 5, 10, 20, 30, 50 and 15 reached, the next is 20 at index 2 and
  // the one before is 10, so the bar shows (2 + 5 / 10) / 5 = 0.5. At exactly 5 it shows 1 / 5,
  // where the first box belongs.
  const next = counts.findIndex((count) => reached < count);
  // Nothing left to reach: the bar is full, as it also is for an empty list.
  if (next < 0) return 1;
  const before = counts[next - 1] ?? 0;
  return (next + (reached - before) / (counts[next] - before)) / counts.length;
}
