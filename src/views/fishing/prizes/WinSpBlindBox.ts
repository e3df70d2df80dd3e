import { Mgr } from '#common/Mgr';
import { GameSceneData } from '#data/room/GameSceneData';
import { call, delay, moveTo, parallel, repeat, rotateTo, scaleTo, sequence } from '#engine/actions/index';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { AudioManager } from '#GameUtils/AudioManager';
import { MathUtil } from '#GameUtils/MathUtil';
import { say } from '#i18n/say';
import { observe } from '#network/message/observe';
import { SocketMananger } from '#network/socket/SocketMananger';
import type { PrizeBox } from './PrizeBox';
import { PrizeWindow } from './PrizeWindow';

type Levels = NonNullable<ReturnType<typeof GameSceneData.getLuckBoxDeadInfo>>;

const places = [-290, 0, 290];
/**
 * Used if the server doesn't say it: the seconds to choose, see and guess, the number of swaps, and the hundredths of a second for all
 * swaps together and between two of them.
 */
const usual = { choose: 10, see: 3, guess: 10, swaps: 5, swapping: 250, stands: 5 };
/** If the server hasn't said what is in the boxes after so many seconds, the game closes. */
const patience = 6;
/** Seconds in which the server sends everything that belongs to a scene. */
const sceneTold = 2;
/** Seconds for which the open boxes are shown. */
const rest = 5;
/** The colours of the text about the best prize. */
const gold = { letters: 0xfff5a3, outline: 0xac3339 };

/**
 * The player chooses a level of difficulty, sees three prizes, follows their boxes while they swap places, and guesses where the best prize
 * is. The server says what was in the chosen box.
 */
export class WinSpBlindBox extends PrizeWindow {
  /** The boxes, one for each place. */
  boxArr: PrizeBox[] = [];
  tip!: Label;
  cutDown!: Label;
  /** The light behind the text, shown when the best prize was found. */
  best!: Node;

  protected override readonly endsAutoFire = true;
  private levels: Levels = [];
  private chooseLevel = 0;
  private canChoose = false;
  /** The id of the prize that the player has guessed. */
  private choose = 0;
  private left = 0;
  private atEnd: (() => void) | null = null;

  override onLoad(): void {
    observe(this, 'LuckBoxDeadInfoResp', ({ luckBoxCfg }) => this.begin(luckBoxCfg));
    observe(this, 'LuckBoxGainAwardReq', ({ ChairID = 0 }) => GameSceneData.isOwnChair(ChairID) && this.tell());
    observe(this, 'GameScene', () => this.awaitBoxes());
    this.schedule(this.tick, 1);
    this.scheduleOnce(() => this.levels.length === 0 && this.close(), patience);
    this.begin(GameSceneData.getLuckBoxDeadInfo() ?? []);
  }

  override onDestroy(): void {
    GameSceneData.forgetLuckBoxes(this.levels);
    super.onDestroy();
  }

  onBoxBtnClicked(_event: unknown, place: string): void {
    const x = places[Number(place)] ?? 0;
    if (this.chooseLevel === 0) this.doChooseLevel(Number(place) + 1);
    else this.guess(this.boxArr.find(({ node }) => Math.abs(node.x - x) < 1));
  }

  private begin(levels: Levels): void {
    if (this.levels.length > 0 || levels.length === 0) return;
    this.levels = levels;
    AudioManager.sound('effect/mh/mh_ui');
    for (const [i, box] of this.boxArr.entries()) box.dress(levels[i]?.Level ?? i + 1);
    this.countDown('prizes_choose', levels[0]?.ChooseDifficultyTime ?? usual.choose, () => this.doChooseLevel(1));
  }

  /**
   * After a lost connection, waits for the server to send the boxes again. If it doesn't, the game has ended. If it does, it hasn't received
   * the player's guess.
   */
  private awaitBoxes(): void {
    this.scheduleOnce(() => {
      if (!GameSceneData.getLuckBoxDeadInfo()) this.endAway();
      else if (this.choose > 0) this.sendGuess();
    }, sceneTold);
  }

  /** Ends the game for a player who has lost the seat. The server has already paid the worst prize of the easiest level. */
  private endAway(): void {
    const [easiest] = this.levels;
    const isTold = this.win.score > 0;
    if (!easiest || isTold) return;
    this.win.score = Math.min(...easiest.Award.map(({ Score = 0 }) => Score));
    Mgr.alertTxt('prizes_away');
    this.close();
  }

  private readonly tick = (): void => {
    if (!this.atEnd) return;
    this.left = Math.max(0, this.left - 1);
    this.cutDown.string = `${this.left}`;
    if (this.left > 0) return;
    const act = this.atEnd;
    this.atEnd = null;
    act();
  };

