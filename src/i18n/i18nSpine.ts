import { Skeleton } from '#engine/animation/Skeleton';
import { Component } from '#engine/Component';
import { i18nMgr, type LanguageCode } from './i18nMgr';

/** Shows the skin that is named after the current language, if the skeleton on the same node has one. */
export class i18nSpine extends Component {
  static override readonly requires = [Skeleton];
  static override readonly single = true;

  override start(): void {
    i18nMgr._addOrDelSpine(this, true);
    this._resetValue(i18nMgr.getLanguage());
  }

  override onDestroy(): void {
    i18nMgr._addOrDelSpine(this, false);
  }

  _resetValue(code: LanguageCode = i18nMgr.getLanguage()): void {
    const skeleton = this.node?.getComponent(Skeleton);
    if (skeleton?.data?.skins.has(code)) skeleton.setSkin(code);
  }
}
