/*
 * Builds a draw button and fills it with a word and a price. drawButton makes the widget once, in
 * a main or a plain style; show can then be called again whenever the word, the price or what the
 * player owns changes. The button does not watch the bag, so the colour of the price is as old as
 * the last call.
 */
import { inThousands } from '../../engine/text/inThousands';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import {
  type Box,
  dressFrame,
  has,
  type Piece,
  picture,
  placed,
  row,
  text,
  widget,
} from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import type { ItemEntry } from '../../net/protocol';

const onPlate = '#ffc858';

/** Draws, and tells what that costs. */
export class DrawButton extends Thor {
  /** `word` is a language key; without a price it stands alone. `times` stands before the price. */
  show(word: string, price: ItemEntry | null, times = 'x'): void {
    const { _word, _price, _icon, _money } = this.$ui;
    const { Bag, Loader } = AppMain.Invoke;
    // Only the main style has a plate, so it may be missing here.
    const plate = this.node.getChildByName('plate');
    _word.$i18nLabel.init(word);
    // Above a price the word moves off centre by 0.22 of the height, 15.4 on a button 70 high;
    // alone it sits in the middle.
    _word.$Widget.place = { left: 8, right: 8, centerY: price ? this.node.height * 0.22 : 0 };
    _price.active = price !== null;
    if (plate) plate.active = price !== null;
    // The price row and plate are hidden by now, so a button shown earlier with a price keeps no
    // trace of it.
    if (!price) return;
    Loader.loadSpriteFrame(Bag.smallPicture(price.id), _icon.$Sprite);
    _money.$Label.string = `${times}${inThousands(price.num)}`;
    // Red for a price the player can't pay goes before the colour of either style.
    _money.$Label.color = !Bag.covers(price) ? color.red : plate ? onPlate : color.text;
  }
}

/** A button with its price below; the amber one is the one to press. */
export function drawButton(name: string, place: Box, isMain = false): Piece {
  const { width = 200, height = 70 } = place;
  const ink = isMain ? color.onAmber : color.text;
  const plate = picture('plate', 'ui/draw/pricePlate', { width: 104, height: 26 });
  const button = widget(DrawButton, width, height, [
    text('_word', {
      size: isMain ? 25 : 22,
      bold: true,
      color: ink,
      align: 'center',
      left: 8,
      right: 8,
      centerY: height * 0.22,
    }),
    ...(isMain ? [placed('plate', plate, { bottom: height * 0.08 })] : []),
    row('_price', { bottom: height * 0.08, width: width - 20, height: 26, gap: 6, justify: 'center' }, [
      picture('_icon', '', { width: 26, height: 26 }),
      text('_money', { size: 19, bold: true, color: isMain ? onPlate : color.text }),
    ]),
  ]);
  return placed(name, button, {
    ...place,
    // This replaces the with that came in through place, so that one is called by hand, last, when
    // the frame and Button are already there.
    with: (node) => {
      dressFrame(node, isMain ? 'ui/buttonMain' : 'ui/button');
      has(Button)(node);
      place.with?.(node);
    },
  });
}

/**
 * Adds the class to the known component names for the type checker; it does nothing at run time.
 */
declare module '../../engine/node/Component' {
  interface ComponentNames {
    DrawButton: DrawButton;
  }
}
