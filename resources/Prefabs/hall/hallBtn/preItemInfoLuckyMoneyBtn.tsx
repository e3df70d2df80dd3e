/*
 * Draws one of three icons with lines of text below it that stand for different states. The glow
 * and the red point share the binding "lit", so they can be switched together. The answer at the
 * end stands in for the server when the button is shown by itself.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { LuckyMoneyHallBtn } from '#views/luckyMoney/LuckyMoneyHallBtn';

/** The lobby's button for lucky money. It shows what can be claimed, or when there will be something. */
export default prefab(LuckyMoneyHallBtn, ({ Node, TapArea, Claimable, Faces, Picture, Wheel, Text, Countdown, RedPoint }) => {
  // The style that the texts share. Values written after the spread win: the claim text takes a
  // height of 52 in place of 28, which gives room for two lines of 22.
  const line = { width: 168, size: 22, outline: dark, height: 28 };
  // The missing text and the countdown have this same place, so no more than one of them should be
  // active at a time. The layout starts with the countdown.
  const lower = { ...line, y: -40 };
  return (
    <Node width={176} height={106}>
      <TapArea name="luckyMoneyBtn" width={176} height={106} click="onClickBtn">
        <Claimable bindNodes="lit" width={74} height={74} y={20} active={false} />
        <Node bindNode="face">
          <Faces
            bind="icon"
            y={22}
            shown="1"
            ways={{
              1: <Picture src="res/img/item/item_0" scale={0.8} />,
              2: <Picture src="res/ui/lucky/free_5" scale={0.42} late />,
              3: <Wheel late scale={0.17} colors={[0xf0402e, 0xffe6b0]} prizes={Array.from({ length: 8 }, () => <Node />)} />,
            }}
          />
          <Text bind="claim" text="game_1608" {...line} color={0xffe27a} wrap lineHeight={22} height={52} y={-31} active={false} />
          <Text bind="tip" text="game_1609" {...line} color={0xffe27a} y={-17} />
          <Text bind="missing" text="game_1612" {...lower} active={false} />
          <Countdown bind="time" text="game_1607" {...lower} />
        </Node>
        <RedPoint bindNodes="lit" x={44} y={42} active={false} />
      </TapArea>
    </Node>
  );
});

/**
 * Answers the request for the state of lucky money with fixed values, among them 412 seconds left,
 * which is 6 minutes and 52 seconds.
 */
export const answers: Answers = { GoodLuckGoldInfoReq: () => ({ LeftTimes: 2, LeftSeconds: 412, AwardTimes: 3, AwardDays: 2 }) };
