import type { Theme } from '#prefab/kit/themes';
import { blend, down, line, oval, picture, shape } from '../draw';
import { enamel, hoop, medallion, metal, rect, stretched, white } from './materials';

/**
 * The pictures of one theme. They are made from the theme's colours, except the title, whose plate is centred on (0,0), and the corner,
 * where (0,0) is the frame's lower left corner.
 * Pictures that a window stretches have the same borders as the usual frames, and little between them, because pictures that are squeezed
 * look blurred.
 */
export const themed = (theme: Theme, title: string, corner: string): Record<string, string> => ({
  frame: frame(theme),
  title: picture(540, 184, title),
  corner: picture(220, 160, corner, [60, 120]),
  plate: picture(180, 76, titlePlate(theme, 178), [90, 39]),
  tab_on: tab(theme, true),
  tab_off: tab(theme, false),
  side_on: sideTab(theme, true),
  side_off: sideTab(theme, false),
  panel: panel(theme),
  row: row(theme),
  card: card(theme),
  own: own(theme),
  well: well(theme),
  counter: counter(theme),
  bar: bar(theme),
  edit: edit(theme),
  cell: cell(theme),
  bead: picture(52, 54, bead(theme)),
  dial: picture(112, 116, medallion(55, theme.rim, theme.band, theme.ink)),
});

/** The plate of a title, centred on (0,0). */
export const titlePlate = ({ ink, rim, plate, letter }: Theme, width = 370) =>
  rect(-width / 2, -35, width, 72, 33, '#3a1a05', 'opacity=".7"') +
  rect(-width / 2, -38, width, 72, 33, ink) +
  rect(-width / 2 + 3, -35, width - 6, 66, 30, metal(rim, ink)) +
  rect(-width / 2 + 9, -29, width - 18, 54, 25, ink) +
  rect(-width / 2 + 11, -27, width - 22, 50, 23, enamel(plate, letter)) +
  rect(-width / 2 + 26, -24, width - 52, 17, 8.5, white, 'opacity=".36"');

function frame({ ink, rim, band, pane, deep, edge }: Theme) {
  const size = 120;
  const ring = (inset: number, radius: number, fill: string) => rect(inset, inset, size - 2 * inset, size - 2 * inset, radius, fill);
  const bright = down(
    blend(rim, white, 0.6),
    `${blend(rim, white, 0.22)} 30%`,
    `${rim} 55%`,
    `${blend(rim, ink, 0.26)} 70%`,
    blend(rim, ink, 0.52),
  );
  return picture(
    size,
    size,
    ring(0, 40, ink) +
      ring(2, 38, bright) +
      hoop(2.7, 2.7, size - 5.4, size - 5.4, 37.3, white, 0.55, 1.6) +
      ring(11.5, 29, ink) +
      ring(13.5, 27, down(blend(band, white, 0.4), band, blend(band, ink, 0.35))) +
      ring(19.5, 21, bright) +
      ring(22, 19, ink) +
      ring(24, 17, stretched(628, size, 44)(24, [0, pane], [0.5, blend(pane, deep, 0.45)], [1, deep])) +
      hoop(24, 24, size - 48, size - 48, 17, edge, 0.45, 3),
    [0, 0],
  );
}

function tab({ ink, rim, row, well, plate, letter }: Theme, chosen: boolean) {
  const [width, height] = [90, 55];
  const outline = (inset: number) =>
    `M${inset} ${height}L${inset} 22Q${inset} ${inset} 22 ${inset}L${width - 22} ${inset}Q${width - inset} ${inset} ${width - inset} 22L${width - inset} ${height}Z`;
  const faces = chosen
    ? shape(outline(3), metal(rim, ink)) + shape(outline(7), ink) + shape(outline(8.5), enamel(plate, letter))
    : shape(outline(3), down(blend(row, white, 0.26), row));
  const gloss = rect(18, 10, width - 36, 13, 6.5, white, `opacity="${chosen ? 0.4 : 0.13}"`);
  return picture(width, height, shape(outline(0), chosen ? ink : well) + faces + gloss, [0, 0]);
}

function sideTab({ ink, rim, row, well, edge, plate, letter }: Theme, chosen: boolean) {
  const faces = chosen
    ? rect(3, 3, 90, 57, 17, metal(rim, ink)) + rect(7, 7, 82, 49, 13, ink) + rect(8.5, 8.5, 79, 46, 12, enamel(plate, letter))
    : rect(3, 3, 90, 57, 17, down(blend(row, white, 0.2), row)) + hoop(3, 3, 90, 57, 17, edge, 0.3);
  return picture(
    96,
    66,
    rect(0, 2, 96, 64, 20, blend(chosen ? ink : well, '#000000', 0.3)) +
      rect(0, 0, 96, 63, 20, chosen ? ink : well) +
      faces +
      rect(17, 10, 62, 13, 6.5, white, `opacity="${chosen ? 0.4 : 0.13}"`),
    [0, 0],
  );
}

