/*
 * Lays out the furnace window and gives a sample run of it. The value panels and the hidden flasks
 * are made from the same five places, so entry i of `worths` and entry i of `flasks` stand at one
 * spot. The furnace is one large tap area that calls `fan`, the same method that the sample calls
 * by timer.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { breathes } from '#prefab/kit/moves';
import { sampleWin } from '#views/fishing/prizes/showSample';
import { WinSpAlchemyFurnace } from '#views/fishing/prizes/WinSpAlchemyFurnace';

/**
 * Centres of the five panels, 152 apart; a panel is 140 wide, so 12 stays free between two. The
 * flask pictures are numbered by position, so a sixth place would also ask for a flask_6.
 */
const places = [-304, -152, 0, 152, 304];

/** The furnace makes five elixirs. A tap makes its fire stronger. */
export default prefab(WinSpAlchemyFurnace, ({ Frame, Node, Picture, Rays, Spine, TapArea, Text, Window }) => (
  <Window theme="treasure" title="fish_500" close={false} width={860} height={610}>
    <Frame look="inset" y={206} width={410} height={66} />
    <Text text="tip_952" size={24} x={-110} y={206} width={150} height={34} />
    <Rays width={520} y={30} />
    <TapArea click="fan" y={40} width={420} height={260} parts={[breathes(0.03, 1.2)]}>
      <Spine bind="furnace" src="res/ani/newfishani/danyao" play="animation2" y={-168} />
      <Picture bindNode="hand" src="res/ani/hand/hand" x={130} y={-70} scale={0.8} parts={[breathes(0.16, 0.8)]} />
    </TapArea>
    <Spine bind="glow" src="res/ani/glow" y={10} scale={1.1} active={false} />
    {/* After the furnace, whose steam would cover it. */}
    <Text bind="total" string="0" font="res/font/jin25" size={42} x={80} y={206} width={214} height={50} />
    {places.map((x) => (
      <Node x={x} y={-190}>
        <Frame look="inset" width={140} height={150} />
        <Text bindAll="worths" string="" font="res/font/jin25" size={28} y={-52} width={116} height={34} />
      </Node>
    ))}
    {places.map((x, i) => (
      <Picture bindNodes="flasks" src={`res/img/prizes/flask_${i + 1}`} x={x} y={-172} active={false} />
    ))}
    <Text bind="gain" string="" font="res/font/jin25" size={52} y={130} active={false} />
  </Window>
));

export const sample = (root: EngineNode) => {
  const window = root.getComponent(WinSpAlchemyFurnace);
  window?.init(...sampleWin({ score: 105_000_000, params: [14_000_000, 24_000_000, 25_000_000, 18_000_000, 24_000_000] }));
  // The calls come 1.2 seconds apart. The optional chain has already checked the constant
  // `window`, so the callback can use it without a second check.
  for (const after of [0.4, 1.6, 2.8, 4, 5.2]) window?.scheduleOnce(() => window.fan(), after);
};
