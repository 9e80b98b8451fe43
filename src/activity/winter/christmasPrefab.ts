/*
 * Runs a tabbed event screen in which the chosen tab sets the backdrop and both labels, and the
 * gift tab also opens a panel. start() reads the activity list once; show() and the timed check
 * then work from that same array. The screen closes itself as soon as none of the listed
 * activities is within its time.
 */
import { Currency } from '../../data/bag/itemKinds';
import { ToggleGroup, toggled } from '../../engine/ui/Toggle';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { tab } from '../../foundation/layout/controls';
import { box, column, has, picture, text } from '../../foundation/layout/pieces';
import { Panels } from '../../foundation/ui/Panels';
import { Thor } from '../../foundation/ui/Thor';
import { fullScreen } from '../../home/fullScreen';
import type { ActivityInfo } from '../../net/protocol';
import { ActivityHelper } from '../ActivityHelper';
import { ActivityTag, ActivityType } from '../activities';
import type { christmasGiftPrefab } from './christmasGiftPrefab';

const giftPanel = 'mainScene/prefabs/ActivityPrefab/christmas/christmasGiftPrefab';
const places = '$bundleRes/public/bg/img_winter';
/**
 * The position in this array is the index handed to show(). The place completes the picture path:
 * 'Gifts' gives '$bundleRes/public/bg/img_winterGifts_bg'.
 */
const tabs = [
  { toggle: '_gift', type: ActivityType.christmasGift, place: 'Gifts' },
  { toggle: '_set', type: ActivityType.christmasSet, place: 'Lights' },
  { toggle: '_wish', type: ActivityType.christmasWish, place: 'Wishes' },
] as const;

/** The end of the year in the harbour. Presents are sold in one of its places; the others are there to be looked at. */
export class christmasPrefab extends Thor {
  private panels!: Panels;
  private activities: ActivityInfo[] = [];

  override start(): void {
    this.panels = new Panels(this.$ui._content);
    this.activities = ActivityHelper.getActivityListByTag(ActivityTag.christmas);
    for (const [index, { toggle }] of tabs.entries()) this.$ui[toggle].on(toggled, () => this.show(index));
    this.$ui._gift.$Toggle.isChecked = true;
    // Called outright, so the first page does not depend on whether setting isChecked raises the
    // toggled event.
    this.show(0);
    // The method is passed unbound and uses this, so it relies on schedule calling it on this
    // component.
    this.schedule(this.leaveWhenOver, 1);
  }

  private show(index: number): void {
    const { type, place } = tabs[index];
    const { _bg, _content, _labEvent, _labEventText } = this.$ui;
    AppMain.Invoke.Loader.changeSpriteFrame(`${places}${place}_bg`, _bg.$Sprite);
    // A type that is not in the list leaves activity undefined. The tab still switches its
    // backdrop, and both labels are initialised with an empty key.
    const activity = this.activities.find((one) => one.type === type);
    _labEvent.$i18nLabel.init(activity?.i18nTab ?? '');
    _labEventText.$i18nLabel.init(activity?.i18nText ?? '');
    // The content area is active for the gift tab alone; for the other tabs the method ends before
    // any panel is asked for.
    _content.active = type === ActivityType.christmasGift;
    if (!_content.active) return;
    // The panel's class is imported as a type only, so its component is looked up by name. It may
    // receive an undefined activity when the list holds no gift event.
    this.panels.show('christmasGiftPrefab', giftPanel, (node) =>
      node.getComponent<christmasGiftPrefab>('christmasGiftPrefab')?.setActivity(activity, this.activities),
    );
  }

  private leaveWhenOver(): void {
    // some() is false for an empty list, so with no activities the screen closes at the first
    // check.
    if (this.activities.some(ActivityHelper.isValidTimeByActivityInfo)) return;
    TooltipText.i18nShow('7_activity57');
    this.close();
  }
}

/**
 * The names _gift, _set and _wish must stay equal to the toggle values in tabs, because start()
 * finds the nodes through them.
 */
export default fullScreen(
  christmasPrefab,
  {
    title: '7_activity58',
    currencies: [Currency.gold, Currency.diamond],
    home: true,
    background: picture('_bg', '', { width: 1700, height: 960 }),
  },
  [
    box('_content', { left: 196, right: 0, top: 64, bottom: 0, safe: true }),
    text('_labEvent', { left: 224, top: 80, width: 560, size: 40, bold: true, outline: 2, safe: true }),
    text('_labEventText', { left: 225, top: 129, width: 560, size: 18, color: '#dcebf5', outline: 2, safe: true }),
    column('tabs', { left: 16, top: 84, width: 180, height: 186, gap: 10, safe: true, with: has(ToggleGroup) }, [
      tab('_gift', { key: 'activity_winter_gifts', width: 180, icon: 'ui/icon/gift', size: 18 }),
      tab('_set', { key: 'activity_winter_lights', width: 180, icon: 'ui/icon/energy', size: 18 }),
      tab('_wish', { key: 'activity_winter_wishes', width: 180, icon: 'ui/icon/mail', size: 18 }),
    ]),
  ],
);
