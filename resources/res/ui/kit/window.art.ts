import { Canvas, gold, panel, type Ramp } from '#art/ui';

/** A pane with a gold frame. Its middle can be stretched. */
function framed(size: number, radius: number, border: number, pane: Ramp): string {
  const art = new Canvas(size, size);
  const inner = size - border * 2;
  return art
    .rect(0, 0, size, size, radius, '#4a2205')
    .rect(2, 2, size - 4, size - 4, radius - 2, art.ramp(gold))
    .rect(4, 4, size - 8, size - 8, radius - 4, 'none', 'stroke="#fff8d8" stroke-opacity=".55" stroke-width="1.5"')
    .rect(border - 4, border - 4, inner + 8, inner + 8, radius - border + 6, '#3a1a05')
    .rect(border, border, inner, inner, radius - border + 2, art.ramp(pane))
    .rect(
      border + 1.5,
      border + 1.5,
      inner - 3,
      inner - 3,
      radius - border,
      'none',
      'stroke="#8fd0ff" stroke-opacity=".25" stroke-width="3"',
    )
    .toString();
}

function title(): string {
  const art = new Canvas(180, 76);
  return art
    .rect(1, 4, 178, 71, 32, '#3a1a05')
    .rect(1, 1, 178, 70, 32, '#5a2c05')
    .rect(5, 5, 170, 62, 28, art.ramp(gold))
    .rect(8, 8, 164, 56, 25, 'none', 'stroke="#fff8d8" stroke-opacity=".6" stroke-width="2"')
    .rect(24, 10, 132, 18, 9, '#fff', 'opacity=".35"')
    .toString();
}

/** The light on the upper part of a pane. */
function gloss(): string {
  const art = new Canvas(240, 56);
  return art.path('M0 22 C0 8 8 0 22 0 H218 C232 0 240 8 240 22 V34 C160 60 80 60 0 34Z', '#fff', 'opacity=".11"').toString();
}

function close(): string {
  const art = new Canvas(66, 68);
  const red = art.ramp([
    [0, '#ff9a78'],
    [0.5, '#ee4430'],
    [1, '#a81616'],
  ]);
  return art
    .circle(33, 35, 32, '#3a1a05')
    .circle(33, 33, 32, '#5a2c05')
    .circle(33, 33, 29, art.ramp(gold))
    .circle(33, 33, 23, '#4a0a08')
    .circle(33, 33, 21, red)
    .path('M15 29 A19 19 0 0 1 51 29 C42 22 24 22 15 29Z', '#fff', 'opacity=".4"')
    .path('M24 24 L42 42 M42 24 L24 42', 'none', 'stroke="#5a0a08" stroke-width="11" stroke-linecap="round"')
    .path('M24 24 L42 42 M42 24 L24 42', 'none', 'stroke="#fff" stroke-width="6.5" stroke-linecap="round"')
    .toString();
}

/** A dark field behind rows and texts. Only its lower edge is lit, because the sides are stretched. */
function inset(size: number, radius: number, opacity: number): string {
  const art = new Canvas(size, size);
  const lit = art.ramp([
    [0.7, '#7fc4ff00'],
    [1, '#7fc4ff90'],
  ]);
  return art
    .rect(0, 0, size, size, radius, '#071a38', `opacity="${opacity}"`)
    .rect(1.5, 1.5, size - 3, size - 3, radius - 1, 'none', 'stroke="#020c1f" stroke-opacity=".55" stroke-width="3"')
    .rect(1, 1, size - 2, size - 2, radius - 1, 'none', `stroke="${lit}" stroke-width="2"`)
    .toString();
}

function row(): string {
  const art = new Canvas(80, 80);
  const pane = art.ramp([
    [0, '#17407c'],
    [1, '#0d2448'],
  ]);
  return art
    .rect(0, 1, 80, 79, 17, '#04122b', 'opacity=".7"')
    .rect(0, 0, 80, 78, 16, pane)
    .rect(1.5, 1.5, 77, 75, 15, 'none', 'stroke="#6db4f2" stroke-opacity=".3" stroke-width="2"')
    .toString();
}

function ribbon(): string {
  const art = new Canvas(320, 84);
  const red = art.ramp([
    [0, '#ff8a5c'],
    [0.5, '#e63a2c'],
    [1, '#a3141c'],
  ]);
  return art
    .path('M4 24 H60 V80 H4 L22 52Z M316 24 H260 V80 H316 L298 52Z', '#8a0f16', 'stroke="#3c0508" stroke-width="5" stroke-linejoin="round"')
    .path('M44 80 L60 68 V80Z M276 80 L260 68 V80Z', '#4c070b')
    .rect(40, 4, 240, 64, 8, red, 'stroke="#3c0508" stroke-width="5"')
    .path('M48 12 H272', 'none', 'stroke="#ffd9a8" stroke-width="3" opacity=".8"')
    .path('M48 60 H272', 'none', 'stroke="#ffcf5a" stroke-width="3"')
    .toString();
}

export default {
  frame: framed(120, 36, 13, panel),
  card: framed(72, 20, 7, panel),
  title: title(),
  gloss: gloss(),
  close: close(),
  inset: inset(56, 16, 0.6),
  row: row(),
  ribbon: ribbon(),
};
