/*
 * Shows a plate with two lines of text and, beside them, a beating number. The label for the
 * number starts empty and is the only thing bound here, so the rest of the sign stays fixed.
 */
import { prefab } from '#prefab/kit/index';
import { breathes } from '#prefab/kit/moves';
import { GameWait } from '#views/fishing/games/GameWait';

/**
 * Shared by the two lines of text; the number has no outline.
 */
const outline = 0x8a2a04;

/** The sign over the seat of a player who has won a rain of fire. */
export default prefab(GameWait, ({ Node, Picture, Text }) => (
  <Node scale={0.76}>
    <Picture src="res/ui/room/item_bar" sliced={[30, 30, 30, 30]} width={360} height={120} />
    <Text text="ui_fire_rain" size={38} outline={outline} fade={0xffb02e} x={-38} y={24} width={250} height={50} />
    <Text text="ui_fire_rain_where" size={24} outline={outline} x={-38} y={-24} width={262} height={34} />
    <Node x={126} parts={[breathes()]}>
      <Text bind="seconds" string="" font="res/font/huojianpaoa" size={56} />
    </Node>
  </Node>
));

/**
 * Starts a count of 12 with an empty callback, as nothing has to follow it here.
 */
export const sample = (root: { getComponent(type: typeof GameWait): GameWait | null }) => root.getComponent(GameWait)?.count(12, () => {});
