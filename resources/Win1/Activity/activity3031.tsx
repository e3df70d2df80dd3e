/*
 * Sells amounts of a currency as a grid of cards under a banner. The list builds its entries from
 * the card prefab, and PackCard fills the parts bound there. The offers come in the reply as JSON
 * text, one for each pair in a small table.
 */
import { PackCard } from '#common/forms/PackCard';
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { ItemId } from '#rules/ItemId';
import { Activity3031 } from '#views/activities/offers/Activity3031';

/**
 * The size fits the list: two rows of three cards with a gap of 8 take 372 of its height of 402.
 * The light comes after the frame and before the picture, which keeps the glow behind the goods.
 */
const card = prefab(PackCard, ({ Buy, Frame, Light, Node, Picture, Seal, Text }) => (
  <Node width={230} height={182}>
    <Frame look="card" width={230} height={182} />
    <Light width={230} height={160} y={20} color={0xffc85a} opacity={150} />
    <Picture bind="picture" scale={0.68} x={-52} y={26} />
    <Text bind="amount" string="" size={28} outline={dark} fade={0xffe27a} width={110} height={38} x={50} y={42} />
    <Text bind="note" text="" size={25} color={0xa8ffb0} outline={dark} width={100} height={34} x={50} y={8} />
    <Buy bind="buy" width={200} height={52} size={27} y={-58} />
    <Seal bind="seal" text="" scale={0.8} x={-84} y={66} />
  </Node>
));

/** Amounts of a currency for sale, each with a bonus. */
export default prefab(Activity3031, ({ Glint, Page, Prize, Rows, Spine, Text }) => (
  <Page theme="festival">
    <Prize width={714} height={126} y={196} color={0x7a3ad8} rays={0xffc0f4}>
      <Spine src="res/ani/heroes/genie" play="idle" scale={0.42} x={-254} y={-58} />
      <Text bind="tipText" text="" size={34} outline={0x3a0a6c} fade={0xffe27a} width={470} height={46} x={76} y={18} />
      <Text bind="timeLabel" string="" size={22} color={soft} outline={dark} width={470} height={30} x={76} y={-32} />
      <Glint x={-190} y={40} />
      <Glint x={300} y={30} after={1.5} />
    </Prize>
    <Rows bind="list" row={card} columns={3} gap={8} padding={14} width={726} height={402} y={-66} />
  </Page>
));

export const answers: Answers = {
  // The id is AcvitityID in the request and ActivityID in the reply, so it is renamed on the way.
  // The inner ActivityInfo is a string, and the offers must be stringified into it. The third
  // pair, for example, becomes Value 7413 with an award of 680 vouchers and 80 as its AwardName.
  // Award is a list of pairs of item and count, hence the double brackets.
  ActivityInfo: ({ AcvitityID }) => ({
    ActivityID: AcvitityID,
    Format: 30,
    ActivityInfo: JSON.stringify(
      [
        [60, 3],
        [300, 25],
        [680, 80],
        [1280, 200],
        [3280, 650],
        [6480, 1944],
      ].map(([count, AwardName], i) => ({ Value: 7411 + i, Award: [[ItemId.Vouchers, count]], AwardName })),
    ),
  }),
};
