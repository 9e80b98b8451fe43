/*
 * Draws a skeleton as a single Pixi mesh of textured quads. The quads' arrays are also the data of
 * the mesh's vertex buffers, so each update writes the pose into them and then sends them to the
 * chip. A mesh has a fixed number of quads; when the skeleton needs another number, `update`
 * returns false to have the picture made anew.
 */
import { Buffer, BufferUsage, Geometry, Mesh, Shader, Texture } from 'pixi.js';
import type { Node } from '../../node/Node';
import { placeFloats, Quads, quadIndices, type Spot } from '../../skeleton/quads';
import type { Skeleton } from '../../skeleton/Skeleton';
import { quadsOf, writeSkeleton } from '../../skeleton/writeSkeleton';
import { textureOf } from '../textures';
import type { Fit, Painter } from './painters';

/**
 * A corner has two colours: the tone is multiplied with the texel, the goal is added to it. The
 * goal's alpha is only a switch: from 0.4 on it counts as 1, below as 0.
 */
const vertex = `
in vec2 aPosition;
in vec2 aUV;
in vec4 aTone;
in vec4 aGoal;

out vec2 vUV;
out vec4 vTone;
out vec4 vGoal;

uniform mat3 uProjectionMatrix;
uniform mat3 uWorldTransformMatrix;
uniform mat3 uTransformMatrix;
uniform vec4 uWorldColorAlpha;
uniform vec4 uColor;

void main(void) {
  vec3 place = uProjectionMatrix * uWorldTransformMatrix * uTransformMatrix * vec3(aPosition, 1.0);
  gl_Position = vec4(place.xy, 0.0, 1.0);
  vUV = aUV;
  vec4 shown = uColor * uWorldColorAlpha;
  vTone = aTone * shown;
  vGoal = vec4(aGoal.rgb * shown.rgb, step(0.4, aGoal.a));
}`;

/**
 * With the switch on, only the texel's lightness counts, and colours run from the goal (black) to
 * goal plus tone (white). An opaque texel of lightness 0.5 with tone 0.6 and goal 0.2 gives 0.5 *
 * 0.6 + 0.2 = 0.5. The goal is weighted with the texel's alpha, so it doesn't show where the
 * picture is empty.
 */
const fragment = `
in vec2 vUV;
in vec4 vTone;
in vec4 vGoal;

out vec4 finalColor;

uniform sampler2D uTexture;

void main(void) {
  vec4 texel = texture(uTexture, vUV);
  float light = dot(texel.rgb, vec3(0.2126, 0.7152, 0.0722));
  finalColor = vec4(mix(texel.rgb, vec3(light), vGoal.a), texel.a) * vTone + vec4(vGoal.rgb * texel.a, 0.0);
}`;

/** As it lies in its node. */
const inPlace: Spot = { right: [1, 0, 0], up: [0, 1, 0], origin: [0, 0, 0], depth: 0, picture: 0 };

/** A whole skeleton as one mesh, in draw order, additive parts among the others. */
class Figure extends Mesh<Geometry, Shader> {
  /**
   * The buffers are made in a default value because `super` needs them and `this` can't be used
   * before it.
   */
  constructor(
    private readonly quads: Quads,
    private readonly buffers = [quads.places, quads.tones].map(
      (data) => new Buffer({ data, usage: BufferUsage.VERTEX | BufferUsage.COPY_DST }),
    ),
  ) {
    const [places, tones] = buffers;
    // Strides and offsets are in bytes, four to a float. Position takes the first two floats and
    // the place in the texture begins at the fifth; those between aren't read here.
    const place = { buffer: places, format: 'float32x2', stride: placeFloats * 4 } as const;
    const tone = { buffer: tones, format: 'unorm8x4', stride: 8 } as const;
    super({
      geometry: new Geometry({
        attributes: {
          aPosition: { ...place, offset: 0 },
          aUV: { ...place, offset: 16 },
          aTone: { ...tone, offset: 0 },
          aGoal: { ...tone, offset: 4 },
        },
        indexBuffer: quadIndices(quads.capacity),
      }),
      shader: Shader.from({
        gl: { vertex, fragment },
        resources: { uTexture: Texture.EMPTY.source, uSampler: Texture.EMPTY.source.style },
      }),
    });
  }

  get capacity(): number {
    return this.quads.capacity;
  }

  show(skeleton: Skeleton): void {
    const { quads } = this;
    const { atlas } = skeleton.skeletonData!;
    const { source } = textureOf(atlas);
    // Set each time, for the skeleton may have come to another atlas; the sampler has to change
    // with the picture.
    this.shader!.resources.uTexture = source;
    this.shader!.resources.uSampler = source.style;
    quads.count = 0;
    writeSkeleton(quads, skeleton, atlas, inPlace);
    // Slots that show nothing now lie at the end as quads without a size.
    quads.places.fill(0, quads.count * 4 * placeFloats);
    for (const buffer of this.buffers) buffer.update();
  }

  free(): void {
    // Destroying a mesh leaves its geometry and shader alive; `true` takes the buffers along.
    this.geometry.destroy(true);
    this.shader?.destroy();
  }
}

export const skeletonPainter: Painter = {
  create(_node: Node, skeleton: Skeleton): Figure {
    const quads = new Quads();
    quads.reserve(quadsOf(skeleton));
    return new Figure(quads);
  },

  update(_node: Node, skeleton: Skeleton, figure: Figure, fit: Fit): boolean {
    const data = skeleton.skeletonData;
    // The skeleton is written with y upwards, the picture's y points down.
    fit.y = -1;
    // Checked before anything else, for `show` relies on the data and its atlas being there.
    fit.hidden = !data || data.isFreed || data.atlas.isFreed;
    if (fit.hidden) return true;
    if (figure.capacity !== quadsOf(skeleton)) return false;
    figure.show(skeleton);
    return true;
  },

  free(figure: Figure): void {
    figure.free();
  },
};
