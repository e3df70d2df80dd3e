import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { Win2QixiAwards } from '#views/roses/Win2QixiAwards';

/** The prizes that a rose may bring. */
export default prefab(Win2QixiAwards, ({ Window, Frame, Text, Prizes }) => (
  <Window theme="festival" title="game_1417" height={560}>
    <Text text="game_1061" size={23} outline={dark} width={740} height={32} y={188} />
    <Frame look="panel" width={756} height={420} y={-42} />
    <Prizes bind="list" width={748} height={412} y={-42} />
  </Window>
));
