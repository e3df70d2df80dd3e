import { Ladder as LadderScript } from '#common/forms/Ladder';
import { LadderStep } from '#common/forms/LadderStep';
import type { ConcreteComponent } from '#engine/Component';
import { Clip } from '#engine/draw/Clip';
import { part } from '../../Spec';
import { type Base, type Handler, handlers, tag } from '../../tag';
import { formsOf, parts } from './form';
import { Rows } from './rows';
import { Items } from './strip';

const { prefab, form } = formsOf({ ...parts, Items, Rows });
const width = 104;

const prize = ['0', '1'] as const;

/** A level of the ladder. On each track, its `awards` are one above the other. */
const step = (height: number, { awards, pales, wide }: Required<Pick<LadderProps, 'awards' | 'pales' | 'wide'>>) =>
  prefab(
    LadderStep,
    ({ Node, Frame, Claimable, Bar, Level, Items, Faces, Picture, RedPoint, TapArea }) => {
      const away = height / 4 + 8;
      const size = Math.min(88, Math.floor((height / 2 - 46) / awards));
      const [right, top] = [size / 2 - 2, (size * awards) / 2 - 2];
      return (
        <Node width={width} height={height}>
          <Node bindNode="light" active={false}>
            <Claimable width={width} height={height - 16} />
            <Frame look="own" width={width + 2} height={height - 14} />
          </Node>
          <Node width={width} height={30} parts={[part(Clip)]}>
            <Bar bind="bar" look="gold" width={width + 90} height={24} />
          </Node>
          <Level bind="bead" string="" />
          {prize.map((track, i) => (
            <Node y={i === 0 ? away : -away}>
              <Items bindAll="awards" size={size} columns={1} gap={3} />
              <Faces
                bindAll="states"
                shown="ahead"
                ways={{
                  // Covers the awards. Without it, a tap on them would explain the items instead.
                  claim: (
                    <Node>
                      <RedPoint x={right} y={top} />
                      {!wide && <TapArea width={94} height={size * awards} click={['onPrize', track]} />}
                    </Node>
                  ),
                  done: <Picture src="res/ui/kit/stamp" scale={0.8} />,
                  ahead: <Node />,
                  locked: <Picture src="res/ui/page/lock" scale={0.72} x={right - 4} y={top - 2} />,
                }}
              />
            </Node>
          ))}
          {wide && <TapArea bindNode="cover" width={width} height={height} click={['onPrize', '0']} active={false} />}
        </Node>
      );
    },
    { room: awards, pales },
  );

export interface LadderProps extends Base {
  /** The page's method for a tap on a prize that can be claimed. It gets the step and its `track`. */
  claim?: Handler;
  /** Whether a tap anywhere on a level with such a prize claims it. */
  wide?: boolean;
  /** The highest number of awards that a level has on a track. */
  awards?: number;
  /** Whether the next important level is always visible at the end. */
  pinned?: boolean;
  /** Whether awards are pale until the player reaches their level. */
  pales?: boolean;
}

// biome-ignore lint/suspicious/noExplicitAny: a page says what its steps are
const AnyLadder = LadderScript as ConcreteComponent<LadderScript<any>>;

/** Levels along a bar, each with its prizes on a free track and a paid one: `fill(steps)`, `scrollTo(step)`. */
export const Ladder = tag(
  AnyLadder,
  ({ claim, awards = 1, pinned = false, pales = false, wide = false, width: whole = 540, height = 314, ...base }: LadderProps) => {
    const row = step(height, { awards, pales, wide });
    const end = pinned ? width + 20 : 0;
    return form({ ...base, width: whole, height }, AnyLadder, { claim: handlers(claim) }, ({ Node, Frame, Rows, Use }) => (
      <Node>
        <Rows bind="list" row={row} horizontal claim="onClaim" gap={0} padding={12} width={whole - end} height={height} x={-end / 2} />
        {pinned && <Frame look="own" width={width + 14} height={height - 4} x={(whole - width) / 2 - 6} />}
        {pinned && <Use prefab={row} bind="ahead" x={(whole - width) / 2 - 6} />}
      </Node>
    ));
  },
);
