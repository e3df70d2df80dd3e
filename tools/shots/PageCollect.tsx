/*
 * Shows a page where sets of collected things are swapped for tokens, under a banner with the
 * token and a button to the page that uses them. The markup holds the frame and an empty list of
 * barters; `sample` turns `sets` into the offers for it.
 */
import type { Offer } from '#common/forms/BarterOffer';
import { Rows } from '#common/forms/Rows';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { centreWindow } from './pages/centre';
import { Shown } from './pages/Shown';

/** Sets of things from the sea are swapped for tokens, and these for great goods on the next page. */
const page = prefab(Shown, ({ Page, Prize, Spine, Picture, Text, Button, Glint, Barter }) => (
  <Page theme="festival">
    <Prize width={714} height={168} y={174} color={0xff6a34} rays={0xffe07a}>
      <Spine src="res/ani/heroes/yearbeast" play="idle" scale={0.52} x={-252} y={-74} />
      <Text text="year_sets" size={27} lineHeight={32} outline={0x6e0a10} fade={0xffe27a} width={270} height={104} wrap x={-14} y={6} />
      <Picture src="res/img/item/item_10585" scale={1.1} x={240} y={40} />
      <Button text="activity_3028" look="yellow" width={210} height={60} size={26} x={236} y={-44} click="tapped" />
      <Glint x={204} y={64} />
      <Glint x={-180} y={50} after={1.6} />
    </Prize>
    <Barter given={4} buy="tapped" width={720} height={346} y={-88} />
  </Page>
));

/**
 * The second name is also the text of the yellow button in the banner.
 */
export default centreWindow(page, 'activity_3027', 'activity_3028');

/**
 * Each entry holds the things to give, the tokens received and the limit. The longest has four
 * things, the number the markup allows with `given={4}`.
 */
const sets = [
  [[10578, 10579, 10580, 10584], 20, 5],
  [[10578, 10581, 10582], 12, 10],
  [[10583, 10584, 10579], 10, 15],
  [[10580, 10582], 6, 20],
  [[10578, 10583], 5, 30],
] as const;

export const sample = (root: Node) => {
  // Each thing costs 2, and stocks start at 3, except the third thing of the second set, where 1
  // falls short. Item 0 comes on top at 20,000 a token, so 20 tokens bring 400,000.
  root.getComponentInChildren(Rows)?.fill(
    sets.map(
      ([things, tokens, limit], i): Offer => ({
        cost: things.map((id) => [id, 2] as const),
        have: things.map((_, k) => (i === 1 && k === 2 ? 1 : 3 + k)),
        awards: [
          [10585, tokens],
          [0, tokens * 20_000],
        ],
        limit: [i, limit],
      }),
    ),
  );
};
