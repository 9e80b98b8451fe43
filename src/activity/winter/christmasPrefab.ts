import { toggled } from '../../engine/ui/Toggle';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { Panels } from '../../foundation/ui/Panels';
import { Thor } from '../../foundation/ui/Thor';
import type { ActivityInfo } from '../../net/protocol';
import { ActivityHelper } from '../ActivityHelper';
import { ActivityTag, ActivityType } from '../activities';
import type { christmasGiftPrefab } from './christmasGiftPrefab';

const giftPanel = 'mainScene/prefabs/ActivityPrefab/christmas/christmasGiftPrefab';
const places = '$bundleRes/public/bg/img_winter';
const tabs = [
  { toggle: '_gift', type: ActivityType.christmasGift, place: 'Gifts' },
  { toggle: '_set', type: ActivityType.christmasSet, place: 'Lights' },
  { toggle: '_wish', type: ActivityType.christmasWish, place: 'Wishes' },
] as const;

/** The end of the year in the harbour. Presents are sold in one of its places; the others are there to be looked at. */
export class christmasPrefab extends Thor {
  static override readonly className: string = 'christmasPrefab';

  private panels!: Panels;
  private activities: ActivityInfo[] = [];

  override start(): void {
    this.panels = new Panels(this.$ui._content);
    this.activities = ActivityHelper.getActivityListByTag(ActivityTag.christmas);
    for (const [index, { toggle }] of tabs.entries()) this.$ui[toggle].on(toggled, () => this.show(index));
    this.$ui._gift.$Toggle.isChecked = true;
    this.show(0);
    this.schedule(this.leaveWhenOver, 1);
  }

  private show(index: number): void {
    const { type, place } = tabs[index];
    const { _bg, _content, _labEvent, _labEventText } = this.$ui;
    AppMain.Invoke.Loader.loadSpriteFrame(`${places}${place}_bg`, _bg.$Sprite);
    const activity = this.activities.find((one) => one.type === type);
    _labEvent.$i18nLabel.init(activity?.i18nTab ?? '');
    _labEventText.$i18nLabel.init(activity?.i18nText ?? '');
    _content.active = type === ActivityType.christmasGift;
    if (!_content.active) return;
    this.panels.show('christmasGiftPrefab', giftPanel, (node) =>
      node.getComponent<christmasGiftPrefab>('christmasGiftPrefab')?.setActivity(activity, this.activities),
    );
  }

  private leaveWhenOver(): void {
    if (this.activities.some(ActivityHelper.isValidTimeByActivityInfo)) return;
    TooltipText.i18nShow('7_activity57');
    this.close();
  }
}
