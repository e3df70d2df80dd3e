/*
 * Places a herald beside a scrolling panel whose rich text the view fills. The text is anchored at
 * its top left corner, so a longer notice grows downwards and the scroll area takes up the extra
 * height.
 */
import type { Node } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { notices } from '#rules/notices';
import { Win1Notice } from '#views/login/Win1Notice';

/** A notice that players should read before they log in, with the character who announces it. */
export default prefab(Win1Notice, ({ Window, Prize, Spine, Glint, Frame, Scroll, Rich }) => (
  <Window theme="everyday" title="game_583" width={900} close="onCloseBtnClicked">
    <Prize width={250} height={470} x={-288} y={-22} color={0x2a8ae8} rays={0x9adcff}>
      <Spine src="res/ani/heroes/herald" play="idle" scale={0.82} x={-6} y={-150} />
      <Glint x={-76} y={160} />
      <Glint x={84} y={60} after={1.5} />
    </Prize>
    <Frame look="panel" width={548} height={476} x={136} y={-22} />
    <Scroll fit padding={18} width={524} height={460} x={136} y={-22}>
      <Rich bind="words" size={25} lineHeight={34} maxWidth={480} anchor={[0, 1]} x={22} />
    </Scroll>
  </Window>
));

/**
 * The layout has no words of its own, so the sample has to call tell. It looks for the component
 * on the root itself and does nothing if it is not there.
 */
export const sample = (root: Node) => root.getComponent(Win1Notice)?.tell(notices);
