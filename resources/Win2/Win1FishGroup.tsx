import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { Win1FishGroup } from '#views/fishManual/Win1FishGroup';
import fish from '../Prefabs/seaFish';

/** The fish manual, with a page for each sea. */
export default prefab(Win1FishGroup, ({ Frame, Pages, Rows, Text, Window }) => (
  <Window theme="everyday" title="manual" width={960}>
    <Pages bind="pages" side panel={false} tabWidth={196} tabHeight={74} width={690} height={500} x={100} y={-24} change="onSea" />
    <Text bind="about" text="" size={22} color={soft} outline={dark} lineHeight={25} width={670} wrap height={54} x={100} y={202} />
    <Frame look="panel" width={700} height={432} x={100} y={-54} />
    <Rows bind="fish" row={fish} columns={5} gap={4} padding={8} width={692} height={424} x={100} y={-54} />
  </Window>
));
