/*
 * Draws one floor as a row of the shaft and passes a touch on it back to the owner. The row
 * decides nothing about progress: it gets a finished CorridorFloor, turns its state into sizes,
 * colours and visible labels, and calls its look when touched.
 */
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { dressed, dressFrame, fill, framed, has, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';

/**
 * The owner builds these anew for each drawing, so a row must not keep or change them.
 */
export interface CorridorFloor {
  floor: number;
  /** How many waves it has, and how many are behind the player. */
  waves: number;
  cleared: number;
  /**
   * 'done' lies behind the player, 'now' is where the player stands, 'shut' has not been reached.
   * On a cleared corridor the current floor is 'done' too.
   */
  state: 'done' | 'now' | 'shut';
  /** It is the one that the corridor shows. */
  isSeen: boolean;
  look(): void;
}

/** A floor in the shaft beside the corridor. */
export class pveFALevItem extends DataThor<CorridorFloor> {
  protected override show({ floor, waves, cleared, state, isSeen }: CorridorFloor): void {
    const { node } = this;
    const { _face, _labFloor, _labState, _labWaves, _labLocked, _check, _way } = this.$ui;
    const isNow = state === 'now';
    // The current floor's row is larger, and both sizes are set outright so that a row shown again
    // with another state loses the old one.
    node.setSize(isNow ? 216 : 188, isNow ? 96 : 72);
    dressFrame(_face, isSeen ? 'ui/panelOn' : 'ui/panel');
    _labFloor.$Label.string = floor;
    _labFloor.$Label.fontSize = isNow ? 60 : 40;
    _labFloor.$Label.color = state === 'shut' ? color.dim : isNow ? color.cyan : color.text;
    for (const label of [_labState, _labWaves]) label.active = state !== 'shut';
    _labState.$i18nLabel.init(isNow ? '5_pveFA1_3' : 'sorties_done');
    _labState.$Label.color = isNow ? color.text : color.dim;
    _labWaves.$i18nLabel.init('sorties_waves', [`${cleared}/${waves}`]);
    _labLocked.active = state === 'shut';
    _check.active = state === 'done';
    // The strip fills the gap of 8 above the row. With the highest floor listed first it leads to
    // the next floor up, and lights once this one is done.
    _way.$Sprite.color = state === 'done' ? color.cyan : color.line;
  }

  /**
   * A shut floor can be looked at as well; the state is not asked here.
   */
  _onFaceTouchEnd(): void {
    this.data?.look();
  }
}

export default widget(pveFALevItem, 188, 72, [
  fill('_way', color.line, { left: 18, width: 4, top: -8, height: 8 }),
  framed('_face', 'ui/panel', dressed(whole, has(Button)), [
    text('_labFloor', { left: 12, width: 62, height: 60, size: 40, bold: true, align: 'center' }),
    text('_labState', { left: 80, right: 10, centerY: 12, size: 18, bold: true }),
    text('_labWaves', { left: 80, right: 10, centerY: -12, size: 17, color: '#c8f0f8' }),
    text('_labLocked', { key: '5_pveFA1_2', left: 78, right: 10, height: 64, size: 16, flow: 'fit', color: color.dim }),
    picture('_check', 'ui/check', { right: 12, centerY: 12, width: 20, height: 20 }),
  ]),
]);
