import { prefab } from '#prefab/kit/index';
import { popsUp, turns } from '#prefab/kit/moves';
import { Win3ArtifactActive } from '#views/artifacts/Win3ArtifactActive';
import { artifact } from '../Prefabs/artifact';

/** As in the treasure theme, which only windows and pages have. */
const dark = 0x08291f;

/** Shows that an artifact has been activated or has reached a new level. */
export default prefab(Win3ArtifactActive, ({ Node, Shade, Picture, Text, Use, Glint, TapArea }) => (
  <Node>
    <Shade />
    <Picture src="res/ui/award/halo" blend="add" y={30} scale={1.7} parts={[turns(18)]} />
    <Text bind="title" text="" size={52} outline={0x6b0d10} fade={0xffd23e} width={620} height={76} y={306} parts={[popsUp(0.1)]} />
    <Node y={-130} parts={[popsUp(0.25)]}>
      {[1, 2, 3].map((kind) => (
        <Use bindAll="views" prefab={artifact(kind)} scale={1.14} />
      ))}
    </Node>
    <Glint scale={1.3} x={-210} y={150} />
    <Glint scale={1.2} x={220} y={60} after={0.9} />
    <Text bind="value" string="" size={40} outline={dark} fade={0x9aff7a} width={400} height={52} y={-294} />
    <Text text="game_1550" size={24} color={0xbfdcff} outline={dark} width={700} height={32} y={-338} />
    <TapArea width={1600} height={750} click="close" />
  </Node>
));
