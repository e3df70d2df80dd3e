// The encoding of Protocol Buffers, as far as the game's messages need it. 64-bit numbers are handled as two halves.

const half = 2 ** 32;
const encoder = new TextEncoder();
const decoder = new TextDecoder('utf-8', { ignoreBOM: true });
/** Up to this number of bytes, a text is decoded faster without the `TextDecoder`. */
const short = 32;

/** How a value is encoded: 0 as a varint, 1 in eight bytes, 2 with its length first. Values of four bytes are only skipped. */
export type Wire = 0 | 1 | 2;

export class Writer {
  private bytes = new Uint8Array(64);
  private length = 0;

  finish(): Uint8Array<ArrayBuffer> {
    return this.bytes.subarray(0, this.length);
  }

  tag(id: number, wire: Wire): void {
    this.varint((id << 3) | wire, 0);
  }

  /** Writes a safe integer. */
  whole(value: number): void {
    this.varint(value >>> 0, Math.floor(value / half) >>> 0);
  }

  /** Writes a 64-bit number, which is given as a text of digits. */
  wide(digits: string): void {
    const value = BigInt.asUintN(64, BigInt(digits));
    this.varint(Number(value & 0xffffffffn), Number(value >> 32n));
  }

  double(value: number): void {
    this.reserve(8);
    new DataView(this.bytes.buffer).setFloat64(this.length, value, true);
    this.length += 8;
  }

  text(value: string): void {
    this.measured(() => {
      this.reserve(3 * value.length);
      this.length += encoder.encodeInto(value, this.bytes.subarray(this.length)).written;
    });
  }

  /** Calls `write`, and puts the length of what it writes in front of it. */
  measured(write: () => void): void {
    const start = this.length;
    write();
    const size = this.length - start;
    this.varint(size, 0);
    const head = this.length - start - size;
    const measure = this.bytes.slice(this.length - head, this.length);
    this.bytes.copyWithin(start + head, start, start + size);
    this.bytes.set(measure, start);
  }

  private varint(low: number, high: number): void {
    this.reserve(10);
    let [rest, more] = [low >>> 0, high];
    while (more > 0 || rest > 127) {
      this.bytes[this.length++] = (rest & 127) | 128;
      rest = ((rest >>> 7) | (more << 25)) >>> 0;
      more >>>= 7;
    }
    this.bytes[this.length++] = rest;
  }

  private reserve(count: number): void {
    if (this.length + count <= this.bytes.length) return;
    const larger = new Uint8Array(Math.max(2 * this.bytes.length, this.length + count));
    larger.set(this.bytes);
    this.bytes = larger;
  }
}

/** Reads values one after another. Throws a `RangeError` if the bytes end too early or make no sense. */
export class Reader {
  private at = 0;
  /** The upper half of the latest varint. */
  private high = 0;

  constructor(private readonly bytes: Uint8Array) {}

  get isOver(): boolean {
    return this.at >= this.bytes.length;
  }

  /** Reads a field's tag: the field's number and, in the lowest three bits, how its value is encoded. */
  tag(): number {
    return this.varint();
  }

  whole(): number {
    const low = this.varint();
    const value = (this.high | 0) * half + low;
    if (!Number.isSafeInteger(value)) throw new RangeError('a number is too large to be exact');
    return value;
  }

  wide(): string {
    const low = BigInt(this.varint());
    return String(BigInt.asIntN(64, (BigInt(this.high) << 32n) | low));
  }

  flag(): boolean {
    return this.varint() > 0 || this.high > 0;
  }

  double(): number {
    const { buffer, byteOffset } = this.bytes;
    return new DataView(buffer, byteOffset + this.pass(8), 8).getFloat64(0, true);
  }

  text(): string {
    const bytes = this.part();
    if (bytes.length > short) return decoder.decode(bytes);
    let text = '';
    for (const byte of bytes) {
      if (byte > 127) return decoder.decode(bytes);
      text += String.fromCharCode(byte);
    }
    return text;
  }

  /** Reads a value that has its length in front of it. */
  part(): Uint8Array {
    const size = this.varint();
    const start = this.pass(size);
    return this.bytes.subarray(start, start + size);
  }

  skip(wire: number): void {
    if (wire === 0) this.varint();
    else if (wire === 1) this.pass(8);
    else if (wire === 2) this.part();
    else if (wire === 5) this.pass(4);
    else throw new RangeError(`a value has the unknown wire type ${wire}`);
  }

  /** Reads a varint and returns its lower half. */
  private varint(): number {
    let low = 0;
    this.high = 0;
    for (let shift = 0; shift < 70; shift += 7) {
      const byte = this.bytes[this.pass(1)] as number;
      const bits = byte & 127;
      if (shift < 32) low |= bits << shift;
      if (shift > 28) this.high |= bits << (shift - 32);
      else if (shift === 28) this.high = bits >>> 4;
      if (byte < 128) {
        this.high >>>= 0;
        return low >>> 0;
      }
    }
    throw new RangeError('a number has no end');
  }

  /** Moves on by a number of bytes, and returns where they begin. */
  private pass(count: number): number {
    const start = this.at;
    if (start + count > this.bytes.length) throw new RangeError('the bytes end too early');
    this.at += count;
    return start;
  }
}
