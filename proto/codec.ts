import { type AnswerOf, numbered } from './answers';
import { writeFrame } from './frame';
import { type BodyName, type Draft, type MessageName, messages, type RequestOf, type ResponseOf } from './messages';
import { type ScalarName, scalars } from './scalars';
import { Reader, type Wire, Writer } from './wire';

/** A field, as the build writes it: its name, its number, the kind of its value (a scalar's or a body's name), and 1 if it is a list. */
export type FieldRow = readonly [name: string, id: number, kind: string, list?: 1];

/** The fields of every body, by the name of the body. */
export type Schema = Readonly<Record<string, readonly FieldRow[]>>;

type Fields = Record<string, unknown>;

/** The fields of a body, prepared for reading. */
interface Layout {
  readonly byId: ReadonlyMap<number, FieldRow>;
  readonly lists: readonly string[];
}

/**
 * Writes and reads messages by their names, for client and server. Reading returns a plain object: a field that wasn't sent is missing, and
 * a list that wasn't sent is empty.
 */
export class Codec {
  private readonly layouts = new Map<string, Layout>();

  constructor(private readonly schema: Schema) {}

  /** Loads the client's codec. Its schema is a file of its own, so that it can load while the first screen is shown. */
  static async load(): Promise<Codec> {
    return new Codec((await import('#cache/proto/schema')).default);
  }

  /** Returns a frame that a client can send. */
  writeRequest<Name extends MessageName>(name: Name, body?: Draft<RequestOf<Name>>): Uint8Array<ArrayBuffer> {
    return this.write(name, messages[name][2], body);
  }

  /** Returns a frame that the server can send. */
  writeResponse<Name extends MessageName>(name: Name, body?: AnswerOf<Name> | Draft<ResponseOf<Name>>): Uint8Array<ArrayBuffer> {
    return this.write(name, messages[name][3], numbered(name, body));
  }

  /** Reads the body of a frame that a client has sent. */
  readRequest<Name extends MessageName>(name: Name, bytes: Uint8Array): RequestOf<Name> {
    return this.read(messages[name][2], bytes);
  }

  /** Reads the body of a frame that the server has sent. */
  readResponse<Name extends MessageName>(name: Name, bytes: Uint8Array): ResponseOf<Name> {
    return this.read(messages[name][3], bytes);
  }

  private write(name: MessageName, type: BodyName | undefined, body: object = {}): Uint8Array<ArrayBuffer> {
    const writer = new Writer();
    if (type) this.writeBody(writer, type, body as Fields);
    return writeFrame(messages[name][0], messages[name][1], writer.finish());
  }

  private writeBody(writer: Writer, type: string, body: Fields): void {
    for (const [name, id, kind, list] of this.fieldsOf(type)) {
      const value = body[name];
      if (value === undefined || value === null) continue;
      const place = `${type}.${name}`;
      if (list && !Array.isArray(value)) throw new TypeError(`${place} needs a list`);
      for (const one of list ? (value as unknown[]) : [value]) this.writeValue(writer, id, kind, one, place);
    }
  }

  private writeValue(writer: Writer, id: number, kind: string, value: unknown, place: string): void {
    const scalar = scalars[kind as ScalarName];
    const fits = scalar ? scalar.fits(value) : typeof value === 'object' && value !== null;
    // The error must not contain the value. It may be a password, and errors are logged.
    if (!fits) throw new TypeError(`${place} needs ${scalar?.wanted ?? `a ${kind}`}`);
    writer.tag(id, wireOf(kind));
    if (scalar) scalar.write(writer, value as never);
    else writer.measured(() => this.writeBody(writer, kind, value as Fields));
  }

  private read<Body>(type: BodyName | undefined, bytes: Uint8Array): Body {
    return (type ? this.readBody(new Reader(bytes), type) : {}) as Body;
  }

  private readBody(reader: Reader, type: string): Fields {
    const body: Fields = {};
    const { byId, lists } = this.layoutOf(type);
    for (const name of lists) body[name] = [];
    while (!reader.isOver) {
      const tag = reader.tag();
      const wire = tag & 7;
      const field = byId.get(tag >>> 3);
      if (!field) {
        reader.skip(wire);
        continue;
      }
      const [name, , kind, list] = field;
      if (wire === wireOf(kind)) {
        const value = this.readValue(reader, kind);
        if (list) (body[name] as unknown[]).push(value);
        else body[name] = value;
      } else if (list && wire === 2) {
        // A list of numbers may be packed into a single value.
        const packed = new Reader(reader.part());
        while (!packed.isOver) (body[name] as unknown[]).push(this.readValue(packed, kind));
      } else {
        reader.skip(wire);
      }
    }
    return body;
  }

  private readValue(reader: Reader, kind: string): unknown {
    const scalar = scalars[kind as ScalarName];
    return scalar ? scalar.read(reader) : this.readBody(new Reader(reader.part()), kind);
  }

  private layoutOf(type: string): Layout {
    let layout = this.layouts.get(type);
    if (!layout) {
      const fields = this.fieldsOf(type);
      layout = { byId: new Map(fields.map((field) => [field[1], field])), lists: fields.flatMap(([name, , , list]) => (list ? name : [])) };
      this.layouts.set(type, layout);
    }
    return layout;
  }

  private fieldsOf(type: string): readonly FieldRow[] {
    const fields = this.schema[type];
    if (!fields) throw new Error(`the schema has no body ${type}`);
    return fields;
  }
}

/** Bodies are encoded like texts: their length comes first. */
function wireOf(kind: string): Wire {
  return scalars[kind as ScalarName]?.wire ?? 2;
}
