import { type Matrix4, type Object3D, type PerspectiveCamera, Vector3 } from 'three';
import type { SpriteFrame } from '../../assets/SpriteFrame';
import { newLook, type Spot, setRgb } from '../../skeleton/quads';
import { Skeleton } from '../../skeleton/Skeleton';
import { writeShadow, writeSkeleton } from '../../skeleton/writeSkeleton';
import type { SpacePicture } from '../../space/SpacePicture';
import type { Flats } from './Flats';
import type { Shape } from './Standing';

const wholePicture = [0, 1, 1, 0];
const at = new Vector3();
const size = new Vector3();
/** How much nearer a figure counts than it stands, so that the ground doesn't cut its feet. */
const lift = 1;

/** A skeleton or a picture that stands in space, flat. */
export class Figure implements Shape {
  readonly object = null;
  /** How far away it counts where figures are put in order. */
  distance = 0;

  private alpha = 1;
  private readonly pictureLook = newLook();

  constructor(
    private readonly source: Skeleton | SpacePicture,
    private readonly place: Object3D,
  ) {}

  update(): void {}

  show(alpha: number): void {
    this.alpha = alpha;
  }

  free(): void {}

  get throwsShadow(): boolean {
    return this.source instanceof Skeleton && this.source.lighting.shadow !== undefined && this.picture !== null;
  }

  /** What lies on the ground, under all figures that stand on it. */
  writeGround(flats: Flats, camera: PerspectiveCamera): void {
    const { source, picture, alpha } = this;
    if (!(source instanceof Skeleton) || !this.throwsShadow || !picture) return;
    const spot = this.spotFor(camera, flats.open(picture, true));
    writeShadow(flats.quads, source, picture, spot, alpha * (source.alpha / 255));
  }

  write(flats: Flats, camera: PerspectiveCamera, fade: number): void {
    const { source, picture, alpha } = this;
    if (!picture) return;
    const ghost = source instanceof Skeleton && (source.alpha / 255) * alpha * fade < 1;
    const spot = this.spotFor(camera, flats.open(picture, ghost));
    if (source instanceof Skeleton) writeSkeleton(flats.quads, source, picture, spot, alpha, ghost);
    else this.writePicture(source, flats, spot);
  }

  /** Null: there is nothing to show. */
  get picture(): SpriteFrame | null {
    const { source } = this;
    const picture = source instanceof Skeleton ? source.skeletonData?.atlas : source.spriteFrame;
    return picture && !picture.isFreed && source.enabled && this.alpha > 0 ? picture : null;
  }

  private writePicture(source: SpacePicture, { quads }: Flats, spot: Spot): void {
    const look = this.pictureLook;
    setRgb(look.tint, source.color);
    look.alpha = this.alpha;
    look.gray = source.gray ? 1 : 0;
    const { width, height, anchorX, anchorY } = source.node;
    const left = -anchorX * width;
    const bottom = -anchorY * height;
    const corners = [left, bottom, left + width, bottom, left + width, bottom + height, left, bottom + height];
    quads.reserve(quads.count + 1);
    quads.add(corners, wholePicture, spot, look, 1, source.additive);
  }

  /** Turned to the camera where the component asks for that; mirrored and scaled as its node is. */
  private spotFor(camera: PerspectiveCamera, picture: number): Spot {
    const world = this.place.matrixWorld;
    const axes = this.source.billboard ? camera.matrixWorld.elements : world.elements;
    let [across, up] = [1, 1];
    if (this.source.billboard) {
      size.setFromMatrixScale(world);
      across = world.determinant() < 0 ? -size.x : size.x;
      up = size.y;
    }
    const [, , , , , , , , , , , , x, y, z] = world.elements;
    return {
      right: [axes[0] * across, axes[1] * across, axes[2] * across],
      up: [axes[4] * up, axes[5] * up, axes[6] * up],
      origin: [x, y, z],
      depth: depthOf(world, camera),
      picture,
    };
  }
}

/** As the depth buffer holds it. */
function depthOf(world: Matrix4, camera: PerspectiveCamera): number {
  at.setFromMatrixPosition(world).applyMatrix4(camera.matrixWorldInverse);
  const away = Math.max(0.2, -at.z - lift);
  const { elements } = camera.projectionMatrix;
  return (elements[14] - elements[10] * away) / away;
}
