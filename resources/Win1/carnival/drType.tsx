/*
 * Builds the doll page for `XWDRInfo`, with the machine on the left and the pool, pack and payment
 * on the right. The tabs come from `dollLevels` and hand their index as a string to
 * `onToggleChecked`. Much of the tree begins hidden: `special`, `detail`, `offer` and the dolls
 * wait to be shown, while `hint` stands in the same part of the card as the dolls. `prize` has two
 * faces for one spot: the progress bar, which shows first, and the button that calls
 * `onStartBtnClicked`. The countdowns in `special` and `detail` share the name `clocks`, so they
 * can be set together.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { dollLevels } from '#rules/carnival';
import { ItemId } from '#rules/ItemId';
import { XWDRInfo } from '#views/carnival/XWDRInfo';
import { LoveCard } from './lcType';

/**
 * Each number gives a picture name, from doll_1 to doll_6, and one `caught` label inside the same
 * node. Both lists are filled in this order, so entry k of `dolls` and entry k of `caught` belong
 * to kind k + 1, and reordering the numbers would break that match. All six at a width of 62 with
 * gaps of 4 need 392, more than the 366 of the card behind them.
 */
const kinds = [1, 2, 3, 4, 5, 6];

/** The doll machine, the pool that it fills, and a pack that consists of the dolls that it has given. */
export default prefab(
  XWDRInfo,
  ({
    Page,
    Node,
    Tabs,
    Tab,
    Spine,
    Button,
    TimeLeft,
    Frame,
    Text,
    Growing,
    Items,
    Buy,
    Bar,
    Row,
    Picture,
    Countdown,
    Pay,
    Faces,
    Light,
    PictureButton,
  }) => (
    <Page theme="festival">
      <Tabs y={236}>
        {dollLevels.map(({ name }, i) => (
          <Tab
            bindAll="levels"
            text={name}
            width={138}
            height={56}
            x={(i - 2) * 143}
            checked={i === 0}
            click={['onToggleChecked', `${i}`]}
          />
        ))}
      </Tabs>
      <LoveCard width={338} height={408} x={-186} y={-2}>
        <Spine bind="machine" src="res/ani/qixi/claw" play="01" scale={0.84} y={-192} />
      </LoveCard>
      <Node bindNode="special" x={-64} y={146} active={false}>
        <Light width={130} height={130} color={0xffd86a} />
        <PictureButton src="res/img/qixi/doll_6" scale={0.7} click="onSpecialItemClicked" />
        <Countdown bindAll="clocks" shape="minutes" size={22} outline={dark} fade={0xffe27a} width={110} height={28} y={-48} />
      </Node>
      <Node bindNode="detail" x={-186} y={20} depth={2} active={false}>
        <Frame look="tip" width={320} height={170} />
        <Text text="game_1014" size={23} outline={dark} width={290} height={30} y={56} />
        <Items bind="extras" size={70} />
        <Countdown
          bindAll="clocks"
          text="game_1023"
          shape="minutes"
          size={22}
          outline={dark}
          fade={0xffe27a}
          width={290}
          height={28}
          y={-58}
        />
      </Node>
      <Button text="tip_306" look="blue" small width={250} height={46} size={22} x={-186} y={-236} click="onRecordBtnClicked" />

      <Frame look="own" width={366} height={94} x={176} y={154} />
      <Text text="art_90" size={23} align="left" outline={dark} width={200} height={30} x={10} y={180} />
      <Text bind="share" string="" size={24} align="right" outline={dark} fade={0xffe27a} width={130} height={30} x={342} y={180} />
      <Growing bind="pool" from={0.9} step={99_991} every={0.05} font="res/font/pool" size={34} x={176} y={140} />

      <Frame look="card" width={366} height={176} x={176} y={11} />
      <Text text="game_1020" size={22} outline={dark} width={340} height={28} x={176} y={80} />
      <Items bind="pack" size={58} gap={4} x={176} y={34} />
      <Row gap={4} fit height={66} x={176} y={34}>
        {kinds.map((kind) => (
          <Node bindNodes="dolls" width={62} height={66} active={false}>
            <Picture src={`res/img/qixi/doll_${kind}`} scale={0.56} />
            <Text bindAll="caught" string="" size={22} outline={dark} x={20} y={-20} />
          </Node>
        ))}
      </Row>
      <Text
        bindNode="hint"
        text="game_1013"
        size={22}
        lineHeight={26}
        color={soft}
        outline={dark}
        width={330}
        height={110}
        wrap
        x={176}
        y={6}
      />
      <Node bindNode="offer" active={false}>
        <Text text="game_203" size={22} align="left" outline={dark} width={100} height={28} x={14} y={-47} />
        <Text bind="limit" string="" size={23} align="left" outline={dark} x={116} y={-47} />
        <Buy bind="buy" width={180} height={46} x={260} y={-47} />
      </Node>

      <Faces
        bind="prize"
        shown="way"
        x={176}
        y={-102}
        ways={{
          way: (
            <Bar bind="steps" look="gold" width={366} height={30}>
              <Text bind="stepText" text="" size={22} outline={dark} width={340} height={28} y={1} />
            </Bar>
          ),
          open: <Button text="game_1416" look="green" small width={350} height={52} size={25} click="onStartBtnClicked" />,
        }}
      />
      <Node bindNode="waiting" x={80} y={-152}>
        <TimeLeft bind="nextFree" width={176} />
      </Node>
      <Button string="" look="green" width={178} height={76} x={80} y={-216} click="onFree">
        <Text text="game_1011" size={24} outline={0x14560f} width={146} height={30} y={18} />
        <Row y={-13} height={32} gap={6} fit>
          <Text text="game_417" size={23} outline={0x14560f} />
          <Text bind="freeCount" string="" size={24} outline={0x14560f} />
        </Row>
      </Button>
      <Pay bind="pay" text="game_1012" cost={[1, 3]} pay="onPaid" size={24} width={178} height={76} x={272} y={-216} />
    </Page>
  ),
);

