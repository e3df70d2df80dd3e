import { prefab } from '#prefab/kit/index';
import type { TextName } from '#prefab/tag';
import { Stakes } from '#views/fishing/bets/Stakes';

/** Four stakes, each with a larger heap of gold, by the number of the first one's text. */
export const stakes = (first: number) =>
  prefab(Stakes, ({ SideTab, Tabs }) => (
    <Tabs>
      {[0, 1, 2, 3].map((i) => (
        <SideTab
          bindAll="toggles"
          text={`CfgConfig${first + i}` as TextName}
          icon={`res/ui/goods/gold_${i + 3}`}
          iconScale={0.5}
          checked={i === 0}
          width={180}
          height={66}
          x={-285 + i * 190}
          click={['onSelectBet', `${i + 1}`]}
        />
      ))}
    </Tabs>
  ));

export default stakes(100901);
