/*
 * Draws a skeleton as a single Pixi mesh whose corners are written anew with each visible update.
 * `Figure` owns one array of corners and the buffer over it: `show` has the pose written into the
 * array, clears the rest and uploads it. Its room is fixed when it is made, so `update` answers
 * false when the number of slots has changed.
 */
import { Buffer, BufferUsage, Geometry, Mesh, Shader, Texture } from 'pixi.js';
import type { Node } from '../node/Node';
import { cornerFloats, quadIndices, writePose } from '../skeleton/quads';
import type { Skeleton } from '../skeleton/Skeleton';
import type { Fit, Painter } from './painters';
import { textureOf } from './textures';

const vertex = `
in vec2 aPosition;
in vec2 aUV;
in vec4 aTone;
in float aGray;

out vec2 vUV;
out vec4 vTone;
out float vGray;

uniform mat3 uProjectionMatrix;
uniform mat3 uWorldTransformMatrix;
uniform mat3 uTransformMatrix;
uniform vec4 uWorldColorAlpha;
uniform vec4 uColor;

void main(void) {
  vec3 place = uProjectionMatrix * uWorldTransformMatrix * uTransformMatrix * vec3(aPosition, 1.0);
  gl_Position = vec4(place.xy, 0.0, 1.0);
  vUV = aUV;
  vTone = aTone * uColor * uWorldColorAlpha;
  vGray = aGray;
}`;

/**
 * Grey is mixed in before the tone is applied, so a grey slot still takes its tint and opacity.
 */
const fragment = `
in vec2 vUV;
in vec4 vTone;
in float vGray;

out vec4 finalColor;

uniform sampler2D uTexture;

void main(void) {
  vec4 texel = texture(uTexture, vUV);
  float light = dot(texel.rgb, vec3(0.2126, 0.7152, 0.0722));
  finalColor = vec4(mix(texel.rgb, vec3(light), vGray), texel.a) * vTone;
}`;

/** A whole skeleton as one mesh: four corners for each slot, in draw order, additive ones among the others. */
class Figure extends Mesh<Geometry, Shader> {
  readonly corners: Float32Array;
  private readonly buffer: Buffer;

  constructor(readonly slots: number) {
    const corners = new Float32Array(slots * 4 * cornerFloats);
    const buffer = new Buffer({ data: corners, usage: BufferUsage.VERTEX | BufferUsage.COPY_DST });
    // Offsets count in floats and become bytes here: the tone at float 5 begins at byte 20. They
    // must match the order in which `writePose` fills a corner.
    const part = (format: 'float32' | 'float32x2' | 'float32x4', offset: number) => ({
      buffer,
      format,
      stride: cornerFloats * 4,
      offset: offset * 4,
    });
    // `this` can't be used before `super`, hence the local names that are stored afterwards.
    super({
      geometry: new Geometry({
        attributes: {
          aPosition: part('float32x2', 0),
          aUV: part('float32x2', 3),
          aTone: part('float32x4', 5),
          aGray: part('float32', 9),
        },
        indexBuffer: quadIndices(slots),
      }),
      shader: Shader.from({
        gl: { vertex, fragment },
        resources: { uTexture: Texture.EMPTY.source, uSampler: Texture.EMPTY.source.style },
      }),
    });
    this.corners = corners;
    this.buffer = buffer;
  }

  show(skeleton: Skeleton): void {
    // `update` has made sure that data and atlas are there before it calls this.
    const { atlas } = skeleton.skeletonData!;
    const { source } = textureOf(atlas);
    this.shader!.resources.uTexture = source;
    this.shader!.resources.uSampler = source.style;
    // Writes into the array that the buffer was made with; nothing reaches the graphics chip until
    // `update` is called on the buffer.
    const count = writePose(this.corners, skeleton.pose, skeleton.look, atlas);
    // Slots that show nothing now lie at the end as quads without a size.
    this.corners.fill(0, count * 4 * cornerFloats);
    this.buffer.update();
  }

  free(): void {
    this.geometry.destroy(true);
    this.shader?.destroy();
  }
}

export const skeletonPainter: Painter = {
  create(_node: Node, skeleton: Skeleton): Figure {
    // At least one quad, so that a skeleton without slots has buffers too. `update` must compare
    // with the same expression, or it would turn down each new figure.
    return new Figure(Math.max(1, skeleton.pose.slots.length));
  },

  update(_node: Node, skeleton: Skeleton, figure: Figure, fit: Fit): boolean {
    const data = skeleton.skeletonData;
    // Turns the figure over, as Pixi's y grows downwards.
    fit.y = -1;
    fit.hidden = !data || data.isFreed || data.atlas.isFreed;
    // Leaves before the slots are compared: a figure is kept while its data is gone.
    if (fit.hidden) return true;
    if (figure.slots !== Math.max(1, skeleton.pose.slots.length)) return false;
    figure.show(skeleton);
    return true;
  },

  free(figure: Figure): void {
    figure.free();
  },
};
