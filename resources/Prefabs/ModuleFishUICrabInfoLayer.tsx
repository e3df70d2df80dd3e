/*
 * Lays out five suits in a row, each with an icon, a count and a red dot that starts hidden.
 * Icons, counts and dots are bound as lists in the same order, so an index stands for one suit in
 * all of them. The pictures rely on five consecutive item ids from ItemId.Spades on.
 */
import { PlayerRecord } from '#data/PlayerRecord';
import { prefab } from '#prefab/kit/index';
import { breathes } from '#prefab/kit/moves';
import { ItemId } from '#rules/ItemId';
import { ModuleFishUICrabInfoLayer } from '#views/crabs/ModuleFishUICrabInfoLayer';
import { comesUp, digits, outline } from './room/rows';

/** The panel with the player's suits, at the upper edge of the second room. A tap opens the window in which they are exchanged. */
export default prefab(ModuleFishUICrabInfoLayer, ({ Frame, Light, Node, Picture, RedPoint, Text, TopPanel }) => (
  <Node>
    <TopPanel
      bind="panel"
      look="suits"
      title="game_858"
      small={<Text bind="all" string="0" font={digits} size={25} width={112} height={30} />}
      click="onBtnClick"
    >
      <Node bindNode="effect" active={false} parts={[breathes(0.06)]}>
        <Light width={420} height={90} color={0xffe07a} opacity={90} />
      </Node>
      {[0, 1, 2, 3, 4].map((i) => (
        <Node x={-152 + i * 78}>
          <Picture bindNodes="icons" src={`res/img/item/item_${ItemId.Spades + i}`} scale={0.46} x={-13} />
          <Text bindAll="lbls" string="0" font={digits} size={26} align="left" width={34} height={32} x={12} />
          <RedPoint bindNodes="iMax" x={2} y={14} scale={0.7} active={false} />
        </Node>
      ))}
      <Node y={41} parts={[comesUp]}>
        <Frame look="tip" width={290} height={40} />
        <Text text="game_859" size={22} outline={outline} width={268} height={30} />
      </Node>
    </TopPanel>
  </Node>
));

/**
 * The sample fills PlayerRecord and doesn't touch the panel itself, so it takes no root.
 */
export const sample = () => {
  // The third suit holds 10 of 10, so the sample includes one that is full.
  PlayerRecord.setCrabInfo([3, 0, 10, 1, 0]);
  PlayerRecord.setMaxCrabInfo([10, 10, 10, 10, 10]);
};
