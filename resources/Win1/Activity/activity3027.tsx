/*
 * Shows a banner with the time left and a button to the token shop, above a list of exchanges. The
 * button calls onExchangeBtnClicked, while a trade in the list calls onExchange. The sample fills
 * the bag with the things to give, and the reply tells how often each exchange has a count against
 * it.
 */
import { BagData } from '#data/BagData';
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { soft } from '#prefab/kit/letters';
import { ItemId } from '#rules/ItemId';
import { Activity3027 } from '#views/activities/trades/Activity3027';

/** Players exchange sets of things from the sea for tokens, and tokens for valuable goods on the next page. */
export default prefab(Activity3027, ({ Barter, Button, Glint, Page, Picture, Prize, Spine, Text }) => (
  <Page theme="festival">
    <Prize width={714} height={168} y={174} color={0xff6a34} rays={0xffe07a}>
      <Spine src="res/ani/heroes/yearbeast" play="idle" scale={0.52} x={-252} y={-74} />
      <Text text="year_sets" size={26} lineHeight={30} outline={0x6e0a10} fade={0xffe27a} width={290} height={94} wrap x={-14} y={28} />
      <Text bind="timeLabel" string="" size={22} color={soft} outline={0x6e0a10} width={470} height={28} x={84} y={-62} />
      <Picture src="res/img/item/item_10585" scale={0.92} x={246} y={46} />
      <Button text="activity_3028" look="yellow" width={210} height={56} size={26} x={246} y={-14} click="onExchangeBtnClicked" />
      <Glint x={214} y={62} />
      <Glint x={-180} y={50} after={1.6} />
    </Prize>
    <Barter bind="list" given={4} buy="onExchange" width={720} height={346} y={-88} />
  </Page>
));

export const sample = () => {
  // Walks over the numeric ids, so both ends are included and the ids between them must be
  // consecutive. The remainder gives from 0 to 3 pieces, so neighbouring things differ in number
  // and some may be missing.
  for (let item = ItemId.Lantern; item <= ItemId.RattleDrum; item++) BagData.setItemCnt(item, item % 4);
};

export const answers: Answers = {
  // The position in the array becomes the ID, so ID 3 gets 20 and ID 4 gets 4.
  GetYearExhangeInfoReq: ({ ActivityID }) => ({ ActivityID, infos: [0, 1, 2, 20, 4].map((Counts, ID) => ({ ID, Counts })) }),
};
