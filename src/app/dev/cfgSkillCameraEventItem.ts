import type { CameraFrame } from '../../battle/BattleData';
import { Thor } from '../../foundation/ui/Thor';

export class cfgSkillCameraEventItem extends Thor {
  static override readonly className: string = 'cfgSkillCameraEventItem';

  setData({ frame, eventName, stringValue }: CameraFrame): void {
    const { _labFrame, _labName, _labValue } = this.$ui;
    _labFrame.$Label.string = String(frame);
    _labName.$Label.string = eventName;
    _labValue.$Label.string = stringValue;
  }
}
