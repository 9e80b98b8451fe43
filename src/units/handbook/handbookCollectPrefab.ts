/*
 * Lets the player spend training items on a unit type and shows what that brings. setData picks
 * the type, readItems builds the entries from table and bag, and showChoice hands them to the
 * tiles and sets the amount picker, whose callback draws the gains. The entries array is shared
 * with the tiles, which write the choice into it and report by event. Using an item goes through
 * handbookHelper, with a question first when the item no longer helps, and the answer redraws
 * everything.
 */
import { toSnakeCase } from '../../data/attributes/attrKeys';
import { Reminder } from '../../data/reminders/Reminder';
import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { amberButton, button, lightAmber, progressBar, redDot } from '../../foundation/layout/controls';
import { heading } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { framed, grid, has, picture, placed, row, screen, text, whole } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { StorageEx } from '../../foundation/tools/StorageEx';
import { TimeTool } from '../../foundation/tools/TimeTool';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import amountPicker from '../../home/bag/amountPicker';
import { CombatChange } from '../CombatChange';
import { type AttrMap, addAttributes } from '../power/attributes';
import { extraAttributes, nextExtraLevel, showDataLevel } from './dataLevel';
import handbookCollectItem, { type TrainingEntry } from './handbookCollectItem';
import { handbookHelper } from './handbookHelper';
import trainedAttribute from './trainedAttribute';

/** When the player last asked not to be warned, by unit type. */
const quietKey = (heroId: number) => `handbookTips${AppMain.Invoke.userData.getUserInfo().userId}_${heroId}`;

/** Training a type of unit: every unit of it grows, and the account's data with it. */
export class handbookCollectPrefab extends Thor {
  private idAlias = '';
  /**
   * 0 stands for no known unit, and updateUI then draws nothing.
   */
  private heroId = 0;
  private entries: TrainingEntry[] = [];

  override start(): void {
    Event.on(EventKeyEnum.HANDBOOKPREFAB, this.onHandbook, this);
    Event.on(EventKeyEnum.HANDBOOKPREFABITEMSSELECT, this.showChoice, this);
    Event.on(EventKeyEnum.change_bag_propertyList, this.followBag, this);
    // Set before the list is asked for, so that the first setData of the picker already finds it.
    this.$ui._amount.$amountPicker.onChoice = () => this.showGains();
    handbookHelper.getList(this.updateUI, this);
  }

  setData(idAlias: string): void {
    this.idAlias = idAlias;
    this.heroId = AppMain.Invoke.heroData.getMap(true)[idAlias]?.id ?? 0;
    // Forgets the choice made for the unit before, so readItems starts from the first item owned.
    this.entries = [];
    this.updateUI();
  }

  private onHandbook(change: string, idAlias?: string): void {
    // The unit already shown is left alone, which keeps the player's choice.
    if (change === 'updatHeroCollect' && idAlias && idAlias !== this.idAlias) this.setData(idAlias);
  }

  @isComponentValid
  updateUI(): void {
    if (!this.started || !this.heroId) return;
    this.$ui._btn_use.$Reminder.refreshReminder(ReminderProfessionType.MainHeroByHeroIdAliasHeroData);
    // Has to come before showChoice, which draws the entries made here.
    this.readItems();
    this.showGlobal();
    this.showChoice();
  }

  /** While the player chooses, other things may come, or the line is back: the amount stays. */
  private followBag(): void {
    const { $amountPicker } = this.$ui._amount;
    // Read before updateUI, because showChoice sets the picker anew without an amount. It is put
    // back below if the same item is still chosen; after a change of item the old number would
    // mean nothing.
    const { amount } = $amountPicker;
    const before = this.chosen?.itemId;
    this.updateUI();
    const { chosen } = this;
    if (chosen && chosen.itemId === before) $amountPicker.setData(this.mostOf(chosen), undefined, amount);
  }

