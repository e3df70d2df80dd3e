/*
 * Shows a track of six boxes, four tabs for weeks and a list of days, and exports the page by way
 * of `sailWindow`. The tabs are settled in the layout, while `sample` fills the track and the list
 * to suit a tenth day.
 */
import { BoxTrack } from '#common/forms/BoxTrack';
import type { Claim } from '#common/forms/ClaimRow';
import { Rows } from '#common/forms/Rows';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { Shown } from './pages/Shown';
import { dark, sailWindow } from './pages/sail';

/**
 * The first two tabs show these names. The other two show a lock and 7 * i - 10 instead, which
 * gives 4 and 11; the 10 there is the progress that `sample` gives the track.
 */
const weeks = ['game_1315', 'game_1316', 'game_1317', 'game_1318'] as const;

/** Signing in for thirty days in four weeks, and what so many days bring. */
const page = prefab(Shown, ({ Page, Tabs, SideTab, Text, Picture, Boxes, Claims, Node }) => (
  <Page theme="festival">
    <Boxes prizes count={6} open="tapped" width={714} height={122} y={194} />
    <Tabs y={100}>
      {weeks.map((week, i) => (
        <SideTab string="" checked={i === 1} width={174} height={54} x={(i - 1.5) * 180} click="tapped">
          {i < 2 ? (
            <Text text={week} size={25} outline={dark} width={150} height={36} y={2} />
          ) : (
            <Node y={2}>
              <Text text="game_1094" params={[7 * i - 10]} size={22} color={0xffe0b4} outline={dark} width={130} height={32} x={-14} />
              <Picture src="res/ui/page/lock" scale={0.6} x={66} />
            </Node>
          )}
        </SideTab>
      ))}
    </Tabs>
    <Claims awards={3} claim="tapped" go="tapped" width={724} height={326} y={-98} />
  </Page>
));

export default sailWindow(page);

export const sample = (root: Node) => {
  // Ten days pass the boxes at 3, 5 and 7, of which only two are taken, so the third is left open.
  root.getComponentInChildren(BoxTrack)?.fill(
    10,
    [3, 5, 7, 15, 21, 30].map((at, i) => ({
      at,
      taken: i < 2,
      awards: i === 4 ? [10250, 1, 30 * 86_400] : i === 5 ? [2, 1000] : [0, 200_000 + i * 150_000],
    })),
  );
  // `rest` is spread last and so can replace any field. Progress is capped at 3000: day 10 shows
  // 3000 of 3500, and day 11 is full and brings 55,000 of id 0.
  const day = (number: number, state: Claim['state'], need: number, rest: Partial<Claim> = {}): Claim => ({
    text: 'voyage_day_bet',
    params: [number, need],
    have: Math.min(need, 3000),
    need,
    state,
    awards: [
      [0, 5000 * number],
      [10001, 5],
      [10022, 3],
    ],
    ...rest,
  });
  root
    .getComponentInChildren(Rows)
    ?.fill([
      day(11, 'claim', 3000),
      day(10, 'go', 3500, { lead: 'game_1071' }),
      day(12, 'wait', 4500),
      day(13, 'wait', 4500),
      day(8, 'done', 3000),
    ]);
};
