/*
 * Fills a unit's card from a roster entry and reports taps on it. The touch mode is stored before
 * the data is handed on, because `show` reads it to decide about the level and the team sign.
 * Pictures are loaded by paths built from the unit's id and star, so several nodes in the layout
 * below start with an empty one. A press shrinks the card; its end restores the size and sends the
 * unit's alias out through the shared Event manager. The frame of the chosen one and the red dot
 * can each be renewed alone, without setting the data again.
 */
import { Reminder } from '../../data/reminders/Reminder';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { tween, tweens } from '../../engine/time/Tween';
import { netBattleHelper } from '../../formation/netBattleHelper';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, has, picture, placed, text, whole, widget } from '../../foundation/layout/pieces';
import { SystemTool } from '../../foundation/SystemTool';
import { AppConst } from '../../foundation/settings/AppConst';
import { DataThor } from '../../foundation/ui/DataThor';
import { growthDots } from '../growthDots';
import { showAura } from '../pieces/aura';
import { starRow } from '../pieces/starRow';
import type { HeroRecord } from '../power/HeroCalculator';

export type RosterEntry = HeroRecord & { select?: boolean; nIndex?: number };

/**
 * This class treats `selectable` and `roster` alike. `displayOnly` hides the level and the team
 * sign and makes the card ignore touches.
 */
export const ItemTouch = { selectable: 0, roster: 1, displayOnly: 2 } as const;
export type ItemTouch = (typeof ItemTouch)[keyof typeof ItemTouch];

const preload = '$bundleRes/public/preload/';
const growthKinds = [...growthDots, Kind.MainHeroStarUpByHeroIdAlias, Kind.AddPilotByMainHeroIdAlias];

/** A unit's card: whose it is, its stars, and its level in the colour of its quality. */
export class torvikItem extends DataThor<RosterEntry> {
  /** Whether it tells that the unit can grow. */
  showRedPoint = false;
  private isTouchType: ItemTouch = ItemTouch.selectable;

  /**
   * Leaving out `touch` sets the mode back to selectable, so a card that is filled again does not
   * keep its former mode.
   */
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
    // With syncLevel 120 and level 80 it reads Lv.120 in the synced colour; with syncLevel 0 it
    // reads Lv.80 in white. In a web test, showHeroId=1 in the URL puts the id there instead.
    $ui._txt_lv.$Label.string =
      AppConst.isWebTest() && SystemTool.getUrlParamValue('showHeroId') === '1' ? `${id}` : `Lv.${syncLevel || level}`;
    $ui._txt_lv.$Label.color = syncLevel ? color.synced : '#ffffff';
    // 0 stands for no team: the sign is hidden and no picture is asked for. A display-only card
    // gets 0 without a look at the teams.
    const team = isPlain ? 0 : netBattleHelper.getMainBattleTeamByIdAlias(data.idAlias);
    $ui._queue.active = team > 0;
    if (team) Loader.loadSpriteFrame(`$bundleRes/public/battleQueue/${team}`, $ui._queue.$Sprite);
    this.showChosen(Boolean(data.select));
    this.refreshReminder();
  }

  showChosen(isChosen: boolean): void {
    this.$ui._img_select_bg.active = isChosen;
  }

  /**
   * Does nothing before both the flag and the data are there. Whoever sets `showRedPoint` after
   * `setData` has to call this once more.
   */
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

  /**
   * The size is restored before the check, so a card without data also grows back after a press.
   */
  _onCardTouchEnd(): void {
    this.scaleTo(1);
    if (!this.data || this.isTouchType === ItemTouch.displayOnly) return;
    Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateSelectHeroScollView', this.data.idAlias);
    Event.emit(EventKeyEnum.TORVIKUPDATEUPSTAR, 'updateCancelMainHero');
    Event.emit('guide_torvik_select_hero');
  }

  /**
   * Stops the tween under way first; otherwise a quick press and release would have two of them
   * pulling at the same scale.
   */
  private scaleTo(scale: number): void {
    const { _card } = this.$ui;
    tweens.stop(_card);
    tween(_card).to(0.1, { scale }, 'sineOut').start();
  }
}

/** A little larger than the card itself: the frame of the chosen one and the dot reach over its edge. */
export default widget(torvikItem, 134, 180, [
  box('_card', { width: 126, height: 170, with: has(Reminder) }, [
    framed('_img_select_bg', 'ui/cellOn', { width: 136, height: 180, active: false }),
    // Until the pictures are there.
    framed('base', 'ui/panel', whole),
    picture('_img_bg', '', whole),
    picture('_aura', 'ui/glow', { top: 4, width: 150, height: 150, active: false }),
    picture('_img_icon', '', { top: 2, width: 122, height: 152 }),
    picture('_foot', '', whole),
    picture('_race', '', { left: 6, top: 8, width: 28, height: 28 }),
    picture('_job', '', { left: 6, top: 40, width: 28, height: 28 }),
    picture('_queue', '', { right: 6, top: 8, width: 24, height: 24, active: false }),
    placed('_stars', starRow(22, 'center'), { bottom: 36 }),
    text('_txt_lv', { size: 18, bold: true, left: 6, right: 6, bottom: 4, align: 'center' }),
    redDot({ right: -5, top: -5 }),
  ]),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    torvikItem: torvikItem;
  }
}
