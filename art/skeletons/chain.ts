import type { Limb } from './figure';
import { link } from './link';

type Root = Pick<Limb, 'on' | 'at' | 'angle' | 'mirrored' | 'scale'>;

interface Links {
  root: Root;
  /** The places where the links are joined, from 0 to the left. */
  joints: readonly number[];
  /** The angles between the links, in degrees. */
  curl: readonly number[];
  /** The depth of the first link. The thin end is behind the thick one, or in front of it with a negative `sink`. */
  depth: number;
  sink?: number;
  look: (link: number) => Pick<Limb, 'picture' | 'like'>;
}

/** The limbs `name0`, `name1`, …, each joined to the end of the one before. */
export const linked = (name: string, { root, joints, curl, depth, sink = 0.01, look }: Links): Record<string, Limb> =>
  Object.fromEntries(
    joints.map((from, i): [string, Limb] => {
      const joined = i === 0 ? root : { on: `${name}${i - 1}`, at: from - (joints[i - 1] ?? 0), angle: curl[i - 1] ?? 0 };
      return [`${name}${i}`, { ...joined, ...look(i), depth: depth - i * sink }];
    }),
  );

interface Chain extends Root {
  /** The drawing of the whole chain, stretched out to the left of (0,0). */
  drawing: string;
  /** The places where the links are joined, from 0 to the left, with half the thickness there. With 0, the end stays as it is drawn. */
  joints: readonly (readonly [x: number, half: number])[];
  ink: string;
  width: number;
  /** The angles between the links, in degrees. */
  curl: readonly number[];
  depth: number;
  /** The name of another chain whose pictures are used. */
  like?: string | undefined;
}

/** A tail or a tentacle that bends. */
export const chain = (name: string, { drawing, joints, ink, width, curl, depth, like, ...root }: Chain) =>
  linked(name, {
    root,
    joints: joints.map(([x]) => x),
    curl,
    depth,
    look: (i) => {
      if (like) return { like: `${like}${i}` };
      const [from, half] = joints[i] as readonly [number, number];
      return { picture: link(drawing, { from, to: joints[i + 1]?.[0] ?? -999, half, ink, width }) };
    },
  });
