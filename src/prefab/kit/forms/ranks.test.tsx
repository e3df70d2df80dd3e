/*
 * Checks that name and score fit into the player's own row of a ranking 588 wide. Each case builds
 * a new board through `ownRow`, which puts it into a scene, then fills the row with `show` and
 * compares the labels' widths with those of their nodes.
 */
import { afterEach, expect, test } from 'vitest';
import type { RankList } from '#common/forms/RankList';
import { enterScene } from '#common/testing/scene';
import { Component } from '#engine/Component';
import { stage } from '#engine/Stage';
import { prefab } from '../index';

class Board extends Component {
  readonly ranks!: RankList;
}

const board = prefab(Board, ({ Node, Ranks }) => (
  <Node>
    <Ranks bind="ranks" width={588} />
  </Node>
));

afterEach(() => stage.scene?.destroy());

function ownRow() {
  const root = board.instantiate();
  enterScene().node.addChild(root);
  return (root.getComponent(Board) as Board).ranks.own;
}

// The name grows to the right from its x and the score to the left, hence plus for one and minus
// for the other. The last case may be squeezed but still must not overlap.
test.each([
  ['Player10000001', 1605, true],
  ['Bo', 999_999_999_999, true],
  ['WMWMWMWMWMWMWM', 999_999_999_999, false],
])('%s and %d fit into one row (without being cut: %s)', (name, sum, areWhole) => {
  const own = ownRow();
  own.show({ place: 1, name, score: sum, face: 1, own: true });
  const { words, score } = own;
  expect(words.node.x + words.node.width).toBeLessThan(score.node.x - score.node.width);
  expect([words, score].every(({ fullWidth, node }) => fullWidth <= node.width)).toBe(areWhole);
});

// The board keeps the default of one award, so four awards take room from the texts. A ratio of
// 0.6 means that a text 100 wide got only 60.
test('next to four awards, the name and the score are still readable', () => {
  const own = ownRow();
  const awards = [10000, 10001, 10003, 10006].map((ID) => ({ ID, Counts: 3 }));
  own.show({ place: 13, name: 'Player10000002', score: 13_700_000, face: 1, own: true, awards });
  const shrunk = [own.words, own.score].map(({ fullWidth, node }) => node.width / fullWidth);
  expect(Math.min(...shrunk)).toBeGreaterThan(0.6);
});
