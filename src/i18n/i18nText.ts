import { Component } from '#engine/Component';
import { TextDrawable } from '#engine/text/TextDrawable';
import { i18nMgr } from './i18nMgr';

/** Keeps the text on the same node in the current language. It has a key, and parameters for the text's placeholders. */
export abstract class i18nText extends Component {
  static override readonly single = true;

  protected i18n_string = '';
  protected i18n_params: (string | number)[] = [];
  private written = '';

  /** The key of the text. */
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
    // A script may have replaced the text already, for example by a number. Then it is kept.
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

  /** Adds this component to those that are updated when the language changes, or removes it. */
  protected abstract register(add: boolean): void;

  /** Returns the text to show. Subclasses can add to it. */
  protected compose(text: string): string {
    return text;
  }
}
