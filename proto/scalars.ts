import type { Reader, Writer } from 'protobufjs/minimal.js';

/** How one kind of single value travels. */
interface Scalar {
  /** The wire type that stands in the field's tag. */
  wire: 0 | 1 | 2;
  /** What is wanted, for the message about a value that doesn't fit. */
  wanted: string;
  fits(value: unknown): boolean;
  write(writer: Writer, value: never): void;
  read(reader: Reader): unknown;
}

const number: Scalar = {
  wire: 0,
  wanted: 'a whole number',
  fits: Number.isSafeInteger,
  write: (writer, value) => writer.int64(value),
  read(reader) {
    const read = reader.int64() as unknown as number | { toNumber(): number };
    const value = typeof read === 'number' ? read : read.toNumber();
    if (!Number.isSafeInteger(value)) throw new RangeError('a number too large to be exact');
    return value;
  },
};

const wideNumber: Scalar = {
  wire: 0,
  wanted: 'the digits of a 64-bit number',
  fits: (value) => typeof value === 'string' && /^-?\d{1,19}$/.test(value) && BigInt.asIntN(64, BigInt(value)) === BigInt(value),
  write: (writer, value) => writer.int64(value),
  read: (reader) => String(reader.int64()),
};

const fraction: Scalar = {
  wire: 1,
  wanted: 'a number',
  fits: (value) => typeof value === 'number',
  write: (writer, value) => writer.double(value),
  read(reader) {
    const value = reader.double();
    if (!Number.isFinite(value)) throw new RangeError('a fraction that is no number');
    return value;
  },
};

const flag: Scalar = {
  wire: 0,
  wanted: 'true or false',
  fits: (value) => typeof value === 'boolean',
  write: (writer, value) => writer.bool(value),
  read: (reader) => reader.bool(),
};

const text: Scalar = {
  wire: 2,
  wanted: 'a text',
  fits: (value) => typeof value === 'string',
  write: (writer, value) => writer.string(value),
  read: (reader) => reader.string(),
};

/** The kinds of single values, by the names that the compiled schema gives them. */
export const scalars = { number, wideNumber, fraction, flag, text };

export type ScalarName = keyof typeof scalars;
