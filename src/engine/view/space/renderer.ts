import type { WebGLRenderer as PixiRenderer } from 'pixi.js';
import { type Camera, type Material, type Mesh, PerspectiveCamera, Scene, type Texture, WebGLRenderer } from 'three';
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

/** What the library's types leave out. */
interface Program {
  isReady(): boolean;
  getUniforms(): unknown;
}

/** What the chip makes shaders for; the materials are kept, and their shaders with them. */
let unready: Material[] = [];

/**
 * Has the chip make the shaders for things like these, which takes it longer than a frame: whoever used one before it is ready
 * would hold everything up. True when all are.
 */
export function prepareSpace(pixi: PixiRenderer, samples: () => Mesh[]): boolean {
  if (!shared) {
    inFrame(pixi, () => {
      shared = open(pixi);
      unready = [...shared.compile(new Scene().add(...samples()), new PerspectiveCamera())];
    });
    return false;
  }
  const [material] = unready;
  if (!material) return true;
  const { currentProgram } = shared.properties.get(material) as { currentProgram: Program };
  // The first look into a shader takes a moment, too: one a frame.
  if (currentProgram.isReady()) {
    currentProgram.getUniforms();
    unready.shift();
  }
  return unready.length === 0;
}

/** A picture that is handed over when it is first drawn holds up that frame. */
export function handToChip(pixi: PixiRenderer, picture: Texture): void {
  inFrame(pixi, () => {
    shared!.resetState();
    shared!.initTexture(picture);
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
