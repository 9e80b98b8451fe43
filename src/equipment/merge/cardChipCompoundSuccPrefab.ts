/*
 * Presents the chip that a merge produced. The id given to show fills the icon, name and attribute
 * line at once, while the skeleton animation starts later, when its data has loaded. The layout at
 * the end passes its nodes to mergeBand, which draws the glow before them.
 */
import { Skeleton } from '../../engine/skeleton/Skeleton';
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { box, has, placed, text } from '../../foundation/layout/pieces';
import { Achievement } from '../../foundation/ui/Achievement';
import chipIcon from '../chips/chipIconPrefab';
import { attributeText } from '../pieces/attributeText';
import { mergeBand } from './mergeBand';

/** Chips have become a better one. */
export class cardChipCompoundSuccPrefab extends Achievement<number> {
  protected override show(chipId: number): void {
    const { Bag, Chip, Loader, chipData } = AppMain.Invoke;
    const { _icon, _labName, _labAttributes, _spine } = this.$ui;
    _icon.$chipIconPrefab.setItemId(chipId);
    this.pop(_icon, 0.1);
    _labName.$i18nLabel.init(Chip.GetItemText(chipId));
    _labName.$Label.color = Bag.GetColorValueById(chipId);
    // What has just come stands last.
    const attributes = chipData.getDatasById(chipId).at(-1)?.attr ?? [];
    // A chip with no record or no attributes leaves an empty list, and the label then gets an
    // empty text.
    _labAttributes.$i18nLabel.showPlain(attributes.map(attributeText).join('   '));
    const skeleton = _spine.$Skeleton;
    // The animation is set in the callback because it needs the loaded skeleton; false makes it
    // play once without looping.
    Loader.loadSpineSkeleton('spine/uiSpine/UI_0018_dc_01', skeleton, () => skeleton.setAnimation(0, 'skill0', false));
  }
}

export default mergeBand(cardChipCompoundSuccPrefab, '1_cardChipCompound_10023', color.amber, [
  box('_spine', { with: has(Skeleton) }),
  placed('_icon', chipIcon, { centerY: 44, width: 140, height: 140 }),
  text('_labName', { size: 26, bold: true, bottom: 82 }),
  text('_labAttributes', { size: 20, weight: 600, bottom: 48 }),
]);
