import { prefab } from '#prefab/kit/index';
import { artifacts } from '#views/artifacts/artifacts';
import { Win1ArtifactItem } from '#views/artifacts/Win1ArtifactItem';

/** As in the treasure theme. Artifacts are also shown outside of windows, where no theme replaces the usual colour. */
const dark = 0x08291f;

/** An artifact that stands at (0,0), with its name and level below. The first kind is 1. */
export const artifact = (kind: number) => {
  const { title, name, src, prefix, light } = artifacts[kind - 1] ?? artifacts[0];
  const ribbon = { text: name, width: 290, height: 64, size: 32, y: -38 } as const;
  return prefab(
    Win1ArtifactItem,
    ({ Node, HeroPlace, Spine, Picture, Faces, Ribbon, Frame, Row, Text, RedPoint }) => (
      <Node>
        <HeroPlace color={light} width={300} height={270} />
        <Spine bind="baseSp" src={src} play={`${prefix}1`} scale={0.84} />
        <Picture bindNode="node_lock" src="res/ui/page/lock" scale={1.7} y={104} />
        <Faces bind="name" ways={{ awake: <Ribbon {...ribbon} />, asleep: <Ribbon look="grey" {...ribbon} /> }} />
        <Frame look="well" width={326} height={50} y={-97} />
        <Row gap={12} height={44} fit y={-96}>
          <Text text={title} size={30} outline={dark} />
          <Text bind="txt_lv" string="" size={31} outline={dark} fade={0xffd23e} />
        </Row>
        <RedPoint bindNode="node_warn" x={136} y={-14} />
      </Node>
    ),
    { kind },
  );
};

export default artifact(1);
