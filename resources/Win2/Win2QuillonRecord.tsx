/*
 * Prepares two tables that share the same space, five rows bound as `toadRows` and three as
 * `duelRows`, so the component can show the one that fits the bet. Twenty hidden pictures,
 * collected in `points`, lie over both and serve either table.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { Win2QuillonRecord } from '#views/fishing/bets/Win2QuillonRecord';

/**
 * One column for each result: x = -320 + round * 38.5 runs from -320 to 411.5, right of the row
 * icons and inside the rows' edge at 435. The pictures have no height of their own here and start
 * inactive.
 */
const rounds = Array.from({ length: 20 }, (_, i) => i);

/** The results of the last twenty bets, with the newest on the right. */
export default prefab(Win2QuillonRecord, ({ Frame, Node, Picture, Window }) => (
  <Window theme="treasure" title="tip_814" width={940} height={540}>
    <Node bindNode="toadRows">
      {[1, 2, 3, 4, 5].map((element) => (
        <Node y={216 - 78 * element}>
          <Frame look={element % 2 ? 'well' : 'row'} width={870} height={74} />
          <Picture src={`res/img/bets/element_${element}`} scale={0.56} x={-392} />
        </Node>
      ))}
    </Node>
    <Node bindNode="duelRows">
      {[1, 2, 3].map((side) => (
        <Node y={260 - 130 * side}>
          <Frame look={side % 2 ? 'well' : 'row'} width={870} height={124} />
          <Picture src={`res/img/bets/side_${side}`} scale={0.7} x={-384} />
        </Node>
      ))}
    </Node>
    {rounds.map((round) => (
      <Picture bindAll="points" src="res/img/bets/element_1" scale={0.31} x={-320 + round * 38.5} active={false} />
    ))}
  </Window>
));

export const answers: Answers = {
  // Twenty results to match the twenty pictures, each from 1 to 5 like the rows of the five-row
  // table.
  FiveColourAwardLogResp: () => ({ Info: [3, 1, 1, 4, 5, 2, 2, 5, 3, 1, 4, 4, 2, 5, 1, 3, 3, 2, 4, 1] }),
};
