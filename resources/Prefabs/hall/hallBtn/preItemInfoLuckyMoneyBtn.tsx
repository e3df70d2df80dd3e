import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { LuckyMoneyHallBtn } from '#views/luckyMoney/LuckyMoneyHallBtn';

const dark = 0x071a38;

/** The lobby's sign of lucky money, with what waits or is to come. */
export default prefab(LuckyMoneyHallBtn, ({ Node, TapArea, Frame, Claimable, Faces, Picture, Wheel, Text, Countdown, RedPoint }) => {
  const place = { x: 38, width: 164 };
  const line = { ...place, size: 22, outline: dark, height: 28, y: -19 };
  return (
    <Node width={272} height={84}>
      <TapArea name="luckyMoneyBtn" width={272} height={84} click="onClickBtn">
        <Claimable bindNodes="lit" width={282} height={94} active={false} />
        <Frame look="toast" width={272} height={84} />
        <RedPoint bindNodes="lit" x={126} y={34} active={false} />
        <Node bindNode="face">
          <Faces
            bind="icon"
            x={-92}
            shown="1"
            ways={{
              1: <Picture src="res/img/item/item_0" scale={0.84} />,
              2: <Picture src="res/ui/lucky/free_5" scale={0.46} />,
              3: <Wheel scale={0.19} colors={[0xf0402e, 0xffe6b0]} prizes={Array.from({ length: 8 }, () => <Node />)} />,
            }}
          />
          <Text bind="claim" text="game_1608" {...line} color={0xffe27a} wrap height={60} y={0} active={false} />
          <Text bind="tip" text="game_1609" {...line} color={0xffe27a} y={15} />
          <Text bind="missing" text="game_1612" {...line} active={false} />
          <Countdown bind="time" text="game_1607" {...line} />
        </Node>
      </TapArea>
    </Node>
  );
});

export const answers: Answers = { GoodLuckGoldInfoReq: () => ({ LeftTimes: 2, LeftSeconds: 412, AwardTimes: 3, AwardDays: 2 }) };
