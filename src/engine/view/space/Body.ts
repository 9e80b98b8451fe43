/*
 * Shows a model in three.js as a tree of meshes under one root object. `update` compares the
 * model's data with what the tree was built from, rebuilds it if they differ, then poses the parts
 * for the clip's current time and sees to the shadow. Opacity comes separately through `show`. The
 * geometries and the solid material belong to the body and go with `free`; the shadow's material
 * is shared and stays.
 */
import {
  BufferAttribute,
  BufferGeometry,
  type Matrix4,
  Mesh,
  Object3D,
  PlaneGeometry,
  type ShaderMaterial,
} from 'three';
import type { Model } from '../../space/Model';
import type { ModelData } from '../../space/ModelData';
import { combine3D, type Matrix3D } from '../../space/matrix3d';
import { type Joint, jointsOf, placeAt } from '../../space/modelRig';
import { type Materials, setColor } from './Materials';
import type { Shape } from './Standing';

/** A model: one mesh for each part that a clip can move, all with one material. */
export class Body implements Shape {
  readonly object = new Object3D();

  private data: ModelData | null = null;
  /**
   * In the order of `jointsOf`, because `joint.parent` is an index into this list.
   */
  private joints: { joint: Joint; object: Mesh<BufferGeometry> }[] = [];
  private blob: Mesh | null = null;
  private readonly material: ShaderMaterial;

  constructor(
    private readonly model: Model,
    private readonly materials: Materials,
  ) {
    this.material = materials.solid();
    // The matrix is written directly; position, rotation and scale set on the root would have no
    // effect.
    this.object.matrixAutoUpdate = false;
  }

  update(): void {
    const { model } = this;
    const data = model.modelData?.data ?? null;
    if (data !== this.data) this.build(data);
    this.object.visible = data !== null && model.enabled;
    const { tint, gray } = this.material.uniforms;
    setColor(tint.value, model.color);
    gray.value = model.gray ? 1 : 0;
    for (const { joint, object } of this.joints) {
      if (!joint.part) continue;
      setMatrix(object.matrix, combine3D(joint.base, placeAt(model.clip, model.time, joint.part)));
      // With automatic matrices off, three.js wouldn't notice that the matrix was written.
      object.matrixWorldNeedsUpdate = true;
    }
    this.throwShadow(model.shadow);
  }

  show(alpha: number): void {
    // The solid material has no `fade` of its own, so the stage's opacity is multiplied in here:
    // 0.5 of 0.5 gives 0.25. `show` must run again when the fade changes.
    const shown = alpha * this.materials.fade.value;
    this.material.uniforms.alpha.value = shown;
    this.material.transparent = shown < 1;
  }

  free(): void {
    this.build(null);
    this.throwShadow(0);
    this.material.dispose();
    this.object.removeFromParent();
  }

  private build(data: ModelData | null): void {
    for (const { object } of this.joints) {
      object.geometry.dispose();
      object.removeFromParent();
    }
    this.data = data;
    this.joints = [];
    for (const joint of data ? jointsOf(data) : []) {
      const { positions, normals, colors } = joint.solid;
      const geometry = new BufferGeometry();
      geometry.setAttribute('position', new BufferAttribute(positions, 3));
      geometry.setAttribute('normal', new BufferAttribute(normals, 3));
      // Normalized: whole numbers are scaled to 0 to 1 for the shader.
      geometry.setAttribute('tone', new BufferAttribute(colors, 4, true));
      const object = new Mesh(geometry, this.material);
      object.matrixAutoUpdate = false;
      this.joints.push({ joint, object });
      // The parent has to come earlier in the list; an index that finds nothing, such as -1, hangs
      // the part on the root.
      (this.joints[joint.parent]?.object ?? this.object).add(object);
    }
  }

  /** The shadow stays on the ground beneath the model, which is the level of its node's parent. */
  moved(): void {
    // The shadow hangs on the root and is scaled with it: at height 30 and scale 2 it goes to -15,
    // which comes out as 30 down. A scale of 0 counts as 1, to avoid dividing by it.
    this.blob?.position.setY(-this.model.node.y / (this.model.node.scaleY || 1));
  }

  private throwShadow(radius: number): void {
    if (radius > 0 && !this.blob) {
      // The plane reaches 1 to each side of its middle, so the radius can serve as its scale. The
      // turn lays it flat, facing up.
      this.blob = new Mesh(new PlaneGeometry(2, 2).rotateX(-Math.PI / 2), this.materials.shadow);
      this.object.add(this.blob);
    }
    if (radius <= 0 && this.blob) {
      this.blob.geometry.dispose();
      this.blob.removeFromParent();
      this.blob = null;
    }
    this.blob?.scale.setScalar(radius);
    // A new shadow starts at the root's own height and has to be lowered at once.
    this.moved();
  }
}

function setMatrix(matrix: Matrix4, m: Matrix3D): void {
  // `m` holds four columns of three numbers, the last being the position, while `set` takes rows.
  matrix.set(m[0], m[3], m[6], m[9], m[1], m[4], m[7], m[10], m[2], m[5], m[8], m[11], 0, 0, 0, 1);
}
