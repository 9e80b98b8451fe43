/*
 * Shows one recipe and lets the player choose how many times to make it. Minus, plus, typing and
 * changes in the bag all end in `choose`, which stores the count, writes it into the field, prices
 * the materials and swaps the live button for the grey one. The compose button sends the recipe's
 * id and the count through `reinforceHelper`, then shows the rewards and refreshes the row.
 */
import { EditEvent } from '../../../engine/ui/EditBox';
import { AppMain } from '../../../foundation/AppMain';
import type { TableRow } from '../../../foundation/config/Tables';
import { TooltipText } from '../../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { button, iconButton, input } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { framed, has, picture, placed, row, text, whole, widget } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';
import { isComponentValid } from '../../../foundation/ui/GameDecorator';
import { HeldButton, stepped } from '../../../foundation/widgets/HeldButton';
import itemIcon from '../../../home/items/itemIconPrefab';
import { getItems } from '../../../home/items/rewards/getItems';
import { showCosts } from '../../../home/prices/costs';
import { robotCosts } from '../pieces/robotCosts';
import { reinforceHelper } from '../reinforceHelper';

/** A recipe: what it takes for so many, and the button that makes them. */
export class reinforceComposeItemPrefab extends DataThor<TableRow<'compose'>> {
  /**
   * How many times to make the recipe. It can be 0 when the materials don't suffice for one.
   */
  private count = 1;
  /** A typed number is also how far plus and minus go. */
  private step = 1;

  override start(): void {
    const { _editbox, _btnJian, _btnJia } = this.$ui;
    _editbox.on(EditEvent.ended, this.onTyped, this);
    // Minus stops at 1, while plus stops at what the bag allows. With a count of 20 and a step of
    // 5, two steps down give 10.
    _btnJian.on(stepped, (steps: number) => this.choose(Math.max(1, this.count - steps * this.step)));
    _btnJia.on(stepped, (steps: number) => this.choose(Math.min(this.count + steps * this.step, this.most)));
    // What another recipe used up is missing here too.
    Event.on(
      EventKeyEnum.change_bag_propertyList,
      () => this.choose(Math.min(this.count, Math.max(1, this.most))),
      this,
    );
    super.start();
  }

  protected override show(recipe: TableRow<'compose'>): void {
    const [{ id, num }] = recipe.item;
    // The number is left out for a single product.
    this.$ui._itemIconPrefab.$itemIconPrefab.setData({ id, num: num > 1 ? num : undefined, isClickShowInfo: true });
    this.$ui._name.$i18nLabel.init(AppMain.Invoke.Bag.GetNameById(id));
    // A row that gets another recipe must not keep the step typed for the former one.
    this.step = 1;
    this.choose(1);
  }

  /**
   * How many times the bag's contents suffice for the recipe; the scarcest material decides. With
   * 25 of one that needs 10 and 9 of one that needs 3, it is min(2, 3) = 2. Without a recipe the
   * list is empty and this is Infinity, but `choose` returns then before it uses the count.
   */
  private get most(): number {
    const { Bag } = AppMain.Invoke;
    const material = this.data?.material ?? [];
    return Math.min(...material.map(({ id, num }) => Math.floor(Bag.getPropertyCount(id) / num)));
  }

  private choose(count: number): void {
    if (!this.data) return;
    this.count = count;
    const { _editbox, _scrollview, _btn, _btn1 } = this.$ui;
    _editbox.$EditBox.string = String(count);
    // At a count of 0 the cost of one is shown, so that the player sees what is missing.
    const costs = robotCosts(this.data.material, Math.max(1, count));
    const isShort = costs.some(({ red }) => red);
    _btn.active = !isShort;
    _btn1.active = isShort;
    showCosts(_scrollview, costs);
  }

  private onTyped(): void {
    // Everything but digits is dropped, so "1a2" reads as 12. If nothing remains, the field goes
    // back to the current count.
    const digits = this.$ui._editbox.$EditBox.string.replace(/\D/g, '');
    if (!digits) return this.choose(this.count);
    this.choose(Math.min(Math.max(1, Number(digits)), this.most));
    // Read after `choose`, so the step is the count as capped, not as typed. Typing 50 where 20
    // are possible gives a count and a step of 20; minus then goes to 1, and plus back to 20.
    this.step = Math.max(1, this.count);
  }

  _onBtnTouchEnd(): void {
    if (this.count <= 0) return TooltipText.i18nShow('7_reinforce1');
    const id = this.content.id;
    reinforceHelper.itemCompose({ id, num: this.count }, ({ result }) => {
      getItems.show({ getItemList: result!.rewards });
      this.onMade();
    });
  }

  /**
   * A method of its own, because the answer comes later and a decorator can't stand on the arrow
   * function that receives it.
   */
  @isComponentValid
  private onMade(): void {
    this.updateUI();
  }
}

/**
 * What minus and plus have in common. `HeldButton` belongs with the `stepped` event that `start`
 * listens to.
 */
const small = { top: 16, width: 50, height: 46, size: 20, with: has(HeldButton) };
const way = { right: 16, width: 186, bottom: 16, height: 50 };

export default widget(reinforceComposeItemPrefab, 726, 140, [
  framed('ground', 'ui/row', whole),
  row('_scrollview', { left: 18, width: 270, height: 100, gap: 4 }),
  picture('arrow', 'ui/next', { left: 306, width: 16, height: 26, color: color.cyan }),
  placed('_itemIconPrefab', itemIcon, { left: 344, top: 14, width: 84, height: 84 }),
  text('_name', { size: 17, left: 316, width: 140, bottom: 12, align: 'center' }),
  iconButton('_btnJian', 'ui/icon/minus', { right: 152, ...small }),
  input('_editbox', { right: 72, top: 16, width: 74, height: 46, maxLength: 6, kind: 'number' }),
  iconButton('_btnJia', 'ui/icon/plus', { right: 16, ...small }),
  button('_btn', '4_reinforce37', way),
  framed('_btn1', 'ui/buttonOff', { ...way, active: false }, [
    text('label', {
      key: '4_reinforce37',
      size: 20,
      bold: true,
      color: color.dim,
      left: 10,
      right: 10,
      align: 'center',
    }),
  ]),
]);
