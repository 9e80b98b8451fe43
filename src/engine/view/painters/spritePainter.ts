/*
 * Shows a sprite through the Pixi object that suits its type and keeps that object in step with
 * the node. `create` notes the type in the label, and `update` answers false once the sprite's
 * type differs from it. A sprite filled in part takes another path: its outline is worked out in
 * shares of the picture, and `cut` turns that into the triangles of a mesh.
 */
import { Mesh, MeshGeometry, NineSliceSprite, Sprite as PixiSprite, Texture, TilingSprite } from 'pixi.js';
import type { Sprite, SpriteType } from '../../draw/Sprite';
import type { Node } from '../../node/Node';
import { textureOf } from '../textures';
import type { Fit, Painter } from './painters';

type Picture = PixiSprite | NineSliceSprite | TilingSprite | Mesh<MeshGeometry>;

const make: Record<SpriteType, () => Picture> = {
  simple: () => new PixiSprite(),
  sliced: () => new NineSliceSprite({ texture: Texture.EMPTY }),
  tiled: () => new TilingSprite({ texture: Texture.EMPTY }),
  filled: () => new Mesh({ geometry: new MeshGeometry({}), texture: Texture.EMPTY }),
};

export const spritePainter: Painter = {
  create(_node: Node, { type }: Sprite): Picture {
    const picture = make[type]();
    picture.label = type;
    return picture;
  },

  update(node: Node, sprite: Sprite, picture: Picture, fit: Fit): boolean {
    if (picture.label !== sprite.type) return false;
    const frame = sprite.spriteFrame;
    // A fill of zero has no area to show, so `cut` is skipped for it below.
    fit.hidden = !frame || frame.isFreed || (sprite.type === 'filled' && sprite.fillRange === 0);
    if (!frame || frame.isFreed) {
      picture.texture = Texture.EMPTY;
      return true;
    }
    picture.texture = textureOf(frame, sprite.gray ? `gray+${sprite.finish}` : sprite.finish);
    picture.tint = sprite.color;
    picture.blendMode = sprite.shines ? 'screen' : 'inherit';
    if (picture instanceof Mesh) {
      if (!fit.hidden) cut(picture.geometry, node, filledPart(sprite, node));
      return true;
    }
    // The node's anchor counts from the bottom and Pixi's from the top: 0 becomes 1. A mesh has no
    // anchor, so `cut` works it into the positions.
    picture.anchor.set(node.anchorX, 1 - node.anchorY);
    if (picture instanceof PixiSprite) {
      fit.x = node.width / frame.width;
      fit.y = node.height / frame.height;
      return true;
    }
    if (picture instanceof NineSliceSprite) {
      [picture.leftWidth, picture.topHeight, picture.rightWidth, picture.bottomHeight] = sprite.insets;
    }
    picture.width = node.width;
    picture.height = node.height;
    return true;
  },

  free(picture: Picture): void {
    // The geometry was made for this one mesh; `true` destroys its buffers too.
    if (picture instanceof Mesh) picture.geometry.destroy(true);
  },
};

/** A point of a picture, from 0 to 1 to the right and down. */
type Spot = readonly [x: number, y: number];

/** The outline of what shows of a sprite that is filled in part. */
function filledPart({ fillType, fillStart, fillRange }: Sprite, { width, height }: Node): Spot[] {
  // A negative range fills backwards: start 0.75 with range -0.5 shows 0.25 to 0.75.
  const from = Math.min(fillStart, fillStart + fillRange);
  const to = Math.max(fillStart, fillStart + fillRange);
  if (fillType === 'radial') return wedge(from, to, width, height);
  const [a, b] = [Math.max(0, from), Math.min(1, to)];
  // Vertical fills grow from the bottom.
  const [left, top, right, bottom] = fillType === 'vertical' ? [0, 1 - b, 1, 1 - a] : [a, 0, b, 1];
  return [
    [left, top],
    [right, top],
    [right, bottom],
    [left, bottom],
  ];
}

/** From the middle to the edges, clockwise from the top; `from` and `to` count full turns. */
function wedge(from: number, to: number, width: number, height: number): Spot[] {
  // The turn at which a ray from the middle meets the top right corner, 0.125 for a square.
  const corner = Math.atan2(width, height) / (2 * Math.PI);
  const corners = [corner, 0.5 - corner, 0.5 + corner, 1 - corner];
  // Corners are tried one turn back and ahead as well, since a wedge may cross the top: from -0.25
  // to 0.25 it needs those at -0.125 and 0.125.
  const between = [-1, 0, 1]
    .flatMap((turn) => corners.map((one) => one + turn))
    .filter((one) => one > from && one < to);
  const edge = [from, ...between, to].map((turn): Spot => {
    const x = Math.sin(turn * 2 * Math.PI) / width;
    const y = -Math.cos(turn * 2 * Math.PI) / height;
    // Stretches the ray until its longer share is 0.5, which puts its end on the edge: a quarter
    // turn ends at [1, 0.5].
    const reach = 0.5 / Math.max(Math.abs(x), Math.abs(y));
    return [0.5 + x * reach, 0.5 + y * reach];
  });
  return [[0.5, 0.5], ...edge];
}

function cut(geometry: MeshGeometry, { width, height, anchorX, anchorY }: Node, outline: readonly Spot[]): void {
  const place = ([x, y]: Spot) => [(x - anchorX) * width, (y - 1 + anchorY) * height];
  geometry.positions = new Float32Array(outline.flatMap(place));
  geometry.uvs = new Float32Array(outline.flat());
  // A fan around the first point, so the outline must run in order: four points give 0, 1, 2 and
  // 0, 2, 3.
  geometry.indices = new Uint32Array(outline.slice(2).flatMap((_, i) => [0, i + 1, i + 2]));
}
