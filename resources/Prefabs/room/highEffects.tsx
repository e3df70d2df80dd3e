import { prefab } from '#prefab/kit/index';
import { ModuleEffectLayer } from '#views/fishing/effects/ModuleEffectLayer';
import bossComing from './bossComing';

/** The layer of the effects above the fish. Its origin is the upper left corner of the screen. */
export default prefab(ModuleEffectLayer, ({ Edge, Frame, Node, Picture, Rich, Spine, Text, Use }) => (
  <Node name="highEffects">
    <Node bindNode="signs" />
    <Node bindNode="sides" />
    <Spine bind="warning" src="res/action/boss/jinggao" late active={false} />
    <Use prefab={bossComing} bind="bossComing" />
    <Node bindNode="numbers">
      <Text bindNode="gold" font="res/font/jin25" size={68} active={false} />
      <Text bindNode="silver" font="res/font/yin25" size={68} active={false} />
    </Node>
    <Node bindNode="plates" />
    <Node bindNode="bullet_tips" active={false}>
      <Frame look="tip" width={340} height={76} />
      <Rich text="game_931" size={24} align="center" maxWidth={310} anchor={0.5} />
    </Node>
    <Edge centerX={0} bottom={262} bindNode="bulletManyTips" active={false}>
      <Frame look="tip" width={430} height={60} />
      <Text text="ui_bullets" size={26} width={400} height={40} />
    </Edge>
    <Picture bindNode="fishCallPre" src="res/img/item/item_10022" scale={0.7} active={false} late />
    <Text bindNode="gain" font="res/font/piaozi" late size={36} active={false} />
    <Node bindNode="coins">
      <Picture bindNode="coin" src="res/ui/diaoluojinbi/jinbi_0" active={false} />
    </Node>
  </Node>
));
