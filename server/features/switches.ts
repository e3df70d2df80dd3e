import { kept } from '../accounts/Account';
import { purchases } from '../accounts/purchases';
import type { Feature } from '../Feature';

/** By their names, as the client knows them. It has a default for each: only here anyone may have the account deleted. */
const switches = kept('switches', (): Record<string, unknown> => ({ DeleteUserShow: [1, 101] }));

/** Tells a player what is switched on, ahead of the login's answer: where a new player begins depends on it. */
export default {
  entered(player) {
    const [SpreaderConfig, AppendConfig] = [switches, purchases].map((part) => JSON.stringify(part(player.account)));
    player.send('UserConfigResp', { SpreaderConfig, AppendConfig });
  },
} satisfies Feature;
