/*
 * Runs the unit screen around two pieces of state, the record of the chosen unit and the current
 * page, and brings head, lock, tabs, dots, balances, stand and panels in line with them. The
 * choice comes in as an event and goes through select; the arrows merely emit a step and leave it
 * to the listener to name the next unit. Pages change through goTo, which does nothing until a
 * unit is chosen. It sets the page before anything else moves, because widths, balances and panel
 * data are all worked out from it.
 */
import { Currency } from '../data/bag/itemKinds';
import { JumpManager } from '../data/jumps/JumpManager';
import * as to from '../data/jumps/jumpIds';
import { ReminderProfessionType as Kind } from '../data/reminders/ReminderProfessionType';
import { game } from '../engine/Game';
import type { Node } from '../engine/node/Node';
import { windowChanged } from '../engine/Screen';
import { tween, tweens } from '../engine/time/Tween';
import { AppMain } from '../foundation/AppMain';
import { EventKeyEnum, type UnitChange } from '../foundation/EventKeyEnum';
import { Event } from '../foundation/EventManager';
import { openPopup } from '../foundation/loader/openPopup';
import { throttle } from '../foundation/ui/GameDecorator';
import { Thor } from '../foundation/ui/Thor';
import { cardHelper } from './cardHelper';
import { askLevelReset, askStarReset } from './growth/startOver';
import { growthDots } from './growthDots';
import type { HeroRecord } from './power/HeroCalculator';
import { isReformable } from './reform/reforms';
import { isUpright, uprightHeight } from './roster/uprightRoster';
import { UnitPanels } from './UnitPanels';
import { type PageViewType, pageViewType, screens, type UnitPage, unitPages } from './unitPages';

/**
 * Takes the place of gold among the balances on the star page.
 */
const alloy = 1001;
const slideSeconds = 0.5;
/**
 * In seconds, like slideSeconds; onLevelUp turns it into milliseconds.
 */
const ringPause = 0.3;
/** The room that the tabs take on the left. */
const tabsWidth = 114;
/**
 * What the roster page keeps free beside the unit, on the left after the list; entriesWidth does
 * the same on the right.
 */
const toolsWidth = 108;
const entriesWidth = 116;
export const barHeight = 104;
const rosterWidth = 694;
const cardWidth = 134;
/**
 * Reached at a height of 900, since 900 / 720 = 1.25. Taller windows don't enlarge the unit
 * further.
 */
const mostUnitScale = 1.25;
/**
 * Shared by the button and the tab that lead to the same page, so that their dots agree.
 */
const growthKinds = [...growthDots, Kind.AddPilotByMainHeroIdAlias];

type Panel = Thor & { setData?(data: unknown): void; updateUI?(): void };

/** The units: the roster beside one unit large on its stand, and the pages on which it grows. */
export class torvikPrefab extends Thor {
  /**
   * Null until the first choice; what needs a unit returns early until then.
   */
  private selectHeroInfo: HeroRecord | null = null;
  /**
   * The roster is 0, and the code relies on that: a plain truth test tells it from the pages that
   * have an entry in unitPages.
   */
  private page: PageViewType = pageViewType.HeroNormal;
  /** Whoever sent the player here wants the first unit trained. */
  private opensTraining = false;
  /**
   * Finds the holders by name among this screen's nodes and comes back to fillPanel for the data.
   */
  private readonly panels = new UnitPanels(
    (name) => this.$ui[name],
    (panel) => this.fillPanel(panel),
  );
  /**
   * The filter that was last asked for. It serves again when a list is wanted without one.
   */
  private selectRace = 0;
  private selectJob = 0;
  /** From where the next unit comes in. */
  private step: -1 | 0 | 1 = 0;
  /**
   * In milliseconds of performance.now().
   */
  private lastRing = 0;

