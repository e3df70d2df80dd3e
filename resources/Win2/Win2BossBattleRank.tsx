/*
 * Draws a ranking with the player's own points and rank in a bar at the top and a list of bands
 * below. The band row has four frames under one binding, so the view can give the first three
 * places their own look and leave the plain one for the others. It starts with the plain frame and
 * a medal for place 4, and its texts stay empty until the view fills them. The rank reads 未上榜 (not
 * ranked) until it is replaced.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { ItemId } from '#rules/ItemId';
import { BossBandRow } from '#views/activities/steps/BossBandRow';
import { Win2BossBattleRank } from '#views/activities/steps/Win2BossBattleRank';

/**
 * All four frames take this size, so a band keeps its shape when its look changes. The row node is
 * 74 high, which leaves 4 around the frame.
 */
const size = { width: 720, height: 70 };

/**
 * With a gap of 2 and a padding of 4, five bands take 5 x 74 + 4 x 2 = 378 of the 404 that the
 * list has inside, and a sixth would need 454. Longer rankings therefore don't fit in view at
 * once.
 */
const band = prefab(BossBandRow, ({ Node, Faces, Frame, Medal, Text, Items }) => (
  <Node width={size.width} height={74}>
    <Faces
      bind="frame"
      shown="row"
      ways={{
        rank_1: <Frame look="rank_1" {...size} />,
        rank_2: <Frame look="rank_2" {...size} />,
        rank_3: <Frame look="rank_3" {...size} />,
        row: <Frame look="row" {...size} />,
      }}
    />
    <Medal bind="medal" place={4} x={-312} y={1} />
    <Text bind="words" string="" size={24} align="left" outline={dark} width={230} height={34} x={-262} />
    <Text bind="score" string="" size={24} align="right" color={0xffec9a} outline={dark} width={140} height={34} x={112} />
    <Items bind="awards" size={60} gap={5} x={238} />
  </Node>
));

/** The ranking of the hunt for bosses. */
export default prefab(Win2BossBattleRank, ({ Window, Spine, HeroPlace, Frame, Text, Rows }) => (
  <Window theme="festival" title="boss_ranks_title">
    <Frame look="row" width={744} height={62} y={228} />
    <HeroPlace x={-312} y={190} width={110} height={90}>
      <Spine src="res/ani/heroes/pirate" play="idle" scale={0.3} />
    </HeroPlace>
    <Text text="我的BOSS积分：" size={23} color={soft} align="right" width={200} height={30} x={-62} y={228} />
    <Text bind="points" string="0" size={26} outline={dark} fade={0xffe27a} align="left" width={98} height={34} x={-54} y={229} />
    <Text text="我的当前排名：" size={23} color={soft} align="right" width={190} height={30} x={232} y={228} />
    <Text bind="rank" text="未上榜" size={26} outline={dark} fade={0xffe27a} align="left" width={122} height={34} x={240} y={229} />
    <Rows bind="list" row={band} width={740} height={412} gap={2} padding={4} y={-18} />
    <Text text="boss_ranks_note" size={22} color={soft} width={720} height={30} y={-246} />
  </Window>
));

export const answers: Answers = {
  // Value is looked up by the index of the name, so both arrays need the same length. Four names
  // are empty, for places that nobody is named for. Gold falls from 7,000,000 for the first band
  // to 1,000,000 for the seventh, and slice leaves the diamonds out from the fourth band on. The
  // player, at rank 12 with 204,500 points, is below the last listed value of 254,800.
  BossIntegralRankListResp: () => ({
    UserRank: 12,
    UserValue: 204_500,
    Info: ['Captain Coral', 'Neptune', 'Mermaid', '', '', '', ''].map((NickName, i) => ({
      NickName,
      Value: [1_984_200, 1_470_300, 1_160_000, 820_400, 474_100, 331_000, 254_800][i],
      Award: {
        Info: [
          { ID: ItemId.Gold, Counts: 1_000_000 * (7 - i) },
          { ID: ItemId.Horn, Counts: 5 },
          { ID: ItemId.Diamonds, Counts: 500 },
        ].slice(0, i < 3 ? 3 : 2),
      },
    })),
  }),
};
