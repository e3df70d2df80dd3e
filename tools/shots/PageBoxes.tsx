/*
 * Lays out a festival page with two prize boxes side by side and, in `sample`, puts example
 * content on it. The markup is built from `boxes`, one panel for each entry, and `centreWindow`
 * wraps the result for export. `sample` works on the root of a built tree and looks parts up by
 * component class, so the order of the panels decides which data each gets.
 */
import { Draws } from '#common/forms/Draws';
import { ItemStrip } from '#common/forms/ItemStrip';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { centreWindow } from './pages/centre';
import { Shown, startClocks } from './pages/Shown';

/**
 * The first entry stands at x -181 and any later one at 181, so a third entry would land on top of
 * the second.
 */
const boxes = [
  { name: '豪华盲盒', look: 2, item: 10141, costs: [50, 500], color: 0x2a6ad8, rays: 0x9adcff, ribbon: 'blue' },
  { name: '至尊盲盒', look: 3, item: 10142, costs: [20, 200], color: 0xc83a1a, rays: 0xffe07a, ribbon: 'red' },
] as const;

/** Two boxes of surprises, each for tokens of its own, with the best that may be in them above. */
const page = prefab(Shown, ({ Page, Node, Prize, Picture, Ribbon, Items, Draws, Button, PictureButton, TimeLeft, Glint }) => (
  <Page theme="festival">
    <TimeLeft width={164} x={-275} y={238} />
    <PictureButton src="res/ui/page/help" scale={0.86} x={332} y={238} click="tapped" />
    {boxes.map(({ name, look, item, costs, color, rays, ribbon }, i) => (
      <Node x={i === 0 ? -181 : 181}>
        <Prize width={352} height={330} y={46} color={color} rays={rays}>
          <Items size={78} y={112} />
          <Picture src={`res/img/prizes/box_${look}`} scale={1.06} y={-40} />
          <Picture src={`res/img/prizes/lid_${look}`} scale={1.06} y={22} />
          <Ribbon text={name} look={ribbon} width={300} height={58} size={27} y={-136} />
          <Glint x={-90} y={40} after={i} />
          <Glint x={100} y={-20} after={i + 1.7} />
        </Prize>
        <Draws texts={['开盒1次', '开盒10次']} item={item} costs={costs} draw="tapped" lacks="tapped" width={348} y={-190} />
        <Button text="art_138" look="blue" small width={168} height={44} size={22} x={i === 0 ? 86 : -86} y={238} click="tapped" />
      </Node>
    ))}
  </Page>
));

export default centreWindow(page, 'activity_3059');

export const sample = (root: Node) => {
  // Read as seconds, this is four days: 4 × 86,400.
  startClocks(root, 345_600);
  // Each panel holds one strip, so this relies on the search finding them in the order of `boxes`.
  const [left, right] = root.getComponentsInChildren(ItemStrip);
  left?.fill([
    [10232, 1, 30 * 86_400],
    [10018, 5],
    [0, 5_000_000],
  ]);
  right?.fill([
    [10240, 1],
    [10326, 1],
    [10041, 10],
  ]);
  root.getComponentsInChildren(Draws).forEach((draws, i) => {
    // With costs of 50 and 500, 640 pays for either draw; against 20 and 200, 85 pays for the
    // single one only, so both cases can be seen.
    draws.have = [640, 85][i] ?? 0;
  });
};
