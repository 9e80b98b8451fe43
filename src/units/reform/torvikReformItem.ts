/*
 * Shows one reform slot of a unit as a card and handles what the player can do with it. setData
 * looks up the unit and updateUI picks one of four states from the unlock condition and the unit's
 * reformMap entry. A sealed slot is opened with the units picked in cardHelper; an open or
 * carrying one leads to the popup for choosing a reform. After an opening, or a change of the
 * picks, the card goes through setData again, so it draws from a newly fetched record.
 */
import { Reminder } from '../../data/reminders/Reminder';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { amberButton, iconButton, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, has, picture, placed, richText, row, text, whole, widget } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { getItems } from '../../home/items/rewards/getItems';
import { cardHelper } from '../cardHelper';
import { effectiveLevel, type HeroRecord } from '../power/HeroCalculator';
import { isSlotUnlocked, slotCondition, slotCost } from './reformSlots';
import { plainText, reformNow } from './reforms';
import torvikReformHeroItem from './torvikReformHeroItem';

/** Slot type to what it does: a new skill, better attributes, a higher skill. */
const titles: Record<number, string> = { 1: '6_reform_10005', 2: '6_reform_10007', 3: '6_reform_10006' };
/**
 * These go into another text as parameters, so they carry the LAN. prefix, as the reform's name
 * does in showCarried. Keys given to init directly, such as the titles, have none.
 */
const [starWord, levelWord] = ['LAN.6_reform_10045', 'LAN.6_reform_10046'];

/** One reform slot of a unit: waiting, sealed, open, or carrying a reform. */
export class torvikReformItem extends Thor {
  /**
   * Null until setData has run; updateUI and the touch handlers do nothing while it is.
   */
  private hero: HeroRecord | null = null;
  private type = 0;

  /**
   * setData may come before start, and updateUI then returns without drawing; the call here draws
   * what was stored by that time.
   */
  override start(): void {
    Event.on(EventKeyEnum.TORVIKREFORMUPDATE, this.onReformUpdate, this);
    this.updateUI();
  }

  setData(idAlias: string, type: number): void {
    this.hero = AppMain.Invoke.heroData.getDataByIdAlias(idAlias);
    this.type = type;
    this.updateUI();
  }

  /**
   * Reacts only to updateReformInfo, which the unit popup emits on closing. The updateReformSkill
   * change on the same event concerns the choice in the reform list and leaves the card alone. It
   * calls setData rather than updateUI so that the unit is looked up again.
   */
  private onReformUpdate(change: string): void {
    if (change === 'updateReformInfo' && this.hero) this.setData(this.hero.idAlias, this.type);
  }

  /**
   * The order of the checks decides the state. An unmet unlock condition wins over everything;
   * then a reformMap without an entry for the type means sealed, an entry with a groupId means
   * carrying, and an entry with groupId 0 or none means open, which shows the plus.
   */
  @isComponentValid
  updateUI(): void {
    const { hero, type, $ui } = this;
    if (!hero || !this.started) return;
    $ui._title.$i18nLabel.init(titles[type]);
    const asked = { heroInfo: hero, reformType: type };
    $ui._img_grayLock.$Reminder.refreshReminder([Kind.TORVIKREFORMBYHERO, Kind.TORVIKREFORMBYHEROSKILL], asked);
    // The card is redrawn in place and the branches below only switch parts on, so the state drawn
    // before has to be cleared first.
    for (const part of [$ui._waiting, $ui._sealed, $ui._img_add, $ui._carried]) part.active = false;
    const slot = hero.reformMap[type];
    if (!isSlotUnlocked(AppMain.Invoke.Config, hero, type)) this.showWaiting(hero);
    else if (!slot) this.showSealed(hero);
    else if (slot.groupId) this.showCarried(slot.groupId);
    else $ui._img_add.active = true;
  }

  /**
   * For an unlock of [1, 12] and a unit of 9 stars the text receives 9, 12 and the word for stars;
   * with any first number but 1 it receives the effective level and the word for levels. A slot
   * without a condition counts as locked too, and then the lock appears but no text is set.
   */
  private showWaiting(hero: HeroRecord): void {
    const condition = slotCondition(AppMain.Invoke.Config, hero.id, this.type);
    const { _waiting, _waitingFor } = this.$ui;
    _waiting.active = true;
    if (!condition) return;
    const { byStar, value } = condition;
    const current = byStar ? hero.star : effectiveLevel(hero);
    _waitingFor.$i18nLabel.init('6_reform_10012', [current, value, byStar ? starWord : levelWord]);
  }

  /**
   * Passes the cost to the material tile and switches between two looks. Without picks the hint
   * sits lower and there is no button; from the first pick on the hint moves up to make room for
   * it. The spread keeps the other sides of the hint's place and replaces only its top.
   */
  private showSealed(hero: HeroRecord): void {
    const { type } = this;
    const cost = slotCost(AppMain.Invoke.Config, hero.id, type);
    const { _sealed, _material, _hint, _btn_unLock } = this.$ui;
    _sealed.active = true;
    if (cost) _material.$torvikReformHeroItem.setData({ cost, type, idAlias: hero.idAlias });
    const isPicked = cardHelper.getTorvikReformRecord(type).length > 0;
    _btn_unLock.active = isPicked;
    // Beside the lock, or above the button.
    _hint.$Widget.place = { ..._hint.$Widget.place, top: isPicked ? 40 : 58 };
    _hint.$i18nLabel.init(isPicked ? '6_reform_10068' : '6_reform_10013');
    _hint.$Label.color = isPicked ? '#ff3131' : '#B9DF1B';
  }

