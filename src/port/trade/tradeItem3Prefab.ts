import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { color } from '../../foundation/layout/look';
import { Thor } from '../../foundation/ui/Thor';
import { tradeHelper } from './tradeHelper';

export const actionsOfDay = 8;

/** The day of trade and its actions so far. */
export class tradeItem3Prefab extends Thor {
  static override readonly className: string = 'tradeItem3Prefab';

  updateUI(): void {
    const { day = 1, action = 0 } = tradeHelper.getSerData();
    this.$ui._labDay.$i18nLabel.init('port_day', [day]);
    for (let index = 0; index < actionsOfDay; index++) {
      this.$ui[`_mark${index}`].$Sprite.color = index < action ? color.cyan : '#26384a';
    }
  }

  _onClockTouchEnd(): void {
    Event.emit(EventKeyEnum.TRADE_TIPS, { node: this.node, index: 1 });
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    tradeItem3Prefab: tradeItem3Prefab;
  }
}
