import { RenderContainer, type WebGLRenderer } from 'pixi.js';
import { fetchCode } from '../../assets/code';
import type { Node } from '../../node/Node';
import { Viewport3D } from '../../space/Viewport3D';
import { picturesAtOnce } from '../graphicsDevice';
import type { Painter } from '../painters/painters';
import type { Stage } from './Stage';

const loadStage = () => import('./Stage');

Viewport3D.fetchCode = () => fetchCode(loadStage);

/** The place of a 3D stage between the 2D layers. What draws it is loaded when the first one opens. */
class StageWindow extends RenderContainer {
  private open: ((picturesAtOnce: number) => Stage) | undefined;
  private stage: Stage | undefined;
  private closed = false;

  constructor(viewport: Viewport3D) {
    super({ render: (renderer) => this.draw(renderer as WebGLRenderer) });
    viewport.isWaiting = true;
    loadStage().then(({ Stage }) => {
      if (this.closed) return;
      this.open = (picturesAtOnce) => new Stage(viewport, picturesAtOnce);
      viewport.redraw();
    });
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

  update(): boolean {
    return true;
  },

  free(window: StageWindow): void {
    window.close();
  },
};
