/*
 * Runs the screen on which the player picks a pool and draws from it. Choosing a tab shows its
 * panel in `_NodeA`; a `BUILD_SELECT` event that carries this panel then makes `refreshUI` fill
 * the stage, promises, prices and counters from the panel's pool. A draw goes to the panel, which
 * hands the result to `deliver`; the parts around the stage fade out, the rewards are shown, and
 * `comeBack` brings the parts back. Meanwhile `watchTime` looks for free draws that come due and
 * events that end.
 */
import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { touchArea } from '../../foundation/layout/controls';
import { box, column, placed, whole } from '../../foundation/layout/pieces';
import { isComponentValid, throttle } from '../../foundation/ui/GameDecorator';
import { Panels } from '../../foundation/ui/Panels';
import { slideIn } from '../../foundation/ui/slideIn';
import { Thor } from '../../foundation/ui/Thor';
import { fullScreen } from '../../home/fullScreen';
import itemNum from '../../home/items/itemNum';
import { getItems } from '../../home/items/rewards/getItems';
import { buildEnmu, buildHelper } from '../buildHelper';
import { buildWishHelper } from '../buildWishHelper';
import { drawButton } from '../pieces/DrawButton';
import { limitedPool, wishPool } from '../pools/EventPool';
import type { Draw, DrawNum } from '../pools/Pool';
import { bestStarOf, showDraw } from '../results/showDraw';
import { blast } from '../reveal/Blast';
import { crate } from '../reveal/Crate';
import { gradeOf } from '../reveal/grades';
import { prepareReveal } from '../reveal/prepareReveal';
import { PoolPanel } from './PoolPanel';
import { stage } from './PoolStage';
import { poolTab } from './PoolTab';
import { sureDraws } from './SureDraws';

/**
 * The values serve as indexes into `tabs` and, plus one, as the numbers of the `_toggle` nodes, so
 * they have to run from 0 to 5.
 */
type Tab = (typeof buildEnmu)[keyof typeof buildEnmu];

const folder = 'mainScene/prefabs/buildPrefab/';
const K = ReminderProfessionType;
/** In the order of `buildEnmu`: the panel, and the dots of what leads to it. */
const tabs: { panel: string; dots: ReminderProfessionType[] }[] = [
  { panel: 'buildSeniorPrefab', dots: [K.BuildHighFree, K.BuildHigh10] },
  { panel: 'buildAttributePrefab', dots: [] },
  { panel: 'buildFriendPrefab', dots: [K.BuildFirendEnable10] },
  { panel: 'buildLimitPrefab', dots: [K.buildLimit] },
  { panel: 'buildPilotPrefab', dots: [K.BuildPilotNormal, K.BuildPilotAdvance] },
  { panel: 'buildWishPrefab', dots: [K.buildWish] },
];
/** Who looks out of the tabs that always show the same. */
const faces: Partial<Record<Tab, number>> = {
  [buildEnmu.advanceBuild]: 21501,
  [buildEnmu.attributeBuild]: 22501,
  [buildEnmu.firendBuild]: 24301,
};
/**
 * `deliver` fades these out and `comeBack` fades them in; both walk this list, so a part added
 * here is both hidden and restored.
 */
const parts = ['_toggleContainer', '_NodeA', '_bottom'];
const leaves = 0.15;

/** Everything that is built or recruited: six pools, each with its tab, its stage and its panel. */
export class buildPrefab extends Thor {
  private panels!: Panels;
  /**
   * It is -1 until the first choice, which is how `choose` knows to leave out the sound and the
   * slide.
   */
  private tab: Tab | -1 = -1;
  /** The next single draw costs nothing, as the button says. */
  private isFree = false;

  override start(): void {
    this.panels = new Panels(this.$ui._NodeA);
    // Each opening of the screen starts with the aces, whatever was chosen before.
    buildHelper.setPilotType(1);
    const asked = buildHelper.getJumpBuildType() as Tab | -1;
    // A request to open a certain tab counts once; without this reset the next opening would land
    // there again.
    buildHelper.setJumpBuildType(-1);
    // This has to come before the search for a first tab, since it decides whether the tabs of
    // events are active.
    this.showTabs();
    for (const [index, { dots }] of tabs.entries()) this.$ui[`_toggle${index + 1}`].$PoolTab.watch(dots);
    const first = ([0, 1, 2, 3, 4, 5] as Tab[]).find((tab) => this.tabOf(tab).active) ?? 0;
    // A request for an event that isn't running falls back to the first active tab.
    this.choose(asked !== -1 && this.tabOf(asked).active ? asked : first);
    Event.on(EventKeyEnum.BUILD_SELECT, this.refreshUI, this);
    for (const key of [
      EventKeyEnum.change_bag_propertyList,
      EventKeyEnum.BUILD_WISHLIST,
      EventKeyEnum.build_wish_set_hero,
      EventKeyEnum.BUILD_PILOTREFRESH,
      EventKeyEnum.login_succ,
    ]) {
      // These events can change what the panel or the tab faces show, so each leads to a full
      // refresh and not to a new choice of tab.
      Event.on(key, this.refreshPanel, this);
    }
    this.schedule(this.watchTime, 1);
    prepareReveal(this.node);
  }

