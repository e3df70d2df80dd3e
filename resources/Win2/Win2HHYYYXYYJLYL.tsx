import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { Win2HHYYYXYYJLYL } from '#views/moon/Win2HHYYYXYYJLYL';

/** The treasures on the four floors of the garden tour. */
export default prefab(Win2HHYYYXYYJLYL, ({ Window, Frame, Text, Items }) => (
  <Window theme="festival" title="game_1225" width={780} height={560}>
    {[1, 2, 3, 4].map((floor, i) => (
      <Frame look="row" width={700} height={104} y={160 - i * 112}>
        <Text text="game_1226" params={[floor]} size={26} outline={dark} width={120} height={40} x={-272} />
        <Items bindAll="floors" columns={6} size={82} gap={8} x={68} />
      </Frame>
    ))}
  </Window>
));
