/*
 * Runs the lab screen, where the player picks a grade, starts research and collects the results.
 * The works come from reserchHelper and are shown again every second, while the panel is redrawn
 * only on events or a new choice. The chosen grade is the one piece of state kept here; cost,
 * button light and requests all go by it. A tap on a workstation leads to a different action for
 * each of its states, and both start buttons pass through the same check.
 */
import { Currency } from '../../data/bag/itemKinds';
import { JumpManager } from '../../data/jumps/JumpManager';
import * as to from '../../data/jumps/jumpIds';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { NodeEvent } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';
import { Help } from '../../foundation/dialogs/Help';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { amberButton, button, lightAmber } from '../../foundation/layout/controls';
import { heading } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { box, column, framed, type Piece, picture, placed, row, text } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { Thor } from '../../foundation/ui/Thor';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import { fullScreen } from '../../home/fullScreen';
import { getItems } from '../../home/items/rewards/getItems';
import { menuButton } from '../../home/menuButton';
import { checkCosts, markCosts, showCosts } from '../../home/prices/costs';
import type { ItemEntry } from '../../net/protocol';
import { cardHelper } from '../../units/cardHelper';
import { pageViewType } from '../../units/unitPages';
import researchGrade from './researchGrade';
import { reserchHelper } from './reserchHelper';
import machine, { reserchItemPrefab } from './reserchItemPrefab';

const folder = 'mainScene/prefabs/reserchPrefab/';
/**
 * The panel's width of 402 with a margin of 16 on both sides.
 */
const panelWidth = 434;
/** The room that the lab is drawn for. */
const room = { width: 846, height: 656 };
/** From the lower edge to the middle of the floor. */
const floorHeight = 250;

/** The research lab: workstations under a glass dome, and what they can look into. */
export class reserchPrefab extends Thor {
  /** What the lab is at: most go on with the same. */
  private grade = Math.max(1, ...reserchHelper.getWorks().map(({ grade }) => grade));

  /**
   * Taps are bound and the lab is arranged before the first draw. The workstations need the timer
   * as well as the events, because their countdowns move on without any change of data.
   */
  override start(): void {
    const { rules } = reserchHelper;
    for (let index = 0; index < rules.mostWorks; index++) {
      // Each pass has its own index, so every handler keeps the number of its workstation.
      this.workstation(index).onTap = () => this.onTap(index);
    }
    Event.on(EventKeyEnum.change_userData, this.draw, this);
    // A change in the bag concerns only stock and cost, so the workstations are left alone.
    Event.on(EventKeyEnum.change_bag_propertyList, this.showPanel, this);
    Event.on(EventKeyEnum.login_succ, this.draw, this);
    this.schedule(this.showWorks, 1);
    this.node.on(NodeEvent.sizeChanged, this.arrange, this);
    this.arrange();
    this.draw();
  }

  /** The lab stands in the middle of the room that the panel leaves, and grows with it. */
  private arrange(): void {
    const { width, height } = this.node;
    const { _lab } = this.$ui;
    // The tighter direction decides. At 1280 by 720 both give 1: (1280 - 434) / 846 and (720 - 64)
    // / 656.
    const fits = Math.min((width - panelWidth) / room.width, (height - 64) / room.height);
    // Held between 0.8 and 1.3: at 1920 by 1080 the room would allow about 1.55, but the lab stops
    // at 1.3.
    _lab.scale = Math.min(1.3, Math.max(0.8, fits));
    // Positions count from the middle of the node. Half the panel's width to the left centres the
    // lab in the rest, and the floor keeps its scaled distance from the lower edge: at 1280 by 720
    // that is x -217 and y 250 - 360 = -110.
    _lab.setPosition(-panelWidth / 2, floorHeight * _lab.scale - height / 2);
  }

  private workstation(index: number): reserchItemPrefab {
    // Relies on the names given in the layout below. There are six spots, so mostWorks must not
    // exceed 6, or there is no node to ask.
    return this.$ui[`_work${index}`].getComponent(reserchItemPrefab)!;
  }

  private draw(): void {
    this.showWorks();
    this.showPanel();
  }

  private showWorks(): void {
    const works = reserchHelper.getWorks();
    for (let index = 0; index < reserchHelper.rules.mostWorks; index++) {
      // Beyond the open workstations works[index] is undefined, which the workstation shows as
      // locked.
      this.workstation(index).setData({ work: works[index] });
    }
  }

  private get cost(): ItemEntry[] {
    // Empty when the rules have no row for the chosen grade.
    return reserchHelper.rules.grade(this.grade)?.cost ?? [];
  }

  private get isIdle(): boolean {
    // Finished research that has not been collected still has its grade, so it does not count as
    // idle.
    return reserchHelper.getWorks().some(({ grade }) => !grade);
  }

