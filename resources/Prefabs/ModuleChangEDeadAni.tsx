/*
 * Lays out the shooting game for its component, which finds the pieces by their bind names. The
 * second attack, the five zidan and the yueBingDi box start inactive and wait to be switched on.
 * The sample plays a catch of three hits without a server.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { ModuleChangEDeadAni } from '#views/fishing/prizes/ModuleChangEDeadAni';
import { showSample } from '#views/fishing/prizes/showSample';

/** The moon lady's game: she shoots at a plate, on which a multiple grows. */
export default prefab(ModuleChangEDeadAni, ({ Node, Picture, Spine, Text }) => (
  <Node>
    <Spine bind="gongji1" src="res/ani/moonlady/gongji1" play="daiji" x={-180} y={30} />
    <Spine bind="gongji2" src="res/ani/moonlady/gongji2" x={-180} y={30} active={false} />
    <Node y={-160} scale={0.9}>
      <Picture src="res/img/mooncake/plate" />
      <Text bind="scoreLab" string="0" font="res/font/fishdeadlabel" size={56} y={-28} />
    </Node>
    <Node x={230} y={60} scale={1.4}>
      <Node bindNode="plate">
        <Picture bind="beishuDi" src="res/ani/moonlady/beishu_1" />
        <Text bind="txt_times" string="x1" font="res/font/jin25" size={40} />
      </Node>
    </Node>
    {Array.from({ length: 5 }, () => (
      <Spine bindAll="zidan" src="res/ani/moonlady/zidan" x={230} y={60} active={false} />
    ))}
    <Node bindNode="yueBingDi" y={150} active={false}>
      <Spine src="res/ani/newfishani/yuebing" play="animation" scale={0.5} x={-90} />
      <Text bind="txt_yuebing" string="0" font="res/font/jin25" size={56} x={50} />
      <Text bind="bilitxt" string="" size={26} color={0xffe37a} outline={0x3a1848} y={-70} width={560} height={36} />
    </Node>
  </Node>
));

export const sample = (root: EngineNode) => {
  showSample(root, { score: 356_000 });
  const show = root.getComponent(ModuleChangEDeadAni);
  // Pairs of the multiple and the gold won so far. They end at 356 and 356,000, the score passed
  // to showSample.
  for (const [i, [times, won]] of [
    [89, 89_000],
    [356, 213_600],
    [356, 356_000],
  ].entries()) {
    // CurHitCount counts from 1, while ShowScoreArray holds the totals of all three hits in each
    // step.
    const step = {
      CurHitCount: i + 1,
      TotalHitCount: 3,
      Params: [1, times ?? 0, won ?? 0, 0, 0],
      ShowScoreArray: [89_000, 213_600, 356_000],
    };
    // The steps start at 0.8, 6 and 11.2 seconds, which leaves 5.2 seconds for each.
    show?.scheduleOnce(() => show.onStep(step), 0.8 + i * 5.2);
  }
};
