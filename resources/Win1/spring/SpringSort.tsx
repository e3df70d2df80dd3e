import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { ItemId } from '#rules/ItemId';
import { SpringSort } from '#views/spring/SpringSort';

const tabs = [
  ['game_1421', '0'],
  ['game_1422', '1'],
  ['game_1423', '3'],
] as const;

/** Who has won most from the beast, and who has caught it lately. */
export default prefab(SpringSort, ({ Page, Tabs, Tab, Ranks, Frame, Marquee, Button, Period }) => (
  <Page theme="festival">
    <Frame look="well" width={714} height={38} y={240} />
    <Marquee bind="news" width={690} height={36} seconds={12} repeats size={22} y={240} />
    <Tabs y={186}>
      {tabs.map(([text, list], i) => (
        <Tab text={text} width={190} height={58} x={-258 + i * 196} checked={i === 0} click={['onToggleChecked', list]} />
      ))}
    </Tabs>
    <Button text="tip_269" look="yellow" small width={126} height={54} size={23} x={292} y={188} click="onBtnYest" />
    <Ranks bind="ranks" awards={2} width={724} height={370} y={-30} />
    <Button text="tip_819" look="blue" small width={150} height={50} size={23} x={-282} y={-244} click="onRules" />
    <Period bind="period" string="" width={420} x={60} y={-244} />
  </Page>
));

const ranks = {
  RankData: ['Captain Coral', 'Neptune', 'Mermaid', 'Old Salt', 'Marina'].map((NickName, i) => ({
    ID: i + 1,
    UserID: 900 + i,
    NickName,
    VipLevel: 10 - i,
    Score: 48_000_000 >> i,
    Award: {
      Info: [
        { ID: ItemId.Gold, Counts: 2_000_000 >> i },
        { ID: ItemId.WarriorToken, Counts: 20 - i * 4 },
      ],
    },
  })),
  SelfScore: 120_000,
};

export const answers: Answers = {
  YearMonsterRankReq: ({ Today }) => ({ Today, ...ranks }),
  YearMonsterRankListReq: ({ RankType }) => ({ RankType, ...ranks }),
  YearMonsterRecordResp: () => ({
    RecordData: ['Captain Coral', 'Neptune', 'Marina'].map((NickName, i) => ({
      KillTime: 1_780_000_000 - i * 900,
      NickName,
      MonsterTimes: 320 - i * 40,
      Score: 1_600_000 - i * 300_000,
    })),
  }),
};