  private showPanel(): void {
    const { _grades, _cost, _btnStart } = this.$ui;
    // Handed to every grade row. It stores the choice and draws the whole panel again, since the
    // frames, the cost and the button light all depend on it.
    const choose = (grade: number) => {
      this.grade = grade;
      this.showPanel();
    };
    fillRows(
      _grades,
      researchGrade,
      reserchHelper.rules.grades.map((row) => ({
        row,
        isChosen: row.grade === this.grade,
        choose,
      })),
    );
    // Marks the entries once, so that the shown cost and the button light go by the same result.
    const cost = markCosts(this.cost);
    showCosts(_cost, cost);
    // Lit only with an idle workstation and no cost entry marked red. This is just the look;
    // mayStart checks again on a tap.
    lightAmber(_btnStart, this.isIdle && cost.every(({ red }) => !red));
  }

  // ---- touches

  private onTap(index: number): void {
    // The work is looked up at the moment of the tap, so its state now decides, not the one last
    // drawn.
    const work = reserchHelper.getWorks()[index];
    if (!work) AppMain.Invoke.Loader.loadPrefab(`${folder}reserchLockTips`, 'Canvas');
    else if (reserchHelper.isFinished(work))
      reserchHelper.receive((rewards) => getItems.show({ getItemList: rewards }));
    else if (work.grade) openPopup(`${folder}reserchDetailsPrefab`, index + 1);
    else this._onBtnStartTouchEnd();
  }

  _onBtnStartTouchEnd(): void {
    if (this.mayStart()) reserchHelper.start(this.grade);
  }

  _onBtnAllTouchEnd(): void {
    // The check covers the cost of a single research. Only the grade is sent, so how many
    // workstations start is not settled here.
    if (this.mayStart()) reserchHelper.startAll(this.grade);
  }

  private mayStart(): boolean {
    // Idle comes first: with every workstation busy the player gets that message and the cost is
    // not checked at all.
    if (this.isIdle) return checkCosts(this.cost);
    TooltipText.i18nShow('ui_researchBusy');
    return false;
  }

  _onBtnPlanTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(`${folder}reserchTaskListPrefab`, 'Canvas');
  }

  /** Where unit data makes units stronger. */
  _onBtnViewTouchEnd(): void {
    // The page is set before the jump, so that the choice is already made when the units screen
    // opens.
    cardHelper.setTorvikJumpType(pageViewType.HeroHandBookInfo);
    JumpManager.jump(to.UNITS);
  }

  _onBtnHelpTouchEnd(): void {
    Help.i18nShow('7_reserch1', 'ui_researchHelp');
  }
}

const RESEARCH_NOTE = 1004;

/** Where the workstations stand, from the middle of the floor, and how large they look; the far ones are drawn first. */
const spots = [
  [-262, 152, 0.84],
  [0, 190, 0.8],
  [262, 152, 0.84],
  [-282, -90, 1],
  [0, -126, 1.04],
  [282, -90, 1],
];
/**
 * Workstation 0 becomes _work0 and so on, the names that the method of the same name in the class
 * looks up.
 */
const workstation = ([centerX, centerY, scale]: number[], index: number): Piece =>
  placed(`_work${index}`, machine, {
    centerX,
    centerY,
    with: (node) => {
      // Scales the machine alone; the plate keeps its size, so its text reads equally well at the
      // back and at the front.
      node.find('_machine')!.scale = scale;
    },
  });

/**
 * The positions in spots count from the middle of this box, and arrange moves and scales it as one
 * piece, ground and workstations together.
 */
const lab = box('_lab', {}, [
  picture('ground', 'ui/bg/lab', { width: 2500, height: 1180, centerY: 170 }),
  ...spots.map(workstation),
]);

/**
 * The lab goes in as the background and the panel lies over it, which is why arrange shifts the
 * lab out from under the panel. The cost row ends at 88 + 100 = 188 from the bottom, just below
 * its heading at 192.
 */
export default fullScreen(
  reserchPrefab,
  { title: '7_reserch1', help: '_btnHelp', currencies: [RESEARCH_NOTE, Currency.gold], home: true, background: lab },
  [
    menuButton('_btnPlan', {
      icon: 'task',
      key: '7_reserch4',
      kinds: Kind.ReserchTask,
      left: 16,
      top: 80,
      width: 148,
      height: 80,
      safe: true,
    }),
    framed('panel', 'ui/panelBig', { right: 16, top: 84, bottom: 24, width: 402, safe: true }, [
      text('title', { key: '6_torviks_10001', size: 26, bold: true, left: 20, width: 230, top: 16 }),
      button('_btnView', '7_reserch5', { right: 16, top: 10, width: 110, height: 44, size: 18 }),
      column('_grades', { left: 16, right: 16, top: 66, height: 268, gap: 8, justify: 'start' }),
      text('tip', { key: '7_reserch22', size: 17, left: 20, right: 20, top: 344, color: color.dim, align: 'center' }),
      heading('ui_researchCost', { left: 20, bottom: 192, width: 300 }),
      row('_cost', { left: 16, right: 16, bottom: 88, height: 100, gap: 12, justify: 'center' }),
      row('buttons', { left: 16, right: 16, bottom: 20, height: 56, gap: 10, justify: 'center' }, [
        button('_btnAll', '7_reserch3', { width: 150, height: 56 }),
        amberButton('_btnStart', '7_reserch2', { width: 210, height: 56, size: 24 }),
      ]),
    ]),
  ],
);
