/*
 * Shows a field of cards on the left, and on the right the time left, the count of golden cards
 * and their exchange. A tap on a card sends its index as a string to onItemClicked, and WinLottory
 * turns the matching entry of cards from back to front. The exchange goes through
 * onExchangeBtnClicked. Below the page are example answers, and a sample that fills in the shared
 * configuration.
 */
import { UserConfigData } from '#data/UserConfigData';
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { WinLottory } from '#views/fishing/newcomers/WinLottory';

/**
 * Places card i in two rows of four, centred on 0. The columns lie at -207, -69, 69 and 207. Card
 * 5, for example, has 5 % 4 = 1, so x is -69, and as it is not below 4 it goes to the lower row at
 * y -92. More than eight cards would fall on places already taken.
 */
const place = (i: number) => ({ x: ((i % 4) - 1.5) * 138, y: i < 4 ? 92 : -92 });

/** Eight covered cards, of which the player turns one over. Golden cards are exchanged for a great prize. */
export default prefab(
  WinLottory,
  ({ Page, Prize, Ribbon, Node, Picture, TapArea, Text, Frame, Items, Bar, Button, TimeLeft, Glint, Faces, Rolling }) => (
    <Page theme="vip">
      <Prize width={600} height={462} x={-146} color={0x9a3ae0} rays={0xffa8ff}>
        <Node y={-24}>
          {['0', '1', '2', '3', '4', '5', '6', '7'].map((name, i) => (
            <Faces
              bindAll="cards"
              {...place(i)}
              shown="back"
              ways={{
                back: <Picture src="res/img/prizes/card_back" scale={1.06} />,
                front: (
                  <Picture src="res/img/prizes/card_gold" scale={1.06}>
                    <Text name="words" string="" size={40} outline={0x7a3605} fade={0xffd23e} y={-40} />
                  </Picture>
                ),
              }}
            >
              <TapArea width={130} height={174} click={['onItemClicked', name]} />
            </Faces>
          ))}
        </Node>
        <Ribbon bind="needLabel" text="game_1119" width={560} height={62} size={27} y={204} />
        <Glint x={-250} y={150} />
        <Glint x={262} y={-40} after={1.4} />
      </Prize>

      <TimeLeft bind="timeLabel" shape="days" over="game_1117" width={278} x={310} y={214} />
      <Frame look="card" width={278} height={154} x={310} y={112} />
      <Text text="game_1124" size={23} outline={dark} width={250} height={30} x={310} y={166} />
      <Picture src="res/img/prizes/card_gold" scale={0.54} angle={8} x={230} y={106} />
      <Rolling bind="numLabel" size={50} outline={dark} fade={0xffd23e} width={140} height={60} x={336} y={114} />
      <Text
        bind="plus"
        string="+15"
        size={40}
        outline={dark}
        fade={0x8cf07a}
        width={96}
        height={50}
        x={400}
        y={30}
        depth={2}
        active={false}
      />
      <Bar bind="bar" look="gold" width={250} height={30} x={310} y={58}>
        <Text bind="progress" string="" size={22} outline={dark} y={1} />
      </Bar>
      <Picture src="res/ui/kit/arrow" angle={90} scale={0.7} x={310} y={18} />
      <Items bind="prize" look="cell_gold" size={96} x={310} y={-42} />
      <Text bind="tipLabel" text="" size={22} outline={dark} fade={0xffec9a} width={284} height={28} x={310} y={-104} />
      <Button text="game_147" width={262} height={62} size={30} x={310} y={-148} click="onExchangeBtnClicked" />
      <Text text="game_1484" size={22} lineHeight={23} color={soft} outline={dark} width={284} height={60} wrap x={310} y={-211} />
    </Page>
  ),
);

/** For pictures and tests, the server answers that the player can draw. */
export const answers: Answers = {
  // NeedBullets is 0, so nothing is left to fire before a draw.
  XinShouWinLotteryInfoResp: () => ({ NeedBullets: 0, LeftTime: 6 * 86_400 + 930, UserGoldCard: 80 }),
  // Fits the answer above: 80 cards and the 15 that are added make 95. The page's plus text has
  // the same +15 as its first value.
  XinShouWinLotteryDrawResp: () => ({ ResCode: 0, UserGoldCard: 95, AddGoldCard: 15 }),
};

/** For pictures of the page: shows the prize that the local server offers. */
export const sample = () => {
  // Assigns an object with this one key as the whole SpreaderConfig. It is shared data and not
  // part of the page, so it stays in place for whatever reads it afterwards.
  UserConfigData.SpreaderConfig = { NewUserActivityConvert: [2, '5000', 50, 5000, 'week_cards_needed', 2] };
};
