import { prefab } from '#prefab/kit/index';
import { Win3WebNotice } from '#views/dialogs/Win3WebNotice';

/** Shows a web page, for example an agreement. */
export default prefab(Win3WebNotice, ({ Window, Frame, WebPage }) => (
  <Window theme="everyday" title="game_583" width={860}>
    <Frame look="panel" width={796} height={500} y={-28} />
    <WebPage bind="webView" width={776} height={480} y={-28} />
  </Window>
));
