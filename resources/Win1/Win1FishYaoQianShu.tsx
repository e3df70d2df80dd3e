/*
 * Lays out the tree and its button on the left, and on the right the rolling sum, a grid of tokens
 * and two counters. The tokens come from the view's own module, so the cells and the view work
 * from one list. The index picks the column by `i % 2` and the row by `i < 2`: index 2 lands at x
 * = 116, y = -112 with the picture `token_3`. The grid has room for four, as a fifth token would
 * cover the third.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { breathes } from '#prefab/kit/moves';
import { sampleWin } from '#views/fishing/prizes/showSample';
import { tokens, Win1FishYaoQianShu } from '#views/fishing/prizes/Win1FishYaoQianShu';

/**
 * Each `label` is used as the `bind` of its number, so it has to stay the name that the view
 * knows. The rows stand at y = -206 and -246.
 */
const left = [
  { text: '剩余摇钱次数：', label: 'lastTimesLab' },
  { text: '神技击杀额外次数：', label: 'lastAttachLab' },
] as const;

/** The game of the money tree: the player shakes it, tokens fall, and their multiples are added up. */
export default prefab(Win1FishYaoQianShu, ({ Button, Caption, Frame, Glint, HeroPlace, Node, Picture, Rolling, Spine, Text, Window }) => (
  <Window theme="treasure" title="art_107" close={false} width={860}>
    <HeroPlace rays color={0xffe07a} width={330} height={360} x={-196} y={-186} />
    <Spine bind="treeAni" src="res/ani/newfishani/yqs" play="jin" scale={1.06} x={-196} y={-136} />
    <Glint x={-300} y={60} />
    <Glint x={-100} y={130} after={1.5} />
    <Node x={-196} y={-236} parts={[breathes(0.04)]}>
      <Button string="" width={260} height={70} click="begYaoBtnEvent">
        <Caption bind="btnLab" string="" size={32} width={230} height={50} />
      </Button>
    </Node>
    <Frame look="own" width={356} height={132} x={206} y={158} />
    <Rolling bind="times" font="res/font/pool" size={72} x={206} y={158} />
    {tokens.map((times, i) => (
      <Node bindNodes="cells" x={206 + (i % 2 ? 90 : -90)} y={i < 2 ? 18 : -112}>
        <Frame look="card" width={172} height={122} />
        <Picture src={`res/temple/ani/yqs/token_${i + 1}`} scale={0.86} x={-30}>
          <Text bindNodes="values" string={`${times}`} size={31} outline={dark} fade={0xffe27a} width={62} height={40} y={-2} />
        </Picture>
        <Text bindAll="counts" string="x0" size={28} outline={dark} x={54} />
      </Node>
    ))}
    {left.map(({ text, label }, i) => (
      <Node x={206} y={-206 - i * 40}>
        <Text text={text} size={23} align="left" color={soft} outline={dark} width={270} height={32} x={-172} />
        <Text bind={label} string="0" size={27} align="right" color={0xffe37a} outline={dark} x={172} />
      </Node>
    ))}
    <Node bindNode="aniNode" x={-196} y={-130} />
  </Window>
));

/**
 * `sampleWin` returns the whole list of arguments for `init`, which is why it is spread. The score
 * is 1000 times the multiple.
 */
export const sample = (root: EngineNode) => root.getComponent(Win1FishYaoQianShu)?.init(...sampleWin({ times: 284, score: 284_000 }));
