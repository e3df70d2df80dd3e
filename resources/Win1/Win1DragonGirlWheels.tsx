/*
 * Stacks three wheels of eight fields at one spot, with only the first one active. Beside them
 * stands a column with three figures, five rows of lamps and the start button. Two fields of the
 * first wheel show a fish in place of a multiple, and titles with the same two fish wait inactive
 * above the wheel. For trying the window out, `sample` starts the view and presses the button
 * twice, while `answers` holds made-up replies to its requests.
 */
import type { Node as EngineNode } from '#engine/Node';
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { breathes } from '#prefab/kit/moves';
import { GreatFish } from '#rules/GreatFish';
import { ItemId } from '#rules/ItemId';
import { Win1DragonGirlWheels } from '#views/fishing/dragonGirl/Win1DragonGirlWheels';

/**
 * The fields count from 1 to 8, as the keys of `gates` do. Counting from 0 would put the fish on
 * the wrong fields.
 */
const slots = Array.from({ length: 8 }, (_, i) => i + 1);
/** The fields of the first wheel that lead to another wheel, each with the fish that the other wheel belongs to. */
const gates: Readonly<Record<number, number>> = { 3: GreatFish.TempleTurtle, 7: GreatFish.GiantOctopus };
const fish = (kind: number) => `res/img/newPlayerJumpFishery/fishIcon/${kind}`;

/**
 * The middle of the wheels. The light, the rays, the titles, the glow and the burst are all placed
 * from it, so a change here moves the whole left half together.
 */
const wheel = { x: -184, y: -26 };
const size = 0.94;
/** The colours of the wheels: the dragon girl's, the octopus's and the temple turtle's. */
const colours = [
  [0xff7ab0, 0xfff0c8],
  [0xff6a4a, 0xffe08a],
  [0x2fc48a, 0xfff0a0],
];
/**
 * One row for each text, 44 apart, from y = 56 down to 56 - 4 * 44 = -120. Each row also holds an
 * inactive frame of the same size, which lights the row up once it is active.
 */
const lamps = ['game_45', 'game_1187', 'game_52', 'game_1188', 'game_1189'] as const;
/**
 * The middle of the right-hand column. Captions start at 222 - 160 = 62 and run to the right,
 * while the figures end at 222 + 160 = 382, so both stay inside the frame, which reaches from 47
 * to 397.
 */
const side = 222;

/** The wheels that a player gets for catching the dragon girl. */
export default prefab(Win1DragonGirlWheels, ({ Button, Frame, Light, Node, Picture, Rays, Spine, Text, Wheel, Window }) => {
  // Called once for each field without a fish: 3 * 8 - 2 = 22 times. The texts start empty.
  const multiple = () => <Text string="" size={30} outline={0x3a1a08} width={88} height={40} y={28} />;
  const gate = (kind: number) => <Picture src={fish(kind)} scale={0.84} y={18} />;
  const number = { size: 30, outline: 0x3a1a08, color: 0xffe37a, align: 'right', height: 40 } as const;
  const caption = { size: 24, align: 'left', height: 34 } as const;
  return (
    <Window theme="treasure" title="game_1177" close={false} width={860}>
      <Light width={620} height={560} color={0xffc85a} {...wheel} opacity={120} />
      <Node bindNode="aniZhuan" {...wheel} active={false}>
        <Light width={760} height={760} color={0xffd040} />
        <Rays width={860} />
      </Node>
      {colours.map((pair, i) => (
        <Wheel
          bindAll="zp"
          {...wheel}
          scale={size}
          colors={pair}
          prizes={slots.map((slot) => (i === 0 && gates[slot] ? gate(gates[slot]) : multiple()))}
          active={i === 0}
        />
      ))}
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
      {[GreatFish.GiantOctopus, GreatFish.TempleTurtle].map((kind) => (
        <Node bindNodes="titles" x={wheel.x - 162} y={wheel.y + 194} active={false}>
          <Picture src={fish(kind)} scale={1.1} />
        </Node>
      ))}
      <Frame look="well" x={side} y={156} width={350} height={142} />
      <Text text="game_122" {...caption} x={side - 160} y={200} width={150} />
      <Text bind="txt_cannon" string="" {...number} x={side + 160} y={200} width={170} />
      <Text text="game_1190" {...caption} x={side - 160} y={156} width={150} />
      <Text bind="txt_times" string="" {...number} x={side + 160} y={156} width={170} />
      <Text text="game_1191" {...caption} x={side - 160} y={112} width={150} />
      <Text bind="txt_score" string="" {...number} x={side + 160} y={112} width={170} />
      {lamps.map((text, i) => (
        <Node x={side} y={56 - i * 44}>
          <Frame look="row" width={350} height={42} />
          <Frame bindNodes="specialLights" look="own" width={350} height={42} active={false} />
          <Text text={text} size={23} width={320} height={32} />
        </Node>
      ))}
      <Button bind="startBtn" click="onBtnClick" text="lucky_spin" width={250} height={76} size={34} x={side} y={-218} />
      <Spine bind="aniBao" src="res/img/turnTable/zphbao" {...wheel} active={false} />
    </Window>
  );
});

export const sample = (root: EngineNode) => {
  const window = root.getComponent(Win1DragonGirlWheels);
  window?.init(91, 1000);
  // Does what the player's taps on the start button do, since the button calls the same method:
  // once after 1.2 seconds and again after 11.
  for (const at of [1.2, 11]) window?.scheduleOnce(() => window.onBtnClick(), at);
};

/**
 * Wraps plain numbers in the shape of the reply: `rates(100, 250)` gives `{ DrakanCfg: [{ Rate:
 * 100 }, { Rate: 250 }] }`.
 */
const rates = (...all: number[]) => ({ DrakanCfg: all.map((Rate) => ({ Rate })) });

export const answers: Answers = {
  // The zeros in `Drakan1` are its third and seventh rates, the same fields that `gates` gives to
  // a fish on the first wheel. Move them together.
  DrakanConfig: () => ({
    Drakan1: rates(100, 250, 0, 150, 600, 200, 0, 400),
    Drakan2: rates(100, 300, 150, 500, 120, 250, 180, 400),
    Drakan3: rates(120, 250, 180, 400, 100, 300, 150, 500),
  }),
  // The sum fits the sample: the eighth rate of `Drakan1` is 400, and 400 times the 1000 passed to
  // `init` makes 400_000.
  DrakanResqWheel: () => ({ TurntableID: 8, EventID: 1, Times: 2640, Award: { Info: [{ ID: ItemId.Gold, Counts: 400_000 }] } }),
  DrakanSuperReq: () => ({ TurntableID: 4, EventID: 3, Award: { Info: [{ ID: ItemId.Gold, Counts: 1_000_000 }] } }),
};
