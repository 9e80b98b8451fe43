/*
 * Lets the player choose among the possible star-ups and sends the chosen ones in a single
 * request. The sets are the shared state: a row reports a tick by index, onTick stores it in the
 * set, and everything else reads the choice back from there. Each change updates the returns and
 * the confirm button. An answer with a list shows the results and closes the dialog, while null
 * makes it build the sets again from the units now owned.
 */
import { addedUp } from '../../data/bag/addedUp';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { amberButton, lightAmber, list, popup } from '../../foundation/layout/controls';
import { headingLook } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { row, screen, text } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import { getItems } from '../../home/items/rewards/getItems';
import smallReward from '../../home/items/rewards/smallReward';
import type { ItemEntry } from '../../net/protocol';
import { cardHelper } from '../../units/cardHelper';
import { paidFor } from '../../units/growth/paid';
import assemblingOneUpItemPrefab from './assemblingOneUpItemPrefab';
import { ownedUnits } from './heldUnits';
import { type OneKeyStarUpSet, oneKeySets } from './oneKeySets';

const keysOf = (units: { idAlias: string }[]) => units.map(({ idAlias }) => idAlias);

/** Every star-up that is possible now, to be done at once. */
export class assemblingOneUpPrefab extends DataThor<OneKeyStarUpSet[]> {
  override start(): void {
    // Rows report their ticks through this event and hold no reference to the dialog.
    Event.on(EventKeyEnum.ASSEMBLING_UPDATE_TYPE, this.onTick, this);
    super.start();
  }

  protected override show(sets: OneKeyStarUpSet[]): void {
    this.$ui._list.$ScrollViewE.initScrollview(sets, 'assemblingOneUpItemPrefab');
    this.showReturned();
  }

  private onTick(index: number, isChosen: boolean): void {
    // The index must still match the order of content, so the sets must not be sorted or filtered
    // in place while the rows are shown.
    this.content[index].select = isChosen;
    this.showReturned();
  }

  private get chosen(): OneKeyStarUpSet[] {
    return (this.data ?? []).filter(({ select }) => select);
  }

  /** What the levels of the used units had cost. */
  private showReturned(): void {
    const { chosen } = this;
    // material1 is left out because that unit survives and rises; only the copies and the other
    // units are used up and give something back.
    const used = chosen.flatMap(({ material2, material3 }) => [...material2, ...material3]);
    const returned = addedUp(used.flatMap((unit) => paidFor(unit, 'levels')));
    fillRows(this.$ui._returned, smallReward, returned);
    // The label goes away when nothing comes back, for instance when no set is ticked.
    this.$ui._labReturned.active = returned.length > 0;
    lightAmber(this.$ui._btnOk, chosen.length > 0);
  }

  _onBtnOkTouchEnd(): void {
    // Filtered into a new array at the tap, so a later tick does not change which sets are
    // reported as raised.
    const { chosen } = this;
    if (!chosen.length) return TooltipText.i18nShow('4_wish73');
    // Units are named by idAlias alone: the one that rises, then the copies, then the others. The
    // last two stay apart as cost1 and cost2.
    const costs = chosen.map(({ material1, material2, material3 }) => ({
      heroId: material1.idAlias,
      cost1: keysOf(material2),
      cost2: keysOf(material3),
    }));
    cardHelper.raiseAll(costs, (returned) => this.onAnswer(chosen, returned));
  }

  @isComponentValid
  private onAnswer(raised: OneKeyStarUpSet[], returned: ItemEntry[] | null): void {
    // Only null counts as a failure. An empty list is truthy in JavaScript, so a star-up that
    // returns nothing still goes on to the results.
    if (!returned) return this.chooseAnew();
    // One entry for each raised unit, with its new star; the materials that came back follow in a
    // second call.
    getItems.show({ getItemList: raised.map(({ id, fixedStar }) => ({ id, num: 1, fixedStar })), isNoMerge: true });
    getItems.show({ getItemList: returned });
    Event.emit(EventKeyEnum.ASSEMBLING_REDUCTION_TAG, 1);
    Event.emit(EventKeyEnum.TORVIKUPDATEUPSTAR, 'updateOneKeysUpStar');
    Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateDataSelectHeroScollView', '-1');
    this.close();
  }

  /** The units have changed on the way. */
  private chooseAnew(): void {
    // Builds the proposals from what is owned now. Earlier ticks are not carried over, since the
    // new sets bring their own select values.
    const { sets } = oneKeySets(AppMain.Invoke.Config, ownedUnits());
    // Without any star-up left there is nothing to choose, and the dialog closes.
    if (sets.length) this.setData(sets);
    else this.close();
  }
}

/**
 * The label and the row of returns share the left offset of 4, and the confirm button keeps to the
 * right of them at the bottom.
 */
export default screen(
  assemblingOneUpPrefab,
  [
    popup('4_wish71', { width: 760, height: 640 }, [
      text('text', { key: 'massproduce_quickstar_tips', size: 18, color: color.dim, left: 0, right: 0, top: 0 }),
      list('_list', { left: 0, right: 0, top: 36, bottom: 118, cell: assemblingOneUpItemPrefab, gap: 8 }),
      text('_labReturned', { key: '4_wish87', ...headingLook, left: 4, width: 400, bottom: 88 }),
      row('_returned', { left: 4, width: 440, bottom: 0, height: 80, gap: 8 }),
      amberButton('_btnOk', '3_common2', { right: 0, bottom: 8, width: 230, height: 58, size: 24 }),
    ]),
  ],
  { blocks: true },
);
