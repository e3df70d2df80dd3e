import type { Node } from '../Node';

/** A field that is being typed into. Lengths are in its node's units. */
export interface TypedField {
  /** Its area is where the letters stand. */
  readonly node: Node;
  readonly text: string;
  readonly placeholder: string;
  readonly password: boolean;
  /** A keyboard of digits will do. */
  readonly digits: boolean;
  readonly maxLength: number;
  readonly fontSize: number;
  /** From one line to the next, for texts of several; 0 for a single line. */
  readonly lineHeight: number;
  readonly color: number;
  readonly align: 'left' | 'center' | 'right';
  /** Takes the whole text after each change. */
  type(text: string): void;
  /** The return key was pressed. */
  submit(): void;
  /** The player has turned to something else. */
  leave(): void;
}

export interface OpenInput {
  /** Replaces the text without telling the field. */
  write(text: string): void;
  close(): void;
}

/** What the host types with: a real input of the page, or a test's. */
export interface TextInput {
  open(field: TypedField): OpenInput;
}

export let textInput: TextInput | null = null;

export function useTextInput(next: TextInput | null): void {
  textInput = next;
}
