/*
 * Builds four rings from `rings`, outermost first, and takes the number of fields in each from
 * `fieldsOf`. Labels are spread evenly: with 8 fields, field 1 stands at -45 degrees and field 2
 * at -90. They are children of the ring's picture and so turn with it, while the ring's light is a
 * sibling that turns by itself. The sparks start a quarter turn apart and run in alternating
 * directions, slower towards the middle: -1.6, 1.35, -1.1 and 0.85.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { moves, sway, turns } from '#prefab/kit/moves';
import { ModuleTurnTableAni } from '#views/fishing/prizes/ModuleTurnTableAni';
import { fieldsOf } from '#views/fishing/prizes/rings';
import { showSample } from '#views/fishing/prizes/showSample';

/** For each ring, the distance of its numbers from the middle, and their size. */
const rings = [
  [163, 42],
  [117, 37],
  [78, 33],
  [39, 27],
] as const;

/** The roulette table that players get for catching a wheel fish. */
export default prefab(ModuleTurnTableAni, ({ Node, Picture, Spine, Text }) => (
  <Node>
    <Node bindNode="table">
      <Picture bindNode="tiger" src="res/img/turnTable/tiger" x={-118} y={218} angle={26} scale={1.2} />
      <Picture src="res/img/turnTable/img_floor" />
      {rings.map(([radius, size], ring) => (
        <Node>
          <Picture bindNodes="ringArr" src={`res/img/turnTable/ring_${ring + 1}`}>
            {Array.from({ length: fieldsOf[ring] ?? 0 }, (_, field) => (
              <Node angle={(-field * 360) / (fieldsOf[ring] ?? 1)}>
                <Text bindAll="labels" string="" size={size} y={radius} outline={0x2a0e04} outlineWidth={4} />
              </Node>
            ))}
            <Spine bindAll="selectArr" src="res/img/turnTable/xuanzhong" active={false} />
          </Picture>
          <Picture bindNodes="light" src={`res/img/turnTable/light_${ring + 1}`} blend="add" active={false} parts={[turns(-0.8)]} />
        </Node>
      ))}
      <Node bindNode="sparks" active={false}>
        {rings.map(([radius], ring) => (
          <Node angle={ring * 90} parts={[turns((ring % 2 ? 1 : -1) * (1.6 - ring * 0.25))]}>
            <Picture src="res/img/turnTable/spark" y={radius + 22} blend="add" parts={[moves({ scaleX: sway(0.7, 1.2, 0.4) })]} />
          </Node>
        ))}
      </Node>
      <Picture src="res/img/turnTable/img_top" y={8} />
      <Node y={-246}>
        <Picture src="res/img/turnTable/zph3" />
        <Text bind="total" string="0" font="res/font/jin25" size={60} y={4} width={370} height={70} />
      </Node>
      <Text bind="factor" string="" font="res/font/fishdeadlabel" size={74} active={false} />
    </Node>
    <Spine bind="burst" src="res/img/turnTable/zphbao" scale={1.4} active={false} />
  </Node>
));

/**
 * The order of `params` matters. Four single values come first, then a group of five sums, then
 * three groups of 1, 2, 3, 5. Each of the first four occurs again in the group of the same rank:
 * 1,250,000 is the fourth sum, and 2, 3 and 5 are found in the later groups.
 */
export const sample = (root: EngineNode) =>
  showSample(root, {
    score: 12_000,
    params: [1_250_000, 2, 3, 5, 100_000, 250_000, 800_000, 1_250_000, 2_000_000, 1, 2, 3, 5, 1, 2, 3, 5, 1, 2, 3, 5],
  });
