/*
 * Shows the pools of two rooms on either side of a pig, with a list of winners below. The list
 * builds its rows from the winner prefab, whose named parts start empty and wait for PigWinnerRow
 * to fill them. Both pool counters are bound under the one name pools, while the buttons below
 * them call separate handlers, onFirst and onSecond. The testing reply carries both the pools and
 * the winners in one message.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { Activity3022 } from '#views/activities/Activity3022';
import { PigWinnerRow } from '#views/activities/PigWinnerRow';

/**
 * Shared by the row and both of its frames, so switching the frame never changes the area covered.
 * Three rows with two gaps of 4 take 176 of the list's height of 186, so a fourth has to be
 * scrolled to.
 */
const size = { width: 700, height: 56 };

/**
 * The frame starts with its plain look, and the other one, best, is there for the view to switch
 * to. The texts form two columns of two lines, at 12 and -13.
 */
const winner = prefab(PigWinnerRow, ({ Count, Faces, Frame, Node, Picture, Text }) => (
  <Node {...size}>
    <Faces bind="frame" shown="row" ways={{ best: <Frame look="rank_1" {...size} />, row: <Frame look="row" {...size} /> }} />
    <Picture bind="badge" scale={0.56} x={-306} />
    <Text bind="words" string="" size={23} align="left" outline={dark} width={190} height={28} x={-262} y={12} />
    <Text bind="ago" string="" size={22} align="left" color={soft} width={190} height={26} x={-262} y={-13} />
    <Text bind="room" string="" size={22} outline={dark} width={190} height={28} x={10} y={12} />
    <Text bind="share" string="" size={22} color={soft} width={190} height={26} x={10} y={-13} />
    <Count bind="gold" icon="res/img/item/item_0" iconScale={0.5} width={200} x={230} />
  </Node>
));

/**
 * Keep the left room first: the counters share one bound name, so their order matters, whereas the
 * handler travels with its entry.
 */
const pools = [
  { name: 'game_86', look: 'violet', x: -232, go: 'onFirst' },
  { name: 'game_87', look: 'blue', x: 232, go: 'onSecond' },
] as const;

/** A golden pig between the pools of two rooms, and the players who have won the most from them. */
export default prefab(Activity3022, ({ Button, Frame, Glint, Growing, Light, Node, Page, Picture, Help, Prize, Ribbon, Rows, Text }) => (
  <Page theme="festival">
    <Prize width={714} height={256} y={132} color={0xc83a6a} rays={0xffe07a}>
      <Light width={360} height={310} color={0xffd86a} opacity={160} />
      <Picture src="res/img/qhsdzcjb/pig4" scale={0.86} y={8} />
      {pools.map(({ name, look, x, go }) => (
        <Node x={x}>
          <Ribbon text={name} look={look} width={226} height={54} size={26} y={92} />
          <Frame look="well" width={224} height={88} y={20} />
          <Text text="art_90" size={22} outline={dark} width={210} height={28} y={44} />
          <Growing bindAll="pools" font="res/font/pool" size={24} step={8} every={0.05} y={8} />
          <Button text="tip_334" width={180} height={62} y={-70} click={go} />
        </Node>
      ))}
      <Glint x={-60} y={80} />
      <Glint x={80} y={36} after={1.5} />
    </Prize>
    <Text text="game_924" size={21} lineHeight={24} outline={dark} width={640} height={50} wrap x={-30} y={-24} />
    <Help scale={0.8} x={328} y={-24} click="onRules" />
    <Text text="game_921" size={24} color={soft} width={640} height={30} y={-64} />
    <Rows bind="list" row={winner} empty="activity_no_winners" width={714} height={186} gap={4} y={-173} />
  </Page>
));

/**
 * Date.now counts milliseconds, and the TimeStamp values below are in whole seconds.
 */
const now = () => Math.floor(Date.now() / 1000);

export const answers: Answers = {
  // Scene matches the Level of a pool, and Score is Proportion percent of that pool. Neptune, at
  // index 1, has Scene 3 and 30 percent of 18,420,000, which is 5,526,000; change these numbers
  // together. The times lie 9000 * (i * i + 1) seconds back, so 2.5, 5, 12.5 and 25 hours, and the
  // last winner is more than a day old. They are worked out when the reply is made, so the ages
  // stay the same however late it is asked for.
  SearchJinzhuScore: () => ({
    PoolInfo: [
      { Level: 3, Pool: 18_420_000 },
      { Level: 4, Pool: 54_800_000 },
    ],
    RankInfo: ['Captain Coral', 'Neptune', 'Mermaid', 'Old Salt'].map((NickName, i) => ({
      NickName,
      VipLevel: 9 - i,
      TimeStamp: now() - 9000 * (i * i + 1),
      Scene: i === 1 ? 3 : 4,
      Proportion: [60, 30, 20, 5][i],
      Score: [32_880_000, 5_526_000, 10_960_000, 2_740_000][i],
    })),
  }),
};
