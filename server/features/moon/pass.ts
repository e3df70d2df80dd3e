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

/** What the player has reached. Experience comes as an item, like any award, and doesn't stay in the bag. */
function levelOf(player: Someone): { level: number; beyond: number } {
  const { pass } = moonOf(player);
  const { items } = bag(player.account);
  pass.experience += items[ItemId.CeremonyExperience] ?? 0;
  delete items[ItemId.CeremonyExperience];
  // Nobody falls back when levels have become dearer meanwhile.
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

/** The special ceremony of the full moon: a ladder with two tracks, both for money. */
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
      // In the lobby clients leave on what is worn.
      if (!tablesOf(player.world).placeOf(player)) mine.cannon = cannon;
      return { ResCode: 'done', CfgAward: tellDuration(awards), RealAward, ...tell(player) };
    },
  },
  /** A new level is told as soon as it is reached, whatever has brought the experience: to those whom it pays. */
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

/** What waits, so that it comes once. */
export function takeLevels(who: Someone): Gift[] {
  const awards = due(who);
  const { level } = levelOf(who);
  const { pass } = moonOf(who);
  if (pass.deluxe) pass.gotDeluxe = level;
  if (pass.supreme) pass.gotSupreme = level;
  return awards;
}

/** What waits on the tracks that were bought, each item once. */
function due(player: Someone): Gift[] {
  const { level } = levelOf(player);
  const { pass } = moonOf(player);
  const from = (isBought: boolean, got: number) => (isBought ? ceremony.slice(got, level) : []);
  return together([
    ...from(pass.deluxe, pass.gotDeluxe).flatMap((step) => step.deluxe),
    ...from(pass.supreme, pass.gotSupreme).flatMap((step) => step.supreme),
  ]);
}