  private readItems(): void {
    const { Bag, Config } = AppMain.Invoke;
    // Remembered by id, as the entries are replaced by new objects on the next lines.
    const chosen = this.entries.find(({ sel }) => sel)?.itemId;
    this.entries = [];
    Config.forEachTable('heroDataItem', (row) => {
      const itemId = row.item_id;
      this.entries.push({ itemId, num: Bag.getPropertyCount(itemId), sel: itemId === chosen });
    });
    // Whoever wants to go on needn't choose again.
    if (this.chosen) return;
    // Reached when nothing is chosen or the chosen item has run out. Amounts of 0, 3 and 5 select
    // the second entry; if all are 0, none is selected.
    for (const entry of this.entries) entry.sel = entry === this.entries.find(({ num }) => num > 0);
  }

  private get chosen(): TrainingEntry | undefined {
    return this.entries.find(({ sel, num }) => sel && num > 0);
  }

  // ---- what it shows

  private showChoice(): void {
    const { _amount, _btn_use } = this.$ui;
    this.entries.forEach((_, index) => {
      // Passes the array itself, so that a mark set by a tile is seen by chosen here.
      this.$ui[`_item${index}`].$handbookCollectItem.setData(this.entries, index, this.heroId);
    });
    const { chosen } = this;
    _amount.active = chosen !== undefined;
    // It tells its amount, and the gains follow.
    _amount.$amountPicker.setData(chosen ? this.mostOf(chosen) : 0, '3_20003');
    lightAmber(_btn_use, chosen !== undefined);
  }

  /**
   * getHandBookInfo answers with a clone, so writing to this map would not reach the store. A type
   * never trained gives an empty map.
   */
  private get used(): Record<string, number> {
    return AppMain.Invoke.handbookData.getHandBookInfo().data?.data?.[this.heroId]?.userProMap ?? {};
  }

  /** How many of an item still help this type of unit. */
  private helpful(itemId: number): number {
    const limit = AppMain.Invoke.Config.getRowAttr('heroDataItem', 'item_id', itemId, 'add_limit');
    // With a limit of 50 and 48 used, 2 still help. A missing limit or one of 0 means there is
    // none.
    return limit ? limit - (this.used[itemId] ?? 0) : Number.POSITIVE_INFINITY;
  }

  /** What helps no more is spent only by whoever wants that: it is offered when nothing else is left. */
  private mostOf({ itemId, num }: TrainingEntry): number {
    const left = this.helpful(itemId);
    // Owning 10 when 2 still help offers 2; once the limit is reached, all 10 are offered.
    return left > 0 ? Math.min(num, left) : num;
  }

  /** What the type has gained, and what the chosen data would add. */
  private showGains(): void {
    const { used } = this;
    const { chosen } = this;
    // Undefined without a choice; spreading that adds nothing, so both sums below are equal and
    // every gain is 0.
    const planned = chosen && {
      [chosen.itemId]: (used[chosen.itemId] ?? 0) + this.$ui._amount.$amountPicker.amount,
    };
    // Both are worked out from totals, since the limit applies to the total: 48 used and 5 planned
    // against a limit of 50 count as 50, so the gain shown is that of 2 items.
    const [now, then] = [gainsOf(used), gainsOf({ ...used, ...planned })];
    const rows = Object.entries(now).map(([attr, value]) => {
      return { attr: toSnakeCase(attr), value, more: then[attr] - value };
    });
    fillRows(this.$ui._gains, trainedAttribute, rows);
  }

  private showGlobal(): void {
    const { $ui } = this;
    // showDataLevel draws the level and its bar and answers the level, from which the next growth
    // of the bonus is sought.
    const next = nextExtraLevel(showDataLevel($ui));
    $ui._next.active = next !== undefined;
    if (!next) return;
    $ui._txt_next.$i18nLabel.init('6_fetter_10012', [next.id]);
    const { Loader, PropertyMgr } = AppMain.Invoke;
    const [extra] = next.add_hpper;
    // The index ties each attribute to its pair of nodes, so a third one would need a third pair
    // in the layout.
    extraAttributes.forEach((attr, index) => {
      Loader.loadSpriteFrame(PropertyMgr.getPropertyIcon(attr), $ui[`_nextSign${index}`].$Sprite);
      $ui[`_nextGain${index}`].$Label.string = `+${PropertyMgr.shownValue(attr, extra[attr] ?? 0)}`;
    });
  }

  // ---- touches