  override start(): void {
    const { _navigationPrefab } = this.$ui;
    // The handlers are set before the roster is loaded at the end, so that what it says while it
    // loads is heard and opensTraining is already decided.
    Event.on(EventKeyEnum.TORVIKUPDATE, this.onUpdate, this);
    Event.on(EventKeyEnum.HANDBOOKPREFAB, this.onHandbook, this);
    Event.on(EventKeyEnum.TORVIKUPDATEGETLISTDATA, this.onListAsked, this);
    Event.on(EventKeyEnum.TORVIKUPDATEUPDATERESOURCE, this.onBalances, this);
    Event.on(EventKeyEnum.TORVIKHEROUPGRADEEFFECT, this.onLevelUp, this);
    Event.on(EventKeyEnum.UPDATEHEROSTEPS, this.onStepUp, this);
    Event.on(EventKeyEnum.PILOT_SELECT, this.readAgain, this);
    Event.on(EventKeyEnum.UPDATEALLHEROATTR, this.onAllWorkedOut, this);
    Event.on(EventKeyEnum.login_succ, this.onLogin, this);
    game.screen.on(windowChanged, this.arrange, this);
    _navigationPrefab.$navigationPrefab.switch('_btnJijia');
    this.showBalances();
    this.arrange();
    // It holds for one opening. An older unit screen, which closes for this one, must leave it alone.
    this.opensTraining = cardHelper.getTorvikJumpType() === pageViewType.HeroHandBookInfo;
    cardHelper.setTorvikJumpType(pageViewType.HeroNormal);
    AppMain.Invoke.Loader.loadPrefab('mainScene/prefabs/torvikPrefab/torvikHeroSelectPrefab', this.$ui._node_content);
  }

  override onDestroy(): void {
    // The window outlives this screen, and arrange would otherwise run on nodes that are gone.
    game.screen.off(windowChanged, this.arrange, this);
  }

  // ---- what others say

  private onUpdate(change: UnitChange, idAlias?: string): void {
    // The same event carries messages for others too, such as the one that onHandbook emits. Those
    // match no case and pass without effect.
    switch (change) {
      case 'updateBaseInfo':
        return this.select(idAlias ?? '');
      case 'updateHeroData':
        return this.readAgain(this.selectHeroInfo?.idAlias);
      case 'updateHero3dModel':
        return this.showOnStand(idAlias);
      case 'updateHeroDataToHeroStarUp':
        return this.goTo(pageViewType.HeroUpgradeStar);
      case 'onToggle1TouchEnd':
        return this.goTo(pageViewType.HeroEquipAndUpgrade);
      case 'updateHeroLockState':
        // The lock of a unit that isn't shown concerns the roster alone.
        if (idAlias === this.selectHeroInfo?.idAlias) this.readAgain(idAlias);
        return;
      case 'refreshReminderBtnDevelop':
      case 'refreshReminderBtnHandbookData':
      case 'refreshReminderBtnReform':
        return this.showDots();
    }
  }

  private onHandbook(change: string): void {
    if (change !== 'updateHandBookScollView') return;
    this.showDots();
    Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateScrollviewMechaRedPoint');
  }

  private onListAsked(change: string, filter?: { selectRace: number; selectJob: number; idAlias?: string }): void {
    // The answer goes out under the same event as the question and so arrives here as well. This
    // line drops it; without it, each answer would call for another.
    if (change !== 'getHeroBaseData') return;
    if (filter) [this.selectRace, this.selectJob] = [filter.selectRace, filter.selectJob];
    const { selectRace, selectJob } = this;
    const heroDatas = cardHelper.getCalcHeroEmbattleData({ selectRace, selectJob });
    // A filter's own idAlias is passed on even when it is undefined. The '0' goes out only when
    // the list is asked for without a filter.
    const idAlias = filter ? filter.idAlias : '0';
    Event.emit(EventKeyEnum.TORVIKUPDATEGETLISTDATA, 'setHeroBaseData', { heroDatas, idAlias });
  }

  /** The record as the store has it now; the unit stays on its stand. */
  private readAgain(idAlias?: string): void {
    const hero = AppMain.Invoke.heroData.getDataByIdAlias(idAlias ?? '');
    // For a unit that the store no longer has, the last record stays in use until select brings
    // another.
    if (!hero) return;
    this.selectHeroInfo = hero;
    this.updateBaseInfo();
  }

  private onAllWorkedOut(): void {
    // Reads again only if the figure has changed: with 500 on record and 520 in the store it
    // emits, and the event comes back through onUpdate to readAgain. With nobody chosen, the empty
    // key finds nothing.
    const { idAlias = '', combat } = this.selectHeroInfo ?? {};
    const stored = AppMain.Invoke.heroData.getMap(true)[idAlias];
    if (stored && stored.combat !== combat) Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateHeroData');
  }

  /** After a lost line: the bag came anew. */
  private onLogin(): void {
    Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateDataSelectHeroScollView', this.selectHeroInfo?.idAlias ?? '-1');
  }

