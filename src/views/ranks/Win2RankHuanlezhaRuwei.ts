import type { ItemStrip } from '#common/forms/ItemStrip';
import { Mgr } from '#common/Mgr';
import { setSpriteFrame } from '#common/res/loading';
import { resPaths } from '#common/res/resPaths';
import { WinBase } from '#common/windows/WinBase';
import type { Sprite } from '#engine/draw/Sprite';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { fullNumber, shortNumber } from '#GameUtils/numbers';
import { say } from '#i18n/say';
import { ItemId } from '#rules/ItemId';

/** For each tab, the id of its list on the server, and the bomb head whose throws are counted. */
const lists = [
  { id: 27, head: ItemId.BronzeBullet },
  { id: 29, head: ItemId.SilverBullet },
  { id: 31, head: ItemId.GoldBullet },
] as const;

/** Pays an award to players whose best throw of a bomb head today is good enough. */
export class Win2RankHuanlezhaRuwei extends WinBase {
  readonly head!: Sprite;
  readonly least!: Label;
  readonly best!: Label;
  readonly awards!: ItemStrip;
  readonly claiming!: Faces;

  private type = 0;
  private list = 0;

  /** Type 0 is the junior list, type 1 the senior one. */
  setRuWeiType(type: number): void {
    this.type = type;
    this.setTitle(type === 0 ? 'game_1403' : 'game_1404');
  }

  override onLoad(): void {
    this.asks(
      'RankHappyBombInfo',
      ({ LimitScore = 0, Score = 0, Award, IsGot }) => {
        say(this.least, 'tip_296', shortNumber(LimitScore));
        this.best.string = fullNumber(Score);
        this.awards.fill(Award);
        this.claiming.shown = IsGot ? 'taken' : Score >= LimitScore ? 'claim' : 'raise';
      },
      () => this.asked,
    );
    this.earns('RankHappyBombAward');
    this.showHead();
  }

  onToggleChecked(_event: unknown, list: string): void {
    this.list = Number(list);
    this.showHead();
    this.refresh();
  }

  onGetBtnClicked(): void {
    this.sends('RankHappyBombAward', this.asked);
  }

  onRaise(): void {
    Mgr.quickGame();
  }

  private get asked() {
    return { ID: lists[this.list]?.id, Type: this.type };
  }

  private showHead(): void {
    setSpriteFrame(this.head, resPaths.imgItemPath(lists[this.list]?.head ?? 0));
  }
}
