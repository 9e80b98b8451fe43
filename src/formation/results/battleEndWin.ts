/*
 * Runs the screen of a won battle and describes its layout. resultOf tells for the place which
 * block to load, whether the level is shown and how rewards are treated; showBlocks follows that
 * and may end in showRewards, which can go on to a reveal of new units. On the way out, Ok and
 * Back go through leave and then afterCards, which can hold them up for the cards of an
 * annihilation. The next-battle button bypasses both and starts the following battle itself.
 */
import { BATTLE_SCENE } from '../../battle/BattleGNS';
import { BattleMgr } from '../../battle/BattleMgr';
import { BattleSceneEndMgr } from '../../battle/BattleSceneEndMgr';
import { BattleSceneStartMgr } from '../../battle/BattleSceneStartMgr';
import { nextAfter } from '../../battle/modes';
import { openStatistics } from '../../battle/statistics/openStatistics';
import type { Component } from '../../engine/node/Component';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { touchArea } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { column, dressFrame, placed } from '../../foundation/layout/pieces';
import { logger } from '../../foundation/tools/logger';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { buildDrawCardPrefab } from '../../gacha/buildDrawCardPrefab';
import type { ItemEntry } from '../../net/protocol';
import { annihilationCard } from './blocks/annihilationCard';
import levelBlock from './blocks/levelBlock';
import rewardBlock from './blocks/rewardBlock';
import { backButton, blockWidth, countdown, endScreen, mainButton, okButton, statisticsButton } from './EndScreen';
import { resultOf } from './modeResults';
import { OwnBattleEnd } from './OwnBattleEnd';
import { expIn, withoutExp } from './spoils';

type ModeBlock = Component & { setData(...data: unknown[]): void };

const folder = 'battleScene/prefabs/battleEnd/';
/** New units and pilots wait until the rewards have dropped in. */
const beat = 0.1;
/**
 * The wait stops growing at seven rewards: 3 of them give 0.3 seconds, 12 give 0.7.
 */
const mostBeats = 7;
/** Time to see what the cards hold that the player hasn't turned. */
const cardsBeforeOk = 2;
/**
 * afterCards compares against this value to recognise Back, so it has to differ from
 * cardsBeforeOk.
 */
const cardsBeforeBack = 1;

/** The battle is won: what it moved, what it brought, and the way back or on. */
export class battleEndWin extends OwnBattleEnd {
  protected readonly sound = 'battle_end_win';

  override start(): void {
    super.start();
    // It is there by the time that the blocks come in.
    const { block } = resultOf(this.place);
    if (block) void AppMain.Invoke.Loader.bringScreen(folder + block, this.node);
    // Without a next battle the footer stays as built. With one, the next button takes the main
    // role: Back goes, and Ok is dressed down to a plain button with ordinary text.
    if (!nextAfter(this.mapId)) return;
    const { _btnBack, _btnOk, _nextBattle } = this.$ui;
    _btnBack.active = false;
    _nextBattle.active = true;
    dressFrame(_btnOk, 'ui/button');
    _btnOk.getChildByName('label')!.$Label.color = color.text;
  }

  override onDestroy(): void {
    super.onDestroy();
    const { battleScene } = this.place;
    const [chapter, level] = AppMain.Invoke.MainLineManager.GetFinishChapterLev();
    Event.emit(`guide_battle_win_${battleScene}`);
    logger.log(`guide_main_event_ui_end_${chapter}_${level}`);
    Event.emit(`guide_main_event_ui_end_${chapter}_${level}`);
    Event.emit(`battleEndWin_End${battleScene}`);
  }

  // ---- the blocks

  protected showBlocks(): void {
    const { block, dataOf, showsLevel, rewards } = resultOf(this.place);
    const won = { end: this.battleEndInfo!, settlement: this.settlementInfo, place: this.place };
    const data = dataOf?.(won);
    this.$ui._blocker.active = false;
    if (block && data) this.showModeBlock(block, data);
    if (this.place.guildAdvInfo && this.settlementInfo['clear']) TooltipText.i18nShow('5_battle2');
    // The level has to come before the rewards, because showRewards reads _level.active to choose
    // the number of rows.
    const exp = showsLevel && expIn(this.rewards);
    if (exp) this.showLevel(exp.num);
    // Four cases: 'none' leaves the block hidden, 'evenWhenEmpty' shows it regardless, a function
    // first transforms a list that isn't empty, and without a setting the list goes on as it is.
    // An empty list with a function also lands in the last branch, where showRewards returns
    // early.
    if (rewards === 'none') return;
    if (rewards === 'evenWhenEmpty') this.showRewards(this.rewards, true);
    else if (rewards && this.rewards.length)
      void Promise.resolve(rewards(this.rewards)).then((shown) => this.showRewards(shown));
    else this.showRewards(this.rewards);
  }

