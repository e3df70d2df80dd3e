/*
 * Builds the rebate page and also exports `LoveCard`, the frame that other carnival pages import.
 * A row joins two prefabs, a claim on the left and a pack to buy on the right, and `Rows` takes it
 * as the template for `tiers`. In `LoveCard` the size and place stand before the spread props, so
 * a page can replace them; the two colours stand after it, so a page cannot.
 */
import { PackCard } from '#common/forms/PackCard';
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import type { Base } from '#prefab/tag';
import { ItemId } from '#rules/ItemId';
import { LCFLInfo } from '#views/carnival/LCFLInfo';
import { LcflItemInfo } from '#views/carnival/LcflItemInfo';
import { claimRow } from '../../../src/prefab/kit/forms/rows';
import { Prize } from '../../../src/prefab/kit/pages';

/** A golden frame in the colours of the evening, for the main thing on each page of the carnival. */
export const LoveCard = (props: Base) => <Prize width={196} height={516} x={-258} {...props} color={0x9a40c0} rays={0xd070b8} />;

/**
 * `buy` and `locked` have the same place, at 72 and -13, so they would cover each other if both
 * were visible. The line `strike` is a child of `was`, so it moves and hides with that text.
 */
const pack = prefab(PackCard, ({ Node, Frame, Items, Text, Fill, Buy, Ribbon, Seal }) => (
  <Node width={318} height={92}>
    <Frame look="card" width={312} height={90} />
    <Items bind="awards" size={62} gap={4} x={-82} />
    <Text bind="was" text="" size={22} color={soft} outline={dark} x={46} y={26}>
      <Fill bindNode="strike" color={0xff6a5a} height={3} />
    </Text>
    <Buy bind="buy" gone="tip_346" look="green" width={150} height={50} size={24} bonusAt={[-142, 38]} x={72} y={-13} />
    <Ribbon bind="locked" text="" look="grey" size={22} width={156} height={46} x={72} y={-13} />
    <Seal bind="seal" text="" size={22} scale={0.7} x={132} y={28} />
  </Node>
));

/**
 * The claim covers -359 to 41 and the pack 42 to 360, which fills the width of 720. The two
 * headings on the page use the same x values, -159 and 201, so they must move together with these.
 */
const row = prefab(LcflItemInfo, ({ Node, Use }) => (
  <Node width={720} height={94}>
    <Use prefab={claimRow({ width: 400 })} bind="claim" x={-159} />
    <Use prefab={pack} bind="pack" x={201} />
  </Node>
));

/** The rebate: rewards for the day's payments, and packs that players unlock with these payments. */
export default prefab(LCFLInfo, ({ Page, Spine, Text, Rows, Glint }) => (
  <Page theme="festival">
    <LoveCard width={714} height={118} x={0} y={198}>
      <Spine src="res/ani/heroes/cowherd" play="idle" scale={0.36} x={-290} y={-52} />
      <Spine src="SpineFish/zhinv" play="idle" scale={0.36} x={290} y={-52} />
      <Text text="game_1037" size={30} outline={0x3a0a6c} fade={0xffe27a} width={300} height={40} x={-62} y={24} />
      <Text bind="amount" string="" size={36} outline={0x3a0a6c} fade={0xffffff} width={170} height={44} x={150} y={24} />
      <Text text="game_1041" size={22} lineHeight={24} color={soft} outline={dark} width={450} height={50} wrap y={-22} />
      <Glint x={-210} y={36} />
      <Glint x={222} y={20} after={1.4} />
    </LoveCard>
    <Text text="game_1038" size={22} outline={dark} fade={0xffe27a} width={380} height={28} x={-159} y={122} />
    <Text text="game_1039" size={22} outline={dark} fade={0xffe27a} width={310} height={28} x={201} y={122} />
    <Rows bind="tiers" row={row} claim="onClaim" go="onGo" gap={6} padding={4} width={726} height={366} y={-78} />
  </Page>
));

export const answers: Answers = {
  // The amount of 128 reaches the first three tiers, 30, 60 and 100. The first has state 3, the
  // next two have 2, and those from 200 upwards have 1, so the list shows all three states at
  // once.
  QiXiDailyRechargeResp: () => ({
    Amount: 128,
    Info: [30, 60, 100, 200, 300, 400, 500, 700, 1000, 1500].map((Amount, i) => ({
      Amount,
      ReceivedState: i === 0 ? 3 : i < 3 ? 2 : 1,
      BuyState: i === 0 ? 3 : i < 3 ? 2 : 1,
    })),
  }),
  // Gives the same gold for any tier, since the request is not looked at.
  QiXiDailyReceiveReq: () => ({ ResCode: 0, CfgProp: { Info: [{ ID: ItemId.Gold, Counts: 300_000 }] } }),
};
