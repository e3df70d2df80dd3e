/*
 * Checks the helpers gathered in `Func`, and `c_func`, mainly with one table of calls and expected
 * results. Before the tests, the clock is set to a fixed moment and a small English text table is
 * loaded through the asset system, because durations are worded with it. Helpers that depend on
 * settings or on the server's address have their own tests, which replace values on shared
 * objects. A replaced value stays in force for later tests until it is put back.
 */
import { afterEach, beforeAll, expect, test } from 'vitest';
import { AppConfig } from '#cfg/AppConfig';
import { addresses } from '#cfg/addresses';
import { assets } from '#engine/assets/Assets';
import { ManualClock } from '#engine/time/ManualClock';
import { i18nMgr } from '#i18n/i18nMgr';
import { c_func, Func } from './Func';
import { Settings } from './ports/Settings';

/**
 * Months count from 0, so this is 5 March 2024, 9:07 in the local time zone. The helpers must use
 * local time too, or the rows would fail in other zones. The single digits show which formats pad
 * with zeros: "09:07" or "9:7".
 */
const moment = new Date(2024, 2, 5, 9, 7, 0).getTime();
/**
 * In each text, the placeholders run from the largest unit to the smallest.
 */
const texts = {
  common_13: '{a}d, {b}h, {c}min, {d}s',
  common_14: '{a}h, {b}min, {c}s',
  common_15: '{a}min, {b}s',
  common_16: '{a}d,{b}h ago',
  common_17: '{a}h,{b}min ago',
  common_18: '{a}d, {b}h, {c}min',
  common_19: '{a}h, {b}min',
  common_20: '{a}d, {b}h',
  common_22: '{a}d',
  common_24: '{a}h',
  common_25: '{a}min',
  common_29: 'Day',
};

// The texts have to be set up and requested before the language is chosen and the table's rows ask
// for them. The reader answers each request for JSON with `texts` and rejects pictures and
// prefabs, so a test can't load those unnoticed.
beforeAll(async () => {
  ManualClock.install(moment);
  const none = { atlases: {}, skeletons: {}, fonts: {}, tables: {}, sounds: '' };
  const reader = { json: async () => texts, picture: () => Promise.reject(), prefab: () => Promise.reject() };
  assets.setup({ ...none, texts: { en: 'en' } }, reader);
  await assets.request('texts', 'en');
  i18nMgr.setLanguage('en');
});
afterEach(() => {
  Settings.masksNames = () => false;
});

/**
 * Maps each callable member of `Func` to its own name and the others to `never`, which disappears
 * from the union. Thus a row of the table can only name something that can be called.
 */
type Helpers = { [K in keyof typeof Func]: (typeof Func)[K] extends (...args: never[]) => unknown ? K : never }[keyof typeof Func];

