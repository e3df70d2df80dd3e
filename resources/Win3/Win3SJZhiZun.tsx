/*
 * Sets a plain card for one pass beside a larger, brighter one for the other. The right side lists
 * the benefits, where the index picks both the picture and the row, so texts and pictures must
 * stay in step. Both buy buttons call onPayBtnClicked and pass their own bound name, which tells
 * the method which pass is meant. The rows are 78 apart, at y = 138, 60, -18 and -96; a fifth at
 * -174 would run into the buy button.
 */
import { SaiJiInfoDate } from '#common/season/SaiJiInfoDate';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { Win3SJZhiZun } from '#views/season/Win3SJZhiZun';
import looks from '../Prefabs/season/looks';

/** What a pass opens. The pictures have the same order. */
export const benefits = ['game_1303', 'game_1305', 'game_1306', 'game_1298'] as const;

/** Two passes side by side. The deluxe pass is the better offer. */
export default prefab(Win3SJZhiZun, ({ Window, Node, Frame, Prize, Light, Rays, Text, Picture, Buy, Use, Glint }) => (
  <Window theme="vip" title="game_1291" width={940} ornament="left">
    <Node x={-248} y={-14}>
      <Frame look="card" width={370} height={500} />
      <Rays width={300} y={120} color={0xffb0ff} />
      <Use prefab={looks} y={136} />
      <Frame look="well" width={340} height={38} y={24} />
      <Text text="CfgPreferential1562" size={26} outline={dark} fade={0xffec9a} width={320} height={36} y={25} />
      <Text bind="desLab1" text="" size={23} lineHeight={28} outline={dark} width={340} height={116} wrap y={-56} />
      <Text bind="terms" text="" size={21} lineHeight={23} color={soft} outline={dark} width={346} height={48} wrap y={-140} />
      <Buy bind="leftBtn" gone="tip_346" size={30} width={270} height={70} y={-204} ordered={['onPayBtnClicked', 'leftBtn']} />
    </Node>
    <Prize width={450} height={510} x={192} y={-14} color={0xc04ae8} rays={0xffd0f0}>
      <Text text="CfgPreferential1563" size={32} outline={dark} fade={0xffd23e} width={410} height={46} y={206} />
      {benefits.map((text, i) => (
        <Frame look="row" width={410} height={72} y={138 - i * 78}>
          <Picture src={`res/img/saiji/benefit_${i}`} scale={0.62} x={-162} />
          <Text text={text} size={25} align="left" outline={dark} width={300} height={62} wrap lineHeight={28} x={-118} />
        </Frame>
      ))}
      <Light width={300} height={90} y={-198} />
      <Buy
        bind="rightBtn"
        gone="tip_346"
        look="green"
        size={34}
        width={310}
        height={80}
        y={-196}
        ordered={['onPayBtnClicked', 'rightBtn']}
      />
      <Glint x={190} y={216} />
      <Glint x={-196} y={-130} after={1.4} />
    </Prize>
  </Window>
));

/**
 * Needs no root, as it only fills the season's shared data.
 */
export const sample = () => {
  SaiJiInfoDate.curSaiJi = 6;
  // Replaces the whole object, so a field that isn't listed here is absent afterwards.
  SaiJiInfoDate.saiJiInfo = { CurLevel: 12, SeasonEndTime: '2026-07-12' };
};
