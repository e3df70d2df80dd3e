import { prefab } from '#prefab/kit/index';
import { Win2DeSpringYester } from '#views/spring/Win2DeSpringYester';

/** Yesterday's rankings of the beast's hunters. */
export default prefab(Win2DeSpringYester, ({ Window, Tabs, Tab, Frame, Ranks, HeroPlace, Spine }) => (
  <Window theme="festival" title="tip_269">
    <HeroPlace x={-306} y={-292}>
      <Spine src="res/ani/heroes/yearbeast" play="idle" scale={0.5} />
    </HeroPlace>
    <Tabs y={229}>
      <Tab text="game_1421" width={220} height={54} x={-16} checked click={['onToggleChecked', '1']} />
      <Tab text="game_1422" width={220} height={54} x={210} click={['onToggleChecked', '2']} />
    </Tabs>
    <Frame look="panel" width={574} height={474} x={89} y={-38} />
    <Ranks bind="ranks" awards={2} width={562} height={462} x={89} y={-38} />
  </Window>
));

export { answers } from '../Win1/spring/SpringSort';
