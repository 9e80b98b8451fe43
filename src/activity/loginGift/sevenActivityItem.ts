/*
 * Shows one gift behind a door that is shut, ready or claimed, and answers touches on it. The
 * panel hands in a `GiftDoor`; `show` redraws the parts from its state, and a touch reads the same
 * content again to claim the gift or say why it can't be had. The function `door` at the end
 * builds both sizes, and `kind` tells the component which set of door pictures belongs to its
 * node.
 */
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { color } from '../../foundation/layout/look';
import { fill, has, type Piece, picture, text, widget } from '../../foundation/layout/pieces';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import { float } from '../../foundation/ui/float';
import { countdown } from '../../foundation/widgets/Countdown';
import { itemInfoPrefab } from '../../home/items/info/itemInfoPrefab';
import { thingPicture } from '../../home/items/thingPicture';
import type { ItemEntry } from '../../net/protocol';

export interface GiftDoor {
  day: number;
  gift: ItemEntry;
  state: 'shut' | 'ready' | 'claimed';
  /** When it opens, for the one that opens next. */
  opensAt?: number;
  /**
   * Called by the door only while its state is `ready`.
   */
  claim(): void;
}

/**
 * Number of pictures for shut cabins, numbered from 0.
 */
const cabinPaints = 6;

/** A door of the crew's deck: shut until its day, then open with its gift, and empty at last. */
export class sevenActivityItem extends DataThor<GiftDoor> {
  /** The captain's own is larger. */
  kind: 'cabin' | 'suite' = 'cabin';

  protected override show({ day, gift, state, opensAt = 0 }: GiftDoor): void {
    const { _door, _light, _gift, _labNum, _labDay, _labState, _gou } = this.$ui;
    AppMain.Invoke.Loader.loadSpriteFrame(`ui/event/${this.doorPicture(day, state)}`, _door.$Sprite);
    AppMain.Invoke.Loader.loadSpriteFrame(thingPicture(gift.id), _gift.$Sprite);
    _labNum.$Label.string = `x${CoinTool.overLength(gift.num)}`;
    _labDay.$i18nLabel.init('2_halfMoonGift_1', [day]);
    _light.active = state === 'ready';
    _gou.active = state === 'claimed';
    // A claimed gift stays visible behind the check mark, at about 60 percent.
    _gift.opacity = state === 'claimed' ? 152 : 255;
    _labState.$Label.color = state === 'ready' ? color.text : color.dim;
    // Words and countdown share one label, so the countdown is set to 0 before words go in.
    _labState.$Countdown.until(0);
    if (state === 'ready') _labState.$i18nLabel.init('8_sevenActivity_2');
    else if (state === 'claimed') _labState.$i18nLabel.init('2_10074');
    else _labState.$Countdown.until(opensAt, { isClock: true });
    float(_gift, state === 'ready');
  }

  /**
   * Day 1 gets `cabinShut0`, day 6 `cabinShut5`, and day 7 would begin again at 0. The suite has a
   * single shut picture.
   */
  private doorPicture(day: number, state: GiftDoor['state']): string {
    if (state === 'claimed') return `${this.kind}Open`;
    if (state === 'ready') return `${this.kind}Lit`;
    return this.kind === 'suite' ? 'suiteShut' : `cabinShut${(day - 1) % cabinPaints}`;
  }

  _onTouchEnd(): void {
    const { state, claim } = this.content;
    if (state === 'ready') claim();
    else TooltipText.i18nShow(state === 'claimed' ? '2_10074' : '8_sevenActivity_3');
  }

  /**
   * A long touch shows what the gift is, whatever the door's state.
   */
  _onTouchLong(): void {
    itemInfoPrefab.show({ id: this.content.gift.id });
  }
}

interface Door {
  width: number;
  height: number;
  /** Middle of the round window below the door's upper edge, and its radius. */
  window: number;
  radius: number;
  letters: number;
}

/**
 * Positions count from the door's upper edge and follow when the window moves: the state label of
 * a cabin lies at 122 + 44 + 22 = 188, that of the suite at 176 + 88 + 22 = 286.
 */
const door = (kind: sevenActivityItem['kind'], { width, height, window, radius, letters }: Door): Piece => {
  const gift = radius * 1.9;
  const words = { left: 14, right: 14, size: letters, align: 'center' as const, outline: 2 };
  return widget(
    sevenActivityItem,
    width,
    height,
    [
      picture('_light', 'ui/event/doorLight', { bottom: -88, width: width * 1.9, height: 90 }),
      picture('_door', '', { top: 0, width, height }),
      picture('_gift', '', { top: window - gift / 2 - 6, width: gift, height: gift }),
      text('_labNum', { ...words, top: window + radius * 0.5, bold: true }),
      picture('_gou', 'ui/check', { top: window - 17, width: 36, height: 34 }),
      countdown('_labState', { ...words, top: window + radius + 22, size: letters + 1, weight: 600 }),
      fill('plate', '#e9dcc0', { top: 6, width: letters * 4.6, height: letters + 9 }, [
        text('_labDay', { left: 4, right: 4, size: letters, bold: true, align: 'center', color: '#2a2418' }),
      ]),
    ],
    {
      // Without this the suite would keep the default `cabin` and load the cabins' pictures.
      with: (node) => {
        has(Button)(node);
        node.$sevenActivityItem.kind = kind;
      },
    },
  );
};

/** The doors of the first days. */
export default door('cabin', { width: 124, height: 372, window: 122, radius: 44, letters: 18 });

/** The last and largest. */
export const suite = door('suite', { width: 256, height: 436, window: 176, radius: 88, letters: 22 });

/**
 * Adds the component's name to the typed accessors, such as `node.$sevenActivityItem` above.
 */
declare module '../../engine/node/Component' {
  interface ComponentNames {
    sevenActivityItem: sevenActivityItem;
  }
}
