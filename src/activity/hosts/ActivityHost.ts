/*
 * Shows a rail of event posters and, beside it, the panel of the chosen event. A subclass supplies
 * the list; build reads it, picks an event and hands it to choose, which redraws the rail, the
 * currencies, the background and the panel. A request may come before the screen has started:
 * setData then only notes it, and start builds from the note. Taps on posters go through onChoice,
 * which a subclass may override.
 */
import { Currency } from '../../data/bag/itemKinds';
import { tween } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { Panels } from '../../foundation/ui/Panels';
import { slideIn } from '../../foundation/ui/slideIn';
import { Thor } from '../../foundation/ui/Thor';
import type { ActivityInfo } from '../../net/protocol';
import { currencyOf } from '../activities';
import { activityKinds } from '../activityKinds';
import { ActivityUIManager } from './ActivityUIManager';
import type { PosterData } from './activityPoster';

const backgrounds = '$bundleRes/public/bg/';
/**
 * With five posters in sight, the sixth, at index 5, is the first that needs scrolling to.
 */
const postersInSight = 5;

/** A screen of events: a rail of posters, and beside it the place that belongs to the chosen one. */
export abstract class ActivityHost extends Thor {
  /**
   * Undefined when there is nothing to list.
   */
  protected chosen: ActivityInfo | undefined;
  /**
   * Made in start from a node of the screen, so nothing may build before that.
   */
  private panels!: Panels;
  private listed: ActivityInfo[] = [];
  /** What was asked for before the screen has started. */
  private asked = { type: 0, activityId: 0 };

  /**
   * Read anew at each build; its order is the order of the posters, and its first entry is the
   * last resort for the choice.
   */
  protected abstract activities(): ActivityInfo[];

  /** Shows an activity, or with the id 0 the first one of a type. */
  setData(type: number, activityId = 0): void {
    this.asked = { type, activityId };
    if (this.started) this.build();
  }

  override start(): void {
    this.panels = new Panels(this.$ui._NodeA);
    this.build();
  }

  private build(): void {
    const { type, activityId } = this.asked;
    this.listed = this.activities();
    const { listed } = this;
    // The exact id wins, then the first event of the type, then the first of all. An event that
    // has ended thus leads to another one and not to an empty screen.
    const chosen =
      listed.find((activity) => activity.activityId === activityId) ??
      listed.find((activity) => activity.type === type) ??
      listed[0];
    this.$ui._nothing.active = !chosen;
    this.$ui._NodeA.active = Boolean(chosen);
    this.choose(chosen);
    const index = listed.indexOf(chosen);
    // With an empty list the index is -1, so nothing scrolls.
    if (index >= postersInSight) this.$ui._scrollview.$ScrollViewE.scrollToIndex(index, 0.1);
  }

  private choose(activity: ActivityInfo | undefined): void {
    this.chosen = activity;
    // The rail is filled anew on each choice, as the mark of the chosen poster is part of the
    // data.
    const posters: PosterData[] = this.listed.map((one) => ({
      activity: one,
      isChosen: one === activity,
      choose: () => this.onChoice(one),
    }));
    this.$ui._scrollview.$ScrollViewE.initScrollview(posters, 'activityPoster');
    const currency = activity && currencyOf(activity);
    // The currencies are set before the return below, so they show even without an event, with
    // gold in the first place.
    this.$ui._itemNum1.$itemNum.setData({ id: currency ?? Currency.gold });
    this.$ui._itemNum2.$itemNum.setData({ id: Currency.diamond });
    if (!activity) return;
    const { type, activityId } = activity;
    const background = activityKinds[type]?.background;
    // A type without a background of its own leaves the picture as it is.
    if (background) this.showPlace(backgrounds + background);
    // The key holds type and id, so two events of one type don't share a panel.
    this.panels.showBy(`activity_${type}_${activityId}`, (holder) =>
      ActivityUIManager.getInstance().addActivityPanel(holder, type, activityId),
    );
  }

  /** A tap on a poster. */
  protected onChoice(activity: ActivityInfo): void {
    // Tapping the chosen poster again would otherwise repeat the sound and the slide.
    if (activity === this.chosen) return;
    this.choose(activity);
    AppMain.Invoke.AudioMgr.playSound('cardTurn');
    // Read after choose, which has just asked for the new panel. There may be no parent to move,
    // and then the slide is left out.
    const { shown } = this.panels;
    if (shown?.parent) slideIn(shown.parent, { x: 40 });
  }

  private showPlace(path: string): void {
    const { _bg } = this.$ui;
    // The fade from 110 to full opacity waits for the loader's callback, so it doesn't run on the
    // old picture.
    AppMain.Invoke.Loader.changeSpriteFrame(path, _bg.$Sprite, () => {
      tween(_bg).set({ opacity: 110 }).to(0.3, { opacity: 255 }).start();
    });
  }
}
