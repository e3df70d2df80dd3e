import { Component } from '#engine/Component';
import { Sprite } from '#engine/draw/Sprite';
import { i18nMgr } from './i18nMgr';

/** Holds the sprite beside it to the current language's picture of a name. */
export class i18nSprite extends Component {
  static override readonly requires = [Sprite];
  static override readonly single = true;

  private i18n_string = '';

  /** The picture's name in the languages' folders. */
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

  /** A language without the picture leaves the one shown. */
  _resetValue(): void {
    const name = this.i18n_string;
    const path = i18nMgr.getSpritePath(name);
    i18nMgr._getSprite(name, (frame) => {
      const sprite = this.isValid ? this.getComponent(Sprite) : null;
      // A picture that arrives after the next switch is out of date.
      if (frame && sprite && path === i18nMgr.getSpritePath(this.i18n_string)) sprite.frame = frame;
    });
  }
}
