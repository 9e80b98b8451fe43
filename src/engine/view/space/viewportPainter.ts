/*
 * Holds the place of a Viewport3D among the 2D layers and loads the stage's code when it is
 * needed. The window exists at once but draws nothing until the code has come. The first draw
 * after that builds the Stage, since only there is the GL context at hand. A failed load is tried
 * again after a pause, unless it ended in a Refusal.
 */
import { RenderContainer, type WebGLRenderer } from 'pixi.js';
import { bringCode, fetchCode } from '../../assets/code';
import { Refusal } from '../../assets/download';
import type { Node } from '../../node/Node';
import { Viewport3D } from '../../space/Viewport3D';
import { picturesAtOnce } from '../graphicsDevice';
import type { Painter } from '../painters/painters';
import type { Stage } from './Stage';

const loadStage = () => import('./Stage');
/** How long until what a lost network kept away is asked for again (ms). */
const pause = 3000;

Viewport3D.fetchCode = () => fetchCode(loadStage);

/** The place of a 3D stage between the 2D layers. What draws it is loaded when the first one opens. */
class StageWindow extends RenderContainer {
  private open: ((picturesAtOnce: number) => Stage) | undefined;
  private stage: Stage | undefined;
  private closed = false;

  constructor(private readonly viewport: Viewport3D) {
    super({ render: (renderer) => this.draw(renderer as WebGLRenderer) });
    // Stays true until a Stage draws and finds nothing left to wait for.
    viewport.isWaiting = true;
    this.bringStage();
  }

  private bringStage(): void {
    if (this.closed) return;
    bringCode(loadStage).then(
      ({ Stage }) => {
        // The window may have closed while the code was on its way.
        if (this.closed) return;
        this.open = (picturesAtOnce) => new Stage(this.viewport, picturesAtOnce);
        this.viewport.redraw();
      },
      (error: unknown) => error instanceof Refusal || setTimeout(() => this.bringStage(), pause),
    );
  }

  private draw(renderer: WebGLRenderer): void {
    this.stage ??= this.open?.(picturesAtOnce(renderer.gl));
    this.stage?.draw(renderer, this);
  }

  close(): void {
    this.closed = true;
    this.stage?.free();
  }
}

export const viewportPainter: Painter = {
  showsChildren: true,

  create(_node: Node, viewport: Viewport3D): StageWindow {
    return new StageWindow(viewport);
  },

  // Nothing to carry over: the stage reads the viewport afresh in each draw.
  update(): boolean {
    return true;
  },

  free(window: StageWindow): void {
    window.close();
  },
};
