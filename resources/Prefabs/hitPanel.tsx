/*
 * Builds the panel for a beaten boss's strikes: a picture, a number, a count and lights along the
 * edge. The lights are a prefab of their own, nested here and exported for other panels. They are
 * inactive at two levels, the nested prefab and each light in it, so both must be switched on
 * before a light shows.
 */
import type { Node as EngineNode } from '#engine/Node';
import { ParticleSystem } from '#engine/particles/ParticleSystem';
import { prefab } from '#prefab/kit/index';
import { part, picture } from '#prefab/Spec';
import { finales } from '#views/fishing/bosses/finaleSteps';
import { HitPanel } from '#views/fishing/bosses/HitPanel';
import { RunningLights } from '#views/fishing/bosses/RunningLights';

/**
 * Both lights use this one description, so a change here alters the two trails alike. Sparks
 * shrink to 4 and go from yellow to orange.
 */
const sparks = part(ParticleSystem, {
  frame: picture('res/ui/kit/glint'),
  settings: {
    rate: 36,
    life: [0.2, 0.5],
    startSize: [16, 26],
    endSize: 4,
    startColor: 0xffe890,
    endColor: 0xffa030,
    area: [5, 5],
    blend: 'add',
    free: true,
  },
});

/** Lights that run along the edge of a field. They start when the script knows the field's size. */
export const runningLights = prefab(RunningLights, ({ Node, Picture }) => (
  <Node>
    {[0, 1].map(() => (
      <Node bindNodes="lights" parts={[sparks]} active={false}>
        <Picture src="res/ui/kit/glint" scale={0.8} blend="add" />
      </Node>
    ))}
  </Node>
));

/** The panel that shows what a beaten boss's strikes have won. */
export default prefab(HitPanel, ({ Node, Picture, Text, Use }) => (
  <Node>
    <Picture bind="picture" />
    <Use prefab={runningLights} bind="lights" active={false} />
    <Text bind="number" string="0" font="res/font/fishdeadlabel" size={50} width={226} height={90} />
    <Text bind="count" string="" font="res/font/bh2" size={72} y={6} />
  </Node>
));

export const sample = (root: EngineNode) => {
  // The table may have no entry for this key, and then the sample shows nothing.
  const finale = finales[48];
  if (finale)
    root.getComponent(HitPanel)?.show(finale, { strikes: true, ends: false, isCounted: true, blow: 4, isLast: false, from: 0, to: 96_000 });
};
