/*
 * Turns table rows into captioned pictures of creatures and measures what they draw, so that they
 * can be packed into lines. showKinds takes lists of kinds from kindsOf, has cellOf build and
 * measure a node per row, breaks the cells into lines with linesOf and places them from the top
 * down. The measuring is done by drawnArea, whose pen only records coordinates, so a creature must
 * be loaded and posed first.
 */
import { ConfigTables } from '#data/ConfigTables';
import { Skeleton } from '#engine/animation/Skeleton';
import { assets } from '#engine/assets/Assets';
import type { Pen } from '#engine/draw/Pen';
import { Sprite } from '#engine/draw/Sprite';
import { SpriteFrame } from '#engine/draw/SpriteFrame';
import { Texture } from '#engine/draw/Texture';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { Label } from '#engine/text/Label';
import type { FishRow, SeaRow } from '#rules/Tables';
import { lookOf } from '#views/fishing/fish/looks';
import kinds from '../../server/room/balance/kinds.json';
import rooms from '../../server/room/balance/rooms.json';

/** Animations that show a creature as players know it, the best first. */
const poses = ['run', 'daiji2', 'idle', 'float', 'yidong', 'stand', 'pao', 'run2'];

/**
 * kindsOf returns its lists in this order, and showSwim in page.ts pops the last one to leave out
 * the bosses, so 'boss' must stay at the end.
 */
const roles = ['small', 'middling', 'prize', 'game', 'boss'] as const;
const gap = 14;
const caption = 24;

/**
 * Shows all creatures of a sea in the size that they have in play. Each role has its own rows, in which the creatures are sorted by what
 * they are worth.
 */
export async function showKinds(canvas: Node, sea: SeaRow, colliders: boolean): Promise<void> {
  const rows = ConfigTables.find('CfgFish');
  const lists = kindsOf(sea);
  const cells: Cell[][] = [];
  for (const list of lists) {
    const found = list.flatMap((kind) => rows.find(({ kindId }) => kindId === kind) ?? []).sort((a, b) => worthOf(a) - worthOf(b));
    cells.push(await Promise.all(found.map((row) => cellOf(row, colliders))));
  }
  const shown = new Node();
  canvas.addChild(shown);
  // Makes the rows as wide as possible, so that everything fits at the largest scale.
  let scale = 1;
  let lines = linesOf(cells, stage.width);
  // Only the height is tested, since linesOf already breaks at the width. After one step the scale
  // is 0.98 and a line may be about 1.02 times as wide as the stage, so shrinking also lets more
  // cells into a line.
  while (heightOf(lines) * scale > stage.height) {
    scale *= 0.98;
    lines = linesOf(cells, stage.width / scale);
  }
  shown.scale = scale;
  let y = heightOf(lines) / 2;
  for (const line of lines) {
    const height = Math.max(...line.map((cell) => cell.height));
    // The sum starts at -gap because n cells have n - 1 gaps: widths of 100 and 60 give -14 + 114
    // + 74 = 174, so x starts at -87.
    let x = -line.reduce((sum, { width }) => sum + width + gap, -gap) / 2;
    for (const cell of line) {
      // The edges count from the node's origin, which needn't be the middle of the drawing. With
      // left at -30 and x at -87, the node goes to -57 and its drawing begins at -87.
      cell.node.setPosition(x - cell.left, y - height / 2 - (cell.top + cell.bottom) / 2);
      shown.addChild(cell.node);
      const name = new Node();
      name.setPosition(x + cell.width / 2, y - height - caption / 2);
      const label = name.addComponent(Label);
      label.fontSize = 15;
      label.string = cell.name;
      shown.addChild(name);
      x += cell.width + gap;
    }
    y -= height + caption + gap;
  }
}

/** Returns the kinds of fish in a sea, by role. A sea that belongs to no room shows the kinds that live in no room. */
export function kindsOf(sea: SeaRow): number[][] {
  // An entry matches by game and level; a sea that gives no level matches any level of its game.
  const room = rooms.find((room) =>
    room.rooms.some(([game, level]) => sea.rooms.some(([name, at]) => name === game && (!at || at === level))),
  );
  if (room) return roles.map((role) => room[role]);
  const known = new Set(rooms.flatMap((room) => roles.flatMap((role) => room[role])));
  return [kinds.map(({ kind }) => kind).filter((kind) => !known.has(kind))];
}

interface Cell {
  node: Node;
  name: string;
  left: number;
  top: number;
  bottom: number;
  width: number;
  height: number;
}

/**
 * The width left in a line starts at 0 for a new list, so that roles don't share a line. With a
 * width of 100, cells of 40 leave 46, then -8, and the third opens a new line.
 */
function linesOf(cells: readonly Cell[][], width: number): Cell[][] {
  const lines: Cell[][] = [];
  for (const list of cells) {
    let room = 0;
    for (const cell of list) {
      if (cell.width > room) {
        lines.push([]);
        room = width;
      }
      lines.at(-1)?.push(cell);
      room -= cell.width + gap;
    }
  }
  return lines;
}

