/*
 * Puts a single bound text into a scroll area; it is anchored at its top left corner, so longer
 * text grows downwards.
 */
import type { Node } from '#engine/Node';
import { i18nMgr } from '#i18n/i18nMgr';
import { prefab } from '#prefab/kit/index';
import { Win2RankHuanlezhaRule } from '#views/dialogs/Win2RankHuanlezhaRule';

/** Rules, or any other long text. */
export default prefab(Win2RankHuanlezhaRule, ({ Window, Frame, Scroll, Text }) => (
  <Window theme="everyday" title="tip_819">
    <Frame look="panel" width={752} height={500} y={-28} />
    <Scroll width={716} height={476} y={-28} fit>
      <Text bind="ruleLabel" string="" size={24} lineHeight={36} align="left" anchor={[0, 1]} width={710} />
    </Scroll>
  </Window>
));

/**
 * Passes the text already looked up, not its key, because the label takes a plain string.
 */
export const sample = (root: Node) => root.getComponent(Win2RankHuanlezhaRule)?.onSetRules(i18nMgr._getLabel('caisjjhelp'));
