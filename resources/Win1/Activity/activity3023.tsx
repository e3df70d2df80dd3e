/*
 * Puts the streak and its best reward in a panel on the left, and the tabs, the rule and the list
 * of daily rewards on the right. Changing a tab calls onType, and claiming from the list calls
 * onClaim, while the best reward has its own handler, onBestClaim. The go button in the panel and
 * those of the list share onGo. The best reward's button has three faces, go, claim and done, and
 * starts as go until the view picks another. The sample puts settings into UserConfigData, and the
 * answers supply the player's progress.
 */
import { UserConfigData } from '#data/UserConfigData';
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { Activity3023 } from '#views/activities/steps/Activity3023';

/** Rewards for several days in a row with a payment. Players who miss none get the best reward, which the turtle holds. */
export default prefab(Activity3023, ({ Page, Node, Prize, Spine, Text, Faces, Items, Button, Picture, Pages, Claims, Frame, Glint }) => (
  <Page theme="festival">
    <Prize width={206} height={516} x={-256} color={0x1f9a6a} rays={0xd8ffb0}>
      <Text text="streak_days" size={23} outline={dark} width={182} height={30} y={224} />
      <Text bind="days" string="0" size={50} outline={0x0b4a2a} fade={0xffe27a} width={180} height={58} y={186} />
      <Spine src="res/ani/heroes/turtle" play="idle" scale={0.46} y={-38} />
      <Glint x={-70} y={110} />
      <Glint x={76} y={40} after={1.5} />
      <Text text="streak_best" size={23} lineHeight={25} outline={dark} fade={0xffe27a} width={188} height={54} wrap y={-80} />
      <Items bind="best" size={60} gap={4} y={-146} />
      <Faces
        bind="bestButton"
        shown="go"
        y={-216}
        ways={{
          go: <Button text="game_206" look="yellow" small width={180} height={54} click="onGo" />,
          claim: <Button text="art_13" width={180} height={58} click="onBestClaim" />,
          done: <Picture src="res/ui/kit/stamp" y={66} />,
        }}
      />
    </Prize>
    <Text bind="timeLabel" string="" size={22} color={soft} outline={dark} width={500} height={28} x={105} y={246} />
    <Pages bind="pages" panel={false} change="onType" tabWidth={244} width={508} height={380} x={105} y={-20} />
    <Node bindNode="lure" x={237} y={194}>
      <Glint x={-104} y={18} />
      <Glint x={106} y={-12} after={1.4} />
    </Node>
    <Frame look="row" width={508} height={62} x={105} y={138} />
    <Node x={105} y={138}>
      <Text bind="rule" text="" size={22} lineHeight={24} outline={dark} align="left" width={380} height={52} wrap x={-240} />
      <Text bind="today" string="" size={24} outline={dark} fade={0xffe27a} width={100} height={32} x={198} />
    </Node>
    <Claims bind="list" claim="onClaim" go="onGo" awards={3} width={514} height={374} gap={4} x={105} y={-84} />
  </Page>
));

/**
 * SpreaderConfig is handed over as JSON text inside the outer object, so it has to be stringified
 * here and not passed as a plain object.
 */
export const sample = () =>
  UserConfigData.onReceiveData({ SpreaderConfig: JSON.stringify({ ContinuousCharging: [1, 2] }), AppendConfig: '' });

export const answers: Answers = {
  // Type is echoed from the request, so the reply belongs to whichever type was asked for. The
  // rest is the same for all types: a value of 4, an amount of 68 today, and 0 as the one entry in
  // AwardID.
  SeriesRechargeInfoResp: ({ Type }) => ({ Type, UserValue: 4, TodayAmount: 68, AwardID: [0] }),
};
