/*
 * Lets the player raise the chosen robot one level at a time. `draw` shows the current and the
 * next level, and `showPrice` the cost and the state of the button. A press asks the server; its
 * reply updates the helper's state first and then emits the event that brings `onRaised` back to
 * `draw`, or closes the screen when there is no further level cost. The robot is read from the
 * helper each time and not kept here.
 */
import { Skeleton } from '../../../engine/skeleton/Skeleton';
import { AppMain } from '../../../foundation/AppMain';
import { TooltipText } from '../../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { amberButton, lightAmber, list, popup } from '../../../foundation/layout/controls';
import { figure, heading } from '../../../foundation/layout/figures';
import { color } from '../../../foundation/layout/look';
import {
  box,
  fill,
  has,
  type Piece,
  picture,
  placed,
  richText,
  row,
  screen,
  text,
} from '../../../foundation/layout/pieces';
import { isComponentValid } from '../../../foundation/ui/GameDecorator';
import { shine } from '../../../foundation/ui/shine';
import { Thor } from '../../../foundation/ui/Thor';
import itemIcon from '../../../home/items/itemIconPrefab';
import { checkCosts, showCosts } from '../../../home/prices/costs';
import { starRow } from '../../../units/pieces/starRow';
import { robotCosts } from '../pieces/robotCosts';
import robotMilestone, { milestonesOf } from '../pieces/robotMilestone';
import { SkillWords } from '../pieces/SkillWords';
import { coolDownOf, showSkillText } from '../pieces/skillText';
import { type RobotEntry, reinforceHelper } from '../reinforceHelper';

/** Raises the chosen robot level by level: what the next one brings, and what it takes. */
export class reinforceUplevPrefab extends Thor {
  /**
   * The level last drawn. Levels start at 0, so -1 can only mean that nothing was drawn yet.
   */
  private shownLevel = -1;

  override start(): void {
    Event.on(EventKeyEnum.reinforce_upStar, this.onRaised, this);
    // A change in the bag affects only what the player can pay, so the rest isn't drawn again.
    Event.on(EventKeyEnum.change_bag_propertyList, this.showPrice, this);
    this.draw();
  }

  /**
   * Must be read afresh: the helper builds new entries after every raise, so a kept one would
   * still show the old level. A robot has to be chosen before this screen opens, since
   * `selectRobot` starts as null.
   */
  private get robot(): RobotEntry {
    return reinforceHelper.getReinforceData().selectRobot!;
  }

  private draw(): void {
    const { robot, $ui } = this;
    const { id, star, lev } = robot;
    const { rules } = reinforceHelper;
    $ui._icon.$itemIconPrefab.setItemId(id);
    $ui._heroName.$i18nLabel.init(AppMain.Invoke.Card.GetNameById(id));
    $ui._starsPrefab.$starsPrefab.setStar(star);
    showSkillText($ui, robot);
    $ui._cdLb.$i18nLabel.init('4_reinforce27', [coolDownOf(robot)]);
    $ui._maxLevLb.$i18nLabel.init('4_reinforce30', [rules.levelCap(id, star)]);
    $ui._nowLev.$Label.string = lev;
    $ui._nowAtr.$Label.string = Math.floor(reinforceHelper.attackOf(robot));
    // The keys are the names of the nodes, which the loop below uses to find them. The next attack
    // is computed on a copy with one more level, so the entry itself stays as it is.
    const next = { _nextLev: lev + 1, _nextAtr: Math.floor(reinforceHelper.attackOf({ ...robot, lev: lev + 1 })) };
    for (const [name, value] of Object.entries(next)) {
      // The first drawing sets the figures at once; later ones, after a raise, let them run to the
      // new value.
      if (this.shownLevel < 0) $ui[name].$UpdateLabelValue.jumpTo(value);
      else $ui[name].$UpdateLabelValue.value = value;
    }
    // Set after the loop, which still needs the old value to tell the first drawing from later
    // ones.
    this.shownLevel = lev;
    $ui._scrollview.$ScrollViewE.initScrollview(milestonesOf(robot), 'robotMilestone');
    this.showPrice();
  }

  private showPrice(): void {
    const cost = robotCosts(reinforceHelper.rules.levelCost(this.robot));
    showCosts(this.$ui._scrollviewCost, cost);
    this.$ui._maxLevLb.$Label.color = this.isCapped ? color.amber : color.dim;
    // The button is lit only below the cap and when no cost is marked red. It is only a look: the
    // press checks both again.
    lightAmber(this.$ui._btnStrong, !this.isCapped && cost.every(({ red }) => !red));
  }

