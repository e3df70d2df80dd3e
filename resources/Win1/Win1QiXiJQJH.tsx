import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { Win1QiXiJQJH } from '#views/carnival/Win1QiXiJQJH';

/** The lovers' carnival. The origin of its pages is the middle of the panel, which is 730×534. */
export default prefab(Win1QiXiJQJH, ({ Window, Pages, Picture, Text, Period }) => (
  <Window theme="festival" title="side_carnival" onHelp="onHelp" width={980}>
    <Pages bind="pages" side change="onPage" tabWidth={194} width={730} height={534} x={102} y={-18} />
    <Text text="game_1010" size={22} outline={dark} width={186} height={28} x={-368} y={-114} />
    <Period bind="period" string="" x={-368} y={-146} />
    <Picture src="res/ui/festival/roses" x={-394} y={-256} />
  </Window>
));

export { answers } from './carnival/jhType';
