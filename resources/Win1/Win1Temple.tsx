/*
 * Shows the forge on the left and the shared exchange panel on the right. The wells for materials
 * are made from templeMaterials, so their order follows that list, and so does the order of the
 * texts bound as slots. The test data use the same list, which keeps the counts in step with the
 * wells.
 */
import { BagData } from '#data/BagData';
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { ItemId } from '#rules/ItemId';
import { templeMaterials } from '#rules/temple';
import { Win1Temple } from '#views/temple/Win1Temple';
import exchange from '../Prefabs/temple/exchange';

/** Forges the time temple's cannon, and exchanges its jade. */
export default prefab(Win1Temple, ({ Window, Node, Frame, Light, Rays, Picture, Text, Pay, Use }) => (
  <Window theme="treasure" title="game_1598" help="temple_help" width={960}>
    <Node x={-222} y={-22}>
      <Frame look="panel" width={420} height={460} />
      <Light width={360} height={300} y={110} color={0xffd86a} opacity={150} />
      <Rays width={270} y={112} color={0xffe07a} />
      <Picture src="res/img/item/item_10028" scale={1.7} y={112} />
      <Text bind="connon_time" string="1000×" size={44} outline={0x07432c} fade={0xffd66e} width={300} height={56} y={16} />
      {templeMaterials.map(({ item }, place) => (
        <Frame look="well" width={74} height={92} x={(place - 2) * 79} y={-58}>
          <Picture src={`res/img/item/item_${item}`} scale={0.62} y={14} />
          <Text bindAll="slots" string="0/10" size={22} outline={dark} width={70} height={28} y={-30} />
        </Frame>
      ))}
      <Text bind="Text_1" string="" size={22} width={390} height={56} wrap y={-133} />
      <Pay bind="btn_level" text="ui_forge" look="green" cost={[1, 20]} width={230} y={-196} pay="onBtnLevelClicked" />
    </Node>
    <Use prefab={exchange} bind="panel" x={222} y={-22} />
  </Window>
));

/**
 * The bronze bullets are set in the shared bag, apart from the server's answer below.
 */
export const sample = () => BagData.setItemCnt(ItemId.BronzeBullet, 12);

export const answers: Answers = {
  // Jade comes first, then the materials with counts that rise by 2 from 7. The first gets 7 + 2 *
  // 0 = 7 and the third 7 + 2 * 2 = 11, so there are values on both sides of 10.
  TempleInfo: () => ({
    LeftTimes: 9,
    Cannon: 2500,
    Info: {
      Info: [{ ID: ItemId.Jade, Counts: 3_200_000 }, ...templeMaterials.map(({ item }, place) => ({ ID: item, Counts: 7 + 2 * place }))],
    },
  }),
};
