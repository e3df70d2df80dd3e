/*
 * Draws a tapping game: the puffer swells in a porthole in the middle, between a gauge of lamps on
 * the left and a clock on the right, with the gold won on a tray below. Taps on the porthole go to
 * doClick and the reward button to doClickReward. The gauge has ten lamps in five colours, two of
 * each: lamp 0 is at y -62 in colour 0, and lamp 9 at -62 + 157.5 = 95.5 in colour 4. Each lit
 * picture lies hidden over an unlit one.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { breathes } from '#prefab/kit/moves';
import { Win1Citun } from '#views/fishing/games/Win1Citun';

/**
 * The height leaves room for a second line, since translated captions may wrap in the narrow side
 * columns.
 */
const caption = { size: 24, width: 178, height: 64, wrap: true } as const;
/**
 * Distance of both side columns from the middle. The gauge uses the negative value and the clock
 * the positive one, which keeps them symmetrical.
 */
const side = 306;
/**
 * The height at which the porthole, its glow, the tap area, the gloss, the rules and the failure
 * banner are all centred. The puffer is drawn after the porthole and before the gloss, so it seems
 * to sit behind glass; keep that order.
 */
const porthole = 80;
/** The lamps of the gauge, from the bottom up. Each blow lights one more. */
const lamps = Array.from({ length: 10 }, (_, i) => ({ y: -62 + i * 17.5, colour: Math.floor(i / 2) }));

/** The crazy puffer's game. */
export default prefab(Win1Citun, ({ Banner, Button, Frame, Light, Node, Picture, Rays, TapArea, Text, Window }) => (
  <Window theme="treasure" title="fish_26" close={false} help="CfgConfig1040" width={860} height={640}>
    <Light width={680} height={560} color={0xffc85a} y={porthole} opacity={140} />
    <Picture src="res/img/puffer/porthole" y={porthole} scale={0.88} />
    <Node y={porthole}>
      <Rays width={330} opacity={110} />
      <Light bindNode="danger" width={420} height={420} color={0xff2a1a} opacity={0} />
    </Node>
    {[-side, side].map((x) => (
      <Frame look="well" x={x} y={66} width={196} height={330} />
    ))}
    <Text text="game_410" {...caption} x={-side} y={190} />
    <Text bind="chance" string="5%" size={46} color={0xffe37a} outline={0x4a0a0a} x={-side} y={134} width={180} height={54} />
    {lamps.map(({ y, colour }) => (
      <Node x={-side} y={y}>
        <Picture src="res/img/puffer/lamp_off" />
        <Picture bindNodes="lamps" src={`res/img/puffer/lamp_${colour}`} active={false} />
      </Node>
    ))}
    <Text text="common_11" {...caption} x={side} y={190} />
    <Picture src="res/img/puffer/watch" x={side} y={88} scale={1.05} />
    <Text bind="time" string="60" font="res/font/jin25" size={58} x={side} y={-30} width={180} height={64} />
    <TapArea click="doClick" y={porthole} width={380} height={360}>
      <Picture bind="hetunNode" src="res/img/puffer/puffer_0" />
      <Picture bindNode="clickSp" src="res/ui/hit/hit_2" active={false} />
    </TapArea>
    <Picture src="res/img/puffer/gloss" y={porthole} scale={0.88} />
    <Node bindNode="aniHand">
      <Picture src="res/ani/hand/hand" x={118} y={12} scale={0.8} parts={[breathes(0.16, 0.8)]} />
      <Frame look="tip" y={-84} width={430} height={50} />
      <Text text="game_409" size={25} color={0xffe37a} y={-83} width={400} height={36} />
    </Node>
    <Picture src="res/img/goldpig/tray" y={-158} scale={0.94} />
    <Picture bind="money" src="res/img/item/item_0" scale={0.7} x={-176} y={-156} />
    <Text bind="goldText" string="0" font="res/font/jin25" size={56} x={26} y={-157} width={330} height={64} />

    <Node bindNode="failed" y={porthole} active={false}>
      <Banner text="prizes_burst" width={620} size={38} />
    </Node>
    <Node bindNode="rules" y={porthole}>
      <Frame look="tip" width={580} height={250} />
      <Text text="CfgConfig1040" size={25} lineHeight={32} align="left" wrap width={530} height={220} x={-265} />
    </Node>
    <Button bind="btn_reward" click="doClickReward" text="art_13" y={-246} width={250} />
  </Window>
));

export const sample = (root: EngineNode) => root.getComponent(Win1Citun)?.init({ GameScore: 24_000 });
