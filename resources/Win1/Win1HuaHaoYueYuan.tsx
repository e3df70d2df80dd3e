import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { Win1HuaHaoYueYuan } from '#views/moon/Win1HuaHaoYueYuan';

/** The full moon festival. The origin of its pages is the middle of the panel, which is 730×534. */
export default prefab(Win1HuaHaoYueYuan, ({ Window, Pages, Picture, Text, Period }) => (
  <Window theme="festival" title="side_moon" onHelp="onHelp" width={980}>
    <Picture src="res/ui/festival/moon" scale={0.86} x={336} y={306} depth={-1} />
    <Pages bind="pages" side change="onPage" tabWidth={194} tabHeight={51} width={730} height={534} x={102} y={-18} />
    <Text text="game_1202" size={22} outline={dark} width={186} height={26} x={-368} y={-228} />
    <Period bind="period" string="" x={-368} y={-262} />
  </Window>
));

export { answers } from './moon/ModuleHHYYZhongQiuShangYue';
