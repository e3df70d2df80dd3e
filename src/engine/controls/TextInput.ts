import type { Node } from '../Node';

/** A text field that the player types into. Lengths are in its node's units. */
export interface TypedField {
  /** The letters stand in this node's area. */
  readonly node: Node;
  readonly text: string;
  readonly placeholder: string;
  readonly password: boolean;
  /** Whether only digits are needed, so that phones may show a number pad. */
  readonly digits: boolean;
  readonly maxLength: number;
  readonly fontSize: number;
  /** The distance from one line to the next if the text may have several; 0 for a single line. */
  readonly lineHeight: number;
  readonly color: number;
  readonly align: 'left' | 'center' | 'right';
  /** Called with the whole text after each change. */
  type(text: string): void;
  /** Called when the return key was pressed. */
  submit(): void;
  /** Called when the player has turned to something else. */
  leave(): void;
}

export interface OpenInput {
  /** Replaces the text without calling the field's `type`. */
  write(text: string): void;
  close(): void;
}

/** Opens a field for typing: an input element of the page, or one that a test imitates. */
export interface TextInput {
  open(field: TypedField): OpenInput;
}

export let textInput: TextInput | null = null;

export function useTextInput(next: TextInput | null): void {
  textInput = next;
}
