/*
 * Shows what pictures can do: a banner that moves on by itself, two rows of samples with an effect
 * each, and a strip of items. start ties the banner to its dots, sets its timer and fills the
 * strip from the item table, while the touch handlers play a flip, a change of picture and a
 * shake. The functions after the class build the pieces, and the effects are components put on
 * their nodes through with. Those handlers find the components again by node name.
 */
import type { Sprite } from '../../../engine/draw/Sprite';
import type { Node } from '../../../engine/node/Node';
import { tween } from '../../../engine/time/Tween';
import { AppMain } from '../../../foundation/AppMain';
import { list } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { PathPicture } from '../../../foundation/layout/PathPicture';
import { box, clipped, fill, has, type Piece, picture, row, text, whole } from '../../../foundation/layout/pieces';
import { Thor } from '../../../foundation/ui/Thor';
import { animFloat } from '../../../foundation/widgets/animFloat';
import { ScrollViewLoop } from '../../../foundation/widgets/lists/ScrollViewLoop';
import { TVRPageViewIndicator } from '../../../foundation/widgets/lists/TVRPageViewIndicator';
import { ColorAssembler2D } from '../../../foundation/widgets/pictures/ColorAssembler2D';
import { CtrlSpr } from '../../../foundation/widgets/pictures/CtrlSpr';
import { GraphicsMask } from '../../../foundation/widgets/pictures/GraphicsMask';
import { SpriteFeather } from '../../../foundation/widgets/pictures/SpriteFeather';
import { SpriteFlip } from '../../../foundation/widgets/pictures/SpriteFlip';
import { SpriteVirtualize } from '../../../foundation/widgets/pictures/SpriteVirtualize';
import { ShakeNode } from '../../../foundation/widgets/ShakeNode';
import itemIcon, { itemIconPrefab } from '../../../home/items/itemIconPrefab';

const secondsAPage = 4;

/** Pictures that turn, fade, shake and change, a banner without an end, and a row of items. */
export class picturesSheet extends Thor {
  override start(): void {
    const { _banner, _dots, _items } = this.$ui;
    const dots = _dots.$TVRPageViewIndicator;
    const loop = _banner.$ScrollViewLoop;
    // Counted from the pages in the layout, so a page added there gets its dot without a change
    // here.
    dots.setPages(loop.content.children.length);
    // The dots follow what the loop reports and not the timer, and they listen before the loop
    // starts.
    loop.selectEvents.push((page) => {
      dots.current = page;
    });
    loop.startLoop();
    this.schedule(() => loop.scrollToRight(), secondsAPage);
    const ids: number[] = [];
    // push returns the new length, and void keeps the callback from passing it on.
    AppMain.Invoke.Config.forEachTable('item', (row) => void ids.push(row.id));
    // Makes up amounts of varied length below 1500: the first icon gets 37, the fortieth 1480, and
    // the next 1517 % 1500 = 17.
    _items.$ScrollViewE.fill(ids, itemIconPrefab, (icon, id, index) =>
      icon.setData({ id, num: ((index + 1) * 37) % 1500, isClickShowInfo: true, isAllowPreventSwallow: true }),
    );
  }

  /**
   * Turns the picture edge on at 90 degrees and then back, 0.4 seconds in all. It gathers speed up
   * to the edge and slows down after it.
   */
  _onFlipTouchEnd(): void {
    const { $SpriteFlip } = this.$ui._flip;
    tween($SpriteFlip).to(0.2, { rotationY: 90 }, 'sineIn').to(0.2, { rotationY: 0 }, 'sineOut').start();
  }

  /**
   * The remainder leads from the last picture to the first: with four pictures, index 3 goes to (3
   * + 1) % 4 = 0. The list must not be empty, as a remainder by 0 is not a number.
   */
  _onSwitchTouchEnd(): void {
    const pictures = this.$ui._switch.getComponent(CtrlSpr)!;
    pictures.index = (pictures.index + 1) % pictures.pictures.length;
  }

  _onShakeTouchEnd(): void {
    // ShakeNode sits on the picture and not on the sample around it, so the name underneath stays
    // still.
    this.$ui._shake.$ShakeNode.shake(0.5);
  }
}

/**
 * Also handed straight to map below, which passes an index too; head takes one parameter and
 * ignores the rest.
 */
