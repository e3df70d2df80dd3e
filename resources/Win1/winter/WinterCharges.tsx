/*
 * Shows the keys and the chests they open above the list of payment rewards. WinterCharges
 * receives onBox for a chest, and onClaim or onGo for a step. The chests of the example come from
 * keyBoxes, the same rules that the game reads.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { keyBoxes } from '#rules/winter';
import { WinterCharges } from '#views/winter/WinterCharges';

/** The rewards for the day's payments, and chests that are opened with keys. */
export default prefab(WinterCharges, ({ Page, Boxes, Claims, Text, Period, Frame, Picture, Rays }) => (
  <Page theme="ice">
    <Frame look="row" width={132} height={122} x={-288} y={196} />
    <Rays width={120} color={0xdff4ff} x={-288} y={204} />
    <Picture src="res/img/item/item_10596" scale={0.62} x={-288} y={208} />
    <Text bind="keys" string="" size={28} outline={dark} fade={0xffd23e} width={120} height={36} x={-288} y={158} />
    <Boxes bind="boxes" count={6} open="onBox" width={576} height={122} x={74} y={196} />
    <Claims bind="steps" claim="onClaim" go="onGo" width={724} height={336} y={-46} />
    <Text text="game_358" size={22} color={soft} outline={dark} align="left" width={300} height={30} x={-350} y={-240} />
    <Period bind="period" string="" width={400} x={154} y={-240} />
  </Page>
));

export const answers: Answers = {
  // Returns the InfoType that was asked for. Of eight steps the first has state 2, the second 1
  // and the rest 0.
  DoubleDanInfoReq: ({ InfoType }) => ({
    InfoType,
    RechargeGiftInfo: Array.from({ length: 8 }, (_, i) => ({ ListID: i + 1, State: i === 0 ? 2 : i === 1 ? 1 : 0, UserValue: 42 })),
  }),
  // Takes only the first award of a chest. If a chest has an empty list of awards, the default
  // gives ID 0 and Counts 0 instead of failing.
  SpringKeyOpenBoxInfoResp: () => ({
    KeyCnts: 7,
    ListInfo: keyBoxes.map(({ at, awards: [[ID, Counts] = [0, 0]] }, i) => ({
      ID: i + 1,
      Condition: at,
      GotState: i === 0 ? 2 : i === 1 ? 1 : 0,
      Award: { Info: [{ ID, Counts }] },
    })),
  }),
};
