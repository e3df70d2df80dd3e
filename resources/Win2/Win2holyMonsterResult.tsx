/*
 * Builds the result windows of the world bosses, with the panel of the last blow on the left and
 * the ranking on the right. The window's close button and the button at the bottom both call
 * onBtnClose, so leaving either way runs the same code. bossResult hands the boss to the view, and
 * the sample reads it back to choose how to fill the window.
 */
import type { Node } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { ItemId } from '#rules/ItemId';
import type { WorldBossName } from '#views/worldBosses/bosses';
import { Win2holyMonsterResult } from '#views/worldBosses/Win2holyMonsterResult';
import { lastBlow } from './Win2holyMonsterRank';

/** The result of a world boss's visit. */
export const bossResult = (boss: WorldBossName) =>
  prefab(
    Win2holyMonsterResult,
    ({ Button, Caption, Frame, Ranks, Text, Use, Window }) => (
      <Window theme="treasure" title="game_944" close="onBtnClose" width={980}>
        <Use prefab={lastBlow(boss)} bind="last" x={-318} y={-12} />
        <Text bind="period" string="" size={22} color={soft} outline={dark} width={600} height={28} x={146} y={236} />
        <Frame look="panel" width={620} height={420} x={146} y={8} />
        <Ranks bind="ranks" width={608} height={410} x={146} y={8} />
        <Text bind="lastTime" string="" size={22} outline={dark} align="left" width={360} height={32} x={-154} y={-226} />
        <Text bind="myAdd" string="" size={22} color={0xffe37a} outline={dark} align="left" width={360} height={32} x={-154} y={-258} />
        <Button string="" width={210} x={346} y={-242} click="onBtnClose">
          <Caption bind="btnText" text="tip_329" size={29} width={180} height={50} />
        </Button>
      </Window>
    ),
    { boss },
  );
/** The result of the white tiger's visit. */
export default bossResult('tiger');

/**
 * For pictures of both bosses' windows. In the black tortoise's result, the first player in the list is the one who dealt the last blow.
 */
export const sample = (root: Node) => {
  const Award = { Info: [{ ID: ItemId.Rage, Counts: 3 }] };
  // The damage runs from 9,500,000 down to 3,200,000 in steps of 2,100,000, and AddDamage
  // alternates between 30 and 10. All rows share one Award object.
  const List = ['Captain Coral', 'Neptune', 'Mermaid', 'Old Salt'].map((NickName, i) => ({
    ID: i + 1,
    NickName,
    VipLevel: 7 - i,
    Damage: 9_500_000 - i * 2_100_000,
    AddDamage: i % 2 ? 10 : 30,
    Award,
  }));
  const result = root.getComponent(Win2holyMonsterResult);
  // These numbers repeat the second row, Neptune, so the player's own result agrees with the list.
  const Self = { ID: 2, Damage: 7_400_000, AddDamage: 10, Award };
  // The two bosses take differently shaped data: the tortoise gets Self, and the tiger gets Last
  // and separate User fields. The cast to never turns off the type check, so these shapes must be
  // kept in step with the view by hand. Without the component, the else branch runs and does
  // nothing.
  if (result?.boss === 'tortoise') result.xuanWuInit({ List, Self } as never);
  else result?.init({ List, Last: List[1], UserAWard: Award, UserRank: 2, UserDamage: 7_400_000 } as never);
};
