/*
 * Places one article in a large panel on the left and the others for sale as cards in three
 * columns on the right. The panel's button calls onExchangeBtnClicked and the cards call
 * onExchange, so a purchase has two ways into the view. The goods table feeds both halves of the
 * testing reply, and the sample sets the tokens that the player can spend.
 */
import { BagData } from '#data/BagData';
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, ink, soft } from '#prefab/kit/letters';
import { ItemId } from '#rules/ItemId';
import { Activity3028 } from '#views/activities/trades/Activity3028';

/** A shop for tokens. Its best article is shown in a golden frame. */
export default prefab(Activity3028, ({ Barter, Button, Count, Glint, Node, Page, Picture, Prize, Row, Text }) => (
  <Page theme="festival">
    <Prize width={250} height={516} x={-231} color={0xff6a34} rays={0xffe07a}>
      <Node bindNode="best" scale={1.2} y={84} />
      <Text bind="nameLab" text="" size={26} lineHeight={29} outline={0x6e0a10} fade={0xffe27a} width={216} height={62} wrap y={-104} />
      <Text bind="leftNumLabel" text="" size={23} outline={dark} width={216} height={30} y={-150} />
      <Button bind="exchange" string="" width={210} height={68} y={-202} click="onExchangeBtnClicked">
        <Row y={3} height={60} gap={6} fit>
          <Node width={46}>
            <Picture src="res/img/item/item_10585" scale={0.5} />
          </Node>
          <Text bind="priceLabel" string="" size={30} outline={ink.green} />
        </Row>
      </Button>
      <Glint x={-80} y={180} />
      <Glint x={86} y={90} after={1.5} />
    </Prize>
    <Count bind="numLabel" icon="res/img/item/item_10585" iconScale={0.56} string="0" width={124} x={-32} y={238} />
    <Text bind="timeLabel" string="" size={22} color={soft} outline={dark} width={326} height={30} x={199} y={238} />
    <Barter cards bind="list" columns={3} buy="onExchange" width={460} height={466} x={132} y={-24} />
  </Page>
));

/**
 * The columns are the item, how many pieces one purchase gives, the price and the daily limit. A
 * row's position becomes its ID in the reply, so moving a row renumbers the goods. The row for
 * gold, for example, gives 100,000 for 15 tokens, five times a day.
 */
const goods = [
  [10221, 1, 500, 1],
  [10327, 1, 240, 1],
  [ItemId.GoldBullet, 1, 90, 1],
  [ItemId.NuclearBomb, 1, 20, 5],
  [ItemId.Diamonds, 50, 30, 3],
  [ItemId.SilverBullet, 1, 50, 2],
  [ItemId.Gold, 100_000, 15, 5],
  [ItemId.Rage, 10, 12, 5],
  [ItemId.Lock, 10, 5, -1],
] as const;

/**
 * With 146 tokens the two dearest goods, at 500 and 240, are out of reach, and the next one, at
 * 90, is not.
 */
export const sample = () => BagData.setItemCnt(ItemId.NewYearToken, 146);

export const answers: Answers = {
  // Both lists come from the same rows, so an entry in infos and one in CfgData with the same ID
  // speak of the same article. The comparison turns into 1 for ID 2 and 0 for the others, so the
  // gold bullet, whose limit is 1, has its count at the limit.
  GetYearExhangeInfoReq: ({ ActivityID }) => ({
    ActivityID,
    infos: goods.map((_, ID) => ({ ID, Counts: Number(ID === 2) })),
    CfgData: goods.map(([item, Counts, Price, DailyLimit], ID) => ({ ID, Price, DailyLimit, NeedVip: 0, Award: { ID: item, Counts } })),
  }),
};
