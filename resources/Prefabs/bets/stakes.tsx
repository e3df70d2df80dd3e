import { prefab } from '#prefab/kit/index';
import type { TextName } from '#prefab/tag';
import { toadStakes } from '#rules/room/bets';
import { cannons, Stakes } from '#views/fishing/bets/Stakes';

/** The four sums that players can bet. Each is shown with a larger heap of gold and a greater cannon, which fires the gold at a card. */
export const stakes = (names: readonly TextName[]) =>
  prefab(Stakes, ({ SideTab, Spine, Tabs }) => (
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
        >
          <Spine bindAll="cannons" src={`res/ani/pao/v${cannons[i]}`} play="stand" scale={0.26} x={76} y={-2} depth={2} />
        </SideTab>
      ))}
    </Tabs>
  ));

export default stakes(toadStakes);