  /**
   * The cap depends on the star: with a cap of 20, level 19 can still rise and level 20 can't
   * until the robot gains a star.
   */
  private get isCapped(): boolean {
    const { id, star, lev } = this.robot;
    return lev >= reinforceHelper.rules.levelCap(id, star);
  }

  /**
   * The price is checked before the cap, so a player who lacks both doesn't get the message about
   * the cap.
   */
  _onBtnStrongTouchEnd(): void {
    const { id } = this.robot;
    if (!checkCosts(reinforceHelper.rules.levelCost(this.robot))) return;
    if (this.isCapped) return TooltipText.i18nShow('4_reinforce35');
    // The id is taken at the press, because another robot may be the chosen one by the time the
    // reply comes.
    reinforceHelper.upLevel({ id }, () => {
      // Has to come before the event. `upLevel` leaves the level in the state unchanged, and
      // `onRaised` would draw the old one.
      reinforceHelper.setReinforceLevData(id);
      Event.emit(EventKeyEnum.reinforce_upStar);
      Event.emit(EventKeyEnum.battleCarrierSupportlist);
      TooltipText.i18nShow('4_reinforce34');
      AppMain.Invoke.AudioMgr.playSound('heroUpgrade');
      this.shine();
    });
  }

  /**
   * Also runs after a star-up, which emits the same event. An empty cost list means there is no
   * level left to buy here.
   */
  private onRaised(): void {
    if (reinforceHelper.rules.levelCost(this.robot).length) this.draw();
    else this.close();
  }

  /**
   * Comes last in the reply, after the event that may have led `onRaised` to close this screen,
   * hence the guard.
   */
  @isComponentValid
  private shine(): void {
    // This is the imported function; the method of the same name is reached only through `this`.
    shine(this.$ui._spine_node, this.$ui._spine_node1);
  }
}

const left = { left: 0, width: 390 };
const right = { right: 0, width: 420 };

/** A figure now and after the next level. */
const change = (key: string, now: string, next: string, top: number): Piece =>
  box('change', { ...right, top, height: 62 }, [
    fill('ground', color.ink, { left: 0, right: 0, top: 0, bottom: 0, opacity: 150 }),
    text('name', { key, size: 18, color: color.dim, left: 18, width: 150 }),
    text(now, { size: 24, weight: 600, color: color.dim, right: 172, width: 90 }),
    picture('arrow', 'ui/next', { right: 136, width: 11, height: 18, color: color.cyan }),
    figure(next, { size: 32, right: 18, width: 104, color: '#7df08a' }),
  ]);

/**
 * `_scrollview` takes `robotMilestone` as its cell, and `draw` passes the same name to
 * `initScrollview`; the two must agree.
 */
export default screen(
  reinforceUplevPrefab,
  [
    popup('4_reinforce26', { width: 900, height: 574 }, [
      box('_topLayer', { left: 0, top: 0, width: 96, height: 96 }, [
        placed('_icon', itemIcon, { width: 96, height: 96 }),
        box('_spine_node', { centerY: 110, with: has(Skeleton) }),
      ]),
      text('_heroName', { size: 24, bold: true, left: 114, top: 2, width: 276 }),
      placed('_starsPrefab', starRow(22), { left: 111, top: 38 }),
      text('_cdLb', { size: 18, color: color.dim, left: 114, top: 70, width: 276 }),
      row('arrival', { ...left, top: 111, height: 24, gap: 12 }, [
        heading('4_reinforce6', {}),
        text('_approach', { size: 18 }),
      ]),
      heading('4_reinforce7', { left: 0, top: 140 }),
      richText('_approachEffect', { size: 18, ...left, top: 164 }),
      heading('4_reinforce31', { left: 0, top: 244 }),
      list('_scrollview', { ...left, top: 270, bottom: 0, cell: robotMilestone, gap: 4, stretch: true }),
      change('4_reinforce28', '_nowLev', '_nextLev', 0),
      change('4_reinforce29', '_nowAtr', '_nextAtr', 70),
      text('_maxLevLb', { size: 17, color: color.dim, ...right, top: 142, align: 'left' }),
      heading('4_reinforce32', { right: 0, width: 420, top: 222, align: 'left' }),
      row('_scrollviewCost', { ...right, top: 250, height: 100, gap: 10 }),
      box('_spine_node1', { right: 70, top: -40, with: has(Skeleton) }),
      amberButton('_btnStrong', '4_reinforce33', { ...right, bottom: 0, height: 58, size: 26 }),
    ]),
  ],
  { with: has(SkillWords) },
);
