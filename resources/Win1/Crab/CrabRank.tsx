/*
 * Lays out a treasure page with a list of ranks and two lines of text below it, and provides
 * sample answers for its two requests. The layout is a function of script and width, so another
 * contest can reuse it: the lower texts take their places from half the width and stay near the
 * edges.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { ItemId } from '#rules/ItemId';
import { CrabRank } from '#views/crabs/CrabRank';

/** The prizes for the best players of a day's contest, and the player's own place. */
export const bestRanks = (script = CrabRank, width = 880) =>
  prefab(script, ({ Page, Ranks, Text }) => (
    <Page theme="treasure">
      <Ranks bind="ranks" awards={2} width={width} height={418} y={22} />
      <Text bind="best" string="" size={23} outline={dark} align="left" width={width - 350} height={32} x={10 - width / 2} y={-212} />
      <Text text="game_436" size={22} color={soft} outline={dark} align="right" width={340} height={30} x={width / 2 - 10} y={-212} />
    </Page>
  ));

export default bestRanks();

export const answers: Answers = {
  // Each shift halves the prize, from 600,000 for rank 1 to 18,750 for rank 20.
  RankAwardListInfo: ({ ID }) => ({
    ID,
    Info: [1, 2, 3, 5, 10, 20].map((Rank, i) => ({ Rank, PropID: ItemId.Gold, PropCount: 600_000 >> i })),
  }),
  // The values fall from 9980 to 7760, so the player's own 6240 stays below everyone listed.
  RankListInfoReq: ({ ID }) => ({
    ID,
    UserValue: 6240,
    Info: ['Captain', 'Pearl2008', 'Tortuga', 'Starfish', 'Marina', 'Otter77', 'Old Salt'].map((NickName, i) => ({
      UserID: i + 10,
      NickName,
      FaceID: i + 1,
      Value: 9980 - i * 370,
    })),
  }),
};
