import protobuf, { type Field, type Type } from 'protobufjs';
import type { FieldRow } from '#proto/codec';
import type { ScalarName } from '#proto/scalars';

/**
 * For each type in the `.proto` files, its name in the codec and its type in TypeScript. All whole numbers have 64 bits, because sums of
 * gold exceed 2³¹. Small numbers still take few bytes.
 */
const scalarTypes: Record<string, [kind: ScalarName, type: string]> = {
  int64: ['number', 'number'],
  double: ['fraction', 'number'],
  bool: ['flag', 'boolean'],
  string: ['text', 'string'],
};

/** Messages without fields extend this interface, because TypeScript would accept any object for an empty one. */
const empty = `declare const none: unique symbol;
export interface Empty {
  readonly [none]?: never;
}

`;

/** Makes the schema and the TypeScript types of all message bodies from the texts of the `.proto` files. */
export function compile(sources: Record<string, string>): { schema: Record<string, FieldRow[]>; types: string } {
  const bodies = new Map<string, { file: string; body: Type }>();
  for (const [file, text] of Object.entries(sources)) {
    for (const body of parse(file, text)) {
      const other = bodies.get(body.name);
      if (other) throw new Error(`${file}: ${body.name} is already described in ${other.file}`);
      bodies.set(body.name, { file, body });
    }
  }
  const schema: Record<string, FieldRow[]> = {};
  let types = empty;
  for (const [name, { file, body }] of bodies) {
    const fields = body.fieldsArray.map((field) => {
      const fault = faultOf(field, bodies);
      if (fault) throw new Error(`${file}: ${name}.${field.name} ${fault}`);
      return compileField(field);
    });
    schema[name] = fields.map(({ row }) => row);
    const heading = `${comment(body)}export interface ${name}`;
    types += fields.length > 0 ? `${heading} {\n${fields.map(({ member }) => member).join('')}}\n\n` : `${heading} extends Empty {}\n\n`;
  }
  types += `export interface Bodies {\n${[...bodies.keys()].map((name) => `  ${name}: ${name};\n`).join('')}}\n`;
  return { schema, types };
}

function parse(file: string, text: string): Type[] {
  if (!text.includes('syntax = "proto3";')) throw new Error(`${file}: the line syntax = "proto3"; is missing`);
  const root = new protobuf.Root();
  try {
    protobuf.parse(text, root, { keepCase: true, alternateCommentMode: true, preferTrailingComment: true });
  } catch (fault) {
    throw new Error(`${file}: ${(fault as Error).message}`);
  }
  return root.nestedArray.map((item) => {
    if (item instanceof protobuf.Type && item.nestedArray.length === 0) return item;
    throw new Error(`${file}: ${item.name} is not a plain message`);
  });
}

function faultOf(field: Field, bodies: ReadonlyMap<string, unknown>): string | undefined {
  const isBody = bodies.has(field.type);
  if (!isBody && !scalarTypes[field.type]) {
    return `has the type ${field.type}; only ${Object.keys(scalarTypes).join(', ')} and messages are supported`;
  }
  if (field.map || (field.partOf && !field.partOf.isProto3Optional)) return "is part of a map or a oneof, which the codec doesn't support";
  if (!isBody && !field.repeated && !field.partOf) return 'must be optional, because otherwise a 0 is not sent';
  return undefined;
}

function compileField(field: Field): { row: FieldRow; member: string } {
  // `jstype` is the standard option for numbers that need all 64 bits. Plain numbers are exact up to 2⁵³.
  const wide = field.options?.jstype === 'JS_STRING';
  const [kind, type] = wide ? ['wideNumber', 'string'] : (scalarTypes[field.type] ?? [field.type, field.type]);
  return {
    row: field.repeated ? [field.name, field.id, kind, 1] : [field.name, field.id, kind],
    member: `${comment(field, '  ')}  ${field.name}${field.repeated ? `: ${type}[]` : `?: ${type}`};\n`,
  };
}

function comment(item: { comment: string | null }, indent = ''): string {
  return item.comment ? `${indent}/** ${item.comment.replaceAll('*/', '* /').replaceAll('\n', ' ')} */\n` : '';
}
