/*
 * Plays the opening of a bag over a blocker, which keeps taps from reaching what lies behind. The
 * bag starts inactive and its animation does not loop, so the view must switch it on and the burst
 * is seen once.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { ItemId } from '#rules/ItemId';
import { Win2HHYYZhongQiuYingFuFD } from '#views/moon/Win2HHYYZhongQiuYingFuFD';

/** A lucky bag of the full moon's fortune, which bursts open over everything else. */
export default prefab(Win2HHYYZhongQiuYingFuFD, ({ Node, Blocker, Rays, Ribbon, Spine }) => (
  <Node>
    <Blocker />
    <Rays width={900} color={0xffe08a} opacity={150} />
    <Spine bind="bag" src="res/ani/hhyy/luckybag" play="01" loop={false} scale={1.3} y={-90} active={false} />
    <Ribbon bind="title" text="" width={440} height={72} size={34} y={230} />
  </Node>
));

export const answers: Answers = {
  // Two kinds of reward, with a count in the millions to test how long numbers look.
  CSOpenEnergyGift: () => ({
    Award: {
      Info: [
        { ID: ItemId.Gold, Counts: 4_200_000 },
        { ID: ItemId.CeremonyExperience, Counts: 140 },
      ],
    },
  }),
};
