import { ItemId } from '#rules/ItemId';
import { blessingCosts, blessingStars, blessings, fortunes } from '#rules/moon';
import type { Someone } from '../../accounts/Account';
import { held, spend } from '../../accounts/award';
import { calendarOf } from '../../calendar';
import { tellDeed } from '../../deeds';
import type { Feature } from '../../Feature';
import { type Gift, give } from '../../give';
import type { Player } from '../../Player';
import { waitsIn } from '../activities/redDots';
import { moonOf } from './record';

/** How often a blessing brings each of the fixed prizes, and each chosen prize by its stars, in a thousand times. */
const often = [20, 110, 130, 130, 150, 100, 60, 30, 60, 60, 8, 60, 40, 3];
const chosenOften = [0, 12, 5, 1.5];

waitsIn('moon', (player) => moonOf(player).blessing.fortune >= limitOf(player));

/** Players get blessings for golden mooncakes. Before that, they choose six of the prizes. */
export default {
  messages: {
    CSXinYueQiFuInfo(player) {
      const { slots, fortune } = moonOf(player).blessing;
      return {
        MyCakeNum: held(player.account, ItemId.GoldenMooncake),
        MyLuckyValue: fortune,
        LimitLuckyValue: limitOf(player),
        SlotInfo: slots.map((ID, SlotIdx) => ({ SlotIdx, ID })),
      };
    },
    CSSetReward(player, { SlotIdx = 0, ID = 0 }) {
      const { slots, fortune } = moonOf(player).blessing;
      const row = blessings.find(({ id }) => id === ID);
      // When the fortune is full, the player takes one of the chosen prizes for free, so they can't be changed any more.
      if (fortune >= limitOf(player)) return { ErrorCode: 'unknown' };
      if (!row || row.stars !== blessingStars[SlotIdx]) return { ErrorCode: 'wrongStars' };
      if (slots.includes(ID)) return { ErrorCode: 'twice' };
      slots[SlotIdx] = ID;
      return { ErrorCode: 'done' };
    },
    CSQiFu(player, { Times = 0 }) {
      const { blessing } = moonOf(player);
      const cost = blessingCosts[Times];
      if (blessing.slots.includes(0) || !calendarOf(player.clock).current('moon')) return { ErrorCode: 'unchosen', Times };
      if (cost === undefined || blessing.fortune >= limitOf(player)) return { ErrorCode: 'unknown', Times };
      if (!spend(player.account, { ID: ItemId.GoldenMooncake, Counts: cost })) return { ErrorCode: 'tooFew', Times };
      const count = Times === 0 ? 1 : 10;
      const AwardID = Array.from({ length: count }, () => draw(player));
      blessing.fortune += count;
      tellDeed(player, { what: 'draw', where: 'blessings', count });
      return { ErrorCode: 'done', Times, AwardID, Award: give(player, AwardID.flatMap(awardOf)) };
    },
    CSSelectOptionReward(player, { ID = 0 }) {
      const { blessing } = moonOf(player);
      const stars = starsOf(player);
      const isChosen = blessing.slots.some((id, i) => id === ID && blessingStars[i] === stars);
      if (!isChosen || blessing.fortune < limitOf(player)) return { ErrorCode: 'unknown' };
      // Ten blessings at once may have brought more fortune than was needed.
      blessing.fortune -= limitOf(player);
      blessing.full++;
      return { ErrorCode: 'done', MyLuckyValue: blessing.fortune, LimitLuckyValue: limitOf(player), Award: give(player, awardOf(ID)) };
    },
  },
} satisfies Feature;

/** Claims the free prize if the player hasn't chosen one: the better one, but not experience, which is useless without a paid track. */
export function takeFreePrize(who: Someone): Gift[] {
  const { blessing } = moonOf(who);
  if (blessing.fortune < limitOf(who)) return [];
  const stars = starsOf(who);
  blessing.fortune = 0;
  blessing.full++;
  const prizes = blessing.slots.filter((_, i) => blessingStars[i] === stars).sort((a, b) => a - b);
  return prizes.map(awardOf).find(([gift]) => gift?.[0] !== ItemId.CeremonyExperience) ?? [];
}

/** The free prize has more stars each time. After the best one, it starts again with one star. */
const starsOf = (player: Someone): number => (moonOf(player).blessing.full % fortunes.length) + 1;
const limitOf = (player: Someone): number => fortunes[starsOf(player) - 1] ?? fortunes[0];

const awardOf = (id: number) => blessings.flatMap((row) => (row.id === id ? [row.award] : []));

function draw(player: Player): number {
  const { slots } = moonOf(player).blessing;
  const prizes = [
    ...often.map((chance, i) => ({ id: i + 1, chance })),
    ...slots.map((id, i) => ({ id, chance: chosenOften[blessingStars[i] ?? 0] ?? 0 })),
  ];
  return player.dice.weigh(prizes, ({ chance }) => chance)?.id ?? 1;
}
