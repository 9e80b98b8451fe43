/*
 * Runs the ladder screen: it shows the rungs, the two sides and the hours, and leads to the fight.
 * Changes take one path: askForList has the helper fetch the list, updateUI draws from the
 * helper's state, and choose picks an opponent and asks for the defending team. The screen itself
 * keeps only that choice, the team and the place last seen. Between answers a timer calls
 * showHours every second, so gates and counts follow the clock. Whoever is in no group sees the
 * groups as well, and challenge, sweep and promotion then lead to choosing one.
 */
import { compact, range } from 'es-toolkit';
import { BATTLE_MODE, BATTLE_SCENE } from '../../battle/BattleGNS';
import { BattlingDataMgr } from '../../battle/running/BattlingDataMgr';
import { CurEmbattleMgr } from '../../formation/CurEmbattleMgr';
import { unitsOf } from '../../formation/lineups';
import { netBattleHelper } from '../../formation/netBattleHelper';
import { AppMain } from '../../foundation/AppMain';
import { asToastPrefab } from '../../foundation/dialogs/asToastPrefab';
import { Help } from '../../foundation/dialogs/Help';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { i18nLabel } from '../../foundation/i18n/i18nLabel';
import { i18nMgr } from '../../foundation/i18n/i18nMgr';
import { lightAmber, relabel, showDot } from '../../foundation/layout/controls';
import { openPopup } from '../../foundation/loader/openPopup';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import { getItems } from '../../home/items/rewards/getItems';
import { lookUp } from '../../net/lookUp';
import type { EnemyQueueData, QualifyingState, Rung, UserInfo } from '../../net/protocol';
import { requestOnce } from '../../net/requestOnce';
import { openRanks } from '../../rank/openRanks';
import { ownLooks } from '../../rank/records';
import { shopPrefab } from '../../shop/openShop';
import { ShopId } from '../../shop/ShopId';
import { showTeam } from '../rivals/team';
import groupStep from './groupStep';
import { groupCount, groupNames, missingFor, placeNames, promotionFrom, sizeOf } from './groups';
import { pvpQualifyingHelper } from './pvpQualifyingHelper';
import { rung } from './pvpQualifyingItem';

const folder = 'mainScene/prefabs/pvpQualifying/';
const scene = BATTLE_SCENE.PVP_QUALIFYING;
/**
 * The boards of the groups come after this number: group 1 opens pvpQualifyingRank25 and group 3
 * pvpQualifyingRank27. A player without a group gets the board of group 1.
 */
const firstBoard = 24;

/** What the player has seen of the own way: after a fight it goes on from there. */
let seen = { group: 0, rank: 0 };

/** The ladder: a place belongs to whoever wins it. */
export class pvpQualifying extends Thor {
  /**
   * The user id of the chosen opponent, 0 for nobody.
   */
  private chosen = 0;
  /**
   * The defending lineup of the chosen opponent, at most one queue. It is empty until the lookup
   * has answered, and while it is empty no challenge starts.
   */
  private team: (EnemyQueueData | null)[] = [];

  override start(): void {
    Event.on(EventKeyEnum.endBattle_callback, this.askForList, this);
    Event.on(EventKeyEnum.change_userData, this.onChange, this);
    // Has to come before the question: an answer that came at once would otherwise show these
    // nodes only for them to be hidden again.
    this.showWhatIsAsked(false);
    this.askForList();
    this.schedule(this.showHours, 1);
  }

  /** Nothing can be told of the ladder before the server has answered. */
  private showWhatIsAsked(on: boolean): void {
    // The other tools stay visible meanwhile; sweep and promotion return by themselves while there
    // is no state.
    const { _middle, _btnChallenge, _btnBuy } = this.$ui;
    for (const node of [_middle, _btnChallenge, _btnBuy]) node.active = on;
  }

  /** Somebody has fought for the player's place. */
  private onChange({ pvpQualifyingData }: Partial<UserInfo> = {}): void {
    // The event tells of changes in other user data too; only a set attackedAt concerns the
    // ladder. The default {} covers an event without arguments.
    if (pvpQualifyingData?.attackedAt) this.askForList();
  }

  private askForList(): void {
    pvpQualifyingHelper.getList(false, () => this.updateUI());
  }

  private chooseGroup(): void {
    openPopup(`${folder}pvpQualifyingGroup`, () => this.askForList());
  }

  // ---- the ladder

