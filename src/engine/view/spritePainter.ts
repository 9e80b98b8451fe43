/*
 * Shows a Sprite as a nine-slice, a tiling or a plain pixi sprite. An update returns false when
 * the existing object is of the wrong kind for the sprite's type. Plain sprites are stretched
 * through fit, while the other two take the node's size directly. Sprites filled in part get a cut
 * texture or a round mask on top of that.
 */
import { type Container, Graphics, NineSliceSprite, Sprite as PixiSprite, Texture, TilingSprite } from 'pixi.js';
import type { Sprite } from '../draw/Sprite';
import type { Node } from '../node/Node';
import type { Fit, Painter } from './painters';
import { textureOf } from './textures';

type Picture = PixiSprite | NineSliceSprite | TilingSprite;

/** A sprite that is filled in part shows a cut texture of its own. */
const cuts = new WeakMap<Container, Texture>();

export const spritePainter: Painter = {
  create(_node: Node, sprite: Sprite): Container {
    if (sprite.type === 'sliced') return new NineSliceSprite({ texture: Texture.EMPTY });
    if (sprite.type === 'tiled') return new TilingSprite({ texture: Texture.EMPTY });
    return new PixiSprite();
  },

  update(node: Node, sprite: Sprite, picture: Picture, fit: Fit): boolean {
    const type = picture instanceof NineSliceSprite ? 'sliced' : picture instanceof TilingSprite ? 'tiled' : 'simple';
    // Filled sprites use the plain kind, so switching between simple and filled keeps the object.
    if (type !== (sprite.type === 'filled' ? 'simple' : sprite.type)) return false;
    const frame = sprite.spriteFrame;
    fit.hidden = !frame || frame.isFreed;
    if (!frame || frame.isFreed) {
      picture.texture = Texture.EMPTY;
      return true;
    }
    const texture = textureOf(frame, sprite.gray ? 'gray' : sprite.finish);
    picture.tint = sprite.color;
    // Node anchors count from the bottom, pixi's from the top. Setting this on each update also
    // undoes the shift that fill() makes for a cut.
    picture.anchor.set(node.anchorX, 1 - node.anchorY);
    if (picture instanceof NineSliceSprite) {
      [picture.leftWidth, picture.topHeight, picture.rightWidth, picture.bottomHeight] = sprite.insets;
      picture.texture = texture;
      picture.width = node.width;
      picture.height = node.height;
    } else if (picture instanceof TilingSprite) {
      picture.texture = texture;
      picture.width = node.width;
      picture.height = node.height;
    } else {
      fit.x = node.width / frame.width;
      fit.y = node.height / frame.height;
      if (sprite.type === 'filled') fit.hidden = !fill(sprite, picture, texture);
      else picture.texture = texture;
    }
    return true;
  },

  free(picture: Container): void {
    // Called without an argument, destroy() leaves the source alone, which the cut shares with the
    // whole texture.
    cuts.get(picture)?.destroy();
  },
};

/** False when nothing of the picture shows. */
function fill(sprite: Sprite, picture: PixiSprite, whole: Texture): boolean {
  if (sprite.fillType === 'radial') {
    picture.texture = whole;
    fillRound(sprite, picture, whole);
    return sprite.fillRange !== 0;
  }
  const { fillStart, fillRange } = sprite;
  // A negative range fills backwards: start 0.8 with range -0.5 covers 0.3 to 0.8. Whatever goes
  // past 0 or 1 is cut off, so start 0.8 with range 0.5 leaves a part of 0.2.
  const from = Math.max(0, Math.min(fillStart, fillStart + fillRange));
  const part = Math.min(1, Math.max(fillStart, fillStart + fillRange)) - from;
  if (part <= 0) return false;
  const upright = sprite.fillType === 'vertical';
  const { width, height } = whole;
  const frame = whole.frame.clone();
  frame.x = upright ? 0 : from * width;
  // Vertical fills grow from the bottom.
  frame.y = upright ? (1 - from - part) * height : 0;
  frame.width = upright ? width : part * width;
  frame.height = upright ? part * height : height;
  cuts.get(picture)?.destroy();
  const cut = new Texture({ source: whole.source, frame });
  cuts.set(picture, cut);
  picture.texture = cut;
  const { anchor } = picture;
  // Moves the anchor so that it marks the same point as on the whole picture. With height 100 and
  // the lowest quarter showing, frame.y is 75 and an anchor of 0.5 becomes (50 - 75) / 25 = -1.
  if (upright) anchor.y = (anchor.y * height - frame.y) / frame.height;
  else anchor.x = (anchor.x * width - frame.x) / frame.width;
  return true;
}

function fillRound(sprite: Sprite, picture: PixiSprite, whole: Texture): void {
  const pie = (picture.mask as Graphics | null) ?? new Graphics();
  // Zero is at the top and angles grow clockwise, so a start of 0.25 points right. A negative
  // range puts end before start, hence the min and max below.
  const start = -Math.PI / 2 + sprite.fillStart * 2 * Math.PI;
  const end = start + sprite.fillRange * 2 * Math.PI;
  const x = (0.5 - picture.anchor.x) * whole.width;
  const y = (0.5 - picture.anchor.y) * whole.height;
  // The full diagonal is more than the way from the middle to a corner, so the arc never cuts into
  // the picture.
  const radius = Math.hypot(whole.width, whole.height);
  pie.clear().moveTo(x, y).arc(x, y, radius, Math.min(start, end), Math.max(start, end)).closePath().fill('#ffffff');
  if (!picture.mask) {
    picture.addChild(pie);
    picture.mask = pie;
  }
}
