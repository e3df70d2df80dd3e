/*
 * Shows an egg with its remaining time on the left, and the hourglass with its effect and the
 * number owned on the right, above one button. The layout leaves lastTime and itemCount without
 * values, and the view gets an end time and a callback through init.
 */
import type { Node } from '#engine/Node';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { ItemId } from '#rules/ItemId';
import { Win2DragonEgghatchSpeedup } from '#views/fishing/dragonKing/Win2DragonEgghatchSpeedup';

/**
 * For left-aligned texts x is the left edge, so a label and its value can be set end to end. The
 * label at 54 with width 110 ends at 164, and itemCount starts at 168. A wider label needs the
 * value moved as well.
 */
const words = { size: 25, align: 'left', outline: dark, height: 34 } as const;

/** Uses an hourglass to make an egg hatch sooner. */
export default prefab(Win2DragonEgghatchSpeedup, ({ Button, Frame, HeroPlace, Picture, Text, TimeLeft, Window }) => (
  <Window theme="treasure" title="game_677" width={620} height={440}>
    <Frame look="panel" width={560} height={270} y={8} />
    <HeroPlace x={-160} y={-72} width={190} height={190} color={0xffc85a} rays />
    <Picture src="res/img/dragonking/egg_2" x={-160} y={20} />
    <TimeLeft bind="lastTime" shape="minutes" width={140} x={-160} y={-92} />
    <Picture src={`res/img/item/item_${ItemId.TimeHourglass}`} scale={0.9} x={0} y={62} />
    <Text text="game_678" {...words} width={200} x={54} y={80} />
    <Text text="game_679" {...words} width={110} x={54} y={44} />
    <Text bind="itemCount" string="" {...words} color={0xffe37a} width={90} x={168} y={44} />
    <Text text="game_681" {...words} width={150} x={-50} y={-26} />
    <Text text="game_682" {...words} color={0xffe37a} width={130} x={106} y={-26} />
    <Button text="game_660" width={220} height={64} y={-162} click="hatchClick" />
  </Window>
));

/**
 * The time is counted from the server's clock and not fixed, so it lies ahead whenever the sample
 * is shown.
 */
export const sample = (root: Node) => root.getComponent(Win2DragonEgghatchSpeedup)?.init(GlobalTimer.getServerTimeM() + 512, () => {});
