/*
 * Shows one camera event as a list row, with its frame, name and value copied into three labels.
 */
import type { CameraFrame } from '../../battle/BattleData';
import { color } from '../../foundation/layout/look';
import { framed, text, whole, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';

export class cfgSkillCameraEventItem extends Thor {
  /**
   * Sets all three labels each time, so a row given another event keeps nothing of the one before.
   */
  setData({ frame, eventName, stringValue }: CameraFrame): void {
    const { _labFrame, _labName, _labValue } = this.$ui;
    _labFrame.$Label.string = frame;
    _labName.$Label.string = eventName;
    _labValue.$Label.string = stringValue;
  }
}

/**
 * The value runs from 214 to 360 - 12 = 348, so it has 134 for its text.
 */
export default widget(cfgSkillCameraEventItem, 360, 36, [
  framed('ground', 'ui/row', whole),
  text('_labFrame', { left: 12, width: 48, size: 17, weight: 600, color: color.cyan }),
  text('_labName', { left: 66, width: 140, size: 17 }),
  text('_labValue', { left: 214, right: 12, size: 15, color: color.dim }),
]);
