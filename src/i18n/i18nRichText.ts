/*
 * Connects the shared key and parameter handling to rich texts, which the manager keeps in a list
 * of their own and updates after the labels.
 */
import { RichText } from '#engine/text/RichText';
import { i18nMgr } from './i18nMgr';
import { i18nText } from './i18nText';

/** Keeps a rich text in the current language. */
export class i18nRichText extends i18nText {
  static override readonly requires = [RichText];

  init(key: string, params: (string | number)[] = []): void {
    this.i18n_string = key;
    this.i18n_params = params;
    this._resetValue();
  }

  protected register(add: boolean): void {
    i18nMgr._addOrDelRichText(this, add);
  }
}
