import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { Win1QiXiCGStart } from '#views/love/Win1QiXiCGStart';

/** The weaver girl opens the trial, and shows the prizes at its end. */
export default prefab(Win1QiXiCGStart, ({ Outfit, Blocker, Node, Rays, Prize, Ribbon, Spine, Text, Picture, TapArea, Glint }) => (
  <Node>
    <Blocker />
    <Node bindNode="words">
      <Rays width={1000} color={0xffb0d0} />
      <Prize width={700} height={340} color={0xe0446a} rays={0xffc0d0}>
        <Spine src="SpineFish/zhinv" play="idle" scale={0.72} x={-200} y={-120} />
        <Outfit cannon={10248} wing={10334} scale={0.74} x={140} y={46} />
        <Text text="game_979" size={27} lineHeight={32} outline={dark} width={360} height={100} wrap x={140} y={-108} />
        <Glint x={60} y={110} />
        <Glint x={250} y={60} after={1.3} />
      </Prize>
      <Ribbon text="game_983" width={420} height={72} size={34} y={176} />
    </Node>
    <Node bindNode="sign" active={false}>
      <Picture src="res/ui/room/love_test" scale={1.8} />
    </Node>
    <TapArea width={1600} height={900} click="onHideBtnClicked" />
  </Node>
));
