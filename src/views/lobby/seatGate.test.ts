/*
 * Checks `maySit` against a single configured room, the temple at level 1, with players who meet
 * one limit more from row to row. Plain messages and questions both end up in the list `said`,
 * where questions begin with "ask". A row passes if exactly the expected message appears and the
 * answer is true only without one.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import { GameServiceOptionData } from '#data/GameServiceOptionData';
import { PlayerRecord } from '#data/PlayerRecord';
import { Ui } from '#GameUtils/ports/Ui';
import { maySit } from './seatGate';

/**
 * Vitest moves `vi.mock` above the imports, so the list that its factory uses has to be hoisted,
 * too.
 */
const said = vi.hoisted((): string[] => []);
vi.mock('#common/navigation/overlays', () => ({
  alertTxt: (text: string, params: number[] = []) => said.push([text, ...params].join(' ')),
}));

beforeAll(() => {
  Ui.alert = (text) => said.push(`ask ${text}`);
  const limits = { MinVipLimit: 2, MinCannon: 100, MinScoreLimit: 5000, MaxScoreLimit: 90_000 };
  GameServiceOptionData.onReceiveData({ Options: [{ ServerID: 113, GameName: 'temple', Level: 1, ...limits }] });
});

// The limits themselves are allowed: a cannon of 100 and 90,000 gold pass, while 4,999 and 90,001
// gold don't.
test.each([
  // Room's level, VIP level, cannon, gold, and the message that is shown
  [2, 9, 9000, 50_000, ['tip_37']],
  [1, 1, 90, 0, ['ask tip_39']],
  [1, 2, 90, 0, ['tip_40100']],
  [1, 2, 100, 4999, ['tip_41 5,000']],
  [1, 2, 100, 90_001, ['game_339 90,000']],
  [1, 2, 100, 90_000, []],
])('choosing a table at level %i with VIP %i, the multiple %i and %i gold shows %j', (Level, VipLevel, Cannon, Score, words) => {
  // All rows share this list, so it is emptied in place.
  said.length = 0;
  PlayerRecord.replace({ VipLevel, Cannon, Score, PropInfo: [], CrabProp: [] });
  expect([maySit({ GameName: 'temple', Level }), said]).toEqual([words.length === 0, words]);
});
