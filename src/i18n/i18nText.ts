import { Component } from '#engine/Component';
import { TextDrawable } from '#engine/text/TextDrawable';
import { i18nMgr } from './i18nMgr';

/** Holds the text beside it to the current language, by a key and what fills its placeholders. */
export abstract class i18nText extends Component {
  static override readonly single = true;

  protected i18n_string = '';
  protected i18n_params: (string | number)[] = [];
  private written = '';

  /** The text key. */
  get string(): string {
    return this.i18n_string;
  }
  set string(key: string) {
    this.i18n_string = key;
    this._resetValue();
  }

  get params(): (string | number)[] {
    return this.i18n_params;
  }
  set params(params: (string | number)[]) {
    this.i18n_params = params;
    this._resetValue();
  }

  override start(): void {
    this.register(true);
    // A script may have written something else already, like a number in the key's place.
    if (this.node.getComponent(TextDrawable)?.string === this.written) this._resetValue();
  }

  override onDestroy(): void {
    this.register(false);
  }

  _resetValue(): void {
    const drawable = this.node?.getComponent(TextDrawable);
    if (!drawable) return;
    drawable.string = this.compose(i18nMgr._getLabel(this.i18n_string, this.i18n_params));
    this.written = drawable.string;
  }

  /** Joins or leaves those that follow the language. */
  protected abstract register(add: boolean): void;

  /** What is shown of the key's text. */
  protected compose(text: string): string {
    return text;
  }
}