const head = (unit: number) => `$bundleRes/public/heroHead/${unit}`;
/**
 * Sets the size of the samples and the reach of the hexagon together, so the mask keeps fitting
 * its picture.
 */
const side = 88;
const size = { width: side, height: side };

/** A picture with a name under it. */
const sample = (key: string, shown: Piece): Piece =>
  box(key, { width: 92, height: 114 }, [
    box('place', { ...size, top: 0 }, [shown]),
    text('name', { key, size: 14, color: color.dim, bottom: 4, left: 0, right: 0, align: 'center' }),
  ]);

/** A sprite of a kind of its own. */
const special = (name: string, type: new () => Sprite, unit: number): Piece =>
  box(name, { ...size, with: (node) => dress(node, type, unit) });

/**
 * Takes the class and not an object, because addComponent makes the sprite. The sprite is on the
 * node before PathPicture gets its path.
 */
function dress(node: Node, type: new () => Sprite, unit: number): void {
  node.addComponent(type);
  node.addComponent(PathPicture).path = head(unit);
}

/**
 * One number leads to the portrait and both texts: 23401 needs a bust picture of that name and the
 * texts unit_23401 and unit_23401_text. The size is that of the banner, so a page fills it.
 */
const page = (unit: number, tint: string): Piece =>
  fill('page', '#13212f', { width: 392, height: 108 }, [
    picture('portrait', `$bundleRes/public/heroBustMin/${unit}`, { left: 14, width: 86, height: 108 }),
    text('name', { key: `unit_${unit}`, size: 24, bold: true, left: 122, right: 16, top: 14 }),
    text('what', {
      key: `unit_${unit}_text`,
      size: 15,
      color: tint,
      left: 122,
      right: 16,
      top: 50,
      height: 46,
      flow: 'fit',
      valign: 'top',
    }),
  ]);

/**
 * Six corners, 60 degrees apart, on a circle of radius 44 around the origin: the first is (44, 0),
 * the second about (22, 38.1). The shape is thus 88 wide, like the picture, but only about 76
 * high.
 */
const hexagon = Array.from({ length: 6 }, (_, i) => ({
  x: Math.cos((i * Math.PI) / 3) * (side / 2),
  y: Math.sin((i * Math.PI) / 3) * (side / 2),
}));

/**
 * Starts hidden until its tab is chosen. Four samples of 92 take 368 of a row's 392 and leave 24
 * for the three gaps. The _switch picture has an empty path because CtrlSpr holds its list of
 * pictures.
 */
export const pictures: Piece = box('_pictures', { ...whole, active: false, with: has(picturesSheet) }, [
  clipped('_banner', { top: 0, width: 392, height: 108, with: has(ScrollViewLoop) }, [
    box('content', {}, [page(23401, color.cyan), page(21401, color.amber), page(22401, color.green)]),
  ]),
  row('_dots', { top: 114, width: 392, height: 12, justify: 'center', with: has(TVRPageViewIndicator) }),
  row('first', { top: 140, width: 392, height: 114 }, [
    sample('dev_flip', special('_flip', SpriteFlip, 23401)),
    sample('dev_feather', special('feather', SpriteFeather, 21401)),
    sample('dev_blur', special('blur', SpriteVirtualize, 22401)),
    sample(
      'dev_corners',
      picture('corners', head(24401), {
        ...size,
        with: has(ColorAssembler2D, { colors: [color.cyan, '#ffffff', '#ffffff', color.amber] }),
      }),
    ),
  ]),
  row('second', { top: 262, width: 392, height: 114 }, [
    sample(
      'dev_polygon',
      box('polygon', { ...size, with: has(GraphicsMask, { v2Arr: hexagon }) }, [picture('head', head(25401), size)]),
    ),
    sample(
      'dev_switch',
      picture('_switch', '', {
        ...size,
        with: has(CtrlSpr, { pictures: [23401, 21401, 22401, 24401].map(head) }),
      }),
    ),
    sample(
      'dev_float',
      picture('float', head(26401), { ...size, with: has(animFloat, { floatHeight: 8, second: 1.2 }) }),
    ),
    sample('dev_shake', picture('_shake', head(23401), { ...size, with: has(ShakeNode) })),
  ]),
  list('_items', { left: 0, right: 0, bottom: 0, height: 104, horizontal: true, cell: itemIcon }),
]);
