/*
 * Builds the node tree of a fishing room and binds its layers to the fields of `ViewFishing`. The
 * sea, fish, nets, bullets and low effects are inside `cameraNode`, so whatever moves that node
 * moves them together, while touch layer, seats, news and interface stay in place. The fish layer
 * starts at the lower left corner, but nets, bullets and low effects start at the upper left, so
 * positions can't be copied between them unchanged. Siblings are drawn in the order written here,
 * so moving a line changes what covers what.
 */
import { UpperEdge } from '#common/forms/UpperEdge';
import { Sea } from '#GamePrefab/Sea';
import { prefab } from '#prefab/kit/index';
import { part } from '#prefab/Spec';
import { RoomNews } from '#views/fishing/hud/RoomNews';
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

/**
 * Holds only the empty node `panels`. It is a prefab of its own so that it can be placed between
 * the seats and the news.
 */
const upperEdge = prefab(UpperEdge, ({ Node }) => <Node name="panels" />);
/**
 * Joins the kill news and the news strip under one component, so that the room binds and places
 * them as one.
 */
const news = prefab(RoomNews, ({ Node, Use }) => (
  <Node name="news">
    <Use prefab={killNews} bind="kills" />
    <Use prefab={horseLamp} bind="lamp" />
  </Node>
));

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
      <Use prefab={seats} bind="seats" />
      {/* On narrow screens, the upper cannons reach into the panels at the upper edge, so the panels are drawn over them. */}
      <Use prefab={upperEdge} bind="edge" />
      <Edge centerX={0} top={0}>
        <Use prefab={news} bind="news" />
      </Edge>
      <Use prefab={highEffects} bind="effectLayer" />
      <Use prefab={ui} bind="ui" />
    </Edge>
  </Node>
));
