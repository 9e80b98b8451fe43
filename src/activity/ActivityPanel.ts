import { AppMain } from '../foundation/AppMain';
import { EventKeyEnum } from '../foundation/EventKeyEnum';
import { Event } from '../foundation/EventManager';
import { isComponentValid } from '../foundation/ui/GameDecorator';
import { Thor } from '../foundation/ui/Thor';
import { getItems } from '../home/items/rewards/getItems';
import type { ActivityInfo } from '../net/protocol';
import { ActivityHelper } from './ActivityHelper';
import type { ActivityReply } from './ActivityRequests';
import type { Claims } from './Claims';

type ActivityAnswer = ActivityReply['result'];

/**
 * The panel of an activity: it draws what the server keeps of the player in it, again after each change, and sends what
 * the player does. A layout with `activityHead` shows the name and the time left by itself.
 */
export abstract class ActivityPanel<State extends object = Claims, Args extends object = never> extends Thor {
  protected activity!: ActivityInfo;

  /** Draws all of it; `state` lacks what has never changed. */
  protected abstract show(activity: ActivityInfo, state: Partial<State>): void;

  override get hasContent(): boolean {
    return this.activity !== undefined;
  }

  setActivityId(activityId: number): void {
    const activity = ActivityHelper.getActivityInfoById(activityId);
    if (!activity) return;
    this.activity = activity;
    this.updateUI();
    const { type, isFixedActivity } = activity;
    if (!isFixedActivity) ActivityHelper.ActivityHelper_activityData(`${type}-${activityId}`, () => this.updateUI());
  }

  override start(): void {
    Event.on(EventKeyEnum.change_userData, this.updateUI, this);
    Event.on(EventKeyEnum.change_activityData, this.updateUI, this);
    this.updateUI();
  }

  /** What changed while another event was on show. */
  override onEnable(): void {
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    const { activity } = this;
    if (!this.started || !activity) return;
    this.showHead();
    if (this.node.activeInHierarchy) ActivityHelper.markSeen(activity);
    this.show(activity, ActivityHelper.getActivityData<State>(activity.type, activity.activityId) ?? {});
  }

  /** Sends what the player does, a `Deed` of the event's type, and shows what it brought. */
  protected act(args: Args, done?: (answer: ActivityAnswer) => void, refused?: () => void): void {
    const take = (answer: ActivityAnswer) => {
      getItems.show({ getItemList: answer.rewards ?? [] });
      if (this.isValid) done?.(answer);
    };
    this.send(args, take, refused);
  }

  /** The same where something else shows what it brought. */
  protected send(args: Args, done: (answer: ActivityAnswer) => void, refused = () => this.updateUI()): void {
    const { type, activityId } = this.activity;
    const take = ({ result }: ActivityReply) => done(result);
    ActivityHelper.ActivityHelper_sendMsg(type, { activityId, ...args }, take, refused);
  }

  private showHead(): void {
    const { i18nTab, i18nText, name } = this.activity;
    const { _labEvent, _labEventText } = this.$ui;
    if (!_labEvent) return;
    if (i18nTab) _labEvent.$i18nLabel.init(i18nTab);
    else _labEvent.$i18nLabel.showPlain(name);
    _labEventText.$i18nLabel.init(i18nText ?? '');
    this.showTime();
  }

  /** When it is over; 0 for one that goes on. */
  protected get end(): number {
    return ActivityHelper.endOf(this.activity);
  }

  protected showTime(): void {
    const { end } = this;
    const { _eventTime, _timeLeft } = this.$ui;
    _eventTime.active = end > 0;
    const caption = _eventTime.getChildByName('caption');
    if (caption) caption.active = end > AppMain.Invoke.userData.getServerTime();
    _timeLeft.$Countdown.until(end, { over: '7_activity57' });
  }
}
