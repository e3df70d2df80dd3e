import { BoxTrack } from '#common/forms/BoxTrack';
import { type Base, type Handler, handlers, tag } from '../../tag';
import { formsOf, parts } from './form';
import { Items } from './strip';

const { form } = formsOf({ ...parts, Items });

export interface BoxesProps extends Base {
  /** The highest number of boxes. */
  count?: number;
  /** The page's method that opens a box. It gets the box's record. */
  open?: Handler;
  /** Whether the prizes themselves are shown instead of boxes. */
  prizes?: boolean;
  /** A text after the numbers, such as "%". */
  unit?: string;
}

/** A bar with boxes that open when enough points are reached: `fill(points, boxes)`. */
export const Boxes = tag(BoxTrack, ({ count = 5, open, prizes = false, unit, width = 574, height = 122, ...base }: BoxesProps) => {
  const bar = width - 44;
  const end = 30;
  const step = (bar - end) / count;
  return form(
    // The preview must cover whatever is beside the boxes.
    { width, height, depth: 1, ...base },
    BoxTrack,
    { open: handlers(open), reach: 1 - end / bar, unit },
    ({ Frame, Bar, Box, TapArea, Node, Items, Faces, RedPoint, Picture }) => (
      <Frame look="row">
        <Bar bind="bar" look="gold" width={bar} height={26} y={-29} />
        {Array.from({ length: count }).flatMap((_, i) => {
          const x = (i + 1) * step - bar / 2;
          const marks = { ready: <RedPoint x={36} y={34} />, taken: <Picture src="res/ui/kit/stamp" scale={0.8} />, shut: <Node /> };
          return [
            <Box bindAll="boxes" chest={!prizes} x={x} y={21} />,
            ...(prizes ? [<Items bindAll="prizes" size={74} x={x} y={31} />, <Faces bindAll="marks" x={x} y={31} ways={marks} />] : []),
            <TapArea width={Math.min(step, 100)} height={height} x={x} click={['onBox', `${i}`]} />,
          ];
        })}
        <Node bindNode="preview" depth={5} active={false}>
          <Frame look="tip" width={180} height={96} />
          <Items bind="awards" size={70} />
        </Node>
      </Frame>
    ),
  );
});
