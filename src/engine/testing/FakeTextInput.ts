import { type OpenInput, type TextInput, type TypedField, useTextInput } from '../controls/TextInput';

/** Imitates a player who types, for tests. */
export class FakeTextInput implements TextInput {
  /** The field that is open, or null. */
  field: TypedField | null = null;
  /** The text in the input. */
  text = '';

  static install(): FakeTextInput {
    const made = new FakeTextInput();
    useTextInput(made);
    return made;
  }

  open(field: TypedField): OpenInput {
    this.field?.leave();
    this.field = field;
    this.text = field.text;
    return {
      write: (text) => {
        this.text = text;
      },
      close: () => {
        if (this.field === field) this.field = null;
      },
    };
  }

  type(text: string): void {
    this.text = text;
    this.field?.type(text);
  }
}
