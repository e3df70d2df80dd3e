/*
 * Checks the codec mainly by writing a message and reading it back. The first group uses the
 * schema that the build makes from the real messages. The second compiles a tiny schema and
 * compares the bytes with those of protobufjs, so that an error made alike in writing and reading
 * can't hide. Writing returns a whole frame but reading takes only a body, hence `bodyOf` between
 * them.
 */
import protobuf from 'protobufjs';
import { beforeAll, describe, expect, it } from 'vitest';
import { buildProto } from '../tools/proto/build';
import { compile } from '../tools/proto/compile';
import { outcomeOf } from './answers';
import { Codec } from './codec';
import { readFrames } from './frame';

let codec: Codec;

// `codec` is unset until this has run, so only code inside the tests may use it, not the body of a
// `describe`.
beforeAll(async () => {
  codec = new Codec(await buildProto());
});

function bodyOf(packet: Uint8Array): Uint8Array {
  const [frame] = readFrames(packet).frames;
  if (!frame) throw new Error('no frame');
  return frame.body;
}

describe('Codec', () => {
  it('writes the heart beat as exactly eight bytes', () => {
    // This message has no body, so all eight bytes come from `writeFrame`.
    expect([...codec.writeRequest('HeartBeat')]).toEqual([0x79, 0x62, 8, 0, 0xe8, 3, 3, 0]);
  });

  it("writes an outcome as its number, also for the room's name of a message, and rejects an unknown outcome", () => {
    const sent = { ResCode: 'taken' } as const;
    const [lobby, room] = ['WorldBossDailyAwardReq', 'byWorldBossDailyAwardReq'] as const;
    const heard = [lobby, room].map((name) => codec.readResponse(name, bodyOf(codec.writeResponse(name, sent as never))));
    expect(heard).toEqual([{ ResCode: 2 }, { ResCode: 2 }]);
    expect([lobby, room].map((name) => outcomeOf(name, { ResCode: 2 }))).toEqual(['taken', 'taken']);
    // `numbered` leaves an unknown name as text, and the field's scalar then refuses it.
    expect(() => codec.writeResponse(lobby, { ResCode: 'over' } as never)).toThrow('needs a whole number');
  });

  it('tells a field with 0, false or an empty text from a field that was not sent', () => {
    // Only null and undefined count as not sent. The other three are written although they are the
    // defaults of proto3.
    const sent = { BKill: false, NickName: '', WinScore: 0, Vip: null, BossTimes: undefined };
    const name = 'YearMonsterMissOrDeadTipsResp';
    expect(codec.readResponse(name, bodyOf(codec.writeResponse(name, sent)))).toEqual({ BKill: false, NickName: '', WinScore: 0 });
  });

  it('writes and reads lists within lists, and all 64 bits of a code', () => {
    const prize = { ID: 1, Score: 20000, Award: { Info: [{ ID: 10016, Counts: 2 }] } };
    // The code is a text because a JavaScript number would round 2^63 - 1. The second level has no
    // `Award`, yet reading it gives an empty list.
    const luckBoxCfg = [{ Level: 1, OnlyCode: '9223372036854775807', Award: [prize, { ID: 2 }] }, { Level: 2 }];
    expect(codec.readResponse('LuckBoxDeadInfoResp', bodyOf(codec.writeResponse('LuckBoxDeadInfoResp', { luckBoxCfg })))).toEqual({
      luckBoxCfg: [luckBoxCfg[0], { Level: 2, Award: [] }],
    });
    const request = { OnlyOpCode: '-9223372036854775808', LevelID: 1, ID: 2 };
    expect(codec.readRequest('LuckBoxGainAwardReq', bodyOf(codec.writeRequest('LuckBoxGainAwardReq', request)))).toEqual(request);
  });

  it.each([9000310305, -9000310305, -1, Number.MAX_SAFE_INTEGER, Number.MIN_SAFE_INTEGER])(
    'writes and reads the number %d without loss',
    (ServerTime) => {
      expect(codec.readResponse('SyncTime', bodyOf(codec.writeResponse('SyncTime', { ServerTime })))).toEqual({ ServerTime });
    },
  );

  // 2 ** 53 is the first whole number beyond the safe range, and '7' is refused rather than
  // converted.
  it.each([1.5, Number.NaN, 2 ** 53, '7', {}])('throws for %j where a whole number is needed, and names the field', (value) => {
    expect(() => codec.writeResponse('SyncTime', { ServerTime: value as number })).toThrow('SyncTimeResp.ServerTime needs a whole number');
  });

  it("sends messages without a body, and ignores fields that a body doesn't have", () => {
    const stray = { Nonsense: 1 } as object;
    expect(codec.readRequest('HeartBeat', bodyOf(codec.writeRequest('HeartBeat', stray)))).toEqual({});
    expect(codec.readRequest('SyncTime', bodyOf(codec.writeRequest('SyncTime', stray)))).toEqual({});
  });

  it('has types that reject every misspelt field', () => {
    // @ts-expect-error the body has no field of this name
    codec.writeRequest('SyncTime', { ClientTime: 1, ClientTme: 1 });
    // @ts-expect-error a time must be a number
    expect(() => codec.writeRequest('SyncTime', { ClientTime: '1' })).toThrow();
    // @ts-expect-error a heart beat has no body
    codec.writeRequest('HeartBeat', { ClientTime: 1 });
    // @ts-expect-error the body of this request has no fields
    codec.writeRequest('CSQHLBInfos', { Id: 1 });
    // @ts-expect-error there is no message of this name
    expect(() => codec.writeRequest('SyncTme', {})).toThrow();
    // @ts-expect-error the answer has no field of this name
    expect(codec.readResponse('SyncTime', new Uint8Array()).ClientTme).toBeUndefined();
    // @ts-expect-error this answer has no body
    expect(codec.readResponse('HeartBeat', new Uint8Array()).ClientTime).toBeUndefined();
    // @ts-expect-error an item in the bag has no field of this name
    codec.writeResponse('BackPackResp', { Info: { Info: [{ ID: 0, Count: 1 }] } });
    // @ts-expect-error a field that doesn't exist can't be read either
    expect(codec.readResponse('BackPackResp', new Uint8Array()).Info?.Info[0]?.Count).toBeUndefined();
  });
});

