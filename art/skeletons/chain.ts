import type { Limb } from './figure';
import { link } from './link';

type Root = Pick<Limb, 'on' | 'at' | 'angle' | 'mirrored' | 'scale'>;

interface Links {
  root: Root;
  /** Where the links are joined, from 0 to the left. */
  joints: readonly number[];
  /** Degrees from each link to the next. */
  curl: readonly number[];
  /** Of the first link; the thin end lies below the thick one, or above it with a negative `sink`. */
  depth: number;
  sink?: number;
  look: (link: number) => Pick<Limb, 'picture' | 'like'>;
}

/** Limbs `name0`, `name1`, … each joined to the end of the one before. */
export const linked = (name: string, { root, joints, curl, depth, sink = 0.01, look }: Links): Record<string, Limb> =>
  Object.fromEntries(
    joints.map((from, i): [string, Limb] => {
      const joined = i === 0 ? root : { on: `${name}${i - 1}`, at: from - (joints[i - 1] ?? 0), angle: curl[i - 1] ?? 0 };
      return [`${name}${i}`, { ...joined, ...look(i), depth: depth - i * sink }];
    }),
  );

interface Chain extends Root {
  /** Stretched out to the left of (0,0). */
  drawing: string;
  /** Where its links are joined, from 0 to the left, with half its thickness there; 0 leaves the end as it is drawn. */
  joints: readonly (readonly [x: number, half: number])[];
  ink: string;
  width: number;
  /** Degrees from each link to the next. */
  curl: readonly number[];
  depth: number;
  /** The chain that has the same pictures. */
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
