/*
 * Turns the nodes under one viewport into a three.js scene and draws it inside the 2D frame. A
 * draw keeps a fixed order: world matrices, camera, lights and sky, then a walk down the tree that
 * gives the shapes their opacity and gathers the flat figures, which are sorted and written into
 * one Flats before the scene is rendered. New pictures go to the chip under a budget of pixels per
 * frame. One that has to wait sets isWaiting on the viewport and asks for another redraw.
 */
import type { Container, WebGLRenderer } from 'pixi.js';
import { type Matrix4, Mesh, PerspectiveCamera, PlaneGeometry, Scene, Vector3 } from 'three';
import type { SpriteFrame } from '../../assets/SpriteFrame';
import type { Camera3D } from '../../space/Camera3D';
import type { Viewport3D } from '../../space/Viewport3D';
import { Figure } from './Figure';
import { Flats } from './Flats';
import { isOnChip, lampCount, Materials, setColor, spaceTexture } from './Materials';
import { type Box, drawScene, freeLayer, handToChip, prepareSpace } from './renderer';
import { hang, Standing } from './Standing';

/** Pixels of new pictures that the chip gets in one frame, unless a single one has more. What comes later shows a moment later. */
const pixelsAtOnce = 3_000_000;

/**
 * Scratch vectors shared by all stages: a value holds only until the next use.
 */
const at = new Vector3();
const forward = new Vector3();

/** Shows what stands under one viewport. */
export class Stage {
  private readonly scene = new Scene();
  private readonly camera = new PerspectiveCamera();
  private readonly materials: Materials;
  private readonly flats: Flats;
  private readonly sky: Mesh;
  /**
   * Every standing not yet freed, including those that hang() took off the scene, so that free()
   * reaches them too.
   */
  private readonly all = new Set<Standing>();
  private children: Standing[] = [];
  /** The farthest first. */
  private readonly figures: Figure[] = [];
  private newPixels = 0;
  private chip!: WebGLRenderer;
  private hasBeenWhole = false;

  constructor(
    private readonly viewport: Viewport3D,
    picturesAtOnce: number,
  ) {
    this.materials = new Materials(picturesAtOnce);
    this.flats = new Flats(this.materials);
    this.sky = new Mesh(new PlaneGeometry(2, 2), this.materials.sky);
    this.scene.matrixWorldAutoUpdate = false;
    // The camera's own position is never set. An automatic update during render would overwrite
    // the matrix that look() copies in.
    this.camera.matrixWorldAutoUpdate = false;
    // The sky's shader ignores where the mesh stands, so culling by its bounds could wrongly drop
    // it.
    this.sky.frustumCulled = false;
    this.sky.renderOrder = -1;
    this.scene.add(this.sky, this.flats.object);
  }

  draw(pixi: WebGLRenderer, window: Container): void {
    const { viewport, scene, materials } = this;
    // While shaders are being made, this frame shows nothing and another is asked for. The sample
    // materials are built only if prepareSpace calls for them.
    if (!prepareSpace(pixi, () => new Materials(materials.picturesAtOnce).samples())) return viewport.redraw();
    this.chip = pixi;
    this.prepareNext();
    const nodes = viewport.node.children;
    // The lengths are compared first, so children[i] exists for each node. Changes further down
    // the tree reach the standings through follow().
    if (nodes.length !== this.children.length || nodes.some((node, i) => this.children[i].node !== node)) {
      this.children = hang(nodes, this.children, scene, materials, this.all);
    }
    const eye = viewport.camera;
    const box = boxOf(pixi, window, viewport);
    // An empty box would also give look() an aspect that is no usable number.
    if (!eye || !(eye.node.view instanceof Standing) || box.width <= 0 || box.height <= 0) return;
    materials.fade.value = window.getGlobalAlpha(false);
    // The camera, the lamps and the depths below all read world matrices, so these are brought up
    // to date first.
    scene.updateMatrixWorld();
    this.look(eye, eye.node.view.object.matrixWorld, box);
    this.shine();
    this.figures.length = 0;
    this.newPixels = 0;
    viewport.isWaiting = false;
    this.paintSky(eye);
    for (const child of this.children) this.show(child, 1, null);
    // The first look is at everything.
    this.hasBeenWhole ||= !viewport.isWaiting;
    // Until one pass has found room for all its pictures, nothing is drawn. Later on, a picture
    // that must wait is merely left out of the frame.
    if (!this.hasBeenWhole) return;
    this.writeFigures();
    drawScene(pixi, scene, this.camera, box);
  }