describe('the encoding', () => {
  // The body must be called `SyncTimeResp`, because the codec finds it through the entry of
  // `SyncTime` in `messages`. Its fields are free, which lets one message cover each kind of
  // value.
  const source = `syntax = "proto3";
    message SyncTimeResp {
      optional int64 Whole = 1;
      optional int64 Wide = 2 [jstype = JS_STRING];
      optional double Angle = 3;
      optional string Text = 4;
      repeated int64 Numbers = 5;
      repeated SyncTimeResp Inner = 6;
      repeated string Texts = 7;
    }`;
  const ours = new Codec(compile({ source }).schema);
  const standard = protobuf.parse(source, { keepCase: true }).root.lookupType('SyncTimeResp');
  const message = {
    Whole: -3,
    Wide: '-9223372036854775808',
    Angle: -0.25,
    Text: '鱼 🐟',
    Numbers: [0, -1, 9000310305],
    Inner: [{ Wide: '9223372036854775807', Numbers: [], Inner: [], Texts: ['a', ''] }],
    Texts: [],
  };
  // protobufjs would otherwise return 64-bit numbers in a form of its own and leave out empty
  // lists. As texts they differ from `message` only in `Whole` and `Numbers`, which the test below
  // adapts.
  const plain = (bytes: Uint8Array) => standard.toObject(standard.decode(bytes), { longs: String, arrays: true });

  it('can be read by a standard library', () => {
    const bytes = bodyOf(ours.writeRequest('SyncTime', message as object));
    expect(plain(bytes)).toEqual({ ...message, Whole: '-3', Numbers: ['0', '-1', '9000310305'] });
  });

  it('reads the output of a standard library, including packed lists', () => {
    // Our writer gives each number in a list its own tag, whereas protobufjs packs them into one
    // value, so only this test reaches the packed branch of `readBody`.
    expect(ours.readRequest('SyncTime', standard.encode(standard.fromObject(message)).finish())).toEqual(message);
  });

  it('skips unknown fields', () => {
    const older = new Codec(compile({ source: 'syntax = "proto3"; message SyncTimeResp { optional string Text = 4; }' }).schema);
    expect(older.readRequest('SyncTime', standard.encode(standard.fromObject(message)).finish())).toEqual({ Text: message.Text });
  });

  // A tag is the field's number × 8 plus the wire type: 0x22 is field 4 with type 2, a text, which
  // claims 5 bytes but has one. In the third case the inner text claims 9 bytes and has none. The
  // large number is 0x40 shifted by 8 × 7 bits, which is 2^62, and the last bytes are the double
  // NaN.
  it.each([
    ['a text that is cut off', [0x22, 5, 65]],
    ['a number that is missing', [0x08]],
    ['a body that is cut off', [0x32, 2, 0x22, 9]],
    ['a number too large to be exact', [0x08, ...Array(8).fill(0x80), 0x40]],
    ['a fraction that is no number', [0x19, 0, 0, 0, 0, 0, 0, 0xf8, 0x7f]],
  ])('refuses %s', (_, bytes) => {
    expect(() => ours.readRequest('SyncTime', Uint8Array.from(bytes))).toThrow(RangeError);
  });
});
