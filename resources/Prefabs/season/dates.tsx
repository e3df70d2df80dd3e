import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { SeasonDates } from '#views/season/SeasonDates';

/** The season's week, with its dates below. In a narrow place the text has two lines, and the dates have no plate. */
export const seasonDates = (textWidth: number, isNarrow = false) =>
  prefab(SeasonDates, ({ Node, Text, Period }) => (
    <Node width={textWidth} height={80}>
      <Text
        bind="dayLab"
        text=""
        size={23}
        lineHeight={25}
        outline={dark}
        width={textWidth}
        height={isNarrow ? 57 : 32}
        wrap={isNarrow}
        y={isNarrow ? 32 : 20}
      />
      {isNarrow ? (
        <Text bind="timeLab" string="" size={22} outline={dark} width={textWidth} height={30} y={-16} />
      ) : (
        <Period bind="timeLab" width={300} y={-20} />
      )}
    </Node>
  ));

export default seasonDates(380);
