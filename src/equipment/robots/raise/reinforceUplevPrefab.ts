import { Skeleton } from '../../../engine/skeleton/Skeleton';
import { AppMain } from '../../../foundation/AppMain';
import { TooltipText } from '../../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { lightAmber } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { isComponentValid } from '../../../foundation/ui/GameDecorator';
import { Thor } from '../../../foundation/ui/Thor';
import { checkCosts, markCosts, showCosts } from '../../../home/prices/costs';
import { milestonesOf } from '../pieces/robotMilestone';
import { coolDownOf, showSkillText } from '../pieces/skillText';
import { type RobotEntry, reinforceHelper } from '../reinforceHelper';

/** Raises the chosen robot level by level: what the next one brings, and what it takes. */
export class reinforceUplevPrefab extends Thor {
  static override readonly className: string = 'reinforceUplevPrefab';

  private shownLevel = -1;

  override start(): void {
    Event.on(EventKeyEnum.reinforce_upStar, this.onRaised, this);
    Event.on(EventKeyEnum.change_bag_propertyList, this.showPrice, this);
    this.draw();
  }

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
    $ui._nowLev.$Label.string = String(lev);
    $ui._nowAtr.$Label.string = String(Math.floor(reinforceHelper.attackOf(robot)));
    const next = { _nextLev: lev + 1, _nextAtr: Math.floor(reinforceHelper.attackOf({ ...robot, lev: lev + 1 })) };
    for (const [name, value] of Object.entries(next)) {
      if (this.shownLevel < 0) $ui[name].$UpdateLabelValue.jumpTo(value);
      else $ui[name].$UpdateLabelValue.value = value;
    }
    this.shownLevel = lev;
    $ui._scrollview.$ScrollViewE.initScrollview(milestonesOf(robot), 'robotMilestone');
    this.showPrice();
  }

  private showPrice(): void {
    const cost = markCosts(reinforceHelper.rules.levelCost(this.robot));
    showCosts(this.$ui._scrollviewCost, cost);
    this.$ui._maxLevLb.$Label.color = this.isCapped ? color.amber : color.dim;
    lightAmber(this.$ui._btnStrong, !this.isCapped && cost.every(({ red }) => !red));
  }

  private get isCapped(): boolean {
    const { id, star, lev } = this.robot;
    return lev >= reinforceHelper.rules.levelCap(id, star);
  }

  _onBtnStrongTouchEnd(): void {
    const { id } = this.robot;
    if (!checkCosts(reinforceHelper.rules.levelCost(this.robot))) return;
    if (this.isCapped) return TooltipText.i18nShow('4_reinforce35');
    reinforceHelper.upLevel({ id }, () => {
      Event.emit(EventKeyEnum.reinforce_upStar);
      Event.emit(EventKeyEnum.battleCarrierSupportlist);
      TooltipText.i18nShow('4_reinforce34');
      AppMain.Invoke.AudioMgr.playSound('heroUpgrade');
      this.shine();
    });
  }

  private onRaised(): void {
    if (reinforceHelper.rules.levelCost(this.robot).length) this.draw();
    else this.close();
  }

  @isComponentValid
  private shine(): void {
    const { _spine_node, _spine_node1 } = this.$ui;
    for (const node of [_spine_node, _spine_node1]) {
      const skeleton = node.getComponent(Skeleton)!;
      AppMain.Invoke.Loader.loadSpineSkeleton('spine/uiSpine/powerUp', skeleton, () =>
        skeleton.setAnimation(0, 'skill0', false),
      );
    }
  }
}
