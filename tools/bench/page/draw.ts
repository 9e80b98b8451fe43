import { game } from '../../../src/engine/Game';
import { View } from '../../../src/engine/view/View';

/** So small a picture costs the software renderer little: what remains is the work of the client. */
export const small = { width: 160, height: 90 };

/** The engine's view without its clock: the benchmark says when a frame passes. */
export async function openView({ width, height } = small): Promise<View> {
  const host = document.getElementById('game')!;
  Object.assign(host.style, { width: `${width}px`, height: `${height}px` });
  const view = new View(game, host);
  await view.start();
  return view;
}

export const passFrame = (view: View) => view.pass(1 / 60);

/** Waits until everything is drawn. */
export function finish(gl: WebGL2RenderingContext): void {
  gl.readPixels(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, new Uint8Array(4));
}
