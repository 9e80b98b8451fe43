/*
 * Gives the chosen robot its next star. `draw` fills the two cards and the gain, and `showPrice`
 * the cost and the button. A press fixes the old state and both attack figures before it asks the
 * server; the reply then updates the helper, tells the listeners and opens the result popup. A
 * rise of the industry is announced only when that popup closes.
 */
import { inThousands } from '../../../engine/text/inThousands';
import { AppMain } from '../../../foundation/AppMain';
import { numberIn } from '../../../foundation/config/Tables';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { amberButton, lightAmber, popup } from '../../../foundation/layout/controls';
import { heading } from '../../../foundation/layout/figures';
import { color } from '../../../foundation/layout/look';
import { box, has, picture, placed, row, screen, text } from '../../../foundation/layout/pieces';
import { openPopup } from '../../../foundation/loader/openPopup';
import { Thor } from '../../../foundation/ui/Thor';
import itemIcon from '../../../home/items/itemIconPrefab';
import { checkCosts, showCosts } from '../../../home/prices/costs';
import reinforceFactoryPrefab from '../pieces/reinforceFactoryPrefab';
import { robotCosts } from '../pieces/robotCosts';
import { SkillWords } from '../pieces/SkillWords';
import { type IndustryRise, type RobotEntry, reinforceHelper } from '../reinforceHelper';
import upstarItem, { UpstarKind } from './reinforceUpstarItemPrefab';

/**
 * The popup opened after a star-up. What is passed to it has to match `StarUpResult`.
 */
const result = 'mainScene/prefabs/carrierPrefab/reinforce/reinforceToastPrefab';

/** Gives the chosen robot its next star: before and after side by side, and what it takes. */
export class reinforceUpstarPrefab extends Thor {
  override start(): void {
    Event.on(EventKeyEnum.reinforce_upStar, this.onRaised, this);
    Event.on(EventKeyEnum.change_bag_propertyList, this.showPrice, this);
    this.draw();
  }

  private get robot(): RobotEntry {
    return reinforceHelper.getReinforceData().selectRobot!;
  }

  private draw(): void {
    const { id, star, lev } = this.robot;
    const { $ui } = this;
    $ui._now.$reinforceUpstarItemPrefab.setData(id, star, lev, UpstarKind.now);
    // Only the star differs between the cards; the level is the same, so the gain shown comes from
    // the star alone.
    $ui._next.$reinforceUpstarItemPrefab.setData(id, star + 1, lev, UpstarKind.next);
    $ui._icon.$itemIconPrefab.setItemId(id);
    $ui._heroName.$i18nLabel.init(AppMain.Invoke.Card.GetNameById(id));
    $ui._money.$Label.string = `+${inThousands(this.industryExp)}`;
    $ui._bottomLayer1.$reinforceFactoryPrefab.updateUI();
    this.showPrice();
  }

  /** What the star-up gives the industry. */
  private get industryExp(): number {
    // The row is that of the star the robot has now, so the value changes as soon as the star is
    // raised.
    const { id, star } = this.robot;
    return numberIn(reinforceHelper.rules.starRow(id, star), 'reinforce_exp');
  }

  /**
   * Runs on its own when the bag changes, and at the end of each `draw`.
   */
  private showPrice(): void {
    const cost = robotCosts(reinforceHelper.rules.starCost(this.robot));
    showCosts(this.$ui._scrollview, cost);
    lightAmber(
      this.$ui._btnUpStar,
      cost.every(({ red }) => !red),
    );
  }

  _onBtnUpStarTouchEnd(): void {
    // Read before the request: once the reply has raised the star, the getter would give the
    // experience of the following star.
    const { industryExp, robot } = this;
    const { id, star, lev } = robot;
    if (!checkCosts(reinforceHelper.rules.starCost(robot))) return;
    const before = { id, star, lev };
    // Computed before the reply, because attack also depends on the industry level, which this
    // star-up may raise. Both figures are rounded down: 150.7 becomes 150.
    const attack = [before, { ...before, star: star + 1 }].map((one) => Math.floor(reinforceHelper.attackOf(one)));
    reinforceHelper.upStar({ id }, () => {
      // Adds the experience, raises the star and rebuilds the list, so it must come before the
      // events whose listeners read that state. Gives null when the industry stayed at its level.
      const rise = reinforceHelper.setReinforceData(industryExp, id);
      Event.emit(EventKeyEnum.reinforce_upStar);
      Event.emit(EventKeyEnum.battleCarrierSupportlist);
      // Opened after the events, so this screen has already been told of the new star, and
      // `before` still holds the old one.
      openPopup(result, { before, attack, onClose: () => tellRise(rise) });
    });
  }

  /**
   * Closes at the top star or when the next one has no cost listed; otherwise the cards move on,
   * from 2 and 3 to 3 and 4.
   */
  private onRaised(): void {
    if (this.robot.starMax || !reinforceHelper.rules.starCost(this.robot).length) this.close();
    else this.draw();
  }
}

function tellRise(rise: IndustryRise | null): void {
  // The event carries the level before the rise, the same data that `reinforceIndustryToastPrefab`
  // takes.
  if (rise) Event.emit(EventKeyEnum.industry_uper, rise);
}

const right = { right: 0, width: 396 };

/**
 * `_now` and `_next` are the same widget; which one gets the highlighted frame is decided by the
 * kind that `draw` passes. The `_scrollview` row is empty until `showCosts` fills it.
 */
export default screen(
  reinforceUpstarPrefab,
  [
    popup('4_reinforce16', { width: 900, height: 560 }, [
      placed('_now', upstarItem, { left: 0, top: 0 }),
      picture('arrow', 'ui/next', { top: 108, width: 18, height: 30, color: color.cyan }),
      placed('_next', upstarItem, { right: 0, top: 0 }),
      box('_topLayer', { left: 0, top: 262, width: 96, height: 96 }, [
        placed('_icon', itemIcon, { width: 96, height: 96 }),
      ]),
      text('_heroName', { size: 24, bold: true, left: 114, top: 270, width: 282 }),
      row('gain', { left: 114, top: 314, width: 282, height: 34, gap: 10 }, [
        text('word', { key: 'ui_robotExp', size: 18, color: color.dim }),
        text('_money', { size: 26, bold: true, color: '#7df08a' }),
      ]),
      placed('_bottomLayer1', reinforceFactoryPrefab, { left: 0, width: 396, bottom: 0 }),
      heading('4_reinforce17', { ...right, top: 262, align: 'left' }),
      row('_scrollview', { ...right, top: 290, height: 100, gap: 10 }),
      amberButton('_btnUpStar', '4_reinforce18', { ...right, bottom: 0, height: 58, size: 26 }),
    ]),
  ],
  { with: has(SkillWords) },
);
