import { PlayerRecord } from '#data/PlayerRecord';
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { ItemId } from '#rules/ItemId';
import { CrabExchange } from '#views/crabs/CrabExchange';

/** Sets of suits, with what they bring. */
export default prefab(CrabExchange, ({ Barter, Button, Frame, Item, Node, Page, RedPoint, Text }) => (
  <Page theme="treasure">
    <Text text="game_431" size={24} color={soft} outline={dark} align="left" width={86} height={34} x={-436} y={188} />
    {[0, 1, 2, 3, 4].map((i) => (
      <Frame look="well" width={112} height={58} x={-286 + i * 122} y={188}>
        <Item bindAll="suits" look={null} size={54} x={-30} />
        <Text bindAll="labelItem" string="" size={24} outline={dark} width={62} height={34} x={22} y={1} />
        <RedPoint bindNodes="fullNode" x={50} y={24} scale={0.8} active={false} />
      </Frame>
    ))}
    <Node x={362} y={188}>
      <Button bind="btnAll" text="game_432" width={164} height={56} size={25} click="exchangeAll" />
    </Node>
    <Barter bind="sets" given={5} text="game_897" buy="exchange" width={892} height={390} y={-42} />
  </Page>
));

export const sample = () => {
  PlayerRecord.setCrabInfo([3, 0, 10, 1, 0]);
  PlayerRecord.setMaxCrabInfo([10, 10, 10, 10, 10]);
};

export const answers: Answers = {
  ConvertCrab: () => ({
    Award: { Info: [{ ID: ItemId.Gold, Counts: 5000 }] },
    CrabScore: 0,
    Prop: { Info: [{ ID: ItemId.DiamondSuit, Counts: 0 }] },
  }),
};
