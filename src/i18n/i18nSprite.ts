import { Component } from '#engine/Component';
import { Sprite } from '#engine/draw/Sprite';
import { i18nMgr } from './i18nMgr';

/** Shows the current language's version of a picture in the sprite on the same node. */
export class i18nSprite extends Component {
  static override readonly requires = [Sprite];
  static override readonly single = true;

  private i18n_string = '';

  /** The picture's name in the folder of each language. */
  get string(): string {
    return this.i18n_string;
  }
  set string(name: string) {
    this.i18n_string = name;
    this._resetValue();
  }

  override start(): void {
    i18nMgr._addOrDelSprite(this, true);
    this._resetValue();
  }

  override onDestroy(): void {
    i18nMgr._addOrDelSprite(this, false);
  }

  /** If the language doesn't have the picture, the sprite keeps the one that it shows. */
  _resetValue(): void {
    const name = this.i18n_string;
    const path = i18nMgr.getSpritePath(name);
    i18nMgr._getSprite(name, (frame) => {
      const sprite = this.isValid ? this.getComponent(Sprite) : null;
      // The name or the language may have changed while the picture was loaded.
      if (frame && sprite && path === i18nMgr.getSpritePath(this.i18n_string)) sprite.frame = frame;
    });
  }
}
