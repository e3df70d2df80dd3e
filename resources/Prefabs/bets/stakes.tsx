import { prefab } from '#prefab/kit/index';
import type { TextName } from '#prefab/tag';
import { toadStakes } from '#rules/room/bets';
import { Stakes } from '#views/fishing/bets/Stakes';

/** Four stakes, each with a larger heap of gold. */
export const stakes = (names: readonly TextName[]) =>
  prefab(Stakes, ({ SideTab, Tabs }) => (
    <Tabs>
      {names.map((name, i) => (
        <SideTab
          bindAll="toggles"
          text={name}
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

export default stakes(toadStakes);