  @isComponentValid
  updateUI(): void {
    // Without a state nothing is drawn, and what start has hidden stays hidden.
    const state = pvpQualifyingHelper.getState();
    if (!state) return;
    const { _labGroup, _btnRecord } = this.$ui;
    this.showWhatIsAsked(true);
    // Group 0 has an empty name, so `||` puts another title there for newcomers.
    _labGroup.$i18nLabel.init(groupNames[state.group] || '5_pvpQualifying45');
    showDot(_btnRecord, state.visits > 0);
    // Without a group the place is an empty string, and the `&&` below hands it on, so no caption
    // stands there without a place.
    const place = state.group ? i18nMgr._getLabel(placeNames[state.group], [state.rank]) : '';
    this.$ui._labPlace.$i18nLabel.showPlain(place && `${i18nMgr._getLabel('5_pvpQualifying10')} ${place}`);
    this.showPromotion(state);
    this.showOwnTeam();
    // Sorts a copy, because sort works in place and the state's list gives the rungs their order.
    const weakest = [...state.list].sort((a, b) => a.combat - b.combat)[0];
    const isStillThere = state.list.some(({ userId }) => userId === this.chosen);
    // Keeps the choice over a redraw: with 7 chosen and 5, 7, 9 in the list it stays 7. If 7 is
    // gone, the opponent with the least combat is chosen, and 0 if the list is empty. This call
    // also draws the rungs.
    this.choose(isStillThere ? this.chosen : (weakest?.userId ?? 0));
    this.showHours();
  }

  private showRungs({ list, rank, group }: QualifyingState): void {
    const { userData } = AppMain.Invoke;
    const own = { ...ownLooks(), combat: userData.getMaxCombat(), rank } as Rung;
    // A smaller rank is a higher place. Seen at 40 and now at 32 in the same group, the player has
    // climbed from 40; a fall, an unchanged place or a new group gives undefined.
    const climbedFrom = seen.group === group && seen.rank > rank ? seen.rank : undefined;
    // Has to follow the comparison above. It also makes a climb show once: when a tap on another
    // rung draws them again, the seen rank already equals the present one.
    seen = { group, rank };
    // The own rung goes to the end of the list and only for members of a group. It is a fresh
    // object, so identity is enough to tell it from the others.
    const rungs = [...list, ...(group ? [own] : [])].map((one) => ({
      rung: one,
      isOwn: one === own,
      isChosen: one.userId === this.chosen,
      ...(one === own && { climbedFrom }),
      // Decided at the moment of the tap: the chosen rung starts the challenge, another one
      // becomes the choice.
      choose: () => (one.userId === this.chosen ? this._onBtnChallengeTouchEnd() : this.choose(one.userId)),
    }));
    fillRows(this.$ui._rungs, rung, rungs);
    // range(3, 0, -1) gives 3, 2, 1, since the end is left out: the row to begin with comes last.
    // For members of a group the list is empty.
    const steps = group
      ? []
      : range(groupCount, 0, -1).map((step) => ({ group: step, choose: () => this.chooseGroup() }));
    fillRows(this.$ui._steps, groupStep, steps);
  }

  private showPromotion(state: QualifyingState): void {
    // A group without a rule gets an empty text, an unmet demand is named, and otherwise the text
    // says that the way is free. The button is only dimmed to 130, not blocked, because its
    // handler checks again and tells what is missing.
    const rule = promotionFrom(state.group);
    const missing = rule && missingFor(rule, state);
    const [key, params] = missing ?? [rule ? '5_pvpQualifying25' : ''];
    this.$ui._labPromote.$i18nLabel.init(key, params);
    this.$ui._btnPromote.opacity = rule && !missing ? 255 : 130;
  }

