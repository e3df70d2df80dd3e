import { beforeAll, expect, test } from 'vitest';
import { Mgr } from '#common/Mgr';
import { arrival } from '#common/testing/content';
import { textsOf } from '#common/testing/scene';
import WinSpBlindBox from '../../../../resources/Win1/WinSpBlindBox';
import { hear, openRoom, prepareRooms } from '../testing/openRoom';
import type { WinSpBlindBox as Game } from './WinSpBlindBox';

beforeAll(() => prepareRooms({ 'Win1/WinSpBlindBox': WinSpBlindBox }));

test('a tap before the server has told what is in the boxes chooses none', async () => {
  const { clock } = openRoom();
  Mgr.showWin1('WinSpBlindBox');
  await arrival();
  clock.play(0.5);
  const game = Mgr.getWin1()?.getComponent('WinSpBlindBox') as Game;
  game.onBoxBtnClicked(null, '1');
  clock.play(2);
  const Award = [700, 800, 900].map((Score, i) => ({ ID: i + 1, Score }));
  hear('LuckBoxDeadInfoResp', { luckBoxCfg: [1, 2, 3].map((Level) => ({ Level, Award })) });
  game.onBoxBtnClicked(null, '2');
  clock.play(3);
  expect(textsOf(game.node)).toEqual(expect.arrayContaining(['700', '800', '900']));
});