  private onLevelUp(isHeld?: boolean): void {
    const now = performance.now();
    // A held button raises levels faster than rings should follow. With levels at 0, 0.1, 0.2 and
    // 0.35 seconds, rings run at 0 and 0.35. A single tap rings regardless, and the pause counts
    // from it too.
    if (isHeld && now - this.lastRing < ringPause * 1000) return;
    this.lastRing = now;
    this.$ui._stand.$unitStand.runRing();
  }

  private onStepUp(): void {
    AppMain.Invoke.AudioMgr.playSound('heroStep');
    this.$ui._stand.$unitStand.lightUp();
  }

  // ---- the unit

  private select(idAlias: string): void {
    // An unknown idAlias changes nothing: the earlier unit stays chosen and on its stand.
    const hero = AppMain.Invoke.heroData.getDataByIdAlias(idAlias);
    if (!hero) return;
    this.selectHeroInfo = hero;
    this.$ui._stand.$unitStand.showUnit(hero.id, this.step);
    // The direction is used up. A unit chosen next by its card must not slide in from a side.
    this.step = 0;
    this.updateBaseInfo();
    Event.emit(EventKeyEnum.HANDBOOKPREFAB, 'updatHeroCollect', idAlias);
    // This page is filled from a config row found by the unit's id, so a new unit needs a new row.
    if (this.page === pageViewType.HeroHandBookInfo) this.panels.fill();
    if (!this.opensTraining) return;
    // Cleared before the page changes, so that later choices don't lead to training again. It had
    // to wait for this point because goTo refuses while nobody is chosen.
    this.opensTraining = false;
    this.goTo(pageViewType.HeroHandBookCollect);
  }

  /** The unit that a page works on, else the chosen one. */
  private showOnStand(idAlias = ''): void {
    // A missing idAlias, or one that the store doesn't have, falls back to the chosen unit.
    const hero = AppMain.Invoke.heroData.getMap(true)[idAlias] ?? this.selectHeroInfo;
    if (hero) this.$ui._stand.$unitStand.showUnit(hero.id);
  }

  private updateBaseInfo(): void {
    const hero = this.selectHeroInfo;
    if (!hero) return;
    this.$ui._head.$unitHead.setData(hero);
    this.$ui._lock.$unitLock.setData(hero);
    this.$ui._toggle3.active = isReformable(hero.id);
    // The arrows can lead from a unit with reforms to one without. Its tab has just been hidden,
    // so the page has to give way too.
    if (this.page === pageViewType.HeroReform && !isReformable(hero.id)) this.goTo(pageViewType.HeroEquipAndUpgrade);
    this.showDots();
  }

  private showDots(): void {
    const hero = this.selectHeroInfo;
    if (!hero) return;
    const { $ui } = this;
    const { id, idAlias } = hero;
    // Most dots go by idAlias, the single unit. The handbook's goes by id, which units of the same
    // kind share.
    for (const way of [$ui._btn_develop, $ui._toggle1]) way.$Reminder.refreshReminder(growthKinds, idAlias);
    $ui._btn_handbook.$Reminder.refreshReminder(Kind.HANDBOOKPREFABBYNEWHEROID, id);
    $ui._btn_handbookData.$Reminder.refreshReminder(Kind.MainHeroByHeroIdAliasHeroData);
    $ui._toggle2.$Reminder.refreshReminder(Kind.MainHeroStarUpBySingleHeroIdAlias, idAlias);
    $ui._toggle3.$Reminder.refreshReminder(Kind.TORVIKREFORMBYHEROALLSKILL, { heroInfo: hero });
  }

  // ---- what it can spend

  /** While levels run up, the panel tells what is left of each. */
  private onBalances(change: string, { torvikExp = 0, gold = 0 } = {}): void {
    if (change === 'updatePivotResource') this.showBalances(torvikExp, gold);
  }

  private showBalances(torvikExp = 0, gold = 0): void {
    const { _res1, _res2 } = this.$ui;
    const isStarUp = this.page === pageViewType.HeroUpgradeStar;
    // Made transparent instead of inactive, so the node itself stays active while the star page
    // hides it.
    _res1.opacity = isStarUp ? 0 : 255;
    _res1.$itemNum.setData({ id: Currency.combatData, num: torvikExp });
    // Alloy goes without a number, while gold gets the one passed in, or 0.
    _res2.$itemNum.setData(isStarUp ? { id: alloy } : { id: Currency.gold, num: gold });
  }

