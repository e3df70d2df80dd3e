/*
 * Builds the window where gold is claimed at set hours. The view fills in the amount, the VIP
 * words and the hint, and picks one of three faces for "getBtn": a button that can be clicked, or
 * one of two grey plates that can't. It starts as "shut", so nothing can be claimed before the
 * view has chosen. For a sample, the answer and the clock have to fit together, and so the time is
 * moved into the noon hours.
 */
import { PlayerRecord } from '#data/PlayerRecord';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { breathes } from '#prefab/kit/moves';
import { Win1ontimeReward } from '#views/welfare/Win1ontimeReward';

/**
 * Spread into each line of text under the prize. A property written after the spread wins, so the
 * line with the hours can replace size 22 by 24 and height 28 by 32; placed before the spread,
 * these values would be lost.
 */
const line = { size: 22, outline: dark, width: 500, height: 28, x: 136 } as const;
/**
 * Shared by the real button and the grey plates, so that a change of face doesn't change the size.
 */
const button = { width: 300, height: 78 } as const;

/** Gold for players who come at noon or in the evening. */
export default prefab(Win1ontimeReward, ({ Window, Prize, Picture, Text, Row, Button, HeroPlace, Spine, Glint, Node, Frame, Faces }) => {
  // Makes a plate that looks like a button but has no click handler. Only its text differs between
  // "shut" and "taken".
  const off = (text: 'tip_140' | 'art_13') => (
    <Frame look="price_off" {...button}>
      <Text text={text} size={34} outline={0x2a2f3a} width={260} height={50} y={3} />
    </Frame>
  );
  // The texts "upText" and "maxNode" take the same place at y = -122. The second starts inactive,
  // because the two would cover each other if both were shown.
  return (
    <Window theme="everyday" title="title_on_time">
      <HeroPlace color={0x6fd0ff} width={210} height={280} x={-284} y={-160} />
      <Spine src="res/ani/heroes/mermaid" play="idle" scale={0.92} x={-284} y={-150} />
      <Prize width={486} height={306} x={136} y={82} color={0x2a8ae8} rays={0xffe89a}>
        <Node y={62} parts={[breathes(0.03, 2)]}>
          <Picture src="res/ui/goods/gold_6" scale={1.5} />
        </Node>
        <Text bind="numlabel" string="" size={50} outline={dark} fade={0xffd23e} width={440} height={60} y={-56} />
        <Frame look="well" width={400} height={44} y={-114} />
        <Row y={-113} gap={10} height={36} fit>
          <Text bind="vip" string="" size={24} outline={dark} fade={0xffd23e} />
          <Text text="tip_713" size={24} outline={dark} />
          <Text bind="addNumlabel" string="" size={26} outline={dark} fade={0x9aff7a} />
        </Row>
        <Glint x={-110} y={100} />
        <Glint x={124} y={60} after={1.4} />
      </Prize>
      <Text text="on_time_hours" {...line} size={24} fade={0xffec9a} height={32} y={-93} />
      <Text bind="upText" text="tip_712" params={['200', '5,000']} {...line} color={soft} y={-122} />
      <Text bindNode="maxNode" text="tip_711" {...line} color={soft} y={-122} active={false} />
      <Text bind="tiplabel" string="" {...line} color={soft} lineHeight={25} height={52} wrap y={-162} />
      <Faces
        bind="getBtn"
        x={136}
        y={-236}
        shown="shut"
        ways={{
          claim: (
            <Node parts={[breathes(0.02)]}>
              <Button text="art_13" {...button} size={38} click="onGetBtnClicked" />
            </Node>
          ),
          shut: off('art_13'),
          taken: off('tip_140'),
        }}
      />
    </Window>
  );
});

/** For pictures and tests, the server answers that the gold can be claimed, and that the player can still reach a higher VIP level. */
export const answers: Answers = {
  getOntimeInfo: () => ({ IsReceive: false }),
};

/** For pictures of the window: sets the time to half past twelve. */
export const sample = () => {
  PlayerRecord.setVipLevel(4);
  PlayerRecord.setCannon(5000);
  // The offset is what must be added to the client's timer to reach 12:30 today in local time. If
  // that timer stands at 10:00, it is 9,000,000. The method setHours returns milliseconds, so the
  // timer has to count in them too.
  GlobalTimer.offsetTimer = new Date().setHours(12, 30) - GlobalTimer.getClientTimer();
};
