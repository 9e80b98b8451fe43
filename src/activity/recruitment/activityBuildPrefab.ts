/*
 * Shows the recruitment stages and lets the player claim them in order. The helper supplies
 * stages, claims and the number of recruits; from these the panel picks one current stage, which
 * show draws in detail while the road at the foot shows the whole row. The claim button goes by
 * the same isReady that lights it, so look and effect agree. The screen at the end creates the
 * numbered marks that show looks up.
 */
import { range } from 'es-toolkit';
import { JumpManager } from '../../data/jumps/JumpManager';
import { BUILD } from '../../data/jumps/jumpIds';
import { AppMain } from '../../foundation/AppMain';
import { Help } from '../../foundation/dialogs/Help';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import {
  amberButton,
  button,
  iconButton,
  lightAmber,
  panel,
  progressBar,
  relabel,
} from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, type Piece, picture, screen, text } from '../../foundation/layout/pieces';
import { rewards } from '../../home/items/rewards/rewardRow';
import { ActivityPanel } from '../ActivityPanel';
import { activityHead } from '../activityHead';
import { activityBuildHelper } from './activityBuildHelper';

/** A queue before the recruiting office, and the orders that each stage of it brings. */
export class activityBuildPrefab extends ActivityPanel {
  override start(): void {
    super.start();
    // New units can raise the number of recruits, so bars, marks and the claim button have to
    // follow the hero list.
    Event.on(EventKeyEnum.change_bag_heroList, this.updateUI, this);
  }

  /** The first stage whose reward isn't claimed, or the last. */
  private get stage() {
    const { stages } = activityBuildHelper;
    // Once the last reward is claimed, find gives nothing and the final stage stays on view. The
    // table must hold at least one stage, as the callers read the result unchecked.
    return stages.find((one) => !activityBuildHelper.isClaimed(one)) ?? stages[stages.length - 1];
  }

  private get isReady(): boolean {
    const { stage } = this;
    // The second test matters when everything is claimed: the last stage is then still the current
    // one, and its number has been reached.
    return activityBuildHelper.recruits >= stage.num && !activityBuildHelper.isClaimed(stage);
  }

  protected override show(): void {
    const { stage } = this;
    const { recruits, stages } = activityBuildHelper;
    const needed = stage.num;
    const { _labStage, _labGoal, _labCount, _bar, _rewards, _btnClaim } = this.$ui;
    _labStage.$i18nLabel.init('4_activity1', [stage.id]);
    _labGoal.$i18nLabel.init('7_activity28', [needed]);
    // The count stops at the goal: 12 recruits for a stage of 10 read 10/10, and the bar below is
    // capped at 1 in the same way.
    _labCount.$Label.string = `${Math.min(recruits, needed)}/${needed}`;
    _bar.$ProgressBar.progress = Math.min(1, recruits / needed);
    _rewards.$rewardRow.setData(stage.reward);
    lightAmber(_btnClaim, this.isReady);
    // A claimed stage can be the current one just when none is left to claim, so this label marks
    // the end of the row.
    relabel(_btnClaim, activityBuildHelper.isClaimed(stage) ? '2_10074' : '7_activity30');
    stages.forEach((one, index) => {
      // Marks are numbered from 1 while the index starts at 0. The layout has five of them, so the
      // table can't have more stages than that.
      const mark = this.$ui[`_mark${index + 1}`];
      const isReached = recruits >= one.num;
      mark.$Label.string = one.num;
      mark.$Label.color = isReached ? color.cyan : color.dim;
      // The check stands for a claimed reward, while the colour of the number tells whether the
      // stage is reached; a stage can have the one without the other.
      this.$ui[`_done${index + 1}`].active = activityBuildHelper.isClaimed(one);
    });
    // The road runs to the last stage's number, so 20 recruits of 50 fill 0.4 of it.
    const full = stages[stages.length - 1].num;
    this.$ui._road.$ProgressBar.progress = Math.min(1, recruits / full);
  }

  _onBtnClaimTouchEnd(): void {
    // A tap on the unlit button explains itself, with one text for a claimed stage and another for
    // one not yet reached.
    if (this.isReady) activityBuildHelper.claim(this.stage.id);
    else TooltipText.i18nShow(activityBuildHelper.isClaimed(this.stage) ? '2_10074' : '2_10073');
  }

  _onBtnHelpTouchEnd(): void {
    Help.i18nShow('summon_help_title', 'recruitment_help');
  }

  _onBtnBuildTouchEnd(): void {
    AppMain.Invoke.AudioMgr.playSound('click');
    JumpManager.jump(BUILD);
  }
}

/** How many each stage asks for: they stand on the road as far apart as they are. */
const marks = [3, 10, 20, 35, 50];
/**
 * Half of this, 280, is the distance from the road's centre to either end.
 */
const roadWidth = 560;

/**
 * A mark's place comes from the fixed list above, but its number and the road's progress come from
 * the table. The bar's end meets the right mark only while both hold the same numbers: 20 stands
 * at (20 / 50 - 0.5) * 560 = -56, which is also where a progress of 0.4 ends.
 */
const mark = (index: number): Piece =>
  box(`mark${index}`, { centerX: (marks[index] / 50 - 0.5) * roadWidth, width: 44, height: 60 }, [
    picture('ticket', '$bundleRes/public/itemThing/ticket_4', { top: 0, width: 34, height: 34 }),
    picture(`_done${index + 1}`, 'ui/check', { top: 4, width: 26, height: 24 }),
    text(`_mark${index + 1}`, { bottom: -4, width: 44, size: 17, bold: true, align: 'center' }),
  ]);

/**
 * One mark is made for each entry of the list, so a new stage needs a new entry there.
 */
export default screen(activityBuildPrefab, [
  framed('foot', 'ui/panel', { left: 28, right: 434, bottom: 16, height: 96 }, [
    progressBar('_road', { centerY: 4, width: roadWidth, height: 8 }),
    ...range(marks.length).map(mark),
  ]),
  panel({ right: 16, top: 72, bottom: 16, width: 402 }, [
    text('_labStage', { left: 24, right: 24, top: 18, size: 28, bold: true }),
    text('_labGoal', { left: 24, right: 24, top: 62, height: 76, size: 20, flow: 'fit', valign: 'top' }),
    progressBar('_bar', { left: 24, right: 24, top: 172, height: 8 }),
    text('_labCount', { right: 24, top: 144, width: 200, size: 18, weight: 600 }),
    rewards('_rewards', { left: 24, right: 24, top: 214, size: 112, most: 3, justify: 'center' }),
    button('_btnBuild', '4_activity4', { left: 24, right: 24, bottom: 86, height: 52 }),
    amberButton('_btnClaim', '7_activity30', { left: 24, right: 24, bottom: 22, height: 56, size: 22 }),
  ]),
  iconButton('_btnHelp', 'ui/icon/help', { right: 16, top: 12, ink: color.cyan }),
  ...activityHead(),
]);
