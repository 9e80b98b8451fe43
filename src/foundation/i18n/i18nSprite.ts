/*
 * Joins i18nMgr's set of live pictures on load and leaves it on destruction, so that a change of
 * language requests the same path again from the new language's folder.
 */
import { Sprite } from '../../engine/draw/Sprite';
import { Component } from '../../engine/node/Component';
import { i18nMgr, type Localised } from './i18nMgr';

/** Shows a picture of the player's language: `string` is its path below the language's folder. */
export class i18nSprite extends Component implements Localised {
  private path = '';

  override onLoad(): void {
    i18nMgr._addOrDelSprite(this, true);
    this._resetValue();
  }

  override onDestroy(): void {
    // The static set would otherwise hold this component and call it at every later change of
    // language.
    i18nMgr._addOrDelSprite(this, false);
  }

  get string(): string {
    return this.path;
  }

  set string(path: string) {
    this.path = path;
    this._resetValue();
  }

  _resetValue(): void {
    const sprite = this.node?.getComponent(Sprite);
    // Until `loaded` is true a path is only kept; an empty path requests nothing, so the sprite
    // stays as it was.
    if (this.loaded && this.path && sprite) i18nMgr._getSprite(this.path, sprite);
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    i18nSprite: i18nSprite;
  }
}
