import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { Win2holyMonsterResult } from '#views/fishing/bosses/Win2holyMonsterResult';

/** The end of a world boss's visit. */
export const bossResult = (skeleton: string, play: string, side: 1 | -1 = 1) =>
  prefab(Win2holyMonsterResult, ({ Button, Caption, Frame, HeroPlace, Ranks, Spine, Text, Window }) => (
    <Window theme="treasure" title="game_944">
      <HeroPlace x={-306} y={-292}>
        <Spine src={`res/ani/newfishani/${skeleton}`} play={play} scale={[0.44 * side, 0.44]} y={150} />
      </HeroPlace>
      <Frame look="panel" width={574} height={420} x={89} y={18} />
      <Ranks bind="ranks" width={560} height={410} x={89} y={18} />
      <Text
        bind="lastNick"
        string=""
        size={23}
        color={0xffe37a}
        outline={0x08291f}
        align="left"
        width={330}
        height={34}
        x={-194}
        y={-220}
      />
      <Text bind="lastTime" string="" size={22} outline={0x08291f} align="left" width={330} height={34} x={-194} y={-254} />
      <Button string="" width={210} x={268} y={-238} click="onBtnClose">
        <Caption bind="btnText" text="tip_329" size={29} width={180} height={50} />
      </Button>
    </Window>
  ));
export default bossResult('whitetiger', '1');

export const sample = (root: EngineNode) => {
  const Award = { Info: [{ ID: 10000, Counts: 3 }] };
  const List = ['Captain Coral', 'Neptune', 'Mermaid', 'Old Salt'].map((NickName, i) => ({
    ID: i + 1,
    NickName,
    Damage: 9_500_000 - i * 2_100_000,
    Award,
  }));
  root.getComponent(Win2holyMonsterResult)?.init({ List, Last: List[1], UserAWard: Award, UserRank: 2, UserDamage: 7_400_000 } as never);
};
