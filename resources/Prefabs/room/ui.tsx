import { prefab } from '#prefab/kit/index';
import { ModuleFishUILayer } from '#views/fishing/hud/ModuleFishUILayer';
import itemBar from './itemBar';
import roomMenu from './roomMenu';
import sideButtons from './sideButtons';

/** The layer of the buttons. Its origin is the upper left corner of the screen. */
export default prefab(ModuleFishUILayer, ({ Node, Edge, Use }) => (
  <Node name="ui">
    <Use prefab={itemBar} bind="useItemLayer" />
    <Use prefab={sideButtons} bind="extraLayer" />
    <Edge left={0} centerY={0} clear>
      <Use prefab={roomMenu} bind="menuLayer" x={46} y={223} />
    </Edge>
  </Node>
));
