/*
 * Puts a level with its two prizes beside a list of deeds under four tabs, and exports the page by
 * way of `sailWindow`. Level, progress and captions are fixed in the layout. `sample` chooses a
 * tab, then fills the two strips of the panel and the rows of the list, all found by component
 * from the root.
 */
import type { Claim } from '#common/forms/ClaimRow';
import { ItemStrip } from '#common/forms/ItemStrip';
import { Rows } from '#common/forms/Rows';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { chooseTab, Shown } from './pages/Shown';
import { dark, sailWindow } from './pages/sail';

/**
 * One tab for each label, centred about x 0 by (i - 1.5) * 178: -267, -89, 89 and 267. The first
 * is checked.
 */
const lists = ['game_1084', 'game_1085', 'game_1086', 'game_1087'] as const;

/** Deeds in three lists; their points raise a level, which brings a prize, and a second one to those who have bought it. */
const page = prefab(Shown, ({ Page, Prize, Picture, Text, Bar, Items, Frame, Button, Tabs, SideTab, Claims, Ribbon }) => (
  <Page theme="festival">
    <Tabs y={214}>
      {lists.map((text, i) => (
        <SideTab text={text} size={23} checked={i === 0} width={174} height={66} x={(i - 1.5) * 178} click="tapped" />
      ))}
    </Tabs>
    <Prize width={206} height={428} x={-252} y={-44} color={0xe0662a} rays={0xffe07a}>
      <Bar look="blue" width={150} height={30} value={0.4} x={18} y={176}>
        <Text string="40/100" size={22} outline={dark} x={8} y={1} />
      </Bar>
      <Picture src="res/ui/theme/festival/dial" scale={0.66} x={-62} y={174}>
        <Text string="12" size={44} outline={0x6b3208} />
      </Picture>
      <Ribbon text="game_1098" params={[13]} width={216} height={54} size={23} y={116} />
      <Items size={76} gap={8} y={50} />
      <Frame look="own" width={184} height={122} y={-64} />
      <Text text="game_374" size={23} outline={dark} fade={0xffd23e} width={130} height={30} y={-24} />
      <Items size={74} gap={8} y={-76} />
      <Picture src="res/ui/page/lock" scale={0.9} x={80} y={-12} />
      <Button text="art_13" width={184} height={62} y={-168} click="tapped" />
    </Prize>
    <Claims points awards={1} claim="tapped" go="tapped" width={516} height={438} x={108} y={-46} />
  </Page>
));

export default sailWindow(page);

export const sample = (root: Node) => {
  chooseTab(root, 2);
  // Relies on the order of the layout: the upper strip is found first and the one in the framed
  // part second. Exchanging them there would exchange the awards, and a strip that is not found is
  // passed over.
  const [free, paid] = root.getComponentsInChildren(ItemStrip);
  free?.fill([
    [0, 90_000],
    [10001, 5],
  ]);
  paid?.fill([
    [0, 360_000],
    [10000, 5],
  ]);
  // What can be claimed comes first and what is done last. The state is given apart from the
  // counts because they can't tell it alone: 2 of 2 is still to be claimed, while 1 of 1 is
  // already done.
  root.getComponentInChildren(Rows)?.fill([
    { text: 'Cfgbycj1014', have: 2, need: 2, awards: [20000, 1], points: 20, state: 'claim' },
    { text: 'Cfgbycj1018', have: 1, need: 2, awards: [20000, 1], points: 70, state: 'go' },
    { text: 'Cfgbycj1021', have: 0, need: 1, awards: [20000, 2], points: 150, state: 'go' },
    { text: 'Cfgbycj1022', have: 0, need: 1, awards: [20000, 3], points: 200, state: 'go' },
    { text: 'Cfgbycj1013', have: 1, need: 1, awards: [20000, 1], points: 10, state: 'done' },
  ] satisfies Claim[]);
};
