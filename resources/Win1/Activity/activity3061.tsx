/*
 * Lays out a page with the prizes of a chest, the chest itself and a list of winners, and gives a
 * sample reply to fill that list. The cell made by `prize` serves twice: with the 'card' look in
 * the prize list, and with the 'well' look inside each winner's row. The scripts from `#views`
 * reach the parts by their `bind` names, so a name changed here has to change there too.
 */
import { RuleButton } from '#common/windows/RuleButton';
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { part } from '#prefab/Spec';
import { Activity3061 } from '#views/activities/Activity3061';
import { ChestPrize } from '#views/activities/ChestPrize';
import { ChestWinnerRow } from '#views/activities/ChestWinnerRow';

/**
 * The icon reaches from -81 to -19 and the words from -18 to 82, so they share the cell without
 * touching. Four cells and three gaps of 6 are 706 wide, which fits the page's list of 716.
 */
export const prize = (look: 'card' | 'well') =>
  prefab(ChestPrize, ({ Node, Frame, Item, Text }) => (
    <Node width={172} height={70}>
      <Frame look={look} width={172} height={70} />
      <Item bind="item" look={null} size={62} x={-50} />
      <Text bind="words" string="" size={22} lineHeight={24} outline={dark} wrap width={100} height={56} x={32} />
    </Node>
  ));

export const winner = (width: number) => {
  const row = { width, height: 84 };
  // Places are counted from the middle of the row, so half the width turns them into distances
  // from an edge. With a width of 462 this is 231: the head stands at -188 and the prize at 136,
  // where it ends 9 before the right edge.
  const right = width / 2;
  return prefab(ChestWinnerRow, ({ Node, Faces, Frame, Head, Picture, Text, Use }) => (
    <Node {...row}>
      <Faces bind="frame" shown="row" ways={{ best: <Frame look="rank_1" {...row} />, row: <Frame look="row" {...row} /> }} />
      <Head bind="head" scale={0.64} x={43 - right} y={2} />
      <Picture bind="badge" scale={0.5} x={43 - right} y={-22} />
      <Text bind="words" string="" size={24} align="left" outline={dark} width={190} height={32} x={83 - right} y={15} />
      <Text bind="ago" string="" size={22} align="left" outline={dark} width={190} height={28} x={83 - right} y={-17} />
      <Use prefab={prize('well')} bind="prize" x={right - 95} />
    </Node>
  ));
};

/** The prizes of the dragon's chest, with the players who have won them below. */
export default prefab(Activity3061, ({ Page, Text, Rows, Prize, Spine, Button }) => (
  <Page theme="festival">
    <Text text="game_1104" size={27} outline={dark} width={700} height={36} y={238} />
    <Rows bind="prizes" row={prize('card')} columns={4} gap={6} padding={4} width={716} height={156} y={138} />
    <Prize width={226} height={316} x={-242} y={-102} color={0xff6a34} rays={0xffe07a}>
      <Text text="game_1485" size={25} outline={dark} width={200} height={34} y={132} />
      <Text text="game_1180" size={22} lineHeight={24} color={soft} outline={dark} wrap width={200} height={52} y={92} />
      <Spine src="res/ani/bossDragon/Baoxiang" play="Baoxiang_daiji01" scale={0.46} y={14} />
      <Text text="game_1181" size={22} lineHeight={25} outline={dark} wrap width={200} height={56} y={-64} />
      <Button text="game_1172" look="yellow" small width={190} height={54} y={-122} parts={[part(RuleButton, { rules: 'game_1110' })]} />
    </Prize>
    <Text text="game_921" size={23} color={soft} width={470} height={32} x={122} y={42} />
    <Rows bind="list" row={winner(462)} empty="activity_no_winners" width={478} height={288} gap={6} x={122} y={-118} />
  </Page>
));

const now = () => Math.floor(Date.now() / 1000);

export const answers: Answers = {
  // The times lie 5400 seconds times i² + 1 in the past, which is 1.5, 3, 7.5 and 15 hours, so the
  // list gets both fresh and old entries.
  LogonDivineDragonRankGameResp: () => ({
    RankInfo: ['Captain Coral', 'Neptune', 'Mermaid', 'Old Salt'].map((NickName, i) => ({
      FaceID: i + 1,
      VipLevel: 9 - i,
      NickName,
      RecordTime: now() - 5400 * (i * i + 1),
      Score: [7, 1, 3, 0][i],
    })),
  }),
};
