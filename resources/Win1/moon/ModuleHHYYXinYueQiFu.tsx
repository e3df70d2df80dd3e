/*
 * Lays out a draw page: a card with a luck bar and an open button at the left, a row of slots at
 * the top, a grid of prizes in the middle and two draw buttons below. The grid is computed once
 * when the module loads, and its middle place is taken out for the super prize. Lights receives
 * the prizes, the super prize and six empty nodes as one list, with a single frame as the mark for
 * all of them.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { ItemId } from '#rules/ItemId';
import { ModuleHHYYXinYueQiFu } from '#views/moon/ModuleHHYYXinYueQiFu';
import { MoonCard } from './ModuleHHYYChangEXiaFan';

const night = 0x1a1450;
/**
 * The distance between the middles of neighbouring places. Prizes are 80 wide, so 8 units stay
 * free between them. The five columns run from -176 to 176 and the three rows from 88 to -88.
 */
const step = 88;
/** The places of the prizes. The super prize is in the middle of the others. */
const places = Array.from({ length: 15 }, (_, i) => ({ x: ((i % 5) - 2) * step, y: (1 - Math.floor(i / 5)) * step }));
/**
 * Index 7 is column 2 of row 1, which gives x 0 and y 0. The splice also removes it from places,
 * so 14 remain and no ordinary prize lies under the super prize. In the list for Lights, indexes 0
 * to 13 are therefore the prizes, 14 is the super prize and 15 to 20 are the empty nodes near the
 * slots. Code that picks a light by index depends on this order.
 */
const [middle] = places.splice(7, 1);

/** Blessings: a draw among fixed prizes and some that the player has chosen. A light runs over them. */
export default prefab(
  ModuleHHYYXinYueQiFu,
  ({ Page, Node, Picture, Spine, Text, Glint, Bar, Button, Frame, Light, Item, TapArea, Slots, Lights, Draws }) => (
    <Page theme="festival">
      <MoonCard>
        <Spine src="res/ani/heroes/moonlady" play="idle" scale={0.5} y={44} />
        <Picture src="res/ui/festival/clouds" scale={0.78} y={34} />
        <Text text="game_1233" size={22} lineHeight={25} outline={night} width={180} wrap y={-72} />
        <Bar bind="bar" look="gold" width={176} height={30} y={-170}>
          <Text bind="fortune" string="" size={22} outline={dark} y={1} />
        </Bar>
        <Button bind="open" text="tip_522" width={172} height={60} y={-218} click="onOpen" />
        <Glint x={-60} y={214} />
        <Glint x={66} y={160} after={1.6} />
      </MoonCard>
      <Slots bind="slots" stars tap="onSlot" size={72} width={524} x={100} y={206} />
      <Lights
        bind="lights"
        x={100}
        y={18}
        things={[
          ...places.map((place) => <Item bindAll="prizes" size={80} {...place} />),
          <Node {...middle}>
            <Light width={190} height={190} color={0xffd86a} />
            <Frame look="own" width={92} height={92} />
            <Picture src="res/ui/page/box_ready" scale={0.72} />
            <TapArea width={92} height={92} click="onSuper" />
          </Node>,
          ...Array.from({ length: 6 }, (_, i) => <Node x={(i - 2.5) * 86} y={178} />),
        ]}
        mark={<Frame look="prize" width={90} height={92} />}
      />
      <Draws
        bind="draws"
        texts={['game_1236', 'game_1236']}
        params={[1, 10]}
        item={ItemId.GoldenMooncake}
        costs={[20, 200]}
        draw="onDraw"
        lacks="onLacks"
        width={516}
        x={100}
        y={-196}
      />
      {['+1', '+10'].map((more, i) => (
        <Text
          text="game_1235"
          params={[more]}
          size={22}
          outline={dark}
          fade={0xffe27a}
          width={132}
          height={30}
          x={100 + (2 * i - 1) * 190}
          y={-156}
        />
      ))}
    </Page>
  ),
);

export const answers: Answers = {
  // The 260 cakes cover either draw, at 20 or at 200, and the luck of 32 out of 50 leaves the bar
  // partly full. SlotIdx counts from 0. The first three slots have an ID and the last three have
  // 0, so both kinds are drawn.
  CSXinYueQiFuInfo: () => ({
    MyCakeNum: 260,
    MyLuckyValue: 32,
    LimitLuckyValue: 50,
    SlotInfo: [15, 22, 32, 0, 0, 0].map((ID, SlotIdx) => ({ SlotIdx, ID })),
  }),
};
