/*
 * Shows the piggy bank with its coins on the left, the three sources with their bars on the right,
 * and a row of four small cards below. ModuleQHSDZhaoCaiJinBao reaches the repeated parts as the
 * lists bars, pros and pigs, so the order in which they are created here is the order the view
 * works with. Breaking the bank goes through onZaBtnClikced, whose spelling has to match the
 * view's method.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { ModuleQHSDZhaoCaiJinBao } from '#views/voyage/ModuleQHSDZhaoCaiJinBao';
import { VoyagePig } from '#views/voyage/VoyagePig';

/**
 * Common to the three short lines to the right of the pig. Each use adds its own y after the
 * spread, and the limit also adds a colour.
 */
const small = { size: 22, outline: dark, width: 114, height: 28, x: 28 } as const;

/**
 * One small card, used four times in the page at x -270, -90, 90 and 270. With a width of 174 and
 * a step of 180, 6 remain between two cards. VoyagePig chooses the face: a stamp marks below, a
 * lock marks above, and own has a different frame without a badge. Until it chooses, the card
 * looks locked.
 */
const pig = prefab(VoyagePig, ({ Node, Faces, Frame, Picture, Text }) => (
  <Node width={174} height={128}>
    <Faces
      bind="face"
      shown="above"
      ways={{
        own: <Frame look="own" width={174} height={128} />,
        below: (
          <Frame look="card" width={174} height={128}>
            <Picture src="res/ui/kit/stamp" scale={0.46} x={-70} y={44} />
          </Frame>
        ),
        above: (
          <Frame look="card" width={174} height={128}>
            <Picture src="res/ui/page/lock" scale={0.6} x={-70} y={44} />
          </Frame>
        ),
      }}
    />
    <Picture bind="pig" src="res/img/qhsdzcjb/pig1" scale={0.22} x={-56} y={14} />
    <Text bind="vip" text="" {...small} y={41} />
    <Text text="game_1076" {...small} y={14} />
    <Text bind="limit" string="" {...small} color={0xffec9a} y={-13} />
    <Text bind="nameLab" text="" size={22} color={soft} outline={dark} width={160} height={28} y={-44} />
  </Node>
));

/**
 * The index gives both the row, at y 216, 142 and 68, and the place in bars and pros. Reordering
 * these texts without the view would put a label over another source's bar.
 */
const sources = ['game_1081', 'game_1080', 'game_1079'] as const;

/** The voyage's piggy bank. It fills in three ways until the player breaks it. Below it are the piggy banks of all VIP levels. */
export default prefab(ModuleQHSDZhaoCaiJinBao, ({ Page, Prize, Spine, Text, Picture, Bar, Button, Frame, Node, Glint, Row, Use }) => (
  <Page theme="festival">
    <Prize width={408} height={372} x={-150} y={70} color={0x2a8ae8} rays={0x9adcff}>
      <Spine bind="chuiziAni" src="res/ani/voyage/smash" skin="1" play="waits" scale={0.8} x={-24} y={-112} />
      <Glint x={-140} y={110} />
      <Frame look="well" width={300} height={58} y={-146} />
      <Row y={-145} gap={8} height={50} fit>
        <Node width={48}>
          <Picture src="res/img/item/item_0" scale={0.56} />
        </Node>
        <Text bind="coinLabel" string="" size={38} outline={dark} fade={0xffd23e} />
      </Row>
    </Prize>
    {sources.map((text, i) => (
      <Node x={212} y={216 - i * 74}>
        <Frame look="row" width={290} height={68} />
        <Text text={text} size={23} align="left" outline={dark} width={250} height={28} x={-126} y={15} />
        <Bar bindAll="bars" look="gold" width={262} height={28} y={-14}>
          <Text bindAll="pros" string="" size={22} outline={dark} y={1} />
        </Bar>
      </Node>
    ))}
    <Text bind="tipLabel" text="" size={22} lineHeight={25} color={soft} outline={dark} width={290} height={54} wrap x={212} y={-2} />
    <Button bindNode="zaBtn" text="voyage_smash" width={290} height={78} size={34} x={212} y={-74} click="onZaBtnClikced" />
    {[0, 1, 2, 3].map((i) => (
      <Use prefab={pig} bindAll="pigs" x={(i - 1.5) * 180} y={-192} />
    ))}
  </Page>
));

export const answers: Answers = {
  // The three sources add up to the total: 90,000 + 15,000 + 50,000 = 155,000. Keep the key
  // ToalScore as it is spelled, because fields are matched by name.
  CSZCJBInfo: () => ({ Vip: 2, ToalScore: 155_000, FishScore: 90_000, OnlineScore: 15_000, RechargeScore: 50_000, Can: true }),
};
