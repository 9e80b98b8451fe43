import type { WebGLRenderer as PixiRenderer } from 'pixi.js';
import { type Camera, type Scene, WebGLRenderer } from 'three';

/** A rectangle of the canvas in pixels, from its lower left corner. */
export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

let shared: WebGLRenderer | undefined;

/** The one 3D renderer. It draws with the 2D renderer's own context, so the page has a single canvas. */
function open(pixi: PixiRenderer): WebGLRenderer {
  const { gl } = pixi;
  gl.pixelStorei(gl.UNPACK_FLIP_Y_WEBGL, false);
  gl.pixelStorei(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL, false);
  const renderer = new WebGLRenderer({ canvas: pixi.canvas as HTMLCanvasElement, context: gl });
  renderer.autoClear = false;
  return renderer;
}

/** Draws a scene in the middle of a 2D frame and hands the context back as it was, masks included. */
export function drawScene(pixi: PixiRenderer, scene: Scene, camera: Camera, box: Box): void {
  shared ??= open(pixi);
  const { gl, renderTarget, stencil } = pixi;
  const target = renderTarget.getBindState();
  const { stencilMode, stencilReference } = renderTarget.getGpuRenderTarget(renderTarget.renderTarget);
  const masked = gl.isEnabled(gl.STENCIL_TEST);

  shared.resetState();
  if (masked) {
    gl.enable(gl.STENCIL_TEST);
    gl.stencilFunc(gl.EQUAL, stencilReference, 255);
    gl.stencilOp(gl.KEEP, gl.KEEP, gl.KEEP);
    shared.state.buffers.stencil.setLocked(true);
  }
  shared.setViewport(box.x, box.y, box.width, box.height);
  shared.clearDepth();
  shared.render(scene, camera);
  if (masked) gl.disable(gl.STENCIL_TEST);

  pixi.resetState();
  renderTarget.bind(target);
  stencil.setStencilMode(stencilMode, stencilReference);
}

/** What the 3D renderer holds at the moment; nothing when no stage is open. */
export function spaceMemory(): { geometries: number; textures: number; calls: number } {
  const { memory, render } = shared?.info ?? { memory: { geometries: 0, textures: 0 }, render: { calls: 0 } };
  return { geometries: memory.geometries, textures: memory.textures, calls: render.calls };
}