  free(): void {
    // Goes through a copy, as each free() takes its standing out of the set.
    for (const standing of [...this.all]) standing.free();
    this.sky.geometry.dispose();
    this.flats.free();
    this.materials.free();
    freeLayer();
  }

  /**
   * Hands over at most one announced picture a frame and asks for the next frame, so that the rest
   * follow. Freed pictures and those already on the chip are dropped on the way. These pixels
   * don't count towards newPixels.
   */
  private prepareNext(): void {
    const { soon } = this.viewport;
    for (let next = soon.shift(); next; next = soon.shift()) {
      if (next.isFreed || isOnChip(next)) continue;
      handToChip(this.chip, spaceTexture(next));
      this.viewport.redraw();
      return;
    }
  }

  private writeFigures(): void {
    const { figures, flats, camera, materials } = this;
    // The sort is stable, so figures at equal distance stay in the order in which show() found
    // them. With distances 9000, 5000 and 3000, where only the last two throw shadows, the writing
    // order is 9000, the ground of all three, 5000, 3000.
    figures.sort((a, b) => b.distance - a.distance);
    flats.begin();
    // The ground may be a picture too: shadows fall on whatever is farther away than the first who throws one.
    const first = figures.find((figure) => figure.throwsShadow);
    for (const figure of figures) {
      if (figure === first) for (const one of figures) one.writeGround(flats, camera);
      figure.write(flats, camera, materials.fade.value);
    }
    flats.end();
  }

  /** Opacity and depth come down the tree; flat shapes of the same depth keep its order. */
  private show(standing: Standing, above: number, groupDepth: number | null): void {
    const { node, shape, object } = standing;
    if (!node.active || node.opacity === 0) {
      object.visible = false;
      return;
    }
    object.visible = true;
    // Node opacity runs from 0 to 255: 128 under a parent with 128 gives about 0.5 * 0.5 = 0.25.
    const alpha = (above * node.opacity) / 255;
    // A depth group lends its own depth to everything below it, so its figures sort as one block;
    // a group inside it starts a new depth. Outside of groups the depth is null and each figure
    // measures its own.
    const depth = '$DepthGroup' in node ? this.depthOf(object.matrixWorld) : groupDepth;
    if (shape) {
      shape.show(alpha);
      if (shape instanceof Figure && shape.picture && this.hasRoomFor(shape.picture)) {
        shape.distance = depth ?? this.depthOf(object.matrixWorld);
        this.figures.push(shape);
      }
    }
    for (const child of standing.children) this.show(child, alpha, depth);
  }

  /**
   * The first new picture of a frame passes whatever its size. After 2,000,000 pixels, one of
   * 1,500,000 is refused, since the sum would be 3,500,000. The refused pixels stay in the sum, so
   * further new pictures wait as well.
   */
  private hasRoomFor(picture: SpriteFrame): boolean {
    if (isOnChip(picture)) return true;
    const { width, height } = picture.image as HTMLCanvasElement;
    const isFirst = this.newPixels === 0;
    this.newPixels += width * height;
    if (isFirst || this.newPixels <= pixelsAtOnce) {
      handToChip(this.chip, spaceTexture(picture));
      return true;
    }
    this.viewport.isWaiting = true;
    this.viewport.redraw();
    return false;
  }

  /** Rounded, so that what stands at the same place counts as equally far. */
  private depthOf(matrix: Matrix4): number {
    at.setFromMatrixPosition(matrix).applyMatrix4(this.camera.matrixWorldInverse);
    // The camera looks along its negative z axis: something at z = -2.5 gets 2500.
    return Math.round(-at.z * 1000);
  }

  private look(eye: Camera3D, world: Matrix4, box: Box): void {
    const { camera } = this;
    camera.matrixWorld.copy(world);
    camera.matrixWorldInverse.copy(world).invert();
    // The slope is the tangent of half the vertical angle, while three.js wants the whole angle in
    // degrees: a slope of 1 gives 90.
    const fov = (Math.atan(eye.slope) * 360) / Math.PI;
    const aspect = box.width / box.height;
    if (camera.fov === fov && camera.aspect === aspect && camera.near === eye.near && camera.far === eye.far) return;
    Object.assign(camera, { fov, aspect, near: eye.near, far: eye.far });
    camera.updateProjectionMatrix();
  }

