import type { AnimationSource, SkeletonSource } from '#engine/animation/SkeletonSource';

/**
 * Finds the faults of a skeleton that would otherwise only show when it is played, such as names of missing parts or times after the end.
 */
export function skeletonProblems(skeleton: SkeletonSource): string[] {
  const problems: string[] = [];
  const pictures = new Set(Object.keys(skeleton.pictures));
  const bones = new Set<string>();
  const slots = new Set<string>();
  const checkPicture = (place: string, name: string | null | undefined) => {
    if (name != null && !pictures.has(name)) problems.push(`${place}: no picture "${name}"`);
  };

  if (skeleton.bones.length === 0) problems.push('has no bone');
  skeleton.bones.forEach(({ name, parent }, i) => {
    const place = `bone "${name}"`;
    if (bones.has(name)) problems.push(`${place} is there twice`);
    if (i > 0 && parent === undefined) problems.push(`${place} has no parent; only the first bone is a root`);
    if (parent !== undefined && !bones.has(parent)) problems.push(`${place}: no bone "${parent}" before it`);
    bones.add(name);
  });
  for (const { name, bone, picture } of skeleton.slots) {
    const place = `slot "${name}"`;
    if (slots.has(name)) problems.push(`${place} is there twice`);
    if (!bones.has(bone)) problems.push(`${place}: no bone "${bone}"`);
    checkPicture(place, picture);
    slots.add(name);
  }
  for (const [skin, replacements] of Object.entries(skeleton.skins ?? {})) {
    for (const [slot, picture] of Object.entries(replacements)) {
      if (!slots.has(slot)) problems.push(`skin "${skin}": no slot "${slot}"`);
      checkPicture(`skin "${skin}"`, picture);
    }
  }
  for (const [name, animation] of Object.entries(skeleton.animations)) {
    const place = `animation "${name}"`;
    for (const bone of Object.keys(animation.bones ?? {})) {
      if (!bones.has(bone)) problems.push(`${place}: no bone "${bone}"`);
    }
    for (const [slot, tracks] of Object.entries(animation.slots ?? {})) {
      if (!slots.has(slot)) problems.push(`${place}: no slot "${slot}"`);
      for (const [, picture] of tracks.picture ?? []) checkPicture(place, picture);
    }
    problems.push(...timeProblems(animation).map((problem) => `${place}${problem}`));
  }
  for (const [alias, name] of Object.entries(skeleton.aliases ?? {})) {
    if (!(name in skeleton.animations)) problems.push(`alias "${alias}": no animation "${name}"`);
    if (alias in skeleton.animations) problems.push(`alias "${alias}" is also an animation`);
  }
  return problems;
}

type Keys = readonly (readonly [time: number, ...rest: unknown[]])[];

function timeProblems({ duration, bones = {}, slots = {}, events = [] }: AnimationSource): string[] {
  if (!(duration > 0)) return [': the duration must be above 0'];
  const tracks: [place: string, keys: Keys][] = [[', events', events]];
  for (const [kind, owners] of Object.entries({ bone: bones, slot: slots })) {
    for (const [owner, named] of Object.entries(owners)) {
      for (const [track, keys] of Object.entries(named as Record<string, Keys>)) tracks.push([`, ${kind} "${owner}", ${track}`, keys]);
    }
  }
  return tracks.flatMap(([place, keys]) =>
    keys.flatMap(([time], i) => {
      if (!(time >= 0 && time <= duration)) return [`${place}: time ${time} is outside 0 to ${duration}`];
      const before = keys[i - 1]?.[0] ?? 0;
      return time < before ? [`${place}: time ${time} comes after ${before}`] : [];
    }),
  );
}