  /** Cards may have drawn again. */
  override onOpacityByFullScreen(opacity: 0 | 255): void {
    // Draws shown as cards rely on this: `deliver` leaves the parts hidden and the touches
    // blocked, and they come back when this screen is fully visible again.
    if (opacity === 255) this.comeBack();
  }

  // ---- tabs

  private tabOf(tab: Tab) {
    return this.$ui[`_toggle${tab + 1}`];
  }

  /** Builds of events have one while they run. */
  private showTabs(): void {
    const [limited, wish] = [limitedPool(), wishPool()];
    const { $ui } = this;
    $ui._toggle4.active = Boolean(limited);
    $ui._toggle6.active = Boolean(wish);
    if (limited) $ui._toggle4.$PoolTab.countDown(limited.endsAt);
    if (wish) $ui._toggle6.$PoolTab.countDown(wish.endsAt);
  }

  private choose(tab: Tab): void {
    // The chosen tab can be touched again without a reload, a sound or a slide.
    if (tab === this.tab) return;
    const isFirst = this.tab === -1;
    this.tab = tab;
    // This follows the change of `tab`, as the lit tab is found by comparing with it.
    this.lightTabs();
    const { panel } = tabs[tab];
    // The refresh is passed as a callback because `panel` finds nothing until `Panels` has the new
    // one on show.
    this.panels.show(panel, `${folder}${panel}`, () => this.refreshPanel());
    if (isFirst) return;
    AppMain.Invoke.AudioMgr.playSound('cardTurn');
    slideIn(this.$ui._NodeA, { x: 40 });
  }

  private lightTabs(): void {
    // The number is a stand-by face for when no event runs; the tab is hidden then but still gets
    // a picture. The wish tab below has one too, for when no unit is wished for.
    const limited = limitedPool()?.row.hero_show ?? 23501;
    const pilot = buildHelper.getPilotByStepData().pilot;
    const wished = buildWishHelper.getWishHeroId() ?? 25501;
    const all = {
      ...faces,
      [buildEnmu.limitBuild]: limited,
      [buildEnmu.pilotBuild]: pilot,
      [buildEnmu.wishBuild]: wished,
    };
    // All six are drawn anew, so the tab that was lit before goes dark.
    for (const tab of Object.values(buildEnmu)) this.tabOf(tab).$PoolTab.show(all[tab]!, tab === this.tab);
  }

  _onToggle1TouchEnd(): void {
    this.choose(buildEnmu.advanceBuild);
  }

  _onToggle2TouchEnd(): void {
    this.choose(buildEnmu.attributeBuild);
  }

  _onToggle3TouchEnd(): void {
    this.choose(buildEnmu.firendBuild);
  }

  _onToggle4TouchEnd(): void {
    this.choose(buildEnmu.limitBuild);
  }

  _onToggle5TouchEnd(): void {
    this.choose(buildEnmu.pilotBuild);
  }

  _onToggle6TouchEnd(): void {
    this.choose(buildEnmu.wishBuild);
  }

  /** A free draw may come due; an event that ends while the player looks at it says so and goes. */
  private watchTime(): void {
    // There may be no panel on show yet, and the empty object lets `pool` be undefined then.
    const { pool } = this.panel ?? {};
    // `isFree` holds what the button last said. When the pool says otherwise, the refresh brings
    // the button up to date.
    if (pool && pool.isFree !== this.isFree) this.refreshPanel();
    // This is read before `showTabs` changes it. Only a tab that was active before and isn't after
    // belongs to an event that has just ended; in all other cases the method stops below.
    const isShown = this.tabOf(this.tab as Tab).active;
    this.showTabs();
    if (!isShown || this.tabOf(this.tab as Tab).active) return;
    TooltipText.i18nShow('7_activity57');
    // The senior pool is the place to go, as `showTabs` never hides its tab.
    this.choose(buildEnmu.advanceBuild);
  }

  // ---- the pool on show

  private get panel(): PoolPanel | null | undefined {
    // Both a missing node and a node without a `PoolPanel` are possible, so callers use `?.`.
    return this.panels.shown?.getComponent(PoolPanel);
  }

  private refreshPanel(): void {
    // The tabs are lit again too, because the featured or wished unit on them may have changed
    // along with the panel.
    this.lightTabs();
    this.panel?.refresh();
  }

  private refreshUI(panel: PoolPanel): void {
    const { pool } = panel;
    // An event from a panel that is no longer on show would put the wrong pool on the stage, and
    // an ended event has no pool to show.
    if (!pool || panel !== this.panel) return;
    const { $ui } = this;
    this.isFree = pool.isFree;
    $ui._stage.$PoolStage.show(panel.sceneOf(pool));
    $ui._drawLabels.$SureDraws.show(pool.promises, panel.note);
    // A free draw shows the pool's own word and no price; otherwise the button has the common word
    // and the price of one.
    $ui._wishOne.$DrawButton.show(this.isFree ? pool.freeWord : '4_wish38', this.isFree ? null : pool.price(1));
    $ui._wishTen.$DrawButton.show('4_wish39', pool.price(10));
    const [diamonds] = pool.row.one_costdiamond;
    const [ticket] = pool.row.one_costitem;
    // The names mislead: `_itemNumGold` counts what `one_costdiamond` asks for, and
    // `_itemNumDiamond` counts the ticket from `one_costitem`. Either is hidden when the pool has
    // no such cost.
    $ui._itemNumGold.active = Boolean(diamonds);
    if (diamonds) $ui._itemNumGold.$itemNum.setData({ id: diamonds.id });
    $ui._itemNumDiamond.active = Boolean(ticket);
    if (ticket) $ui._itemNumDiamond.$itemNum.setData({ id: ticket.id });
  }