  // ---- pages

  private get isRoster(): boolean {
    return this.page === pageViewType.HeroNormal;
  }

  private goTo(page: PageViewType): void {
    // A second tap on the same tab ends here, before it could close and reopen the panels.
    if (page === this.page || !this.selectHeroInfo) return;
    const wasRoster = this.isRoster;
    const before = this.page;
    // Set first: showBalances, moveStand, isRoster and fillPanel read it below.
    this.page = page;
    // There the player chooses the unit on the page itself.
    this.$ui._node_arrows.active = page !== pageViewType.HeroUpgradeStar;
    this.showBalances();
    this.moveStand();
    // The old panels close before enter opens the new ones. The roster, page 0, has none to close.
    if (before) this.panels.close();
    // A page may have put another unit on the stand through updateHero3dModel; this brings the
    // chosen one back.
    this.showOnStand();
    if (page) this.enter(unitPages[page]);
    // Only the way to or from the roster slides. From tab to tab both page nodes stay where they
    // are.
    if (wasRoster !== this.isRoster) this.turnPage();
  }

  /** The roster and the growth pages change places. */
  private turnPage(): void {
    const { _node_Page1, _node_Page2, _navigationPrefab } = this.$ui;
    const { isRoster } = this;
    AppMain.Invoke.AudioMgr.playSound('torvikUIMove');
    const [comes, goes]: Node[] = isRoster ? [_node_Page1, _node_Page2] : [_node_Page2, _node_Page1];
    _navigationPrefab.active = isRoster;
    // A fade from an earlier turn may still be running. Its last step would switch off the very
    // page that now comes in.
    for (const node of [comes, goes]) tweens.stop(node);
    // On its way out it still lies under the finger.
    game.touch.rest(goes);
    comes.active = true;
    comes.opacity = 0;
    tween(comes).to(slideSeconds, { opacity: 255 }, 'sineIn').start();
    // One full width to the left: a screen 1280 wide moves the roster page to -1280. On the way
    // back it starts from there and ends at 0.
    const away = -this.node.width;
    if (isRoster) _node_Page1.x = away;
    tween(_node_Page1)
      .to(slideSeconds, { x: isRoster ? 0 : away }, 'cubicInOut')
      .start();
    // A growth page vanishes in 0.1 seconds, as the roster slides back over its place; the roster
    // itself takes the full half second. Either is switched off only after its fade.
    tween(goes)
      .to(isRoster ? 0.1 : slideSeconds, { opacity: 0 })
      .call(() => {
        goes.active = false;
      })
      .start();
  }

  private enter(page: UnitPage): void {
    const { _btn_next, _node_btn } = this.$ui;
    // Handbook pages have no tab, so no name matches and all toggles end up unchecked.
    for (const toggle of _node_btn.$ToggleGroup.toggles) toggle.isChecked = toggle.node.name === page.tab;
    // Keeps the arrow 40 clear of the panels: the star page, 632 wide, puts it 672 from the right.
    // The other sides stay as they were.
    _btn_next.$Widget.place = { ..._btn_next.$Widget.place, right: page.width + 40 };
    this.panels.open(page);
  }

  private fillPanel(node: Node): void {
    const hero = this.selectHeroInfo;
    const panel = node.getComponent<Panel>('Thor');
    // A panel without setData is left as it is.
    if (!hero || !panel?.setData) return;
    const isInfo = this.page === pageViewType.HeroHandBookInfo;
    panel.setData(
      isInfo ? { config: AppMain.Invoke.Config.get('heroIndex')?.getRowFromColName('id', hero.id) } : hero.idAlias,
    );
  }

  // ---- places

  private arrange(): void {
    const { _node_content, _room } = this.$ui;
    // Upright, the roster lies below over the full width: left is 0, and the room begins at 104
    // plus uprightHeight. Otherwise it takes listWidth on the left and only the bar stays below.
    const [left, below] = isUpright() ? [0, uprightHeight] : [this.listWidth, 0];
    _node_content.width = left || this.node.width;
    _room.$Widget.place = { ..._room.$Widget.place, left, bottom: barHeight + below };
    // Without a slide, because the window has already changed.
    this.moveStand(0);
  }

