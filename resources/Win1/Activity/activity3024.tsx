/*
 * Draws two shelves of five ingredients at the sides, with the finished dish and the cooking
 * buttons between them. The cards of a shelf go down from 206 in steps of 103 to -206, so they are
 * centred on the shelf, and their pictures are numbered from 1 while the index starts at 0. The
 * best pair is 10 on the left and 200 on the right, which gives the ×2000 that the middle shows at
 * first. Cooking goes to onCookBtnClicked, and onLacks is the handler named for a lack of
 * spatulas.
 */
import { BagData } from '#data/BagData';
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { turns } from '#prefab/kit/moves';
import { ItemId } from '#rules/ItemId';
import { Activity3024 } from '#views/activities/draws/Activity3024';

/**
 * Used for the multipliers on the cards and for the total in the middle, so that they look alike.
 */
const gold = 0xffd23e;
/** The two shelves of ingredients, on the left and on the right, and by how much each ingredient multiplies a dish's worth. */
const shelves = [
  { side: 'left', times: [1, 2, 3, 5, 10] },
  { side: 'right', times: [10, 20, 50, 100, 200] },
];

/** One ingredient from each shelf makes a dish. A light runs over both shelves, and the result is shown in the middle. */
export default prefab(Activity3024, ({ Page, Node, Prize, Picture, Text, Ribbon, Frame, Lights, Growing, Glint, Draws, Help }) => (
  <Page theme="festival">
    {shelves.map(({ side, times }, shelf) => (
      <Lights
        bindAll="shelves"
        x={shelf === 0 ? -301 : 301}
        y={0}
        things={times.map((worth, i) => (
          <Node y={206 - i * 103}>
            <Frame look="card" width={112} height={98} />
            <Picture src={`res/img/activity/3024/${side}_${i + 1}`} y={8} />
            <Text string={`×${worth}`} size={24} outline={dark} fade={gold} y={-32} />
          </Node>
        ))}
        mark={<Frame look="prize" width={120} height={108} />}
      />
    ))}
    <Text text="art_90" size={24} outline={dark} width={440} height={32} y={240} />
    <Help rules="kitchen_rules" scale={0.8} x={212} y={222} />
    <Growing bind="pool" font="res/font/pool" size={38} step={8} every={0.05} y={203} />
    <Prize width={470} height={288} y={32} color={0xff8a2a} rays={0xffe07a}>
      <Picture bindNode="rays" src="res/ui/page/rays" blend="add" width={300} height={300} y={22} active={false} parts={[turns(-3)]} />
      <Picture bind="picture" src="res/img/activity/3024/food_25" scale={1.52} y={22} />
      <Ribbon bind="dish" text="food_25" width={340} height={60} size={28} y={-102} />
      <Text bind="times" string="×2000" size={44} outline={0x7a1a05} fade={gold} x={150} y={104} angle={8} />
      <Glint x={-150} y={96} />
      <Glint x={120} y={20} after={1.4} />
    </Prize>
    <Draws
      bind="draws"
      texts={['普通烹饪', '高级烹饪']}
      item={ItemId.Spatula}
      costs={[1, 5]}
      counts={[1, 5]}
      draw="onCookBtnClicked"
      lacks="onLacks"
      width={470}
      y={-177}
    />
    <Text text="每天最多可烹饪100次" size={22} color={soft} outline={dark} width={470} height={28} y={-250} />
  </Page>
));

/**
 * Twelve spatulas cover either choice, which costs 1 or 5. The count is set in the bag because
 * neither reply below carries it.
 */
export const sample = () => BagData.setItemCnt(ItemId.Spatula, 12);

export const answers: Answers = {
  // The same pool as in the reply to Cooking, so the counter has no new value to grow to after a
  // dish.
  CookInfoResp: () => ({ Pool: 386_512_400 }),
  // The request is not looked at, so cooking five at once also gets this single result, with Count
  // 1 and an award of 15,000,000.
  Cooking: () => ({ ResCode: 1, ID: 6, Award: 15_000_000, Count: 1, Pool: 386_512_400 }),
};
