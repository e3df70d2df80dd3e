import type { Label } from '../text/Label';
import type { TouchEvent } from '../touch/TouchEvent';
import { TouchReceiver } from '../touch/TouchReceiver';
import { type OpenInput, textInput } from './TextInput';

/**
 * A text that the player can edit. While the player types, an input field of the page lies over it. The node emits 'begin' when the field
 * opens, 'change' with the text, 'return' for the return key, and 'end' when the field closes. Code that sets the text emits nothing.
 */
export class EditBox extends TouchReceiver {
  password = false;
  /** Whether only digits are accepted. */
  digits = false;
  maxLength = Number.POSITIVE_INFINITY;
  /** The space between the box's edges and the text. */
  inset = 12;
  /** More space before the text, for a picture. */
  indent = 0;
  /**
   * Shows the text, or dots for a password. A label that wraps makes the box take several lines. The box places this label and the
   * placeholder's.
   */
  label: Label | null = null;
  /** Shown while the box is empty. */
  placeholderLabel: Label | null = null;

  private text = '';
  private hint: string | null = null;
  #finger: number | null = null;
  #input: OpenInput | null = null;

  get string(): string {
    return this.text;
  }
  set string(value: string) {
    this.text = this.accept(value);
    this.#input?.write(this.text);
    this.show();
  }

  get placeholder(): string {
    return this.placeholderLabel?.string ?? this.hint ?? '';
  }
  set placeholder(value: string) {
    this.hint = value;
    if (this.placeholderLabel) this.placeholderLabel.string = value;
  }

  override get cursor() {
    return 'text' as const;
  }

  override onLoad(): void {
    if (this.hint !== null) this.placeholder = this.hint;
  }

  override onEnable(): void {
    this.node.events.on('area', this.fit, this);
    this.fit();
    this.show();
  }

  override onDisable(): void {
    this.node.events.off('area', this.fit, this);
    this.#finger = null;
    this.leave();
  }

  override touchStart(event: TouchEvent): void {
    this.#finger ??= event.id;
  }

  override touchEnd(event: TouchEvent): void {
    if (event.id !== this.#finger) return;
    this.#finger = null;
    if (this.covers(event.x, event.y)) this.begin();
  }

  override touchCancel(event: TouchEvent): void {
    if (event.id === this.#finger) this.#finger = null;
  }

  private begin(): void {
    if (this.#input || !textInput) return;
    const { label, password, digits, maxLength, placeholder } = this;
    this.#input = textInput.open({
      node: label?.node ?? this.node,
      text: this.text,
      placeholder,
      password,
      digits,
      maxLength,
      fontSize: label?.fontSize ?? this.node.height / 2,
      lineHeight: label?.wrap ? label.lineHeight || label.fontSize : 0,
      color: label?.node.color ?? this.node.color,
      align: label?.align ?? 'left',
      type: (text) => this.type(text),
      submit: () => {
        this.node.events.emit('return');
        this.leave();
      },
      leave: () => this.leave(),
    });
    this.show();
    this.node.events.emit('begin');
  }

  private type(typed: string): void {
    const text = this.accept(typed);
    if (text !== typed) this.#input?.write(text);
    if (text === this.text) return;
    this.text = text;
    this.node.events.emit('change', text);
  }

  private leave(): void {
    const input = this.#input;
    if (!input) return;
    this.#input = null;
    input.close();
    this.show();
    this.node.events.emit('end');
  }

  private accept(text: string): string {
    const allowed = (this.digits ? text.replace(/\D/g, '') : text).slice(0, this.maxLength);
    // The limit may have cut a character such as an emoji, which has two UTF-16 units, in half: its first half is removed.
    return allowed.replace(/[\uD800-\uDBFF]$/, '');
  }

  private show(): void {
    const { label, placeholderLabel, text } = this;
    if (label) {
      label.string = this.password ? '•'.repeat([...text].length) : text;
      label.node.active = !this.#input;
    }
    if (placeholderLabel) placeholderLabel.node.active = !this.#input && text === '';
  }

  private fit(): void {
    const { node, inset, indent } = this;
    for (const label of [this.label, this.placeholderLabel]) {
      if (!label) continue;
      label.overflow = 'clamp';
      label.node.setAnchor(0.5);
      label.node.setSize(Math.max(0, node.width - inset * 2 - indent), node.height - (label.wrap ? inset * 2 : 0));
      label.node.setPosition((0.5 - node.anchorX) * node.width + indent / 2, (0.5 - node.anchorY) * node.height);
    }
  }
}
