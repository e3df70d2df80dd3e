import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { ItemId } from '#rules/ItemId';
import { moonTasks } from '#rules/moon';
import { ModuleHHYYZhongQiuShangYue } from '#views/moon/ModuleHHYYZhongQiuShangYue';
import { MoonCard } from './ModuleHHYYChangEXiaFan';

/** The full moon's tasks beside its lady. */
export default prefab(ModuleHHYYZhongQiuShangYue, ({ Page, Picture, Spine, Text, Glint, Claims }) => (
  <Page theme="festival">
    <MoonCard>
      <Spine src="res/ani/heroes/moonlady" play="idle" scale={0.58} y={-40} />
      <Picture src="res/ui/festival/clouds" scale={0.78} y={-54} />
      <Text text="activity_day_note" size={23} lineHeight={28} outline={0x1a1450} width={164} wrap y={-166} />
      <Glint x={-56} y={216} />
      <Glint x={62} y={150} after={1.6} />
    </MoonCard>
    <Claims bind="tasks" claim="onClaim" width={524} height={526} x={98} />
  </Page>
));

export const answers: Answers = {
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
