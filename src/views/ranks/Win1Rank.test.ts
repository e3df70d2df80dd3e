/*
 * Replaces showWin with a promise that the test settles itself, then counts the calls before and
 * after that moment.
 */
import { expect, test, vi } from 'vitest';
import { Mgr } from '#common/Mgr';
import { RecodeData } from '#data/RecodeData';
import { Win1Rank } from './Win1Rank';

test('further taps on the rankings of bombs do nothing until these have been closed', async () => {
  vi.spyOn(RecodeData, 'sendRecodeById').mockReturnValue(undefined);
  let close = () => {};
  const show = vi.spyOn(Mgr, 'showWin').mockImplementation(
    () =>
      new Promise((closed) => {
        // Keeps the resolver, so that calling close stands for the player closing the window.
        close = closed;
      }),
  );
  const window = new Win1Rank();
  const opened = window.onHuanleZha();
  await window.onHuanleZha();
  expect(show).toHaveBeenCalledOnce();
  close();
  await opened;
  void window.onHuanleZha();
  expect(show).toHaveBeenCalledTimes(2);
});
