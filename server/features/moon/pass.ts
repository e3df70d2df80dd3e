import { ItemId } from '#rules/ItemId';
import { ceremony, tracks } from '#rules/moon';
import { OfferFamily } from '#rules/OfferFamily';
import { prizeOf } from '#rules/offerPrize';
import type { Someone } from '../../accounts/Account';
import { bag } from '../../accounts/bag';
import { calendarOf } from '../../calendar';
import type { Feature } from '../../Feature';
import { type Gift, give, tellDuration, together } from '../../give';
import { tablesOf } from '../../room/Tables';
import { table } from '../../tables';
import { waitsIn } from '../activities/redDots';
import { sellGoods } from '../shop/goods';
import { moonOf } from './record';

const [deluxe, supreme] = [1, 2];
const costOf = (reached: number) => ceremony.slice(0, reached).reduce((sum, { need }) => sum + need, 0);

/**
 * The player's level in the ceremony, and the experience beyond it. Experience is given as an item, like any award, but it is moved from
 * the bag to this record.
 */
function levelOf(player: Someone): { level: number; beyond: number } {
  const { pass } = moonOf(player);
  const { items } = bag(player.account);
  pass.experience += items[ItemId.CeremonyExperience] ?? 0;
  delete items[ItemId.CeremonyExperience];
  // If levels take more experience than when the player reached them, the player keeps them.
  pass.experience = Math.max(pass.experience, costOf(pass.told));
  let beyond = pass.experience;
  for (const { level, need } of ceremony) {
    if (beyond < need) return { level: level - 1, beyond };
    beyond -= need;
  }
  return { level: ceremony.length, beyond };
}

sellGoods((id, buyer) => {
  const row = table('CfgPreferential').find((offer) => offer.id === id && offer.type === OfferFamily.Ceremony);
  if (!row) return undefined;
  const { pass } = moonOf(buyer);
  const isClosed = { [tracks.deluxe]: pass.deluxe, [tracks.supreme]: pass.supreme, [tracks.both]: pass.deluxe || pass.supreme }[id];
  return {
    items: prizeOf(row),
    kind: OfferFamily.Ceremony,
    isOfRooms: true,
    limit: { times: 1, each: 'moon' },
    isClosed,
    paid(who) {
      const mine = moonOf(who).pass;
      if (id !== tracks.supreme) mine.deluxe = true;
      if (id !== tracks.deluxe) mine.supreme = true;
    },
  };
});

waitsIn('moon', (player) => due(player).length > 0);

/** The special ceremony of the full moon: levels with two rows of rewards, both of which cost money. */
export default {
  messages: {
    ZhongQiuTeDianInfoResp(player) {
      const { level: CurLevel, beyond: CurExp } = levelOf(player);
      return { CurLevel, CurExp, ...tell(player) };
    },
    ZhongQiuTeDianAwardResp(player) {
      const awards = calendarOf(player.clock).current('moon') ? takeLevels(player) : [];
      if (awards.length === 0) return { ResCode: 'nothing' };
      const mine = bag(player.account);
      const { cannon } = mine;
      const RealAward = give(player, awards);
      // The rewards may include a cannon. In the lobby clients don't put it on by themselves.
      if (!tablesOf(player.world).placeOf(player)) mine.cannon = cannon;
      return { ResCode: 'done', CfgAward: tellDuration(awards), RealAward, ...tell(player) };
    },
  },
  /** Tells players of a new level as soon as they reach it, whatever has brought the experience, if they have bought one of the rows. */
  everySecond({ players, clock }) {
    if (!calendarOf(clock).isOpen('moon')) return;
    for (const player of players) {
      const { level } = levelOf(player);
      const { pass } = moonOf(player);
      if (level > pass.told && (pass.deluxe || pass.supreme)) {
        player.send('ZhongQiuTeDianLevelUpResp', { Level: level, UpType: pass.supreme ? supreme : deluxe });
      }
      pass.told = level;
    }
  },
} satisfies Feature;

function tell(player: Someone) {
  const { pass } = moonOf(player);
  return { GotGls: pass.deluxe, GotSuper: pass.supreme, GotCommonLevel: pass.gotDeluxe, GotSuperLevel: pass.gotSupreme };
}

/** Claims all rewards that can be claimed, and returns them. */
export function takeLevels(who: Someone): Gift[] {
  const awards = due(who);
  const { level } = levelOf(who);
  const { pass } = moonOf(who);
  if (pass.deluxe) pass.gotDeluxe = level;
  if (pass.supreme) pass.gotSupreme = level;
  return awards;
}

/** The rewards that can be claimed from the bought rows. The same items are added up. */
function due(player: Someone): Gift[] {
  const { level } = levelOf(player);
  const { pass } = moonOf(player);
  const from = (isBought: boolean, got: number) => (isBought ? ceremony.slice(got, level) : []);
  return together([
    ...from(pass.deluxe, pass.gotDeluxe).flatMap((step) => step.deluxe),
    ...from(pass.supreme, pass.gotSupreme).flatMap((step) => step.supreme),
  ]);
}
