/*
 * Builds a box as a template of its own and places three copies of it in the window, each with a
 * tap area at the same x. The tap areas are not children of the boxes, so they stay where they are
 * when a box moves, and a tap reports a place from 0 to 2 as a string. The sample fills
 * `GameSceneData`, starts the window with `init` and then chooses the middle place.
 */
import { GameSceneData } from '#data/room/GameSceneData';
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { ItemId } from '#rules/ItemId';
import { PrizeBox } from '#views/fishing/prizes/PrizeBox';
import { sampleWin } from '#views/fishing/prizes/showSample';
import { WinSpBlindBox } from '#views/fishing/prizes/WinSpBlindBox';

/**
 * The order decides what covers what: the glow comes first and lies behind, and the lid comes
 * last, over the front and the plate. Glow and plate start hidden.
 */
const box = prefab(PrizeBox, ({ Frame, Items, Light, Node, Picture, Text }) => (
  <Node>
    <Light bindNode="glow" width={400} height={400} color={0xffe07a} active={false} />
    <Picture bind="front" src="res/img/prizes/box_1" y={-30} />
    <Node bindNode="plate" y={30} active={false}>
      <Frame look="count" width={190} height={54} />
      <Text bind="worth" string="" font="res/font/jin25" size={34} width={170} height={48} />
      <Items bind="items" size={66} gap={4} y={-64} />
    </Node>
    <Picture bind="lid" src="res/img/prizes/lid_1" y={54} />
  </Node>
));

/** The game of a caught surprise box: several boxes change places, and the player chooses one. */
export default prefab(WinSpBlindBox, ({ Frame, Node, Rays, TapArea, Text, Use, Window }) => (
  <Window theme="treasure" title="fish_550" close={false} width={940} height={600}>
    <Frame look="inset" y={194} width={820} height={72} />
    <Frame bindNode="best" look="prize" y={194} width={820} height={72} active={false} />
    <Text bind="tip" text="" size={27} x={-30} y={194} width={700} height={44} outline={0x4a2205} />
    <Text bind="cutDown" string="" font="res/font/jin25" size={44} x={366} y={194} />
    <Rays width={760} y={-50} opacity={120} />
    <Node y={-50}>
      {[-290, 0, 290].map((x) => (
        <Use prefab={box} bindAll="boxArr" x={x} />
      ))}
    </Node>
    {[-290, 0, 290].map((x, i) => (
      <TapArea click={['onBoxBtnClicked', `${i}`]} x={x} y={-50} width={230} height={260} />
    ))}
  </Window>
));

const prizes = [24_000, 120_000, 60_000];

export const sample = (root: EngineNode) => {
  const window = root.getComponent(WinSpBlindBox);
  const items = { Info: [{ ID: ItemId.BronzeBullet, Counts: 2 }] };
  // Index 1 alone carries items: it becomes ID 2 with a score of 120,000 and two bronze bullets.
  // The others leave `Award` undefined.
  const Award = prizes.map((Score, i) => ({ ID: i + 1, Score, Award: i === 1 ? items : undefined }));
  // The three levels share one `Award` array, so they differ only in `Level`.
  GameSceneData.onLuckBoxDeadInfoResp({ luckBoxCfg: [1, 2, 3].map((Level) => ({ Level, Award })) });
  window?.init(...sampleWin({ score: 0 }));
  window?.scheduleOnce(() => window.onBoxBtnClicked(null, '1'), 1);
};
