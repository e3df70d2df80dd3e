import { prefab } from '#prefab/kit/index';
import { Win1QiXiJQJH } from '#views/carnival/Win1QiXiJQJH';

/** The lovers' carnival. Its pages' origin is the middle of the panel, which is 730×534. */
export default prefab(Win1QiXiJQJH, ({ Window, Pages, Picture, Period }) => (
  <Window theme="festival" title="side_carnival" onHelp="onHelp" width={980}>
    <Pages bind="pages" side change="onPage" tabWidth={194} width={730} height={534} x={102} y={-18} />
    <Period bind="period" string="" x={-368} y={-118} />
    <Picture src="res/ui/festival/roses" x={-394} y={-256} />
  </Window>
));

export { answers } from './carnival/jhType';
