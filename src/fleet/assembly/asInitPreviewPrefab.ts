/*
 * Previews a star reset and carries it out once confirmed. init stores the unit, show draws what
 * is known at once and asks assemblyHelper for the rest, and showReturned completes the picture
 * when that answer arrives. Confirming checks the price against the bag and then sends the reset.
 * Its answer ends in onReset, which shows the items, tells the other screens and closes the
 * dialog.
 */
import { partition } from 'es-toolkit';
import { ItemType, UseType } from '../../data/bag/itemKinds';
import { AppMain } from '../../foundation/AppMain';
import { settingsOf } from '../../foundation/config/Tables';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { amberButton, button, list, popup } from '../../foundation/layout/controls';
import { heading } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { box, type Piece, picture, placed, screen, text } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import itemIcon from '../../home/items/itemIconPrefab';
import { getItems } from '../../home/items/rewards/getItems';
import rewardIcon from '../../home/items/rewards/rewardIcon';
import costCount from '../../home/prices/costCount';
import type { ItemEntry } from '../../net/protocol';
import type { HeroRecord } from '../../units/power/HeroCalculator';
import asRePreviewItemPrefab from './asRePreviewItemPrefab';
import { assemblyHelper, hasCompany, ResetKind } from './assemblyHelper';

/** Asks whether a unit shall give up its stars, and shows the units and materials that come back. */
export class asInitPreviewPrefab extends DataThor<HeroRecord> {
  init(hero: HeroRecord): void {
    this.setData(hero);
  }

  /**
   * Draws in two steps: the old state and the price come from local data, while the new state and
   * the returned items wait for the preview.
   */
  protected override show(hero: HeroRecord): void {
    const { id, idAlias, star, level } = hero;
    const { _before, _after, _price, _leaves } = this.$ui;
    _leaves.active = hasCompany(hero);
    _before.$itemIconPrefab.setData({ id, idAlias, fixedStar: star, fixedHeroLevel: level });
    // Hidden until the preview tells which star the unit falls back to; before that there is
    // nothing right to show.
    _after.active = false;
    _price.$costCount.setData(this.price);
    // The callback's second value is the star for the icon on the right, and the first holds the
    // items to be split over the two lists.
    assemblyHelper.preview(ResetKind.stars, idAlias, (items, first) => this.showReturned(items, first));
  }

  @isComponentValid
  private showReturned(items: ItemEntry[], star: number): void {
    const { _after } = this.$ui;
    _after.active = true;
    // The level is fixed at 1 whatever the unit had, so a unit at level 80 is shown as going back
    // to level 1. Only the star depends on the answer.
    _after.$itemIconPrefab.setData({ id: this.content.id, fixedStar: star, fixedHeroLevel: 1 });
    // partition keeps the order within both halves and puts the matches first: unit, coin, unit
    // becomes two units on one side and one coin on the other.
    const [units, materials] = partition(items, ({ id }) => isUnit(id));
    this.$ui._materials.$ScrollViewE.initScrollview(materials, 'asRePreviewItemPrefab');
    this.$ui._units.$ScrollViewE.initScrollview(
      units.map((unit) => ({ ...unit, isClickShowInfo: true })),
      'rewardItem',
    );
  }

  private get price(): ItemEntry {
    // Only the first entry of the configured cost is read. The label and the check before the
    // reset both go through this getter, so they cannot disagree about the price.
    return settingsOf(AppMain.Invoke.Config, 'massProduceConfig').initialize_cost[0];
  }

  _onBtnOkTouchEnd(): void {
    // When the bag falls short, only a hint appears; no request is sent and the dialog stays open.
    if (!AppMain.Invoke.Bag.covers(this.price)) return TooltipText.i18nShow('4_wish23');
    assemblyHelper.initHero(this.content.idAlias, (items) => this.onReset(items));
  }

  /**
   * Runs once initHero has called back. The items shown are those from that answer, not the ones
   * from the preview.
   */
  @isComponentValid
  private onReset(items: ItemEntry[]): void {
    getItems.show({ getItemList: items });
    // The listener in assemblingPrefab takes no argument, so there the number makes no difference:
    // the ticks are dropped and the list is read again.
    Event.emit(EventKeyEnum.ASSEMBLING_REDUCTION_TAG, 3);
    Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateDataSelectHeroScollView', this.content.idAlias);
    this.close();
  }
}

/**
 * Decides which of the two lists an item goes to. Two item types count as units, and so does an
 * item whose use is a sealed frame, whatever its type. An id without a row in the table matches
 * none of these and lands among the materials.
 */
function isUnit(id: number): boolean {
  const row = AppMain.Invoke.Config.get('item')?.getRowFromColName('id', id);
  const type = row?.itemType;
  return type === ItemType.unit || type === ItemType.unitOfStar || row?.useType === UseType.sealedFrame;
}

const line = { left: 0, right: 0, align: 'center' } as const;

/**
 * Shares its right offset and width with _btnOk, so both move together only if both are changed.
 */
const priced: Piece = box('price', { right: 30, bottom: 62, width: 230, height: 36 }, [placed('_price', costCount)]);

/**
 * Both columns start with a heading at 150 and a list at 178. The units take the wider right side,
 * four to a row, and the materials take one row each.
 */
export default screen(
  asInitPreviewPrefab,
  [
    popup('4_wish89', { width: 760, height: 620 }, [
      text('text', { key: '4_wish90', size: 18, color: color.dim, ...line, top: 0 }),
      placed('_before', itemIcon, { centerX: -100, top: 34 }),
      picture('arrow', 'ui/next', { width: 18, height: 28, top: 70 }),
      placed('_after', itemIcon, { centerX: 100, top: 34 }),
      heading('4_wish87', { left: 0, width: 240, top: 150 }),
      list('_materials', { left: 0, width: 240, top: 178, bottom: 110, cell: asRePreviewItemPrefab, gap: 6 }),
      heading('4_wish91', { left: 264, right: 0, top: 150 }),
      list('_units', { left: 264, right: 0, top: 178, bottom: 110, cell: rewardIcon, columns: 4, gap: 16 }),
      text('_leaves', { key: 'ui_resetLeaves', size: 17, left: 0, width: 440, bottom: 68, color: color.dim }),
      priced,
      button('_btnCancel', '3_common1', { left: 30, bottom: 0, width: 230 }),
      amberButton('_btnOk', '3_common2', { right: 30, bottom: 0, width: 230 }),
    ]),
  ],
  { blocks: true },
);
