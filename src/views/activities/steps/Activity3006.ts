/*
 * Runs a baking page on one map of item counts, `have`, which holds the baked cookies as well as
 * the ingredients. Each CakeInfo answer rebuilds the map and draws the tray, the stock and the
 * track of activity steps. Choosing a place only redraws, while baking and claiming are checked
 * against the map before a request goes out. After a cookie is made, the page refreshes instead of
 * changing the counts itself.
 */
import type { BoxTrack, BoxWithId } from '#common/forms/BoxTrack';
import type { ItemStrip } from '#common/forms/ItemStrip';
import { Mgr } from '#common/Mgr';
import { alertTxt } from '#common/navigation/overlays';
import { ActivityData } from '#data/ActivityData';
import { awardsOfStep } from '#data/activityLadder';
import { FuncCfg } from '#data/FuncCfg';
import type { ProgressBar } from '#engine/controls/ProgressBar';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { TouchEvent } from '#engine/touch/TouchEvent';
import type { Faces } from '#GamePrefab/Faces';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { i18nMgr } from '#i18n/i18nMgr';
import { cookies, ingredients, stepsOn } from '#rules/activities/bakery';
import { ActivityPage } from '../ActivityPage';

const activity = 3006;
const nameOf = (item: number) => i18nMgr._getLabel(FuncCfg.getItemDataByID(item)?.Name ?? '');
const cookie = () => i18nMgr._getLabel('game_1582');

/** A tray for six cookies. Being active brings the ingredients for them, and a player who has baked all six gets a cannon. */
export class Activity3006 extends ActivityPage {
  /** For each place of the tray: the cookie, the mark that it is baked, and the frame that is shown when it is chosen. */
  readonly cookies!: Node[];
  readonly baked!: Node[];
  readonly frames!: Node[];
  readonly stock!: Label[];
  readonly bar!: ProgressBar;
  readonly progress!: Label;
  /** What a player who has baked all cookies gets besides the cannon, and the button that claims both. */
  readonly prizes!: ItemStrip;
  readonly cannon!: Faces;
  readonly cookieName!: Label;
  readonly recipe!: ItemStrip;
  readonly steps!: BoxTrack;

  /**
   * An index into `cookies`, not the number of an item.
   */
  private chosen = 0;
  private isPaid = false;
  /** The number of each ingredient that the player has. */
  private readonly have = new Map<number, number>();

  override onLoad(): void {
    const prizes = FuncCfg.getDefineValue('activity_3006')?.Value5 as [id: number, count: number][] | undefined;
    // The last pair is left out of the strip: of three pairs, the first two are shown.
    this.prizes.fill(prizes?.slice(0, -1));
    this.asks('CakeInfo', ({ Prop, Active = 0, AwardID, Extra }) => {
      // Without this, an ingredient that is used up and no longer listed would keep its old count.
      this.have.clear();
      for (const { ID = 0, Counts = 0 } of Prop?.Info ?? []) this.have.set(ID, Counts);
      this.isPaid = Extra === 1;
      this.show();
      const steps = stepsOn(GlobalTimer.getServerTimeM(), this.begins, ActivityData.getAllAward(activity) ?? {});
      // The index of a step is its number for the server: it is looked up in AwardID here and sent
      // by onStep(). Filtering or reordering the steps before this point would claim the wrong
      // award.
      this.steps.fill(
        Active,
        steps.map((step, id): BoxWithId => ({ id, at: step.Value, awards: awardsOfStep(step), taken: AwardID.includes(id) })),
      );
    });
    // Ingredients are announced with a short message instead of a window.
    const show = ([{ ID = 0, Counts = 0 } = {}]: readonly { ID?: number; Counts?: number }[]) => alertTxt('tip_550', [nameOf(ID), Counts]);
    // The message names only the first item of the award.
    this.earns('ActivityAward', undefined, { show });
    this.earns('CakeAward', ({ Info }) => Info);
    this.hears('CakeMake', () => {
      alertTxt('tip_138');
      this.refresh();
    });
  }

  onItemClicked(_event: TouchEvent, place: string): void {
    // The place arrives as text, but show() compares it with an index by `===`.
    this.chosen = Number(place);
    if (this.isBaked(this.chosen)) alertTxt('game_1579', [cookie(), cookie()]);
    this.show();
  }

  onMakeBtn(): void {
    // Finds the first ingredient that falls short, such as 2 in stock where 3 are needed. One that
    // is not in the map counts as 0. The check for a baked cookie still goes first, so its message
    // wins over a missing ingredient.
    const missing = this.stuff().find(([item, count]) => (this.have.get(item) ?? 0) < count);
    if (this.isBaked(this.chosen)) alertTxt('game_1579', [cookie(), cookie()]);
    else if (missing) alertTxt('game_199', [nameOf(missing[0])]);
    else this.sends('CakeMake', { ID: cookies[this.chosen] });
  }

  onGetBtnClicked(): void {
    // Whether the prize was paid is asked first, so the number of cookies no longer matters after
    // that.
    if (this.isPaid) alertTxt('game_1577');
    else if (this.count() < cookies.length) alertTxt('game_1578', [cookie()]);
    else this.sends('CakeAward');
  }

  onPrviewBtnClicked(): void {
    Mgr.showWin2('Win2CannonPreview');
  }

  onStep({ id }: BoxWithId): void {
    this.sends('ActivityAward', { AcitvityID: activity, AwardID: id });
  }

  onGoBtnClicked(): void {
    Mgr.showWin1('Win1Task');
  }

  private show(): void {
    cookies.forEach((_, i) => {
      const isBaked = this.isBaked(i);
      const [picture, mark, frame] = [this.cookies[i], this.baked[i], this.frames[i]];
      if (picture) picture.opacity = isBaked ? 255 : 90;
      if (mark) mark.active = isBaked;
      if (frame) frame.active = i === this.chosen;
    });
    ingredients.forEach((item, i) => {
      const label = this.stock[i];
      if (label) label.string = `${this.have.get(item) ?? 0}`;
    });
    // Four baked cookies out of six give a bar of 4/6 and the text "4/6".
    this.bar.progress = this.count() / cookies.length;
    this.progress.string = `${this.count()}/${cookies.length}`;
    this.cannon.shown = this.isPaid ? 'done' : this.count() < cookies.length ? 'ahead' : 'claim';
    this.cookieName.string = nameOf(cookies[this.chosen] ?? 0);
    this.recipe.fill(this.stuff());
  }

  private stuff(): readonly (readonly [item: number, count: number])[] {
    // Takes two lookups: the cookie's item names its recipe in Compose, and the recipe lists pairs
    // of ingredient and count. If either is missing, the list is empty.
    const recipe = FuncCfg.getItemDataByID(cookies[this.chosen] ?? 0)?.Compose ?? 0;
    return FuncCfg.getCompose(recipe)?.stuff_id ?? [];
  }

  private isBaked(place: number): boolean {
    // A cookie is baked if the player has at least one of it. There is no separate flag, so this
    // holds only as far as the last CakeInfo answer.
    return (this.have.get(cookies[place] ?? 0) ?? 0) > 0;
  }

  private count(): number {
    return cookies.filter((_, place) => this.isBaked(place)).length;
  }
}
