/*
 * Lays out five cards for the best winners in a row, above a list of the lucky ones. Each card is
 * a separate prefab, because its frame and its medal depend on its place. The cards are bound
 * together under the name best and start inactive, so the view has to switch on those it fills.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { Win2WishRecord } from '#views/ranks/Win2WishRecord';
import { WishWinner } from '#views/ranks/WishWinner';

const size = { width: 144, height: 172 };
/**
 * The order is the order of places, from first to fifth. The first three have frames of their own,
 * and the last two share the plain row.
 */
const frames = ['rank_1', 'rank_2', 'rank_3', 'row', 'row'] as const;

/**
 * With a step of 150, which is the width of 144 and a gap of 6, the cards stand at x -300, -150,
 * 0, 150 and 300.
 */
const winners = frames.map((look, i) =>
  prefab(WishWinner, ({ Node, Frame, Medal, Head, Picture, Text }) => (
    <Node>
      <Frame look={look} {...size} />
      <Medal place={i + 1} scale={0.8} x={-46} y={56} />
      <Head bind="head" scale={0.74} x={16} y={42} />
      <Picture bind="badge" scale={0.54} x={16} y={12} />
      <Text bind="words" string="" size={23} outline={dark} width={132} height={28} y={-16} />
      <Text bind="prize" string="" size={22} lineHeight={24} color={0xffec9a} outline={dark} width={132} height={50} y={-53} />
    </Node>
  )),
);

/** The players who have won something from the wish pool. */
export default prefab(Win2WishRecord, ({ Window, Node, Use, Frame, Ranks }) => (
  <Window theme="everyday" title="tip_306">
    <Node y={160}>
      {winners.map((winner, i) => (
        <Use prefab={winner} bindAll="best" x={(i - 2) * (size.width + 6)} active={false} />
      ))}
    </Node>
    <Frame look="panel" width={752} height={350} y={-108} />
    <Ranks bind="lucky" empty="ui_wish_no_winners" width={740} height={338} y={-108} />
  </Window>
));

const names = ['Captain Coral', 'Neptune', 'Mermaid', 'Old Salt', 'Marina'];

export const answers: Answers = {
  // The scores of the best halve from 412,000 down to 25,750, while only the second lucky player
  // gets 20,000 and the others 1000.
  WishHitRecordResp: () => ({
    RankUserHitRecords: names.map((UserName, i) => ({ UserName, FaceID: i + 1, VipLevel: 10 - i, Score: 412_000 >> i })),
    LuckUserHitRecords: names.map((UserName, i) => ({ UserName, FaceID: 5 - i, VipLevel: i, Score: i === 1 ? 20_000 : 1000 })),
  }),
};
