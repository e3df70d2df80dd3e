import { prefab } from '#prefab/kit/index';
import { SeasonDates } from '#views/season/SeasonDates';

const dark = 0x220a4c;

/** The season's week and its dates, in one or two lines above them. */
export const seasonDates = (textWidth: number, width: number, lines = 1) =>
  prefab(SeasonDates, ({ Node, Text, Period }) => (
    <Node width={textWidth} height={80}>
      <Text
        bind="dayLab"
        text=""
        size={23}
        lineHeight={25}
        outline={dark}
        width={textWidth}
        height={7 + lines * 25}
        wrap={lines > 1}
        y={8 + lines * 12}
      />
      <Period bind="timeLab" width={width} y={-20} />
    </Node>
  ));

export default seasonDates(380, 300);
