/*
 * Puts a prefix and a suffix around the translated text of a label. Each setter composes the whole
 * text again through the base class, which also does so when the manager announces a new language.
 */
import { Label } from '#engine/text/Label';
import { i18nMgr } from './i18nMgr';
import { i18nText } from './i18nText';

/** Keeps a label in the current language. It shows a prefix, the text of a key, and a suffix. */
export class i18nLabel extends i18nText {
  static override readonly requires = [Label];

  private first_string = '';
  private extra_string = '';

  get firstString(): string {
    return this.first_string;
  }
  set firstString(prefix: string) {
    this.first_string = prefix;
    this._resetValue();
  }

  get extra(): string {
    return this.extra_string;
  }
  set extra(suffix: string) {
    this.extra_string = suffix;
    this._resetValue();
  }

  /**
   * Writes the fields directly, so the label is composed only once. Leaving out the suffix clears
   * an earlier one; the prefix stays.
   */
  init(key: string, params: (string | number)[] = [], extra = ''): void {
    this.i18n_string = key;
    this.i18n_params = params;
    this.extra_string = extra;
    this._resetValue();
  }

  protected register(add: boolean): void {
    i18nMgr._addOrDelLabel(this, add);
  }

  protected override compose(text: string): string {
    return this.first_string + text + this.extra_string;
  }
}
