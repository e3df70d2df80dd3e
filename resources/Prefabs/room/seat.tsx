/*
 * Builds a seat from small prefabs, each with a class of its own, which ModulePlayerView gets as
 * bound parts. The mount holds the cannon and the picture of a free seat. The plate, the bet, the
 * points, the buffs and the chat are outside it, so turning or moving the mount leaves them as
 * they are. The nodes for a free seat start hidden, while the one with the cannon starts active.
 * Within that node, the tap area comes last and so lies over the cannon.
 */
import { Strip } from '#GamePrefab/Strip';
import { prefab } from '#prefab/kit/index';
import { moves, sway } from '#prefab/kit/moves';
import { part } from '#prefab/Spec';
import { BuffRow } from '#views/fishing/seats/BuffRow';
import { ChatBubble } from '#views/fishing/seats/ChatBubble';
import { ModuleDanTouUVAni } from '#views/fishing/seats/ModuleDanTouUVAni';
import { ModulePlayerView } from '#views/fishing/seats/ModulePlayerView';
import { SeatCannon } from '#views/fishing/seats/SeatCannon';
import { SeatPlate } from '#views/fishing/seats/SeatPlate';
import { SeatPower } from '#views/fishing/seats/SeatPower';
import { digits, outline } from './rows';
import shotsLeft from './shotsLeft';

/**
 * The picture has no source here, so it stays empty until code gives it one. It sits inside the
 * barrel and therefore turns with it.
 */
const launcher = prefab(ModuleDanTouUVAni, ({ Picture }) => <Picture />);

/**
 * Makes a prefab whose node is empty and hands the name to SeatPower as its power. Where the
 * prefab is used decides what it moves with: split is inside the barrel and follows its turns,
 * frenzy is at the cannon's point but before it, so it lies behind, and double is outside the
 * mount.
 */
const power = (name: string) => prefab(SeatPower, ({ Node }) => <Node />, { power: name });

/** A cannon with its wings. (0,0) is the point that the cannon turns about. */
const cannon = prefab(SeatCannon, ({ Node, Spine, Use }) => (
  <Node scale={0.88}>
    <Node bindNode="barrel">
      <Spine bindAll="wings" active={false} />
      <Spine bindAll="wings" active={false} />
      <Spine bind="cannon" />
      <Use prefab={launcher} bind="launcher" active={false} />
      <Use prefab={power('split')} bind="split" />
    </Node>
  </Node>
));

/**
 * The two numbers are aligned to the left and start at x -48, next to icons at -68, so a longer
 * number grows away from its icon. The upper icon sits in a node of its own, purse, whose place is
 * thus known apart from the picture's scale. The last picture has no source and starts hidden.
 */
const plate = prefab(SeatPlate, ({ Node, Picture, Text }) => (
  <Node>
    <Picture bind="plate" src="res/ui/room/seat_plate" sliced={[24, 24, 24, 24]} width={194} height={106} />
    <Text bind="nameLabel" string="" outline={outline} y={31} width={176} height={32} />
    <Node bindNode="purse" x={-68}>
      <Picture bind="upIcon" src="res/img/item/item_0" scale={0.35} />
    </Node>
    <Text bind="text1" string="" font={digits} size={25} align="left" x={-48} width={136} height={34} />
    <Picture bind="dwIcon" src="res/img/item/item_1" scale={0.29} x={-68} y={-31} />
    <Text bind="text2" string="" font={digits} size={23} color={0xbfe8ff} align="left" x={-48} y={-31} width={140} height={32} />
    <Picture bind="vip" scale={0.92} active={false} />
  </Node>
));

/**
 * The glow runs through 9 frames of 0.1 seconds, so one pass takes 0.9 seconds. It is squeezed to
 * half its height and adds its light to what lies behind it.
 */
const buffRow = prefab(BuffRow, ({ Node, Picture }) => (
  <Node>
    <Picture
      name="hongguang"
      bindNode="glow"
      active={false}
      blend="add"
      scale={[1, 0.5]}
      parts={[part(Strip, { atlas: 'res/ui/yuchangbian', frames: 9, seconds: 0.1 })]}
    />
  </Node>
));

/**
 * The tail and the paper are separate pictures, so the paper can be resized without distorting the
 * tail. Its borders of 28 keep the corners in shape at other sizes, as long as neither side falls
 * below 28 + 28 = 56.
 */
const chatBubble = prefab(ChatBubble, ({ Node, Picture, Text }) => (
  <Node active={false}>
    <Picture bindNode="tail" src="res/ui/room/chat_tail" />
    <Picture bindNode="paper" src="res/ui/room/chat" sliced={[28, 28, 28, 28]} width={120} height={72} />
    <Text bind="words" string="" size={24} color={0x0a2148} />
  </Node>
));

/** A seat at the lower edge. At the upper edge it is turned upside down. Its plate is on the side of the screen's corner. */
export default prefab(ModulePlayerView, ({ Node, Picture, Text, TapArea, Use }) => (
  <Node name="seat">
    <Node bindNode="mount">
      <Node bindNode="waitNode" active={false}>
        <Picture src="res/ui/room/seat_free" y={55} parts={[moves({ opacity: sway(255, 128, 2) })]} />
      </Node>
      <Node bindNode="paoNode">
        <Picture bind="light" src="res/ui/room/seat_light" blend="add" y={42} />
        <Picture bind="cannonBg" src="res/img/fishing/paotaidizuo" y={21} />
        <Use prefab={power('frenzy')} bind="frenzy" y={49} />
        <Use prefab={cannon} bind="cannon" y={49} />
        <TapArea width={130} height={110} y={50} click="doOtherCannonClick" />
      </Node>
    </Node>
    <Use prefab={power('double')} bind="double" scale={0.9} />
    <Node bindNode="betNode">
      <Picture bind="betPlate" src="res/ui/room/seat_bet" sliced={[22, 19, 22, 19]} width={96} height={40} />
      <Text bind="paoTimesTxt" string="" font={digits} size={27} y={1} width={84} height={34} />
    </Node>
    <Node bindNode="waitSign" active={false}>
      <Picture src="res/ui/room/seat_free_plate" sliced={[20, 18, 20, 18]} width={150} height={42} />
      <Text text="game_480" color={0xcfe4fa} outline={outline} y={1} width={134} height={32} />
    </Node>
    <Use prefab={plate} bind="plate" />
    <Node bindNode="match" active={false}>
      <Picture src="res/ui/room/seat_bet" sliced={[22, 19, 22, 19]} width={94} height={36} color={0x7cff96} />
      <Text bind="matchPoints" string="" font={digits} size={24} y={1} width={80} height={32} />
    </Node>
    <Use prefab={shotsLeft} bind="shots" scale={0.84} active={false} late />
    <Picture bindNode="bank" localized="fishing/bankrupt_ico" active={false} />
    <Use prefab={buffRow} bind="buffs" />
    <Use prefab={chatBubble} bind="chat" />
  </Node>
));
