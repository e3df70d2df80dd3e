import type { Draft, ResponseOf } from '../../proto/messages';
import type { Account } from '../accounts/Account';
import { bag } from '../accounts/bag';
import type { Feature } from '../Feature';

/** Tells players what is in their bag, also after each login: its answer makes the client forget the old one. */
export default {
  messages: {
    BackPackResp: (player) => player.send('BackPackResp', contentsOf(player.account)),
  },
  welcomed: (player) => player.send('BackPackResp', contentsOf(player.account)),
} satisfies Feature;

function contentsOf(account: Account): Draft<ResponseOf<'BackPackResp'>> {
  const { items, expires, cannon } = bag(account);
  const Info = Object.entries(items).map(([id, Counts]) => ({ ID: Number(id), Counts, Expire: expires[Number(id)] }));
  return { Info: { Info }, CannonID: cannon };
}
