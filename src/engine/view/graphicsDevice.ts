import { Ticker, type WebGLRenderer } from 'pixi.js';

/** Asked once: the answer comes when everything is drawn that was ordered before. */
const processors = new WeakMap<WebGL2RenderingContext, boolean>();

/** True where no graphics chip draws: every pixel costs there. */
export function isDrawnByProcessor(gl: WebGL2RenderingContext): boolean {
  let known = processors.get(gl);
  if (known === undefined) {
    const info = gl.getExtension('WEBGL_debug_renderer_info');
    const name: string = gl.getParameter(info ? info.UNMASKED_RENDERER_WEBGL : gl.RENDERER);
    known = /swiftshader|llvmpipe|softpipe|software|basic render/i.test(name);
    processors.set(gl, known);
  }
  return known;
}

/**
 * Into how many pictures one draw in space looks. Every chip can do 16, but browsers that hide what chip it is admit to less; a
 * processor is faster with a draw for each.
 */
export const picturesAtOnce = (gl: WebGL2RenderingContext): number =>
  isDrawnByProcessor(gl) ? 1 : Math.min(16, gl.getParameter(gl.MAX_TEXTURE_IMAGE_UNITS));

/** Opens the 2D library's renderer on a canvas of its own. */
export async function openRenderer(renderer: WebGLRenderer): Promise<void> {
  await renderer.init({
    antialias: false,
    autoDensity: true,
    backgroundColor: '#0b121b',
    // Its own touch events, accessibility layer and filters: nothing here uses them, and they are big.
    skipExtensionImports: true,
  });
  // Its housekeeping runs with the game's frames, not with a clock of its own.
  Ticker.system.autoStart = false;
  Ticker.system.stop();
  limitTextures(renderer);
}

/** A processor looks each pixel up in as many textures as a draw may use; there, more draws cost less. */
export function limitTextures({ gl, limits }: WebGLRenderer): void {
  if (isDrawnByProcessor(gl)) limits.maxBatchableTextures = 4;
}
