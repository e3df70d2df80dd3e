/*
 * Sets out a contest window with the hero, a bobbing picture, five stars and the rules on the
 * left, and the ranking on the right. Stars and rules are drawn from constants when the prefab is
 * built, whereas the ranking and the clock are filled by sample.
 */
import { RankList } from '#common/forms/RankList';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { dark, soft } from '../../src/prefab/kit/letters';
import { moves, sway } from '../../src/prefab/kit/moves';
import { Shown, startClocks } from './pages/Shown';

/**
 * How many of the five stars are lit, from 0 to 5. With 4, indices 0 to 3 take the plain star and
 * index 4 the one ending in _off.
 */
const stars = 4;
/** As the contest's table has them: what counts, where, and from what on. */
const told = ['Highest multiple of one catch', 'Dragon Girl and Dragon King rooms', 'Ranked from x600 on'];

/** What the fishing kings compete in, and how they stand. */
export default prefab(Shown, ({ Button, Frame, HeroPlace, Node, Picture, Ranks, Text, TimeLeft, Window }) => (
  <Window theme="everyday" title="contest_king" onHelp="tapped" width={900}>
    <TimeLeft shape="minutes" width={140} x={330} y={242} />
    <HeroPlace rays color={0xffe07a} height={230} width={170} x={-288} y={-14} />
    <Node x={-288} y={112} parts={[moves({ y: sway(104, 124, 2.8) })]}>
      <Picture src="res/img/fishingkingC/ani/6" scale={1.12} />
    </Node>
    {[0, 1, 2, 3, 4].map((i) => (
      <Picture src={`res/img/fishingkingC/star${i < stars ? '' : '_off'}`} x={-288 + (i - 2) * 40} y={8} />
    ))}
    <Frame look="row" width={252} height={212} x={-288} y={-122} />
    {told.map((line, i) => (
      <Text
        string={line}
        size={i ? 22 : 25}
        color={i ? soft : 0xffec9a}
        outline={dark}
        lineHeight={26}
        width={230}
        x={-288}
        y={-54 - i * 66}
      />
    ))}
    <Frame look="panel" width={550} height={410} x={128} y={14} />
    <Ranks width={540} height={400} x={128} y={14} />
    <Button text="tip_618" look="yellow" width={230} height={62} size={29} x={128} y={-244} click="tapped" />
  </Window>
));

export const sample = (root: Node) => {
  startClocks(root, 1250);
  // Places, faces, VIP levels and scores all follow from the position in this list, so it has to
  // be in ranking order. Scores fall by 140 a place, from x1800 to x960. Faces start at 2 because
  // the player's own row uses 1.
  const names = ['Captain', 'Pearl2008', 'Tortuga', 'Starfish', 'Marina', 'Otter77', 'Old Salt'];
  const players = names.map((name, i) => ({
    place: i + 1,
    name,
    face: i + 2,
    vip: 8 - i,
    score: `x${1800 - i * 140}`,
    awards: [10018, 5 - i],
  }));
  // The player's own row is passed apart from the list. Its x240 is below the x600 that the rules
  // ask for, which goes with place 0.
  root.getComponentInChildren(RankList)?.fill(players, { place: 0, name: 'You', face: 1, score: 'x240' });
};
