/*
 * Builds the windows with past rankings of the world bosses. lastBlow makes the panel on the left,
 * which the result windows use too, and bossRanks puts it beside a ranking whose two arrows call
 * onBtnLeft and onBtnRight. Made-up rankings come from past, which the tortoise's window calls
 * with another material.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { ItemId } from '#rules/ItemId';
import type { WorldBossName } from '#views/worldBosses/bosses';
import { LastBlow } from '#views/worldBosses/LastBlow';
import { Win2holyMonsterRank } from '#views/worldBosses/Win2holyMonsterRank';
import { bossLooks } from '../Win1/Win1holyMonsterFish';

/** The boss, with the player who dealt the last blow below it. */
export const lastBlow = (boss: WorldBossName) => {
  // The size scales the skeleton both ways, but turned enters only the horizontal scale, so a
  // value of -1 mirrors the boss without turning it upside down.
  const { skeleton, play, size, turned, color, rays } = bossLooks[boss];
  return prefab(LastBlow, ({ Text, Prize, Ribbon, Items, Spine, Glint }) => (
    <Prize width={270} height={530} color={color} rays={rays}>
      <Spine src={`res/ani/newfishani/${skeleton}`} play={play} scale={[0.4 * size * turned, 0.4 * size]} y={130} />
      <Ribbon text="game_1381" width={284} height={58} size={27} y={-10} />
      <Text bind="lastNick" string="" size={26} outline={dark} width={240} height={34} y={-74} />
      <Text bind="lastVip" string="" size={22} outline={dark} fade={0xffd23e} width={240} height={30} y={-108} />
      <Items bind="lastAwards" size={76} gap={4} y={-180} />
      <Glint x={-96} y={190} />
    </Prize>
  ));
};

export const bossRanks = (boss: WorldBossName) =>
  prefab(
    Win2holyMonsterRank,
    ({ Window, Arrow, Frame, Text, Ranks, Use }) => (
      <Window theme="treasure" title="game_178" width={980}>
        <Use prefab={lastBlow(boss)} bind="last" x={-318} y={-12} />
        <Frame look="well" width={430} height={48} x={146} y={226} />
        <Text bind="dataLab" string="" size={26} outline={dark} fade={0xffec9a} width={400} height={36} x={146} y={226} />
        <Arrow bind="btnLeft" x={-110} y={226} click="onBtnLeft" />
        <Arrow bind="btnRight" right x={402} y={226} click="onBtnRight" />
        <Frame look="panel" width={620} height={446} x={146} y={-28} />
        <Ranks bind="ranks" width={608} height={520} x={146} y={-70} />
        <Text bind="period" string="" size={22} color={soft} outline={dark} width={600} height={28} x={146} y={-268} />
      </Window>
    ),
    { boss },
  );

/** The players who have hit the white tiger the most. */
export default bossRanks('tiger');

const names = ['Captain Coral', 'Neptune', 'Mermaid', 'Old Salt', 'Jonah', 'Otter', 'Marina'];

export const past = (material: number) => {
  // Damage falls by 21,700,000 with each place, from 240,000,000 to 109,800,000 for the seventh.
  // The first three get 100, 75 and 50 million gold, and the others get 9 of the material, so both
  // kinds of award appear in the list.
  const List = names.map((NickName, i) => ({
    ID: i + 1,
    NickName,
    VipLevel: 8 - i,
    Damage: 240_000_000 - i * 21_700_000,
    Award: { Info: [i < 3 ? { ID: ItemId.Gold, Counts: (4 - i) * 25_000_000 } : { ID: material, Counts: 9 }] },
  }));
  // The last blow goes to the second player, which shows that it needn't come from the first.
  // Award has to follow the spread, or the player's ranking award would replace the one for the
  // blow.
  const Last = {
    ...List[1],
    Award: {
      Info: [
        { ID: material, Counts: 18 },
        { ID: ItemId.TreasureChest, Counts: 10 },
        { ID: ItemId.Gold, Counts: 12_000_000 },
      ],
    },
  };
  // Months count from zero in Date.UTC, so 11 is December, and the division turns milliseconds
  // into seconds. The three days share the same List and Last objects, so changing one day's list
  // would change them all.
  return { RankInfo: [1, 2, 3].map((day) => ({ Date: Date.UTC(2026, 11, day, 13, 10) / 1000, List, Last })), PageNum: 1, PageCount: 2 };
};

export const answers: Answers = { WorldBossPastRankResp: () => past(ItemId.FireStamp) };