  private showModeBlock(name: string, data: unknown[]): void {
    const { _modeBlock } = this.$ui;
    // Clears what an earlier call has put there, or a second call would stack two blocks.
    _modeBlock.destroyAllChildren();
    AppMain.Invoke.Loader.loadPrefab(folder + name, _modeBlock, (node) => {
      // The prefab and its component share one name, so a new mode block has to be named alike in
      // both.
      node.getComponent<ModeBlock>(name)!.setData(...data);
    });
  }

  private showLevel(exp: number): void {
    const { beforeEndLevel: level, beforeEndExp: levelExp } = this.battleEndInfo!;
    const levelUpRewards = (this.settlementInfo['levelUpRewards'] ?? []) as ItemEntry[];
    this.$ui._level.active = true;
    this.$ui._level.$levelBlock.setData({ exp, level, levelExp, levelUpRewards });
  }

  @isComponentValid
  private showRewards(rewards: ItemEntry[], evenWhenEmpty = false): void {
    // The transformed list replaces the old one, since reveal reads this.rewards. Experience isn't
    // removed from it, just from the list for display.
    this.rewards = rewards;
    const shown = withoutExp(rewards);
    const { _rewards, _level } = this.$ui;
    if (!shown.length && !evenWhenEmpty) return;
    // Alone, the rewards get 3 rows; beside a level or a mode's block they have to do with 1.
    const isAlone = !_level.active && !resultOf(this.place).block;
    _rewards.active = true;
    _rewards.$rewardBlock.setData({ rewards: shown, rows: isAlone ? 3 : 1 });
    this.reveal(shown.length);
  }

  /** New units and pilots have a moment of their own. */
  private reveal(shown: number): void {
    if (!buildDrawCardPrefab.setPopReward(this.rewards)) return;
    const { _blocker } = this.$ui;
    // Taps are blocked from here until the scheduled call, which lifts the block before it opens
    // the reveal.
    _blocker.active = true;
    this.scheduleOnce(() => {
      _blocker.active = false;
      buildDrawCardPrefab.showPopReward();
    }, beat * Math.min(shown, mostBeats));
  }

  // ---- the ways out

  protected onTimeOut(): void {
    this._onBtnOkTouchEnd();
  }

  _onBtnOkTouchEnd(): void {
    this.leave(() => this.afterCards(cardsBeforeOk, () => this.goOn()));
  }

  _onBtnBackTouchEnd(): void {
    this.leave(() => this.afterCards(cardsBeforeBack, () => this.goBackToMode()));
  }

  _onBtnStatisticsTouchEnd(): void {
    openStatistics(this.battleEndInfo?.battleInfo);
  }

  /** The next floor of a drill. It comes to the stage if that hasn't closed, as it does when the line is slow. */
  _onNextBattleTouchEnd(): void {
    if (BattleMgr.getPlayingBattleScene() === this.place.battleScene) {
      Event.emit(EventKeyEnum.clearBattlefield);
      BattleSceneStartMgr.setNotifyBattle(false, true);
    }
    BattleSceneStartMgr.goNextBattle(this.mapId);
    this.close();
  }

  /** Not before the player has seen what lay under the cards of an annihilation. */
  private afterCards(secondsForCards: number, go: () => void): void {
    const hidesCards = this.place.battleScene === BATTLE_SCENE.PVE_ANNI && annihilationCard.getOpenCount() < 4;
    if (!hidesCards) return go();
    Event.emit(EventKeyEnum.annihilationWin_openCards);
    // Back asks for the remaining cards at once; after Ok that is left to the annihilation block's
    // own timer.
    if (secondsForCards === cardsBeforeBack) Event.emit(EventKeyEnum.annihilationWin_openOtherCards);
    this.scheduleOnce(go, secondsForCards);
  }

  private goOn(): void {
    const isCampaign = BattleMgr.isMainLineBattle(this.mapId);
    if (!isCampaign) Event.emit(EventKeyEnum.battleMain_destroy);
    // A return to the mode wins over closing, also in the campaign. Otherwise the campaign takes
    // over with a deep copy of the settlement, so changes to it don't reach this screen, which
    // closes on the callback.
    if (this.isBackBattleing) this.goBackToMode();
    else if (!isCampaign) this.close();
    else BattleSceneEndMgr.closeEndWinToPrincipalLine(structuredClone(this.settlementInfo), () => this.close());
  }
}

export default endScreen(
  battleEndWin,
  'won',
  [
    column('_modeBlock', { width: blockWidth, fit: true }),
    placed('_level', levelBlock, { active: false }),
    placed('_rewards', rewardBlock, { active: false }),
  ],
  [countdown, backButton, statisticsButton, okButton, mainButton('_nextBattle', '7_torvikRoad4', { active: false })],
  [touchArea('_blocker')],
);
