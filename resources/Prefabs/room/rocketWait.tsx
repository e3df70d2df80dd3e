/*
 * Gives the class GameWait another look than the rain of fire does: a picture with two lines of
 * text and a smaller number. The label must stay bound as seconds, the name that both signs share.
 */
import { prefab } from '#prefab/kit/index';
import { breathes } from '#prefab/kit/moves';
import { GameWait } from '#views/fishing/games/GameWait';

/**
 * Both lines of text use it, but not the number.
 */
const outline = 0xb64d00;

/** The sign over the seat of a player whose rocket is ready. */
export default prefab(GameWait, ({ Node, Picture, Text }) => (
  <Node scale={0.8}>
    <Picture src="res/img/rocket/rocket_font_2" />
    <Text text="art_102" size={38} outline={outline} x={33} y={-31} width={230} height={50} />
    <Text text="tip_240" size={24} outline={outline} align="right" x={88} y={16} width={150} height={34} />
    <Node x={122} y={18} parts={[breathes()]}>
      <Text bind="seconds" string="" font="res/font/huojianpaoa" size={44} />
    </Node>
  </Node>
));

/**
 * The callback is empty, so this count of 12 leads to no game.
 */
export const sample = (root: { getComponent(type: typeof GameWait): GameWait | null }) => root.getComponent(GameWait)?.count(12, () => {});
