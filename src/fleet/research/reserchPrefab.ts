import { JumpManager } from '../../data/JumpManager';
import * as to from '../../data/jumpIds';
import { NodeEvent } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';
import { Help } from '../../foundation/dialogs/Help';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { lightAmber } from '../../foundation/layout/controls';
import { openPopup } from '../../foundation/loader/openPopup';
import { Thor } from '../../foundation/ui/Thor';
import { fillRows } from '../../foundation/widgets/fillRows';
import { getItems } from '../../home/items/getItems';
import { checkCosts, markCosts, showCosts } from '../../home/prices/costs';
import type { ItemEntry } from '../../net/protocol';
import { cardHelper } from '../../units/cardHelper';
import { pageViewType } from '../../units/unitPages';
import researchGrade from './researchGrade.layout';
import { reserchHelper } from './reserchHelper';
import { reserchItemPrefab } from './reserchItemPrefab';

const folder = 'mainScene/prefabs/reserchPrefab/';
const panelWidth = 434;
/** The room that the lab is drawn for. */
const room = { width: 846, height: 656 };
/** From the lower edge to the middle of the floor. */
const floorHeight = 250;

/** The research lab: workstations under a glass dome, and what they can look into. */
export class reserchPrefab extends Thor {
  static override readonly className: string = 'reserchPrefab';

  private grade = 1;

  override start(): void {
    const { rules } = reserchHelper;
    for (let index = 0; index < rules.mostWorks; index++) {
      this.workstation(index).onTap = () => this.onTap(index);
    }
    Event.on(EventKeyEnum.change_userData, this.draw, this);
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
    const fits = Math.min((width - panelWidth) / room.width, (height - 64) / room.height);
    _lab.scale = Math.min(1.3, Math.max(0.8, fits));
    _lab.setPosition(-panelWidth / 2, floorHeight * _lab.scale - height / 2);
  }

  private workstation(index: number): reserchItemPrefab {
    return this.$ui[`_work${index}`].getComponent(reserchItemPrefab)!;
  }

  private draw(): void {
    this.showWorks();
    this.showPanel();
  }

  private showWorks(): void {
    const works = reserchHelper.getWorks();
    for (let index = 0; index < reserchHelper.rules.mostWorks; index++) {
      this.workstation(index).setData({ work: works[index] });
    }
  }

  private get cost(): ItemEntry[] {
    return reserchHelper.rules.grade(this.grade)?.getValFromColName('cost') ?? [];
  }

  private get isIdle(): boolean {
    return reserchHelper.getWorks().some(({ grade }) => !grade);
  }

  private showPanel(): void {
    const { _grades, _cost, _btnStart } = this.$ui;
    const choose = (grade: number) => {
      this.grade = grade;
      this.showPanel();
    };
    fillRows(
      _grades,
      researchGrade,
      reserchHelper.rules.grades.map((row) => ({
        row,
        isChosen: row.getValFromColName('grade') === this.grade,
        choose,
      })),
    );
    const cost = markCosts(this.cost);
    showCosts(_cost, cost);
    lightAmber(_btnStart, this.isIdle && cost.every(({ red }) => !red));
  }

  // ---- touches

  private onTap(index: number): void {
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
    if (this.mayStart()) reserchHelper.startAll(this.grade);
  }

  private mayStart(): boolean {
    if (this.isIdle) return checkCosts(this.cost);
    TooltipText.i18nShow('ui_researchBusy');
    return false;
  }

  _onBtnPlanTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(`${folder}reserchTaskListPrefab`, 'Canvas');
  }

  /** Where unit data makes units stronger. */
  _onBtnViewTouchEnd(): void {
    cardHelper.setTorvikJumpType(pageViewType.HeroHandBookCollect);
    JumpManager.jump(to.UNITS);
  }

  _onBtnHelpTouchEnd(): void {
    Help.show({ strTitle: '7_reserch1', isI18nTitle: true, strText: 'ui_researchHelp', isI18nText: true });
  }
}