  /** Outside its hours nobody can be fought, and gates stand before them. */
  private showHours(): void {
    // Runs from the timer as well as from updateUI, so it has to cope with a state that hasn't
    // come yet.
    const { $ui } = this;
    const { challengeTime0, challengeTime1, lastMatchTime0 } = pvpQualifyingHelper.getTimeInfo();
    const isOpen = pvpQualifyingHelper.isOpenNow();
    const isBefore = AppMain.Invoke.userData.getServerTime() < challengeTime0;
    // The countdown has three stretches: to challengeTime0 before the opening, to challengeTime1
    // while the ladder is open, and to lastMatchTime0 after that.
    const [until, around] = isOpen
      ? [challengeTime1, 'arena_seasonEnds']
      : [isBefore ? challengeTime0 : lastMatchTime0, isBefore ? 'arena_opensIn' : 'arena_nextSeason'];
    $ui._labTime.$Countdown.until(until, { around });
    $ui._gates.active = $ui._plate.active = $ui._labClosed.active = !isOpen;
    // The opponent is filled in at any hour by choose; this line alone decides whether that side
    // is seen.
    $ui._theirs.active = $ui._labNameRight.active = $ui._labPowerRight.active = $ui._teamRight.active = isOpen;
    const { left, all } = pvpQualifyingHelper.challengesLeft();
    $ui._labLeft.$i18nLabel.init('5_pvpQualifying6', [left, all]);
    // Compares with 0 itself, because a state that is still missing doesn't make the player a
    // newcomer.
    const isNew = pvpQualifyingHelper.getState()?.group === 0;
    // A newcomer's tap leads to the groups at any hour, so the button is lit at once. The others
    // need open gates, an opponent and a challenge left.
    lightAmber($ui._btnChallenge, isNew || (isOpen && this.chosen > 0 && left > 0));
    const { left: purchases, granted, most } = pvpQualifyingHelper.purchasesLeft();
    const { vip = 0 } = AppMain.Invoke.userData.getUserInfo();
    // The caption is the first label found inside the button; another one placed before it would
    // get this text instead.
    $ui._btnBuy.getComponentsInChildren(i18nLabel)[0].init('arena_buy', [purchases, granted]);
    $ui._labPurchases.$i18nLabel.init('5_pvpQualifying5', [purchases, granted]);
    $ui._labVip.$i18nLabel.init('5_pvpQualifying28', [vip, granted, most]);
  }

  // ---- the two sides

  private showOwnTeam(): void {
    const { heroData, userData } = AppMain.Invoke;
    const saved = netBattleHelper.getBattleData({ scene, mode: BATTLE_MODE.ATTACK });
    // Saved queues without units are skipped. If none has any, the first main team is shown, so
    // the own side isn't empty just because no lineup was saved for the ladder.
    const queue = saved.find((one) => unitsOf(one).length) ?? netBattleHelper.getSaveMainBattleTeamList()[0];
    // Units that the hero data doesn't know are dropped, so the team can be shorter than its
    // lineup.
    const units = unitsOf(queue).flatMap((idAlias) => heroData.getDataByIdAlias(idAlias) ?? []);
    const { _mine, _labNameLeft, _labPowerLeft, _teamLeft } = this.$ui;
    _mine.$duelist.setData('left', units[0]?.id ?? 0);
    _labNameLeft.$i18nLabel.showPlain(userData.getUserInfo().nickname ?? '');
    _labPowerLeft.$Label.string = userData.getMaxCombat();
    // showTeam is given a heroId for each unit, while the own units carry theirs as id; hence the
    // copies.
    showTeam(
      _teamLeft,
      units.map((unit) => ({ ...unit, heroId: unit.id })),
    );
  }

  private choose(userId: number): void {
    // Set first, because showRungs marks the chosen rung by it. The state has to exist here:
    // updateUI has checked it, and the rungs that call this are drawn only afterwards.
    this.chosen = userId;
    const state = pvpQualifyingHelper.getState()!;
    this.showRungs(state);
    const { _theirs, _labNameRight, _labPowerRight, _btnChallenge } = this.$ui;
    const rival = state.list.find((one) => one.userId === userId);
    _theirs.$duelist.setData('right', rival?.heroId ?? 0);
    _labNameRight.$i18nLabel.showPlain(rival?.nickname ?? '');
    _labPowerRight.$Label.string = rival?.combat ?? '';
    if (rival) relabel(_btnChallenge, 'arena_takeRung', [rival.rank]);
    else relabel(_btnChallenge, state.group ? '5_pvpQualifying8' : '5_pvpQualifying46');
    // Empties the team before the question goes out, so the former opponent's lineup is neither
    // shown nor taken into a fight against the new one.
    this.showTheirTeam([]);
    if (!rival) return;
    lookUp('game.currencyHandler.getOtherBattleData', { userId, mode: BATTLE_MODE.DEFENSE, scene }, ({ list }) => {
      // The answer may come late. If A is tapped and then B, A's answer finds B chosen and is
      // dropped; a closed screen drops it too.
      if (this.isValid && this.chosen === userId) this.showTheirTeam(list.slice(0, 1));
    });
  }

  /**
   * Keeps the queue as it came for the fight, while the display leaves out empty slots: [a, null,
   * b] shows two units.
   */
  private showTheirTeam(team: (EnemyQueueData | null)[]): void {
    this.team = team;
    showTeam(this.$ui._teamRight, compact(team[0]?.heroList ?? []));
  }

