/*
 * Draws a bonus game with a prize wheel on the left, and a well of figures, six lamps and the
 * start button on the right. The view fills the empty texts and picks the wealth or dragon face,
 * so one layout serves both wheels. The module also supplies a sample that opens the wealth wheel,
 * and canned server answers whose list lengths match the slots and lamps drawn here.
 */
import type { Node as EngineNode } from '#engine/Node';
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { breathes } from '#prefab/kit/moves';
import { ItemId } from '#rules/ItemId';
import { fortunes, Win1CaiShenWheels } from '#views/fishing/dragonGirl/Win1CaiShenWheels';
import { sampleWin } from '#views/fishing/prizes/showSample';

/**
 * Only the number of entries matters, since the map over them ignores the values. It must agree
 * with the eight rates that each wheel gets in the answers below.
 */
const slots = Array.from({ length: 8 }, (_, i) => i + 1);
/**
 * The indexes run from 0 because the grid position of each lamp is worked out from them. There is
 * one lamp for each of the six additions in a configuration.
 */
const lamps = [0, 1, 2, 3, 4, 5];
/**
 * The centre of the wheel, shared with the glow and the rays behind it. The highlight over the
 * winning slot is placed 128 above this point, so moving the wheel here moves them all together.
 */
const wheel = { x: -190, y: -26 };
/**
 * The middle of the right-hand column. Everything in that column is placed relative to it.
 */
const side = 216;

/** The wheel of the god of wealth, with lamps that raise the bet, or the dragon's wheel, with lamps that raise the multiple. */
export default prefab(Win1CaiShenWheels, ({ Button, Faces, Frame, Light, Node, Picture, Rays, Spine, Text, Wheel, Window }) => {
  // A number ends at its x and a caption starts at its own. With side at 216, a caption covers 46
  // to 206 and a number 206 to 386, so the two meet without overlapping. Widening either one makes
  // long texts collide.
  const number = { size: 30, outline: 0x3a1a08, color: 0xffe37a, align: 'right', height: 40 } as const;
  const caption = { size: 24, align: 'left', height: 34 } as const;
  // Order matters among these siblings: the glow and rays come before the wheel and lie behind it,
  // while the highlight comes after and lies on top. Both effects start inactive.
  return (
    <Node width={860} height={628}>
      <Node bindNode="whole" width={860} height={628}>
        <Window theme="festival" title="" close={false} width={860}>
          <Light width={620} height={560} color={0xffc85a} {...wheel} opacity={120} />
          <Node bindNode="aniZhuan" {...wheel} active={false}>
            <Light width={760} height={760} color={0xffd040} />
            <Rays width={860} />
          </Node>
          <Wheel
            bind="zp"
            {...wheel}
            scale={0.94}
            colors={[0xe8382a, 0xffe08a]}
            prizes={slots.map(() => <Text string="" size={30} outline={0x3a1a08} width={88} height={40} y={28} />)}
          />
          <Picture
            bindNode="aniZhong"
            src="res/ui/page/light"
            blend="add"
            color={0xffb040}
            opacity={110}
            x={wheel.x}
            y={wheel.y + 128}
            width={190}
            height={220}
            active={false}
            parts={[breathes(0.12, 0.5)]}
          />
          <Faces
            bind="hero"
            ways={{
              wealth: <Spine src="res/ani/heroes/wealth" play="idle" scale={0.5} x={-376} y={-292} />,
              dragon: <Spine src="res/ani/heroes/dragonking" play="idle" scale={0.5} x={-376} y={-292} />,
            }}
          />
          <Frame look="well" x={side} y={164} width={370} height={142} />
          <Text text="game_122" {...caption} x={side - 170} y={208} width={160} />
          <Text bind="txt_cannon" string="" {...number} x={side + 170} y={208} width={180} />
          <Text text="game_1190" {...caption} x={side - 170} y={164} width={160} />
          <Text bind="txt_times" string="" {...number} x={side + 170} y={164} width={180} />
          <Text text="game_1191" {...caption} x={side - 170} y={120} width={160} />
          <Text bind="txt_score" string="" {...number} x={side + 170} y={120} width={180} />
          <Text text="game_1192" size={24} outline={dark} width={360} height={34} x={side} y={66} />
          {lamps.map((i) => {
            // Three lamps fill a row. Lamp 4, for example, has column 4 % 3 - 1 = 0 and row 1,
            // which puts it at x 216 and y 6 - 86 = -80. The prize frame covers the card at the
            // same size and stays hidden until the view lights it.
            const lamp = { width: 116, height: 76 } as const;
            return (
              <Node x={side + ((i % 3) - 1) * 126} y={6 - Math.floor(i / 3) * 86}>
                <Frame look="card" {...lamp} />
                <Frame bindNodes="specialLights" look="prize" {...lamp} active={false} />
                <Text bindAll="additions" string="" size={28} outline={dark} fade={0xffe27a} width={104} height={40} />
              </Node>
            );
          })}
          <Button bind="startBtn" click="onBtnClick" text="lucky_spin" width={250} height={76} size={34} x={side} y={-204} />
        </Window>
      </Node>
    </Node>
  );
});

export const sample = (root: EngineNode) => {
  // The window shows the win of a player at the table, so this example needs one.
  sampleWin({});
  root.getComponent(Win1CaiShenWheels)?.init(fortunes.wealth, 1000);
};

/**
 * Wraps plain numbers in the nested shape of the server's configuration, so rates(60, 150) gives a
 * DrakanCfg list with Rate 60 and Rate 150.
 */
const rates = (...all: number[]) => ({ DrakanCfg: all.map((Rate) => ({ Rate })) });

export const answers: Answers = {
  DrakanConfig: () => ({
    Mammon: rates(60, 150, 80, 200, 100, 250, 120, 300),
    MammonAddition: [100, 200, 300, 500, 800, 1000],
    Dragon: rates(60, 150, 80, 200, 100, 250, 120, 300),
    DragonAddition: [10, 20, 30, 50, 80, 100],
  }),
  TurnTableResq: () => ({ ChairID: 0, TurntableID: 4, Additon: 3, Award: { Info: [{ ID: ItemId.Gold, Counts: 300_000 }] } }),
};
