/*
 * Runs one grid cell during a sale: touches on the frame add one, touches on the minus take one
 * back, and a held touch repeats. setData brings the thing and the count chosen so far. Every
 * touch ends up in change, which checks the range, redraws the cell and emits the step as an
 * event, from which bagSale keeps its own count. The two counts agree because a refused step emits
 * nothing.
 */
import type { BagEntry } from '../../data/bag/BagManager';
import { UseType } from '../../data/bag/itemKinds';
import { inThousands } from '../../engine/text/inThousands';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { color } from '../../foundation/layout/look';
import { box, fill, framed, has, picture, placed, text, widget } from '../../foundation/layout/pieces';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import type { ItemEntry } from '../../net/protocol';
import itemIcon from '../items/itemIconPrefab';
import { chosenScale } from './bagItem';
import { piecesBar } from './piecesBar';
import { costOfUse } from './UseDialog';

/**
 * One accepted step of the choice. addNum is a difference and not a total, so a receiver has to
 * add it to a count of its own.
 */
export interface SalesChange {
  idAlias: string;
  addNum: 1 | -1;
  /** What one of it yields; negative when one is taken back. */
  sales: ItemEntry[];
}

/** A held touch adds or removes one every 0.2 s, from 0.7 s on. */
const repeatEvery = 0.2;
/**
 * startRepeat puts lastRepeat this far into the future. A touch begun at clock 10 gives 10.5, and
 * update first steps once the clock is past 10.7.
 */
const repeatAfter = 0.5;

/** A thing in the bag's grid while things are chosen for sale. */
export class bagItemSales extends Thor {
  private itemInfo: BagEntry | null = null;
  private salesCount = 0;
  private isSelling = false;
  private repeating: 0 | 1 | -1 = 0;
  private clock = 0;
  private lastRepeat = 0;

  setData(entry: BagEntry, salesCount: number): void {
    // A cell that gets another thing during a hold must not go on counting for the new one. The
    // same thing coming again, as after a bag change, leaves the hold running.
    if (entry.idAlias !== this.itemInfo?.idAlias) this.repeating = 0;
    this.itemInfo = entry;
    this.salesCount = salesCount;
    this.isSelling = salesCount > 0;
    this.updateUI();
  }

  override start(): void {
    this.updateUI();
  }

  override update(dt: number): void {
    // The clock runs on without a touch too; startRepeat and the check below use only differences.
    // At most one step is made per call, however long dt is.
    this.clock += dt;
    if (!this.repeating || this.clock - this.lastRepeat <= repeatEvery) return;
    this.lastRepeat = this.clock;
    this.change(this.repeating);
  }

  @isComponentValid
  updateUI(): void {
    // setData may come before start. The data is then just kept, and start draws it.
    if (!this.started || !this.itemInfo) return;
    const { id, idAlias } = this.itemInfo;
    const { Bag, Loader } = AppMain.Invoke;
    const { $ui } = this;
    const frame = `$bundleRes/public/preload/common_frame/item_big_${Bag.GetColorById(id)}`;
    Loader.loadSpriteFrame(frame, $ui._frame.$Sprite);
    $ui._icon.$itemIconPrefab.setItemId(id, idAlias);
    const isFragment = Bag.GetUseTypeById(id) === UseType.unitFragment;
    $ui._pieces.active = isFragment;
    $ui._piecesBar.$ProgressBar.progress = 1;
    $ui._labPieces.$Label.string = `${inThousands(this.owned)}/${inThousands(costOfUse(id))}`;
    // Comes last because showChoice reads _pieces.active, which is set above.
    this.showChoice();
  }

  _onFrameTouchStart(): void {
    // The first touch on an unchosen thing doesn't repeat; its release chooses the first one.
    // Holding works from the next touch on.
    if (this.isSelling) this.startRepeat(1);
  }

  _onFrameTouchEnd(): void {
    this.repeating = 0;
    this.isSelling = true;
    // The release counts one itself, also after a hold that has already repeated. At the full
    // number change refuses it.
    this.change(1);
  }

  _onFrameTouchCancel(): void {
    this.repeating = 0;
  }

  _onBtnMinusTouchStart(): void {
    this.startRepeat(-1);
  }

  _onBtnMinusTouchEnd(): void {
    this.repeating = 0;
    this.change(-1);
  }

  _onBtnMinusTouchCancel(): void {
    this.repeating = 0;
  }

  /** Equipment and chips are one each. */
  private get owned(): number {
    return this.itemInfo?.num ?? 1;
  }

  private startRepeat(step: 1 | -1): void {
    this.repeating = step;
    this.lastRepeat = this.clock + repeatAfter;
  }

  private change(addNum: 1 | -1): void {
    const next = this.salesCount + addNum;
    // Keeps salesCount between 0 and owned. With 3 owned, a fourth step is dropped before anything
    // is drawn or emitted.
    if (!this.itemInfo || next > this.owned || next < 0) return;
    this.salesCount = next;
    // Back at zero the cell looks unchosen again, and a held minus stops, as its button is hidden
    // with _chosen.
    if (next === 0) {
      this.isSelling = false;
      this.repeating = 0;
    }
    const { id, idAlias } = this.itemInfo;
    const sales = AppMain.Invoke.Bag.GetitemMoneyById(id).map((entry) => ({
      id: entry.id,
      num: (Math.trunc(Number(entry.num)) || 0) * addNum,
    }));
    this.showChoice();
    Event.emit(EventKeyEnum.bagItemSales_addSales, { idAlias, addNum, sales } satisfies SalesChange);
  }

  private showChoice(): void {
    const { _lit, _icon, _chosen, _labChosen, _labNum, _pieces } = this.$ui;
    const { isSelling, salesCount, owned } = this;
    _lit.active = _chosen.active = isSelling;
    _icon.scale = isSelling ? chosenScale : 1;
    // The plain number gives way to the chosen count or the pieces bar, and is left out for things
    // that carry no num.
    _labNum.active = !isSelling && !_pieces.active && this.itemInfo?.num !== undefined;
    _labNum.$Label.string = CoinTool.overLength(owned);
    _labChosen.$Label.string = `${inThousands(salesCount)}/${inThousands(owned)}`;
  }
}

export default widget(bagItemSales, 100, 100, [
  picture('_frame', '', { width: 100, height: 100 }),
  framed('_lit', 'ui/cellOn', { width: 100, height: 100, active: false }),
  placed('_icon', itemIcon),
  piecesBar,
  text('_labNum', { right: 7, bottom: 13, width: 86, size: 22, weight: 600, outline: 3 }),
  box('_chosen', { width: 100, height: 100, active: false }, [
    fill('count', color.ink, { left: 7, right: 7, bottom: 17, height: 24, opacity: 230 }, [
      text('_labChosen', { left: 4, right: 4, size: 18, weight: 600, align: 'center', color: color.cyan }),
    ]),
    box('_btnMinus', { right: 0, top: 0, width: 46, height: 46, with: has(Button) }, [
      fill('ground', color.ink, { right: 7, top: 7, width: 30, height: 30, opacity: 230 }, [
        picture('icon', 'ui/icon/minus', { width: 22, height: 22 }),
      ]),
    ]),
  ]),
]);
