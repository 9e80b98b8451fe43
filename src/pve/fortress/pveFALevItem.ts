/*
 * Draws one floor of the shaft from a CorridorFloor and hands touches back to its owner. The state
 * sets size, colours and icons, while isSeen only changes the frame, so a floor can be seen
 * without being the current one.
 */
import { color } from '../../foundation/layout/look';
import { dressFrame } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';

export interface CorridorFloor {
  floor: number;
  /** How many waves it has, and how many are behind the player. */
  waves: number;
  cleared: number;
  state: 'done' | 'now' | 'shut';
  /** It is the one that the corridor shows. */
  isSeen: boolean;
  /**
   * Runs on a touch in every state, 'shut' included.
   */
  look(): void;
}

/** A floor in the shaft beside the corridor. */
export class pveFALevItem extends DataThor<CorridorFloor> {
  static override readonly className: string = 'pveFALevItem';

  protected override show({ floor, waves, cleared, state, isSeen }: CorridorFloor): void {
    const { node } = this;
    const { _face, _labFloor, _labState, _labWaves, _lock, _check, _way } = this.$ui;
    const isNow = state === 'now';
    // The current floor is larger; 188 by 72 is the size in the layout, written again for a card
    // that was larger before.
    node.setSize(isNow ? 216 : 188, isNow ? 96 : 72);
    dressFrame(_face, isSeen ? 'ui/panelOn' : 'ui/panel');
    _labFloor.$Label.string = `${floor}`;
    _labFloor.$Label.fontSize = isNow ? 60 : 40;
    _labFloor.$Label.color = state === 'shut' ? color.dim : isNow ? color.cyan : color.text;
    // A shut floor shows the lock in place of both texts, which are still filled below but not
    // seen.
    for (const label of [_labState, _labWaves]) label.active = state !== 'shut';
    _labState.$i18nLabel.init(isNow ? '5_pveFA1_3' : 'sorties_done');
    _labState.$Label.color = isNow ? color.text : color.dim;
    _labWaves.$i18nLabel.init('sorties_waves', [`${cleared}/${waves}`]);
    _lock.active = state === 'shut';
    _check.active = state === 'done';
    // Only a finished floor lights its piece of the way.
    _way.$Sprite.color = state === 'done' ? color.cyan : color.line;
  }

  _onFaceTouchEnd(): void {
    this.data?.look();
  }
}
