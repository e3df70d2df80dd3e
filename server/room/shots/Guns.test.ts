/*
 * Fires bullets and reports their hits at a test table, then compares what the guests hear with
 * the coins on the account. The random number decides whether a hit catches: 0 does, and 0.999
 * lets the fish live. Guests who don't shoot serve as witnesses, because a catch is told to the
 * whole table. Robots' shots come from the table itself while time passes.
 */
import { describe, expect, it } from 'vitest';
import { openTable, type TestGuest } from '../../testing/openTable';
import { type Kind, kinds } from '../balance/tables';

/** With this random number, every bullet that counts catches its fish. */
const lucky = () => 0;

describe('Guns', () => {
  it('lets a bullet hit only once, and only if it was paid', () => {
    const { table, sit } = openTable({ random: lucky });
    const [anna, bert] = [sit({ Score: 25 }), sit()];
    const [fish] = table.sea.inView(table.clock.now());
    const hit = (BulletID: number) => table.guns.hit('GameCrash', anna.seat, { BulletID, FishID: fish?.id });
    table.guns.fire(bert.seat, { BulletID: [3] });
    // Bullet 3 is Bert's, but ids below 30,000 are looked up at the seat that reports. Anna has no
    // such bullet, so nothing lands.
    hit(3);
    expect(bert.hear('GameCrash')).toEqual([]);
    // At 10 coins a bullet, 25 coins pay for two, and bullet 9 is refused. The second bullet 6
    // replaces the first, so a single one is in flight although both were paid. The first entry
    // below is Bert's shot.
    for (const BulletID of [6, 6, 9]) table.guns.fire(anna.seat, { BulletID: [BulletID] });
    expect(anna.hear('GameFire').map(({ ResCode, UserScore }) => [ResCode, UserScore])).toEqual([
      [0, 10],
      [0, 10],
      [0, 10],
      [1, undefined],
    ]);
    hit(9);
    expect(bert.hear('GameCrash')).toEqual([]);
    for (let i = 0; i < 3; i++) hit(6);
    const worth = fish?.swimmer.kind.worth[0] ?? 0;
    expect(bert.hear('GameCrash')).toMatchObject([{ ChairID: anna.seat.chair, DeadInfo: [{ ID: fish?.id, Score: 10 * worth }] }]);
    expect(anna.account.profile.Score).toBe(5 + 10 * worth);
  });

  it('ignores hits of fish that are caught, elsewhere, or still to come', () => {
    const { table, pass, sit } = openTable({ random: lucky });
    const anna = sit();
    const hits = (FishID: number) => {
      // Each report uses up the bullet even when it catches nothing, so every try needs a newly
      // paid one.
      table.guns.fire(anna.seat, { BulletID: [3] });
      table.guns.hit('GameCrash', anna.seat, { BulletID: 3, FishID });
      return anna.hear('GameCrash').length;
    };
    const [coming] = table.sea.send(kinds.get(1) as Kind, table.clock.now(), 1, 75);
    expect(hits(coming?.id ?? 0)).toBe(0);
    pass(8);
    // The first hit catches the fish, and the second finds it gone.
    for (const caught of [1, 0]) expect(hits(coming?.id ?? 0)).toBe(caught);
    expect(hits(999_999)).toBe(0);
  });

  it.each([
    ['duck', 318, 60, ({ hear }: TestGuest) => hear('SwellFishTimesResp').map(({ Times }) => Times)],
    ['devouring chest', 57, 120, ({ hear }: TestGuest) => hear('Boxscore').map(({ FishScore = 0 }) => FishScore / 10)],
  ])('makes a %s worth more with every hit, and pays the worth that was shown last', (_, kind, least, worths) => {
    let random = 0.999;
    const { table, pass, sit } = openTable({ random: () => random });
    const anna = sit();
    const [fish] = table.sea.send(kinds.get(kind) as Kind, table.clock.now(), 1, 75);
    pass(12);
    const hit = () => {
      table.guns.fire(anna.seat, { BulletID: [3] });
      table.guns.hit('GameCrash', anna.seat, { BulletID: 3, FishID: fish?.id });
    };
    for (let i = 0; i < 3; i++) hit();
    expect(worths(anna)).toEqual([least + 1, least + 2, least + 3]);
    // `land` reads the worth before it counts the hit. The fourth hit of the duck therefore pays
    // 60 + 3 = 63 times the multiple, which is what the third hit has shown.
    random = 0;
    hit();
    expect(anna.hear('GameCrash')[0]?.DeadInfo).toMatchObject([{ Score: 10 * (least + 3) }]);
  });

  it('lets robots catch fish, even if a client reports only misses', () => {
    const { table, pass, sit } = openTable({ robots: 3 });
    const anna = sit();
    for (let second = 0; second < 60; second++) {
      pass(1);
      const bullets = anna.hear('GameFire').flatMap((shot) => shot.BulletID);
      // A false report for a robot returns before the bullet lands, so the bullet stays in flight.
      // When `fire` later replaces it, its price comes back as `lost`, and it counts as a hit on
      // the fish that the robot aims at.
      for (const BulletID of bullets) table.guns.hit('GameCrash', anna.seat, { BulletID, FishID: 999_999 });
    }
    expect(anna.hear('GameCrash')).not.toEqual([]);
  });

  it('lets one client at a time report the hits of robots, and another one if that client is silent', () => {
    const { table, pass, sit } = openTable({ robots: 1 });
    const [anna, bert] = [sit(), sit()];
    pass(60);
    const helped = [anna, bert].map((guest) => guest.hear('GameFire').map(({ Help }) => Help));
    expect(helped[0]?.length).toBeGreaterThan(100);
    expect(helped[0]?.map((help, shot) => help !== helped[1]?.[shot])).not.toContain(false);
    // Nobody reports anything here. A helper's turn ends when more than 40 further shots stay
    // unheard, so over 100 shots give both guests a turn.
    for (const help of [true, false]) expect(helped[0]).toContain(help);
    table.leave(bert.seat);
    pass(20);
    // With one person left, the next helper is that person again: (0 + 1) % 1 = 0.
    expect(anna.hear('GameFire').map(({ Help }) => Help)).not.toContain(false);
  });
});
