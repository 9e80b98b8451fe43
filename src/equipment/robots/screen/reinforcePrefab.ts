/*
 * Shows the robots, the chosen one on its stand with its details, and the factory, all drawn from
 * the state that reinforceHelper holds. On start it hooks up its events, draws what is already
 * known and then asks the server; the answer is announced as an event that leads back to the same
 * drawing. A tap on a row changes the choice in the helper first and redraws list and details
 * after. As choice and index live in the helper, the order of reading and writing them matters.
 */
import { Currency } from '../../../data/bag/itemKinds';
import { JumpManager } from '../../../data/jumps/JumpManager';
import * as to from '../../../data/jumps/jumpIds';
import { NodeEvent } from '../../../engine/node/Node';
import { AppMain } from '../../../foundation/AppMain';
import { Help } from '../../../foundation/dialogs/Help';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { list } from '../../../foundation/layout/controls';
import { column, placed } from '../../../foundation/layout/pieces';
import { openPopup } from '../../../foundation/loader/openPopup';
import { isComponentValid } from '../../../foundation/ui/GameDecorator';
import { Thor } from '../../../foundation/ui/Thor';
import { fullScreen } from '../../../home/fullScreen';
import itemNum from '../../../home/items/itemNum';
import { menuButton } from '../../../home/menuButton';
import reinforceFactoryPrefab from '../pieces/reinforceFactoryPrefab';
import { SkillWords } from '../pieces/SkillWords';
import { type IndustryRise, type RobotEntry, reinforceHelper } from '../reinforceHelper';
import reinforceTagItemPrefab from './reinforceTagItemPrefab';
import robotPanel from './robotPanel.layout';
import robotStand from './robotStand';

const folder = 'mainScene/prefabs/carrierPrefab/reinforce/';
const designHeight = 720;
const mostStandScale = 1.25;

/** The factory of the support robots: who there is, one of them alive on its stand, and the industry behind them. */
export class reinforcePrefab extends Thor {
  /**
   * The tap handler is given to the list before the first draw fills it, and the listeners are in
   * place before the fetch, whose answer relies on them.
   */
  override start(): void {
    this.node.addComponent(SkillWords);
    Event.on(EventKeyEnum.reinforce_upStar, this.draw, this);
    Event.on(EventKeyEnum.industry_uper, this.onIndustryRise, this);
    Event.on(EventKeyEnum.change_bag_propertyList, this.onBagChange, this);
    Event.on(EventKeyEnum.login_succ, this.fetch, this);
    this.node.on(NodeEvent.sizeChanged, this.arrange, this);
    this.arrange();
    this.$ui._detail.$robotPanel.onWatch = () => this.$ui._stand.$robotStand.perform();
    this.$ui._robots.$ScrollViewE.setScrollviewDatas([], (robot: RobotEntry, index: number) =>
      this.select(robot, index),
    );
    // The list of the login stands there at once; the server's follows and leaves the choice alone.
    reinforceHelper.setWarOrderData({});
    this.draw();
    this.fetch();
  }

  /**
   * Runs on start and again after each login, so a reconnect brings the server's state back onto
   * the screen.
   */
  private fetch(): void {
    reinforceHelper.getList({}, () => this.onList());
  }

  @isComponentValid
  private onList(): void {
    // After a lost line the popups above have something to hear, too.
    Event.emit(EventKeyEnum.reinforce_upStar);
    // Comes after the event, which has filled the list by then. Without a request the list stays
    // where the player has scrolled it.
    const asked = reinforceHelper.getSelectRobot();
    if (asked) this.$ui._robots.$ScrollViewE.scrollToIndex(asked.index, 0.01);
  }

  private draw(): void {
    const { robotArr } = reinforceHelper.getReinforceData();
    this.$ui._robots.$ScrollViewE.initScrollview(robotArr, 'reinforceTagItemPrefab');
    this.$ui._factory.$reinforceFactoryPrefab.updateUI();
    this.showDetail();
  }

