/*
 * Lays out the controls of the player's own seat: minus and plus, the automatic mode with its
 * time, the coupons, the gains, the shots that are left and the cannon's menu. Taps are tied by
 * method name to the class of the surrounding prefab, which is CannonMenu inside the menu and
 * OwnSeat elsewhere. The order of the children matters: the large areas for minus and plus come
 * before their pictures and call the same methods, and the menu comes last, so that it lies above
 * all other controls while it is open.
 */
import { prefab } from '#prefab/kit/index';
import { breathes, moves, sway } from '#prefab/kit/moves';
import type { TextName } from '#prefab/tag';
import { CannonMenu } from '#views/fishing/seats/CannonMenu';
import { Gains } from '#views/fishing/seats/Gains';
import { OwnSeat } from '#views/fishing/seats/OwnSeat';
import { outline } from './rows';
import shotsLeft from './shotsLeft';

/**
 * The four buttons form an arch that is symmetric about x = 0, with two at 165 to each side and y
 * 150, and two at 56 to each side and y 230. Each word repeats the method of the button that holds
 * it, so the two must be changed together. The union type of click limits the words to these four
 * methods, and a misspelled name fails to compile.
 */
const menu = prefab(CannonMenu, ({ Node, TapArea, Picture, PictureButton, Text }) => {
  // A tap on the words works, too.
  const word = (text: TextName, click: 'doChangleClick' | 'doInfoClick' | 'doTalkClick' | 'doClearBtnClicked') => (
    <TapArea width={110} height={44} y={-48} click={click}>
      <Text text={text} outline={outline} />
    </TapArea>
  );
  // The area of 4000 by 3000 lies behind the buttons and closes the menu when a tap misses them.
  // It has to stay the first child, because after the buttons it would cover them. As the whole
  // node starts inactive, this area takes no taps from the room until the menu opens.
  return (
    <Node active={false}>
      <TapArea width={4000} height={3000} click="close" />
      <PictureButton bindAll="buttons" src="res/ui/room/seat_change" x={-165} y={150} click="doChangleClick">
        {word('game_849', 'doChangleClick')}
      </PictureButton>
      <PictureButton bindAll="buttons" src="res/ui/room/seat_info" x={-56} y={230} click="doInfoClick">
        {word('game_850', 'doInfoClick')}
      </PictureButton>
      <PictureButton bindAll="buttons" src="res/ui/room/seat_hello" x={56} y={230} click="doTalkClick">
        {word('game_851', 'doTalkClick')}
      </PictureButton>
      <PictureButton bindAll="buttons" bindNode="clearBtn" src="res/ui/room/seat_clean" x={165} y={150} click="doClearBtnClicked">
        <Picture bindNode="cleaned" src="res/ui/room/seat_auto_glow" blend="add" active={false} late parts={[breathes()]} />
        {word('ui_clean', 'doClearBtnClicked')}
      </PictureButton>
    </Node>
  );
});

/**
 * The three labels start empty, hidden and at the same point, so they would cover each other if
 * they were shown together without being moved apart. Their number limits how many gains can be
 * visible at once, unless Gains adds labels itself.
 */
const gains = prefab(Gains, ({ Node, Text }) => (
  <Node>
    {[0, 1, 2].map(() => (
      <Text bindAll="labels" string="" font="res/font/jin25" size={36} active={false} />
    ))}
  </Node>
));

/** The sizes of the tip about coupons. It beats once, then rests for a second. */
const beats: [number, number, 'smooth'][] = [
  [0, 1, 'smooth'],
  [0.4, 0.8, 'smooth'],
  [0.7, 1.1, 'smooth'],
  [1.1, 1, 'smooth'],
  [2.1, 1, 'smooth'],
];

/** The buttons on the player's own seat. */
export default prefab(OwnSeat, ({ Frame, Node, Picture, PictureButton, TapArea, Text, Use }) => (
  <Node name="ownSeat">
    <TapArea width={94} height={50} y={-15} click="changePaoTime" />
    {/* The areas are larger than the buttons. Otherwise a tap that just misses a button would fire a shot. */}
    <TapArea width={72} height={80} x={-83} y={-4} click="onMinus" />
    <TapArea width={72} height={80} x={83} y={-4} click="onPlus" />
    <PictureButton name="minus" src="res/ui/room/seat_minus" scale={0.9} x={-70} y={-14} rest={0.1} click="onMinus" />
    <PictureButton name="plus" src="res/ui/room/seat_plus" scale={0.9} x={70} y={-14} rest={0.1} click="onPlus" />
    <Node bindNode="aside" x={-150} y={111}>
      <PictureButton bindNode="autoBtn" src="res/ui/room/seat_auto" scale={0.84} click="doAutoClick" />
      <Node bindNode="handBtn" active={false} late>
        <Picture src="res/ui/room/seat_auto_glow" blend="add" scale={0.84} parts={[moves({ opacity: sway(130, 255, 1.2) })]} />
        <PictureButton name="hand" src="res/ui/room/seat_hand" scale={0.84} click="doHandClick" />
      </Node>
      <Node bindNode="timeDi" y={46} active={false} late>
        <Picture src="res/ui/room/seat_time" sliced={[20, 18, 20, 18]} width={150} height={40} />
        <Text bind="leftTime" string="" color={0xd8ffb8} outline={outline} width={140} height={32} y={1} />
      </Node>
    </Node>
    <Node bindNode="coupons" x={-205} y={21}>
      <TapArea name="couponBtn" width={60} height={56} x={74} y={-30} click="onQuanClicked">
        <Picture src="res/img/item/item_2" scale={0.34} />
      </TapArea>
    </Node>
    <Use prefab={gains} bind="gains" x={-205} y={60} />
    <Use prefab={shotsLeft} bind="bullets" x={-150} y={176} active={false} late />
    <Node bindNode="here" active={false} y={213}>
      <Node parts={[moves({ y: sway(0, 18, 0.9) })]}>
        <Picture src="res/ui/room/seat_here" />
        <Text text="ui_cannon" size={28} color={0xffe37a} outline={outline} y={68} />
      </Node>
    </Node>
    <TapArea
      bindNode="couponTip"
      width={390}
      height={96}
      active={false}
      late
      parts={[moves({ scaleX: beats, scaleY: beats })]}
      click="onQuanClicked"
    >
      <Frame look="tip" width={390} height={96} />
      <Text text="game_1425" size={22} outline={outline} width={356} />
    </TapArea>
    <Use prefab={menu} bind="cannonMenu" />
  </Node>
));
