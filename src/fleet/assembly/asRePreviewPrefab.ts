/*
 * Previews a level reset, which is free or paid, and carries it out once confirmed. init brings
 * the unit together with the free-reset terms, and show derives from both whether the price is
 * visible, then asks for the returned items. On confirmation the same rule decides whether the
 * costs are checked. A success closes the dialog, while the other callback fetches the number of
 * free resets anew and leaves the dialog open.
 */
import { AppMain } from '../../foundation/AppMain';
import { settingsOf } from '../../foundation/config/Tables';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { color } from '../../foundation/layout/look';
import { box, placed, row, text } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import itemIcon from '../../home/items/itemIconPrefab';
import { getItems } from '../../home/items/rewards/getItems';
import costCount from '../../home/prices/costCount';
import { checkCosts } from '../../home/prices/costs';
import type { ItemEntry } from '../../net/protocol';
import type { HeroRecord } from '../../units/power/HeroCalculator';
import { resetPopup } from '../carrier/resetPopup';
import { assemblyHelper, hasCompany, ResetKind } from './assemblyHelper';

interface FreeResets {
  /** Left today. */
  freeTime: number;
  /** Units below this level are reset for nothing. */
  level: number;
}

/** Asks whether a unit shall begin at its first level again, and shows what comes back and what it costs. */
export class asRePreviewPrefab extends DataThor<HeroRecord> {
  /**
   * With these zeros isFree is false, so a reset counts as paid until init has brought real terms.
   */
  private free: FreeResets = { freeTime: 0, level: 0 };

  init(hero: HeroRecord, free: FreeResets): void {
    // Has to be set before setData, because show reads the terms to fill the free line and to
    // decide about the price.
    this.free = free;
    this.setData(hero);
  }

  protected override show(hero: HeroRecord): void {
    const { id, idAlias, level } = hero;
    const { _name, _before, _free, _price, _leaves } = this.$ui;
    _leaves.active = hasCompany(hero);
    _name.$i18nLabel.init(AppMain.Invoke.Card.GetNameById(id));
    _before.$Label.string = `Lv.${level}`;
    _free.$i18nLabel.init('4_wish83', [this.free.level, this.free.freeTime]);
    _price.active = !this.isFree;
    // Filled in even while the price is hidden; visibility is decided by the line above alone.
    _price.$costCount.setData(this.price);
    assemblyHelper.preview(ResetKind.levels, idAlias, (items) => this.showReturned(items));
  }

  @isComponentValid
  private showReturned(items: ItemEntry[]): void {
    fillRows(
      this.$ui._items,
      itemIcon,
      items.map((item) => ({ ...item, isClickShowInfo: true })),
    );
  }

  private get isFree(): boolean {
    const { freeTime, level } = this.free;
    // Both conditions must hold, and the level limit itself is excluded. With 2 resets left and a
    // limit of 60, a unit at level 59 is free and one at level 60 pays; with 0 left both pay.
    // Without data the level counts as 0.
    return freeTime > 0 && (this.data?.level ?? 0) < level;
  }

  private get price(): ItemEntry {
    return settingsOf(AppMain.Invoke.Config, 'massProduceConfig').reset_cost[0];
  }

  _onBtnOkTouchEnd(): void {
    // Read once, so that the cost check and the flag sent with the request rest on the same
    // decision.
    const { isFree, price } = this;
    // A free reset skips the cost check altogether; a paid one stops here when the check fails.
    if (!isFree && !checkCosts([price])) return;
    assemblyHelper.resetLevel(
      this.content.idAlias,
      isFree,
      (items) => this.onReset(items),
      () => this.askAgain(),
    );
  }

  /**
   * Shows the items of the answer, names the reset unit to the listeners by its idAlias, and
   * closes last.
   */
  @isComponentValid
  private onReset(items: ItemEntry[]): void {
    getItems.show({ getItemList: items });
    Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateDataSelectHeroScollView', this.content.idAlias);
    this.close();
  }

  /** The last free reset may have gone elsewhere, or a new day have come. */
  private askAgain(): void {
    assemblyHelper.getList((freeTime) => {
      // Only the number left is replaced, and the level limit stays as init gave it. A new object
      // is made, so the one handed in by the caller is not altered.
      this.free = { ...this.free, freeTime };
      // Redraws with the new number, so the price may now appear. The reset is not repeated by
      // itself; the player has to confirm again.
      this.updateUI();
    });
  }
}

/**
 * The level after the reset is the fixed text Lv.1, since it is the same for every unit. The
 * pieces for the name, the old level and the items are not in the foot, so resetPopup has to
 * provide them.
 */
export default resetPopup(
  asRePreviewPrefab,
  {
    title: '4_wish85',
    text: '4_wish86',
    returned: '4_wish87',
    cancel: '3_common1',
    ok: '3_common2',
    level: 'Lv.1',
  },
  box('foot', { left: 0, right: 0, bottom: 62, height: 66 }, [
    text('_leaves', { key: 'ui_resetLeaves', size: 17, left: 0, right: 0, top: 0, align: 'center', color: color.dim }),
    row('price', { left: 0, right: 0, bottom: 0, height: 36, gap: 16, justify: 'center' }, [
      text('_free', { size: 18, width: 380, align: 'center', color: color.cyan }),
      placed('_price', costCount, { active: false }),
    ]),
  ]),
);