  _onBtnChallengeTouchEnd(): void {
    const state = pvpQualifyingHelper.getState();
    // The order of the checks decides what the player gets to see: first a battle to go back to,
    // then the choice of a group, then the hours. Purchases are offered only when nothing but the
    // number of challenges stands in the way.
    if (!state || BattlingDataMgr.checkBackBattling(scene)) return;
    if (!state.group) return this.chooseGroup();
    if (!pvpQualifyingHelper.isOpenNow()) return TooltipText.i18nShow('5_pvpQualifying44');
    const rival = state.list.find(({ userId }) => userId === this.chosen);
    // Silent on purpose of the flow: the team is usually just on its way, and the next tap finds
    // it.
    if (!rival || !this.team.length) return;
    if (!pvpQualifyingHelper.challengesLeft().left) return this._onBtnBuyTouchEnd();
    const { userId, rank } = rival;
    CurEmbattleMgr.goEmbattle({
      battleScene: scene,
      battleMode: BATTLE_MODE.ATTACK,
      battleDataEnemy: this.team,
      qualifyingInfo: { group: state.group, userId, rank, enemyRank: rank },
    });
  }

  // ---- ways from here

  _onBtnDefenseTouchEnd(): void {
    CurEmbattleMgr.goEmbattle({ battleScene: scene, battleMode: BATTLE_MODE.DEFENSE });
  }

  _onBtnRefreshTouchEnd(): void {
    // Forgetting the choice lets updateUI take the weakest of the new list, even if the former
    // opponent is still in it.
    this.chosen = 0;
    pvpQualifyingHelper.getList(true, () => this.updateUI());
  }

  _onBtnSweepTouchEnd(): void {
    const state = pvpQualifyingHelper.getState();
    if (!state) return;
    if (!state.group) return this.chooseGroup();
    if (!pvpQualifyingHelper.isOpenNow()) return TooltipText.i18nShow('5_pvpQualifying44');
    // Counts what freeLeft gives and not challengesLeft, on which the single challenge depends.
    const left = pvpQualifyingHelper.freeLeft();
    if (!left) return TooltipText.i18nShow('4_battle7');
    asToastPrefab.show('5_pvpQualifying26', [left], null, () => {
      // Asked only after the dialog was confirmed. The list is fetched again because the sweep
      // changes what is left.
      pvpQualifyingHelper.sweep((getItemList) => {
        getItems.show({ getItemList });
        this.askForList();
      });
    });
  }

  _onBtnPromoteTouchEnd(): void {
    const state = pvpQualifyingHelper.getState();
    if (!state) return;
    if (!state.group) return this.chooseGroup();
    // The same rule and check as in showPromotion, so a dimmed button answers with the demand that
    // dimmed it. Without a rule the tap does nothing.
    const rule = promotionFrom(state.group);
    if (!rule) return;
    const missing = missingFor(rule, state);
    if (missing) return TooltipText.i18nShow(missing[0], missing[1]);
    // The dialog names one less than the places of the next group: with 100 places it says 99.
    asToastPrefab.show('5_pvpQualifying43', [sizeOf(state.group + 1) - 1], null, () => {
      requestOnce('game.pvpQualifyingHandler.promote', {}, () => this.askForList());
    });
  }

  _onBtnBuyTouchEnd(): void {
    // The challenge button comes here too when no challenge is left.
    if (!pvpQualifyingHelper.isOpenNow()) return TooltipText.i18nShow('5_pvpQualifying44');
    openPopup(`${folder}pvpQualifyingBuy`, () => this.askForList());
  }

  _onBtnRecordTouchEnd(): void {
    // The count is cleared in the helper's state before the redraw, so the dot goes at once
    // without a new answer.
    const state = pvpQualifyingHelper.getState();
    if (state) state.visits = 0;
    this.updateUI();
    AppMain.Invoke.Loader.loadPrefab(`${folder}pvpQualifyingRecord`, 'Canvas');
  }

  _onBtnRewardTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(`${folder}pvpQualifyingReward`, 'Canvas');
  }

  _onBtnRankTouchEnd(): void {
    openRanks(`pvpQualifyingRank${firstBoard + (pvpQualifyingHelper.getState()?.group || 1)}`);
  }

  _onBtnShopTouchEnd(): void {
    shopPrefab.show(ShopId.arena);
  }

  _onBtnHelpTouchEnd(): void {
    Help.i18nShow('5_pvpQualifying1', 'arena_ladderHelp');
  }
}
