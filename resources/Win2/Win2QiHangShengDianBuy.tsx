/*
 * Shows a ladder of levels with two award rows, and below it a banner with the totals of both
 * tracks and the buy button. The labels on the left mark the ladder's two rows. In the banner the
 * index decides the line: the first track is white at y = 31, the second golden at y = -31. Both
 * Items are bound into `totals` in that order, so swapping the tracks would also swap the places
 * in that group.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { SUPREME } from '#rules/voyage';
import { Win2QiHangShengDianBuy } from '#views/voyage/Win2QiHangShengDianBuy';

/** The rewards of all achievement levels, for everybody and for players who have bought the second track. */
export default prefab(Win2QiHangShengDianBuy, ({ Window, Frame, Text, Ladder, Prize, Node, Items, Buy, Glint }) => (
  <Window theme="festival" title="game_1067" width={980}>
    <Frame look="card" width={118} height={150} x={-384} y={146} />
    <Text text="game_1082" size={26} outline={dark} width={104} height={60} wrap x={-384} y={146} />
    <Frame look="own" width={122} height={156} x={-384} y={-14} />
    <Text text="game_374" size={26} outline={dark} fade={0xffd23e} width={104} height={40} x={-384} y={-14} />
    <Frame look="panel" width={770} height={326} x={72} y={66} />
    <Ladder bind="list" awards={2} width={760} height={322} x={72} y={66} />
    <Prize width={894} height={146} y={-186} color={0xe0662a} rays={0xffe07a}>
      {(['game_1082', 'game_374'] as const).map((track, i) => (
        <Node y={31 - i * 62}>
          <Text text={track} size={23} outline={dark} fade={i ? 0xffd23e : 0xffffff} width={96} height={32} x={-376} />
          <Items bindAll="totals" size={56} gap={10} x={i ? -112 : -145} />
        </Node>
      ))}
      <Buy bind="payBtn" goods={SUPREME} gone="tip_346" look="green" size={34} width={270} height={84} x={296} />
      <Glint x={-418} y={46} />
    </Prize>
  </Window>
));

export const answers: Answers = {
  // The total and current values differ, 12 against 11 and 630 against 560, so a mix-up of the two
  // would show. IsBuy is false, which is the case where the second track is still for sale.
  CSBYCJInfo: () => ({ AchieveLevel: 12, CurAchieveLevel: 11, TotalAchievePoint: 630, CurAchievePoint: 560, IsBuy: false }),
};
