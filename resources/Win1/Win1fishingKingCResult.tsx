/*
 * Builds the window that closes a contest: the player's place and awards on the left, the ranking
 * on the right. The bound part "end" switches between two texts, "won" with a place that the view
 * fills in and "lost" with a fixed message. The contest hours come from kingTimes when the layout
 * is built. Unlike the contest window, this one gets its sample data through a direct call of
 * init.
 */
import type { Node } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { kingTimes } from '#rules/contests';
import { ItemId } from '#rules/ItemId';
import { Win1fishingKingCResult } from '#views/contests/Win1fishingKingCResult';

/** The result of the fishing kings' contest: the player's place and prizes, the best players, and the time of the next contest. */
export default prefab(Win1fishingKingCResult, ({ Button, Faces, Frame, Items, Picture, Ranks, Rays, Text, Window }) => (
  <Window theme="everyday" title="contest_king" width={960} close="onCloseBtnClicked">
    <Rays width={330} x={-318} y={120} />
    <Picture src="res/img/fishingkingC/ani/6" scale={1.2} x={-318} y={126} />
    <Frame look="row" width={252} height={220} x={-318} y={-96} />
    <Faces
      bind="end"
      x={-318}
      y={-30}
      ways={{
        won: <Text bind="place" text="" size={36} outline={dark} fade={0xffd23e} width={236} height={52} />,
        lost: <Text text="contest_unranked" size={23} outline={dark} lineHeight={26} width={232} wrap height={60} />,
      }}
    />
    <Items bind="awards" size={84} x={-318} y={-126} />
    <Frame look="panel" width={610} height={410} x={128} y={14} />
    <Ranks bind="ranks" awards={2} width={600} height={400} x={128} y={14} />
    <Text
      text="contest_hours"
      params={[kingTimes.join('  ')]}
      size={22}
      lineHeight={27}
      color={soft}
      outline={dark}
      align="left"
      width={410}
      wrap
      height={60}
      x={-170}
      y={-244}
    />
    <Button text="game_1357" width={180} height={60} x={340} y={-244} click="onCloseBtnClicked" />
  </Window>
));

export const sample = (root: Node) => {
  // Wraps two amounts in the Info list, with gold first and diamonds second, so that the ranking
  // and the player's own awards have the same form.
  const award = (gold: number, diamonds: number) => ({
    Info: [
      { ID: ItemId.Gold, Counts: gold },
      { ID: ItemId.Diamonds, Counts: diamonds },
    ],
  });
  const names = ['Captain', 'Pearl2008', 'Tortuga', 'Starfish', 'Marina', 'Otter77', 'Old Salt'];
  const ranks = names.map((NickName, i) => ({
    ID: i + 1,
    NickName,
    VipLevel: 8 - i,
    FaceID: i + 1,
    TaskValue: 980 - i * 90,
    Award: award(1_000_000 - i * 100_000, 100 - i * 10),
  }));
  // The place and the points agree with the list above: at i = 2 it gives ID 3 and 980 - 2 * 90 =
  // 800 points.
  const own = { ID: 3, NickName: 'You', TaskValue: 800, Award: award(400_000, 40) };
  // If the root has no such component, the optional call does nothing and the window keeps its
  // empty texts. RealAward and CfgAward are the same object here, so the sample shows no
  // difference between them.
  root.getComponent(Win1fishingKingCResult)?.init({ UserInfo: own, RankList: ranks, RealAward: own.Award, CfgAward: own.Award }, 107);
};
