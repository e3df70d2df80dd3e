/*
 * Shows the forms for rankings, ladders, lights, reels, payments and running text side by side.
 * The prefab places them, and `sample` gives them their contents and starts those that move. It
 * finds each by its component and takes the first match, so a second form of the same kind would
 * stay without an example.
 */
import { Ladder } from '#common/forms/Ladder';
import type { Step } from '#common/forms/LadderStep';
import { Lights } from '#common/forms/Lights';
import { Marquee } from '#common/forms/Marquee';
import { RankList } from '#common/forms/RankList';
import { Reel } from '#common/forms/Reel';
import { Roll } from '#common/forms/Roll';
import { TopPanel } from '#common/forms/TopPanel';
import type { Node } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { ItemId } from '#rules/ItemId';
import { Shown, startClocks } from './Shown';

/** Forms of which windows are made, filled with examples. */
export default prefab(
  Shown,
  ({ Node, Ranks, Ladder, Lights, Reel, Pay, Buy, Rolling, Countdown, Marquee, Frame, Picture, Text, TopPanel, Row }) => {
    // Places ten cells in two rows of five, 76 apart. Cell 7, for example, is in the lower row at
    // x = -150 + 2 × 76 = 2.
    const cell = (i: number) => <Picture src="res/ui/kit/cell" scale={0.6} x={-150 + (i % 5) * 76} y={i < 5 ? 40 : -40} />;
    return (
      <Node>
        <Frame look="panel" width={560} height={440} x={-370} y={130} />
        <Ranks awards={2} x={-370} y={130} height={420} />
        <Frame look="panel" width={560} height={320} x={300} y={190} />
        <Ladder pinned width={550} x={300} y={190} claim="tapped" />
        <Lights x={80} y={-90} things={Array.from({ length: 10 }, (_, i) => cell(i))} mark={<Frame look="own" width={70} height={70} />} />
        <Frame look="well" width={90} height={90} x={340} y={-90} />
        <Reel
          x={340}
          y={-90}
          height={84}
          things={['1', '2', '3', '4'].map((digit) => <Text string={digit} size={60} outline={0x071a38} />)}
        />
        <Rolling size={40} outline={0x071a38} x={500} y={-70} />
        <Countdown text="game_1607" size={24} outline={0x071a38} x={500} y={-120} />
        <Row x={0} y={-210} gap={16} fit>
          <Pay text="tip_394" cost={[1, 60]} pay="tapped" />
          <Pay cost={[0, 50000]} look="green" pay="tapped" />
          <Buy goods={9022} seal="+20%" />
        </Row>
        <Marquee width={900} y={-340} parts={[]} />
        <TopPanel look="king" title="game_810">
          <Text string="04:26" size={30} outline={0x071a38} />
        </TopPanel>
      </Node>
    );
  },
);

export const sample = (root: Node) => {
  startClocks(root, 4000);
  // Places 1 to 3, with scores that fall by 100,000 from 986,400. The second award has a third
  // number, a week in seconds, so the list shows both kinds.
  const players = ['Captain', 'Pearl2008', 'Tortuga'].map((name, i) => ({
    place: i + 1,
    name,
    face: i + 3,
    score: 986400 - i * 100000,
    awards: [
      [0, 100_000_000],
      [10203, 1, 7 * 86_400],
    ],
  }));
  // The fourth row has a place and an award but no name or score, as when nobody holds that place.
  // Its award is a single pair, while the players above have lists of pairs. The second argument
  // is the row of the player, whose place 128 is far outside the list.
  root.getComponentInChildren(RankList)?.fill([...players, { place: 4, name: '', face: 0, score: '', awards: [ItemId.Diamonds, 5] }], {
    place: 128,
    name: 'You',
    face: 1,
    score: 42300,
    awards: [ItemId.Gold, 5000],
  });
  // Twelve steps with the levels 10 to 21 cover each state: two are reached, the third is the
  // present one with an award to claim, and the rest lie ahead. The second track is locked
  // throughout. Every fifth step is great, which gives the levels 10, 15 and 20.
  const steps = Array.from({ length: 12 }, (_, i): Step => {
    const state = i < 2 ? 'reached' : i === 2 ? 'now' : 'ahead';
    const free = i < 2 ? 'done' : i === 2 ? 'claim' : 'ahead';
    return {
      level: i + 10,
      great: i % 5 === 0,
      state,
      tracks: [
        { awards: [ItemId.Gold, 20000], state: free },
        { awards: [ItemId.Diamonds, 50], state: 'locked' },
      ],
    };
  });
  root.getComponentInChildren(Ladder)?.fill(steps);
  root.getComponentInChildren(TopPanel)?.body.setPosition(-360, -612);
  // The lights, the reel and the rolling number each take 0.8 seconds. That is less than the
  // default `--time` of 1, so a smaller time is needed to see them in motion.
  root.getComponentInChildren(Lights)?.stopAt(7, { seconds: 0.8, rounds: 1 });
  root.getComponentInChildren(Reel)?.stopAt(2, { seconds: 0.8 });
  root.getComponentInChildren(Roll)?.roll(1234567, 0.8);
  root.getComponentInChildren(Marquee)?.say('<color=#ffe27a>Captain</color> has caught the <color=#ff9a7a>Dragon King</color>!');
};
