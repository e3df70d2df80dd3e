import { QiRi } from '#common/redPoints/messages';
import { RedPointManager } from '#common/redPoints/RedPointManager';
import { PlayerRecord } from '#data/PlayerRecord';
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { SevenDayCard } from '#views/welfare/SevenDayCard';
import { Win2SevenDayReward } from '#views/welfare/Win2SevenDayReward';

const dark = 0x4c0812;
const size = { width: 208, height: 242 };

const card = prefab(SevenDayCard, ({ Node, Day, Items, Text, Bar, Picture, Ribbon }) => (
  <Node {...size}>
    <Day bind="day" string="" {...size} />
    <Items bind="awards" size={56} gap={4} columns={2} y={19} />
    <Text bind="words" text="" size={22} lineHeight={22} outline={dark} width={190} height={48} wrap y={-66} />
    <Bar bind="bar" look="gold" width={184} height={26} y={-104}>
      <Text bind="progress" string="" size={22} outline={dark} y={1} />
    </Bar>
    <Picture bindNode="stamp" src="res/ui/kit/stamp" scale={1.3} y={14} active={false} />
    <Node bindNode="tomorrow" y={-102} active={false}>
      <Ribbon text="game_802" width={204} height={44} size={24} />
    </Node>
  </Node>
));

/** Seven days with a reward for each, once its condition is met. */
export default prefab(Win2SevenDayReward, ({ Window, Rows, Text, Frame, Node, Button, HeroPlace, Spine, Faces, TapArea }) => (
  <Window theme="festival" title="game_758" width={940}>
    <Rows bind="list" row={card} columns={4} gap={10} padding={14} width={900} height={530} y={-14} />
    <HeroPlace rays color={0xffe07a} width={170} height={150} x={327} y={-202} />
    <Spine src="res/ani/heroes/turtle" play="idle" scale={0.46} x={327} y={-198} />
    <Faces
      bind="button"
      x={327}
      y={-228}
      ways={{
        claim: <Button text="tip_340" width={214} height={70} size={30} click="onGetBtnClicked" />,
        taken: (
          <Frame look="price_off" width={206} height={62}>
            <Text text="tip_140" size={27} outline={0x2a2f3a} width={180} height={40} y={2} />
            <TapArea width={206} height={62} click="onGetBtnClicked" />
          </Frame>
        ),
      }}
    />
    <Node bindNode="tipNode" x={327} y={-228} active={false}>
      <Frame look="well" width={210} height={84} />
      <Text text="game_798" size={22} lineHeight={24} outline={dark} width={200} height={78} wrap />
    </Node>
  </Window>
));

/** The third reward waits. */
export const answers: Answers = {
  WeekSignInfo: () => ({ Counts: 2, IsSigned: false }),
};

export const sample = () => {
  PlayerRecord.setCannon(80);
  PlayerRecord.setLevel(5);
  PlayerRecord.setRegistDay(3);
  RedPointManager.setQiRiType(QiRi.waiting);
};
