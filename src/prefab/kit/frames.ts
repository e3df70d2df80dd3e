import { Sprite } from '#engine/draw/Sprite';
import { part, picture } from '../Spec';
import { type Base, node, tag } from '../tag';

type Borders = readonly [left: number, top: number, right: number, bottom: number];

/** The kit's frames, with the widths of their edges that don't stretch. */
const kit = {
  frame: [44, 44, 44, 44],
  card: [26, 26, 26, 26],
  inset: [20, 20, 20, 20],
  row: [24, 24, 24, 24],
  title: [60, 37, 60, 37],
  gloss: [30, 27, 30, 27],
  edit: [20, 20, 20, 20],
  count: [30, 20, 30, 20],
  bar_back: [20, 12, 20, 12],
  bar_green: [18, 9, 18, 9],
  bar_gold: [18, 9, 18, 9],
  bar_blue: [18, 9, 18, 9],
  bar_violet: [18, 9, 18, 9],
  bar_red: [18, 9, 18, 9],
  tab_on: [34, 30, 34, 20],
  tab_off: [34, 30, 34, 20],
  side_on: [30, 30, 30, 30],
  side_off: [30, 30, 30, 30],
  btn_green: [50, 32, 50, 32],
  btn_yellow: [50, 32, 50, 32],
  btn_blue: [50, 32, 50, 32],
  btn_red: [50, 32, 50, 32],
  btn_green_small: [38, 24, 38, 24],
  btn_yellow_small: [38, 24, 38, 24],
  btn_blue_small: [38, 24, 38, 24],
  btn_red_small: [38, 24, 38, 24],
  ribbon: [76, 42, 76, 42],
  toast: [42, 42, 42, 42],
  tip: [30, 30, 30, 30],
} satisfies Record<string, Borders>;

/** Frames that each theme has in its own colours, in addition to those of the kit. */
const themed = {
  panel: [20, 20, 20, 20],
  own: [24, 24, 24, 24],
  well: [17, 16, 17, 16],
} satisfies Record<string, Borders>;

/** Frames that look the same in all themes. */
const page = {
  ribbon_red: [40, 27, 40, 24],
  ribbon_violet: [40, 27, 40, 24],
  ribbon_blue: [40, 27, 40, 24],
  ribbon_grey: [40, 27, 40, 24],
  rank_1: [24, 24, 24, 24],
  rank_2: [24, 24, 24, 24],
  rank_3: [24, 24, 24, 24],
  today: [24, 24, 24, 24],
  today_head: [16, 16, 16, 16],
  prize: [26, 26, 26, 28],
  prize_pane: [20, 20, 20, 20],
  speech: [30, 30, 30, 30],
  price_off: [38, 24, 38, 24],
} satisfies Record<string, Borders>;

const frames: Record<FrameLook, Borders> = { ...kit, ...themed, ...page };

export type FrameLook = keyof typeof kit | keyof typeof themed | keyof typeof page;

export const kitPicture = (name: string) => picture(`res/ui/kit/${name}`);

function framePicture(look: FrameLook) {
  if (look in page) return picture(`res/ui/page/${look}`);
  return look in themed ? picture(`res/ui/theme/everyday/${look}`) : kitPicture(look);
}

/** Returns the values for a sprite that shows one of the frames at any size. */
export function frameValues(look: FrameLook) {
  return { type: 'sliced', borders: frames[look], customSize: true, frame: framePicture(look) } as const;
}

/** A frame, a plate or a panel at the given size. */
export const Frame = tag(Sprite, ({ look, ...props }: Base & { look: FrameLook }) => node(props, [part(Sprite, frameValues(look))]));
