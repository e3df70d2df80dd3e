/*
 * Draws a page with packs in the upper part and, below them, a strip that sets a points total
 * beside six boxes. Opening a box goes to onBox on the view. The replies in answers are keyed by
 * message name and give the page data without a server.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { fortuneBoxes } from '#rules/winter';
import { WinterPacks } from '#views/winter/WinterPacks';

/** Packs, and chests that are opened with fortune points. */
export default prefab(WinterPacks, ({ Page, Boxes, Packs, Text, Period, Frame, Node }) => (
  <Page theme="ice">
    <Packs bind="packs" look="lines" pictures width={724} height={356} y={80} />
    <Node y={-166}>
      <Frame look="row" width={132} height={110} x={-288} />
      <Text text="winter_fortune" size={22} lineHeight={24} color={soft} outline={dark} width={124} height={50} wrap x={-288} y={22} />
      <Text bind="fortune" string="" size={30} outline={dark} fade={0xffd23e} width={120} height={38} x={-288} y={-28} />
      <Boxes bind="boxes" count={6} open="onBox" width={576} height={122} x={74} />
    </Node>
    <Period bind="period" string="" width={420} y={-246} />
  </Page>
));

/**
 * Both lists number their entries from 1, so an ID is the array index plus one.
 */
export const answers: Answers = {
  // Returns the InfoType it was asked for. The first two of the six packs count as bought once,
  // the others as not bought.
  DoubleDanInfoReq: ({ InfoType }) => ({ InfoType, TeHuiGiftInfo: [1, 1, 0, 0, 0, 0].map((BuyTimes, i) => ({ ListID: i + 1, BuyTimes })) }),
  // Only the first award of each box is used. The default [0, 0] covers a box with an empty award
  // list, which would otherwise fail while it is taken apart. GotState is 2 for the first box, 1
  // for the second and 0 for the rest, so all three states can be seen together.
  SpringFuQiInfoResp: () => ({
    FuQiCnts: 42,
    ListInfo: fortuneBoxes.map(({ at, awards: [[ID, Counts] = [0, 0]] }, i) => ({
      ID: i + 1,
      Condition: at,
      GotState: i === 0 ? 2 : i === 1 ? 1 : 0,
      Award: { Info: [{ ID, Counts }] },
    })),
  }),
};
