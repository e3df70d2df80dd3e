import { prefab } from '#prefab/kit/index';
import { Win2DErank } from '#views/camps/Win2DErank';

/** Who has given a camp most. */
export default prefab(Win2DErank, ({ Window, Tabs, Tab, SideTab, Frame, Ranks, Text }) => (
  <Window theme="treasure" title="tip_775">
    <Tabs x={-306}>
      <SideTab bindAll="camps" text="camps_red" width={170} height={62} y={150} checked click={['onCamp', '1']} />
      <SideTab bindAll="camps" text="camps_blue" width={170} height={62} y={78} click={['onCamp', '2']} />
    </Tabs>
    <Tabs y={229}>
      <Tab bindAll="kinds" text="camps_today" width={200} height={54} x={-40} checked click={['onToggleChecked', '1']} />
      <Tab bindAll="kinds" text="camps_whole" width={200} height={54} x={170} click={['onToggleChecked', '2']} />
    </Tabs>
    <Text text="game_1343" size={22} lineHeight={25} color={0xd6f5dc} outline={0x08291f} width={170} height={160} wrap x={-306} y={-130} />
    <Frame look="panel" width={574} height={474} x={89} y={-38} />
    <Ranks bind="ranks" width={562} height={462} x={89} y={-38} />
  </Window>
));

export { answers } from '../Win1/Win1XunShouDaZuoZhan';
