import { Currency } from '../../data/bag/itemKinds';
import { tween } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { Help } from '../../foundation/dialogs/Help';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { Panels } from '../../foundation/ui/Panels';
import { slideIn } from '../../foundation/ui/slideIn';
import { Thor } from '../../foundation/ui/Thor';
import type { ActivityInfo } from '../../net/protocol';
import { ActivityHelper } from '../ActivityHelper';
import { currencyOf } from '../activities';
import { activityKinds } from '../activityKinds';
import type { PosterData } from './activityPoster';

const folder = 'mainScene/prefabs/ActivityPrefab/';
const backgrounds = '$bundleRes/public/bg/';
const postersInSight = 5;

type AnyPanel = Thor & { setActivityId?(activityId: number): void };

/** A screen of events: a rail of posters, and beside it the place that belongs to the chosen one. */
export abstract class ActivityHost extends Thor {
  private panels!: Panels;
  private listed: ActivityInfo[] = [];
  private chosen: ActivityInfo | undefined;
  /** What was asked for before the screen has started. */
  private asked = { type: 0, activityId: 0 };

  protected abstract activities(): ActivityInfo[];

  /** Shows an activity, or with the id 0 the first one of a type. */
  setData(type: number, activityId = 0): void {
    this.asked = { type, activityId };
    if (this.started) this.build();
  }

  override start(): void {
    this.panels = new Panels(this.$ui._NodeA);
    this.schedule(this.dropEnded, 1);
    Event.on(EventKeyEnum.unlock_cfgids, this.renew, this);
    this.build();
  }

  /** Other events may have begun. */
  private renew(): void {
    this.asked = { type: 0, activityId: this.chosen?.activityId ?? 0 };
    this.build();
  }

  private build(): void {
    const { type, activityId } = this.asked;
    this.listed = this.activities();
    const { listed } = this;
    const chosen =
      listed.find((activity) => activity.activityId === activityId) ??
      listed.find((activity) => activity.type === type) ??
      listed[0];
    this.$ui._nothing.active = !chosen;
    this.$ui._NodeA.active = Boolean(chosen);
    this.choose(chosen);
    const index = listed.indexOf(chosen);
    if (index >= postersInSight) this.$ui._scrollview.$ScrollViewE.scrollToIndex(index, 0.1);
  }

  private choose(activity: ActivityInfo | undefined): void {
    this.chosen = activity;
    const posters: PosterData[] = this.listed.map((one) => ({
      activity: one,
      isChosen: one === activity,
      choose: () => this.onChoice(one),
    }));
    this.$ui._scrollview.$ScrollViewE.initScrollview(posters, 'activityPoster');
    const currency = activity && currencyOf(activity);
    this.$ui._itemNum1.$itemNum.setData({ id: currency ?? Currency.gold });
    this.$ui._itemNum2.$itemNum.setData({ id: Currency.diamond });
    const kind = activity && activityKinds[activity.type];
    this.$ui._btnHelp.active = Boolean(kind?.i18nHelp);
    if (!kind) return;
    if (kind.background) this.showPlace(backgrounds + kind.background);
    const { type, activityId } = activity;
    this.panels.show(`activity_${type}_${activityId}`, `${folder}${kind.panel}`, (panel) =>
      panel.getComponent<AnyPanel>('Thor')?.setActivityId?.(activityId),
    );
  }

  private onChoice(activity: ActivityInfo): void {
    if (activity === this.chosen) return;
    this.choose(activity);
    AppMain.Invoke.AudioMgr.playSound('cardTurn');
    const { shown } = this.panels;
    if (shown?.parent) slideIn(shown.parent, { x: 40 });
  }

  private showPlace(path: string): void {
    const { _bg } = this.$ui;
    AppMain.Invoke.Loader.loadSpriteFrame(path, _bg.$Sprite, () => {
      tween(_bg).set({ opacity: 110 }).to(0.3, { opacity: 255 }).start();
    });
  }

  /** An event that ends while the player looks at it says so and goes. */
  private dropEnded(): void {
    if (this.listed.every(ActivityHelper.isValidTimeByActivityInfo)) return;
    if (!ActivityHelper.isValidTimeByActivityInfo(this.chosen)) TooltipText.i18nShow('7_activity57');
    this.renew();
    ActivityHelper.renewList();
  }

  _onBtnHelpTouchEnd(): void {
    const strText = this.chosen && activityKinds[this.chosen.type]?.i18nHelp;
    if (strText) Help.i18nShow('summon_help_title', strText);
  }
}
