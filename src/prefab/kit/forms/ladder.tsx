import { LadderStep } from '#common/forms/LadderStep';
import { Rows as RowsScript } from '#common/forms/Rows';
import type { ConcreteComponent } from '#engine/Component';
import { Clip } from '#engine/draw/Clip';
import { part } from '../../Spec';
import { tag } from '../../tag';
import { formsOf, parts } from './form';
import { Rows, type RowsProps } from './rows';
import { Items } from './strip';

const { prefab } = formsOf({ ...parts, Items });
const width = 104;

const prize = ['0', '1'] as const;

const step = (height: number) =>
  prefab(LadderStep, ({ Node, Frame, Claimable, Bar, Level, Items, Faces, Picture, RedPoint, TapArea }) => {
    const away = height / 4 + 8;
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
            <Items bindAll="awards" size={88} />
            <Faces
              bindAll="states"
              shown="ahead"
              ways={{
                claim: <RedPoint x={42} y={42} />,
                done: <Picture src="res/ui/kit/stamp" scale={0.8} />,
                ahead: <Node />,
                locked: <Picture src="res/ui/page/lock" scale={0.72} x={38} y={40} />,
              }}
            />
            <TapArea width={94} height={94} click={['onPrize', track]} />
          </Node>
        ))}
      </Node>
    );
  });

// biome-ignore lint/suspicious/noExplicitAny: a page says what its steps are
const AnyRows = RowsScript as ConcreteComponent<RowsScript<any>>;

/** Levels along a bar, with what each brings on a free track and a paid one: `fill(steps)`, `scrollTo(step)`. */
export const Ladder = tag(AnyRows, ({ height = 314, ...props }: Omit<RowsProps, 'row' | 'horizontal'>) =>
  Rows({ gap: 0, padding: 12, ...props, height, horizontal: true, row: step(height) }),
);
