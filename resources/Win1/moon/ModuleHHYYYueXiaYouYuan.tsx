/*
 * Lays out a board of cells beside a card where the player picks the big awards, with the count of
 * an item and the open button below. The board is five cells wide and takes its number of cells
 * from TOUR_CELLS, each one an instance of the same cell prefab bound into the cells list. The
 * buttons openBtn and tenBtn have the same place and size, and the layout hides neither, so the
 * code that binds them has to decide which one is visible.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { TOUR_CELLS, tourAwards } from '#rules/moonTour';
import { ModuleHHYYYueXiaYouYuan } from '#views/moon/ModuleHHYYYueXiaYouYuan';
import { YXYYItem } from '#views/moon/YXYYItem';
import { MoonCard } from './ModuleHHYYChangEXiaFan';

/**
 * The side of a cell. The board places cells 98 apart, which leaves 6 units between them, so a
 * larger size needs a larger distance in the board as well.
 */
const size = 92;

/**
 * Stacks all the states of a cell on one spot, each under its own bind name, and leaves it to the
 * view to show the right ones. Later parts are drawn over earlier ones, so the award lies above
 * both sides of the cell and the portal above the award. The tap area comes last and covers the
 * full cell.
 */
const cell = prefab(YXYYItem, ({ Node, Picture, Prize, Frame, Spine, Items, TapArea }) => (
  <Node width={size} height={size}>
    <Prize bindNode="back" width={size} height={size} color={0x5a54d8} rays={0xb8b0ff}>
      <Picture src="res/ui/festival/moon" scale={0.3} />
    </Prize>
    <Picture bindNode="front" src="res/ui/kit/cell" scale={size / 104} />
    <Picture bindNode="plus" src="res/ui/kit/plus" />
    <Frame bindNode="light" look="prize" width={size + 4} height={size + 6} />
    <Items bind="award" size={size} />
    <Spine bindNode="portal" src="res/ani/hhyy/CSM_fanpai" play="animation" scale={0.66} y={-6} />
    <TapArea width={size} height={size} click="onTap" />
  </Node>
));

/** The tour of the moonlit garden: covered cells, three of which contain treasures that the player has chosen. */
export default prefab(ModuleHHYYYueXiaYouYuan, ({ Page, Node, Text, Slots, Button, Count, Row, Column, Picture, Use, Glint }) => (
  <Page theme="festival">
    <MoonCard width={212} x={-252}>
      <Text bind="cengshuLab" text="game_1224" params={[1]} size={25} outline={0x1a1450} fade={0xffe27a} width={192} height={36} y={228} />
      <Slots bind="leftItems" tap="onChoose" columns={1} size={70} gap={2} width={84} height={248} y={82} />
      <Column gap={8} fit width={194} height={150} y={-116}>
        <Text text="game_1215" size={21} lineHeight={22} outline={0x1a1450} width={194} wrap />
        <Text text="game_1214" size={21} lineHeight={22} outline={0x1a1450} width={194} wrap />
      </Column>
      <Button text="game_764" look="blue" small width={184} height={50} size={24} y={-224} click="onPreview" />
      <Glint x={-70} y={130} />
      <Glint x={74} y={-20} after={1.3} />
    </MoonCard>
    {Array.from({ length: TOUR_CELLS }, (_, i) => (
      <Use prefab={cell} bindAll="cells" x={-88 + (i % 5) * 98} y={206 - Math.floor(i / 5) * 98} />
    ))}
    <Count bind="numLab" icon="res/img/item/item_10776" iconScale={0.56} plus="onLacks" width={210} x={-24} y={-206} />
    <Button bindNode="openBtn" text="tip_522" look="yellow" width={230} height={76} x={224} y={-206} click="onOpen" />
    <Button bindNode="tenBtn" string="" look="yellow" width={230} height={76} x={224} y={-206} click="onTen">
      <Text text="game_1216" size={24} outline={0x7a3605} width={196} height={30} y={17} />
      <Row y={-13} height={32} gap={4} fit>
        <Node width={34} height={32}>
          <Picture src="res/img/item/item_10776" scale={0.4} />
        </Node>
        <Text bind="tenCost" string="100" size={24} outline={dark} />
      </Row>
    </Button>
  </Page>
));

export const answers: Answers = {
  // The first floor, open and locked in, with three chosen awards. The 245 items are more than the
  // 100 that tenBtn shows as its cost.
  YueXiaYouYuanInfoResp: () => ({
    FloorNum: 1,
    IsOpen: true,
    IsLock: true,
    ChooseBigAward: [18, 20, 22],
    PropCnt: 245,
    FloorInfo: Array.from({ length: TOUR_CELLS }, (_, i) => {
      // Gives an award to each third cell and the pair -1 and 0 to the others. For i = 3 the award
      // comes from tourAwards[3], while for i = 4 the test is false and the fallback applies. The
      // fallback also covers an index that tourAwards does not have.
      const [ID, Counts] = (i % 3 === 0 && tourAwards[i]?.award) || [-1, 0];
      // IDs start at 1, so the big award is in the cell with ID 13. Its index, 12, is a multiple
      // of 3, so it is among the cells that look up an award.
      return { ID: i + 1, Award: { ID, Counts }, IsBigAward: i === 12 };
    }),
  }),
};
