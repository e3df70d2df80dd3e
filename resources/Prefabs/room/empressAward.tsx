/*
 * Builds one reward as a card with a badge, the item's picture and a line of text below it. The
 * factory fixes the width when the prefab is made, so each width is a prefab of its own, and the
 * default export is the one of 96.
 */
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { EmPressItem } from '#views/fishing/empress/EmPressItem';

/**
 * The badge and the text are placed from the edges of this height: the badge at 73 - 20 = 53, the
 * text at 28 - 73 = -45.
 */
const height = 146;

/** A reward of the empress. Above it stands whether players are sure to get it. */
export const empressAward = (width: number) =>
  prefab(EmPressItem, ({ Faces, Frame, Item, Node, Text }) => {
    // Both wordings share these properties and differ only in text and color. At a width of 96,
    // the words get 88.
    const badge = { size: 22, outline: dark, width: width - 8, height: 28 } as const;
    return (
      <Node width={width} height={height}>
        <Frame look="card" width={width} height={height} />
        <Faces
          bind="badge"
          shown="none"
          y={height / 2 - 20}
          ways={{
            none: <Node />,
            sure: <Text text="art_135" {...badge} color={0xffd34d} />,
            chance: <Text text="art_136" {...badge} color={0xe0c4ff} />,
          }}
        />
        <Item bind="item" look={null} size={76} y={10} />
        <Text bind="desLab" text="" size={22} lineHeight={22} outline={dark} wrap width={width - 6} height={46} y={28 - height / 2} />
      </Node>
    );
  });

export default empressAward(96);
