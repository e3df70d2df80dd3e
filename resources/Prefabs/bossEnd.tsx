/*
 * Lays out the closing show for a beaten boss: flaming walls at both edges, blasts, the boss
 * itself, a title ribbon and a large counter. The walls, title, flash, blasts and counter start
 * inactive, so the boss is what stands there first. Ten equal blasts are gathered under one
 * binding, so the view can use them one by one from a list. The upper wall is the lower one with a
 * negative vertical scale, which turns its flames towards the middle.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { GreatFish } from '#rules/GreatFish';
import { BossEnd } from '#views/fishing/prizes/BossEnd';
import { showSample } from '#views/fishing/prizes/showSample';

/** The end of a great boss. Its whole worth is counted up. */
export default prefab(BossEnd, ({ Node, Rays, Spine, Text, Frame, Faces }) => (
  <Node>
    <Node bindNode="walls" active={false}>
      <Spine bindAll="edges" src="res/ani/fenghuang/walls" y={-375} scale={[1, 0.72]} />
      <Spine bindAll="edges" src="res/ani/fenghuang/walls" y={375} scale={[1, -0.72]} />
    </Node>
    {Array.from({ length: 10 }, () => (
      <Spine bindAll="booms" src="res/ani/blast" active={false} />
    ))}
    <Spine bind="boss" />
    <Spine bind="flash" src="res/ani/blast" scale={2.4} active={false} />
    <Node bindNode="title" active={false}>
      <Spine bind="titleFlames" src="res/ani/fenghuang/walls" y={6} scale={[0.17, 0.34]} />
      <Faces
        bind="ribbon"
        y={-8}
        ways={{ fire: <Frame look="ribbon_red" width={250} height={58} />, ice: <Frame look="ribbon_blue" width={250} height={58} /> }}
      />
      <Text bind="titleName" text="" size={24} outline={0x5a1404} width={206} height={36} y={-3} />
    </Node>
    <Node bindNode="counter" active={false}>
      <Rays width={620} opacity={170} />
      <Text bind="number" string="x0" font="res/font/fishdeadlabel" size={150} y={10} />
      <Text bind="fishName" text="" size={40} width={420} height={56} outline={0x5a1404} color={0xffee7b} y={-92} />
    </Node>
  </Node>
));

/**
 * Unlike the sample for the blows, this one hands in a multiple of 356 and a name, and no score.
 */
export const sample = (root: EngineNode) => showSample(root, { kind: GreatFish.FirePhoenix, times: 356, name: 'fish_6001' });
