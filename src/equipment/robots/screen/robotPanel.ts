import { type Node, NodeEvent } from '../../../engine/node/Node';
import { inThousands } from '../../../engine/text/inThousands';
import { AppMain } from '../../../foundation/AppMain';
import { TooltipText } from '../../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { lightAmber } from '../../../foundation/layout/controls';
import { DataThor } from '../../../foundation/ui/DataThor';
import { fillRows } from '../../../foundation/widgets/lists/fillRows';
import { checkCosts, showCosts } from '../../../home/prices/costs';
import type { ItemEntry } from '../../../net/protocol';
import { lightMain } from '../../pieces/lightMain';
import { robotCosts } from '../pieces/robotCosts';
import robotMilestone, { milestonesOf } from '../pieces/robotMilestone';
import { coolDownOf, showSkillText } from '../pieces/skillText';
import { type IndustryRise, type RobotEntry, reinforceHelper } from '../reinforceHelper';

const heightWithMilestones = 840;
const folder = 'mainScene/prefabs/carrierPrefab/reinforce/';

interface NextStep {
  title: [key: string, number: number];
  attack: number;
  cost: ItemEntry[];
}

/** One robot: how strong it is, what it does, and what it takes to build or raise it. */
export class robotPanel extends DataThor<RobotEntry> {
  /** Shows what the robot does in battle. */
  onWatch: () => void = () => {};

  private shownId = 0;

  override start(): void {
    this.node.on(NodeEvent.sizeChanged, this.updateUI, this);
    super.start();
  }

  protected override show(robot: RobotEntry): void {
    const { id, star, lev, unlock, line } = robot;
    const { Card, Loader } = AppMain.Invoke;
    const { $ui } = this;
    Loader.loadSpriteFrame(`$bundleRes/public/itemInfoColorBg/${line.quality}`, $ui._plate.$Sprite);
    $ui._heroName.$i18nLabel.init(Card.GetNameById(id));
    $ui._role.$i18nLabel.init(Card.GetLocationById(id));
    $ui._starsPrefab.$starsPrefab.setStar(star);
    $ui._strongLevBg.active = unlock && lev > 0;
    $ui._strongLevLb.$i18nLabel.init('4_reinforce3', [lev]);
    $ui._lockSp.active = !unlock;
    this.showFigures(robot);
    this.showSkill(robot);
    $ui._milestones.active = this.node.height >= heightWithMilestones;
    if ($ui._milestones.active) fillRows($ui._milestoneRows, robotMilestone, milestonesOf(robot));
    $ui._bottomRight.active = !unlock;
    $ui._bottomRight1.active = unlock;
    if (unlock) this.showRaise(robot);
    else this.showPrice(robot);
  }

  /** The figures of the same robot count up; those of another stand there at once. */
  private showFigures(robot: RobotEntry): void {
    const { _powerLb, _atrLb } = this.$ui;
    const isSame = this.shownId === robot.id;
    this.shownId = robot.id;
    const figures = [
      [_powerLb, reinforceHelper.powerOf(robot)],
      [_atrLb, reinforceHelper.attackOf(robot)],
    ] as const;
    for (const [label, value] of figures) {
      if (isSame) label.$UpdateLabelValue.value = Math.floor(value);
      else label.$UpdateLabelValue.jumpTo(Math.floor(value));
    }
  }

  private showSkill(robot: RobotEntry): void {
    const { $ui } = this;
    const row = showSkillText($ui, robot);
    $ui._skill.active = row !== null;
    if (!row) return;
    AppMain.Invoke.Loader.loadSpriteFrame(`$bundleRes/public/skillico/${row.icon}`, $ui._skillIcon.$Sprite);
    $ui._skillName.$i18nLabel.init(row.name);
    $ui._cdLb.$i18nLabel.init('4_reinforce12', [coolDownOf(robot)]);
  }

  _onBtnWatchTouchEnd(): void {
    this.onWatch();
  }

  // ---- building

