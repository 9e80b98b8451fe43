/*
 * Renders a scene into a multisampled target off screen, then copies the result to the canvas with
 * a quad that spans the whole viewport. The target follows the canvas size, so a pixel has the
 * same coordinates in both.
 */
import {
  type Camera,
  Mesh,
  PlaneGeometry,
  type Scene,
  ShaderMaterial,
  type WebGLRenderer,
  WebGLRenderTarget,
} from 'three';
import { covering } from './Materials';
import type { Box } from './renderer';
import { sheet } from './shaders';

/** As big as the canvas, with four samples a pixel: a scene is drawn here first and then laid over the 2D frame. */
export class SmoothLayer {
  private readonly target = new WebGLRenderTarget(1, 1, { samples: 4, resolveDepthBuffer: false });
  private readonly sheet = new Mesh(
    new PlaneGeometry(2, 2),
    new ShaderMaterial({
      ...sheet,
      ...covering,
      depthTest: false,
      uniforms: { picture: { value: this.target.texture } },
    }),
  );

  constructor() {
    this.sheet.frustumCulled = false;
  }

  draw(renderer: WebGLRenderer, scene: Scene, camera: Camera, { x, y, width, height }: Box): void {
    const { canvas } = renderer.getContext();
    this.target.setSize(canvas.width, canvas.height);
    // Has to follow setSize, which sets the viewport back to the whole target.
    this.target.viewport.set(x, y, width, height);
    renderer.setRenderTarget(this.target);
    renderer.clear();
    renderer.render(scene, camera);
    renderer.setRenderTarget(null);
    // On the canvas the viewport set by drawScene holds again, so the copy touches only the box.
    renderer.render(this.sheet, camera);
  }

  free(): void {
    this.target.dispose();
    this.sheet.geometry.dispose();
    this.sheet.material.dispose();
  }
}
