/*
 * Checks when the ledger books a win, and that no order of events books it twice. The ledger books
 * into a plain array of four balances. The manual clock is installed first, because each debt
 * takes its due time from the clock when it is noted.
 */
import { beforeEach, expect, test } from 'vitest';
import { ManualClock } from '#engine/time/ManualClock';
import { Ledger } from './Ledger';

let clock: ManualClock;
let balances: number[];
let ledger: Ledger;

beforeEach(() => {
  clock = ManualClock.install();
  balances = [0, 0, 0, 0];
  ledger = new Ledger((chair, score) => {
    balances[chair] = (balances[chair] ?? 0) + score;
  });
});

type Catch = ReturnType<Ledger['owe']>;

// A win is overdue after 90 seconds, so 89 leave it unpaid and 91 pay it. Later calls of `pay`
// find the debt gone and book nothing.
test.each<[string, (claim: Catch) => void, number]>([
  ['its show ends', (claim) => claim.pay(), 100],
  ['its show ends twice', (claim) => [claim.pay(), claim.pay()], 100],
  ['the seat empties and the show goes on', (claim) => [ledger.payAll(1), claim.pay()], 100],
  ['the scene ends', (claim) => [ledger.payAll(), claim.pay()], 100],
  ['another seat empties', () => ledger.payAll(2), 0],
  ['the show takes long', () => [clock.pass(89), ledger.payOverdue()], 0],
  ['the show takes too long', (claim) => [clock.pass(91), ledger.payOverdue(), claim.pay()], 100],
  ['the server tells the balance first', (claim) => [ledger.settle(), claim.pay(), ledger.payAll()], 0],
  ["the server tells another chair's balance", (claim) => [ledger.settle(2), claim.pay()], 100],
])('a catch of 100 when %s', (_, happens, paid) => {
  happens(ledger.owe(1, 100));
  expect(balances).toEqual([0, paid, 0, 0]);
});

test("a win that is added while the others are being paid isn't lost", () => {
  const paid: number[] = [];
  const generous: Ledger = new Ledger((_, score) => {
    paid.push(score);
    if (score > 1) generous.owe(0, score - 1);
  });
  generous.owe(0, 3);
  // Debts added during the loop are visited by the same loop, so this call already pays 3, 2 and
  // 1, and the next one finds nothing.
  generous.payAll();
  generous.payAll();
  expect(paid).toEqual([3, 2, 1]);
});
