import {
  BufferAttribute,
  BufferGeometry,
  DynamicDrawUsage,
  InterleavedBuffer,
  InterleavedBufferAttribute,
  type Matrix4,
  Mesh,
  Sphere,
  Vector3,
} from 'three';
import type { SpriteFrame } from '../../assets/SpriteFrame';
import { cornerFloats, type Look, quadIndices, tint, writePose, writeQuad } from '../../skeleton/quads';
import { Skeleton } from '../../skeleton/Skeleton';
import type { SpacePicture } from '../../space/SpacePicture';
import type { Materials } from './Materials';
import type { Shape } from './Standing';

const wholePicture = [0, 1, 1, 0] as const;
const at = new Vector3();
const size = new Vector3();

/** A skeleton or a picture that stands in space, drawn in one go. */
export class Figure implements Shape {
  readonly object = new Mesh<BufferGeometry>();
  readonly isFlat = true;
  depth = 0;

  private quads = 0;
  private corners = new Float32Array();
  private buffer: InterleavedBuffer | null = null;
  private alpha = -1;
  private fade = 1;
  private readonly look: Look = { red: 1, green: 1, blue: 1, alpha: 1, gray: 0 };

  constructor(
    private readonly source: Skeleton | SpacePicture,
    private readonly materials: Materials,
  ) {
    this.object.matrixAutoUpdate = false;
    // It changes with every frame; to measure it would cost more than to draw it.
    this.object.frustumCulled = false;
  }

  /** Everything is written anew before the next frame. */
  update(): void {
    this.alpha = -1;
  }

  show(alpha: number): void {
    const fade = this.materials.fade.value;
    if (this.alpha === alpha && this.fade === fade) return;
    this.alpha = alpha;
    this.fade = fade;
    const picture = this.picture;
    this.object.visible = picture !== null && !picture.isFreed && alpha > 0 && this.source.enabled;
    if (!this.object.visible) return;
    this.reserve(this.source instanceof Skeleton ? this.source.pose.slots.length : 1);
    const count = this.write(picture!, alpha);
    this.object.geometry.setDrawRange(0, count * 6);
    this.buffer!.clearUpdateRanges();
    this.buffer!.addUpdateRange(0, count * 4 * cornerFloats);
    this.buffer!.needsUpdate = true;
  }

  /** Turns it to the camera where its component asks for that; mirrored and scaled as its node is. */
  face(camera: Matrix4): void {
    if (!this.source.billboard) return;
    const world = this.object.parent!.matrixWorld;
    at.setFromMatrixPosition(world);
    size.setFromMatrixScale(world);
    if (world.determinant() < 0) size.x *= -1;
    this.object.matrixWorld.extractRotation(camera).scale(size).setPosition(at);
  }

  free(): void {
    this.object.removeFromParent();
    this.object.geometry.dispose();
  }

  private get picture(): SpriteFrame | null {
    return this.source instanceof Skeleton ? (this.source.skeletonData?.atlas ?? null) : this.source.spriteFrame;
  }

  private write(picture: SpriteFrame, alpha: number): number {
    const { source, look } = this;
    if (source instanceof Skeleton) {
      Object.assign(look, source.look);
      look.alpha *= alpha;
      const ghost = look.alpha * this.materials.fade.value < 1;
      this.object.material = this.materials.figure(picture, ghost);
      return writePose(this.corners, source.pose, look, picture, ghost);
    }
    this.object.material = this.materials.figure(picture, false);
    tint(look, source.color);
    look.alpha = alpha;
    look.gray = source.gray ? 1 : 0;
    const { width, height, anchorX, anchorY } = source.node;
    const left = -anchorX * width;
    const bottom = -anchorY * height;
    const corners = [left, bottom, left + width, bottom, left + width, bottom + height, left, bottom + height];
    writeQuad(this.corners, 0, 0, corners, wholePicture, look, 1, source.additive);
    return 1;
  }

  private reserve(quads: number): void {
    if (this.quads === quads && this.buffer) return;
    this.quads = quads;
    this.object.geometry.dispose();
    this.corners = new Float32Array(Math.max(1, quads) * 4 * cornerFloats);
    const buffer = new InterleavedBuffer(this.corners, cornerFloats);
    buffer.setUsage(DynamicDrawUsage);
    const geometry = new BufferGeometry();
    geometry.setAttribute('position', new InterleavedBufferAttribute(buffer, 3, 0));
    geometry.setAttribute('uv', new InterleavedBufferAttribute(buffer, 2, 3));
    geometry.setAttribute('tone', new InterleavedBufferAttribute(buffer, 4, 5));
    geometry.setAttribute('gray', new InterleavedBufferAttribute(buffer, 1, 9));
    geometry.setIndex(new BufferAttribute(quadIndices(Math.max(1, quads)), 1));
    geometry.boundingSphere = new Sphere();
    this.buffer = buffer;
    this.object.geometry = geometry;
  }
}
