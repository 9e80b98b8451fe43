import { AppMain } from '../../foundation/AppMain';
import { Achievement } from '../../foundation/ui/Achievement';
import { attributeText } from '../pieces/attributeText';

/** Chips have become a better one. */
export class cardChipCompoundSuccPrefab extends Achievement<number> {
  static override readonly className: string = 'cardChipCompoundSuccPrefab';

  protected override show(chipId: number): void {
    const { Bag, Chip, Loader, chipData } = AppMain.Invoke;
    const { _icon, _labName, _labAttributes, _spine } = this.$ui;
    _icon.$chipIconPrefab.setItemId(chipId);
    this.pop(_icon, 0.1);
    _labName.$i18nLabel.init(Chip.GetItemText(chipId));
    _labName.$Label.color = Bag.GetColorValueById(chipId);
    // What has just come stands last.
    const attributes = chipData.getDatasById(chipId).at(-1)?.attr ?? [];
    _labAttributes.$i18nLabel.showPlain(attributes.map(attributeText).join('   '));
    const skeleton = _spine.$Skeleton;
    Loader.loadSpineSkeleton('spine/uiSpine/UI_0018_dc_01', skeleton, () => skeleton.setAnimation(0, 'skill0', false));
  }
}
