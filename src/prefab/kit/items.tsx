import { ComHeadItem } from '#common/items/ComHeadItem';
import { CommProp } from '#common/items/CommProp';
import { itemLan } from '#common/items/itemLan';
import { ShowItemTipControler } from '#common/items/ShowItemTipControler';
import { CustomButton } from '#common/windows/CustomButton';
import type { EntryName } from '#common/windows/entries';
import { TapButton } from '#common/windows/TapButton';
import { Sprite } from '#engine/draw/Sprite';
import type { Node as EngineNode } from '#engine/Node';
import { Label } from '#engine/text/Label';
import { PartRef, part, picture } from '../Spec';
import { type Base, node, type Tag, type TextName, tag } from '../tag';
import { Node, Picture, Text } from './basics';
import { dark } from './letters';
import { popsUp } from './moves';

export interface ItemProps extends Base {
  /** The colour of the item's frame; null for an item without a frame. */
  look?: 'cell' | 'cell_green' | 'cell_purple' | 'cell_gold' | null;
  /** The paths of the marks that code can show in the upper left corner. */
  marks?: readonly string[];
  /** The length of its sides. Unlike `scale`, it keeps the count readable in small cells. */
  size?: number;
  /** The width of the count. It can be wider than the cell if there is nothing to its left. */
  room?: number;
}

/** An item in its frame. Code fills it: `setData({ id, num })`. */
export const Item = tag(CommProp, ({ look = 'cell', marks = [], size = 104, room = size + 3, ...base }: ItemProps) => {
  const scale = size / 104;
  const item = <Node name="item" y={4 * scale} scale={0.86 * scale} />;
  const effect = <Node name="effect" scale={scale} />;
  const letters = { size: 22, outline: dark, outlineWidth: 3, align: 'right' } as const;
  const count = <Text name="count" string="" {...letters} x={size / 2 - 4} y={17 - size / 2} width={room} height={28} />;
  const mark = <Picture name="mark" x={-34 * scale} y={34 * scale} scale={Math.max(0.72, scale)} active={false} />;
  return node(
    { width: size, height: size, ...base },
    [
      part(CommProp, {
        propNd: item,
        effNd: effect,
        label: new PartRef(count, Label),
        mark: new PartRef(mark, Sprite),
        markSfm: marks.map((path) => picture(path)),
      }),
    ],
    [look && <Picture src={`res/ui/kit/${look}`} scale={scale} />, item, effect, count, mark],
  );
});

/** An award in a strip. Code fills it: `initWithArray([id, count])`. */
export const Award = tag(itemLan, (base: Base) => {
  const item = <Node name="item" y={5} scale={0.66} />;
  const count = <Text size={22} outline={dark} width={80} height={24} y={-28} />;
  return node({ width: 80, height: 80, ...base }, [part(itemLan, { itemNode: item, label: new PartRef(count, Label) })], [item, count]);
});

/** A cannon in front of its wings, as a player would wear them. */
export const Outfit: Tag<Base & { cannon: number; wing: number }, EngineNode> = ({ cannon, wing, ...base }) =>
  node(
    base,
    [popsUp(0.1, typeof base.scale === 'number' ? base.scale : 1)],
    [<Picture src={`res/img/wing/fish_wing_${wing}`} scale={1.2} y={30} />, <Picture src={`res/img/pao/v${cannon}`} scale={1.2} />],
  );

/** A player's portrait in its frame. Code fills it: `setHead(id)`, `setName(name)`. */
export const Head = tag(ComHeadItem, ({ named = false, ...base }: Base & { /** With the player's name below it. */ named?: boolean }) => {
  // The default picture loads the page on which all other portraits lie, so these appear at once.
  const head = <Picture name="head" src="res/img/headIco/ico_0" />;
  const frame = <Picture name="bg" src="res/img/lobby/headiconbg" x={-2} y={-2} />;
  const badge = <Picture name="badge" y={-36} />;
  const name = named && <Text name="name" string="" size={22} outline={dark} width={130} height={28} y={-60} />;
  return node(
    { width: 90, height: 90, ...base },
    [
      part(ComHeadItem, {
        bg: new PartRef(frame, Sprite),
        head: new PartRef(head, Sprite),
        t: new PartRef(badge, Sprite),
        nameLb: name ? new PartRef(name, Label) : undefined,
      }),
    ],
    [head, frame, badge, name],
  );
});

export interface EntryProps extends Base {
  /** The entry's name. It decides which window opens, when the entry is visible, and what its red dot means. */
  entry: EntryName;
  /** The path of the entry's picture. */
  icon: string;
  /** The key of the text below the picture. */
  text?: TextName;
}

/** A button in the lobby or in a room that opens the window of its entry. */
export const Entry = tag(CustomButton, ({ entry, icon, text, ...base }: EntryProps) =>
  node(
    { name: entry, width: 92, height: 92, ...base },
    [part(TapButton), part(CustomButton, { btnName: entry })],
    [
      <Picture name="icon" src={icon} y={6} />,
      text === undefined ? null : <Text name="label" text={text} size={22} outline={dark} width={116} height={28} y={-37} />,
    ],
  ),
);

/** An area that explains an item when it is tapped. */
export const ItemTip = tag(ShowItemTipControler, ({ item, ...base }: Base & { item: number }) =>
  node(base, [part(TapButton), part(ShowItemTipControler, { popId: item })]),
);
