import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { ItemId } from '#rules/ItemId';
import { CrabRank } from '#views/crabs/CrabRank';

/** What the day's best bounties win, and the player's own. */
export default prefab(CrabRank, ({ Page, Ranks, Text }) => (
  <Page theme="treasure">
    <Ranks bind="ranks" awards={2} width={880} height={418} y={22} />
    <Text bind="best" string="" size={23} outline={dark} align="left" width={520} height={32} x={-430} y={-212} />
    <Text text="game_436" size={22} color={soft} outline={dark} align="right" width={340} height={30} x={430} y={-212} />
  </Page>
));

export const answers: Answers = {
  RankAwardListInfo: ({ ID }) => ({
    ID,
    Info: [1, 2, 3, 5, 10, 20].map((Rank, i) => ({ Rank, PropID: ItemId.Gold, PropCount: 600_000 >> i })),
  }),
  RankListInfoReq: () => ({
    ID: 35,
    UserValue: 6240,
    Info: ['Captain', 'Pearl2008', 'Tortuga', 'Starfish', 'Marina', 'Otter77', 'Old Salt'].map((NickName, i) => ({
      UserID: i + 10,
      NickName,
      FaceID: i + 1,
      Value: 9980 - i * 370,
    })),
  }),
};