  /**
   * The row comes from the account's level of the group, not from the unit, so raising a group
   * changes what every card carrying it shows. If the table has no row for that level, the box
   * stays off, and the swap button inside it with it.
   */
  private showCarried(groupId: number): void {
    const { _carried, _icon, _name, _desc } = this.$ui;
    const now = reformNow(groupId);
    if (!now) return;
    _carried.active = true;
    AppMain.Invoke.Loader.loadSpriteFrame(`$bundleRes/public/heroReformIcon/${now.icon}`, _icon.$Sprite);
    _name.$i18nLabel.init('6_reform_10011', [`LAN.${now.name}`, now.lev]);
    // plainText has already turned the key into words and removed the level marks, so the result
    // is shown as it is, not looked up as a key.
    _desc.$i18nLabel.showPlain(plainText(now));
  }

  // ---- touches

  _onImg_grayLockTouchEnd(): void {
    // The frame spans the whole card and gets touches in every state. The plus is active only for
    // an open, empty slot, so it serves as the test here.
    if (this.$ui._img_add.active) this.chooseGroup();
  }

  _onBtn_refreshTouchEnd(): void {
    this.chooseGroup();
  }

  _onIconTouchEnd(): void {
    this.chooseGroup();
  }

  /**
   * Shared by the open slot and by a slot that already carries a reform, so a first choice and a
   * change take the same way.
   */
  private chooseGroup(): void {
    if (!this.hero) return;
    const asked = { type: this.type, idAlias: this.hero.idAlias };
    openPopup('mainScene/prefabs/torvikPrefab/torvikReformSkillPrefab', asked);
  }

  /**
   * Sends the picks under the name of the table column the cost came from, and an empty list for
   * the other. With kind 2 and picks a and b, expend1 is [] and expend2 is [a, b]. Hero and cost
   * are checked first, since slotCost gives null when the table names no count.
   */
  _onBtn_unLockTouchEnd(): void {
    const { hero, type } = this;
    const cost = hero && slotCost(AppMain.Invoke.Config, hero.id, type);
    if (!hero || !cost) return;
    const picks = cardHelper.getTorvikReformRecord(type);
    const given = { expend1: cost.kind === 1 ? picks : [], expend2: cost.kind === 2 ? picks : [] };
    cardHelper.reformOpen({ heroAliasId: hero.idAlias, reformType: type, ...given }, (rewards) => {
      getItems.show({ getItemList: rewards });
      // The answer can arrive after the card is gone, so only the redraw depends on isValid; the
      // rewards and the event go out either way.
      if (this.isValid) this.setData(hero.idAlias, type);
      // The slot panel listens to TORVIKUPDATE too but has no branch for this change, so it
      // doesn't redraw the cards because of it.
      Event.emit(EventKeyEnum.TORVIKUPDATE, 'refreshReminderBtnReform');
    });
  }
}

/**
 * The sealed box reads from left to right: material from 16 to 100, arrow from 108 to 136, lock
 * from 144 to 178, then hint and button from 196. The carried name stops 66 from the right edge,
 * 10 short of the swap button, which takes up 12 + 44 = 56.
 */
export default widget(torvikReformItem, 452, 152, [
  framed('_img_grayLock', 'ui/panel', { ...whole, blocks: true, with: has(Reminder) }, [
    text('_title', { size: 18, weight: 600, left: 16, top: 10, width: 300, color: color.dim }),
    box('_waiting', { ...whole, active: false }, [
      picture('lock', 'ui/lock', { left: 34, centerY: -10, width: 44, height: 44 }),
      richText('_waitingFor', { size: 19, left: 106, right: 16, centerY: -10 }),
    ]),
    box('_sealed', { ...whole, active: false }, [
      placed('_material', torvikReformHeroItem, { left: 16, top: 38 }),
      picture('arrow', 'ui/icon/right', { left: 108, top: 66, width: 28, height: 28, color: color.cyan }),
      picture('lock', 'ui/lock', { left: 144, top: 60, width: 34, height: 40 }),
      text('_hint', { size: 17, left: 196, right: 16, top: 40, height: 44, flow: 'fit', align: 'left' }),
      amberButton('_btn_unLock', '6_pilot_10001', { left: 196, bottom: 12, width: 200, height: 46 }),
    ]),
    row('_img_add', { ...whole, gap: 14, justify: 'center', active: false }, [
      picture('icon', 'ui/icon/plus', { width: 40, height: 40, color: color.cyan }),
      text('_txt_addSkill', { key: '6_reform_10015', size: 21, weight: 600, color: color.cyan }),
    ]),
    box('_carried', { ...whole, active: false }, [
      picture('_icon', '', { left: 18, top: 44, width: 76, height: 76 }),
      richText('_name', { size: 20, weight: 600, left: 110, right: 66, top: 40 }),
      text('_desc', {
        size: 17,
        left: 110,
        right: 16,
        top: 70,
        height: 72,
        flow: 'fit',
        align: 'left',
        valign: 'top',
        color: color.dim,
      }),
      iconButton('_btn_refresh', 'ui/icon/swap', { right: 12, top: 10, width: 44, size: 22 }),
    ]),
    redDot(),
  ]),
]);

/**
 * Adds the class to the known component names, so that the slot panel can reach it, typed, as
 * $torvikReformItem.
 */
declare module '../../engine/node/Component' {
  interface ComponentNames {
    torvikReformItem: torvikReformItem;
  }
}
