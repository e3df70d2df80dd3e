/*
 * Shows five tabs over two panels: the chosen pack with its picture and awards at the left, and
 * its pool, buyers and purchase button at the right. A tab passes its index to onToggle as a
 * string from 0 to 4. The buying area has two faces in the same place, a price button called open,
 * which is shown at first, and a plain label called over. The buyers' count lies inside the bar,
 * so it moves with it.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { ModuleHHYYJiXiangYueBing } from '#views/moon/ModuleHHYYJiXiangYueBing';
import { MoonCard } from './ModuleHHYYChangEXiaFan';

/** Five mooncake packs. The buyers of each share a pool. */
export default prefab(
  ModuleHHYYJiXiangYueBing,
  ({ Page, Tabs, Tab, Picture, Text, Items, Frame, Growing, Bar, Buy, Faces, Button, Glint }) => (
    <Page theme="festival">
      <Tabs y={236}>
        {(['game_1250', 'game_1251', 'game_1252', 'game_1253', 'game_1254'] as const).map((text, i) => (
          <Tab text={text} size={21} width={138} height={56} x={(i - 2) * 143} checked={i === 0} click={['onToggle', `${i}`]} />
        ))}
      </Tabs>
      <MoonCard width={300} height={442} x={-207} y={-28}>
        <Text bind="title" text="" size={28} outline={0x1a1450} fade={0xffe27a} width={280} height={40} y={186} />
        <Picture bind="cake" src="res/img/hhyy/mooncake_1" scale={0.94} y={96} />
        <Items bind="awards" columns={3} size={80} gap={8} y={-76} />
        <Glint x={-90} y={130} />
        <Glint x={96} y={60} after={1.3} />
      </MoonCard>
      <Frame look="panel" width={404} height={442} x={156} y={-28} />
      <Text text="moon_pool" size={24} outline={dark} width={380} height={32} x={156} y={164} />
      <Growing
        bind="pool"
        from={0.9}
        step={9973}
        every={0.05}
        string=""
        size={40}
        outline={dark}
        fade={0xffd23e}
        width={380}
        height={54}
        x={156}
        y={120}
      />
      <Bar bind="bar" look="gold" width={350} height={32} x={156} y={60}>
        <Text bind="buyers" string="" size={23} outline={dark} y={1} />
      </Bar>
      <Text bind="joined" text="" size={22} lineHeight={25} outline={dark} width={380} height={52} wrap x={156} y={8} />
      <Text bind="own" text="" size={22} outline={dark} color={soft} width={380} height={30} x={156} y={-42} />
      <Faces
        bind="buying"
        shown="open"
        x={156}
        y={-108}
        ways={{
          open: <Buy bind="buy" look="green" width={270} height={76} size={32} />,
          over: (
            <Frame look="price_off" width={300} height={66}>
              <Text bind="over" text="" size={24} outline={0x2a2f3a} width={280} height={40} y={2} />
            </Frame>
          ),
        }}
      />
      <Button text="game_1260" look="blue" small width={260} height={60} size={24} x={156} y={-202} click="onRecord" />
    </Page>
  ),
);

export const answers: Answers = {
  // A state in the middle of a round: 38 of 60 bought, so the bar is partly full, and one of two
  // purchases used, so another one is still possible.
  CSGetJiXiangYueBing: () => ({ BuyNum: 38, TotalNum: 60, Jackpot: 36_000_000, BuyTimes: 1, LimitTimes: 2, JoinRound: 0, LimitRound: 3 }),
  // Makes six flat entries, three for round 3 and then three for round 2. The first entry of a
  // round has no Reward and repeats the round number as its UserId, as in { Rounds: 3, UserId: 3
  // }. The two entries after it have real-looking user numbers and a Reward. Code that reads this
  // list must therefore accept entries without a Reward.
  CSGetYueBingRecord: () => ({
    Record: [3, 2].flatMap((Rounds) => [
      { Rounds, UserId: Rounds },
      ...[10_000_021, 10_000_087].map((UserId) => ({ Rounds, UserId, Reward: 2_880_000 })),
    ]),
  }),
};
