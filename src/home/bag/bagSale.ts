/*
 * Keeps the list of what is chosen for sale, shows it with its proceeds, and sells or drops it.
 * Steps arrive as events from the grid's cells, and onChange adds them up in the map by idAlias;
 * bagPrefab reads the counts back through countOf. Cancelling and a finished sale both go through
 * end, which empties the map and then calls onEnd.
 */
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { amberButton, button, lightAmber, list, panel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { fill, row, screen, text, whole } from '../../foundation/layout/pieces';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { bagHelper, proceedsOf, type Sale } from './bagHelper';
import type { SalesChange } from './bagItemSales';
import bagItemSalesGet from './bagItemSalesGet';

/** What is chosen for sale and what it yields. */
export class bagSale extends Thor {
  /** The sale is over, done or not. */
  onEnd: () => void = () => {};

  /**
   * Holds only counts above zero; a thing that falls to zero is removed. Things keep the order in
   * which they were first chosen.
   */
  private readonly chosen = new Map<string, Sale>();

  /** From the first moment on: a tap may come before the first frame. */
  override onLoad(): void {
    Event.on(EventKeyEnum.bagItemSales_addSales, this.onChange, this);
  }

  override start(): void {
    this.updateUI();
  }

  countOf(idAlias: string): number {
    return this.chosen.get(idAlias)?.num ?? 0;
  }

  /** What is no longer there in that number isn't for sale any more. */
  followBag(): void {
    // A choice that is too large is dropped whole and not cut down: 5 chosen with 3 left gives
    // none. Deleting from a Map while walking through it is allowed.
    for (const [idAlias, { num }] of this.chosen) if (ownedOf(idAlias).num < num) this.chosen.delete(idAlias);
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    // Steps that come before start are already in the map, and start then shows them.
    if (!this.started) return;
    const chosen = [...this.chosen.values()];
    const { _items, _proceeds, _hint, _btnConfirm } = this.$ui;
    _items.$ScrollViewE.initScrollview(chosen, 'bagItemSalesGet');
    _proceeds.$ScrollViewE.initScrollview(proceedsOf(chosen), 'bagItemSalesGet');
    _hint.active = !chosen.length;
    lightAmber(_btnConfirm, chosen.length > 0);
  }

  override _onBtnCancelTouchEnd(): void {
    this.end();
  }

  _onBtnConfirmTouchEnd(): void {
    // Hands over a list of its own, so clearing the map later doesn't change what is being sold.
    // The choice stays until the callback runs.
    bagHelper.sell([...this.chosen.values()], () => this.end());
  }

  private end(): void {
    // Cleared before onEnd, since that makes bagPrefab leave the sale, and the next one has to
    // begin with nothing chosen.
    this.chosen.clear();
    this.updateUI();
    this.onEnd();
  }

  private onChange({ idAlias, addNum }: SalesChange): void {
    const num = this.countOf(idAlias) + addNum;
    const { id, isUnique } = ownedOf(idAlias);
    // For a single piece of equipment or a chip the id doesn't tell which one is meant, so idAlias
    // goes along. The upper limit isn't checked here; the cell has done that before it sends a
    // step.
    if (num > 0) this.chosen.set(idAlias, isUnique ? { id, num, idAlias } : { id, num });
    else this.chosen.delete(idAlias);
    this.updateUI();
  }
}

/**
 * Looks among equipment and chips first, then among things that are counted, whose idAlias is
 * their id as text. What is found nowhere has num 0, so followBag drops it, a vanished single
 * piece included.
 */
function ownedOf(idAlias: string): { id: number; num: number; isUnique: boolean } {
  const { equipMap, chipMap, propMap } = AppMain.Invoke.bagData.getBagData();
  const unique = equipMap[idAlias] ?? chipMap[idAlias];
  if (unique) return { id: unique.id, num: 1, isUnique: true };
  return { id: Number(idAlias), num: propMap[idAlias]?.num ?? 0, isUnique: false };
}

const caption = { size: 16, weight: 600, left: 24, width: 340, color: color.dim } as const;
/**
 * Fits one row of cells. Four of them take 328 of the 354 that the margins leave in a column of
 * 402.
 */
const proceedsHeight = 82;

export default screen(bagSale, [
  panel({ ...whole, blocks: true }, [
    text('captionItems', { ...caption, key: '3_20006', top: 24 }),
    list('_items', { left: 24, right: 24, top: 56, bottom: 236, columns: 4, cell: bagItemSalesGet }),
    text('_hint', { key: 'ui_sellTap', size: 18, width: 340, top: 140, color: color.dim }),
    fill('line', color.line, { left: 24, right: 24, bottom: 220, height: 1 }),
    text('captionProceeds', { ...caption, key: '3_20001', bottom: 186 }),
    list('_proceeds', { left: 24, right: 24, bottom: 92, height: proceedsHeight, columns: 4, cell: bagItemSalesGet }),
    row('buttons', { left: 24, right: 24, bottom: 24, height: 50, gap: 18, share: true }, [
      button('_btnCancel', '3_common1'),
      amberButton('_btnConfirm', 'ui_sell'),
    ]),
  ]),
]);

/**
 * Tells the type checker about $bagSale on a node, which bagPrefab uses. It has no effect when the
 * program runs.
 */
declare module '../../engine/node/Component' {
  interface ComponentNames {
    bagSale: bagSale;
  }
}
