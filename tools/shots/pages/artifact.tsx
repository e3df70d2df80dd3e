import { Picture, Row, Spine, Text } from '../../../src/prefab/kit/basics';
import { RedPoint } from '../../../src/prefab/kit/display';
import { Frame } from '../../../src/prefab/kit/frames';
import { HeroPlace, Ribbon } from '../../../src/prefab/kit/pages';
import { type Base, node } from '../../../src/prefab/tag';

export const dark = 0x08291f;

/** The three artifacts: what each raises, how it is called, and its skeleton with the beginning of its animations' names. */
export const artifacts = [
  { title: 'game_1625', name: 'game_1629', src: 'res/ani/artifact/bowl', prefix: 'B', light: 0xffc93c },
  { title: 'game_1626', name: 'game_1628', src: 'res/ani/artifact/gourd', prefix: 'A', light: 0xff9a5a },
  { title: 'game_1627', name: 'game_1630', src: 'res/ani/artifact/purse', prefix: 'C', light: 0xd48aff },
] as const;

export interface ArtifactProps extends Base {
  kind: 1 | 2 | 3;
  /** 0 for one that isn't awake yet. */
  level: number;
  /** The one in front greets the player. */
  front?: boolean;
  /** Its next level can be had. */
  ready?: boolean;
}

/** An artifact over its name and level; it stands at (0,0). */
export const Artifact = ({ kind, level, front = false, ready = false, ...base }: ArtifactProps) => {
  const { title, name, src, prefix, light } = artifacts[(kind - 1) as 0 | 1 | 2];
  const asleep = level === 0;
  return node(
    base,
    [],
    [
      <HeroPlace color={light} width={300} height={270} />,
      <Spine
        src={src}
        play={`${prefix}${front && !asleep ? 2 : 1}`}
        then={`${prefix}1`}
        loop={!front}
        scale={0.84}
        color={asleep ? 0x76869a : 0xffffff}
      />,
      asleep && <Picture src="res/ui/page/lock" scale={1.7} y={104} />,
      <Ribbon text={name} look={asleep ? 'grey' : 'red'} width={290} height={64} size={32} y={-38} />,
      <Frame look="well" width={326} height={50} y={-97} />,
      <Row gap={12} height={44} fit y={-96}>
        <Text text={title} size={30} outline={dark} />
        <Text string={`Lv.${level}`} size={31} outline={dark} fade={asleep ? 0xb0b8c0 : 0xffd23e} />
      </Row>,
      ready && <RedPoint x={136} y={-14} />,
    ],
  );
};