/**
 * Adds the same amounts per line as showKinds takes off y, so both must change together. Lines
 * whose tallest cells are 100 and 60 give 138 + 98 = 236.
 */
const heightOf = (lines: readonly Cell[][]) =>
  lines.reduce((sum, line) => sum + Math.max(...line.map(({ height }) => height)) + caption + gap, 0);

const worthOf = ({ kindId }: FishRow) => kinds.find(({ kind }) => kind === kindId)?.worth[0] ?? 0;

async function cellOf(row: FishRow, colliders: boolean): Promise<Cell> {
  const node = await creature(row);
  const [left, bottom, right, top] = drawnArea(node);
  if (colliders) node.addChild(outlinesOf(row));
  const { scale } = row;
  const size = { left: left * scale, top: top * scale, bottom: bottom * scale };
  return { node, name: `${row.kindId}: ${worthOf(row)}`, ...size, width: (right - left) * scale, height: (top - bottom) * scale };
}

/** A fish in the size that it has in play, in the middle of its usual movement. */
export async function creature(row: FishRow): Promise<Node> {
  const node = new Node(row.fileName);
  node.scale = row.scale;
  const pictures = lookOf(row);
  if ('atlas' in pictures) {
    const { atlas, stem } = pictures;
    node.addComponent(Sprite).frame = await assets.request('frame', `${atlas}/${stem}${stem.endsWith('_') ? row.swim[0] : ''}`);
    return node;
  }
  const skeleton = node.addComponent(Skeleton);
  const path = pictures.skeletons.find((path) => assets.list('skeleton', path).length > 0) ?? row.fileName;
  skeleton.data = await assets.request('skeleton', path);
  const names = [...skeleton.data.animations.keys()];
  skeleton.setAnimation(0, poses.find((pose) => names.includes(pose)) ?? (names[0] as string), true);
  skeleton.update(0.3);
  // Without the pause the pose would move on with the game's clock and no longer fit the edges
  // that cellOf measures.
  skeleton.paused = true;
  return node;
}

/** The edges of what a node draws, in the node's own units. */
export function drawnArea({ drawable }: Node): [left: number, bottom: number, right: number, top: number] {
  // The zeros keep the result finite when nothing is drawn. They also keep the origin inside: a
  // quad from 20 to 50 gives 0 to 50.
  const [xs, ys]: [number[], number[]] = [[0], [0]];
  const pen: Pen = {
    alpha: 1,
    quad: (_frame, [left = 0, bottom = 0, right = 0, top = 0]) => {
      xs.push(left, right);
      ys.push(bottom, top);
    },
    mesh: ({ positions, cornerCount = positions.length / 2 }) => {
      for (let i = 0; i < cornerCount * 2; i += 2) {
        xs.push(positions[i] as number);
        ys.push(positions[i + 1] as number);
      }
    },
  };
  drawable?.draw(pen);
  return [Math.min(...xs), Math.min(...ys), Math.max(...xs), Math.max(...ys)];
}

/** The edges of a fish's hit areas, in the fish's own units. */
function areaOf({ circle, vertex }: FishRow): [left: number, bottom: number, right: number, top: number] {
  const xs = vertex.filter((_, i) => i % 2 === 0);
  const ys = vertex.filter((_, i) => i % 2 === 1);
  for (let i = 0; i + 2 < circle.length; i += 3) {
    const [x = 0, y = 0, radius = 0] = circle.slice(i, i + 3);
    xs.push(x - radius, x + radius);
    ys.push(y - radius, y + radius);
  }
  return [Math.min(...xs), Math.min(...ys), Math.max(...xs), Math.max(...ys)];
}

function outlinesOf(row: FishRow): Node {
  const reach = Math.ceil(Math.max(...areaOf(row).map(Math.abs))) + 4;
  const canvas = document.createElement('canvas');
  canvas.width = canvas.height = reach * 2;
  const pen = canvas.getContext('2d') as CanvasRenderingContext2D;
  // Moves the origin to the middle of the canvas and turns y upwards: with a reach of 49, the
  // point (10, 20) lands on (59, 29).
  pen.setTransform(1, 0, 0, -1, reach, reach);
  for (let i = 0; i + 2 < row.circle.length; i += 3) {
    const [x = 0, y = 0, radius = 0] = row.circle.slice(i, i + 3);
    pen.moveTo(x + radius, y);
    pen.arc(x, y, radius, 0, 2 * Math.PI);
  }
  for (let i = 0; i + 1 < row.vertex.length; i += 2) {
    pen[i === 0 ? 'moveTo' : 'lineTo'](row.vertex[i] as number, row.vertex[i + 1] as number);
  }
  pen.closePath();
  pen.fillStyle = '#ff20a030';
  pen.fill();
  pen.strokeStyle = '#ff60ff';
  // The outlines become a child of the scaled creature, so dividing keeps them equally thick for
  // all fish: at a scale of 0.5, a width of 4 shrinks to 2.
  pen.lineWidth = 2 / row.scale;
  pen.stroke();
  const node = new Node('colliders');
  node.addComponent(Sprite).frame = SpriteFrame.whole(new Texture(canvas, canvas.width, canvas.height));
  return node;
}
