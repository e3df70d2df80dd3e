/*
 * Lays out a trial with one tab for each entry of loveStages, so a new stage adds a tab without a
 * change here. The tabs pass their number counted from 1, while the array counts from 0. The task
 * list and the tip text share the middle of one panel, so they are meant to take turns there. The
 * tip area over the outfit has the size of its box, so a tap anywhere on the box reaches it.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { loveStages } from '#rules/love';
import { Win1QiXiCG } from '#views/love/Win1QiXiCG';

/** The stages of the lovers' trial: a boss, tasks, and the rewards for fate points. */
export default prefab(
  Win1QiXiCG,
  ({ Outfit, Window, Prize, Picture, Ribbon, Text, Frame, ItemTip, Tabs, Tab, Boxes, Claims, Glint, Period }) => (
    <Window theme="festival" title="game_983" width={980}>
      <Prize width={296} height={296} x={-306} y={102} color={0x9a40c0} rays={0xd070b8}>
        <Picture bind="fish" src="res/img/newPlayerJumpFishery/fishIcon/800" scale={1.6} y={44} />
        <Glint x={-96} y={90} />
      </Prize>
      <Period bind="period" string="" x={-306} y={236} />
      <Ribbon bind="fishName" text="" width={312} height={58} size={24} x={-306} y={30} />
      <Text bind="multiple" string="" size={25} outline={dark} fade={0xffd23e} width={270} height={34} x={-306} y={-16} />
      <Prize width={296} height={216} x={-306} y={-162} color={0xe0446a} rays={0xffc0d0}>
        <Outfit cannon={10248} wing={10334} scale={0.46} y={48} />
        <Text text="game_979" size={22} lineHeight={24} outline={dark} width={272} height={80} wrap y={-58} />
        <ItemTip item={10248} width={296} height={216} />
      </Prize>
      <Tabs y={228}>
        {loveStages.map((_, i) => (
          <Tab
            bindAll="toggles"
            text="game_993"
            width={96}
            height={54}
            x={-92 + i * 98}
            checked={i === 0}
            click={['onToggleChecked', `${i + 1}`]}
          />
        ))}
      </Tabs>
      <Boxes bind="rewards" prizes count={3} width={596} height={114} x={154} y={138} />
      <Text bind="fate" string="" size={24} outline={dark} fade={0xffe27a} width={560} height={32} x={154} y={64} />
      <Frame look="panel" width={596} height={316} x={154} y={-114} />
      <Text bind="tip" text="" size={28} outline={dark} width={540} height={80} wrap x={154} y={-114} />
      <Claims bind="tasks" points awards={0} width={588} height={308} claim="onGetBtnClicked" go="onGoBtnClicked" x={154} y={-114} />
    </Window>
  ),
);

export const answers: Answers = {
  // Level counts from 1, so level 3 reads loveStages[2]; if that stage is missing, the task list
  // is empty. The first two tasks are complete and the others stand at a third, rounded down. With
  // needs of 100, 50 and 10, the counts are 100, 50 and 3, and the statuses 2, 0 and 1. The first
  // two therefore differ only in status, which shows that the count alone does not decide a row's
  // state.
  SCGetQiXiChuangGuanInfo: () => ({
    Level: 3,
    CurActiveValue: 210,
    TaskInfo: (loveStages[2]?.tasks ?? []).map(({ id, need }, i) => ({
      TaskId: id,
      CurCollection: i < 2 ? need : Math.floor(need / 3),
      TaskStatus: i === 0 ? 2 : i === 1 ? 0 : 1,
    })),
  }),
};
