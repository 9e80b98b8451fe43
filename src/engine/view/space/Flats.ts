import {
  BufferAttribute,
  BufferGeometry,
  DynamicDrawUsage,
  InterleavedBuffer,
  InterleavedBufferAttribute,
  Mesh,
  type ShaderMaterial,
} from 'three';
import type { SpriteFrame } from '../../assets/SpriteFrame';
import { placeFloats, Quads, quadIndices } from '../../skeleton/quads';
import type { Materials } from './Materials';

/**
 * All flat figures of a stage in one buffer, written anew for each frame. They are drawn in the order in which they were
 * written, as many at a time as the pictures allow that one draw can look into.
 */
export class Flats {
  readonly object = new Mesh<BufferGeometry, ShaderMaterial[]>(new BufferGeometry(), []);
  readonly quads = new Quads();

  private buffers: InterleavedBuffer[] = [];
  /** The pictures of the draw that is being written. */
  private readonly pictures: SpriteFrame[] = [];
  private ghost = false;
  private first = 0;

  constructor(private readonly materials: Materials) {
    this.object.frustumCulled = false;
    this.object.renderOrder = 1;
    this.object.matrixAutoUpdate = false;
  }

  begin(): void {
    this.quads.count = 0;
    this.first = 0;
    this.pictures.length = 0;
    this.object.geometry.clearGroups();
    this.object.material.length = 0;
  }

  /** The number of a picture in the draw that takes what is written next. */
  open(picture: SpriteFrame, ghost: boolean): number {
    const number = this.pictures.indexOf(picture);
    if (number >= 0 && ghost === this.ghost) return number;
    if (ghost !== this.ghost || this.pictures.length >= this.materials.picturesAtOnce) this.close();
    this.ghost = ghost;
    return this.pictures.push(picture) - 1;
  }

  end(): void {
    this.close();
    const { quads, object } = this;
    object.visible = quads.count > 0;
    if (!object.visible) return;
    if (this.buffers[0]?.array !== quads.places) this.hold();
    for (const buffer of this.buffers) {
      buffer.clearUpdateRanges();
      buffer.addUpdateRange(0, quads.count * 4 * buffer.stride);
      buffer.needsUpdate = true;
    }
  }

  free(): void {
    this.object.geometry.dispose();
    this.object.removeFromParent();
  }

  private close(): void {
    const { quads, object, pictures } = this;
    const count = quads.count - this.first;
    if (count > 0) {
      object.geometry.addGroup(this.first * 6, count * 6, object.material.length);
      object.material.push(this.materials.figures(object.material.length, pictures, this.ghost));
    }
    this.first = quads.count;
    pictures.length = 0;
  }

  /** The quads have moved to longer lists. */
  private hold(): void {
    const { places, tones, capacity } = this.quads;
    const { groups } = this.object.geometry;
    this.object.geometry.dispose();
    const place = new InterleavedBuffer(places, placeFloats);
    const tone = new InterleavedBuffer(new Uint8Array(tones.buffer), 8);
    this.buffers = [place, tone];
    for (const buffer of this.buffers) buffer.setUsage(DynamicDrawUsage);
    const geometry = new BufferGeometry();
    geometry.setAttribute('position', new InterleavedBufferAttribute(place, 3, 0));
    geometry.setAttribute('depth', new InterleavedBufferAttribute(place, 1, 3));
    geometry.setAttribute('uv', new InterleavedBufferAttribute(place, 2, 4));
    geometry.setAttribute('tone', new InterleavedBufferAttribute(tone, 4, 0, true));
    geometry.setAttribute('goal', new InterleavedBufferAttribute(tone, 4, 4, true));
    geometry.setIndex(new BufferAttribute(quadIndices(capacity), 1));
    geometry.groups = groups;
    this.object.geometry = geometry;
  }
}
