/*
 * Shows a banner above a list of packs, where each row is built from the tier prefab. A row sets
 * three reward columns side by side and puts the title and the purchase button at the right. The
 * faces and awards are bound as lists in column order, so the view can reach a column by its
 * index. Each face starts as other, and the current face is slightly larger, which makes the
 * chosen column stand out.
 */
import type { Key } from '#engine/animation/SkeletonSource';
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { moves } from '#prefab/kit/moves';
import { ModuleHHYYZhongQiuLiBao } from '#views/moon/ModuleHHYYZhongQiuLiBao';
import { ZQLBItem } from '#views/moon/ZQLBItem';
import { MoonCard } from './ModuleHHYYChangEXiaFan';

/**
 * The width of a reward column and the base height of a row. Columns are 176 apart, with middles
 * at -264, -88 and 88, so the third ends at 88 + 86 = 174. The purchase button begins at 266 - 80
 * = 186, which leaves 12 units; a wider column would soon run into it.
 */
const [column, high] = [172, 126];
/** Words that praise the rewards for the second and for the third purchase. */
const praise = [null, 'game_1281', 'game_1282'] as const;
/**
 * Pairs of a time and a scale: the words shrink to 0.8 at 0.2, are back at full size at 0.4 and
 * then rest until 1.9. The last key repeats the value 1 just to hold that rest. Both scaleX and
 * scaleY use these keys, so the words keep their proportions.
 */
const beat = [
  [0, 1],
  [0.2, 0.8],
  [0.4, 1],
  [1.9, 1],
] satisfies Key[];

/** A pack with its price, and the rewards for the first, the second and the third purchase in three columns. One column is golden. */
const tier = prefab(ZQLBItem, ({ Node, Frame, Faces, Text, Items, Buy }) => (
  <Node width={720} height={high + 8}>
    <Frame look="row" width={716} height={high + 6} />
    {(['game_1278', 'game_1279', 'game_1280'] as const).map((text, i) => (
      <Node x={(i - 1) * (column + 4) - 88}>
        <Faces
          bindAll="faces"
          shown="other"
          ways={{
            current: <Frame look="own" width={column} height={high - 6} />,
            other: <Frame look="well" width={column - 6} height={high - 14} />,
          }}
        />
        <Text text={text} size={21} outline={dark} width={column - 14} height={28} y={42} />
        <Items bindAll="awards" size={50} gap={3} y={1} />
        {praise[i] && (
          <Node y={-42} parts={[moves({ scaleX: beat, scaleY: beat })]}>
            <Text text={praise[i]} size={21} outline={dark} fade={0xffe27a} width={column - 14} height={28} />
          </Node>
        )}
      </Node>
    ))}
    <Text bind="title" string="" size={21} lineHeight={23} outline={dark} width={164} height={44} wrap x={266} y={41} />
    <Buy bind="buy" look="green" width={160} height={54} size={25} x={266} y={-9} />
  </Node>
));

/** Packs that get better with each purchase. */
export default prefab(ModuleHHYYZhongQiuLiBao, ({ Page, Spine, Picture, Text, Rows, Glint }) => (
  <Page theme="festival">
    <MoonCard width={714} height={112} x={0} y={200}>
      <Spine src="res/ani/heroes/moonlady" play="idle" scale={0.36} x={-250} y={-50} />
      <Picture src="res/img/hhyy/mooncake_5" scale={0.6} x={268} y={2} />
      <Text text="game_1283" size={36} outline={0x1a1450} fade={0xffe27a} width={420} height={50} y={18} />
      <Text text="game_1286" size={23} outline={0x1a1450} width={420} height={32} y={-26} />
      <Glint x={300} y={28} />
    </MoonCard>
    <Rows bind="packs" row={tier} gap={4} width={724} height={410} y={-64} />
  </Page>
));

export const answers: Answers = {
  // The counts 0, 1 and 2 fit the three columns one by one. The 5 goes beyond the last column, so
  // the view also has to handle a count without a column of its own.
  MidAutumnGiftResp: () => ({ BuyTimes: [0, 1, 2, 5, 0] }),
};
