import { consoleLog } from '../consoleLog';

const answers = new WeakMap<object, object>();

/**
 * A few operations that low parts of the client ask of a part above them, which they must not import. `wiring.ts` says who
 * answers. Until then a question gets what is given here, and anything else is logged.
 */
export function port<Asked extends object>(name: string, before: Partial<Asked> = {}): Asked {
  // A test may set single answers, which go first.
  const asked: Asked = new Proxy({} as Asked, {
    get(single, key) {
      const from = [single, answers.get(asked), before].find((one) => one && key in one) as Record<PropertyKey, unknown> | undefined;
      const value = from?.[key];
      if (typeof value === 'function') return value.bind(from);
      return from ? value : () => consoleLog('nobody answers', `${name}.${String(key)}`);
    },
  });
  return asked;
}

/** From now on these are the answers. */
export function connect<Asked extends object>(asked: Asked, by: Asked): void {
  for (const key of Object.keys(asked)) delete (asked as Record<string, unknown>)[key];
  answers.set(asked, by);
}
