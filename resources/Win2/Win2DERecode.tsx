import { prefab } from '#prefab/kit/index';
import { Win2DERecode } from '#views/camps/Win2DERecode';

/** The players who have helped or robbed the camps. */
export default prefab(Win2DERecode, ({ Window, Tabs, Tab, Frame, Lines }) => (
  <Window theme="treasure" title="game_1344">
    <Tabs y={229}>
      <Tab text="tip_786" width={230} height={54} x={-120} checked click={['onToggleChecked', '1']} />
      <Tab text="tip_750" width={230} height={54} x={120} click={['onToggleChecked', '2']} />
    </Tabs>
    <Frame look="panel" width={752} height={476} y={-38} />
    <Lines bind="list" lines={2} width={740} height={464} y={-38} />
  </Window>
));

export { answers } from '../Win1/Win1XunShouDaZuoZhan';
