/*
 * Draws a ring of 22 cells around a board, with the great prizes in one corner, a tab for each
 * path in the middle, and a dial and four boxes below. The cells, gifts and counts are bound in
 * groups, in the order in which they are drawn, so that order has to agree with the arrays the
 * server sends. The sample answers describe a walk that is already under way on the first path.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { breathes } from '#prefab/kit/moves';
import { pathItems } from '#rules/dragonGirl';
import { ItemId } from '#rules/ItemId';
import { TreasureHuntScript } from '#views/fishing/dragonGirl/TreasureHuntScript';

const [columns, lines, width, height] = [10, 5, 82, 67];
/** The middle of a cell. Great prizes are between two cells. */
const at = (column: number, line: number) => ({
  x: (column - (columns - 1) / 2) * width,
  y: ((lines - 1) / 2 - line) * height,
});
/** The path leads clockwise around the board, from the great prizes at the upper left back to them. */
const way = [
  ...[3, 4, 5, 6, 7, 8, 9].map((column) => at(column, 0)),
  ...[1, 2, 3, 4].map((line) => at(9, line)),
  ...[8, 7, 6, 5, 4, 3, 2, 1, 0].map((column) => at(column, 4)),
  ...[3, 2].map((line) => at(0, line)),
];
/**
 * Captions for the tabs, matched by index with `pathItems`. An item without a caption here gets an
 * empty one. The same index goes to `onPath`, and the sample progress and step awards also have
 * three entries.
 */
const paths = ['game_1137', 'game_1138', 'game_1139'] as const;

/**
 * A walk around the palace. Players pay with one of several treasures, each of which has a path of its own. A wheel decides how far they
 * go, and boxes open after a certain number of steps.
 */
export default prefab(
  TreasureHuntScript,
  ({ Boxes, Button, CheckBox, Faces, Frame, Item, Node, Page, Picture, Prize, SideTab, Tabs, Text }) => (
    <Page theme="treasure">
      <CheckBox bind="skip" text="game_1132" x={160} y={276} />
      <Node y={72}>
        {way.map((place, i) => (
          <Node {...place}>
            <Faces
              bindAll="cells"
              shown="bare"
              ways={{
                gift: <Frame look="card" width={width - 4} height={height - 4} />,
                bare: (
                  <Frame look="row" width={width - 4} height={height - 4}>
                    <Text string={`${i + 1}`} size={25} color={0x86e0b0} width={60} height={34} />
                  </Frame>
                ),
                lit: <Frame look="own" width={width - 4} height={height - 4} />,
              }}
            />
            <Item bindAll="gifts" look={null} size={68} active={false} />
          </Node>
        ))}
        <Prize width={3 * width - 12} height={2 * height - 14} color={0xff7a3a} rays={0xffe07a} {...at(1, 0.5)}>
          {[0, 1, 2].map((i) => (
            <Node bindNodes="prizes" x={(i - 1) * 74} y={i === 1 ? 10 : -12}>
              <Item bindAll="greatGifts" look={null} size={84} />
            </Node>
          ))}
        </Prize>
        <Node bindNode="marker" {...at(1, 0.5)} depth={2}>
          <Node parts={[breathes(0.08)]}>
            <Picture src="res/ui/room/top/girl" scale={0.62} y={14} />
          </Node>
        </Node>
        <Text text="game_1133" size={24} outline={dark} width={450} height={34} x={82} y={66} />
        <Tabs y={-4}>
          {pathItems.map((item, i) => (
            <SideTab
              text={paths[i] ?? ''}
              icon={`res/img/item/item_${item}`}
              iconScale={0.62}
              width={204}
              height={72}
              x={(i - 1) * 212}
              checked={i === 0}
              click={['onPath', `${i}`]}
            >
              <Text bindAll="counts" string="" size={25} color={0xffec9a} outline={dark} x={-48} y={-18} depth={2} />
            </SideTab>
          ))}
        </Tabs>
        <Button bind="hunt" text="game_1135" width={300} height={60} size={29} y={-72} click="onHuntBtnClicked" />
      </Node>
      <Picture src="res/ui/theme/everyday/dial" scale={0.9} x={-358} y={-174}>
        <Text bind="steps" string="" size={42} outline={dark} width={90} height={56} />
      </Picture>
      <Text text="game_1140" size={22} outline={dark} width={110} height={30} x={-358} y={-228} />
      <Boxes bind="boxes" prizes width={690} height={118} count={4} x={60} y={-182} open="onBox" />
    </Page>
  ),
);

/**
 * Eleven gifts, repeated with a remainder until the 22 cells are filled. Entries with a count of 0
 * give cells that hold nothing to win.
 */
const gifts = [
  [ItemId.Gold, 50_000],
  [ItemId.Diamonds, 5],
  [ItemId.Rage, 1],
  [ItemId.Gold, 0],
  [ItemId.Tickets, 10],
  [ItemId.Gold, 80_000],
  [ItemId.Lock, 2],
  [ItemId.Gold, 0],
  [ItemId.BronzeBullet, 1],
  [ItemId.Diamonds, 10],
  [ItemId.Gold, 100_000],
];
/**
 * Turns a pair into the shape of the server's items. The default lets an index that finds nothing
 * give undefined fields instead of failing while the pair is taken apart.
 */
const item = ([ID, Counts]: readonly (number | undefined)[] = []) => ({ ID, Counts });

export const answers: Answers = {
  // The first six cells have a count of 0, in keeping with `CurrentCell` 6; cell 6 then takes
  // `gifts[6]`, two locks. Only the path with 46 steps has passed 20, so it alone has a received
  // box. The multipliers move the boxes but not their gold: the first box is at 20, 24 or 30 steps
  // and holds 200,000 on each path.
  LongNvXunBaoInfoResp: () => ({
    CurrentCell: 6,
    CellArray: { Info: Array.from({ length: 22 }, (_, i) => (i < 6 ? { ID: ItemId.Gold, Counts: 0 } : item(gifts[i % gifts.length]))) },
    SuperAward: { Info: [item([ItemId.Gold, 5_000_000]), item([ItemId.Diamonds, 20]), item([ItemId.Horn, 1])] },
    ProgressArray: [46, 10, 0].map((Steps) => ({ Steps, StepsReceived: Steps > 20 ? [20] : [] })),
    StepAward: [1, 1.2, 1.5].map((times) => ({
      StepAward: [20, 40, 70, 100].map((Step) => ({ Step: Step * times, Award: { Info: [item([ItemId.Gold, Step * 10_000])] } })),
    })),
  }),
};
