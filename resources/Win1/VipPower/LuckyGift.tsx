/*
 * Builds a draw page from one cell prefab that serves both the rewards and the multiples. The page
 * holds an inactive copy of the cell under the name "cell" and two empty rows, "awards" and
 * "multiples", for the script to fill. Each row has its own Lights at the same y as the row, so
 * the two must be moved together. The sample record and the answers below agree on VIP level 5.
 */
import { PlayerRecord } from '#data/PlayerRecord';
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { ItemId } from '#rules/ItemId';
import { LuckyGiftItemScr } from '#views/vip/LuckyGiftItemScr';
import { LuckyGiftScr } from '#views/vip/LuckyGiftScr';

/**
 * The size of a cell, which also sets the height of the rows and the size of the light.
 */
const size = { width: 112, height: 146 };
/**
 * Six cells of 112 with five gaps of 8 make a row 712 wide.
 */
const gap = 8;

/**
 * One cell holds both kinds of content at the same place: "award" with icon and count, and
 * "multiple" with a large number. The script must therefore show the one that fits the face. The
 * tap area comes last and covers the whole cell, so a locked cell can be tapped as well.
 */
const cell = prefab(LuckyGiftItemScr, ({ Node, Faces, Frame, Light, Picture, Text, TapArea }) => (
  <Node {...size}>
    <Faces bind="face" ways={{ award: <Frame look="card" {...size} />, multiple: <Frame look="row" {...size} /> }} />
    <Node bindNode="content">
      <Node bindNode="award">
        <Light width={130} height={110} y={16} opacity={130} />
        <Picture bind="icon" scale={0.72} y={16} />
        <Text bind="count" string="" size={22} outline={dark} width={104} height={30} y={-36} />
      </Node>
      <Text bind="multiple" string="" size={50} outline={0x7a3605} fade={0xffd23e} width={104} height={70} />
    </Node>
    <Node bindNode="locked" y={-43}>
      <Frame look="well" width={size.width - 10} height={52} />
      <Text bind="lock" string="" size={22} lineHeight={25} color={0xffe9a8} outline={dark} width={98} height={54} />
      <Picture src="res/ui/page/lock" scale={0.66} x={40} y={91} />
    </Node>
    <TapArea {...size} click="onItemClicked" />
  </Node>
));

/** A monthly draw. It chooses a reward, and how many times the reward is paid. */
export default prefab(LuckyGiftScr, ({ Page, Row, Use, Lights, Text, Faces, Button, Frame, Help, TapArea, Node }) => {
  // The light is 10 larger than a cell, so it reaches 5 past each edge. That is less than the gap
  // of 8, and the light does not touch the neighbouring cells.
  const light = <Frame look="prize" width={size.width + 10} height={size.height + 10} />;
  return (
    <Page theme="vip">
      <Use prefab={cell} bindNode="cell" active={false} />
      <Row bindNode="awards" gap={gap} height={size.height} y={156} fit />
      <Lights bind="awardLight" things={[]} mark={light} y={156} />
      <Text string="×" size={48} outline={dark} fade={0xffd23e} y={64} />
      <Row bindNode="multiples" gap={gap} height={size.height} y={-28} fit />
      <Lights bind="multipleLight" things={[]} mark={light} y={-28} />
      <Faces
        bind="state"
        shown="claim"
        y={-176}
        ways={{
          claim: <Button text="tip_329" width={230} height={74} size={32} click="onGetBtnClicked" />,
          done: (
            <Node>
              <Frame look="price_off" width={230} height={70} />
              <Text text="tip_332" size={30} outline={0x2a2f3a} width={200} height={46} y={2} />
              <TapArea width={230} height={70} click="onGetBtnClicked" />
            </Node>
          ),
        }}
      />
      <Help rules="ui_vip_lucky_rules" x={338} y={-176} />
    </Page>
  );
});

/**
 * Level 5 matches the limit in lock below; change both together, or the page shows locks that
 * disagree with the player's level.
 */
export const sample = () => PlayerRecord.replace({ VipLevel: 5, TotalRecharge: 1200, PropInfo: [], CrabProp: [] });

/**
 * The state is 1 up to level 5 and 0 above it: lock(5) gives 1, and lock(7) gives 0.
 */
const lock = (VipLevel: number) => ({ VipLevel, UnLockState: Number(VipLevel <= 5) });
/**
 * Each entry is an item, its count and the VIP level that unlocks it. With the limit of 5, the
 * first four are unlocked and the last two are locked.
 */
const awards = [
  [ItemId.Gold, 100_000, 3],
  [ItemId.Diamonds, 50, 3],
  [ItemId.Lock, 10, 4],
  [ItemId.Gold, 500_000, 5],
  [ItemId.NuclearBomb, 3, 7],
  [ItemId.Gold, 2_000_000, 9],
] as const;

export const answers: Answers = {
  // The multiples run from 1 to 6. Their levels 3, 3 and 5 are unlocked, and 7, 9 and 11 are
  // locked, so both rows show both states.
  VipMonthBagInfoResp: () => ({
    GotState: 1,
    AwardInfo: awards.map(([ID, Counts, level]) => ({ Award: { ID, Counts }, ...lock(level) })),
    MultipleInfo: [3, 3, 5, 7, 9, 11].map((level, i) => ({ Multiple: i + 1, ...lock(level) })),
  }),
  // The result has to be found in the lists above: 50 diamonds are the second reward, and 3 is the
  // third multiple. Both are unlocked at level 5.
  VipMonthBagAwardResp: () => ({ ResCode: 0, Award: { Info: [{ ID: ItemId.Diamonds, Counts: 50 }] }, Multiple: 3 }),
};
