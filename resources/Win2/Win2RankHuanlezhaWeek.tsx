/*
 * Lays out a ranking window in which a picture and two lines of text stand above a list of ranks,
 * with a yellow button at the bottom that calls onBtnClicked on the view. The value and the ranks
 * are only bound here, so the view has to fill them. The answers stand in for the server and give
 * the view a made-up list to show.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { ItemId } from '#rules/ItemId';
import { Win2RankHuanlezhaWeek } from '#views/ranks/Win2RankHuanlezhaWeek';

/** The three players who have won the most with a bomb. */
export default prefab(Win2RankHuanlezhaWeek, ({ Window, Frame, Text, Picture, Light, Ranks, Button }) => (
  <Window theme="treasure" title="game_790">
    <Light width={260} height={200} x={-300} y={196} color={0xffc85a} />
    <Picture src="res/img/item/item_10018" scale={0.9} x={-300} y={200} />
    <Text text="game_792" size={25} color={0xffe9a8} outline={dark} width={560} height={34} align="left" x={-214} y={222} />
    <Text bind="value" string="" size={22} color={soft} outline={dark} width={560} height={30} align="left" x={-214} y={184} />
    <Frame look="panel" width={752} height={346} y={-14} />
    <Ranks bind="ranks" awards={2} width={740} height={336} y={-14} />
    <Button text="game_793" look="yellow" width={400} height={64} size={26} y={-226} click="onBtnClicked" />
  </Window>
));

export const answers: Answers = {
  // The ID of the request is sent back unchanged. Each shift by i halves the numbers, so the
  // values are 8,986,400, 4,493,200 and 2,246,600, and the gold is 2,400,000, 1,200,000 and
  // 600,000. The slice leaves the second award, which expires after 604,800 seconds or seven days,
  // to the first player alone.
  RankListInfoReq: ({ ID }) => ({
    ID,
    Info: ['Captain Coral', 'Neptune', 'Mermaid'].map((NickName, i) => ({
      UserID: 900 + i,
      NickName,
      FaceID: i + 1,
      Vip: 12 - i * 2,
      Value: 8_986_400 >> i,
      Award: {
        Info: [
          { ID: ItemId.Gold, Counts: 2_400_000 >> i },
          { ID: 10305, Counts: 1, Expire: 604_800 },
        ].slice(0, i === 0 ? 2 : 1),
      },
    })),
    UserValue: 1_240_000,
  }),
};
