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

test.each([
  ['Player10000001', 1605, true],
  ['Bo', 999_999_999_999, true],
  ['WMWMWMWMWMWMWM', 999_999_999_999, false],
])('%s and %d share their row; whole: %s', (name, sum, areWhole) => {
  const root = board.instantiate();
  enterScene().node.addChild(root);
  const { own } = (root.getComponent(Board) as Board).ranks;
  own.show({ place: 1, name, score: sum, face: 1, own: true });
  const { words, score } = own;
  expect(words.node.x + words.node.width).toBeLessThan(score.node.x - score.node.width);
  expect([words, score].every(({ fullWidth, node }) => fullWidth <= node.width)).toBe(areWhole);
});
