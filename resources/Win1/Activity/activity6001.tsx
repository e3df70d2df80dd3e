/*
 * Lays out a page of gifts by VIP level, and supplies a player and a reply to show it with. The
 * left side has three faces: `claim` and `ahead` differ in colour but both call `onGetBtnClicked`,
 * so the script has to tell the two cases apart, and `done` has no button. The list on the right
 * repeats `tier` for each level.
 */
import { PlayerRecord } from '#data/PlayerRecord';
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { Activity6001 } from '#views/activities/Activity6001';
import { Activity6001Item } from '#views/activities/Activity6001Item';

const row = { width: 440, height: 84 };

/**
 * The frame `own` has the same size as the plain one and comes after it, so it covers it when
 * switched on. It starts hidden, like the stamp over the awards. Four tiers with their gaps take
 * 354 of the list's 358, so a fifth needs scrolling.
 */
const tier = prefab(Activity6001Item, ({ Node, Frame, Picture, Items }) => (
  <Node {...row}>
    <Frame look="row" {...row} />
    <Frame bindNode="own" look="own" {...row} active={false} />
    <Picture bind="badge" x={-142} />
    <Items bind="awards" size={70} gap={22} x={70} />
    <Picture bindNode="taken" src="res/ui/kit/stamp" x={70} active={false} />
  </Node>
));

/** Gifts for VIP players. The player's own level and the button are on the left, and the gifts of all levels on the right. */
export default prefab(Activity6001, ({ Page, Prize, Picture, Glint, Faces, Button, Frame, Text, Node, Rows }) => (
  <Page theme="festival">
    <Prize width={240} height={506} x={-232} color={0xff6a34} rays={0xffe07a}>
      <Picture bind="badge" scale={1.5} y={196} />
      <Picture src="res/ui/page/box_ready" scale={1.7} y={62} />
      <Glint x={54} y={110} />
      <Glint x={-58} y={30} after={1.6} />
      <Faces
        bind="state"
        shown="claim"
        y={-108}
        ways={{
          claim: <Button text="art_13" width={196} click="onGetBtnClicked" />,
          ahead: <Button text="art_13" look="blue" width={196} click="onGetBtnClicked" />,
          done: (
            <Frame look="price_off" width={196} height={62}>
              <Text text="tip_140" size={27} outline={0x2a2f3a} width={170} height={40} y={2} />
            </Frame>
          ),
        }}
      />
      <Button text="activity_vip_rise" look="yellow" small width={196} height={54} y={-186} click="onVipBtnClicked" />
    </Prize>
    <Node x={122}>
      <Text text="activity_vip_head" size={27} outline={dark} width={456} height={36} y={238} />
      <Text text="activity_vip_note" size={22} lineHeight={26} color={soft} width={456} wrap height={80} y={178} />
      <Text bind="timeLabel" string="" size={22} color={soft} width={456} height={30} y={122} />
      <Rows bind="list" row={tier} width={456} height={358} gap={6} y={-80} />
    </Node>
  </Page>
));

/**
 * Level 4 lies inside the reply's levels 1 to 5, so there are tiers below and above the player's
 * own. This writes to the shared `PlayerRecord`.
 */
export const sample = () => PlayerRecord.replace({ VipLevel: 4, PropInfo: [], CrabProp: [] });

export const answers: Answers = {
  // The inner `ActivityInfo` is a JSON string and not an object, so the reader has to parse it.
  // The id is echoed from the request, whose field is spelled `AcvitityID`. Each award is a pair
  // of kind and amount: level 4 gets [0, 350000] and [1, 40].
  ActivityInfo: ({ AcvitityID }) => ({
    ActivityID: AcvitityID,
    ActivityInfo: JSON.stringify(
      [50_000, 100_000, 200_000, 350_000, 600_000].map((gold, i) => ({
        Value: i + 1,
        Award: [
          [0, gold],
          [1, 10 * i + 10],
        ],
        IsGot: false,
      })),
    ),
  }),
};
