import { Sprite } from '../../../engine/draw/Sprite';
import { Component } from '../../../engine/node/Component';
import { Node } from '../../../engine/node/Node';
import { AppMain } from '../../AppMain';

/** One dot a page, the current page's lit. The node's layout lines them up. */
export class TVRPageViewIndicator extends Component {
  litPicture = 'mainScene/img/basePrefab/img_dian1';
  dimPicture = 'mainScene/img/basePrefab/img_dian0';
  dotSize = 12;

  private page = 0;

  /** New dots for so many pages; the first page is the current one. */
  setPages(count: number): void {
    this.node.destroyAllChildren();
    this.page = 0;
    for (let i = 0; i < count; i++) {
      const dot = new Node(`dot${i}`);
      dot.setSize(this.dotSize, this.dotSize);
      this.node.addChild(dot);
      dot.addComponent(Sprite);
      this.light(i, i === 0);
    }
  }

  get current(): number {
    return this.page;
  }

  set current(page: number) {
    if (page === this.page) return;
    this.light(this.page, false);
    this.page = page;
    this.light(page, true);
  }

  private light(page: number, on: boolean): void {
    const dot = this.node.children[page]?.getComponent(Sprite);
    AppMain.Invoke.Loader.loadSpriteFrame(on ? this.litPicture : this.dimPicture, dot);
  }
}

declare module '../../../engine/node/Component' {
  interface ComponentNames {
    TVRPageViewIndicator: TVRPageViewIndicator;
  }
}
