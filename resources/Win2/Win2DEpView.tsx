/*
 * Shows two groups of prizes, the winner's above in a bright panel with gold cells and the loser's
 * below in a plain one. Both item lists are empty in the layout and are filled through
 * setActiveInfo.
 */
import type { Node } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { campAwards } from '#rules/camps';
import { Win2DEpView } from '#views/camps/Win2DEpView';

/** The prizes that the camps get at the end. */
export default prefab(Win2DEpView, ({ Window, Prize, Ribbon, Items, Frame, Glint }) => (
  <Window theme="treasure" title="game_1340" width={660} height={540}>
    <Prize width={580} height={210} y={96} color={0xb07a1a} rays={0xffe9a0}>
      <Ribbon text="game_1341" look="red" width={260} height={56} size={27} y={72} />
      <Items bind="winItem" look="cell_gold" size={98} gap={20} y={-26} />
      <Glint x={-220} y={50} />
      <Glint x={226} y={10} after={1.2} />
    </Prize>
    <Frame look="panel" width={580} height={190} y={-122} />
    <Ribbon text="game_1342" look="blue" width={260} height={56} size={27} y={-62} />
    <Items bind="failItem" size={92} gap={20} y={-146} />
  </Window>
));

/**
 * Takes the awards from the rules instead of made-up values, so the example changes with them. The
 * winner's come first; swapped arguments would put them in the wrong panels.
 */
export const sample = (root: Node) => root.getComponent(Win2DEpView)?.setActiveInfo(campAwards.winner, campAwards.loser);
