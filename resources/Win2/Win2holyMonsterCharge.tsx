/*
 * Builds the exchange windows of the world bosses from one layout. bossExchange joins the boss's
 * colours with its entry in best, shows them through bestGoods on the left and puts the list of
 * goods on the right. The tortoise's window reuses bossExchange and wares with its own materials,
 * so a change to either reaches both windows.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import type { TextName } from '#prefab/tag';
import { ItemId } from '#rules/ItemId';
import type { WorldBossName } from '#views/worldBosses/bosses';
import { Win2holyMonsterCharge } from '#views/worldBosses/Win2holyMonsterCharge';
import { bossLooks } from '../Win1/Win1holyMonsterFish';

/**
 * The order of the texts matters, as bestGoods reads them by index: 0 goes on the ribbon, 1 below
 * it, 2 into the dark well and 3 under that. The colours aren't part of best but come from
 * bossLooks.
 */
interface BestGoods {
  cannon: number;
  wing: number;
  /** The cannon's name and description, and those of the wings. */
  texts: readonly [TextName, TextName, TextName, TextName];
  color: number;
  rays: number;
}

/** The best goods of an exchange: a cannon and wings, with what they bring. */
export const bestGoods = ({ cannon, wing, texts, color, rays }: BestGoods) =>
  prefab(null, ({ Prize, Outfit, Glint, Ribbon, Text, Frame }) => (
    <Prize width={300} height={530} x={-302} y={-12} color={color} rays={rays}>
      <Outfit cannon={cannon} wing={wing} scale={1.06} y={96} />
      <Glint x={-100} y={200} />
      <Glint x={104} y={60} after={1.4} />
      <Ribbon text={texts[0]} width={314} height={58} size={26} y={-50} />
      <Text text={texts[1]} size={22} lineHeight={25} outline={dark} width={268} height={52} wrap y={-108} />
      <Frame look="well" width={268} height={40} y={-160} />
      <Text text={texts[2]} size={24} outline={dark} fade={0xffd23e} width={250} height={32} y={-159} />
      <Text text={texts[3]} size={22} lineHeight={25} outline={dark} width={268} height={52} wrap y={-210} />
    </Prize>
  ));

/** What is shown first for each boss. */
const best = {
  tiger: {
    cannon: 10229,
    wing: 10316,
    texts: ['CfgCannonAndWing1049', 'CfgCannonAndWing1149', 'CfgCannonAndWing1073', 'CfgCannonAndWing1173'],
  },
  tortoise: {
    cannon: 10251,
    wing: 10336,
    texts: ['CfgCannonAndWing1060', 'CfgCannonAndWing1160', 'CfgCannonAndWing1093', 'CfgCannonAndWing1193'],
  },
} as const;

/**
 * The boss is used twice: here to choose the looks, and in the last argument of prefab to tell the
 * view which boss it serves. Every WorldBossName needs an entry in best as well as in bossLooks.
 */
export const bossExchange = (boss: WorldBossName) => {
  const { color, rays } = bossLooks[boss];
  return prefab(
    Win2holyMonsterCharge,
    ({ Window, Use, Frame, Barter }) => (
      <Window theme="treasure" title="game_147" width={980}>
        <Use prefab={bestGoods({ ...best[boss], color, rays })} />
        <Frame look="panel" width={596} height={530} x={156} y={-12} />
        <Barter bind="list" buy="exchange" width={588} height={522} x={156} y={-12} />
      </Window>
    ),
    { boss },
  );
};

/** Goods for the things that the white tiger drops. */
export default bossExchange('tiger');

/**
 * The price is divided by the row's number and rounded up to stay whole. For 150 the rows cost
 * 150, 75, 50, 38 and 30, so with 48 in hand only the last two can be paid for. For 36 they cost
 * 36, 18, 12, 9 and 8, and all can be. The cannon comes twice, for 30 days and for 7, so rows are
 * told apart by their own ID and not by the award's.
 */
export const wares = (material: number, cannon: number, wing: number, ExpendCnt: number) => ({
  Info: [
    { ID: cannon, Counts: 1, Expire: 30 * 86_400 },
    { ID: wing, Counts: 1, Expire: 30 * 86_400 },
    { ID: cannon, Counts: 1, Expire: 7 * 86_400 },
    { ID: ItemId.Gold, Counts: 1_000_000 },
    { ID: ItemId.TreasureChest, Counts: 1 },
  ].map((Award, i) => ({ ID: i + 1, PropID: material, HaveCnt: 48, ExpendCnt: Math.ceil(ExpendCnt / (i + 1)), Award })),
});

export const answers: Answers = { CannonAndWingConvertInfoResp: () => wares(ItemId.FireStamp, 10229, 10316, 150) };
