/*
 * Shows the way to the next VIP level at the top, and below it the rights of one level, which the
 * arrows change. The bar is a prefab of its own with its own script, VipWay, and vipWay takes the
 * width so that the bar can be used in other places. Its "way" and "top" nodes share one place,
 * and "top" starts inactive.
 */
import { PlayerRecord } from '#data/PlayerRecord';
import { prefab } from '#prefab/kit/index';
import { VipPowerShowScr } from '#views/vip/VipPowerShowScr';
import { VipWay } from '#views/vip/VipWay';

const ink = 0x220a4c;

/** A bar between the player's VIP level and the next one. The text below says what is missing. */
export const vipWay = (width: number) =>
  prefab(VipWay, ({ Node, Picture, Bar, Rich, Text }) => (
    <Node>
      <Node bindNode="way">
        <Picture bind="own" x={-width / 2 - 60} y={13} />
        <Bar bind="bar" look="gold" width={width} height={28} y={13} />
        <Picture bind="next" x={width / 2 + 60} y={13} />
        <Rich bind="missing" string="" size={22} maxWidth={width + 270} y={-24} />
      </Node>
      <Text bindNode="top" text="ui_vip_top" size={22} lineHeight={25} outline={ink} width={width + 200} wrap active={false} />
    </Node>
  ));

/** The progress to the next VIP level, and below it what a level brings, with its cannon. */
export default prefab(VipPowerShowScr, (kit) => {
  const { Page, Frame, Use, Rich, Text, Button, Arrow, HeroPlace, Spine, Ribbon } = kit;
  // vipWay(300) puts the two badges 210 from its middle, so at x -100 they stand at -310 and 110,
  // clear of the button. The rights are anchored at their top left corner and grow downwards from
  // (-38, 78), which is 20 inside the frame's left edge at -58 and 19 below its top at 97.
  return (
    <Page theme="vip">
      <Frame look="row" width={732} height={124} y={170} />
      <Use prefab={vipWay(300)} x={-100} y={184} />
      <Text bind="nextRights" string="" size={22} color={0xead4ff} align="left" width={520} height={30} x={-350} y={128} />
      <Button text="game_260" look="green" width={170} height={66} size={28} x={264} y={170} click="onBuyBtnClicked" />

      <HeroPlace rays color={0xe89aff} width={180} height={230} x={-222} y={-150} />
      <Spine bind="cannon" x={-222} y={-70} scale={1.2} />
      <Ribbon bind="level" look="violet" string="" size={30} width={210} height={60} x={-222} y={-200} />
      <Arrow x={-344} y={-70} click="onLeftBtnClicked" />
      <Arrow right x={-100} y={-70} click="onRightBtnClicked" />
      <Frame look="inset" width={424} height={330} x={154} y={-68} />
      <Rich bind="rights" string="" size={24} lineHeight={36} maxWidth={384} anchor={[0, 1]} x={-38} y={78} />
    </Page>
  );
});

/**
 * The level and the sum come from the player's record, not from a server answer.
 */
export const sample = () => PlayerRecord.replace({ VipLevel: 2, TotalRecharge: 128, PropInfo: [], CrabProp: [] });
