import { consoleLog } from '../consoleLog';

const answers = new WeakMap<object, object>();

/**
 * A few operations that lower parts of the client need from higher ones, which they must not import. `wiring.ts` connects each port with
 * the code that implements it. Until then, calls get the answers in `before`; all others are only logged.
 */
export function port<Asked extends object>(name: string, before: Partial<Asked> = {}): Asked {
  // Tests may set single members. These are used first.
  const asked: Asked = new Proxy({} as Asked, {
    get(single, key) {
      const from = [single, answers.get(asked), before].find((one) => one && key in one) as Record<PropertyKey, unknown> | undefined;
      const value = from?.[key];
      if (typeof value === 'function') return value.bind(from);
      return from ? value : () => consoleLog('not connected yet:', `${name}.${String(key)}`);
    },
  });
  return asked;
}

/** Sets the implementation of a port. */
export function connect<Asked extends object>(asked: Asked, by: Asked): void {
  for (const key of Object.keys(asked)) delete (asked as Record<string, unknown>)[key];
  answers.set(asked, by);
}
