/*
 * Draws two reward tracks side by side, each with a list of levels and an area below it for buying
 * or claiming. One function builds both tracks, and one row prefab serves both lists, so a change
 * to either shows on both sides. The tracks sit on a page node that carries the swipe part, and
 * the arrows at its edges call the view to turn the page. The window's sample and most canned
 * answers come from the general wealth module.
 */
import { Swipe } from '#common/forms/Swipe';
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { part } from '#prefab/Spec';
import type { TextName } from '#prefab/tag';
import { CaishenJjItemStr } from '#views/wealth/CaishenJjItemStr';
import { CaishenJjStr } from '#views/wealth/CaishenJjStr';
import { Win1Csjj } from '#views/wealth/Win1Csjj';
import { answers as wealth } from './godofwealth/godofwealthtype1';

/**
 * The width is that of the list, 388, less two paddings of 6. The frame of a claimable row is 4
 * units taller, so it reaches 2 units into the gap of 4 on either side and doesn't touch its
 * neighbours.
 */
const size = { width: 376, height: 50 };

/**
 * The faces change only the background and the mark at the right end. The level and the gold are
 * drawn after them and outside them, so they stay visible in all four states. A row starts as
 * locked until the view chooses a face.
 */
const row = prefab(CaishenJjItemStr, ({ Node, Faces, Frame, Claimable, Picture, Text }) => (
  <Node {...size}>
    <Faces
      bind="face"
      shown="locked"
      ways={{
        locked: (
          <Frame look="row" {...size}>
            <Picture src="res/ui/page/lock" scale={0.8} x={162} />
          </Frame>
        ),
        ahead: <Frame look="row" {...size} />,
        ready: (
          <Node>
            <Claimable width={364} height={40} />
            <Frame look="own" width={376} height={54} />
          </Node>
        ),
        taken: (
          <Frame look="row" {...size}>
            <Picture src="res/ui/kit/stamp" scale={0.6} x={160} />
          </Frame>
        ),
      }}
    />
    <Text bind="level" string="" size={24} outline={dark} align="left" width={100} height={32} x={-172} />
    <Picture src="res/img/item/item_0" scale={0.42} x={-54} />
    <Text bind="gold" string="" size={25} color={0xffe37a} outline={dark} align="left" width={170} height={34} x={-28} />
  </Node>
));

/**
 * Makes a new prefab on each call, differing only in title and colours; the seal takes the colour
 * that the ribbon doesn't have, so it stands out. The area at the foot shows one of four ways:
 * buy, claim, wait or done. Only claim has a button wired to onBtnClick, with a red point on it,
 * while buying goes through the bound Buy part.
 */
const track = (name: TextName, look: 'red' | 'violet') =>
  prefab(CaishenJjStr, ({ Node, Frame, Ribbon, Seal, Rows, Text, Faces, Buy, Button, RedPoint, Picture }) => (
    <Node>
      <Frame look="card" width={412} height={478} />
      <Ribbon text={name} look={look} size={26} width={290} height={58} y={222} />
      <Seal bind="rate" string="" look={look === 'red' ? 'violet' : 'red'} x={174} y={212} />
      <Rows bind="levels" row={row} gap={4} padding={6} width={388} height={290} y={42} />
      <Faces
        bind="way"
        shown="buy"
        y={-170}
        ways={{
          buy: (
            <Node>
              <Text bind="worth" text="" size={23} outline={dark} width={386} height={32} y={40} />
              <Buy bind="buy" look="green" width={230} height={66} size={28} y={-14} />
            </Node>
          ),
          claim: (
            <Node>
              <Button text="art_13" width={230} height={70} click="onBtnClick" />
              <RedPoint x={108} y={26} />
            </Node>
          ),
          wait: <Text text="game_1521" size={24} outline={dark} width={380} wrap />,
          done: (
            <Node>
              <Picture src="res/ui/kit/stamp" y={24} />
              <Text text="game_1596" size={26} outline={dark} width={380} height={36} y={-28} />
            </Node>
          ),
        }}
      />
    </Node>
  ));
/**
 * Each card is 412 wide and placed 214 from the middle. The pair thus spans -420 to 420, the full
 * 840 of the page, with 16 units between the cards.
 */
const deluxe = track('wealth_deluxe', 'red');
const ordinary = track('wealth_ordinary', 'violet');

/** The funds of the god of wealth. The deluxe track is on the left, with the ordinary one beside it. */
export default prefab(Win1Csjj, ({ Node, Window, Text, Arrow, Use }) => (
  <Window theme="festival" title="wealth_fund" help="caisjjhelp" width={948}>
    <Text bind="txt_level" string="" size={24} outline={dark} align="left" width={226} height={34} x={-416} y={232} />
    <Text bind="tier" string="" size={28} outline={dark} fade={0xffd66e} width={200} height={38} x={0} y={222} />
    <Text text="game_1562" size={22} color={soft} align="right" width={226} wrap lineHeight={24} x={420} y={232} />
    <Node bindNode="page" y={-42} width={840} height={478} parts={[part(Swipe)]}>
      <Use prefab={deluxe} bind="HaoHua" x={-214} />
      <Use prefab={ordinary} bind="PuTong" x={214} />
    </Node>
    <Arrow bindNode="leftNode" x={-446} y={-42} click="onBtnLeft" />
    <Arrow bindNode="rightNode" right x={446} y={-42} click="onBtnRight" />
  </Window>
));

/**
 * The general answers are spread first, so the entry below replaces one of the same name. Putting
 * the spread last would let the general one win.
 */
export const answers: Answers = {
  ...wealth,
  // Two funds give the window more than one page to turn. The first has progress in the first
  // place of each pair, and the second is all zeros, so a started fund and an untouched one can
  // both be seen.
  WealthfundItem_BY: () => ({
    WealthFunds: [
      { Order: 1, Level: [20, 0], Status: [1, 0] },
      { Order: 2, Level: [0, 0], Status: [0, 0] },
    ],
  }),
};

export { sample } from './godofwealth/godofwealthtype1';
