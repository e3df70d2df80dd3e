import { bulge, deep } from './cannons/parts';
import { ball, blend, clipped, down, glow, line, onBothSides, oval, type Points, place, polygon, shape, smooth, solid } from './draw';
import { ink } from './items';

// Treasure chests, 240 wide, whose metal shows what they are worth. (0,0) is the middle of the front's lower edge.

export interface ChestLook {
  body: string;
  /** The colour of rims, straps and feet. */
  metal: string;
  /** The colour of the enamel in the panels. */
  panel: string;
  gem: string;
  /** A drawing on the body, cut off at the body's edge. */
  marks?: string;
  /** A drawing on top of the lid, joined at (0,0). */
  crest?: string;
}

const box = (left: number, top: number, right: number, bottom: number, foot = 0): Points =>
  [left, right, right - foot, left + foot].flatMap((x, i) => {
    const corner = [x, i < 2 ? top : bottom] as const;
    return [corner, corner];
  });

/** The parts of a chest. `thick` is the width of their outlines. */
export function chest({ body, metal, panel, gem, marks = '', crest = '' }: ChestLook, thick = 5) {
  const part = (outline: Points, colour: string, drawing = '') => solid(smooth(outline), bulge(colour), ink, thick, { marks: drawing });
  const face = (outline: Points, colour: string, drawing = '') =>
    solid(smooth(outline), down(blend(colour, '#ffffff', 0.45), `${colour} 45%`, deep(colour)), ink, thick, { marks: drawing });
  const strap = (x: number, top: number, foot: number) => face(box(x - 13, top, x + 13, foot), metal);
  const rivets = (x: number, heights: readonly number[]) =>
    heights.map((y) => oval(x, y, 5.4, 5.4, deep(deep(metal))) + oval(x - 0.8, y - 1, 3.8, 3.8, blend(metal, '#ffffff', 0.7))).join('');
  const inlay = (outline: Points) => part(outline, panel);
  const arch = '-110,-88 -112,-116 -96,-154 -60,-172 0,-177 60,-172 96,-154 112,-116 110,-88 110,-88 -110,-88';

  return {
    feet: onBothSides(part('74,-10 104,-12 114,4 104,15 80,12', metal)),
    front:
      face(box(-108, -92, 108, 0, 8), body, marks) +
      inlay(box(-66, -70, -30, -16, 2)) +
      inlay(box(30, -70, 66, -16, 2)) +
      onBothSides(strap(88, -92, 2) + rivets(88, [-62, -38, -14])),
    lid:
      face(arch, body, place(0, -84, marks)) +
      clipped(smooth(arch), line('M-100 -118Q0 -130 100 -118', `${deep(deep(body))}90`, thick)) +
      onBothSides(
        part('75,-88 75,-88 72,-132 56,-173 56,-173 78,-170 95,-132 101,-88 101,-88', metal) + rivets(85, [-104]) + rivets(78, [-142]),
      ) +
      line('M-46 -165Q-20 -169 26 -168', '#ffffffc0', thick) +
      place(0, -174, crest),
    /** The open lid, seen from inside. */
    raised:
      part('-106,-88 -106,-88 -117,-136 -106,-170 -76,-184 0,-189 76,-184 106,-170 117,-136 106,-88 106,-88', body) +
      shape(
        smooth('-92,-88 -92,-88 -101,-134 -91,-159 -66,-170 0,-174 66,-170 91,-159 101,-134 92,-88 92,-88'),
        down(deep(deep(body)), deep(body)),
      ) +
      onBothSides(part('70,-88 70,-88 77,-136 63,-185 63,-185 85,-181 99,-136 92,-88 92,-88', metal)),
    inside: oval(0, -96, 98, 26, ink) + oval(0, -94, 94, 22, glow('#fffbd0', '#ffc83a 55%', '#a85a0c')),
    rim: face(box(-118, -104, 118, -82), metal) + line('M-106 -97H54', '#ffffffb0', thick * 0.8),
    lock:
      part('-26,-112 0,-118 26,-112 26,-112 30,-74 0,-50 -30,-74 -26,-112', metal) +
      oval(0, -86, 17, 17, ink) +
      oval(0, -86, 13.6, 13.6, ball('#ffffff', `${gem} 45%`, deep(gem))) +
      oval(-5, -91, 4.4, 3.2, '#ffffffe0'),
  };
}

/** A cut gem for the top of the lid. */
export const jewelCrest = (colour: string, half: number, high: number) => {
  const stone = polygon([
    [-half, -high * 0.42],
    [-half * 0.56, -high],
    [half * 0.56, -high],
    [half, -high * 0.42],
    [0, high * 0.3],
  ]);
  return (
    line(stone, ink, 10) +
    shape(stone, down('#ffffff', `${colour} 55%`, deep(colour))) +
    line(
      `M${-half} ${-high * 0.42}H${half}M${-half * 0.56} ${-high}L${-half * 0.3} ${-high * 0.42}L0 ${high * 0.3}L${half * 0.3} ${-high * 0.42}L${half * 0.56} ${-high}`,
      '#ffffffa0',
      3,
    )
  );
};
