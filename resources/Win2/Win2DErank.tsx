import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { Win2DErank } from '#views/camps/Win2DErank';

/** The players who have given the most to each camp. */
export default prefab(Win2DErank, ({ Window, Tabs, Tab, Frame, Ranks, Text }) => (
  <Window theme="treasure" title="tip_775">
    <Tabs y={229}>
      {[0, 1].map((place) => (
        <Tab bindAll="tabs" text="camps_red" width={230} height={54} x={place * 240 - 120} click={['onToggleChecked', `${place}`]} />
      ))}
    </Tabs>
    <Frame look="panel" width={744} height={426} y={-14} />
    <Ranks bind="ranks" awards={2} score="tip_781" width={732} height={414} y={-14} />
    <Text bind="note" text="" size={22} lineHeight={24} color={soft} outline={dark} width={730} height={50} wrap y={-256} />
  </Window>
));

export { answers } from '../Win1/Win1XunShouDaZuoZhan';
