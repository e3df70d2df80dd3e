/*
 * Shows an icon and, below it, a text with the code and a button to copy it. The text is empty
 * until setExchangeInfo is called, while the icon has a picture from the start.
 */
import type { Node } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { Win3ExchangeCDKEY } from '#views/gifts/Win3ExchangeCDKEY';

/** Shows the code with which the player can get or use the goods. */
export default prefab(Win3ExchangeCDKEY, ({ Window, HeroPlace, Picture, Frame, Text, Button }) => (
  <Window theme="treasure" title="tip_246" width={660} height={480}>
    <HeroPlace y={56} width={190} height={130} color={0xffc85a} rays />
    <Picture bind="icon" src="res/img/item/gift_mug" scale={1.3} y={116} />
    <Frame look="inset" width={560} height={104} y={-24} />
    <Text bind="text" string="" size={26} lineHeight={40} width={530} height={90} wrap y={-24} />
    <Button text="复 制" width={240} height={70} y={-140} click="onCopyBtnClicked" />
  </Window>
));

/**
 * Title and icon get the same key here. The object must keep the spelling Titile, which is the one
 * that setExchangeInfo is given.
 */
export const sample = (root: Node) =>
  root
    .getComponent(Win3ExchangeCDKEY)
    ?.setExchangeInfo({ Titile: 'gift_music', Icon: 'gift_music', CardID: '318204550917', CardPsd: '204417' });
