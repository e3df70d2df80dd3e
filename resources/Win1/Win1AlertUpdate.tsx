import type { Node as SceneNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { Win1AlertUpdate } from '#views/win1/Win1AlertUpdate';

/** What is new in this version. */
export default prefab(Win1AlertUpdate, ({ Window, Title, Frame, Spine, Text, Scroll }) => (
  <Window width={900} height={560}>
    <Title bind="titleLabel" text="tip_228" width={520} y={278} />
    <Spine src="res/ani/captain" play="point" x={318} y={-216} scale={0.86} />
    <Frame look="inset" width={600} height={400} x={-124} y={-34} />
    <Text text="ui_news" size={30} color={0xffe9a8} outline={0x071a38} align="left" x={-400} y={190} width={540} height={40} />
    <Scroll width={560} height={370} x={-124} y={-34} fit>
      <Text bind="desLabel" string="" size={24} align="left" anchor={[0, 1]} width={550} />
    </Scroll>
  </Window>
));

export const sample = (root: SceneNode) => {
  const { desLabel } = root.getComponent(Win1AlertUpdate) ?? {};
  if (desLabel)
    desLabel.string =
      '1. Set out from the new harbour town.\n2. Choose your language in the login scene.\n3. Switch music and sound effects on and off in the settings.';
};
