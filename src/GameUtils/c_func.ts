// biome-ignore lint/suspicious/noExplicitAny: observers take whatever is posted
type Handler = (...args: any[]) => void;

/**
 * A method bound to its object, as an observer. Extra values reach it as ONE list, before the arguments of the call:
 * `c_func(this.onShot, this, bullet)` is called as `onShot([bullet], posted)`.
 */
export function c_func(fn: Handler, target: unknown, ...extra: unknown[]): Handler {
  return extra.length > 0 ? fn.bind(target, extra) : fn.bind(target);
}
