import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { Win1GlodPigWheels } from '#views/fishing/games/Win1GlodPigWheels';

const symbols = [1, 2, 3, 4, 5, 6];

/** The reels of a caught golden pig. */
export default prefab(Win1GlodPigWheels, ({ Frame, Light, Node, Picture, Reel, Rich, Text, Window }) => (
  <Window theme="treasure" title="game_863" close={false} width={860} height={600}>
    <Light width={760} height={380} color={0xffc85a} y={50} opacity={130} />
    <Light bindNode="shine" width={820} height={440} color={0xfff0a0} y={50} active={false} />
    {[-236, 0, 236].map((x) => (
      <Node x={x} y={50}>
        <Frame look="prize" width={210} height={244} />
        <Reel
          bindAll="reels"
          width={186}
          height={212}
          step={190}
          things={symbols.map((symbol) => <Picture src={`res/img/goldpig/pig_${symbol}`} scale={1.05} />)}
        />
      </Node>
    ))}
    {[-236, 0, 236].map((x) => (
      <Text bindAll="scores" string="" font="res/font/jin25" size={38} x={x} y={-104} width={220} height={48} />
    ))}
    <Node bindNode="said" y={-196} active={false}>
      <Frame look="inset" width={720} height={84} />
      <Rich bind="tips" size={26} align="center" maxWidth={680} anchor={0.5} />
    </Node>
  </Window>
));

export const sample = (root: EngineNode) => root.getComponent(Win1GlodPigWheels)?.init({ PokeValue: 555, Cannon: 100 });