  /** Shows what the player can do and for how many seconds. `atEnd` is called when the time is over. */
  private countDown(text: 'prizes_choose' | 'prizes_watch' | 'prizes_guess', seconds: number, atEnd: () => void): void {
    say(this.tip, text);
    this.left = seconds;
    this.cutDown.string = `${seconds}`;
    this.atEnd = atEnd;
  }

  private say(text: 'prizes_swap' | 'prizes_pity' | 'prizes_won'): void {
    say(this.tip, text);
    this.cutDown.string = '';
    this.atEnd = null;
  }

  private get level(): Levels[number] | undefined {
    return this.levels[this.chooseLevel - 1];
  }

  private doChooseLevel(level: number): void {
    const chosen = this.boxArr[level - 1];
    if (this.chooseLevel > 0 || this.levels.length === 0 || !chosen) return;
    this.chooseLevel = level;
    this.atEnd = null;
    for (const box of this.boxArr) if (box !== chosen) box.node.runAction(scaleTo(0.3, 0));
    chosen.node.runAction(
      sequence(
        delay(1),
        repeat(sequence(rotateTo(0.05, -15), rotateTo(0.05, 15)), 4),
        rotateTo(0.05, 0),
        call(() => this.reveal(chosen.node.x)),
      ),
    );
  }

  /** Three boxes come out of the chosen one and show what is in them. */
  private reveal(x: number): void {
    for (const [i, box] of this.boxArr.entries()) {
      box.dress(this.chooseLevel);
      box.hold(this.level?.Award[i] ?? {});
      box.node.setPosition(x, 0);
      box.node.setScale(1);
      box.node.runAction(
        sequence(
          moveTo(1, places[i] ?? 0, 0),
          delay(0.5),
          call(() => box.open()),
        ),
      );
    }
    AudioManager.sound('effect/mh/mh_ui');
    this.scheduleOnce(() => this.countDown('prizes_watch', this.level?.SeeTime ?? usual.see, () => this.doStartGame()), 1.5);
  }

  private doStartGame(): void {
    for (const box of this.boxArr) box.close();
    this.say('prizes_swap');
    this.scheduleOnce(() => this.doChange(this.level?.ChangePosMaxCount ?? usual.swaps), 1);
  }

  /** Lets two boxes swap places, `left` times. */
  private doChange(left: number): void {
    if (left <= 0) {
      this.canChoose = true;
      this.countDown('prizes_guess', this.level?.ChooseLuckBoxTime ?? usual.guess, () => this.guess(this.least));
      return;
    }
    const { ChangePosTime = usual.swapping, ChangePosMaxCount = usual.swaps, StopAniTime = usual.stands } = this.level ?? {};
    const seconds = ChangePosTime / 100 / ChangePosMaxCount;
    const stays = MathUtil.random(0, 2);
    const [one, other] = this.boxArr.filter((_, i) => i !== stays);
    if (!one || !other) return;
    const [from, to] = [one.node.x, other.node.x];
    AudioManager.sound('effect/mh/mh_huan');
    one.pass(to, seconds, 1);
    other.pass(from, seconds, -1);
    this.scheduleOnce(() => this.doChange(left - 1), seconds + StopAniTime / 100);
  }

  private get least(): PrizeBox | undefined {
    return this.boxArr.toSorted((one, another) => one.score - another.score)[0];
  }

  private guess(box: PrizeBox | undefined): void {
    if (!this.canChoose || !box) return;
    this.canChoose = false;
    this.choose = box.prize;
    this.atEnd = null;
    box.node.runAction(parallel(scaleTo(0.15, 1.12)));
    this.sendGuess();
  }

  private sendGuess(): void {
    SocketMananger.send('LuckBoxGainAwardReq', { OnlyOpCode: this.level?.OnlyCode, LevelID: this.chooseLevel, ID: this.choose });
  }

  /** Opens the boxes. Called when the server has answered. */
  private tell(): void {
    const best = Math.max(...this.boxArr.map(({ score }) => score));
    const chosen = this.boxArr.find(({ prize }) => prize === this.choose);
    chosen?.open();
    if (chosen) chosen.glow.active = true;
    this.scheduleOnce(() => {
      for (const box of this.boxArr) if (box !== chosen) box.open();
    }, 1.5);
    const hasWon = chosen?.score === best;
    this.say(hasWon ? 'prizes_won' : 'prizes_pity');
    if (hasWon) this.shineForBest();
    AudioManager.sound(hasWon ? 'effect/mh/mh_high' : 'effect/mh/mh_low');
    if (chosen) this.endsAt(chosen.node);
    this.scheduleOnce(this.close, rest);
  }

  private shineForBest(): void {
    this.best.active = true;
    this.tip.node.color = gold.letters;
    this.tip.outlineColor = gold.outline;
  }
}
