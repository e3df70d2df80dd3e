/*
 * Builds the lobby's gates from one shared frame. The function gate takes a script and two drawing
 * functions: the first fills the area that enters the room, the second adds what belongs to that
 * kind of gate outside this area. The usual rooms pass their level through room, which picks the
 * animation and the title, and the temple's gate calls the same function with its own parts.
 */
import { FuncCfg } from '#data/FuncCfg';
import { UserData } from '#data/UserData';
import type { ConcreteComponent } from '#engine/Component';
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { ItemInfoHallRoom } from '#views/lobby/ItemInfoHallRoom';
import type { RoomCard } from '#views/lobby/RoomCard';

const dark = 0x04102a;

/**
 * The parts that all gates of the lobby share: the entrance with its hero, what the room requires, and the buttons for its help and its
 * tables.
 */
export const gate = <Script extends RoomCard>(script: ConcreteComponent<Script>, door: Draw<Script>, own: Draw<Script>) =>
  prefab(script as unknown as ConcreteComponent<ItemInfoHallRoom>, (kit) => {
    // The script is treated as ItemInfoHallRoom for the types alone; at run time it stays the one
    // passed in. A new kind of card therefore needs the bound fields and click methods used below,
    // and the compiler will not report a missing one. The kit is cast as well, since door and own
    // expect it typed for their own script.
    const { Node, TapArea, Button, Text, Picture } = kit;
    // What own draws, the help and the tables are siblings of the entrance and come after it, so
    // their taps are not part of entering the room.
    return (
      <Node width={200} height={350}>
        <TapArea name="enter" bindNode="door" width={196} height={316} click="onClickEnterRoom">
          {door(kit as never)}
        </TapArea>
        <Picture bindNode="padlock" src="res/ui/page/lock" scale={1.3} y={30} active={false} />
        <Picture src="res/img/lobby/cannon" x={-50} y={-90}>
          <Text bind="labCannonLimit" string="" size={24} outline={dark} align="left" x={20} width={110} height={32} />
        </Picture>
        {own(kit as never)}
        {/* The area is larger than the button, because a tap that just misses it would enter the room. */}
        <TapArea name="help" width={68} height={68} x={80} y={130} click="onClickHelp">
          <Picture src="res/ui/page/help" scale={0.7} />
        </TapArea>
        <Button bindNode="btnChooseSeat" text="ui_tables" look="yellow" small width={116} y={-160} click="onClickChooseSeat" />
      </Node>
    );
  }) as unknown as ReturnType<typeof prefab<Script>>;

/**
 * Taken from the second parameter of prefab, so that a drawing function gets the kit typed for its
 * own script and follows any change there.
 */
type Draw<Script extends RoomCard> = Parameters<typeof prefab<Script>>[1];

/** The gate of one of the four usual rooms. */
export const room = (level: number) =>
  gate(
    ItemInfoHallRoom,
    ({ Node, Spine, Picture }) => (
      <Node>
        <Spine src={`res/ani/lobby/classics/rukou${level}`} play="animation01" />
        <Picture localized={`lobby/${level}`} y={-52} />
      </Node>
    ),
    ({ Node, Picture, Text, Frame, Growing }) => (
      <Node>
        <Node bindNode="nodeGoldLimit" x={-50} y={-120}>
          <Picture src="res/img/item/item_0" scale={0.32} />
          <Text bind="labGoldLimit" string="" size={24} outline={dark} align="left" x={20} width={110} height={32} />
        </Node>
        <Node bindNode="nodeAward" y={146} active={false}>
          <Frame look="count" width={178} height={38} />
          <Growing bind="labAward" string="" step={4} every={0} size={24} color={0xffe07a} outline={dark} width={156} height={34} y={1} />
        </Node>
      </Node>
    ),
  );

/**
 * The gate of level 1, with rukou1 and lobby/1. The other levels come from calling room with their
 * number.
 */
export default room(1);

export const sample = (root: EngineNode) => {
  // The player and the function table are set up before the card gets its data, so that the card
  // does not start from an empty player.
  UserData.replace({ UserID: 1, VipLevel: 3, PropInfo: [], CrabProp: [] });
  FuncCfg.init();
  const card = root.getComponent(ItemInfoHallRoom);
  card?.setData('by', 1);
  card?.setScorePool(12_345_678);
};
