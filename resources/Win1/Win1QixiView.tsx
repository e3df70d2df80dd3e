/*
 * Lays out a scene with a bridge between two lovers, a row of four step boxes and the buttons for
 * sending roses. The buttons offer one or ten for 1 or 10 roses, and lead to onDraw, or to onLacks
 * when the roses do not suffice. The flight animation has the same scale and height as the bridge,
 * so the two must be moved together, and it stays inactive until a draw needs it.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { ItemId } from '#rules/ItemId';
import { Win1QixiView } from '#views/roses/Win1QixiView';

/** The two lovers. Players send roses from one to the other, and win prizes with that. */
export default prefab(Win1QixiView, ({ Window, Picture, Text, Button, Prize, Spine, Light, Item, Boxes, Draws, Glint, Period }) => (
  <Window theme="festival" title="roses_title" help="CfgConfig1068">
    <Period bind="period" string="" width={400} x={-170} y={236} />
    <Button text="game_1417" look="blue" small width={190} height={48} size={23} x={272} y={236} click="onShowAwardBtnClicked" />
    <Prize width={756} height={262} y={76} color={0x9a40c0} rays={0xd070b8} />
    <Spine src="res/ani/qixi/bridge" play="idle" scale={0.74} y={14} />
    <Spine src="res/ani/heroes/cowherd" play="idle" scale={0.46} x={-286} y={-38} />
    <Spine src="SpineFish/zhinv" play="idle" scale={0.46} x={286} y={-38} />
    <Light width={200} height={200} y={130} color={0xffd0f0} />
    <Item bind="prize" look="cell_gold" size={100} y={140} />
    <Spine bind="flight" src="res/ani/qixi/roses" scale={0.74} y={14} active={false} />
    <Glint x={-42} y={184} />
    <Glint x={50} y={106} after={1.6} />
    <Boxes bind="steps" prizes unit="%" count={4} open="onStep" width={756} height={114} y={-120} />
    <Text text="tip_548" depth={1} size={23} outline={dark} width={130} height={30} x={-296} y={-88} />
    <Text bind="percent" string="" depth={1} size={26} outline={dark} fade={0xffe27a} x={-296} y={-118} />
    <Picture src="res/ui/festival/roses" x={-350} y={-262} />
    <Draws bind="draws" texts={['送出一支', '送出十支']} item={ItemId.Rose} costs={[1, 10]} draw="onDraw" lacks="onLacks" y={-236} />
    <Text text="获得极品奖励几率更高" size={22} lineHeight={25} color={soft} outline={dark} width={134} wrap x={318} y={-244} />
  </Window>
));

export const answers: Answers = {
  // As a share of FlyMaxCfg, 114 of 200 is 57 percent, so the sample opens with the steps partly
  // done. The 12 roses are enough for a single draw of ten.
  QiXiActiveLoginDataResp: () => ({
    PropNum: 12,
    FlyCount: 114,
    FlyMaxCfg: 200,
    GainGiftInfo: [0],
    ActiveTaskProcess: 150,
    ActiveTaskState: 1,
    FireTaskProcess: 430,
    PropPieceNum: 130,
    LeftExchangeCount: 4,
  }),
  // Matches a draw of ten on the data above: the roses fall from 12 to 2 and FlyCount rises from
  // 114 to 124, or 62 percent. The answer is fixed, so a second draw gives the same totals again.
  // Keep both answers in step when one changes.
  QiXiActiveLoginFlyReq: () => ({ LeftXiqueNum: 2, FlyCount: 124, CfgAwards: { Info: [{ ID: ItemId.Gold, Counts: 500_000 }] } }),
};
