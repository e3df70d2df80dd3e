/**
 * The same busy sea for all programs that are compared: what moves, how it moves, and which pairs are tested for collisions. More moves and
 * more pairs are tested than in the game's room, but nothing is created, caught or written: that would cost the other programs far more.
 */
export const W = 1334,
  H = 750,
  FISH = 150,
  BULLETS = 240,
  COINS = 51,
  /** Seats, buttons and other pictures that a room shows besides its sea. */
  STILL = 87,
  FRAMES = 12;
export const rnd = (() => {
  let s = 7;
  return () => (s = (s * 16807) % 2147483647) / 2147483647;
})();
export interface Body {
  x: number;
  y: number;
  dx: number;
  dy: number;
  r: number;
  a: number;
  frame: number;
}
const body = (speed: number, r: number): Body => {
  const a = rnd() * Math.PI * 2;
  return { x: rnd() * W, y: rnd() * H, dx: Math.cos(a) * speed, dy: Math.sin(a) * speed, r, a, frame: rnd() * FRAMES };
};
export const fish = Array.from({ length: FISH }, () => body(1.2, 28));
export const bullets = Array.from({ length: BULLETS }, () => body(19, 10));
export const coins = Array.from({ length: COINS }, () => body(6, 12));
/** Pictures that never move. */
export const still = Array.from({ length: STILL }, () => body(0, 10));
/** Each fish has a shadow: the same picture, dark and a little lower. */
export const shadow = { x: 8, y: 12, color: 0x000000, alpha: 0.34 };
export let hits = 0;
export function move(b: Body) {
  b.x += b.dx;
  b.y += b.dy;
  b.frame = (b.frame + 0.15) % FRAMES;
  if (b.x < 0 || b.x > W) {
    b.dx = -b.dx;
    b.x += b.dx;
  }
  if (b.y < 0 || b.y > H) {
    b.dy = -b.dy;
    b.y += b.dy;
  }
  b.a = Math.atan2(b.dy, b.dx);
}
/** Testing all pairs for collisions takes a good part of the time. `?pairs=0` leaves it out. */
const pairs = new URLSearchParams(location.search).get('pairs') !== '0';
export function collide() {
  if (!pairs) return;
  for (const b of bullets)
    for (const f of fish) {
      const x = b.x - f.x,
        y = b.y - f.y,
        r = b.r + f.r;
      if (x * x + y * y < r * r) hits++;
    }
}
export function fishCanvas(frame: number) {
  const c = document.createElement('canvas');
  c.width = 72;
  c.height = 44;
  const g = c.getContext('2d')!;
  const s = Math.sin((frame / FRAMES) * Math.PI * 2) * 6;
  g.fillStyle = '#ff9a3c';
  g.beginPath();
  g.ellipse(40, 22, 28, 14, 0, 0, 7);
  g.fill();
  g.fillStyle = '#ffcf5a';
  g.beginPath();
  g.moveTo(14, 22);
  g.lineTo(0, 10 + s);
  g.lineTo(0, 34 + s);
  g.fill();
  g.fillStyle = '#fff';
  g.beginPath();
  g.arc(56, 18, 4, 0, 7);
  g.fill();
  return c;
}
export function dotCanvas(color: string, r: number) {
  const c = document.createElement('canvas');
  c.width = c.height = r * 2;
  const g = c.getContext('2d')!;
  g.fillStyle = color;
  g.beginPath();
  g.arc(r, r, r - 1, 0, 7);
  g.fill();
  return c;
}
