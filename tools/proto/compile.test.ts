/*
 * Gives compile small .proto texts and checks the TypeScript text that comes out and the message
 * of each refusal.
 */
import { describe, expect, it } from 'vitest';
import { compile } from './compile';

describe('compile', () => {
  it('makes types that keep the comments of the .proto files', () => {
    const { types } = compile({
      'a.proto':
        'syntax = "proto3";\n// A\n// prize.\nmessage Prize { repeated Item Items = 1; optional int64 Key = 2 [jstype = JS_STRING]; // its key\n }',
      'b.proto': 'syntax = "proto3"; message Item { optional bool Rare = 1; }',
    });
    // Prize uses Item before the file that describes Item, which works because fields are checked
    // only after all files are parsed. JS_STRING turns the int64 Key into a string, and a repeated
    // field has no question mark, as it is a list in any case.
    expect(types).toContain(
      '/** A prize. */\nexport interface Prize {\n  Items: Item[];\n  /** its key */\n  Key?: string;\n}\n\nexport interface Item {\n  Rare?: boolean;\n}\n',
    );
    expect(types).toContain('export interface Bodies {\n  Prize: Prize;\n  Item: Item;\n}');
  });

  it.each([
    ['message A { optional int32 X = 1; }', 'A.X has the type int32; only int64, double, bool, string and messages are supported'],
    ['message A { int64 X = 1; }', 'A.X must be optional, because otherwise a 0 is not sent'],
    ['message A { oneof x { int64 X = 1; } }', 'A.X is part of a map or a oneof'],
    ['message A { map<string, int64> X = 1; }', 'A.X is part of a map or a oneof'],
    ['message A { message B {} }', 'A is not a plain message'],
    ['message Item {}', 'Item is already described in first.proto'],
    ['message A { optional int64 X = 1; optional int64 Y = 1; }', 'duplicate id 1'],
  ])('refuses %s', (source, complaint) => {
    // The first file is valid by itself, so the expected prefix also proves that a complaint names
    // the right file.
    const sources = { 'first.proto': 'syntax = "proto3"; message Item {}', 'second.proto': `syntax = "proto3"; ${source}` };
    expect(() => compile(sources)).toThrow(`second.proto: ${complaint}`);
  });
});
