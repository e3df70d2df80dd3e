/*
 * Drives SeatFiring with a fake room and fake seats, and records how the cannons turn and which
 * bullets leave them. A seat's `fire` only stores its callback, so each test decides when the shot
 * leaves the barrel by calling `release`. What is fixed at the trigger can thus be told apart from
 * what is looked up at the release. Chair 0 is the player's own, chairs 1 and 2 belong to others.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import type { GameFireResp, GameScene } from '#cache/proto/schema';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import { loadTables } from '#data/testing/content';
import { G } from '#GameUtils/G';
import { fakeRoom } from '../testing/fakeRoom';
import { SeatFiring } from './firing';

const lists = { BulletType: [0, 0, 0, 0], BulletTimes: [10, 10, 10, 10], UserScore: [], GameType: [], BombPID: [], FishInfo: [] };
const scene: GameScene = { ...lists, MatchBullet: [], MatchScore: [], MatchIntegral: [], RechInfo: [], BuffInfo: [] };
const own = 0;
const fish = 50;

/** The direction and the number of each bullet that left another player's cannon. */
let bullets: [number, number][];
let turned: number[];
let firing: SeatFiring;
let isFishAlive: boolean;
let release: () => void;
let onShoot: ReturnType<typeof vi.fn>;

beforeAll(async () => {
  vi.spyOn(console, 'debug').mockImplementation(() => {});
  await loadTables();
});

beforeEach(() => {
  [bullets, turned, isFishAlive] = [[], [], true];
  onShoot = vi.fn();
  PlayerRecord.replace({ PropInfo: [], CrabProp: [], UserID: 7 });
  GameSceneData.onPlayerSitDown({ Info: [0, 1, 2].map((ChairID) => ({ ChairID, UserID: 7 + ChairID })) });
  // Each test gets its own copy, so changes to the received scene can't reach the next test.
  GameSceneData.onReceiveData(structuredClone(scene));
  const room = fakeRoom({
    shooting: { onShoot },
    fish: { getFishById: (id: number) => (id === fish ? [{ chkIsLive: () => isFishAlive }] : []) },
    bullets: {
      chkCanShoot: () => true,
      addFirendBullet: (_from: object, angle: number, id: number) => bullets.push([Math.round(angle), id]),
    },
  });
  const seat = (chair: number | null | undefined) => ({
    isSelf: chair === own,
    cannonPoint: { x: 305, y: 86 },
    setCannoeRotation: (degrees: number) => turned.push(Math.round(degrees)),
    fire: (call: () => void) => {
      release = call;
    },
  });
  firing = new SeatFiring(room, seat, () => seat(own));
});

/**
 * The message counts 270 degrees as straight up, so this shot points 30 degrees to the right of
 * it.
 */
const shot = (more: Partial<GameFireResp>): GameFireResp => ({
  ChairID: 1,
  BulletID: [300, 301, 302],
  Angle: (30 + 270) * G.BulletAngleConverTo,
  ...more,
});

// The headings follow the order of the bullet ids. Without a target the side bullets leave 20
// degrees off the middle one (30, 50, 10), with a living target 52 degrees (30, 82, -22). Chair 2
// sits opposite, which adds 180 degrees.
test.each<[string, Partial<GameFireResp>, number[]]>([
  ['beside the player', {}, [30, 50, 10]],
  ['across the table', { ChairID: 2 }, [210, 230, 190]],
  ['at a fish', { FishID: fish }, [30, 82, -22]],
  ['at a fish that has gone', { FishID: fish + 1 }, [30, 50, 10]],
])('the three bullets of a seat %s', (_, more, headings) => {
  firing.onGameFire(shot(more));
  expect([turned, bullets]).toEqual([headings.slice(0, 1), []]);
  release();
  // All three bullets carry 300, the id in the list that `numbersOfShot` divides.
  expect(bullets).toEqual(headings.map((heading) => [heading, 300]));
});

test("if a fish dies before the shot leaves the barrel, the bullets don't follow it", () => {
  firing.onGameFire(shot({ FishID: fish }));
  isFishAlive = false;
  release();
  expect(bullets.map(([heading]) => heading)).toEqual([30, 50, 10]);
});

test("the player's cannon turns to the finger, but never below the horizon, and the shot leaves the barrel a moment later", () => {
  firing.doShoot({ x: 900, y: 0 });
  expect([turned, onShoot.mock.calls]).toEqual([[85], []]);
  firing.doRotCannon({ x: 305, y: 700 });
  release();
  // The shot keeps the 85 degrees from the touch, although the cannon has since turned to 0. The
  // muzzle is 96 units from (305, 86): 305 + 96 · sin 85° ≈ 400.6 and 86 + 96 · cos 85° ≈ 94.4.
  expect(onShoot).toHaveBeenCalledWith({ x: expect.closeTo(400.6, 0), y: expect.closeTo(94.4, 0) }, 85);
  // The server's echo of the player's own shot must neither turn the cannon nor add bullets.
  firing.onGameFire(shot({ ChairID: own }));
  expect([turned, bullets]).toEqual([[85, 0], []]);
});
