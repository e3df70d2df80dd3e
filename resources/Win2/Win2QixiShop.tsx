import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { Win2QixiShop } from '#views/roses/Win2QixiShop';

/** Two packs with roses, and tasks that bring some every day. */
export default prefab(Win2QixiShop, ({ Window, Frame, Packs, Claims, Barter, Text, Picture }) => (
  <Window theme="festival" title="roses_get" width={980} height={560}>
    <Packs bind="packs" columns={2} width={412} height={400} x={-254} y={-14} />
    <Frame look="panel" width={500} height={420} x={212} y={-22} />
    <Claims bind="tasks" awards={1} width={492} height={210} claim="onGetBtnClicked" go="onTask" x={212} y={78} />
    <Barter bind="pieces" width={492} height={114} buy="onExchange" x={212} y={-92} />
    <Text
      text="玫瑰碎片在龙女场、龙神场狩猎BOSS获得"
      size={22}
      lineHeight={25}
      color={soft}
      outline={dark}
      width={470}
      height={54}
      wrap
      x={212}
      y={-184}
    />
    <Picture src="res/ui/festival/roses" scale={0.8} x={-420} y={-236} />
  </Window>
));

export { answers } from '../Win1/Win1QixiView';
