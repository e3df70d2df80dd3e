/*
 * Lists the player's codes by draw, in three levels: the window scrolls through periods, and each
 * period has a grid of codes. Period and code each occur once, as inactive patterns for the views
 * to copy. Grid, column and scroll area all have fit, so a period grows with its codes and the
 * list grows with its periods. Both levels have a text of their own for the case that there is
 * nothing to show.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { LuckyCode } from '#views/luckyBag/LuckyCode';
import { Win3MyFuDaiMa } from '#views/luckyBag/Win3MyFuDaiMa';
import { Win3MyFuDaiMaItem } from '#views/luckyBag/Win3MyFuDaiMaItem';

/**
 * Width of a period, which is the scroll area's 800 less a padding of 10 on either side.
 */
const width = 780;
/**
 * Three codes fit in a line: 3 * 252 and two gaps of 10 make 776 of 780. A wider code would leave
 * only two.
 */
const size = { width: 252, height: 62 };
/**
 * Shared by the four grades, so that they take the same place. The badge starts at 76 - 40 = 36,
 * just right of the words, which end at -40 + 75 = 35.
 */
const badge = { width: 80, height: 34, size: 24, x: 76, y: 1, outline: dark } as const;

/**
 * No grade is named as the one shown at the start, so the view has to choose it. There is no face
 * for a code without a grade.
 */
const code = prefab(LuckyCode, ({ Node, Frame, Text, Faces }) => (
  <Node {...size}>
    <Frame look="own" {...size} />
    <Text bind="words" string="" size={27} outline={dark} width={150} height={36} x={-40} y={1} />
    <Faces
      bind="grade"
      ways={{
        tee: <Text text="game_1546" {...badge} fade={0xffc21e} />,
        yi: <Text text="game_1547" {...badge} fade={0xff9adf} />,
        er: <Text text="game_1548" {...badge} fade={0x8ad8ff} />,
        san: <Text text="game_1549" {...badge} fade={0x9aff7a} />,
      }}
    />
  </Node>
));

/**
 * The texts at both ends keep 18 from the edge: x is -372 on the left and 372 on the right. The
 * line for no codes and the link for more start inactive.
 */
const period = prefab(Win3MyFuDaiMaItem, ({ Column, Node, Frame, Text, Faces, Grid, Use, Link }) => (
  <Column width={width} gap={8} padding={8} fit>
    <Node width={width} height={44}>
      <Frame look="well" width={width} height={44} />
      <Text bind="timeLab" text="" size={24} align="left" outline={dark} fade={0xffec9a} width={460} height={34} x={18 - width / 2} />
      <Faces
        bind="typeImg"
        ways={{
          waits: (
            <Text text="game_1544" size={23} align="right" color={0x9aff7a} outline={dark} width={250} height={32} x={width / 2 - 18} />
          ),
          drawn: <Text text="game_1545" size={23} align="right" color={soft} outline={dark} width={250} height={32} x={width / 2 - 18} />,
        }}
      />
    </Node>
    <Grid gap={10} fit centered width={width}>
      <Use bind="itemNode" prefab={code} active={false} />
    </Grid>
    <Text bindNode="noneTip" text="game_1538" size={23} color={soft} outline={dark} width={width} height={36} active={false} />
    <Link bindNode="moreBtn" text="game_1510" size={23} outline={dark} width={width} height={36} active={false} click="onMoreBtnClicked" />
  </Column>
));

/** The codes that the player has got from lucky bags. */
export default prefab(Win3MyFuDaiMa, ({ Window, Frame, Text, Scroll, Use }) => (
  <Window theme="everyday" title="game_1503" width={860}>
    <Text bind="timeLab" string="" size={25} outline={dark} fade={0xffec9a} width={500} height={34} y={216} />
    <Frame look="inset" width={812} height={468} y={-44} />
    <Scroll fit padding={10} width={800} height={456} y={-44}>
      <Use bind="item" prefab={period} x={400} active={false} />
    </Scroll>
    <Text bindNode="none" text="game_1538" size={25} color={soft} outline={dark} width={700} height={70} wrap y={-44} active={false} />
  </Window>
));

/**
 * For pictures and tests, the server answers with three draws: one that is still to come, one that the player has won, and one without a
 * win.
 */
export const answers: Answers = {
  // The first draw has a Length of 12 but lists only four codes and a closing 0, so there are more
  // codes than are sent. Its code 123 is much shorter than the others. The second draw is complete
  // with three codes and mixed labels, and the third is empty.
  CSGetMyAllLottery: () => ({
    Info: [
      {
        Date: '2027-02-14',
        Number: 2,
        Status: 0,
        AwardNumber: [123, 20_451_188, 30_007_412, 45_120_903, 0],
        AwardLable: [9, 9, 9, 9],
        Length: 12,
      },
      { Date: '2027-02-14', Number: 1, Status: 1, AwardNumber: [71_204_466, 80_013_377, 91_100_204], AwardLable: [0, 2, 9], Length: 3 },
      { Date: '2027-02-13', Number: 2, Status: 1, AwardNumber: [], AwardLable: [], Length: 0 },
    ],
  }),
};
