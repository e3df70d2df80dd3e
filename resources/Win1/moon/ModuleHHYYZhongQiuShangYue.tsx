/*
 * Shows the tasks as six tall cards next to each other on a night background, with a note below
 * them. Each card has one set of words, progress and awards, and behind it one of four faces that
 * change with the state of the task. In the claim face the button sends act with claim, and the
 * list names onClaim as its handler for claims.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { ItemId } from '#rules/ItemId';
import { moonTasks } from '#rules/moon';
import { ModuleHHYYZhongQiuShangYue } from '#views/moon/ModuleHHYYZhongQiuShangYue';
import { MoonTaskCard } from '#views/moon/MoonTaskCard';
import { MoonCard } from './ModuleHHYYChangEXiaFan';

/**
 * The size of every face of a card, so that a change of state does not move its outline. It leaves
 * 3 units on each side of the 118-wide card, and six cards take 708 of the 712 units in the list.
 */
const size = { width: 112, height: 372 };

/**
 * The words, the bar and the awards come after the faces, so they are drawn over whichever face is
 * shown. The faces go and wait look the same here, yet both names must exist for the view to
 * select them. The picture, lead and later parts are inactive and take no visible space; they are
 * there for their bind names.
 */
const card = prefab(MoonTaskCard, ({ Node, Faces, Frame, Claimable, Picture, Text, Bar, Items, Button, RedPoint }) => (
  <Node width={118} height={452}>
    <Node bindNode="lantern">
      <Picture src="res/ui/kit/stamp" bind="picture" active={false} />
      <Faces
        bind="face"
        shown="wait"
        ways={{
          claim: (
            <Node>
              <Claimable {...size} />
              <Frame look="own" {...size} />
              <Button text="art_13" look="green" small width={104} height={50} size={24} y={-150} click={['act', 'claim']} />
              <RedPoint x={46} y={-128} />
            </Node>
          ),
          go: <Frame look="row" {...size} />,
          wait: <Frame look="row" {...size} />,
          done: (
            <Frame look="row" {...size}>
              <Picture src="res/ui/kit/stamp" scale={0.8} y={-148} />
            </Frame>
          ),
        }}
      />
      <Text bind="words" text="" size={21} lineHeight={24} outline={dark} width={100} height={122} wrap y={112} />
      <Bar bind="bar" look="gold" width={98} height={22} y={36}>
        <Text bind="progress" string="" size={18} />
      </Bar>
      <Items bind="awards" columns={1} size={62} gap={6} y={-50} />
      <Text bind="lead" text="" active={false} />
      <Text bind="later" text="" active={false} />
    </Node>
  </Node>
));

/** The tasks of the full moon festival, which hang in the night like lanterns. */
export default prefab(ModuleHHYYZhongQiuShangYue, ({ Page, Picture, Text, Glint, Rows }) => (
  <Page theme="festival">
    <MoonCard width={724} x={0}>
      <Picture src="res/ui/festival/clouds" scale={0.66} x={-306} y={-228} />
      <Picture src="res/ui/festival/clouds" scale={0.66} x={306} y={-228} />
      <Glint x={-300} y={216} />
      <Glint x={120} y={226} after={1.6} />
    </MoonCard>
    <Rows bind="tasks" row={card} columns={6} gap={0} padding={0} claim="onClaim" width={712} height={456} y={16} />
    <Text text="activity_day_note" size={22} outline={0x1a1450} width={400} height={30} y={-228} />
  </Page>
));

export const answers: Answers = {
  // Uses the first stage of each task, or zeros if a task has no stages. Progress falls by a
  // quarter of the condition from task to task: with a condition of 100 it is 125, 100, 75, 50, 25
  // and 0. The first two tasks thus reach their condition and get status 1, the sixth gets status
  // 2 and the others 0. The formula stays at zero or above for up to six tasks.
  ZhongQiuShangYueInfoResp: () => ({
    TaskList: moonTasks.map(({ stages: [[Condition, Counts, experience] = [0, 0, 0]] }, i) => ({
      ID: i + 1,
      Progress: Math.floor((Condition * (5 - i)) / 4),
      Condition,
      Status: i < 2 ? 1 : i === 5 ? 2 : 0,
      Award: {
        Info: [
          { ID: ItemId.Gold, Counts },
          { ID: ItemId.CeremonyExperience, Counts: experience },
        ],
      },
    })),
  }),
};
