/*
 * Shows a scrolling text of news beside the captain. The label is empty in the layout and gets its
 * text from outside. It is anchored at its top left corner, so longer text grows downwards, and it
 * is 536 wide to fit the scroll's 540.
 */
import type { Node } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { Win1AlertUpdate } from '#views/settings/Win1AlertUpdate';

/** Tells what is new in this version. */
export default prefab(Win1AlertUpdate, ({ Window, Frame, Spine, Text, Scroll }) => (
  <Window theme="everyday" title="tip_228">
    <Spine src="res/ani/captain" play="point" x={284} y={-288} scale={0.86} />
    <Frame look="panel" width={572} height={440} x={-90} y={-58} />
    <Text text="ui_news" size={30} color={0xffe9a8} outline={dark} align="left" x={-366} y={188} width={540} height={40} />
    <Scroll width={540} height={416} x={-90} y={-58} fit>
      <Text bind="desLabel" string="" size={24} align="left" anchor={[0, 1]} width={536} />
    </Scroll>
  </Window>
));

export const sample = (root: Node) => {
  // The empty object keeps the destructuring from throwing when the component is not found;
  // desLabel is then undefined, and nothing is written.
  const { desLabel } = root.getComponent(Win1AlertUpdate) ?? {};
  if (desLabel)
    desLabel.string =
      '1. Set out from the new harbour town.\n2. Choose your language in the login scene.\n3. Switch music and sound effects on and off in the settings.';
};
