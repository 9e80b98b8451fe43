/*
 * Turns a unit record into a large card: art, stars, level, lock, team and, on request, rarity. A
 * record comes in through `setData`, which also notes the card's place in a list, and `show` fills
 * the nodes from it. Growth dots stay out until `checkMainHeroRed` asks for them. A tap sends the
 * noted index out as an event, so opening the details is up to whoever listens.
 */
import { Reminder } from '../../data/reminders/Reminder';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, column, fill, framed, has, picture, placed, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { growthDots } from '../growthDots';
import type { HeroRecord } from '../power/HeroCalculator';
import { showAura } from './aura';
import { starRow } from './starRow';

/** An owned unit, or one that was just drawn and has nothing but its type. */
export type CardRecord = Pick<HeroRecord, 'id'> &
  Partial<HeroRecord> & {
    /** The team that it stands in. */
    queueId?: number;
    /**
     * Asks for the rarity badge; it still stays hidden if the unit's `hero` row has no rarity.
     */
    showRarity?: boolean;
  };

const preload = '$bundleRes/public/preload/';
/**
 * All kinds of growth that the card's one red dot stands for.
 */
const growthKinds = [...growthDots, Kind.MainHeroStarUpByHeroIdAlias];

/** A large card of one unit, as results of draws and profiles show it. */
export class cardItem extends DataThor<CardRecord> {
  /**
   * Position handed over with the record; undefined makes the card ignore taps.
   */
  private index: number | undefined;
  private tellsGrowth = false;

  /**
   * The index is replaced on each call, so setting a record without one also takes the tap away
   * from a card used before.
   */
  override setData(record: CardRecord, index?: number): void {
    this.index = index;
    super.setData(record);
  }

  /**
   * The flag is not reset here: records set later on the same card ask for growth dots too.
   */
  checkMainHeroRed(): void {
    this.tellsGrowth = true;
    this.updateUI();
  }

  /**
   * Optional nodes are switched both on and off, so a card that gets a second record keeps no
   * lock, team tag or badge of the first.
   */
  protected override show(record: CardRecord): void {
    const { Card, Config, Loader } = AppMain.Invoke;
    const { $ui } = this;
    const { id, idAlias, syncLevel, queueId = 0, showRarity } = record;
    // A star count that is absent or 0 is filled in from the unit's type and written into the
    // caller's record. It has to happen before the colour, the stars and the aura, which all read
    // it.
    record.star ||= Card.GetStarById(id);
    const quality = Card.GetHeroColoreByStar(record.star);
    $ui._nodeRed.$Reminder.refreshReminder(growthKinds, this.tellsGrowth ? idAlias : '');
    $ui._name.$i18nLabel.init(Card.GetNameById(id));
    $ui._stars.$starsPrefab.setStar(record.star);
    showAura($ui._aura, record.star);
    // A sync level other than 0 goes before the unit's own: 120 over 80 shows `Lv.120` in the
    // synced colour. With neither, as for a freshly drawn unit, the label is hidden.
    const level = syncLevel || record.level;
    $ui._level.active = Boolean(level);
    $ui._level.$Label.string = `Lv.${level}`;
    $ui._level.$Label.color = syncLevel ? color.synced : '#ffffff';
    $ui._lock.active = record.lock === 1;
    // Without a `queueId` the default 0 hides the tag.
    $ui._team.active = queueId > 0;
    $ui._teamstr.$i18nLabel.init('2_10095', [queueId]);
    Loader.loadSpriteFrame(`${preload}raceIcon/${Card.GetRaceById(id)}`, $ui._race.$Sprite);
    Loader.loadSpriteFrame(`${preload}card/img_color_${quality}`, $ui._img_bg.$Sprite);
    Loader.loadSpriteFrame(`$bundleRes/public/heroBust/${Card.GetHeroResourceById(id)}`, $ui._img_icon.$Sprite);
    Loader.loadSpriteFrame(`ui/unit/cardFoot${quality}`, $ui._foot.$Sprite);
    // The table is asked just for cards that want the badge; undefined then hides it and skips
    // loading its picture.
    const rarity = showRarity ? Config.getRowAttr('hero', 'id', id, 'rarity', true) : undefined;
    $ui._rankBg.active = Boolean(rarity);
    if (rarity) Loader.loadSpriteFrame(`$bundleRes/public/heroRarity/${rarity}`, $ui._rankBg.$Sprite);
  }

  _onCardTouchEnd(): void {
    // Checks the type instead of truthiness, since the first card has index 0.
    if (typeof this.index === 'number') Event.emit(EventKeyEnum.OpenCardDetails, this.index);
  }
}

export default widget(cardItem, 190, 290, [
  box('_card', whole, [
    framed('base', 'ui/panel', whole),
    picture('_img_bg', '', whole),
    picture('_aura', 'ui/glow', { top: 10, width: 220, height: 220, active: false }),
    picture('_img_icon', '', { top: 2, width: 186, height: 255 }),
    picture('_foot', '', whole),
    picture('_race', '', { left: 9, top: 10, width: 38, height: 38 }),
    picture('_rankBg', '', { right: 8, top: 12, width: 64, height: 30, active: false }),
    picture('_lock', 'ui/lock', { right: 10, top: 48, width: 24, height: 24, active: false }),
    framed('_team', 'ui/tag', { left: 0, top: 56, width: 84, height: 26, active: false }, [
      text('_teamstr', { size: 16, bold: true, left: 5, right: 5, align: 'center', color: '#2b1a04' }),
    ]),
    placed('_stars', starRow(26, 'center'), { bottom: 54 }),
    column('words', { left: 8, right: 8, bottom: 1, height: 46, gap: 0, justify: 'center' }, [
      text('_name', { size: 19, bold: true, width: 170, height: 23 }),
      text('_level', { size: 16, weight: 600, width: 170, height: 20 }),
    ]),
    fill('_nodeRed', '#000000', { right: 0, top: 0, width: 1, height: 1, with: has(Reminder) }, [redDot()]),
  ]),
]);

/**
 * Declaration merging for the type checker: it adds the class to the known component names and
 * does nothing at run time.
 */
declare module '../../engine/node/Component' {
  interface ComponentNames {
    cardItem: cardItem;
  }
}
