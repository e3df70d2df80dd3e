/*
 * Shows a wheel of ten sectors on the left and a panel with the outcome of the bet on the right.
 * The view gets the data through init and fills in the element, the text and the coins by their
 * bound names. winNode and lostNode cover the same area of the panel, so one must be hidden while
 * the other is shown. The button below serves both outcomes, and its caption is bound separately
 * so that it can change.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { Win2FiveColorFishReward } from '#views/fishing/bets/Win2FiveColorFishReward';

/**
 * One colour for each element, in the order of the pictures element_1 to element_5. The ten
 * sectors go through the elements twice: index 7 gives 7 % 5 + 1 = 3, so it shows element_3.
 * Reordering the colours would part them from their elements.
 */
const colours = [0xb8c4dc, 0x7ad86a, 0x6ab4ff, 0xff8a5a, 0xe0b070];
/**
 * The rows of a win. The index sets the height, -52 for the first and -112 for the second, and
 * coins is the name under which the view finds the amount.
 */
const won = [
  { text: 'game_949', coins: 'txt_coin1' },
  { text: 'game_951', coins: 'txt_coin2' },
] as const;

/** A wheel that stops at the toad's element. The result of the bet is beside it. */
export default prefab(Win2FiveColorFishReward, ({ Button, Caption, Frame, Glint, Node, Picture, Ribbon, Text, Wheel, Window }) => (
  <Window theme="treasure" title="tip_282" width={860}>
    <Wheel
      bind="prizeWheel"
      x={-178}
      y={-22}
      colors={colours}
      prizes={Array.from({ length: 10 }, (_, i) => <Picture src={`res/img/bets/element_${(i % 5) + 1}`} scale={0.66} y={-2} />)}
    >
      <Picture src="res/img/newPlayerJumpFishery/fishIcon/319" scale={0.86} />
    </Wheel>
    <Node bindNode="wusefish_result" x={236} y={-22}>
      <Frame look="panel" width={300} height={452} />
      <Picture bind="element" src="res/img/bets/element_1" scale={1.1} y={152} />
      <Glint x={44} y={192} />
      <Ribbon bind="elementText" text="CfgConfig100801" width={210} y={88} />
      <Text bind="said" string="" size={22} lineHeight={25} color={soft} outline={dark} width={272} height={80} wrap y={20} />
      <Node bindNode="winNode">
        {won.map(({ text, coins }, i) => (
          <Node y={-52 - i * 60}>
            <Frame look="row" width={276} height={56} />
            <Text text={text} size={22} align="left" outline={dark} width={140} height={48} wrap x={-128} />
            <Text bind={coins} string="" size={24} align="right" color={0xffe37a} outline={dark} width={120} height={32} x={128} />
          </Node>
        ))}
      </Node>
      <Node bindNode="lostNode">
        <Text text="game_948" size={22} lineHeight={26} outline={dark} width={264} height={110} wrap y={-84} />
      </Node>
      <Button bind="claimBtn" string="" width={220} height={62} y={-184} click="onBtnClick">
        <Caption bind="txt" text="tip_295" size={28} width={190} height={46} />
      </Button>
    </Node>
  </Window>
));

/**
 * A win with an extra reward, so both coin rows have a number. The second argument stands for the
 * player at the table, and its pay does nothing.
 */
export const sample = (root: EngineNode) =>
  root
    .getComponent(Win2FiveColorFishReward)
    ?.init({ ElementID: 1, BetAward: 9_900_000, ExtraAward: 500_000, NickName: 'Otter' }, { chair: 0, score: 0, pay() {} });
