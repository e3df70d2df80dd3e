import { Sea } from '#GamePrefab/Sea';
import { prefab } from '#prefab/kit/index';
import { part } from '#prefab/Spec';
import { ViewFishing } from '#views/fishing/ViewFishing';
import horseLamp from '../Prefabs/horseLamp';
import bulletLayer from '../Prefabs/room/bulletLayer';
import fishLayer from '../Prefabs/room/fishLayer';
import highEffects from '../Prefabs/room/highEffects';
import killNews from '../Prefabs/room/killNews';
import lowEffects from '../Prefabs/room/lowEffects';
import netLayer from '../Prefabs/room/netLayer';
import seats from '../Prefabs/room/seats';
import touchLayer from '../Prefabs/room/touchLayer';
import ui from '../Prefabs/room/ui';

/** The fishing room, from the back to the front. */
export default prefab(ViewFishing, ({ Node, Edge, Use }) => (
  <Node>
    <Node bindNode="cameraNode">
      <Node name="bg" parts={[part(Sea)]} />
      <Node bindNode="cont" />
      <Edge left={0} bottom={0}>
        <Use prefab={fishLayer} bind="fishLayer" />
      </Edge>
      <Edge left={0} top={0}>
        <Use prefab={netLayer} bind="netLayer" />
        <Use prefab={bulletLayer} bind="bulletLayer" />
        <Use prefab={lowEffects} bind="effectDownLayer" />
      </Edge>
    </Node>
    <Use prefab={touchLayer} bind="touchLayer" />
    <Edge left={0} top={0}>
      <Node bindNode="panels" />
    </Edge>
    {/* News lie under whatever the table itself shows: running ones over a panel's title, those of a great catch below it. */}
    <Edge centerX={0} top={24}>
      <Use prefab={killNews} y={-114} />
      <Use prefab={horseLamp} />
    </Edge>
    <Edge left={0} top={0}>
      <Use prefab={seats} bind="seats" />
      <Use prefab={highEffects} bind="effectLayer" />
      <Use prefab={ui} bind="ui" />
    </Edge>
  </Node>
));
