import {
  CanvasTexture,
  Color,
  CustomBlending,
  DoubleSide,
  LinearMipmapNearestFilter,
  Matrix3,
  Mesh,
  OneFactor,
  OneMinusSrcAlphaFactor,
  PlaneGeometry,
  ShaderMaterial,
  type Texture,
  Vector2,
  Vector3,
  Vector4,
} from 'three';
import type { SpriteFrame } from '../../assets/SpriteFrame';
import { figuresOf, shadow, sky, solid } from './shaders';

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

  private readonly plains: ShaderMaterial[] = [];
  private readonly ghosts: ShaderMaterial[] = [];

  /** Into how many pictures one draw of figures can look. */
  constructor(readonly picturesAtOnce: number) {}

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

  /**
   * For the draw of that number in a frame. Ghosts are translucent as a whole: their front parts hide those behind. So
   * few materials are needed that they are kept for the next frames.
   */
  figures(draw: number, frames: SpriteFrame[], ghost: boolean): ShaderMaterial {
    const kept = ghost ? this.ghosts : this.plains;
    kept[draw] ??= this.figure(ghost);
    const pictures: Texture[] = kept[draw].uniforms.pictures.value;
    for (let i = 0; i < this.picturesAtOnce; i++) pictures[i] = spaceTexture(frames[i] ?? frames[0]);
    return kept[draw];
  }

  private figure(ghost: boolean): ShaderMaterial {
    return new ShaderMaterial({
      ...figuresOf(this.picturesAtOnce),
      ...covering,
      defines: ghost ? { GHOST: 1 } : {},
      depthWrite: ghost,
      side: DoubleSide,
      uniforms: { pictures: { value: [] }, fade: this.fade },
    });
  }

  /** One thing of each kind. A shader is made for a material together with the sort of shape that wears it. */
  samples(): Mesh[] {
    const fading = this.solid();
    fading.transparent = true;
    const flat = new PlaneGeometry().deleteAttribute('normal');
    return [
      ...[this.solid(), fading, this.sky, this.shadow].map((material) => new Mesh(new PlaneGeometry(), material)),
      ...[this.figure(false), this.figure(true)].map((material) => new Mesh(flat, material)),
    ];
  }

  free(): void {
    for (const material of [...this.plains, ...this.ghosts]) material?.dispose();
    this.sky.dispose();
    this.shadow.dispose();
  }
}

const textures = new Map<SpriteFrame, Texture>();

export const isOnChip = (frame: SpriteFrame) => textures.has(frame);

/** The stages share it: what stands in the formation is there when the battle begins. It goes with its picture. */
export function spaceTexture(frame: SpriteFrame): Texture {
  const known = textures.get(frame);
  if (known) return known;
  const texture = new CanvasTexture(frame.image);
  texture.flipY = false;
  texture.premultiplyAlpha = true;
  texture.minFilter = LinearMipmapNearestFilter;
  textures.set(frame, texture);
  frame.onFree.push(() => {
    textures.delete(frame);
    texture.dispose();
  });
  return texture;
}

/** Colours are shown as they were picked; the renderer converts nothing. */
export function setColor(color: Color, value: string, strength = 1): void {
  const number = Number.parseInt(value.slice(1), 16);
  color.r = ((number >> 16) / 255) * strength;
  color.g = (((number >> 8) & 255) / 255) * strength;
  color.b = ((number & 255) / 255) * strength;
}
