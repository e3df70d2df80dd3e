/*
 * Puts the season window together from smaller prefabs (looks, level, dates) and its own controls.
 * The left column shows the season's two named items above three buttons; the right side has the
 * level and dates on top and the ladder of rewards below. Both the ladder and the button under it
 * send their claims to onGetAllBtnClicked. The exported answers and sample describe the same
 * season, so they have to be changed together.
 */
import { SaiJiInfoDate } from '#common/season/SaiJiInfoDate';
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { Win1SaiJi } from '#views/season/Win1SaiJi';
import dates from '../Prefabs/season/dates';
import level from '../Prefabs/season/level';
import looks from '../Prefabs/season/looks';

/**
 * Shared by the three buttons of the left column, which stand 62 apart and so have gaps of 6. The
 * x of -356 is also that of the rays, the looks and the names above them.
 */
const way = { look: 'blue', width: 212, height: 56, size: 25, x: -356 } as const;

/** The season: its levels with two tracks of rewards, its cannon and wings, and the buttons for its challenges, its store and its pool. */
export default prefab(Win1SaiJi, ({ Window, Frame, Text, Rays, Ladder, Button, Caption, Use, Node }) => (
  <Window theme="vip" title="side_season" help="saijiHelp" width={980}>
    <Rays width={260} x={-356} y={172} color={0xffb0ff} />
    <Use prefab={looks} scale={0.66} x={-356} y={178} />
    {[0, 1].map((i) => (
      <Node x={-356} y={82 - i * 94}>
        <Text bindAll="names" text="" size={24} outline={dark} fade={0xffec9a} width={222} height={32} />
        <Text bindAll="stories" text="" size={21} lineHeight={24} outline={dark} width={214} height={50} wrap y={-41} />
      </Node>
    ))}
    <Button bindNodes="redPoints" text="tip_530" click="onTiaoZhanBtnClicked" {...way} y={-122} />
    <Button bindNodes="redPoints" text="new101" click="onExchangeBtnClicked" {...way} y={-184} />
    <Button bindNodes="redPoints" text="season_pool" click="onGiftBtnClicked" {...way} y={-246} />
    <Frame look="row" width={688} height={96} x={116} y={198} />
    <Use prefab={level} x={-84} y={198} />
    <Use prefab={dates} x={258} y={198} />
    <Frame look="panel" width={688} height={334} x={116} y={-26} />
    {(['game_417', 'game_374'] as const).map((track, i) => (
      <Frame look={i ? 'own' : 'card'} width={92} height={104} x={-176} y={i ? -112 : 60}>
        <Text text={track} size={23} outline={dark} width={84} height={34} />
      </Frame>
    ))}
    <Ladder bind="list" pinned pales wide claim="onGetAllBtnClicked" width={578} height={328} x={168} y={-26} />
    <Button bindNodes="redPoints" text="game_481" width={250} height={66} size={28} x={-80} y={-244} click="onGetAllBtnClicked" />
    <Button string="" look="yellow" width={380} height={66} x={258} y={-244} click="onBuyBtnClicked">
      <Caption bind="buyLab" look="yellow" text="game_1291" size={28} width={340} height={40} />
    </Button>
  </Window>
));

/** For pictures and tests, the server answers as in the middle of a season, with rewards to claim. */
export const answers: Answers = {
  // The level reached is 12 while the common rewards are taken up to 10, so levels 11 and 12 are
  // left to claim. The season spans 42 days with both ends counted, which is six full weeks.
  ZhanLingSeasonLevelInfoResp: () => ({
    CurSeason: 6,
    CurLevel: 12,
    CurExp: 64,
    GotCommonLevel: 10,
    SeasonStartTime: '2026-06-01',
    SeasonEndTime: '2026-07-12',
    CurWeek: 3,
    CurDay: 2,
  }),
};

/**
 * Sets the season in the shared season data to 6, the same number as CurSeason in the answers.
 */
export const sample = () => {
  SaiJiInfoDate.curSaiJi = 6;
};
