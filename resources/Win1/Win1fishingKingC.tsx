/*
 * Builds the contest window: the subject, five stars and three texts on the left, the ranking with
 * two awards in a row on the right. The layout holds no contest data. Parts with a bind name start
 * empty or neutral and are filled by the view Win1fishingKingC. The sample writes a running
 * contest into the shared fishingKing object, not into the window.
 */
import { fishingKing } from '#data/room/contests';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { moves, sway } from '#prefab/kit/moves';
import { ItemId } from '#rules/ItemId';
import { Win1fishingKingC } from '#views/contests/Win1fishingKingC';

/**
 * The order matters, because the index sets both look and place. Index 0 is falsy, so the first
 * text gets size 25 and the gold colour, and the others get size 22 and the soft one. Their
 * heights are -54, -120 and -186.
 */
const told = ['targetDesc', 'pondDesc', 'lowDesc'] as const;

/** The fishing kings' contest: what counts in it, and the players' places. */
export default prefab(Win1fishingKingC, ({ Button, Frame, HeroPlace, Node, Picture, Ranks, Text, TimeLeft, Window }) => (
  <Window theme="everyday" title="contest_king" help="CfgConfig1072" width={960}>
    <TimeLeft bind="time" shape="minutes" width={140} x={360} y={242} />
    <HeroPlace rays color={0xffe07a} height={230} width={170} x={-318} y={-14} />
    <Node x={-318} y={112} parts={[moves({ y: sway(104, 124, 2.8) })]}>
      <Picture bind="subject" scale={1.12} />
      <Picture bind="subjectItem" scale={0.9} y={10} active={false} />
    </Node>
    {[0, 1, 2, 3, 4].map((i) => (
      <Picture bindAll="stars" src="res/img/fishingkingC/star" x={-318 + (i - 2) * 40} y={8} />
    ))}
    <Frame look="row" width={252} height={212} x={-318} y={-122} />
    {told.map((name, i) => (
      <Text
        bind={name}
        text=""
        size={i ? 22 : 25}
        color={i ? soft : 0xffec9a}
        outline={dark}
        lineHeight={26}
        width={230}
        wrap
        height={62}
        x={-318}
        y={-54 - i * 66}
      />
    ))}
    <Frame look="panel" width={610} height={410} x={128} y={14} />
    <Text bind="speField" text="" size={22} color={soft} outline={dark} align="right" width={200} height={28} x={290} y={198} />
    <Ranks bind="ranks" awards={2} width={600} height={372} x={128} y={0} />
    <Text text="contest_refresh" size={22} color={soft} outline={dark} align="left" width={380} height={30} x={-170} y={-244} />
    <Button text="tip_618" look="yellow" width={220} height={62} size={29} x={320} y={-244} click="onJumpBtnClicked" />
  </Window>
));

export const sample = () => {
  const names = ['Captain', 'Pearl2008', 'Tortuga', 'Starfish', 'Marina', 'Otter77', 'Old Salt'];
  // The values fall with the index: the first player has 980 points and 1,000,000 gold, the
  // seventh 440 points and 400,000 gold. Gold and diamonds reach zero at the eleventh name and
  // turn negative after it, so a longer list needs smaller steps.
  const ranks = names.map((NickName, i) => ({
    ID: i + 1,
    NickName,
    VipLevel: 8 - i,
    FaceID: i + 1,
    TaskValue: 980 - i * 90,
    Award: {
      Info: [
        { ID: ItemId.Gold, Counts: 1_000_000 - i * 100_000 },
        { ID: ItemId.Diamonds, Counts: 100 - i * 10 },
      ],
    },
  }));
  // With 240 points the player stands below the last of the list, who has 440, and the empty Info
  // gives no awards.
  const own = { ID: 0, NickName: 'You', TaskValue: 240, Award: { Info: [] } };
  // Object.assign changes the imported object in place, so other modules that hold it see the same
  // values. The end is counted from the server's time, so the contest is still running whenever
  // the sample is called.
  Object.assign(fishingKing, { until: GlobalTimer.getServerTimeM() + 500, task: 107, ranks, own });
};
