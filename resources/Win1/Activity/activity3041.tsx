/*
 * Puts the bag with its price button on the left and the list of daily claims on the right. The
 * button sits in a Faces named sale, which starts on open, where Buy sells HOLIDAY_BAG. Its other
 * face, bought, is a label without a click handler, so a bag that is already bought can't be
 * ordered again from here. The view Activity3041 gets the taps on the list through onClaim.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { HOLIDAY_BAG } from '#rules/activities/packs';
import { Activity3041 } from '#views/activities/offers/Activity3041';

/** A bag that is bought once and then brings something every day. */
export default prefab(Activity3041, ({ Page, Prize, Picture, Text, Faces, Frame, Buy, Glint, Claims }) => (
  <Page theme="festival">
    <Prize width={236} height={516} x={-238} color={0xff6a34} rays={0xffe07a}>
      <Text
        text="购买后连续七天领取好礼！"
        size={25}
        lineHeight={30}
        outline={0x6e0a10}
        fade={0xffe27a}
        width={208}
        height={100}
        wrap
        y={182}
      />
      <Picture src="res/img/prizes/box_3" scale={1} y={-70} />
      <Picture src="res/img/prizes/lid_3" scale={1} y={-12} />
      <Glint x={-70} y={70} />
      <Glint x={80} y={-10} after={1.5} />
      <Faces
        bind="sale"
        shown="open"
        y={-204}
        ways={{
          open: <Buy goods={HOLIDAY_BAG} look="green" width={204} height={72} size={32} />,
          bought: (
            <Frame look="price_off" width={204} height={64}>
              <Text text="tip_346" size={27} outline={0x2a2f3a} width={180} height={40} y={2} />
            </Frame>
          ),
        }}
      />
    </Prize>
    <Text bind="timeLabel" string="" size={22} color={soft} outline={dark} width={470} height={28} x={122} y={244} />
    <Claims greys bind="list" claim="onClaim" width={476} height={484} x={122} y={-18} />
  </Page>
));

export const answers: Answers = {
  // One BuyState covers the whole bag, while GotState has an entry per day. The third state, for
  // example, becomes ID 3 with State 1.
  HolidayGiftBagInfoResp: () => ({ BuyState: 0, GotState: [2, 2, 1, 0, 0, 0, 0].map((State, i) => ({ ID: i + 1, State })) }),
};
