import type { Limb } from './figure';
import { link } from './link';

interface Chain extends Pick<Limb, 'on' | 'at' | 'angle' | 'mirrored' | 'scale'> {
  /** Stretched out to the left of (0,0). */
  drawing: string;
  /** Where its links are joined, from 0 to the left, with half its thickness there: 'x,half'. */
  joints: readonly (readonly [x: number, half: number])[];
  ink: string;
  width: number;
  /** Degrees from each link to the next. */
  curl: readonly number[];
  depth: number;
  /** The chain that has the same pictures. */
  like?: string;
}

/** A tail or a tentacle that bends: its links are the limbs `name0`, `name1`, … */
export function chain(name: string, { drawing, joints, ink, width, curl, depth, like, ...root }: Chain): Record<string, Limb> {
  const links = joints.map(([from, half], i): [string, Limb] => {
    const joined = i === 0 ? root : { on: `${name}${i - 1}`, at: from - (joints[i - 1]?.[0] ?? 0), angle: curl[i - 1] ?? 0 };
    const look = like ? { like: `${like}${i}` } : { picture: link(drawing, { from, to: joints[i + 1]?.[0] ?? -999, half, ink, width }) };
    return [`${name}${i}`, { ...(joined as Pick<Limb, 'at'>), ...look, depth: depth - i * 0.01 }];
  });
  return Object.fromEntries(links);
}