  /**
   * The step tells the stand from which side the robot comes; a plain redraw passes 0.
   */
  private showDetail(step: -1 | 0 | 1 = 0): void {
    const { robotArr, selectRobot } = reinforceHelper.getReinforceData();
    if (!selectRobot) return;
    const { _detail, _stand } = this.$ui;
    // Kept for the next tap, which compares its own index with this one.
    reinforceHelper.setSelecRobotIndex(robotArr.indexOf(selectRobot));
    _detail.$robotPanel.setData(selectRobot);
    _stand.$robotStand.showRobot(selectRobot, step);
    // A robot with a single cost shows the first counter and hides the second.
    for (const index of [0, 1]) {
      const counter = this.$ui[`_itemNum${index}`];
      const entry = selectRobot.line.cost[index];
      counter.active = Boolean(entry);
      if (entry) counter.$itemNum.setData({ id: entry.id });
    }
  }

  private select(robot: RobotEntry, index: number): void {
    // Read first, since showDetail overwrites it. Coming from row 1, row 2 gives a step of 1 and
    // row 0 gives -1.
    const before = reinforceHelper.getSelecRobotIndex();
    if (robot.select) return;
    AppMain.Invoke.AudioMgr.playSound('click');
    // The player's own choice ends the request; otherwise the next list would scroll back to the
    // robot asked for.
    reinforceHelper.setSelectRobot(null);
    reinforceHelper.setSelecRobotData(robot);
    this.$ui._robots.$ScrollViewE.refreshScrollview();
    this.showDetail(index > before ? 1 : -1);
  }

  /**
   * What the bag holds decides what can be paid for, so the reminders are registered anew before
   * the rows ask for their dots.
   */
  private onBagChange(): void {
    reinforceHelper.registerReminder();
    this.draw();
  }

  private onIndustryRise(rise: IndustryRise): void {
    openPopup(`${folder}reinforceIndustryToastPrefab`, rise);
  }

  private arrange(): void {
    // Grows with the window between two limits: a height of 810 gives 1.125, 900 and more give
    // 1.25, and anything below 720 stays at 1.
    this.$ui._stand.scale = Math.min(mostStandScale, Math.max(1, this.node.height / designHeight));
  }

  // ---- ways on

  _onBtnComposeTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(`${folder}reinforceComposePrefab`, 'Canvas');
  }

  /**
   * Nothing in this class hooks up the button handlers; their names follow those of the buttons in
   * the layout, so rename both together.
   */
  _onBtnMaterialsTouchEnd(): void {
    JumpManager.jump(to.ROBOT_PARTS);
  }

  _onBtnHelpTouchEnd(): void {
    Help.i18nShow('4_reinforce9', 'reinforce_tips');
  }
}

const side = { top: 84, bottom: 30, safe: true } as const;

export default fullScreen(
  reinforcePrefab,
  {
    title: '4_reinforce9',
    help: '_btnHelp',
    currencies: [Currency.gold],
    home: true,
    background: placed('_stand', robotStand, { centerX: -83, bottom: 206 }),
  },
  [
    placed('_itemNum0', itemNum, { right: 400, top: 14, safe: true }),
    placed('_itemNum1', itemNum, { right: 240, top: 14, safe: true }),
    list('_robots', { left: 16, width: 236, ...side, cell: reinforceTagItemPrefab, gap: 9.5 }),
    column('_ways', { right: 434, top: 84, width: 100, height: 164, safe: true }, [
      menuButton('_btnCompose', { icon: 'factory', key: '4_reinforce8', width: 100, height: 76 }),
      menuButton('_btnMaterials', { icon: 'search', key: '7_reinforce3', width: 100, height: 76 }),
    ]),
    placed('_factory', reinforceFactoryPrefab, { left: 268, right: 434, bottom: 30, safe: true }),
    placed('_detail', robotPanel, { right: 16, width: 402, ...side }),
  ],
);