  /** A wider window has room for one more card in a row. */
  private get listWidth(): number {
    const { left, right } = game.screen.notch;
    // Counts what the notch leaves: 1600 less 47 is 1553 and gives 694 + 134 = 828, while 1540
    // less 47 is 1493 and stays at 694.
    return rosterWidth + (this.node.width - left - right >= 1500 ? cardWidth : 0);
  }

  /** The unit stands in the middle of the room that its page leaves. */
  private moveStand(seconds = slideSeconds): void {
    const { _stand } = this.$ui;
    const { height } = this.node;
    const below = isUpright() && this.isRoster ? uprightHeight : 0;
    // Left and right are what is taken on either side. Half their difference is how far the middle
    // of the free room lies from the middle of the screen.
    const [left, right] = this.page
      ? [tabsWidth, unitPages[this.page].width + 16]
      : [(below ? 0 : this.listWidth) + toolsWidth, entriesWidth];
    const { notch } = game.screen;
    // On a screen of 1280 × 720 without a notch, the roster takes 694 + 108 = 802 and 116, so x is
    // 343, y is 146 - 360 = -214 and the scale 0.82. The equipment page takes 114 and 418, which
    // gives x -152, y -262 and scale 1.
    const place = {
      x: (notch.left + left - notch.right - right) / 2,
      y: (this.isRoster ? 146 : 98) + below - height / 2,
      scale: Math.min(mostUnitScale, height / 720) * (this.isRoster && !below ? 0.82 : 1),
    };
    // An earlier slide would otherwise keep pulling the stand to its old goal, even after a place
    // set at once.
    tweens.stop(_stand);
    if (!seconds) Object.assign(_stand, place);
    else tween(_stand).to(seconds, place, 'cubicInOut').start();
  }

  // ---- touches

  override _onBtnCloseTouchEnd(): void {
    // From a growth page the first tap leads to the roster; only there does it close the screen.
    if (this.isRoster) return super._onBtnCloseTouchEnd();
    this.goTo(pageViewType.HeroNormal);
  }

  _onBtn_developTouchEnd(): void {
    this.goTo(pageViewType.HeroEquipAndUpgrade);
  }

  _onBtn_starUpTouchEnd(): void {
    this.goTo(pageViewType.HeroUpgradeStar);
  }

  _onBtn_handbookDataTouchEnd(): void {
    this.goTo(pageViewType.HeroHandBookCollect);
  }

  _onBtn_handbookTouchEnd(): void {
    this.goTo(pageViewType.HeroHandBookInfo);
  }

  _onToggle1TouchEnd(): void {
    this.goTo(pageViewType.HeroEquipAndUpgrade);
  }

  _onToggle2TouchEnd(): void {
    this.goTo(pageViewType.HeroUpgradeStar);
  }

  _onToggle3TouchEnd(): void {
    this.goTo(pageViewType.HeroReform);
  }

  @throttle(500)
  _onBtn_frontTouchEnd(): void {
    this.stepTo(-1);
  }

  @throttle(500)
  _onBtn_nextTouchEnd(): void {
    this.stepTo(1);
  }

  private stepTo(step: -1 | 1): void {
    // The listener may name the next unit while the event is still being emitted, and select then
    // reads the side from here.
    this.step = step;
    Event.emit(EventKeyEnum.TORVIKUPDATEACROSSPAGE, 'updateHeroSelect_acrossPage', step);
    // Needed even though select clears it: if no unit follows, the step would wait for the next
    // one chosen by hand.
    this.step = 0;
  }

  _onBtn_pilotTouchEnd(): void {
    JumpManager.jump(to.PILOTS);
  }

  _onBtn_eqResTouchEnd(): void {
    if (this.selectHeroInfo) {
      openPopup(screens.resonance, { info: this.selectHeroInfo });
    }
  }

  _onBtnChkInfoTouchEnd(): void {
    this.$ui._node_attr.active = true;
  }

  _onNode_attrTouchEnd(): void {
    // A tap on the open figures themselves puts them away.
    this.$ui._node_attr.active = false;
  }

  _onBtn_starResetTouchEnd(): void {
    if (this.selectHeroInfo) askStarReset(this.selectHeroInfo);
  }

  _onBtn_levelResetTouchEnd(): void {
    if (this.selectHeroInfo) askLevelReset(this.selectHeroInfo, this);
  }
}
