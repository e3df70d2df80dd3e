import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { breathes } from '#prefab/kit/moves';
import { Win1Citun } from '#views/fishing/games/Win1Citun';

/** The game of the crazy puffer. */
export default prefab(Win1Citun, ({ Button, Frame, Light, Node, Picture, Rays, TapArea, Text, Window }) => (
  <Window theme="treasure" title="fish_26" close={false} help="CfgConfig1040" width={860} height={640}>
    <Light width={560} height={460} color={0xffc85a} y={40} opacity={140} />
    <Rays width={560} y={40} opacity={130} />
    <Frame look="inset" y={196} width={420} height={74} />
    <Picture bind="money" src="res/img/item/item_0" scale={0.62} x={-168} y={197} />
    <Text bind="goldText" string="0" font="res/font/jin25" size={50} x={22} y={196} width={310} height={60} />
    <Text text="game_410" size={24} x={-296} y={110} width={200} height={64} wrap />
    <Text bind="chance" string="5%" size={46} color={0xff8a5a} outline={0x4a0a0a} x={-296} y={52} />
    <Text text="common_11" size={24} x={296} y={110} width={200} height={64} wrap />
    <Text bind="time" string="60" font="res/font/jin25" size={46} x={296} y={52} />
    <TapArea bind="hitBtn" click="doClick" y={20} width={420} height={300}>
      <Node scale={1.25}>
        <Picture bind="hetunNode" src="res/ui/hetundaiji/hetun_Daiji_Ani_0" />
      </Node>
      <Picture bindNode="clickSp" src="res/ui/hit/hit_2" scale={1} active={false} />
    </TapArea>
    <Node bindNode="aniHand">
      <Picture src="res/ani/hand/hand" x={170} y={-50} scale={0.8} parts={[breathes(0.16, 0.8)]} />
      <Text text="game_409" size={26} color={0xffe37a} outline={0x4a2205} y={-160} width={620} height={36} />
    </Node>
    <Button bind="btn_reward" click="doClickReward" text="art_13" y={-226} width={230} />
  </Window>
));

export const sample = (root: EngineNode) => root.getComponent(Win1Citun)?.init({ GameScore: 24_000 });
