/*
 * Lays out the end of a match, with fixed texts on the left and a ranking on the right. The two
 * item strips and the rank list are left empty in the page; sample finds them by component type
 * below the given root and fills them, so the tree must be built first.
 */
import { ItemStrip } from '#common/forms/ItemStrip';
import { RankList } from '#common/forms/RankList';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { dark, soft } from '../../src/prefab/kit/letters';
import { Shown } from './pages/Shown';

/**
 * Index 0 stands at y -70 in the 'row' frame, index 1 at -70 - 92 = -162 in the 'own' frame.
 */
const places = [
  { text: 'game_1413', place: 12 },
  { text: 'game_1414', place: 1 },
] as const;

/** How a match for coupons has ended: the player's places in all rooms and at the table, and the best of all. */
export default prefab(Shown, ({ Button, Frame, Items, Node, Picture, Ranks, Rays, Text, Window }) => (
  <Window theme="ice" title="game_884" width={900}>
    <Rays width={330} x={-288} y={152} />
    <Picture src="res/img/contest/cup" x={-288} y={148} />
    <Text text="game_1412" params={['200', '1,960']} size={23} outline={dark} width={250} x={-288} y={22} />
    {places.map(({ text, place }, i) => (
      <Node x={-288} y={-70 - i * 92}>
        <Frame look={i ? 'own' : 'row'} width={250} height={84} />
        <Text text={text} size={22} align="left" color={soft} outline={dark} width={132} height={30} x={-112} y={20} />
        <Text text="game_83" params={[place]} size={28} align="left" outline={dark} width={132} height={38} x={-112} y={-14} />
        <Items size={66} x={78} />
      </Node>
    ))}
    <Frame look="panel" width={550} height={410} x={128} y={14} />
    <Ranks width={540} height={400} x={128} y={14} />
    <Text text="game_1415" params={['10:30']} size={23} align="left" outline={dark} width={330} wrap x={-140} y={-244} />
    <Button text="game_1357" width={190} height={60} x={306} y={-244} click="tapped" />
  </Window>
));

export const sample = (root: Node) => {
  const names = ['Captain', 'Pearl2008', 'Tortuga', 'Starfish', 'Marina', 'Otter77', 'Old Salt'];
  // Faces begin at 2 because the player's own entry takes face 1. Scores fall from 8240 to 8240 -
  // 6 * 640 = 4400, which keeps these seven above the player's 1960.
  const players = names.map((name, i) => ({ place: i + 1, name, face: i + 2, score: 8240 - i * 640, awards: [2, 200] }));
  root.getComponentInChildren(RankList)?.fill(players, { place: 12, name: 'You', face: 1, score: 1960 });
  // Relies on the strips coming back in the order of places: the first belongs to place 12 and
  // gets null, the second to place 1 and gets an award.
  const [all, table] = root.getComponentsInChildren(ItemStrip);
  all?.fill(null);
  table?.fill([2, 50]);
};
