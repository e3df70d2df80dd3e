/*
 * Draws two reels side by side, a price and a bonus, next to the pack that they make, with buttons
 * below. The index in `reels` decides where a reel stands, which face shows under it and where its
 * lock sits, so the first appears open and the second held. The totals and the price on the large
 * button are fixed texts, not worked out from the reels. `sample` therefore puts both reels where
 * those texts agree, and it needs the built tree, since it looks the reels up there.
 */
import { Marquee } from '#common/forms/Marquee';
import { Reel } from '#common/forms/Reel';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { centreWindow } from './pages/centre';
import { Shown } from './pages/Shown';

const [dark, gold] = [0x071a38, 0xffd23e];
/**
 * Index 0 is the price and index 1 the bonus. `locked` is the text on the button of the held face;
 * both reels carry one, though with the faces chosen in the page just the second is shown.
 */
const reels = [
  { things: ['$0.99', '$4.99', '$10.99', '$20.99', '$49.99', '$107.99'], fade: 0xbfe6ff, locked: 'game_1375' },
  { things: ['+50%', '+100%', '+200%', '+300%', '+500%', '+800%'], fade: gold, locked: 'game_1376' },
] as const;

/** Two reels make a pack: one its price, the other how much it brings on top. Either can be held for the next turn. */
const page = prefab(
  Shown,
  ({ Page, Node, Frame, Marquee, Prize, Reel, Picture, Text, Ribbon, Faces, Price, Button, Light, Rays, Fill, Glint, PictureButton }) => (
    <Page theme="festival">
      <Frame look="well" width={660} height={40} x={-26} y={238} />
      <Marquee width={636} height={38} seconds={12} repeats size={22} x={-26} y={238} />
      <PictureButton src="res/ui/page/help" scale={0.8} x={334} y={238} click="tapped" />
      <Prize width={714} height={330} y={42} color={0x8a34d0} rays={0xff9ad8}>
        {reels.map(({ things, fade, locked }, i) => (
          <Node x={i === 0 ? -250 : -62}>
            <Frame look="well" width={180} height={228} y={34} />
            <Frame look="own" width={180} height={80} y={34} />
            <Reel
              width={172}
              height={220}
              step={74}
              y={34}
              things={things.map((string) => <Text string={string} size={38} outline={dark} fade={fade} width={164} height={50} />)}
            />
            <Faces
              shown={i === 0 ? 'open' : 'held'}
              y={-116}
              ways={{
                open: <Price look="blue" coin="res/img/item/item_1" cost="20" width={176} height={52} click="tapped" />,
                held: <Button text={locked} look="yellow" small size={22} width={176} height={52} click="tapped" />,
              }}
            />
            <Picture src="res/ui/page/lock" scale={0.8} x={i === 0 ? -54 : 76} y={i === 0 ? -114 : 66} />
          </Node>
        ))}
        <Node x={190}>
          <Rays width={330} color={0xffe07a} y={50} />
          <Light width={300} height={260} y={50} color={0xffc85a} opacity={150} />
          <Picture src="res/img/activity/3047/ani_2" scale={1.16} y={66} />
          <Ribbon text="game_1380" look="violet" width={290} height={56} size={27} y={-40} />
          <Text string="64,800,000" size={24} color={0xead4ff} outline={dark} y={-84}>
            <Fill width={136} height={2} color={0xff8a7a} />
          </Text>
          <Text string="583,200,000" size={42} outline={0x6e0a10} fade={gold} width={310} height={52} y={-122} />
          <Glint x={-100} y={110} />
          <Glint x={110} y={40} after={1.6} />
        </Node>
      </Prize>
      <Price
        text="game_1374"
        look="green"
        coin="res/img/item/item_1"
        cost="10"
        small={false}
        size={27}
        width={400}
        height={76}
        x={-156}
        y={-174}
        click="tapped"
      />
      <Button string="$107.99" look="yellow" width={290} height={76} size={36} x={208} y={-174} click="tapped" />
      <Text
        text="tip_392"
        params={['2026.05.01', '2026.05.08']}
        size={22}
        color={0xffe0b4}
        outline={dark}
        width={400}
        height={28}
        x={-156}
        y={-236}
      />
      <Text text="game_186" params={[3]} size={22} color={0xffe0b4} outline={dark} width={290} height={28} x={208} y={-236} />
    </Page>
  ),
);

export default centreWindow(page, 'activity_3047');

export const sample = (root: Node) => {
  // Counted from zero, 5 is the last of the six entries in both lists: $107.99 and +800%. The
  // fixed texts follow from these: 800% on top makes nine times the amount, and 64,800,000 × 9 =
  // 583,200,000. If the lists are reordered or shortened, this number and those texts must follow.
  for (const reel of root.getComponentsInChildren(Reel)) reel.put(5);
  // Colour tags inside the string mark the words that stand out. The price and percentage in it
  // are independent of the reels, and nothing is said if the page has no marquee.
  root
    .getComponentInChildren(Marquee)
    ?.say(
      'Congrats! <color=#ffd34d>VIP8 Captain</color> hunted an <color=#ffd34d>800%</color> coin bonus at a price of only <color=#ffd34d>$4.99</color>!',
    );
};