  private shine(): void {
    const { ambient, sunDirection, sunColor, lamps, lampColors } = this.materials.light;
    const { lights } = this.viewport;
    // Without lights everything shows its own colours in full. With at least one, the scene starts
    // out black and the lights add to it.
    ambient.value.setScalar(lights.size ? 0 : 1);
    sunColor.value.setScalar(0);
    let lamp = 0;
    for (const light of lights) {
      const matrix = light.node.view instanceof Standing ? light.node.view.object.matrixWorld : null;
      if (light.type === 'ambient') setColor(ambient.value, light.color, light.intensity);
      else if (!matrix) continue;
      else if (light.type === 'directional') {
        setColor(sunColor.value, light.color, light.intensity);
        // The node's z axis points towards the sun: the shader lights the faces that turn the same
        // way.
        sunDirection.value.setFromMatrixColumn(matrix, 2).normalize();
      } else if (lamp < lampCount) {
        at.setFromMatrixPosition(matrix);
        lamps.value[lamp].set(at.x, at.y, at.z, light.range);
        setColor(lampColors.value[lamp++], light.color, light.intensity);
      }
    }
    // Places left over are overwritten, or lamps of an earlier frame would go on shining. Their
    // range is 1 because the shader divides by it.
    for (; lamp < lampCount; lamp++) {
      // Out of reach of everything.
      lamps.value[lamp].set(0, 1e6, 0, 1);
      lampColors.value[lamp].setScalar(0);
    }
  }

  private paintSky(eye: Camera3D): void {
    const look = this.viewport.sky?.look;
    const { uniforms } = this.materials.sky;
    const { haze, hazeColor } = this.materials.light;
    this.sky.visible = look !== undefined;
    haze.value.set(0, 0);
    if (!look) return;
    setColor(uniforms.top.value, look.top);
    setColor(uniforms.horizon.value, look.horizon);
    setColor(uniforms.bottom.value, look.bottom);
    uniforms.opening.value.set(eye.slope * this.camera.aspect, eye.slope);
    uniforms.turn.value.setFromMatrix4(this.camera.matrixWorld);
    // Stored as start and 1 / length: haze from 10 to 30 becomes (10, 0.05), which gives half haze
    // at depth 20. The (0, 0) set above means none.
    if (look.hazeTo > look.hazeFrom) haze.value.set(look.hazeFrom, 1 / (look.hazeTo - look.hazeFrom));
    setColor(hazeColor.value, look.horizon);
    const picture = look.picture && !look.picture.isFreed && this.hasRoomFor(look.picture) ? look.picture : null;
    uniforms.pictured.value = picture ? 1 : 0;
    uniforms.picture.value = picture ? spaceTexture(picture) : null;
    if (!picture) return;
    // A little more than the window shows, so that there is room to shift it.
    const ratio = this.camera.aspect / (picture.width / picture.height);
    // Half sizes of the cut, as the shader's spot runs from -1 to 1. A view of aspect 2 on a
    // square picture gives 0.42 and 0.21, so the cut keeps the shape of the view and nothing is
    // stretched.
    const width = 0.42 * Math.min(1, ratio);
    const height = 0.42 * Math.min(1, 1 / ratio);
    forward.setFromMatrixColumn(this.camera.matrixWorld, 2).negate();
    const shift = (turn: number, room: number) => Math.max(-1, Math.min(1, turn)) * room;
    // The middle of the cut follows the turn in radians and stops at 1, about 57 degrees, where
    // the cut meets the picture's edge. The height is negative because the picture's v falls as
    // the screen goes up.
    uniforms.cut.value.set(
      0.5 + shift(Math.atan2(forward.x, -forward.z), 0.5 - width),
      0.5 - shift(Math.asin(forward.y), 0.5 - height),
      width,
      -height,
    );
  }
}

/** Where the viewport's box lies on the canvas. */
function boxOf(pixi: WebGLRenderer, window: Container, viewport: Viewport3D): Box {
  // Only scale and offset of the window are read. The y axis is turned over, as Box counts from
  // the lower left: with a canvas 1000 high, resolution 2 and a bottom at 350, y is 1000 - 700 =
  // 300.
  const { width, height, anchorX, anchorY } = viewport.node;
  const { a, d, tx, ty } = window.worldTransform;
  const { resolution } = pixi;
  const left = tx - anchorX * width * a;
  const bottom = ty + anchorY * height * d;
  return {
    x: left * resolution,
    y: pixi.canvas.height - bottom * resolution,
    width: width * a * resolution,
    height: height * d * resolution,
  };
}
