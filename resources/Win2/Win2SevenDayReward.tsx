/*
 * Lays out a horizontal list of day cards between two arrows, with a turtle and a claim button
 * below. The card is a prefab of its own with its own script, and the list takes it as the
 * template of its rows. Below the list, the faces hold a button and a grey plate. Both call
 * onGetBtnClicked, so that handler has to cope with a tap after the reward is taken. The tip
 * starts hidden near the same spot.
 */
import { QiRi } from '#common/redPoints/messages';
import { RedPointManager } from '#common/redPoints/RedPointManager';
import { PlayerRecord } from '#data/PlayerRecord';
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { SevenDayCard } from '#views/welfare/SevenDayCard';
import { Win2SevenDayReward } from '#views/welfare/Win2SevenDayReward';

/**
 * The card's node and its day background share this size. Four cards of 208, three gaps of 8 and a
 * padding of 8 at both ends make 872, the width of the list, so a new width here calls for a new
 * one there.
 */
const size = { width: 208, height: 296 };

/**
 * The stamp and the ribbon for tomorrow start inactive, and the ribbon lies almost where the bar
 * is, at y -128 and -130, so showing both would make them overlap.
 */
const card = prefab(SevenDayCard, ({ Node, Day, Items, Text, Bar, Picture, Ribbon }) => (
  <Node {...size}>
    <Day bind="day" string="" {...size} />
    <Items bind="awards" size={76} gap={6} columns={2} y={24} />
    <Text bind="words" text="" size={22} lineHeight={22} outline={dark} width={190} height={48} wrap y={-92} />
    <Bar bind="bar" look="gold" width={184} height={26} y={-130}>
      <Text bind="progress" string="" size={22} outline={dark} y={1} />
    </Bar>
    <Picture bindNode="stamp" src="res/ui/kit/stamp" scale={1.3} y={20} active={false} />
    <Node bindNode="tomorrow" y={-128} active={false}>
      <Ribbon text="game_802" width={204} height={44} size={24} />
    </Node>
  </Node>
));

/** Seven days with a reward for each, which is paid once its condition is met. The arrows at both ends move the list. */
export default prefab(Win2SevenDayReward, ({ Window, Rows, Text, Frame, Node, Arrow, Button, HeroPlace, Spine, Faces, TapArea }) => (
  <Window theme="festival" title="game_758" width={940}>
    <Rows bind="list" row={card} horizontal gap={8} padding={8} width={872} height={324} y={88} />
    <Arrow x={-446} y={88} click="onLeftBtnClicked" />
    <Arrow right x={446} y={88} click="onRightBtnClicked" />
    <HeroPlace rays color={0xffe07a} width={190} height={150} x={-130} y={-244} />
    <Spine src="res/ani/heroes/turtle" play="idle" scale={0.45} x={-130} y={-236} />
    <Faces
      bind="button"
      x={110}
      y={-168}
      ways={{
        claim: <Button text="tip_340" width={250} height={80} size={32} click="onGetBtnClicked" />,
        taken: (
          <Frame look="price_off" width={240} height={70}>
            <Text text="tip_140" size={29} outline={0x2a2f3a} width={210} height={44} y={2} />
            <TapArea width={240} height={70} click="onGetBtnClicked" />
          </Frame>
        ),
      }}
    />
    <Node bindNode="tipNode" x={150} y={-168} active={false}>
      <Frame look="well" width={330} height={100} />
      <Text text="game_798" size={24} lineHeight={27} outline={dark} width={310} height={90} wrap />
    </Node>
  </Window>
));

/** For pictures and tests, the server answers that the third reward can be claimed. */
export const answers: Answers = {
  WeekSignInfo: () => ({ Counts: 2, IsSigned: false }),
};

/**
 * These setters write to shared records and not to the window, so no root is needed. The third day
 * since registration agrees with the two counted sign-ins in the answer above: two rewards are
 * taken and the third is still open.
 */
export const sample = () => {
  PlayerRecord.setCannon(80);
  PlayerRecord.setLevel(5);
  PlayerRecord.setRegistDay(3);
  RedPointManager.setQiRiType(QiRi.waiting);
};