  _onSeeTouchEnd(): void {
    this.panel?.help();
  }

  // ---- drawing

  _onWishOneTouchEnd(): void {
    this.draw(1);
  }

  _onWishTenTouchEnd(): void {
    this.draw(10);
  }

  /**
   * Both buttons end up here, so they share one throttle.
   */
  @throttle(200)
  private draw(num: DrawNum): void {
    this.panel?.draw(num, (draw) => this.deliver(draw));
  }

  /** The panels make room, and everybody turns to the gate. */
  private deliver(draw: Draw): void {
    const { shows } = draw.pool;
    const isCards = shows === 'reveal' || shows === 'cards';
    // The result may arrive after the screen is gone. Its nodes can't be used then, so rewards
    // still pop up by themselves, while a draw meant for cards shows nothing.
    if (!this.isValid) return isCards ? undefined : showRewards(draw);
    const { $ui } = this;
    AppMain.Invoke.AudioMgr.playSound('crateClack');
    // Touches stay blocked until `comeBack`, so every way out of this method below has to lead
    // there, directly or through `onOpacityByFullScreen`.
    $ui._blockLayer.active = true;
    for (const part of parts) tween($ui[part]).to(leaves, { opacity: 0 }).start();
    $ui._stage.$PoolStage.look();
    if (isCards) return showDraw(draw);
    // These draws have no crate: the popup opens and the parts return at once.
    if (shows === 'rewards') {
      showRewards(draw);
      return this.comeBack();
    }
    const best = bestStarOf(draw.rewards);
    // The stage is emptied for the crate, and only `refreshUI` puts a scene on it again.
    $ui._stage.$PoolStage.clear();
    $ui._crateBox.$Crate.play(best, () => {
      // The rewards come before the check, so they are shown even if the screen was closed while
      // the crate played. The blast and the return need its nodes and are skipped then.
      showRewards(draw);
      if (!this.isValid) return;
      $ui._blast.$Blast.burst(gradeOf(best));
      this.comeBack();
    });
  }

  @isComponentValid
  private comeBack(): void {
    const { $ui } = this;
    for (const part of parts) {
      // The fade-out takes 0.15 and may still be running, above all for draws of the kind
      // `rewards`. Left alone it would pull the opacity down against the new tween.
      tweens.stop($ui[part]);
      tween($ui[part]).to(0.2, { opacity: 255 }).start();
    }
    $ui._blockLayer.active = false;
    // The draw may have changed prices, promises and the free draw, so everything is read again.
    this.refreshPanel();
  }
}

/** Without cards; the popup reveals who is new. */
function showRewards({ rewards }: Draw): void {
  getItems.show({ getItemList: rewards });
}

const counter = { top: 14, safe: true };

/**
 * The names tie this layout to the class: `_wishOne` is read as `$ui._wishOne` and its touch goes
 * to `_onWishOneTouchEnd`, just as `_see` belongs to `_onSeeTouchEnd`. Renaming a piece means
 * renaming both.
 */
export default fullScreen(buildPrefab, { title: 'ui_build', help: '_see', home: true, background: stage('_stage') }, [
  placed('_itemNumGold', itemNum, { right: 240, ...counter }),
  placed('_itemNumDiamond', itemNum, { right: 80, ...counter }),
  column('_toggleContainer', { left: 16, top: 84, width: 184, height: 500, gap: 8, safe: true }, [
    poolTab('_toggle1', '8_build_1', 'ui_poolOfAll'),
    poolTab('_toggle2', 'ui_poolOfCamp', 'ui_poolYourChoice'),
    poolTab('_toggle3', '8_build_3', 'ui_poolOfFriends'),
    poolTab('_toggle4', '8_build_4'),
    poolTab('_toggle5', '6_build_10001', 'ui_poolOfPilots'),
    poolTab('_toggle6', '5_buildWish0'),
  ]),
  box('_NodeA', { right: 16, top: 84, width: 264, height: 500, safe: true }),
  box('_bottom', { left: 0, right: 0, bottom: 0, height: 100, safe: true }, [
    sureDraws('_drawLabels', { left: 232, bottom: 10 }),
    drawButton('_wishOne', { right: 360, bottom: 16, width: 200, height: 70 }),
    drawButton('_wishTen', { right: 16, bottom: 16, width: 328, height: 70 }, true),
  ]),
  crate('_crateBox', { active: false }),
  blast('_blast'),
  touchArea('_blockLayer', { ...whole, active: false }),
]);
