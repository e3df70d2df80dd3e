import { prefab } from '#prefab/kit/index';
import { Win2DeSpringYester } from '#views/spring/Win2DeSpringYester';

/** Yesterday's rankings of the players who have hunted the beast. */
export default prefab(Win2DeSpringYester, ({ Window, Tabs, Tab, Frame, Ranks }) => (
  <Window theme="festival" title="tip_269">
    <Tabs y={229}>
      <Tab text="game_1421" width={220} height={54} x={-113} checked click={['onToggleChecked', '1']} />
      <Tab text="game_1422" width={220} height={54} x={113} click={['onToggleChecked', '2']} />
    </Tabs>
    <Frame look="panel" width={752} height={474} y={-38} />
    <Ranks bind="ranks" awards={2} score="tip_458" width={740} height={462} y={-38} />
  </Window>
));

export { answers } from '../Win1/spring/SpringSort';
