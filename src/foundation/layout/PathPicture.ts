import { Sprite } from '../../engine/draw/Sprite';
import { Component } from '../../engine/node/Component';
import { AppMain } from '../AppMain';

/** Loads the picture of a layout's sprite when the layout first shows. */
export class PathPicture extends Component {
  path = '';

  override onLoad(): void {
    const sprite = this.getComponent(Sprite);
    if (sprite && !sprite.spriteFrame) AppMain.Invoke.Loader.loadSpriteFrame(this.path, sprite);
  }
}
