/*
 * Shows the two lovers with an outfit between them, above a list of packs that the view fills.
 * Both blue buttons call onYLBtnClicked, and only the argument, '1' or '0', tells the handler
 * which one was pressed.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { Win1QiXiGift } from '#views/love/Win1QiXiGift';

/** The lovers' three packs, with the cannon and the wings that come with them for some time. */
export default prefab(Win1QiXiGift, ({ Outfit, Window, Prize, Spine, Button, Packs, Glint, Period }) => (
  <Window theme="festival" title="side_love_gift" width={940}>
    <Prize width={880} height={190} y={158} color={0xe0446a} rays={0xffc0d0}>
      <Spine src="res/ani/heroes/cowherd" play="idle" scale={0.46} x={-330} y={-88} />
      <Spine src="SpineFish/zhinv" play="idle" scale={0.46} x={330} y={-84} />
      <Outfit cannon={10248} wing={10335} scale={0.46} y={-12} />
      <Glint x={-120} y={50} />
      <Glint x={126} y={10} after={1.4} />
    </Prize>
    <Period bind="period" string="" width={420} y={238} />
    <Button text="love_guide" look="blue" small width={210} height={50} size={23} x={-178} y={92} click={['onYLBtnClicked', '1']} />
    <Button text="game_984" look="blue" small width={210} height={50} size={23} x={178} y={92} click={['onYLBtnClicked', '0']} />
    <Packs bind="packs" look="lines" width={880} height={340} y={-112} />
  </Window>
));

export const answers: Answers = {
  // The index marks the first pack as bought and leaves 8341 and 8342 for sale, so both looks of a
  // pack appear together.
  SCGetQiXiGift: () => ({ GiftInfo: [8340, 8341, 8342].map((GoodsId, i) => ({ GoodsId, IsBuy: i === 0 })) }),
};
