/*
 * Sets a seller's banner above a list of packs and wraps the page with centreWindow. The list
 * stays empty until sample generates six packs from the numbers allowed of them.
 */
import type { Pack } from '#common/forms/PackCard';
import { Rows } from '#common/forms/Rows';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { centreWindow } from './pages/centre';
import { Shown } from './pages/Shown';

/** Packs of which there are only so many, and the one who sells them. */
const page = prefab(Shown, ({ Page, Prize, Spine, Speech, Period, Picture, Glint, Packs }) => (
  <Page theme="festival">
    <Prize width={714} height={156} y={180} color={0x2a8ae8} rays={0x9adcff}>
      <Spine src="res/ani/heroes/shopkeeper" play="idle" scale={0.5} x={-262} y={-74} />
      <Speech text="limited_head" size={26} width={330} height={84} x={-10} y={20} />
      <Period string="2026.05.01 - 2026.05.08" width={310} x={-10} y={-52} />
      <Picture src="res/img/prizes/chest_4_open" scale={1.1} x={262} y={2} />
      <Glint x={230} y={40} />
      <Glint x={296} y={10} after={1.5} />
    </Prize>
    <Packs look="lines" buy="tapped" width={722} height={356} y={-84} />
  </Page>
));

export default centreWindow(page, 'activity_3042');

export const sample = (root: Node) => {
  // Goods ids repeat after three, and ?? 7003 serves the type checker, since i % 3 stays within
  // the list. The fourth pack has i = 3: goods 9022, awards of 1,600,000, 8 and 4, and limit [0,
  // 5]. The first has [1, 1], the one pack with nothing left, and the second alone carries a seal.
  root.getComponentInChildren(Rows)?.fill(
    [1, 2, 3, 5, 10, 20].map(
      (allowed, i): Pack => ({
        goods: [9022, 7002, 7003][i % 3] ?? 7003,
        title: 'game_956',
        awards: [
          [0, 400_000 * (i + 1)],
          [10003, 2 * (i + 1)],
          [10018, i + 1],
        ],
        limit: [i === 0 ? 1 : 0, allowed],
        seal: i === 1 ? '+50%' : undefined,
      }),
    ),
  );
};
