/*
 * Builds a festival window with a prize wheel and a hero at the left, claims and draw buttons at
 * the right, and a line of news across the top. Inside the markup Pages, Marquee and Draws are the
 * tags handed to the callback, which shadow the imported classes; `sample` uses the classes to
 * find the built parts. The table of prizes feeds both, giving the wheel its sectors and the cells
 * their items.
 */
import type { Claim } from '#common/forms/ClaimRow';
import { Draws } from '#common/forms/Draws';
import { Marquee } from '#common/forms/Marquee';
import { Pages } from '#common/forms/Pages';
import { Rows } from '#common/forms/Rows';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { fillCells, Shown } from './pages/Shown';

const tabs = ['art_180', 'art_181', 'art_182'] as const;
const [red, cream, gold] = [0xe8382a, 0xfff0c8, 0xffb52e];
/**
 * `counts` runs parallel to this list and `great` holds indexes into it, so an entry added or
 * moved here must be followed in both.
 */
const prizes = [0, 0, 10589, 10594, 10254, 20000, 10018, 1, 10041, 10339];
const counts = ['100K', '150K', '1', '1', '', '2', '1', '88', '3', ''];
/**
 * These two sectors are gold; the others are cream at odd indexes and red at even ones. With ten
 * sectors no neighbours match, even where the wheel closes: 9 is gold and 0 is red.
 */
const great = [4, 9];

/** A festival's wheel, what many turns bring, and news of who has won. */
export default prefab(
  Shown,
  ({ Window, Pages, Frame, Picture, Text, Marquee, Wheel, Node, Item, HeroPlace, Spine, CheckBox, Claims, Draws, Period }) => (
    <Window theme="festival" title="side_qilin" onHelp="tapped" width={980}>
      <Period string="2027.02.05 - 2027.02.14" width={300} x={300} y={230} />
      <Pages tabs={tabs.map((text) => ({ text }))} width={912} height={484} y={-38} />
      <Frame look="well" width={886} height={38} y={176} />
      <Marquee width={860} height={36} seconds={12} repeats size={22} y={176} />
      <Wheel
        x={-214}
        y={-70}
        scale={0.9}
        colors={prizes.map((_, i) => (great.includes(i) ? gold : i % 2 ? cream : red))}
        prizes={prizes.map((_, i) => (
          <Node>
            <Item look={null} size={84} y={14} />
            <Text string={counts[i]} size={24} outline={0x4a1204} y={-32} />
          </Node>
        ))}
      >
        <Picture src="res/img/item/item_10595" scale={0.76} />
      </Wheel>
      <HeroPlace x={-416} y={-290}>
        <Spine src="res/ani/heroes/yearbeast" play="idle" scale={0.48} />
      </HeroPlace>
      <CheckBox text="game_1132" click="tapped" scale={0.9} x={-112} y={-262} />
      <Claims claim="tapped" awards={1} width={438} height={250} x={232} y={28} />
      <Draws texts={['tip_394', 'tip_395']} item={10595} costs={[1, 9]} draw="tapped" lacks="tapped" width={430} x={232} y={-162} />
      <Text
        text="勇士令牌通过打麒麟或购买勇士礼包获得"
        size={22}
        lineHeight={25}
        color={0xbfdcff}
        width={420}
        height={52}
        wrap
        x={232}
        y={-250}
      />
    </Window>
  ),
);

export const sample = (root: Node) => {
  const pages = root.getComponentInChildren(Pages);
  // Hands the tabs back unchanged, so only the second argument is new: 2 is the last index of the
  // three.
  pages?.fill(pages.tabs, 2);
  fillCells(
    root,
    prizes.map((id) => [id]),
  );
  // Only the first need, 10, is met by the 12 in hand, which is why index 0 alone can be claimed.
  // The state goes by index and not by comparison, so a change of `have` must be followed there.
  // Awards run from 100,000 to 1,000,000.
  root.getComponentInChildren(Rows)?.fill(
    [10, 20, 50, 100].map(
      (need, i): Claim => ({
        text: 'game_1056',
        params: [need],
        have: 12,
        need,
        state: i === 0 ? 'claim' : 'wait',
        awards: [0, need * 10_000],
      }),
    ),
  );
  // 14 covers both costs of the draws, 1 and 9.
  for (const draws of root.getComponentsInChildren(Draws)) draws.have = 14;
  root
    .getComponentInChildren(Marquee)
    ?.say('Congrats! <color=#ffd34d>VIP8 Captain</color> spun the wheel and got <color=#ffd34d>88 diamonds</color>!');
};
