/*
 * Draws a row of islands that scrolls sideways, one for each task, with a countdown and a button
 * below. Each island is a prefab that the list repeats, and stones lead from it to the next one.
 * The script fills the list and chooses the land, the mark and the direction of the stones. The
 * sample answers give a task list and a time at which the invitation ends.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { drifts, sway } from '#prefab/kit/moves';
import { GrowTaskItemScr } from '#views/invitations/GrowTaskItemScr';
import { GrowTaskScript } from '#views/invitations/GrowTaskScript';

/**
 * Both the width of an island's row and the distance to the next island's centre. This holds only
 * while the list has a gap of 0. The stones run from x 68 to 144, evenly about the halfway point
 * at 106, and climb or fall by about 50.
 */
const step = 212;
/** The stones on the way to the next island. */
const stones = (way: 1 | -1) => [0.32, 0.44, 0.56, 0.68].map((part) => ({ x: step * part, y: way * 140 * (part - 0.5) - 24 }));

/**
 * Both flights of stones are present, and `down` starts inactive, so the script has to switch them
 * as a pair. Only the land, the award and the mark drift; the name and the tap area stay still.
 */
const island = prefab(GrowTaskItemScr, ({ Node, Picture, Items, Frame, Text, Rays, RedPoint, TapArea, Faces }) => {
  const way = (to: 1 | -1) => stones(to).map((place) => <Picture src="res/ui/theme/festival/bead" scale={0.32} {...place} />);
  // The numbers become the string keys '1' to '3', which is what `shown="1"` refers to.
  const lands = Object.fromEntries([1, 2, 3].map((i) => [i, <Picture src={`res/img/RedPackets/island_${i}`} scale={1.06} y={-16} />]));
  return (
    <Node width={step} height={372}>
      <Node bindNode="up">{way(1)}</Node>
      <Node bindNode="down" active={false}>
        {way(-1)}
      </Node>
      <Node bindNode="itemNode">
        <Node parts={[drifts({ y: sway(0, 7, 2.8) })]}>
          <Rays bindNode="rays" width={300} y={34} color={0xffe07a} active={false} />
          <Faces bind="land" shown="1" ways={lands} />
          <Items bind="award" size={84} y={54} />
          <Faces
            bind="mark"
            ways={{
              claim: <RedPoint x={42} y={92} />,
              go: <Node />,
              done: <Picture src="res/ui/kit/stamp" scale={0.84} y={54} />,
            }}
          />
        </Node>
        <Frame look="well" width={190} height={58} y={-88} />
        <Text bind="nameLabel" string="" size={22} lineHeight={24} outline={dark} width={180} height={54} wrap y={-88} />
        <TapArea width={190} height={210} click={['act', 'tap']} />
      </Node>
    </Node>
  );
});

/** The tasks of a new player's first month, one island after the other. */
export default prefab(GrowTaskScript, ({ Page, Prize, Rows, Countdown, Button }) => (
  <Page theme="festival">
    <Prize width={892} height={406} y={30} color={0x2a8ae8} rays={0x9adcff} />
    <Rows bind="list" row={island} horizontal gap={0} padding={6} tap="onIsland" empty="invite_old" width={868} height={386} y={30} />
    <Countdown
      bind="timeLabel"
      text="game_1023"
      shape="days"
      size={25}
      outline={dark}
      fade={0xffec9a}
      width={520}
      height={36}
      x={-170}
      y={-208}
    />
    <Button
      bindNode="btnNode"
      text="invite_enter"
      look="yellow"
      width={280}
      height={62}
      size={28}
      x={296}
      y={-208}
      active={false}
      click="onBlindBtnClicked"
    />
  </Page>
));

/** For pictures and tests, the server answers with one island in each state. */
export const answers: Answers = {
  // Whole seconds, counted when the answer is asked for, so six days are left whenever the page
  // opens.
  SelectRedPackets: () => ({ BindUser: 0, BindCounts: 0, InviteExpireTime: Math.floor(Date.now() / 1000) + 6 * 86_400 }),
  // Tasks 600 to 630: the first has state 3, the next two state 1 and the other 28 state 2.
  PlusInfoReq: () => ({
    OpType: 12,
    ShareTaskData: Array.from({ length: 31 }, (_, i) => ({ TaskID: 600 + i, TaskState: i === 0 ? 3 : i < 3 ? 1 : 2 })),
  }),
};
