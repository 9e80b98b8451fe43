import { Sprite } from '../../../engine/draw/Sprite';
import { Component } from '../../../engine/node/Component';
import { AppMain } from '../../AppMain';

/** Lets the node's sprite show one of several pictures, chosen by its number. */
export class CtrlSpr extends Component {
  /** Paths of the pictures. */
  pictures: string[] = [];
  private shown = 0;

  override onLoad(): void {
    this.show();
  }

  get index(): number {
    return this.shown;
  }

  set index(index: number) {
    this.shown = index;
    this.show();
  }

  private show(): void {
    const path = this.pictures[this.shown];
    if (path) AppMain.Invoke.Loader.loadSpriteFrame(path, this.getComponent(Sprite));
  }
}
