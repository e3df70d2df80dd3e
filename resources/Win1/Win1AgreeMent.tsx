/*
 * Holds two contents for one window: the phone terms with a checkbox and a button, and a plain
 * label for other text. The phone node starts visible and the normal one inactive, and the two
 * overlap, so only one should be active at a time.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { Win1AgreeMent } from '#views/account/Win1AgreeMent';

/** The agreement for players who change their phone number. Other agreements open in the browser. */
export default prefab(Win1AgreeMent, ({ Window, Node, Frame, Scroll, Text, CheckBox, Button }) => (
  <Window theme="everyday" title="game_22" width={800}>
    <Node bindNode="phoneNode">
      <Frame look="panel" width={732} height={350} y={54} />
      <Scroll width={700} height={326} y={54} fit>
        <Text text="phone_terms" size={24} lineHeight={34} align="left" anchor={[0, 1]} width={694} />
      </Scroll>
      <CheckBox bind="agreeToggle" text="我同意以上条款和协议" x={-330} y={-158} />
      <Button text="确认并更新绑定" width={380} height={74} y={-232} click="onSureAndBind" />
    </Node>
    <Node bindNode="normalNode" active={false}>
      <Text bind="desLabel" string="" size={28} width={640} />
    </Node>
  </Window>
));

/**
 * Goes through initType, so the sample depends on the script's own choice of content.
 */
export const sample = (root: EngineNode) => root.getComponent(Win1AgreeMent)?.initType(3);
