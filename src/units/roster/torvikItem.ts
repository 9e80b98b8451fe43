import { ReminderProfessionType as Kind } from '../../data/ReminderProfessionType';
import type { Node } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';
import { netBattleHelper } from '../../formation/netBattleHelper';
import { AppConst } from '../../foundation/AppConst';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { color } from '../../foundation/layout/look';
import { SystemTool } from '../../foundation/SystemTool';
import { DataThor } from '../../foundation/ui/DataThor';
import type { HeroRecord } from '../HeroCalculator';
import { showAura } from '../pieces/aura';

export type RosterEntry = HeroRecord & { select?: boolean; nIndex?: number };

export const ItemTouch = { selectable: 0, roster: 1, displayOnly: 2 } as const;
export type ItemTouch = (typeof ItemTouch)[keyof typeof ItemTouch];

const preload = '$bundleRes/public/preload/';
const growthKinds = [
  Kind.MainHeroLevelUpByHeroIdAlias,
  Kind.MainHeroStepUpByHeroIdAlias,
  Kind.MainHeroStarUpByHeroIdAlias,
  Kind.MainHeroEquipByHeroIdAlias,
  Kind.MainHeroChipByHeroIdAlias,
  Kind.AddPilotByMainHeroIdAlias,
];

/** A unit's card: whose it is, its stars, and its level in the colour of its quality. */
export class torvikItem extends DataThor<RosterEntry> {
  static override readonly className: string = 'torvikItem';

  /** Whether it tells that the unit can grow. */
  showRedPoint = false;
  private isTouchType: ItemTouch = ItemTouch.selectable;

  override setData(hero: RosterEntry, touch: ItemTouch = ItemTouch.selectable): void {
    this.isTouchType = touch;
    super.setData(hero);
  }

  getData(): RosterEntry | null {
    return this.data;
  }

  protected override show(data: RosterEntry): void {
    const { Card, Loader, heroData } = AppMain.Invoke;
    const { $ui } = this;
    // The list may be older than the store; who is gone from there stands as it was.
    const hero = heroData.getMap(true)[data.idAlias] ?? data;
    const { id, star, level, syncLevel } = hero;
    const isPlain = this.isTouchType === ItemTouch.displayOnly;
    const quality = Card.GetHeroColoreByStar(star);
    Loader.loadSpriteFrame(`${preload}race/${Card.GetRaceById(id)}`, $ui._race.$Sprite);
    Loader.loadSpriteFrame(`${preload}job/${Card.GetJobById(id)}`, $ui._job.$Sprite);
    Loader.loadSpriteFrame(`${preload}cardMin/img_color_min_${quality}`, $ui._img_bg.$Sprite);
    Loader.loadSpriteFrame(`$bundleRes/public/heroBustMin/${Card.GetHeroResourceById(id)}`, $ui._img_icon.$Sprite);
    Loader.loadSpriteFrame(`ui/unit/cardFoot${quality}`, $ui._foot.$Sprite);
    $ui._stars.$starsPrefab.setStar(star);
    showAura($ui._aura, star);
    $ui._txt_lv.active = !isPlain;
    $ui._txt_lv.$Label.string =
      AppConst.isWebTest() && SystemTool.getUrlParamValue('showHeroId') === '1' ? `${id}` : `Lv.${syncLevel || level}`;
    $ui._txt_lv.$Label.color = syncLevel ? color.synced : '#ffffff';
    const team = isPlain ? 0 : netBattleHelper.getMainBattleTeamByIdAlias(data.idAlias);
    $ui._queue.active = team > 0;
    if (team) Loader.loadSpriteFrame(`$bundleRes/public/battleQueue/${team}`, $ui._queue.$Sprite);
    this.showChosen(Boolean(data.select));
    this.refreshReminder();
  }

  showChosen(isChosen: boolean): void {
    this.$ui._img_select_bg.active = isChosen;
  }

  refreshReminder(): void {
    if (this.showRedPoint && this.data) this.$ui._card.$Reminder.refreshReminder(growthKinds, this.data.idAlias);
  }

  _onCardTouchStart(): boolean {
    if (this.isTouchType === ItemTouch.displayOnly) return false;
    this.scaleTo(0.95);
    return true;
  }

  _onCardTouchCancel(): void {
    this.scaleTo(1);
  }

  _onCardTouchEnd(): void {
    this.scaleTo(1);
    if (!this.data || this.isTouchType === ItemTouch.displayOnly) return;
    Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateSelectHeroScollView', this.data.idAlias);
    Event.emit(EventKeyEnum.TORVIKUPDATEUPSTAR, 'updateCancelMainHero');
    Event.emit('guide_torvik_select_hero');
  }

  private scaleTo(scale: number): void {
    const { _card } = this.$ui;
    tweens.stop(_card);
    tween<Node>(_card).to(0.1, { scale }, 'sineOut').start();
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    torvikItem: torvikItem;
  }
}
