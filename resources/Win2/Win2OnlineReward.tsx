/*
 * Shows the time spent so far at the top, a grid of reward cards in the middle and two bound lines
 * about the rewards below. Each card comes from `card` and has three faces: waiting, claimable and
 * done. A click on a card's button goes out as the action `claim`, which the list hands to the
 * window's onClaim. The sample and the answer together supply the data: one the time, the other
 * the rewards' state.
 */
import { PlayerRecord } from '#data/PlayerRecord';
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { OnlineRewardCard } from '#views/welfare/OnlineRewardCard';
import { Win2OnlineReward } from '#views/welfare/Win2OnlineReward';

/**
 * Used for the card and for each of its backgrounds, so that the faces cover one another exactly.
 * Three columns take 3 * 236 + 2 * 10 + 2 * 12 = 752 of the list's 756.
 */
const size = { width: 236, height: 106 };

/**
 * The time, coin and amount stand outside the Faces and after it, so they stay visible on top in
 * all three states. The amount has room up to x = -60 + 66 = 6, about where the claim button
 * begins at 56 - 52 = 4, so wider numbers need a different layout.
 */
const card = prefab(OnlineRewardCard, ({ Node, Faces, Frame, Claimable, Button, RedPoint, Picture, Text }) => (
  <Node {...size}>
    <Faces
      bind="face"
      shown="wait"
      ways={{
        wait: <Frame look="row" {...size} />,
        claim: (
          <Node>
            <Claimable {...size} />
            <Frame look="own" {...size} />
            <Button text="art_13" small width={104} height={48} size={23} x={56} y={-18} click={['act', 'claim']} />
            <RedPoint x={104} y={6} />
          </Node>
        ),
        done: (
          <Frame look="row" {...size}>
            <Picture src="res/ui/kit/stamp" scale={0.8} x={66} y={-10} />
          </Frame>
        ),
      }}
    />
    <Text bind="time" string="" size={24} outline={dark} y={32} width={210} height={30} />
    <Picture src="res/img/item/item_0" scale={0.46} x={-84} y={-18} />
    <Text bind="gold" string="0" size={26} color={0xffe37a} outline={dark} align="left" x={-60} y={-18} width={66} height={34} />
  </Node>
));

/** Gold for the time that players have spent in rooms. */
export default prefab(Win2OnlineReward, ({ Window, Frame, Rows, Column, Row, Text }) => (
  <Window theme="everyday" title="game_776" width={820} height={628}>
    <Row y={212} gap={10} height={40} fit>
      <Text text="game_777" size={26} outline={dark} />
      <Text bind="timeLabel" string="00:00" size={30} outline={dark} color={0xffe37a} />
    </Row>
    <Frame look="inset" width={756} height={366} y={6} />
    <Rows bind="list" row={card} columns={3} gap={10} padding={12} claim="onClaim" width={756} height={366} y={6} />
    <Column y={-234} gap={3} fit>
      <Text bind="curTxt" string="" size={23} outline={dark} color={0xffe9a8} width={730} height={30} />
      <Text bind="nextTxt" string="" size={23} outline={dark} width={730} height={30} />
      <Text text="game_775" size={22} color={soft} width={730} height={28} />
    </Column>
  </Window>
));

/** For pictures and tests, the server answers with one reward in each state. */
export const answers: Answers = {
  // The answer carries a list with the single ID 0 and no online time.
  UprewardState: () => ({ AwardID: [0] }),
};

/**
 * The time comes from PlayerRecord and not from the answer above, so a picture of the window needs
 * both.
 */
export const sample = () => PlayerRecord.setOnlineTime(1000);
