import { RenderContainer, type WebGLRenderer } from 'pixi.js';
import type { Node } from '../../node/Node';
import type { Viewport3D } from '../../space/Viewport3D';
import type { Painter } from '../painters';
import type { Stage } from './Stage';

/** The place of a 3D stage between the 2D layers. What draws it is loaded when the first one opens. */
class StageWindow extends RenderContainer {
  private stage: Stage | undefined;
  private closed = false;

  constructor(viewport: Viewport3D) {
    super({ render: (renderer) => this.stage?.draw(renderer as WebGLRenderer, this) });
    import('./Stage').then(({ Stage }) => {
      if (this.closed) return;
      this.stage = new Stage(viewport);
      viewport.redraw();
    });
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
