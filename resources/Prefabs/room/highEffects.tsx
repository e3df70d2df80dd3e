import { prefab } from '#prefab/kit/index';
import { ModuleEffectLayer } from '#views/fishing/effects/ModuleEffectLayer';
import bossComing from './bossComing';

/** Its origin is the upper left corner of the screen. */
export default prefab(ModuleEffectLayer, ({ Node, Picture, Spine, Text, Use }) => (
  <Node name="highEffects">
    <Spine bind="warning" src="res/action/boss/jinggao" active={false} />
    <Use prefab={bossComing} bind="bossComing" />
    <Node bindNode="numbers">
      <Text bindNode="gold" font="res/font/jin25" size={68} active={false} />
      <Text bindNode="silver" font="res/font/yin25" size={68} active={false} />
    </Node>
    <Node bindNode="plates" />
    <Node bindNode="coins">
      <Picture bindNode="coin" src="res/ui/diaoluojinbi/jinbi_0" active={false} />
    </Node>
  </Node>
));
