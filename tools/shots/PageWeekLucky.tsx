/*
 * Draws three boxes in a row under the days of the week, the chosen one bright with a countdown,
 * the others dimmed with a lock. Every difference between the boxes comes from comparing their
 * index with `chosen`. The prizes are not in the layout; `sample` hands them to the cells after
 * the build.
 */
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { breathes } from '../../src/prefab/kit/moves';
import { chooseTab, fillCells, Shown, startClocks } from './pages/Shown';
import { Days, dark, weekWindow } from './pages/week';

/**
 * Counted from zero, so the middle box, at x = 0; its neighbours stand 292 to either side.
 */
const chosen = 1;

/** Three boxes a day, of which the player opens one; who recharges that day gets them all. */
const page = prefab(Shown, ({ Page, Node, Prize, Frame, Light, Picture, Item, Text, Countdown, TapArea, Button, Glint }) => (
  <Page theme="vip">
    <Days today={3} click="tapped" y={208} />
    {[0, 1, 2].map((i) => (
      <Node x={(i - 1) * 292} y={30}>
        {i === chosen ? (
          <Prize width={272} height={284} color={0x9a3ae0} rays={0xffe07a} />
        ) : (
          <Frame look="card" width={268} height={270}>
            <Light width={268} height={230} opacity={120} />
          </Frame>
        )}
        <Picture src={`res/img/prizes/box_${i + 1}`} scale={1.16} y={-44} opacity={i === chosen ? 255 : 170} />
        <Item look={i === chosen ? 'cell_gold' : 'cell'} size={i === chosen ? 124 : 104} y={58} />
        {i === chosen ? (
          <Node y={-110}>
            <Frame look="well" width={206} height={42} />
            <Countdown size={27} outline={dark} />
          </Node>
        ) : (
          <Picture src="res/ui/page/lock" scale={1.1} x={94} y={98} />
        )}
        {i === chosen && <Glint x={-96} y={100} />}
        <TapArea width={268} height={270} click="tapped" />
      </Node>
    ))}
    <Text text="game_1113" size={25} outline={dark} fade={0xffec9a} width={850} height={36} y={-140} />
    <Button text="game_1108" look="yellow" width={330} height={74} size={32} y={-200} click="tapped" parts={[breathes(0.03)]} />
  </Page>
));

export default weekWindow(page);

export const sample = (root: Node) => {
  chooseTab(root, 2);
  // 11 hours, 15 minutes and 30 seconds, given in seconds, for the countdown in the chosen box.
  startClocks(root, 11 * 3600 + 930);
  // One pair of id and amount for each box, from the left, so the chosen box gets 10018.
  fillCells(root, [
    [0, 500_000],
    [10018, 1],
    [1, 100],
  ]);
};