/**
 * Test replies, keyed by the message that each one answers. They are functions that build a new
 * object on each call, so a page that changes its reply does not spoil the next one.
 */
export const answers: Answers = {
  // The reply repeats the `ID` that was asked for, and the rest is the same for every level, so
  // changing tabs works here but brings no different prizes. `VariantLeftSeconds` makes 2 minutes
  // 52 seconds, and `LeftSeconds` makes 1 hour 32 minutes 10 seconds.
  XianWaInfoReq: ({ ID }) => ({
    ID,
    LeftBuyTimes: 2,
    BuyTimes: 1,
    CfgProp: {
      Info: [
        { ID: ItemId.Gold, Counts: 5_000_000 },
        { ID: ItemId.Diamonds, Counts: 300 },
        { ID: ItemId.FateHourglass, Counts: 12 },
        { ID: ItemId.GoldBullet, Counts: 1 },
      ],
    },
    VariantCfgProp: { Info: [{ ID: ItemId.TreasureChest, Counts: 3 }] },
    VariantLeftSeconds: 172,
    LeftTimes: 2,
    LeftSeconds: 5530,
    GrandPrix: 123_456_789,
  }),
  // Three records worked out from the index: the last, with i = 2, has a ratio of 0.0967, a score
  // of 11,600,000 and a date 18,000 below the first. The list thus runs from newest to oldest,
  // while ratio and score grow.
  XianWaAwardHistoryReq: () => ({
    AwardHistory: ['Captain Coral', 'Neptune', 'Mermaid'].map((Nickname, i) => ({
      Date: 1_780_000_000 - i * 9000,
      Nickname,
      Ratio: 0.0567 + i * 0.02,
      Score: 6_800_000 + i * 2_400_000,
    })),
  }),
};
