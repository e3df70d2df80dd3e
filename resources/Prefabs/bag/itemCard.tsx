import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { ItemCard } from '#views/bag/ItemCard';

/** A card with everything about an item. */
export default prefab(ItemCard, ({ Node, Light, Picture, Frame, Text, Button }) => (
  <Node width={256} height={460}>
    <Light width={240} height={220} y={140} color={0x6fd0ff} opacity={150} />
    <Picture src="res/ui/page/shadow" width={130} height={26} y={84} />
    <Picture bind="itemIcon" scale={1.25} y={146} />
    <Text bind="nameLabel" text="" size={26} outline={dark} fade={0xffd66e} width={244} height={38} y={56} />
    <Text bind="kindLabel" text="" size={22} color={soft} outline={dark} width={244} height={30} y={25} />
    <Frame look="well" width={250} height={136} y={-66} />
    <Text bind="contentLabel" text="" size={22} lineHeight={25} width={232} height={124} wrap y={-66} />
    <Text bind="numLabel" string="" size={23} color={0xffe9a8} outline={dark} width={244} height={30} y={-154} />
    <Button bind="btnHandle" string="" width={224} height={62} y={-200} click="onClickHandle">
      <Text bind="labHandle" text="" size={27} outline={0x14560f} fade={0xd3ffb0} width={190} height={50} y={3} />
    </Button>
  </Node>
));
