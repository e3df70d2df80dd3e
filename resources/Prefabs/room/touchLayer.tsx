import { Widget } from '#engine/controls/Widget';
import { prefab } from '#prefab/kit/index';
import { part } from '#prefab/Spec';
import { ModuleFishTouchLayer } from '#views/fishing/shots/ModuleFishTouchLayer';

/** Receives the touches on the sea. It covers the screen and is below every button. */
export default prefab(ModuleFishTouchLayer, ({ Node }) => (
  <Node name="touchLayer" parts={[part(Widget, { left: 0, right: 0, top: 0, bottom: 0, toScene: true })]} />
));
