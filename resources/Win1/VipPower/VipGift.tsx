/*
 * Lists timed packs under a common countdown, with one row prefab for all of them. A row keeps its
 * title and items in every state, and only the right side changes between sale, locked and bought.
 * The sample answer has five packs with three different buy states.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { VipGiftItemScr } from '#views/vip/VipGiftItemScr';
import { VipGiftScr } from '#views/vip/VipGiftScr';

/**
 * The list is 736 wide, which leaves 8 on each side of a row.
 */
const row = { width: 720, height: 122 };

/**
 * A row starts on the locked face until the script chooses another. In the sale face, "strike" is
 * a thin line at the same y as the old price, so the two must move together, and it is a node of
 * its own that the script can hide.
 */
const pack = prefab(VipGiftItemScr, ({ Node, Frame, Text, Items, Faces, Fill, Buy, Ribbon, Picture }) => (
  <Node {...row}>
    <Frame look="row" {...row} />
    <Text bind="title" text="" size={23} align="left" outline={dark} color={0xffe9a8} width={470} height={30} x={-340} y={40} />
    <Items bind="items" size={72} gap={16} x={-208} y={-16} />
    <Faces
      bind="face"
      shown="locked"
      x={244}
      ways={{
        sale: (
          <Node>
            <Text bind="before" string="" size={22} color={soft} outline={dark} y={37} />
            <Fill bindNode="strike" color={0xff8a7a} width={80} height={2} y={37} />
            <Buy bind="buy" look="green" width={190} height={60} size={27} y={-12} />
          </Node>
        ),
        locked: (
          <Node>
            <Picture src="res/ui/page/lock" scale={0.72} y={32} />
            <Text text="tip_347" size={22} lineHeight={25} color={soft} outline={dark} wrap width={210} height={56} y={-18} />
          </Node>
        ),
        bought: <Ribbon text="tip_346" look="grey" width={200} />,
      }}
    />
  </Node>
));

/** Packs that are sold for a short time, one for each VIP level. */
export default prefab(VipGiftScr, ({ Page, Countdown, Rows, Help }) => (
  <Page theme="vip">
    <Countdown bind="time" size={23} lineHeight={27} color={0xffe9a8} outline={dark} width={420} height={56} y={206} />
    <Help rules="ui_vip_pack_rules" x={338} y={206} />
    <Rows bind="list" row={pack} width={736} height={406} y={-30} />
  </Page>
));

export const answers: Answers = {
  // Countdown is a moment in Unix seconds, not a duration, and is worked out when the answer is
  // asked for. The 273,000 seconds ahead are 3 days, 3 hours and 50 minutes.
  VipGiftBagInfoResp: () => ({
    Countdown: Math.floor(Date.now() / 1000) + 273_000,
    Info: [2, 1, 0, 0, 0].map((BuyState, i) => ({ GoodsID: 8051 + i, BuyState })),
  }),
};
