/*
 * Draws a banner with a picture, a name, a multiple and an amount of gold. The banner starts
 * hidden with empty labels, and ModuleKillFish fills it from a message such as the one in the
 * sample.
 */
import { prefab } from '#prefab/kit/index';
import { ModuleKillFish } from '#views/fishing/hud/ModuleKillFish';

/**
 * Replaces the room's common outline for the three labels of this banner.
 */
const outline = 0x3a060c;

/** News of a great catch. */
export default prefab(ModuleKillFish, ({ Node, Picture, Text }) => (
  <Node name="killNews">
    <Node bindNode="nodeMain" width={452} height={112} active={false}>
      <Picture src="res/ui/room/news" />
      <Picture bind="spBoss" x={-166} />
      <Text bind="labNickName" string="" size={25} outline={outline} x={46} y={16} width={270} height={34} />
      <Text bind="labMultiple" string="" size={26} outline={outline} color={0xbfe3ff} x={-34} y={-16} width={130} height={32} />
      <Picture src="res/img/item/item_0" scale={0.38} x={56} y={-16} />
      <Text bind="labGold" string="" size={26} outline={outline} color={0xffe37a} align="left" x={78} y={-16} width={110} height={32} />
    </Node>
  </Node>
));

/**
 * The values are strings, even the numbers, and sit one level down, in Param of the first entry.
 */
export const sample = (root: { getComponent(type: typeof ModuleKillFish): ModuleKillFish | null }) =>
  root.getComponent(ModuleKillFish)?.onReceiveData({ MsgType: 5, Params: [{ Param: ['Admiral Ray', '0', '340', '520', '5200000', '4'] }] });