// Each row holds a helper, its arguments and the result. Many rows mark a limit. 90061 seconds are
// 1 day, 1 hour, 1 minute and 1 second, so every unit shows. `shortNumber` cuts digits off, as
// 1999999 gives 1.99M, while `converWithPointAndStep` rounds 1550 up to 1.6K. The moment 0 makes
// `dataFormat` use the clock's time. Angles begin at the top and grow clockwise: right is 90, down
// 180 and left 270.
test.each<[Helpers, unknown[], unknown]>([
  ['time', [], moment / 1000],
  ['fmtSecToDate', [moment], '2024-03-05'],
  ['fmtSecToDate', [moment, '.'], '2024.03.05'],
  ['fmtSecToTime', [moment], '2024-03-5 9:7:0'],
  ['fmtSecToDateNew', [moment / 1000], '2024-3-5-09:07'],
  ['fmtSecToTimeMDHM', [moment / 1000], '3-5 9:7'],
  ['fmtStampToHHMM', [moment / 1000], '9:7'],
  ['timeStampToYYMMDD', [moment / 1000], '2024.03.05'],
  ['dataFormat', [moment, 'Y.m.d H:i:s'], '2024.03.05 09:07:00'],
  ['dataFormat', [0, 'm.d/H:i:s'], '03.05/09:07:00'],
  ['dataFormat2', [moment / 1000, 'Y.m.d'], '2024.03.05'],

  ['fmtSecToMMSS', [3725], '62:05'],
  ['fmtSecToMMSS', [-5], '00:00'],
  ['fmtSecToHHMMSS', [90061], '25:01:01'],
  ['fmtSecToLnDH', [0], '0d, 0h'],
  ['fmtSecToLnDH', [0, true], '0min, 0s'],
  ['fmtSecToLnDH', [59], '0min, 59s'],
  ['fmtSecToLnDH', [3600, true], '0d, 1h'],
  ['fmtSecToLnDHM', [90061], '1d, 1h, 1min'],
  ['fmtSecToLnDHM', [3660], '1h, 1min'],
  ['fmtSecToLnDHHMMSSnew', [90061], '1d, 01h, 01min, 01s'],
  ['fmtSecToLnDHHMMSSnew', [3661], '01h, 01min, 01s'],
  ['fmtSecToLnDHHMMSSnew', [59], '00min, 59s'],
  ['fmtSecToLnH', [90000], '1h'],
  ['fmtSecToLnH', [86400 + 120], '2min'],
  ['fmtSecToLnShort', [7 * 86400 + 3600], '7d'],
  ['fmtSecToLnShort', [36 * 3600], '36h'],
  ['fmtSecToLnShort', [86400], '1d'],
  ['fmtSecToLnShort', [1800], '30min'],
  ['fmtSecToLnDHMNew', [moment / 1000 - 90000], '1d,1h ago'],
  ['fmtSecToLnDHMNew', [moment / 1000 + 90], '0h,0min ago'],
  ['fmtSecToLnDHMNew', [moment / 1000, moment / 1000 + 3660], '1h,1min ago'],
  ['fmtSecToLnD', [36 * 3600], '1.5Day'],
  ['fmtSecToLnD', [3 * 3600 + 59], '0.125Day'],
  ['fmtSecToLnD', [86400], '1Day'],

  ['fullNumber', [999], '999'],
  ['fullNumber', [1234567.1234], '1,234,567.1234'],
  ['fullNumber', ['1000005'], '1,000,005'],
  ['shortNumber', [5000], '5K'],
  ['shortNumber', [1980], '1980'],
  ['shortNumber', [999], '999'],
  ['shortNumber', [12500], '12.5K'],
  ['shortNumber', [12345], '12345'],
  ['shortNumber', [20000000], '20M'],
  ['shortNumber', [1999999], '1.99M'],
  ['shortNumber', [999999], '999K'],
  ['shortNumber', [-150000], '-150K'],
  ['shortNumber', [1.5], '1.5'],
  ['watchedNumber', [999999999], '999,999,999'],
  ['watchedNumber', [1234567890], '1,234.56M'],
  ['watchedNumber', [999999999999], '999,999.99M'],
  ['converToBigZhCNStr', [99999], '99999'],
  ['converToBigZhCNStr', [99999999], '99999K'],
  ['converToZhCNStr', ['20000'], '20000'],
  ['converToZhCNStr', [9999], 9999],
  ['converToZhCNStr', [10000], '10K'],
  ['converToZhCNStrWithPoint', [99999], 99999],
  ['converWithPointAndStep', [1000, 1550], '1.6K'],
  ['converWithPointAndStep', [1000, 999], 999],
  ['convertToBigStrWithDot', [-150000], '-150K'],
  ['convertToBigStrWithDot', [1999999999], '19.9亿'],
  ['convertToBigStrWithDot', [5], '5'],
  ['formatNumShow', [1999999], '1.9M'],
  ['formatNumShow', [1500, 1], '1.5K'],
  ['formatNumShow', [999], '999'],
  ['formatNumShow', [12345, 2], '12.34K'],
  ['formatNumShow', [2010, 2], '2.01K'],
  ['formatNumShow', [12345, 0], '12.345K'],
  ['formatnumberthousands', [1234.5], '1,234.5'],
  ['tonumber', [4711, 2], 7],
  ['tonumber', [47, 3], 0],

  [
    'toRichText',
    ['<color 25,204,0>a</c><color=#ffffff>b</color><color=25,204,0>'],
    '<color=#19cc00>a</c><color=#ffffff>b</color><color=#19cc00>',
  ],
  ['toRichText', [undefined], ''],
  ['format', ['{0} of {1}, {0}', '$&', 7], '$& of 7, $&'],
  ['chkValidString', ['玩家abc9'], true],
  ['chkValidString', ['a b'], false],
  ['chkValidString', [''], false],

  ['empty', ['0'], true],
  ['empty', [' '], true],
  ['empty', ['a'], false],
  ['empty', [Number.NaN], true],
  ['empty', [[0]], false],
  ['empty', [new Map()], true],
  ['empty', [{}], true],
  ['empty', [null], true],
  ['empty', [() => {}], false],
  ['getType', [undefined], 'null'],
  ['getType', [[]], 'array'],

  [
    'getAngleByPos',
    [
      { x: 0, y: 0 },
      { x: 5, y: 0 },
    ],
    90,
  ],
  [
    'getAngleByPos',
    [
      { x: 0, y: 0 },
      { x: -5, y: 0 },
    ],
    270,
  ],
  [
    'getAngleByPos',
    [
      { x: 0, y: 0 },
      { x: 0, y: -5 },
    ],
    180,
  ],
  ['limitAngleRange', [90], 90],
  ['limitAngleRange', [180], 85],
  ['limitAngleRange', [181], 275],
  ['limitAngleRange', [270], 270],
])('%s%j', (name, args, expected) => {
  // The rows' signatures differ, so the cast gives up checking the arguments' types. A wrong
  // argument only shows in the result.
  expect((Func[name] as (...all: unknown[]) => unknown)(...args)).toEqual(expected);
});

