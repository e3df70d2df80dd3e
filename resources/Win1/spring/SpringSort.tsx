/*
 * Puts the ranking with its three tabs on the left, and the rules and the latest catches in two
 * panels on the right. A tab sends its list's number to onToggleChecked, and onBtnYest has a
 * button of its own. SpringSort fills ranks, news and period.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { ItemId } from '#rules/ItemId';
import { SpringSort } from '#views/spring/SpringSort';

/**
 * The second value is the number of the list and not the tab's position: the third tab sends '3'.
 * It cannot be replaced by the index.
 */
const tabs = [
  ['game_1421', '0'],
  ['game_1422', '1'],
  ['game_1423', '3'],
] as const;

/** The players who have won the most from the beast, the rules, and the players who have caught it lately. */
export default prefab(SpringSort, ({ Page, Tabs, Tab, Ranks, Frame, Scroll, Text, Lines, Button, Period }) => (
  <Page theme="festival">
    <Tabs y={234}>
      {tabs.map(([text, list], i) => (
        <Tab text={text} width={150} height={62} size={22} x={-284 + i * 153} checked={i === 0} click={['onToggleChecked', list]} />
      ))}
    </Tabs>
    <Ranks bind="ranks" awards={2} width={460} height={410} x={-130} y={-2} />
    <Button text="tip_269" look="yellow" small width={220} height={54} size={23} x={236} y={234} click="onBtnYest" />
    <Frame look="panel" width={258} height={198} x={236} y={101} />
    <Scroll width={236} height={184} x={236} y={101} fit>
      <Text text="spring_rank_rules" size={20} lineHeight={24} align="left" anchor={[0, 1]} width={232} wrap outline={dark} />
    </Scroll>
    <Frame look="panel" width={258} height={204} x={236} y={-104} />
    <Lines bind="news" lines={4} width={258} height={194} x={236} y={-104} />
    <Period bind="period" string="" width={420} y={-236} />
  </Page>
));

/**
 * Shared by both ranking answers below. Shifting by i halves a number for each rank, so the scores
 * run 48, 24, 12, 6 and 3 million, and the gold falls from 2,000,000 to 125,000. SelfScore lies
 * below the last of them.
 */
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
  // Returns the Today of the request, so that the answer belongs to the list that was asked for.
  // The spread after it has no such key and cannot overwrite it.
  YearMonsterRankReq: ({ Today }) => ({ Today, ...ranks }),
  // Does the same with RankType.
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
