/*
 * Lays out a page where players trade sets of five suits for prizes, and supplies suits and a
 * reply to show it with. The top line has the player's suits and a button for `exchangeAll`, and
 * below it each set is one `row`. A row's button sends 'buy' through `act`, which the list passes
 * on to `exchange`. The headings and the rows take the places of the prizes from the same `prizes`
 * list, so the columns stay in line.
 */
import { PlayerRecord } from '#data/PlayerRecord';
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { ItemId } from '#rules/ItemId';
import { CrabExchange } from '#views/crabs/CrabExchange';
import { CrabSet } from '#views/crabs/CrabSet';

/** The name and the place of each prize. */
const prizes = [
  ['basic', 'game_427', -30],
  ['random', 'game_428', 86],
  ['pack', 'game_429', 202],
] as const;
/**
 * Leaves out the width and x, which each heading sets for its own column.
 */
const header = { size: 22, color: soft, outline: dark, height: 28, y: 136 } as const;

/**
 * The five suits stand from -398 to -126, and the middle of that, -262, is where the page puts
 * their heading. The random prize sits 12 lower than the others to make room for the text `hope`
 * above it. Rows are centred in a list of the same width, 892, so x means the same here as in the
 * headings.
 */
const row = prefab(CrabSet, ({ Button, Frame, Item, Items, Node, Text }) => (
  <Node width={892} height={100}>
    <Frame look="row" width={880} height={96} />
    {[0, 1, 2, 3, 4].map((i) => (
      <Node bindNodes="things" x={i * 68 - 398}>
        <Item bindAll="suits" size={60} y={12} />
        <Text bindAll="counts" string="" size={23} outline={dark} width={66} height={28} y={-32} />
      </Node>
    ))}
    {prizes.map(([bind, , x]) => (
      <Items bind={bind} size={66} x={x} y={bind === 'random' ? -12 : 0} />
    ))}
    <Text bind="hope" text="" size={22} color={soft} outline={dark} width={114} height={26} x={86} y={34} />
    <Text bind="title" text="" size={22} color={soft} outline={dark} width={170} height={28} x={346} y={30} />
    <Button bind="button" text="game_897" small width={160} height={52} size={25} x={346} y={-14} click={['act', 'buy']} />
  </Node>
));

/** Sets of suits, and the prizes for which players exchange them. */
export default prefab(CrabExchange, ({ Button, Frame, Item, Node, Page, RedPoint, Rows, Text }) => (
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
    <Text text="game_426" {...header} width={330} x={-262} />
    {prizes.map(([, text, x]) => (
      <Text text={text} {...header} width={114} x={x} />
    ))}
    <Text text="game_430" {...header} width={160} x={346} />
    <Rows bind="sets" row={row} buy="exchange" width={892} height={354} gap={4} y={-60} />
  </Page>
));

export const sample = () => {
  // One count for each of the five suits, in the order of the page. The third equals its limit of
  // 10 set below, while the second and fifth are 0, so full, partly filled and empty suits can be
  // seen together.
  PlayerRecord.setCrabInfo([3, 0, 10, 1, 0]);
  PlayerRecord.setMaxCrabInfo([10, 10, 10, 10, 10]);
};

export const answers: Answers = {
  // Gives the same result whatever is exchanged. Both `Award` and `Prop` wrap their items in an
  // `Info` list.
  ConvertCrab: () => ({
    Award: { Info: [{ ID: ItemId.Gold, Counts: 5000 }] },
    CrabScore: 0,
    Prop: { Info: [{ ID: ItemId.DiamondSuit, Counts: 0 }] },
  }),
};
