import type { WebGLRenderer as PixiRenderer } from 'pixi.js';
import { type Camera, type Material, Mesh, PerspectiveCamera, PlaneGeometry, Scene, WebGLRenderer } from 'three';
import { isDrawnByProcessor } from '../graphicsDevice';
import { SmoothLayer } from './SmoothLayer';

/** A rectangle of the canvas in pixels, from its lower left corner. */
export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

let shared: WebGLRenderer | undefined;
let layer: SmoothLayer | undefined;

/**
 * Whether edges in space are smoothed. Decided when the first stage opens: fine pixels don't need it, and a processor
 * that draws in place of a graphics chip takes three times as long with it.
 */
export const edges: { smooth?: boolean } = {};

/** The one 3D renderer. It draws with the 2D renderer's own context, so the page has a single canvas. */
function open(pixi: PixiRenderer): WebGLRenderer {
  const { gl } = pixi;
  edges.smooth ??= pixi.resolution < 2 && !isDrawnByProcessor(gl);
  gl.pixelStorei(gl.UNPACK_FLIP_Y_WEBGL, false);
  gl.pixelStorei(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL, false);
  const renderer = new WebGLRenderer({ canvas: pixi.canvas as HTMLCanvasElement, context: gl });
  renderer.autoClear = false;
  renderer.setClearColor('#000000', 0);
  return renderer;
}

/**
 * Lets the chip make the shaders of these materials, which may take it longer than a frame: the first stage that opens does
 * so before it has anything to show. The materials are kept, and their shaders with them.
 */
export function prepareSpace(pixi: PixiRenderer, materials: () => Material[]): void {
  if (shared) return;
  inFrame(pixi, () => {
    shared = open(pixi);
    const scene = new Scene();
    for (const material of materials()) scene.add(new Mesh(new PlaneGeometry(), material));
    shared.compile(scene, new PerspectiveCamera());
  });
}

/** Draws a scene in the middle of a 2D frame. */
export function drawScene(pixi: PixiRenderer, scene: Scene, camera: Camera, box: Box): void {
  inFrame(pixi, (stencilReference) => {
    const { gl } = pixi;
    const renderer = shared!;
    const masked = gl.isEnabled(gl.STENCIL_TEST);
    renderer.resetState();
    if (masked) {
      gl.enable(gl.STENCIL_TEST);
      gl.stencilFunc(gl.EQUAL, stencilReference, 255);
      gl.stencilOp(gl.KEEP, gl.KEEP, gl.KEEP);
      renderer.state.buffers.stencil.setLocked(true);
    }
    renderer.setViewport(box.x, box.y, box.width, box.height);
    if (edges.smooth) {
      layer ??= new SmoothLayer();
      layer.draw(renderer, scene, camera, box);
    } else {
      renderer.clearDepth();
      renderer.render(scene, camera);
    }
    if (masked) gl.disable(gl.STENCIL_TEST);
  });
}

/** The 2D renderer gets the context back as it was, masks included. */
function inFrame(pixi: PixiRenderer, work: (stencilReference: number) => void): void {
  const { renderTarget, stencil } = pixi;
  const target = renderTarget.getBindState();
  const { stencilMode, stencilReference } = renderTarget.getGpuRenderTarget(renderTarget.renderTarget);
  work(stencilReference);
  pixi.resetState();
  renderTarget.bind(target);
  stencil.setStencilMode(stencilMode, stencilReference);
}

/** Called when a stage closes: what its frames were drawn on is big. Another stage that is open gets it anew. */
export function freeLayer(): void {
  layer?.free();
  layer = undefined;
}

/** What the 3D renderer holds at the moment; nothing when no stage is open. */
export function spaceMemory(): { geometries: number; textures: number; calls: number } {
  const { memory, render } = shared?.info ?? { memory: { geometries: 0, textures: 0 }, render: { calls: 0 } };
  return { geometries: memory.geometries, textures: memory.textures, calls: render.calls };
}