  private showPrice({ line, redArr }: RobotEntry): void {
    const { $ui } = this;
    const cost = robotCosts(line.cost);
    showCosts($ui._scrollview, cost);
    $ui._addExp.$Label.string = `+${inThousands(line.reinforce_exp)}`;
    const isOpen = reinforceHelper.getIndustryLevel() >= line.need_reinforce_lev;
    $ui._btnManufacture.active = isOpen;
    lightAmber(
      $ui._btnManufacture,
      cost.every(({ red }) => !red),
    );
    $ui._noIndustryLevel.active = !isOpen;
    $ui._noIndustryLevel.$i18nLabel.init('4_reinforce49', [line.need_reinforce_lev]);
    $ui._redNode.active = Boolean(redArr[0]);
  }

  _onBtnManufactureTouchEnd(): void {
    const { id, line } = this.content;
    if (!checkCosts(line.cost)) return;
    if (reinforceHelper.getIndustryLevel() < line.need_reinforce_lev) return TooltipText.i18nShow('4_reinforce22');
    reinforceHelper.createRobot({ id }, (_reply, rise) => tellBuilt(rise));
  }

  // ---- raising

  private showRaise(robot: RobotEntry): void {
    const { id, star, lev, levMax, starMax, redArr } = robot;
    const { $ui } = this;
    const { rules } = reinforceHelper;
    const gainOf = (next: Partial<RobotEntry>) =>
      Math.floor(reinforceHelper.attackOf({ ...robot, ...next })) - Math.floor(reinforceHelper.attackOf(robot));
    const isCapped = !levMax && lev >= rules.levelCap(id, star);
    showStep(
      $ui._nextLevel,
      levMax
        ? null
        : { title: ['ui_robotLevel', lev + 1], attack: gainOf({ lev: lev + 1 }), cost: rules.levelCost(robot) },
    );
    showStep(
      $ui._nextStar,
      starMax
        ? null
        : { title: ['ui_robotStar', star + 1], attack: gainOf({ star: star + 1 }), cost: rules.starCost(robot) },
    );
    $ui._btnStrong.active = !levMax;
    $ui._strongLb.active = levMax;
    $ui._words.active = levMax && starMax;
    $ui._words.$i18nLabel.init(AppMain.Invoke.Config.getRowAttr('hero', 'id', id, 'model_desc', true) ?? '');
    // The one that leads on is amber.
    lightMain($ui._btnStrong, !isCapped);
    if (starMax) lightAmber($ui._btnUpstar, false);
    else lightMain($ui._btnUpstar, isCapped || levMax);
    $ui._btnUpstar.getChildByName('label')!.$i18nLabel.init(starMax ? '4_reinforce48' : '4_reinforce18');
    $ui._redNode1.active = Boolean(redArr[1]);
    $ui._redNode2.active = Boolean(redArr[2]);
  }

  _onBtnStrongTouchEnd(): void {
    if (this.data?.levMax) TooltipText.i18nShow('4_reinforce20');
    else AppMain.Invoke.Loader.loadPrefab(`${folder}reinforceUplevPrefab`, 'Canvas');
  }

  _onBtnUpstarTouchEnd(): void {
    if (this.data?.starMax) TooltipText.i18nShow('4_reinforce21');
    else AppMain.Invoke.Loader.loadPrefab(`${folder}reinforceUpstarPrefab`, 'Canvas');
  }
}

/** The screen may have been left: the formation beneath it hears of the robot all the same. */
function tellBuilt(rise: IndustryRise | null): void {
  Event.emit(EventKeyEnum.reinforce_upStar);
  Event.emit(EventKeyEnum.battleCarrierSupportlist);
  if (rise) Event.emit(EventKeyEnum.industry_uper, rise);
  TooltipText.i18nShow('7_reinforce2');
  AppMain.Invoke.AudioMgr.playSound('evolve_success');
}

function showStep(place: Node, step: NextStep | null): void {
  place.active = step !== null;
  if (!step) return;
  const [key, number] = step.title;
  place.getChildByName('title')!.$i18nLabel.init(key, [number]);
  place.getChildByName('gain')!.$i18nLabel.init('ui_robotGain', [step.attack]);
  for (const index of [0, 1]) {
    const cell = place.getChildByName(`cost${index}`)!;
    cell.active = index < step.cost.length;
    if (cell.active) cell.$costCount.setData(step.cost[index]);
  }
}

declare module '../../../engine/node/Component' {
  interface ComponentNames {
    robotPanel: robotPanel;
  }
}
