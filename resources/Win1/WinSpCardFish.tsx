/*
 * Shows twelve cards, backs up, in two rows under a bar that holds `fenLb`, two hearts and the
 * time. Each card picture sits in its own tap area, which passes the card's index as a string to
 * `btnOpenBeike`; the sample calls the same method directly. The `gain` label comes after the
 * cards, so it lies over them once it is shown.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { moves, popsUp, sway } from '#prefab/kit/moves';
import { sampleWin } from '#views/fishing/prizes/showSample';
import { WinSpCardFish } from '#views/fishing/prizes/WinSpCardFish';

const columns = 6;

/** The cards that a player gets for catching a joker fish. */
export default prefab(WinSpCardFish, ({ Frame, Node, Picture, TapArea, Text, Window }) => (
  <Window theme="treasure" title="fish_750" close={false} width={960} height={610}>
    <Node y={196}>
      <Frame look="inset" x={-245} width={400} height={62} />
      <Text text="tip_952" size={24} x={-362} width={150} height={34} />
      <Text bind="fenLb" string="0" font="res/font/jin25" size={38} x={-166} width={216} height={50} />
      {[33, 101].map((x, i) => (
        <Picture bindNodes="hearts" src="res/img/prizes/heart" x={x} parts={[moves({ y: sway(0, 4, 1.2 + i * 0.2) })]} />
      ))}
      <Frame look="inset" x={312} width={266} height={62} />
      <Text text="common_11" size={24} x={268} width={160} height={34} />
      <Text bind="time" string="60" font="res/font/jin25" size={38} x={394} />
    </Node>
    {Array.from({ length: 12 }, (_, i) => {
      // Column and row are the remainder and the quotient: card 7 has column 1 and row 1, so x is
      // (1 - 2.5) * 146 = -219 and y is 50 - 184 = -134. These steps leave 6 between columns and 8
      // between rows.
      const [x, y] = [((i % columns) - (columns - 1) / 2) * 146, 50 - Math.floor(i / columns) * 184];
      return (
        <TapArea click={['btnOpenBeike', `${i}`]} x={x} y={y} width={140} height={176}>
          <Picture bindAll="cards" src="res/img/prizes/card_back" parts={[popsUp(0.2 + i * 0.04)]} />
        </TapArea>
      );
    })}
    <Text bind="gain" string="" font="res/font/jin25" size={44} active={false} />
  </Window>
));

export const sample = (root: EngineNode) => {
  const window = root.getComponent(WinSpCardFish);
  window?.init(...sampleWin({ score: 121_100_000, params: [1, 12_000_000, 3, 0, 2, 108_000_000, 1, 1_100_000, 3, 0, 1, 500_000] }));
  // Opens three cards in one go, two in the first row and one in the second, without a pause
  // between them.
  window?.scheduleOnce(() => {
    for (const card of ['1', '4', '8']) window.btnOpenBeike(null, card);
  }, 0.6);
};
