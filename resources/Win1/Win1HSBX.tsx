/*
 * Builds a chest page with two states, and the card used for its four rewards. At first state1 is
 * active, and a tap on it calls onStartBtnClicked; state2, with the cards, the button and the
 * time, starts inactive. The chest itself hangs outside both, so switching between them does not
 * hide it. Each tap area sends the index of its card as a string, '0' to '3', and the cards join
 * the list cells in that same order, so the two must stay in step.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { breathes } from '#prefab/kit/moves';
import { ItemId } from '#rules/ItemId';
import { RoyalReward } from '#views/fishing/dragonGirl/RoyalReward';
import { Win1HSBX } from '#views/fishing/dragonGirl/Win1HSBX';

/**
 * The width of a card. The cards stand 206 + 14 = 220 apart, with centres at -330, -110, 110 and
 * 330, so the row spans 866 of the page's 940.
 */
const width = 206;

/** A reward of the chest. Its present worth is large, and the worth that it may still reach is below. */
const reward = prefab(RoyalReward, ({ Claimable, Frame, Item, Light, Node, Rolling, Text }) => (
  <Node width={width} height={244}>
    <Claimable bindNode="glow" width={width} height={244} active={false} />
    <Frame look="card" width={width} height={244} />
    <Light width={200} height={170} color={0xffd86a} opacity={130} y={52} />
    <Item bind="item" look={null} size={104} y={54} />
    <Text text="game_770" size={22} color={soft} outline={dark} width={width - 16} height={28} y={-18} />
    <Text bind="curLabel" string="" size={30} color={0xffe37a} outline={dark} width={width - 16} height={38} y={-46} />
    <Text text="tip_1038" size={22} color={soft} outline={dark} width={width - 16} height={28} y={-76} />
    <Text bind="aimLabel" string="" size={24} outline={dark} width={width - 16} height={32} y={-100} />
    <Node bindNode="thtip" y={126} depth={3} active={false}>
      <Frame look="tip" width={200} height={78} />
      <Text text="game_1576" size={22} color={soft} outline={dark} width={184} height={28} y={17} />
      <Rolling bind="drawn" size={26} color={0xffe37a} outline={dark} width={170} height={36} y={-13} />
    </Node>
  </Node>
));

/** The royal chest. It is closed at first, and then opens above its rewards. */
export default prefab(Win1HSBX, ({ Button, CloseButton, Light, Node, Page, Rays, Ribbon, Spine, TapArea, Text, Use }) => (
  <Page theme="treasure" width={940} height={640}>
    <Rays width={900} color={0xffe07a} />
    <Node bindNode="xzNode" y={-40} scale={1.5}>
      <Spine bind="xzAni" src="res/ani/bossDragon/Baoxiang" play="Baoxiang_daiji01" />
    </Node>
    <Ribbon text="game_1154" size={36} width={460} height={74} y={268} />
    <Node bindNode="state1">
      <TapArea width={640} height={480} click="onStartBtnClicked" />
      <Node y={-236} parts={[breathes(0.03)]}>
        <Text text="game_1493" size={32} outline={dark} fade={0xffe07a} width={800} height={46} />
      </Node>
    </Node>
    <Node bindNode="state2" active={false}>
      {[0, 1, 2, 3].map((i) => (
        <Node x={(i - 1.5) * (width + 14)} y={-64}>
          <Use prefab={reward} bindAll="cells" />
          <TapArea width={width} height={244} click={['onItemClicked', `${i}`]} />
        </Node>
      ))}
      <Text bind="tipLab" string="" size={25} outline={dark} width={860} height={36} y={-208} />
      <Button text="tip_329" width={260} height={66} y={-264} click="onGetBtnClicked" />
      <Text bind="timeLab" string="" size={26} color={0xffe37a} outline={dark} align="left" width={90} height={36} x={144} y={-264} />
      <CloseButton x={430} y={268} active={false} click="close" />
      <Node bindNode="guangQiu" active={false}>
        <Light width={190} height={190} color={0xfff0b0} />
        <Spine src="res/ani/glow" scale={0.9} />
      </Node>
    </Node>
  </Page>
));

/**
 * Plays the opening with made-up rewards. The order matters: the rewards are handed over first,
 * and the chest is opened afterwards.
 */
export const sample = (root: EngineNode) => {
  // Without the component this is undefined, and both calls below are skipped.
  const chest = root.getComponent(Win1HSBX);
  // Four rewards, one for each card. Counts is below Expire in all of them, in line with a card
  // that shows a present worth and a larger one that it may reach. The capital letter lets the
  // name serve directly as the key inside Award.
  const Info = [
    { ID: ItemId.Gold, Counts: 180_000, Expire: 400_000 },
    { ID: ItemId.Diamonds, Counts: 6, Expire: 20 },
    { ID: ItemId.Rage, Counts: 4, Expire: 10 },
    { ID: ItemId.BronzeBullet, Counts: 2, Expire: 5 },
  ];
  // Comes before the opening, so that the rewards and the 15 seconds are already known when state2
  // is due.
  chest?.setWinInfo({ Award: { Info }, LeftSeconds: 15, LeftTimes: 3 });
  // The half second leaves the closed chest in view for a moment. This is the handler that a tap
  // on state1 calls, so the sample takes the player's own path; void drops its result, since
  // nobody waits for it here.
  chest?.scheduleOnce(() => void chest.onStartBtnClicked(), 0.5);
};
