/** A message as it is sent: a header of four little-endian 16-bit numbers (magic, length, main command, sub-command), and the body. */
export interface Frame {
  main: number;
  sub: number;
  body: Uint8Array;
}

const MAGIC = 25209;
const HEADER = 8;
const LONGEST = 0xffff;

export function writeFrame(main: number, sub: number, body: Uint8Array): Uint8Array<ArrayBuffer> {
  const length = HEADER + body.length;
  if (length > LONGEST) throw new RangeError(`message ${main}_${sub} is too long for a frame: ${length} bytes`);
  const frame = new Uint8Array(length);
  const header = new DataView(frame.buffer);
  [MAGIC, length, main, sub].forEach((value, place) => {
    header.setUint16(place * 2, value, true);
  });
  frame.set(body, HEADER);
  return frame;
}

/**
 * Splits a packet into its frames, which follow one another. Their magic isn't checked. If a frame is broken, the rest of the packet can't
 * be read, because nobody knows where the next frame begins: `fault` then says what is wrong.
 */
export function readFrames(packet: Uint8Array): { frames: Frame[]; fault?: string } {
  const view = new DataView(packet.buffer, packet.byteOffset, packet.byteLength);
  const frames: Frame[] = [];
  for (let at = 0; at < packet.length; ) {
    const left = packet.length - at;
    if (left < HEADER) return { frames, fault: `${left} bytes are no frame` };
    const length = view.getUint16(at + 2, true);
    if (length < HEADER || length > left) return { frames, fault: `a frame of ${length} bytes where ${left} are left` };
    frames.push({
      main: view.getUint16(at + 4, true),
      sub: view.getUint16(at + 6, true),
      body: packet.subarray(at + HEADER, at + length),
    });
    at += length;
  }
  return { frames };
}
