import { prefab } from '#prefab/kit/index';
import { BombMenu } from '#views/fishing/bombs/BombMenu';
import { BombPicker } from '#views/fishing/bombs/BombPicker';
import itemButton from './itemButton';
import { digits, outline, sideCaption } from './rows';

/** Lets players choose how many bombs to use. It is shown over the player's own cannon. A tap on the number offers the usual ones. */
const picker = prefab(BombPicker, ({ Node, Button, Picture, PictureButton, TapArea, Text }) => (
  <Node active={false} late>
    <Picture src="res/ui/room/bomb_picker_tip" y={-56} />
    <Picture src="res/ui/room/bomb_picker" sliced={[28, 28, 28, 28]} width={280} height={96} />
    <Text text="game_79" size={20} outline={outline} width={120} height={26} y={28} />
    <Picture bind="icon" scale={0.6} x={-21} y={-10} />
    <PictureButton name="reduce" src="res/ui/room/seat_minus" scale={0.9} x={-100} rest={0.1} click="onBtnReduce" />
    <PictureButton name="add" src="res/ui/room/seat_plus" scale={0.9} x={100} rest={0.1} click="onBtnAdd" />
    <TapArea width={120} height={80} click="onNumber">
      <Text bind="dantouNum" string="1" font={digits} size={34} color={0xffe37a} x={35} y={-12} />
    </TapArea>
    <Node bindNode="btns" y={82} active={false}>
      <Picture src="res/ui/room/bomb_picker" sliced={[28, 28, 28, 28]} width={372} height={76} />
      {['1', '5', '10'].map((count, i) => (
        <Button string={count} look="blue" small width={72} x={-138 + i * 80} click={['onBtnNumClicked', count]} />
      ))}
      <Button text="game_867" look="green" small width={104} x={118} click="onBtnMax" />
    </Node>
  </Node>
));

/** The bombs, behind one button at the right edge. */
export default prefab(BombMenu, ({ Node, Picture, PictureButton, Text, Use }) => (
  <Node>
    <PictureButton name="bombs" src="res/img/fishing/fishui_79" scale={0.74} click="doDanTouClick">
      <Picture bindNode="cancelSp" src="res/ani/dantou/dantou_cancel" scale={1.2} active={false} late />
    </PictureButton>
    <Node bindNode="timerBar" active={false}>
      <Picture src="res/ui/room/item_time_back" scale={0.8} />
      <Picture bind="timerSp" src="res/ui/room/item_time" ring scale={0.8} />
    </Node>
    <Text bind="total" string="" {...sideCaption} font={digits} width={86} y={-45} />
    <Picture bindNode="arrow" src="res/ui/kit/arrow" scale={0.36} x={-46} />
    <Node bindNode="row" active={false}>
      <Use prefab={itemButton} bindAll="buttons" x={-280} scale={0.85} />
      <Use prefab={itemButton} bindAll="buttons" x={-210} scale={0.85} />
      <Use prefab={itemButton} bindAll="buttons" x={-140} scale={0.85} />
      <Use prefab={itemButton} bindAll="buttons" x={-70} scale={0.85} />
    </Node>
    <Use prefab={picker} bind="picker" />
  </Node>
));
