import { getServerType } from '#cfg/serverType';
import { shake } from '#engine/actions/index';
import { assets } from '#engine/assets/Assets';
import type { Prefab } from '#engine/assets/Prefab';
import { host } from '#engine/host/Host';
import { CalcDistance, Combination, Factorial } from '#rules/sea/curves';
import { chkValidString } from '#rules/typed';
import * as angles from './angles';
import * as dates from './dates';
import * as durations from './durations';
import { G } from './G';
import { LS } from './LS';
import * as numbers from './numbers';
import * as paths from './paths';
import { toRichText } from './richText';
import * as texts from './texts';
import * as values from './values';

/**
 * The client's small helper functions under one name, for shells and pages outside of this repository. Code in here imports each function
 * from its own file.
 */
export const Func = {
  ...dates,
  ...durations,
  ...numbers,
  ...texts,
  ...values,
  ...angles,
  ...paths,
  CalcDistance,
  Combination,
  Factorial,
  chkValidString,
  formatnumberthousands: numbers.fullNumber,
  getServerType,
  shake,
  toRichText,

  /** For callers outside of this repository that expect an instance. */
  getInstance(): object {
    return Func;
  },

  saveUserAccount(account: string): void {
    LS.set(G.last_login_account, account);
    LS.set(G.last_login_type, LS.get(G.cur_login_type, '0'));
  },

  getLastLoginAccount(): string | null {
    return LS.get(G.last_login_account);
  },

  /** Loads a prefab. If that fails, the error is only reported. */
  getRes(path: string, done?: (prefab: Prefab) => void): void {
    assets.load('prefab', path, (_error, prefab) => prefab && done?.(prefab));
  },

  openUrl(url: string): void {
    host.open(url);
  },
};

// biome-ignore lint/suspicious/noExplicitAny: observers take whatever is posted
type Handler = (...args: any[]) => void;

/**
 * Binds a method to its object, so that it can be an observer. Additional values are passed as ONE array, before the arguments of the call:
 * `c_func(this.onShot, this, bullet)` is called as `onShot([bullet], posted)`.
 */
export function c_func(fn: Handler, target: unknown, ...extra: unknown[]): Handler {
  return extra.length > 0 ? fn.bind(target, extra) : fn.bind(target);
}
