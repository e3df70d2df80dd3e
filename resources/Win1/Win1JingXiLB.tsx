/*
 * Sets a figure with a speech bubble beside an offer: the time left, the awards and the button
 * that buys them. The parts of the offer are all centred on x 134, the middle of the coloured
 * prize panel, so they have to move together with it. The button is tied to goods 8388, while the
 * awards and the time are bound for the view to fill.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { Win1JingXiLB } from '#views/offers/Win1JingXiLB';

/** The dragon girl's surprise pack, which is sold for a short time. */
export default prefab(Win1JingXiLB, ({ Buy, Frame, Glint, Items, Prize, Speech, Spine, Text, TimeLeft, Window }) => (
  <Window theme="treasure" title="side_surprise" width={820} height={560}>
    <Prize width={476} height={420} x={134} y={-10} color={0xc83a8a} rays={0xffd0f0} />
    <Spine src="res/ani/heroes/dragongirl" play="idle" scale={0.94} x={-252} y={-236} />
    <Speech text="surprise_words" size={24} width={270} height={92} x={-196} y={180} />
    <Text text="game_977" size={24} outline={dark} width={430} height={32} x={134} y={160} />
    <TimeLeft bind="timeLabel" shape="days" width={290} x={134} y={122} />
    <Frame look="well" width={440} height={130} x={134} y={24} />
    <Items bind="awards" size={96} gap={10} x={134} y={24} />
    <Text text="game_978" size={23} color={soft} outline={dark} width={430} height={32} x={134} y={-66} />
    <Buy bind="buy" goods={8388} look="green" width={280} height={80} size={34} x={134} y={-136} />
    <Glint x={-40} y={90} />
    <Glint x={320} y={70} after={1.5} />
  </Window>
));

export const answers: Answers = {
  // An active offer with 1620 seconds, or 27 minutes, to go, which tries the countdown with less
  // than a day left.
  LongnvSurpriseGiftResp: () => ({ IsActive: true, LeftSeconds: 1620 }),
};
