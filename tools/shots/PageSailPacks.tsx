/*
 * Shows a banner with a pirate and an open chest above a list of packs, and exports the page by
 * way of `sailWindow`. `sample` chooses a tab and fills the list with three packs that differ in
 * goods, gold and whether they are bought.
 */
import type { Pack } from '#common/forms/PackCard';
import { Rows } from '#common/forms/Rows';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { chooseTab, Shown } from './pages/Shown';
import { dark, sailWindow } from './pages/sail';

/** Packs for the voyage, each once, and who fetches them. */
const page = prefab(Shown, ({ Page, Prize, Spine, Text, Packs, Glint, Picture }) => (
  <Page theme="festival">
    <Prize width={710} height={176} y={168} color={0x2a8ae8} rays={0x9adcff}>
      <Spine src="res/ani/heroes/pirate" play="idle" scale={0.62} x={-236} y={-84} />
      <Picture src="res/img/prizes/chest_3_open" scale={1.1} x={-120} y={-46} />
      <Text text="game_1093" size={40} outline={dark} fade={0xffd23e} width={360} height={56} x={130} y={22} />
      <Text text="game_1092" params={[1]} size={24} outline={dark} width={360} height={32} x={130} y={-32} />
      <Glint x={-150} y={-20} />
      <Glint x={300} y={50} after={1.4} />
    </Prize>
    <Packs look="lines" buy="tapped" width={724} height={346} y={-92} />
  </Page>
));

export default sailWindow(page);

export const sample = (root: Node) => {
  chooseTab(root, 3);
  // The amount of id 1 follows from the gold: 1,200,000 / 20,000 = 60, so gold should be a
  // multiple of 20,000 to keep it whole. The limit is one, which makes the first pack used up at 1
  // of 1. `rest` comes last and may replace any field.
  const pack = (goods: number, gold: number, bought: number, rest: Partial<Pack> = {}): Pack => ({
    goods,
    title: 'game_1068',
    awards: [
      [0, gold],
      [1, gold / 20_000],
      [10743, 5],
      [10001, 10],
    ],
    limit: [bought, 1],
    ...rest,
  });
  root
    .getComponentInChildren(Rows)
    ?.fill([pack(9022, 1_200_000, 1), pack(7002, 6_000_000, 0, { seal: '+50%' }), pack(7003, 12_800_000, 0)]);
};
