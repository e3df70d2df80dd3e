/*
 * Shows three packs in a row beneath a banner with a speaking figure, and price tabs to switch
 * between sets of them. The markup leaves both tabs and packs empty, and `sample` fills them. The
 * packs differ in the optional fields they carry, which lets one list show a bought, an open and a
 * locked pack.
 */
import type { Pack } from '#common/forms/PackCard';
import { Pages } from '#common/forms/Pages';
import { Rows } from '#common/forms/Rows';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { centreWindow } from './pages/centre';
import { Shown } from './pages/Shown';

/** Three packs at a price, each of which opens the next, richer one, and the god who gives them away. */
const page = prefab(Shown, ({ Page, Prize, Spine, Speech, Picture, Glint, Pages, Packs, Period }) => (
  <Page theme="festival">
    <Prize width={714} height={136} y={190} color={0xe8602a} rays={0xffe07a}>
      <Spine src="res/ani/heroes/wealth" play="idle" scale={0.42} x={-262} y={-62} />
      <Speech text="year_cut" size={26} width={290} height={84} x={-14} y={12} />
      <Picture src="res/img/prizes/chest_3_open" scale={1.1} x={268} y={2} />
      <Glint x={236} y={36} />
      <Glint x={300} y={6} after={1.5} />
    </Prize>
    <Pages panel={false} change="tapped" tabWidth={122} width={738} height={338} y={-101} />
    <Period string="2027.02.14" width={180} x={266} y={94} />
    <Packs look="lines" buy="tapped" width={722} height={338} y={-96} />
  </Page>
));

export default centreWindow(page, 'activity_3029');

export const sample = (root: Node) => {
  // Index 1 because the page's own `Pages` is expected to come second in the tree, after one that
  // stands around the page.
  root.getComponentsInChildren(Pages)[1]?.fill(
    ['$0.99', '$4.99', '$14.99', '$29.99'].map((text) => ({ text })),
    1,
  );
  // The amounts double from pack to pack: 1,200,000, then 2,400,000, then 4,800,000 of item 0, and
  // 60, 120 and 240 of item 1. The first has used its limit of 1, the second bears a tag and a
  // seal, and the third is locked with a note in place of an old price. `satisfies` checks each
  // pack against the type without widening the list to it.
  root.getComponentInChildren(Rows)?.fill([
    {
      goods: 7003,
      title: 'game_1278',
      awards: [
        [0, 1_200_000],
        [1, 60],
        [10000, 5],
        [10003, 5],
      ],
      was: '$6.99',
      limit: [1, 1],
    },
    {
      goods: 7003,
      title: 'game_1279',
      awards: [
        [0, 2_400_000],
        [1, 120],
        [10018, 1],
        [10512, 1],
      ],
      was: '$9.99',
      tag: 'game_1281',
      seal: '+50%',
    },
    {
      goods: 7003,
      title: 'game_956',
      awards: [
        [0, 4_800_000],
        [1, 240],
        [10018, 2],
        [10041, 1],
      ],
      note: '购买上一档后解锁',
      locked: 'ui_shop_locked',
    },
  ] satisfies Pack[]);
};
