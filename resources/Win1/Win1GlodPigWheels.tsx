/*
 * Lays out a slot machine with three reels, a score under each reel, two rows of blinking lamps
 * and a rolling total on the tray. Each reel adds one entry to the lists reels, hits and scores,
 * so the same index in all three belongs to the same reel. The lamps run in groups of three: with
 * late at 0 a lamp is lit at steps 0 and 3, with 1/3 at step 2, with 2/3 at step 1. Step 3 repeats
 * step 0, so the loop of 0.9 seconds closes without a jump.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { moves } from '#prefab/kit/moves';
import { Win1GlodPigWheels } from '#views/fishing/games/Win1GlodPigWheels';

/**
 * Each number completes a picture path, so 3 loads res/img/goldpig/pig_3. A new number needs a
 * picture of that name.
 */
const symbols = [1, 2, 3, 4, 5, 6];
/**
 * The centres of the reels, from left to right. They are 228 apart and a reel is 184 wide, which
 * leaves 44 between neighbours.
 */
const reels = [-228, 0, 228];
/**
 * The height of the machine's centre. Light, rays, picture, lamps and reels all start from it, so
 * they move together; the lamps end up at 215 and -75.
 */
const machine = 70;
/** The lamps along the upper and the lower edge of the machine. */
const lamps = [145, -145].flatMap((y) => Array.from({ length: 12 }, (_, i) => ({ x: (i - 5.5) * 55, y: machine + y, late: (i % 3) / 3 })));

/** The reels that a player gets for catching a golden pig. */
export default prefab(Win1GlodPigWheels, ({ Frame, Light, Node, Picture, Rays, Reel, Rich, Rolling, Text, Window }) => (
  <Window theme="treasure" title="game_863" close={false} width={860} height={640}>
    <Light width={820} height={460} color={0xffc85a} y={machine} opacity={130} />
    <Node bindNode="shine" y={machine} active={false}>
      <Rays width={900} />
    </Node>
    <Picture src="res/img/goldpig/machine" y={machine} />
    {lamps.map(({ x, y, late }) => (
      <Picture src="res/ui/wheel/lamp_off" x={x} y={y} scale={1.05}>
        <Picture
          src="res/ui/wheel/lamp_on"
          parts={[
            moves({
              opacity: [0, 1, 2, 3].map((step) => [step * 0.3, (step + late * 3) % 3 < 1 ? 255 : 0, 'step']),
            }),
          ]}
        />
      </Picture>
    ))}
    {reels.map((x) => (
      <Node x={x} y={machine}>
        <Reel
          bindAll="reels"
          width={184}
          height={204}
          step={190}
          things={symbols.map((symbol) => <Picture src={`res/img/goldpig/pig_${symbol}`} scale={1.12} />)}
        />
        <Picture src="res/img/goldpig/glass" />
        <Picture bindNodes="hits" src="res/ui/page/light" blend="add" color={0xffb040} width={230} height={250} active={false} />
        <Text bindAll="scores" string="" font="res/font/jin25" size={38} y={-80} width={190} height={48} />
      </Node>
    ))}
    <Picture src="res/img/goldpig/tray" y={-196} />
    <Text bindNode="caption" text="game_1191" size={26} color={0xffe37a} outline={0x4a2205} y={-124} width={400} height={36} />
    <Rolling bind="total" font="res/font/jin25" size={58} y={-194} width={400} height={66} />
    <Picture src="res/img/goldpig/pig" x={-350} y={-186} scale={0.84} />
    <Picture src="res/img/goldpig/chest" x={342} y={-182} scale={0.8} />
    <Node bindNode="said" x={4} y={-118} active={false}>
      <Frame look="tip" width={510} height={72} />
      <Rich bind="tips" size={24} align="center" maxWidth={480} anchor={0.5} />
    </Node>
  </Window>
));

/**
 * Fills the window with made-up winnings, and does nothing if the root lacks the component.
 */
export const sample = (root: EngineNode) => root.getComponent(Win1GlodPigWheels)?.init({ PokeValue: 555, Cannon: 100, GameScore: 48_000 });