/** The background of rows and cards. */
const panel = ({ well, edge }: Theme) =>
  picture(56, 56, rect(0, 0, 56, 56, 20, well, 'opacity=".55"') + hoop(0, 0, 56, 56, 20, edge, 0.28), [0, 0]);

const row = ({ row, well, edge }: Theme) =>
  picture(
    60,
    60,
    rect(0, 2, 60, 58, 17, blend(well, '#000000', 0.3), 'opacity=".55"') +
      rect(0, 0, 60, 58, 16, down(blend(row, white, 0.1), blend(row, well, 0.62))) +
      hoop(0.5, 0.5, 59, 57, 15.5, edge, 0.42),
    [0, 0],
  );

/** The background of things to choose or to buy. It is brighter than that of a row. */
function card({ row, well, edge }: Theme) {
  const face = stretched(224, 72, 26)(3, [0, blend(row, edge, 0.42)], [0.55, blend(row, edge, 0.1)], [1, blend(row, well, 0.45)]);
  return picture(
    72,
    72,
    rect(0, 1, 72, 71, 19, blend(well, '#000000', 0.35), 'opacity=".8"') +
      rect(1, 0, 70, 69, 18, blend(row, edge, 0.6)) +
      rect(4, 3, 64, 63, 15, face) +
      rect(10, 6.5, 52, 15, 7.5, white, 'opacity=".16"'),
    [0, 0],
  );
}

/** The background of the player's own row, and of those whose turn it is: bright, with a golden frame. */
function own({ band, row, edge }: Theme) {
  const ink = '#4a2205';
  return picture(
    60,
    60,
    rect(0, 0, 60, 60, 20, ink) +
      rect(2, 2, 56, 55, 18, metal('#ffc23c', ink)) +
      rect(8, 8, 44, 43, 12.5, stretched(90, 60, 24)(8, [0, blend(band, edge, 0.34)], [1, blend(band, row, 0.6)])) +
      rect(14, 10.5, 32, 12, 6, white, 'opacity=".2"'),
    [0, 0],
  );
}

/** A dark pill behind an amount. */
const well = ({ well }: Theme) => picture(48, 34, rect(0, 0, 48, 34, 16, well, 'opacity=".74"'), [0, 0]);

/** The same with a rim, for what the player owns and for the time that is left. */
const counter = ({ well, rim }: Theme) =>
  picture(70, 42, rect(0, 0, 70, 41, 20.5, well, 'opacity=".86"') + hoop(0.5, 0.5, 69, 40, 20, rim, 0.85), [0, 0]);

const bar = ({ well, edge }: Theme) =>
  picture(
    48,
    26,
    rect(0, 1.5, 48, 24, 12, edge, 'opacity=".5"') + rect(0, 0, 48, 24, 12, blend(well, '#000000', 0.35)) + rect(2, 2, 44, 21, 10.5, well),
    [0, 0],
  );

/** The background of a text field. */
const edit = ({ well, edge }: Theme) =>
  picture(
    60,
    56,
    rect(0, 1, 60, 55, 15, edge, 'opacity=".35"') + rect(0, 0, 60, 54, 15, blend(well, '#000000', 0.4)) + rect(2.5, 2.5, 55, 50, 13, well),
    [0, 0],
  );

function cell({ row, well, edge }: Theme) {
  const light = blend(row, white, 0.12);
  return picture(
    104,
    104,
    rect(1, 3, 102, 101, 20, '#04122b', 'opacity=".55"') +
      rect(1, 1, 102, 101, 20, well) +
      rect(3, 3, 98, 96, 18, blend(row, edge, 0.55)) +
      rect(7, 7, 90, 88, 14, well) +
      rect(9, 9, 86, 84, 12.5, down(light, blend(light, well, 0.75))) +
      rect(11, 10, 82, 22, 10, white, 'opacity=".16"'),
    [0, 0],
  );
}

/** A level that the player hasn't reached yet. */
const bead = ({ row, well, edge }: Theme) =>
  oval(0, 1.5, 25, 25, blend(well, '#000000', 0.3)) +
  oval(0, 0, 22, 22, down(blend(row, edge, 0.6), blend(row, edge, 0.1))) +
  line('M-13 -12Q0 -20 13 -12', '#ffffff70', 3);
