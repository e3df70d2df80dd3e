/*
 * Shows the coupon button and, to its left, a panel with the pool, a progress bar and plates for
 * the current and the next stage. The panel starts inactive and has its own tap handler, apart
 * from the button's. ModuleFishCouponLotteryTip gets the pool and the list of stages through
 * refresh().
 */
import { prefab } from '#prefab/kit/index';
import { ModuleFishCouponLotteryTip } from '#views/fishing/pools/ModuleFishCouponLotteryTip';
import { digits, outline, sideCaption } from './rows';

/**
 * Shared by both plates, so their labels line up. The plates are scaled by 0.86, which makes the
 * 100 wide label 86 wide on the panel.
 */
const tag = { size: 22, width: 100, height: 28, y: 1 } as const;

/** The button for fish coupons. To its left, it shows the pool from which they are drawn. */
export default prefab(ModuleFishCouponLotteryTip, ({ Node, Bar, Picture, PictureButton, TapArea, Text }) => (
  <Node name="fishCoupon">
    <PictureButton name="coupons" src="res/ui/room/coupon" scale={0.84} click="onClickFishCoupon">
      <Text bind="labFishTick" string="" {...sideCaption} font={digits} />
    </PictureButton>
    <TapArea bindNode="nodeFishCouponTip" width={286} height={124} x={-196} y={-8} active={false} click="onClickTip">
      <Picture src="res/ui/room/pool" sliced={[30, 30, 30, 30]} width={286} height={124} />
      <Text bind="labCurStateTitle" text="game_1567" size={24} color={0xffe37a} outline={outline} x={-56} y={38} width={136} height={32} />
      <Picture bind="currentPlate" src="res/ui/room/stage_0" scale={0.86} x={76} y={38}>
        <Text bind="labCurStateTag" text="game_369" {...tag} />
      </Picture>
      <Picture bind="nextPlate" src="res/ui/room/stage_1" scale={0.86} x={76} y={-34}>
        <Text bind="labNextStateTag" text="game_370" {...tag} />
      </Picture>
      <Text bind="labCurPool" string="0" font={digits} size={25} y={4} />
      <Bar bind="proBarPool" look="gold" width={140} height={22} x={-58} y={-34} />
      <Picture bindNode="nodeRedPoint" src="res/ui/kit/red" scale={0.84} x={134} y={52} active={false} />
    </TapArea>
  </Node>
));

export const sample = (root: { getComponent(type: typeof ModuleFishCouponLotteryTip): ModuleFishCouponLotteryTip | null }) => {
  // Six stages with rising pools. The awards stay empty, and the capital letter is needed because
  // the name becomes the field's name below.
  const Config = [1000, 5000, 20_000, 60_000, 200_000, 600_000].map((AwardPool) => ({ AwardPool, Award: [] }));
  // 128,400 lies between the fourth stage, 60,000, and the fifth, 200,000, so there are stages on
  // both sides of it.
  root.getComponent(ModuleFishCouponLotteryTip)?.refresh({ AwardPool: 128_400, Config });
};
