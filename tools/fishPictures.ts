import type { FishRow } from '../src/data/rows/rooms';

const skeletonFolders = ['SpineFish', 'res/ani/newfishani', 'res/temple/fishani'];
const yearBeasts = ['ns_1_lv', 'ns_1_lan', 'ns_1_zi', 'ns_2_hui', 'ns_2_zi', 'ns_2_hong'];

type Pictures = { atlas: string; stem: string } | { skeletons: string[] };

/** Where the pictures of a kind of fish are: its skeleton, or the atlas of its frames and what their names begin with. */
export function picturesOf({ kindId, fileName, atlas }: Pick<FishRow, 'kindId' | 'fileName' | 'atlas'>): Pictures {
  const beast = yearBeasts[Number(/^nian(\d)$/.exec(fileName)?.[1]) - 1];
  if (beast) return { atlas: `Game/fishuv/nianshou/${beast}/${beast}_zd`, stem: `${beast}_zd_` };
  if (atlas) return { atlas: `Game/fishuv/${atlas}`, stem: `${fileName}_` };
  // The seven guards of the tortoise; one is named as the bull is.
  if (kindId > 6200 && kindId < 6300) return { atlas: 'res/img/xuanWu', stem: fileName };
  return { skeletons: skeletonFolders.map((folder) => `${folder}/${fileName}`) };
}
