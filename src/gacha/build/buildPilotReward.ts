/*
 * Lists in a popup what the chosen invitations may bring. On start `buildPilotReward` hands the
 * data from `buildHelper` to the list, and each cell shows one entry through `buildPilotItem`. The
 * data is read once, so the popup doesn't follow a later change of the invitation.
 */
import { AppMain } from '../../foundation/AppMain';
import { list, popup } from '../../foundation/layout/controls';
import { framed, placed, screen, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { Thor } from '../../foundation/ui/Thor';
import itemIcon from '../../home/items/itemIconPrefab';
import { buildHelper } from '../buildHelper';

/**
 * Taken from what `getPilotData` returns, so a field renamed there shows up as a type error in
 * `show`.
 */
type Reward = ReturnType<typeof buildHelper.getPilotData>[number];

/** Everything that the chosen invitations may bring. */
export class buildPilotReward extends Thor {
  override start(): void {
    // The cell's component is named by a plain string, so renaming the class `buildPilotItem`
    // means changing it here too.
    this.$ui._scrollview.$ScrollViewE.initScrollview(buildHelper.getPilotData(), 'buildPilotItem');
  }
}

/** One of the rewards, and how likely it is. */
export class buildPilotItem extends DataThor<Reward> {
  protected override show({ id, num, per, isClickShowInfo }: Reward): void {
    // The icon carries a number only from two pieces up.
    this.$ui._icon.$itemIconPrefab.setData({ id, num: num > 1 ? num : undefined, isClickShowInfo });
    this.$ui._name.$i18nLabel.init(AppMain.Invoke.Bag.GetNameById(id));
    this.$ui._per.$i18nLabel.init('6_build_10010', [per]);
  }
}

const cell = widget(buildPilotItem, 320, 84, [
  framed('ground', 'ui/row', whole),
  placed('_icon', itemIcon, { left: 10, width: 70, height: 70 }),
  text('_name', { size: 18, weight: 600, left: 92, width: 136, align: 'left' }),
  text('_per', { size: 20, bold: true, right: 14, width: 80 }),
]);

export default screen(buildPilotReward, [
  popup('6_build_10009', { width: 720, height: 520 }, [
    list('_scrollview', { left: 0, right: 0, top: 0, bottom: 0, cell, columns: 2, gap: 10 }),
  ]),
]);
