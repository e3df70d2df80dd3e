/*
 * Lays out three things that progress separately: the chest at the top left, the goal of the day
 * below it, and the list of claims on the right. The chest and the day each have a bar with a text
 * on it and a Faces with the states wait, claim and done, of which the view Activity3043 shows one
 * at a time. While waiting, the chest has an empty node but the day has a button that leads on
 * through onGo. The day's stamp is raised by 88 from the Faces at -234, which puts it at -146,
 * right on the row of dayAwards.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { Activity3043 } from '#views/activities/steps/Activity3043';

/** The day's goal, a chest for reaching it on seven days, and the rewards of all days. */
export default prefab(
  Activity3043,
  ({ Page, Node, Prize, Spine, Text, Bar, Faces, Items, Button, Picture, TapArea, Frame, Claims, Glint }) => (
    <Page theme="festival">
      <Prize width={236} height={330} x={-238} y={93} color={0xff6a34} rays={0xffe07a}>
        <Spine src="res/ani/bossDragon/Baoxiang" play="Baoxiang_daiji01" scale={0.56} y={84} />
        <TapArea width={210} height={170} y={66} click="onBaoXiangClicked" />
        <Text text="CfgActivity1191" size={22} lineHeight={25} outline={dark} width={208} height={52} wrap y={-28} />
        <Bar bind="chestBar" look="gold" width={196} height={30} y={-76}>
          <Text bind="chestProgress" string="" size={22} outline={dark} y={1} />
        </Bar>
        <Faces
          bind="chestButton"
          shown="wait"
          y={-126}
          ways={{
            wait: <Node />,
            claim: <Button text="art_13" width={190} height={60} click="onChestClaim" />,
            done: <Picture src="res/ui/kit/stamp" />,
          }}
        />
        <Glint x={-70} y={130} />
        <Glint x={80} y={50} after={1.5} />
      </Prize>
      <Frame look="row" width={240} height={180} x={-238} y={-170} />
      <Text text="今日充值" size={23} outline={dark} fade={0xffe27a} width={220} height={30} x={-238} y={-100} />
      <Items bind="dayAwards" size={66} gap={6} x={-238} y={-146} />
      <Bar bind="dayBar" look="gold" width={200} height={28} x={-238} y={-196}>
        <Text bind="dayProgress" string="" size={22} outline={dark} y={1} />
      </Bar>
      <Faces
        bind="dayButton"
        shown="wait"
        x={-238}
        y={-234}
        ways={{
          wait: <Button text="game_206" look="yellow" small width={170} height={48} click="onGo" />,
          claim: <Button text="art_13" small width={170} height={48} click="onDayClaim" />,
          done: <Picture src="res/ui/kit/stamp" scale={0.8} y={88} />,
        }}
      />
      <Text bind="timeLabel" string="" size={22} color={soft} outline={dark} width={470} height={28} x={122} y={244} />
      <Claims greys bind="list" claim="onClaim" width={476} height={484} x={122} y={-18} />
    </Page>
  ),
);

export const answers: Answers = {
  // The Cur, RecDay and Total fields feed separate parts of the state. RecDayCnt 5 is still short
  // of the chest's seven days, and TotalGotState becomes IDs 1 to 7.
  AddRechargeInfoResp: () => ({
    CurRecharge: 18,
    CurGotState: 0,
    RecDayCnt: 5,
    RecDayGotState: 0,
    TotalRecharge: 320,
    TotalGotState: [2, 2, 1, 0, 0, 0, 0].map((State, i) => ({ ID: i + 1, State })),
  }),
};
