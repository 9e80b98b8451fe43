import { CAMPAIGN } from '../../data/jumpIds';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { lightAmber, relabel } from '../../foundation/layout/controls';
import { AlertBase } from '../../foundation/ui/AlertBase';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { fillRows } from '../../foundation/widgets/fillRows';
import { claimCard } from '../../home/items/claimCard.layout';
import type { Claim } from '../../home/items/claimRow';
import { getItems } from '../../home/items/getItems';
import type { ActivityInfo } from '../../net/protocol';
import { rechargePrefab } from '../../shop/openShop';
import { viewUnit } from '../../units/handbook/openUnitPage';
import { ActivityHelper } from '../ActivityHelper';
import { ActivityTag } from '../activities';
import { ConditionType } from './conditions';
import { limitTimeHeroHelper } from './limitTimeHeroHelper';
import { showTimeLeft } from './timeLeft';

const cardsTab = 2;
const conditionCard = claimCard(560, 1, 88);

/** A unit waits for whoever meets three conditions, and not for long. */
export class limitTimeHeroPrefab extends AlertBase {
  static override readonly className: string = 'limitTimeHeroPrefab';

  private activity: ActivityInfo | undefined;

  override start(): void {
    this.onStart();
    AppMain.Invoke.AudioMgr.playSound('common_enter');
    [this.activity] = ActivityHelper.getActivityListByTag(ActivityTag.limitTimeHero);
    if (!this.activity) return this.leave();
    this.schedule(this.showTime, 1);
    this.showTime();
    Event.on(EventKeyEnum.change_userData, this.updateUI, this);
    this.updateUI();
  }

  private showTime(): void {
    const left = ActivityHelper.endOf(this.activity!) - AppMain.Invoke.userData.getServerTime();
    if (left > 0) return showTimeLeft(this.$ui._timeLeft.$i18nLabel, left);
    this.unschedule(this.showTime);
    this.leave();
  }

  private leave(): void {
    TooltipText.i18nShow('7_activity57');
    this.close();
  }

  private get state() {
    const { type = 0, activityId = 0 } = this.activity ?? {};
    return ActivityHelper.getActivityData(type, activityId) ?? {};
  }

  private get unitRow() {
    return limitTimeHeroHelper.rows.at(-1)!;
  }

  @isComponentValid
  updateUI(): void {
    const { state, unitRow } = this;
    const { Bag, Card } = AppMain.Invoke;
    const [unit] = unitRow.getValFromColName('reward');
    const { _labUnit, _labText, _conditions, _btnClaim } = this.$ui;
    _labUnit.$i18nLabel.init(Card.GetNameById(unit.id));
    _labText.$i18nLabel.init('7_activity46', [Bag.GetColorValueById(unit.id)]);
    const isTaken = (id: number) => state.exchangeArr?.includes(id) ?? false;
    const conditions = limitTimeHeroHelper.rows.slice(0, -1).map((row): Claim => {
      const id = row.getValFromColName('id');
      const type = row.getValFromColName('taskType');
      const isDue = limitTimeHeroHelper.isDue(row, state);
      const days = AppMain.Invoke.userData.getUserInfo().loginDayCount ?? 0;
      return {
        progress: type === ConditionType.logins ? [days, row.getValFromColName('value')] : [Number(isDue), 1],
        title: [row.getValFromColName('text')],
        rewards: row.getValFromColName('reward'),
        state: isTaken(id) ? 'taken' : isDue ? 'ready' : 'open',
        ...(type === ConditionType.campaign && { jump: CAMPAIGN }),
        ...(type === ConditionType.card && { go: () => rechargePrefab.show(cardsTab) }),
        claim: () => this.claim(id),
      };
    });
    fillRows(_conditions, conditionCard, conditions);
    lightAmber(_btnClaim, this.isUnitDue);
    relabel(_btnClaim, isTaken(unitRow.getValFromColName('id')) ? '2_10074' : 'limited_unit_take');
  }

  private get isUnitDue(): boolean {
    const { state, unitRow } = this;
    return !state.exchangeArr?.includes(unitRow.getValFromColName('id')) && limitTimeHeroHelper.isDue(unitRow, state);
  }

  private claim(id: number): void {
    const { type, activityId } = this.activity!;
    ActivityHelper.ActivityHelper_sendMsg(type, { activityId, id }, ({ rewards = [] }) =>
      getItems.show({ getItemList: rewards }),
    );
  }

  _onBtnClaimTouchEnd(): void {
    if (this.isUnitDue) this.claim(this.unitRow.getValFromColName('id'));
    else TooltipText.i18nShow('limited_unit_all');
  }

  _onBtnViewTouchEnd(): void {
    viewUnit(this.unitRow.getValFromColName('reward')[0].id);
  }
}
