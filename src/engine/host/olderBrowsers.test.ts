/*
 * Compares the functions in `newerFunctions` with the runtime's own. Each case first calls the
 * native function, then puts the replacements in its place, repeats the call and expects an equal
 * result. So the runtime must have all these functions itself.
 */
import { expect, test } from 'vitest';
import { newerFunctions } from './olderBrowsers';

type Call = (this: unknown, ...args: unknown[]) => unknown;

const isSmall = (value: number) => value < 3;
/**
 * Without an order like this, `toSorted` compares the elements of a plain array as text: 10, 9, 2
 * becomes 10, 2, 9.
 */
const falling = (a: number, b: number) => b - a;

test.each<[name: string, owner: unknown, ...args: unknown[]]>([
  ['at', [1, 2, 3], -1],
  ['at', [1, 2, 3], 1],
  ['at', [1, 2, 3], 3],
  ['at', 'abc', -1],
  ['findLast', [1, 2, 3], isSmall],
  ['findLast', [4, 5], isSmall],
  ['findLastIndex', new Float32Array([1, 2, 3]), isSmall],
  ['findLastIndex', [4, 5], isSmall],
  ['toReversed', [1, 2, 3]],
  ['toSorted', [10, 9, 2]],
  ['toSorted', new Float32Array([2, 10, 9]), falling],
  ['toSpliced', [1, 2, 3], 1, 1, 7, 8],
  ['toSpliced', [1, 2, 3], 1],
  ['with', [1, 2, 3], -1, 7],
  ['hasOwn', Object, { own: 1 }, 'own'],
  ['hasOwn', Object, {}, 'toString'],
  ['canParse', URL, 'https://example.com'],
  ['canParse', URL, 'example.com'],
])('without a function of its own, %s does the same (%#)', (name, owner, ...args) => {
  // The function is looked up by name at each call, so the second call finds the replacement.
  const call = () => ((owner as Record<string, unknown>)[name] as Call).apply(owner, args);
  const expected = call();
  const before = Array.isArray(owner) && [...owner];
  const own = newerFunctions.map(([one, functions]) => {
    const natives = Object.keys(functions).map((key) => [key, Object.getOwnPropertyDescriptor(one, key) as PropertyDescriptor] as const);
    for (const [key] of natives) Object.defineProperty(one, key, { value: functions[key] });
    return { one, natives };
  });
  try {
    expect(call()).toEqual(expected);
  } finally {
    // The natives must return even after a failure, or later cases would compare the replacements
    // with themselves.
    for (const { one, natives } of own) for (const [key, native] of natives) Object.defineProperty(one, key, native);
  }
  if (before) expect(owner).toEqual(before);
});
