/*
 * Puts a small dialog inside a tap area much larger than the frame. That area has no click
 * handler, so a tap beside the frame calls nothing on the component, and closing has its own
 * button. The number starts at 1 and is changed through the component's handlers. The engine's
 * `Node` keeps its name in the import because no tag called `Node` is used here.
 */
import type { Node } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { BanthuseBombNode } from '#views/fishing/bombs/BanthuseBombNode';
import { digits } from './room/rows';

/** Lets players choose how many nuclear bombs fall at once. It is shown in the middle of the room. */
export default prefab(BanthuseBombNode, ({ Button, CloseButton, Frame, Picture, PictureButton, TapArea, Text }) => (
  <TapArea width={4000} height={3000} silent>
    <Frame look="tip" width={520} height={340} />
    <Text text="game_866" size={30} outline={0x04122b} y={128} width={420} height={44} />
    <CloseButton x={246} y={156} scale={0.8} click="onBtnClose" />
    <Picture src="res/img/item/item_10041" y={48} />
    <PictureButton name="reduce" src="res/ui/room/seat_minus" x={-104} y={-36} rest={0.1} click="onBtnReduce" />
    <Text bind="dantouNum" string="1" font={digits} size={40} color={0xffe37a} y={-36} />
    <PictureButton name="add" src="res/ui/room/seat_plus" x={104} y={-36} rest={0.1} click="onBtnAdd" />
    <Button text="game_867" look="blue" width={170} x={-104} y={-114} click="onBtnMax" />
    <Button text="game_80" look="green" width={170} x={104} y={-114} click="onBtnSend" />
  </TapArea>
));

/**
 * The callback is empty, so whatever the component reports through it has no effect.
 */
export const sample = (root: Node) => root.getComponent(BanthuseBombNode)?.init(7, () => {});
