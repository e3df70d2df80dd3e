import { prefab } from '../../src/prefab/kit';
import { Shown } from './pages/Shown';

/** The element of each period. */
const past = [3, 1, 1, 4, 5, 2, 2, 5, 3, 1, 4, 4, 2, 5, 1, 3, 3, 2, 4, 1];
const [width, height] = [39, 78];
const x = (period: number) => -330 + period * width;
const y = (element: number) => 138 - (element - 1) * height;

/** Where the last twenty bets were won, the newest at the right. A duel's has three rows. */
export default prefab(Shown, ({ Frame, Node, Picture, Window }) => (
  <Window theme="treasure" title="tip_814" width={940} height={540}>
    {[1, 2, 3, 4, 5].map((element) => (
      <Node y={y(element)}>
        <Frame look={element % 2 ? 'well' : 'row'} width={870} height={74} />
        <Picture src={`res/img/bets/element_${element}`} scale={0.56} x={-392} />
      </Node>
    ))}
    {past.map((element, i) => (
      <Picture src={`res/img/bets/element_${element}`} scale={i === past.length - 1 ? 0.4 : 0.31} x={x(i)} y={y(element)} />
    ))}
  </Window>
));
