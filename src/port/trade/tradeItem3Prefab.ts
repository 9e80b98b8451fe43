/*
 * Shows the day of trade and lights one mark for each action done in it. A touch on the clock asks
 * for the tips through an event.
 */
import { Button } from '../../engine/ui/Button';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { color } from '../../foundation/layout/look';
import { dressed, framed, has, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { tradeHelper } from './tradeHelper';

/**
 * Sets both how many marks are laid out and how many updateUI colors; the two must agree, or a
 * looked up mark would be missing.
 */
const actionsOfDay = 8;

/** The day of trade and its actions so far. */
export class tradeItem3Prefab extends Thor {
  updateUI(): void {
    // Before trade has started both fields are missing, and the clock shows day 1 with no mark
    // lit.
    const { day = 1, action = 0 } = tradeHelper.getSerData();
    this.$ui._labDay.$i18nLabel.init('port_day', [day]);
    for (let index = 0; index < actionsOfDay; index++) {
      // With action at 3, marks 0, 1 and 2 are lit. The others are set back to dark, which clears
      // the row when a new day begins.
      this.$ui[`_mark${index}`].$Sprite.color = index < action ? color.cyan : '#26384a';
    }
  }

  _onClockTouchEnd(): void {
    // Sends its own node along with the event.
    Event.emit(EventKeyEnum.TRADE_TIPS, { node: this.node, index: 1 });
  }
}

/**
 * The last mark starts at 104 + 7 × 15 = 209 and ends at 224, inside the width of 236; a ninth
 * would not fit.
 */
export default widget(tradeItem3Prefab, 236, 44, [
  framed('_clock', 'ui/panel', dressed({ ...whole }, has(Button)), [
    picture('icon', 'ui/icon/clock', { left: 8, width: 24, height: 24, color: color.cyan }),
    text('_labDay', { left: 38, width: 62, size: 19, bold: true }),
    ...Array.from({ length: actionsOfDay }, (_, index) =>
      picture(`_mark${index}`, 'ui/trade/mark', { left: 104 + index * 15, width: 15, height: 15 }),
    ),
  ]),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    tradeItem3Prefab: tradeItem3Prefab;
  }
}
