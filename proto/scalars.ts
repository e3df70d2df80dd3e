import type { Reader, Wire, Writer } from './wire';

/** How one kind of single value is encoded. */
interface Scalar {
  /** The wire type, which is a part of the field's tag. */
  wire: Wire;
  /** Describes a fitting value, for the error about a value that doesn't fit. */
  wanted: string;
  fits(value: unknown): boolean;
  write(writer: Writer, value: never): void;
  read(reader: Reader): unknown;
}

const number: Scalar = {
  wire: 0,
  wanted: 'a whole number',
  fits: Number.isSafeInteger,
  write: (writer, value) => writer.whole(value),
  read: (reader) => reader.whole(),
};

const wideNumber: Scalar = {
  wire: 0,
  wanted: 'the digits of a 64-bit number',
  fits: (value) => typeof value === 'string' && /^-?\d{1,19}$/.test(value) && BigInt.asIntN(64, BigInt(value)) === BigInt(value),
  write: (writer, value) => writer.wide(value),
  read: (reader) => reader.wide(),
};

const fraction: Scalar = {
  wire: 1,
  wanted: 'a number',
  fits: (value) => typeof value === 'number',
  write: (writer, value) => writer.double(value),
  read(reader) {
    const value = reader.double();
    if (!Number.isFinite(value)) throw new RangeError('a fraction is not a finite number');
    return value;
  },
};

const flag: Scalar = {
  wire: 0,
  wanted: 'true or false',
  fits: (value) => typeof value === 'boolean',
  write: (writer, value) => writer.whole(value ? 1 : 0),
  read: (reader) => reader.flag(),
};

const text: Scalar = {
  wire: 2,
  wanted: 'a text',
  fits: (value) => typeof value === 'string',
  write: (writer, value) => writer.text(value),
  read: (reader) => reader.text(),
};

/** The kinds of single values, by their names in the compiled schema. */
export const scalars = { number, wideNumber, fraction, flag, text };

export type ScalarName = keyof typeof scalars;
