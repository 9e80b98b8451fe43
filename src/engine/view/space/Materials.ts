import {
  CanvasTexture,
  Color,
  CustomBlending,
  DoubleSide,
  LinearMipmapNearestFilter,
  Matrix3,
  OneFactor,
  OneMinusSrcAlphaFactor,
  ShaderMaterial,
  type Texture,
  Vector2,
  Vector3,
  Vector4,
} from 'three';
import type { SpriteFrame } from '../../assets/SpriteFrame';
import { figure, shadow, sky, solid } from './shaders';

/** Sphere lights that count at a time. */
export const lampCount = 4;

/** Colours are multiplied with alpha already. */
export const covering = {
  transparent: true,
  blending: CustomBlending,
  blendSrc: OneFactor,
  blendDst: OneMinusSrcAlphaFactor,
  depthWrite: false,
} as const;

interface Picture {
  texture: Texture;
  plain?: ShaderMaterial;
  ghost?: ShaderMaterial;
}

/** What everything on one stage is drawn with. Its lights and haze are shared by all solids. */
export class Materials {
  /** Opacity of the stage as a whole. */
  readonly fade = { value: 1 };
  readonly light = {
    ambient: { value: new Color() },
    sunDirection: { value: new Vector3(0, 1, 0) },
    sunColor: { value: new Color() },
    lamps: { value: Array.from({ length: lampCount }, () => new Vector4()) },
    lampColors: { value: Array.from({ length: lampCount }, () => new Color()) },
    hazeColor: { value: new Color() },
    /** Where it begins, and how much it grows with each unit. */
    haze: { value: new Vector2() },
  };
  readonly sky = new ShaderMaterial({
    ...sky,
    ...covering,
    uniforms: {
      fade: this.fade,
      opening: { value: new Vector2() },
      turn: { value: new Matrix3() },
      top: { value: new Color() },
      horizon: { value: new Color() },
      bottom: { value: new Color() },
      picture: { value: null as Texture | null },
      pictured: { value: 0 },
      cut: { value: new Vector4() },
    },
  });
  readonly shadow = new ShaderMaterial({
    ...shadow,
    ...covering,
    uniforms: { fade: this.fade },
    polygonOffset: true,
    polygonOffsetFactor: -2,
    polygonOffsetUnits: -2,
  });

  private readonly pictures = new Map<SpriteFrame, Picture>();

  /** The look of one model; tint, opacity and grey are its own. */
  solid(): ShaderMaterial {
    return new ShaderMaterial({
      ...solid,
      defines: { LAMPS: lampCount },
      premultipliedAlpha: true,
      uniforms: {
        ...this.light,
        tint: { value: new Color() },
        alpha: { value: 1 },
        gray: { value: 0 },
      },
    });
  }

  /** For all figures of one atlas. A ghost is translucent as a whole: its front parts hide those behind. */
  figure(frame: SpriteFrame, ghost: boolean): ShaderMaterial {
    const picture = this.picture(frame);
    const kind = ghost ? 'ghost' : 'plain';
    picture[kind] ??= new ShaderMaterial({
      ...figure,
      ...covering,
      defines: ghost ? { GHOST: 1 } : {},
      depthWrite: ghost,
      side: DoubleSide,
      uniforms: { picture: { value: picture.texture }, fade: this.fade, lift: { value: 1 } },
    });
    return picture[kind];
  }

  texture(frame: SpriteFrame): Texture {
    return this.picture(frame).texture;
  }

  /** Drops the textures of pictures that nobody uses any more. */
  sweep(): void {
    for (const frame of this.pictures.keys()) if (frame.isFreed) this.drop(frame);
  }

  free(): void {
    for (const frame of this.pictures.keys()) this.drop(frame);
    this.sky.dispose();
    this.shadow.dispose();
  }

  private picture(frame: SpriteFrame): Picture {
    let picture = this.pictures.get(frame);
    if (!picture) {
      const texture = new CanvasTexture(frame.image as HTMLCanvasElement);
      texture.flipY = false;
      texture.premultiplyAlpha = true;
      texture.minFilter = LinearMipmapNearestFilter;
      picture = { texture };
      this.pictures.set(frame, picture);
    }
    return picture;
  }

  private drop(frame: SpriteFrame): void {
    const picture = this.pictures.get(frame);
    picture?.texture.dispose();
    picture?.plain?.dispose();
    picture?.ghost?.dispose();
    this.pictures.delete(frame);
  }
}

/** Colours are shown as they were picked; the renderer converts nothing. */
export function setColor(color: Color, value: string, strength = 1): void {
  const number = Number.parseInt(value.slice(1), 16);
  color.r = ((number >> 16) / 255) * strength;
  color.g = (((number >> 8) & 255) / 255) * strength;
  color.b = ((number & 255) / 255) * strength;
}
