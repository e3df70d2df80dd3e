import { Draws as DrawsScript } from '#common/forms/Draws';
import { type Base, type Handler, handlers, type TextName, tag } from '../../tag';
import { ink } from '../letters';
import { formsOf, parts } from './form';

const { form } = formsOf(parts);

export interface DrawsProps extends Base {
  /** The keys of the buttons' texts, and the values for {a} in them. */
  texts: readonly [one: TextName, ten: TextName];
  params?: readonly [one: number | string, ten: number | string];
  /** The id of the item that draws are paid with, or the path of a picture if they are paid with points. */
  item: number | string;
  costs?: readonly [one: number, ten: number];
  /** How many draws each button makes. */
  counts?: readonly [one: number, ten: number];
  /** The page's method that draws. It gets the number of draws. */
  draw?: Handler;
  /** The page's method that opens the place where players get more of the item. */
  lacks?: Handler;
  /** For items that can't be bought: the buttons look disabled if the player can't pay, and there is no plus button. */
  pales?: boolean;
  /** Whether the buttons are one below the other. */
  column?: boolean;
}

const [looks, high, gap] = [['green', 'yellow'] as const, 72, 12];

/** Two buttons, for one draw and for ten, and above them what the player can pay with: `have = count`. */
export const Draws = tag(DrawsScript, (props: DrawsProps) => {
  const {
    texts,
    params,
    item,
    costs = [1, 10],
    counts = [1, 10],
    draw,
    lacks,
    pales = false,
    column,
    width = column ? 250 : 480,
    ...base
  } = props;
  const wide = column ? width : (width - gap) / 2;
  const height = 50 + high * (column ? 2 : 1) + (column ? gap : 0);
  const coin = typeof item === 'string' ? item : `res/img/item/item_${item}`;
  const given = { item: typeof item === 'number' ? item : 0, counts, costs, draw: handlers(draw), lacks: handlers(lacks), pales };
  return form({ ...base, width, height }, DrawsScript, given, ({ Node, Count, Button, Text, Row, Picture }) => (
    <Node>
      <Count
        bind="owned"
        icon={coin}
        iconScale={0.56}
        plus={lacks && !pales ? 'onPlus' : undefined}
        width={Math.min(width, 210)}
        y={height / 2 - 21}
      />
      {texts.map((text, i) => {
        const letters = { size: 24, outline: ink[looks[i] ?? 'green'] } as const;
        const place = column
          ? { y: height / 2 - 50 - high / 2 - i * (high + gap) }
          : { x: (i - 0.5) * (wide + gap), y: (high - height) / 2 };
        return (
          <Button bindAll="buttons" string="" look={looks[i]} width={wide} height={high} click={['onDraw', `${i}`]} rest={1} {...place}>
            <Text text={text} params={params && [params[i] ?? '']} {...letters} width={wide - 36} height={30} y={17} />
            <Row y={-13} height={32} gap={4} fit>
              <Node width={34} height={32}>
                <Picture src={coin} scale={0.4} />
              </Node>
              <Text string={`${costs[i]}`} {...letters} />
            </Row>
          </Button>
        );
      })}
    </Node>
  ));
});
