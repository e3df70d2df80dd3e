/*
 * Shows the level, its progress and its rewards in a column on the left, and the achievements with
 * their claim buttons on the right. ModuleQiHangShengDianChengJiu opens this page for three of its
 * four tabs and exports these answers as its own, so a change here reaches that window too.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { VoyageDeeds } from '#views/voyage/VoyageDeeds';

/** A list of achievements, and the level that players reach with their points. */
export default prefab(VoyageDeeds, ({ Page, Prize, Picture, Text, Bar, Items, Frame, Button, Caption, Claims, Ribbon }) => (
  <Page theme="festival">
    <Prize width={206} height={440} x={-252} y={0} color={0xe0662a} rays={0xffe07a}>
      <Bar bind="proBar" look="blue" width={150} height={30} x={18} y={182}>
        <Text bind="proLabel" text="" size={22} outline={dark} width={112} height={28} x={12} y={1} />
      </Bar>
      <Picture src="res/ui/theme/festival/dial" scale={0.66} x={-62} y={180}>
        <Text bind="lvLabel" string="" size={44} outline={0x6b3208} width={84} height={56} />
      </Picture>
      <Text bind="coinLabel" string="" size={22} outline={dark} width={130} height={26} x={32} y={153} />
      <Ribbon bind="lvTipLabel" text="" width={216} height={54} size={23} y={113} />
      <Items bind="small" size={76} gap={8} y={54} />
      <Frame look="own" width={184} height={122} y={-62} />
      <Text text="game_374" size={23} outline={dark} fade={0xffd23e} width={130} height={30} y={-22} />
      <Items bind="big" size={74} gap={8} y={-74} />
      <Picture bindNode="mask" src="res/ui/page/lock" scale={0.9} x={80} y={-10} />
      <Button string="" width={184} height={62} y={-172} click="onLookBtnClicked">
        <Caption bind="btn" text="tip_329" size={28} width={160} height={40} />
      </Button>
    </Prize>
    <Claims bind="list" titles points awards={1} claim="onGetBtnClicked" width={516} height={454} x={108} />
  </Page>
));

export const answers: Answers = {
  // The two levels and the two point counts differ on purpose, 12 from 11 and 630 from 560, so
  // that a mix-up shows in a picture.
  CSBYCJInfo: () => ({ AchieveLevel: 12, CurAchieveLevel: 11, TotalAchievePoint: 630, CurAchievePoint: 560, IsBuy: false }),
  // Ten tasks. The first five take their Status from the short list, the others run past its end
  // and get 1. The operator ?? keeps the 0 of task 5, which || would turn into 1.
  CSBYCJTaskInfo: () => ({
    TaskInfo: [2, 1, 0, 0, 1, 0, 0, 0, 0, 0].map((Value, i) => ({ Id: i + 1, Value, Status: [2, 1, 1, 1, 0][i] ?? 1 })),
  }),
  // This page has no list of records, but the store in the fourth tab of the window has one.
  SCBYCJRecord: () => ({ Records: [] }),
};
