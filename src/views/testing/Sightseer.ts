import { Mgr } from '#common/Mgr';
import type { WindowName } from '#common/navigation/names';
import { moonWindow } from '#common/navigation/specialRoom';
import { entries } from '#common/windows/entries';
import { ActivityData } from '#data/ActivityData';
import type { Node } from '#engine/Node';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { type ActivityName, pageIds } from '#rules/activities';
import type { Clock } from '../../../server/Clock';
import { Calendar } from '../../../server/calendar';
import type { Person } from './Person';
import type { WholeGame } from './WholeGame';

const day = 24 * 60 * 60;

/** Windows that exist only during their festival. */
const festivals: Partial<Record<string, ActivityName>> = {
  Win1ActivityDE: 'eggs',
  Win1ActivityQLSF: 'qilin',
  Win1XunShouDaZuoZhan: 'taming',
  Win1QiXiCG: 'love',
  Win1QiXiJQJH: 'carnival',
  Win1HuaHaoYueYuan: 'moon',
  Win1HHYUFirstEnter: 'moon',
  Win1QiHangShengDian: 'voyage',
  Win1NewPlayerQiHangShengDian: 'voyage',
};
const ofRooms = /StarPost|fishingKing|[Mm]onster|XuanWu|Preview|Legend|ExampleRecharge|ActivityQLSF|ActivityDE|XunShou|QiXiCG/;
/** Windows about bets and surprises, which are open only for some minutes. */
const rare = /FiveColor|JingXi/;

interface Witness {
  /** Called whenever there may be something new on the screen. `isOpened` is true when that is a window. */
  sees(where: string, isOpened?: boolean): void;
  /** Called in the lobby, when the player has closed a window or has come home. */
  returns?(where: string): Promise<void>;
}

/** Plays one day after the other, and opens all windows on each. */
export class Sightseer {
  private today = 0;

  constructor(
    private readonly game: WholeGame,
    private readonly person: Person,
    /** The number of taps on each window. If it is 0, the player only looks at windows and their tabs, and the sea is empty. */
    private readonly taps: number,
    private readonly witness: Witness,
  ) {}

  /** Logs in, and out again until nine o'clock the next morning. */
  async spendsDay(): Promise<void> {
    const { game, person, witness } = this;
    this.today++;
    await person.logsIn();
    witness.sees('lobby');
    await this.visitsActivities();
    const windows = this.windowsOfToday();
    for (const name of windows) if (!ofRooms.test(name)) await this.visits(name, () => Mgr.showWin1(name));
    if (this.taps > 0) await person.strolls(40);
    await person.goesHome();
    if (await person.enters('by', 1 + (this.today % 4))) {
      if (this.taps === 0) game.place?.table.sea.still(true);
      for (const name of windows) if (ofRooms.test(name)) await this.visits(name, () => Mgr.showWin1(name));
      if (this.taps > 0) await person.fishes(30);
      witness.sees('room');
      await person.goesHome();
    }
    await witness.returns?.('lobby');
    person.hangsUp();
    await game.pass(3);
    game.clock.pass(day - ((game.clock.now() / 1000) % day) + 9 * 3600);
  }

  private async visitsActivities(): Promise<void> {
    for (const { ActivityID = 0 } of ActivityData.all()) {
      if (!pageIds.includes(ActivityID)) continue;
      await this.visits(`activity ${ActivityID}`, () => {
        Mgr.showWin1('Win1Activity');
        this.game.clock.after(1500, () => LNotificationCenter.postNotification(NotifyKey.ChangeActivity, ActivityID));
      });
    }
  }

  private windowsOfToday(): WindowName[] {
    const calendar = new Calendar(this.game.clock as unknown as Clock);
    const isNow = (name: string) => !rare.test(name) && calendar.current(festivals[name] ?? 'season') !== undefined;
    return [
      ...new Set([...Object.values(entries).map(({ window }) => window), moonWindow(), 'Win1NewPlayerQiHangShengDian' as const]),
    ].filter(isNow);
  }

  private async opensTabs(name: string): Promise<void> {
    const { game, person } = this;
    for (let tab = 0; tab < person.tabs.length; tab++) {
      game.finger.tap(person.tabs[tab] as Node);
      await game.pass(1);
      this.witness.sees(`${name}, tab ${tab + 1}`);
    }
  }

  private async visits(name: string, open: () => void): Promise<void> {
    const { game, person, witness } = this;
    const { scene } = person;
    open();
    await game.pass(3);
    witness.sees(name, true);
    for (let tap = 0; tap < this.taps && person.scene === scene; tap++) {
      person.tapsAny(/Win[1-4]/);
      await game.pass(1);
      witness.sees(name);
    }
    if (this.taps === 0) await this.opensTabs(name);
    if (person.scene !== scene && scene === 'ViewMain') await person.goesHome();
    person.closesAll();
    await game.pass(1);
    if (scene === 'ViewMain') await witness.returns?.(name);
  }
}