test('parts of other players’ names are hidden if the channel wants it', () => {
  expect(Func.hideNickStr('abcdef')).toBe('abcdef');
  Settings.masksNames = () => true;
  // At most three stars replace the inner characters, and a name of two keeps both behind a star.
  // Each fish or octopus takes two UTF-16 units but must count as one character. `map` calls the
  // helper without its object, so it can't rely on `this`.
  expect(['abcdef', 'abc', 'ab', '🐟bc🐙'].map(Func.hideNickStr)).toEqual(['a***f', 'a*c', '*ab', '🐟**🐙']);
});

test('a forbidden word only counts if it is the whole text', () => {
  // The empty word is in the list to show that an empty text still isn't forbidden.
  Settings.sensitiveWords = () => ['bad', ''];
  expect(['bad', 'badger', ''].map(Func.checkSensitive)).toEqual([true, false, false]);
});

test('copy() shares nothing with its original', () => {
  const original = { list: [{ a: 1 }], none: null };
  const copied = Func.copy(original);
  // Changing a nested object would also reveal a copy that only duplicates the outer level.
  (copied.list[0] as { a: number }).a = 2;
  expect([original, copied]).toEqual([
    { list: [{ a: 1 }], none: null },
    { list: [{ a: 2 }], none: null },
  ]);
});

// Two bounds are both included, and a single number n gives 0 to n - 1. `null` stands for a
// fraction below 1, which is also expected when the first bound is 0.
test.each<[number | undefined, number | undefined, number[] | null]>([
  [1, 3, [1, 2, 3]],
  [-1, 1, [-1, 0, 1]],
  [3, undefined, [0, 1, 2]],
  [0, 5, null],
  [undefined, undefined, null],
])('random(%j, %j)', (a, b, expected) => {
  // With three possible values, 200 draws practically never miss one, so the set can be compared
  // exactly.
  const drawn = new Set(Array.from({ length: 200 }, () => Func.random(a, b)));
  // The set keeps the order of drawing, hence the numeric sort. For fractions, more than 100
  // different values rule out whole numbers.
  if (expected) expect([...drawn].sort((x, y) => x - y)).toEqual(expected);
  else expect(Math.max(...drawn) < 1 && drawn.size > 100).toBe(true);
});

test('finds out the kind of the game server', () => {
  const { SERVER_HOST } = AppConfig.release;
  addresses.secondKind.push('wss://second.example');
  // The configured address and an unlisted one both give 1. Only the address added to `secondKind`
  // gives 2.
  const kinds = [SERVER_HOST, 'wss://second.example', 'wss://sea.example'].map((address) => {
    AppConfig.release.SERVER_HOST = address;
    return Func.getServerType();
  });
  // The shared configuration is restored before the check, so that a failure here doesn't affect
  // later tests.
  AppConfig.release.SERVER_HOST = SERVER_HOST;
  addresses.secondKind.pop();
  expect(kinds).toEqual([1, 2, 1]);
});

test('c_func passes additional values as one array before the other arguments', () => {
  const got: unknown[] = [];
  function observer(this: string, ...args: unknown[]) {
    // The bound object is recorded first, as a string, so that one comparison covers both it and
    // the order of the arguments.
    got.push([String(this), ...args]);
  }
  c_func(observer, 'view')(1, 2);
  // 7 and 8 arrive together as one array in front of the call's own 1. Without additional values,
  // as above, no empty array is inserted.
  c_func(observer, 'view', 7, 8)(1);
  expect(got).toEqual([
    ['view', 1, 2],
    ['view', [7, 8], 1],
  ]);
});
