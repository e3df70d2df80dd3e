/*
 * Edits a list of prize ids, one per place, in which 0 marks an empty place. `current` is the
 * place being filled and decides which prizes are on offer. Each choice goes to the server at
 * once; only after it is accepted do the list, the window and the caller's view change.
 */
import type { Rows } from '#common/forms/Rows';
import type { Slot } from '#common/forms/SlotCell';
import { alertTxt } from '#common/navigation/overlays';
import { tellRefusal } from '#common/page/refusals';
import { WinBase } from '#common/windows/WinBase';
import { guarded } from '#engine/report';
import type { Label } from '#engine/text/Label';
import { say } from '#i18n/say';
import { blessingStars, blessings } from '#rules/moon';
import { blessingGuide } from './blessingGuide';
import { blessingRefusals } from './blessingRefusals';

interface Place extends Slot {
  readonly place: number;
}
interface Choice extends Slot {
  readonly id: number;
}

/** Lets the player choose a prize for each of the six places of the blessings. Each number of stars has two places. */
export class Win2XYQFInitAward extends WinBase {
  readonly places!: Rows<Place>;
  readonly choices!: Rows<Choice>;
  readonly lvLab!: Label;

  private chosen: number[] = [];
  private current = 0;
  private changed: () => void = () => {};

  setWinInfo(chosen: number[], changed: () => void): void {
    // Starts at the first empty place. If none is empty, `indexOf` gives -1 and the first place is
    // used.
    Object.assign(this, { chosen: [...chosen], changed, current: Math.max(0, chosen.indexOf(0)) });
  }

  override onLoad(): void {
    this.show();
    // If the answer to a choice was lost with the connection, the server knows more than this window.
    this.asks('CSXinYueQiFuInfo', ({ SlotInfo }) => {
      for (const { SlotIdx = 0, ID = 0 } of SlotInfo) this.chosen[SlotIdx] = ID;
      this.show();
    });
  }

  /**
   * Until the guide is done, it points at the first prize, and following it makes that choice as a
   * tap would.
   */
  override onEnterComplete(): void {
    if (blessingGuide.isDone) return;
    const [first] = this.choicesNow;
    blessingGuide.pointsAt(this.choices.content?.children[0], () => {
      blessingGuide.end();
      if (first) guarded('first choice', () => this.onChoice(first));
    });
  }

  onPlace({ place }: Place): void {
    this.current = place;
    this.show();
  }

  async onChoice({ id }: Choice): Promise<void> {
    // Kept before the request, because the player can select another place while the answer is on
    // its way.
    const place = this.current;
    const answer = await this.ask('CSSetReward', { SlotIdx: place, ID: id });
    if (tellRefusal('CSSetReward', answer, blessingRefusals)) return;
    this.chosen[place] = id;
    // Moves on to the first empty place: after place 1 is filled in [4, 9, 7, 0, 0, 0], place 3 is
    // next. With none empty, the selection stays.
    const next = this.chosen.indexOf(0);
    if (next >= 0) this.current = next;
    this.show();
    this.changed();
  }

  /**
   * Nothing is sent here, since `onChoice` has already stored each prize.
   */
  onConfirm(): void {
    if (this.chosen.includes(0)) alertTxt('game_1246');
    else this.close();
  }

  private show(): void {
    const stars = blessingStars[this.current] ?? 1;
    say(this.lvLab, ['game_1243', 'game_1244', 'game_1245'][stars - 1] ?? '');
    // Prize ids count from 1 in table order, so id 0 finds no award and the place looks empty.
    this.places.fill(
      this.chosen.map((id, place) => ({
        place,
        stars: blessingStars[place],
        award: blessings[id - 1]?.award,
        state: place === this.current ? 'now' : undefined,
      })),
    );
    this.choices.fill(this.choicesNow);
  }

  private get choicesNow(): Choice[] {
    // Places with equal stars share their prizes, so one chosen for either is marked as taken in
    // both.
    return blessings
      .filter(({ stars }) => stars === blessingStars[this.current])
      .map(({ id, award }) => ({ id, award, state: this.chosen.includes(id) ? 'taken' : undefined }));
  }
}
