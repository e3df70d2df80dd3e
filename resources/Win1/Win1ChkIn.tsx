import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { Win1ChkIn } from '#views/welfare/Win1ChkIn';
import { Win1ChkInItemScr } from '#views/welfare/Win1ChkInItemScr';

/**
 * Chosen to fill the list almost exactly: six cells, five gaps of 5 and two paddings of 10 take
 * 606 + 25 + 20 = 651 of its 656 units. One more unit of width per cell would need 657 and no
 * longer fit.
 */
const size = { width: 101, height: 98 };

/**
 * The highlight is 4 units larger than the card, so a rim of 2 shows on each side. The mask has a
 * depth of its own to stay above the icon and texts, which it dims beneath the stamp.
 */
const day = prefab(Win1ChkInItemScr, ({ Node, Frame, Picture, Text, Rich }) => (
  <Node {...size}>
    <Frame look="card" {...size} />
    <Frame bindNode="nodeEff" look="today" width={size.width + 4} height={size.height + 4} active={false} />
    <Frame look="well" width={89} height={27} y={31} />
    <Rich bind="lvText" string="" anchor={0.5} y={31} />
    <Picture bind="spIcon" scale={0.52} y={-3} />
    <Text bind="deslabel" string="" outline={dark} width={93} height={26} y={-33} />
    <Node bindNode="mask" depth={10} active={false}>
      <Frame look="row" {...size} opacity={165} />
      <Picture src="res/ui/kit/stamp" scale={0.7} y={-3} />
    </Node>
  </Node>
));

/** The thirty rewards of the month for signing in, and beside them the gifts for doing that often. */
export default prefab(Win1ChkIn, ({ Window, Frame, Rows, Rich, Prize, Picture, Text, Column, Node, Button, Items }) => (
  <Window theme="festival" title="signIn_month" help="game_402" width={940}>
    <Frame look="panel" width={656} height={534} x={-112} y={-18} />
    <Rows bind="list" row={day} columns={6} gap={5} padding={10} width={656} height={534} x={-112} y={-18} />
    <Node x={328} width={210}>
      <Frame look="well" width={210} height={44} y={226} />
      <Rich bind="numLabel" string="" align="center" maxWidth={196} anchor={0.5} y={226} />
      <Prize width={204} height={320} y={34} color={0xff6a34} rays={0xffe07a}>
        {[5, 15, 25].map((days, i) => (
          <Node y={108 - i * 74}>
            <Items bindAll="gifts" size={58} gap={2} x={-36} />
            <Picture bindAll="stamps" src="res/ui/kit/stamp" scale={0.6} x={-36} y={-4} active={false} />
            <Text bindAll="labGiftDecLst" string={`${days}`} size={23} outline={dark} width={68} height={34} x={62} />
          </Node>
        ))}
        <Text text="game_403" outline={dark} width={180} height={58} wrap lineHeight={26} y={-116} />
      </Prize>
      <Column y={-208} gap={10} fit>
        <Button bindNode="signBtn" text="signIn_sign" width={206} active={false} click="onSignBtnClicked" />
        <Frame bindNode="grayBtn" look="price_off" width={206} height={62} active={false}>
          <Text text="tip_140" size={27} outline={0x2a2f3a} width={180} height={40} y={2} />
        </Frame>
        <Button bindNode="qiriBtnNode" text="game_758" look="yellow" small width={206} height={54} click="onSevenBtnClicked" />
      </Column>
    </Node>
  </Window>
));

/** For pictures and tests, the server answers as in the middle of the month, with today's reward not yet claimed. */
export const answers: Answers = {
  // The eight days listed agree with AccCount, and days 4 and 8 are left out so that missed days
  // can be seen too. A count of 8 has passed the gift for 5 days, which is marked as taken, but
  // not the one for 15.
  MonthSignInInfoResp: () => ({ IsSigned: false, SignDay: [1, 2, 3, 5, 6, 7, 9, 10], AccCount: 8, AccAward: [5] }),
};
