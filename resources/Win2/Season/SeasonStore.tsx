/*
 * Builds a card for one article and a store page that repeats the card in four columns beside the
 * shopkeeper. The card's lower part is a set of four faces under one binding, with the price
 * button as the face shown at first, so the view changes a card's condition by choosing a face.
 * The button sends the action "buy", and the list's buy property ties that action to
 * onBtnBuyClicked on the page. The balance and the second button belong to the page itself, not to
 * the cards. The page uses the same item picture for the balance as the cards use beside their
 * price.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, ink, soft } from '#prefab/kit/letters';
import { SJExchangeInfo } from '#views/season/SJExchangeInfo';
import { SJExchangeItemInfo } from '#views/season/SJExchangeItemInfo';

/**
 * The card's root and its frame share this size, so change it here and not in one of them. The
 * list must still hold four columns: 4 x 150 for the cards, 3 x 8 for the gaps and 2 x 8 for the
 * padding make 640 of the 652 available. In height, two rows take 2 x 224 + 8 + 16 = 472 of 484.
 */
const [width, height] = [150, 224];

/** An article for the season's points. It can be bought, needs a higher level, is sold out, or already belongs to the player for ever. */
const good = prefab(SJExchangeItemInfo, ({ Faces, Frame, Items, Light, Node, Picture, Button, Ribbon, Row, Text }) => (
  <Node width={width} height={height}>
    <Frame look="card" width={width} height={height} />
    <Light width={140} height={130} y={34} color={0xe89aff} opacity={150} />
    <Items bind="iconPare" size={92} y={42} />
    <Text bind="numLimit" string="" size={22} color={soft} outline={dark} width={146} height={30} y={-30} />
    <Faces
      bind="face"
      shown="sells"
      y={-76}
      ways={{
        sells: (
          <Button string="" look="yellow" small width={134} height={50} click={['act', 'buy']}>
            <Row y={3} height={44} gap={4} fit>
              <Node width={38}>
                <Picture src="res/img/item/item_122" scale={0.42} />
              </Node>
              <Text bind="price" string="" size={25} outline={ink.yellow} />
            </Row>
          </Button>
        ),
        locked: (
          <Node>
            <Frame look="well" width={138} height={58} />
            <Picture src="res/ui/page/lock" scale={0.66} x={-52} />
            <Text bind="lvLimit" text="" size={22} color={soft} outline={dark} lineHeight={24} width={102} height={54} wrap x={14} />
          </Node>
        ),
        gone: <Ribbon text="game_204" look="grey" width={168} />,
        owned: <Ribbon text="tip_383" look="grey" width={168} />,
      }}
    />
  </Node>
));

/** The store for the points that players get beyond the last level. */
export default prefab(SJExchangeInfo, ({ Page, Button, Caption, Count, HeroPlace, Rows, Speech, Spine }) => (
  <Page theme="vip">
    <Rows row={good} bind="list" columns={4} width={652} height={484} gap={8} padding={8} x={92} buy="onBtnBuyClicked" />
    <Speech bind="hint" text="game_1298" width={196} height={96} tail="left" x={-326} y={150} />
    <HeroPlace x={-322} y={-158} color={0xe89aff}>
      <Spine src="res/ani/heroes/shopkeeper" play="idle" scale={[-0.74, 0.74]} />
    </HeroPlace>
    <Count bind="numLabel" icon="res/img/item/item_122" iconScale={0.5} width={170} x={-310} y={216} />
    <Button string="" look="yellow" small width={190} height={56} x={-326} y={-212} click="onBuyBtnClicked">
      <Caption bind="buyLab" look="yellow" text="game_1291" size={24} width={172} height={36} />
    </Button>
  </Page>
));

/**
 * Gives a balance of 3240 points and one article, ID 4, that has already been exchanged 100 times.
 * Articles without an entry in Info have no count in this reply.
 */
export const answers: Answers = {
  ZhanLingShopInfoResp: () => ({ ShopIntegral: 3240, Info: [{ ID: 4, ConvertTimes: 100 }] }),
};
