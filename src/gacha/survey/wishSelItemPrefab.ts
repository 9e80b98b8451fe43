import { TargetPicker } from './TargetPicker';

/** What the open field may hide. */
export class wishSelItemPrefab extends TargetPicker {
  static override readonly className: string = 'wishSelItemPrefab';
  protected readonly type = 1;

  protected redraw(): void {
    const { _scrollview, _info, _hint } = this.$ui;
    _scrollview.$ScrollViewE.initScrollview(this.candidates(), 'wishCandidate');
    const unit = this.chosenUnit;
    _info.active = Boolean(unit);
    _hint.active = !unit;
    if (unit) _info.$itemInfo.setData({ id: unit });
  }
}
