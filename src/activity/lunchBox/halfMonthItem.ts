/*
 * Draws one tray in one of three states and passes touches on. The state decides the tray's
 * picture, the things in it, the label and the marks, while the owner decides through take what a
 * touch does: the panel claims the tray, the preview shows item details. A long touch opens the
 * details in either place.
 */
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { has, picture, text, widget } from '../../foundation/layout/pieces';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import { itemInfoPrefab } from '../../home/items/info/itemInfoPrefab';
import { showThings } from '../../home/items/thingPicture';
import type { Tray } from './trays';

export interface LunchTray extends Tray {
  state: 'shut' | 'ready' | 'taken';
  take(): void;
}

/**
 * Needs an entry for each state, as show builds the picture's path from it.
 */
const lids = { shut: 'traySealed', ready: 'trayReady', taken: 'trayEmpty' };

/** A tray of the lunch box; where there is a choice, all of it looks out. */
export class halfMonthItem extends DataThor<LunchTray> {
  protected override show({ id, reward, choice, state }: LunchTray): void {
    const { Loader } = AppMain.Invoke;
    const { $ui } = this;
    Loader.loadSpriteFrame(`ui/event/${lids[state]}`, $ui._tray.$Sprite);
    $ui._labDay.$i18nLabel.init('2_halfMoonGift_1', [id]);
    const things = [$ui._thing1, $ui._thing2, $ui._thing3];
    // Without a choice just the first reward is drawn, even if the tray holds several. There must
    // be at least one, since its amount and id are read below.
    const inSight = choice ? reward : reward.slice(0, 1);
    showThings(things, state === 'taken' ? [] : inSight, 36);
    // Scale and opacity are set on all three pictures each time, so nothing remains from an
    // earlier state. Two or more things shrink to 0.66, from 78 to about 51 wide.
    for (const thing of things) {
      thing.scale = inSight.length > 1 ? 0.66 : 1;
      thing.opacity = state === 'shut' ? 150 : 255;
    }
    // An amount makes sense for a single reward; a taken tray and one with a choice get a fixed
    // text instead.
    if (state === 'taken') $ui._labNum.$i18nLabel.init('2_10074');
    else if (choice) $ui._labNum.$i18nLabel.init('7_activity7');
    else $ui._labNum.$i18nLabel.showPlain(CoinTool.overLength(reward[0].num));
    $ui._taken.active = state === 'taken';
    $ui._dot.active = state === 'ready';
  }

  _onTouchEnd(): void {
    this.data?.take();
  }

  /**
   * Shows the first reward, also where the tray offers a choice, and works in every state because
   * it doesn't go through take.
   */
  _onTouchLong(): void {
    itemInfoPrefab.show({ id: this.content.reward[0].id });
  }
}

const tray = { width: 130, height: 150 };
const thing = (name: string) => picture(name, '', { centerY: -2, width: 78, height: 78 });

export default widget(
  halfMonthItem,
  tray.width,
  tray.height,
  [
    picture('_tray', '', tray),
    thing('_thing1'),
    thing('_thing2'),
    thing('_thing3'),
    text('_labDay', { top: 10, width: 110, size: 17, bold: true, align: 'center', outline: 3 }),
    text('_labNum', { bottom: 11, width: 112, size: 18, bold: true, align: 'center', outline: 3 }),
    picture('_taken', 'ui/check', { width: 40, height: 38, opacity: 200 }),
    picture('_dot', 'ui/dot', { right: 2, top: 0, width: 18, height: 18 }),
  ],
  { with: has(Button) },
);