  _onBtn_globalTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab('mainScene/prefabs/handbookPrefab/handbookGlobalPrefab', 'Canvas');
  }

  _onBtn_useTouchEnd(): void {
    const { chosen, heroId } = this;
    if (!chosen) return;
    // Nothing stored counts as time 0, which is not today, so the question is asked.
    const isQuiet = TimeTool.isSameDayByRefresh(StorageEx.getFloat(quietKey(heroId)) ?? 0);
    if (this.helpful(chosen.itemId) > 0 || isQuiet) return this.use(chosen);
    openPopup('mainScene/prefabs/handbookPrefab/handbookTipsPrefab', {
      onConfirm: (isQuietToday: boolean) => {
        if (isQuietToday) StorageEx.set(quietKey(heroId), AppMain.Invoke.userData.getServerTime());
        this.use(chosen);
      },
    });
  }

  private use({ itemId }: TrainingEntry): void {
    // The popup can be confirmed after this screen is gone, and the nodes read below would be gone
    // with it.
    if (!this.isValid) return;
    const num = this.$ui._amount.$amountPicker.amount;
    // A function, because the value is needed twice: before the request and again in its answer,
    // for the difference to show.
    const combatOf = () => AppMain.Invoke.heroData.combatOf(this.idAlias);
    const combatOld = combatOf();
    handbookHelper.usePro(this.heroId, [{ id: itemId, num }], () => {
      CombatChange.show({ combatOld, combatNew: combatOf() });
      AppMain.Invoke.AudioMgr.playSound('heroUpgrade');
      Event.emit(EventKeyEnum.TORVIKHEROUPGRADEEFFECT);
      // Comes with the answer, so tiles, level and picker are drawn from what is left after the
      // training.
      this.updateUI();
    });
  }
}

/** What so many of each item make of a unit type; those past their limit add nothing. */
function gainsOf(used: Record<string, number>): AttrMap {
  const gains: AttrMap = {};
  AppMain.Invoke.Config.forEachTable('heroDataItem', (row) => {
    // Falls back to no limit for 0 as well as for a missing value, in step with helpful. With a
    // limit of 50, 60 used count as 50.
    const limit = row.add_limit || Number.POSITIVE_INFINITY;
    const count = Math.min(used[row.item_id] ?? 0, limit);
    for (const stats of row.add_stats) addAttributes(gains, stats, count);
  });
  return gains;
}

const edge = 24;

/**
 * The use button carries Reminder and a red dot here because updateUI calls $Reminder on it. The
 * names built from an index must match those that showChoice and showGlobal look up.
 */
export default screen(handbookCollectPrefab, [
  framed('panel', 'ui/panelBig', { ...whole, blocks: true }, [
    text('title', { key: '6_fetter_10011', size: 24, bold: true, left: edge, top: 18 }),
    row(
      'items',
      { left: edge, right: edge, top: 62, height: 122, gap: 10, justify: 'center' },
      [0, 1, 2, 3].map((index) => placed(`_item${index}`, handbookCollectItem)),
    ),
    grid('_gains', { left: edge, right: edge, top: 190, height: 108, gap: 5 }),
    placed('_amount', amountPicker, { top: 304 }),
    amberButton(
      '_btn_use',
      '1_carrier_10020',
      { left: edge, right: edge, top: 390, height: 52, size: 24, with: has(Reminder) },
      [redDot()],
    ),
    framed('global', 'ui/panel', { left: 12, right: 12, bottom: 12, height: 140 }, [
      heading('6_fetter_10010', { left: 14, top: 12 }),
      text('_txt_level', { size: 28, bold: true, left: 14, top: 38, width: 90 }),
      progressBar('_bar', { left: 112, right: 16, top: 58, height: 8 }),
      text('_txt_bar', { size: 16, right: 16, top: 32, width: 120, color: color.dim }),
      row('_next', { left: 14, bottom: 20, width: 258, height: 28, gap: 6, justify: 'start' }, [
        text('_txt_next', { size: 17, color: color.cyan }),
        ...[0, 1].flatMap((index) => [
          picture(`_nextSign${index}`, '', { width: 22, height: 22 }),
          text(`_nextGain${index}`, { size: 17, weight: 600 }),
        ]),
      ]),
      button('_btn_global', '6_torvik_10012', { right: 14, bottom: 12, width: 150, height: 44, size: 17 }),
    ]),
  ]),
]);
