import { WinBase } from '#common/windows/WinBase';
import { delay, fadeOut, moveBy, parallel, removeSelf, scaleTo, sequence } from '#engine/actions/index';
import { cloneNode } from '#engine/clone';
import type { Point } from '#engine/Matrix';
import type { Node } from '#engine/Node';
import { Label } from '#engine/text/Label';
import { AudioManager } from '#GameUtils/AudioManager';
import { fullNumber } from '#GameUtils/numbers';
import { SocketMananger } from '#network/socket/SocketMananger';
import { AutoDefine } from '#rules/room/AutoDefine';
import type { Room } from '../room/parts';
import type { Win } from '../wins/Shows';

/** Seconds after which a game has gone wrong: an answer is missing. */
const longest = 85;

/** A game that a caught fish brings its catcher. The own cannon rests while it is open. It closes itself, and tells the others. */
export abstract class PrizeWindow extends WinBase {
  protected win!: Win;
  /** The kind of report by which the table learns that it is over. */
  protected readonly endReport: number = AutoDefine.flipFish;
  /** Automatic fire doesn't go on afterwards: the game has taken the player's eyes off the sea for long. */
  protected readonly endsAutoFire: boolean = false;
  private goOn: (() => void) | null = null;

  /** Before any hook. */
  init(win: Win, { cannon }: Pick<Room, 'cannon'>): void {
    this.win = win;
    if (this.endsAutoFire) cannon.doAutoShoot(false);
    // A timer of its own: games set `close` for their end.
    this.scheduleOnce(() => this.close(), longest);
    this.goOn = cannon.pause('the game of a caught fish');
  }

  override onDestroy(): void {
    this.goOn?.();
    SocketMananger.send('RedundantResp', { Type: this.endReport, SubType: this.win.score });
  }

  /** An amount rises from a place in the window. `template` is copied for it. */
  protected tellGain(template: Label, amount: number, { x, y }: Point): void {
    const gain = cloneNode(template.node);
    const label = gain.getComponent(Label);
    if (label) label.string = `+${fullNumber(amount)}`;
    gain.setPosition(x, y);
    gain.active = true;
    template.node.parent?.addChild(gain);
    gain.runAction(sequence(scaleTo(0.12, 1.25), scaleTo(0.1, 1), delay(0.25), parallel(moveBy(0.5, 0, 60), fadeOut(0.5)), removeSelf()));
    AudioManager.sound(AudioManager.GAME_SFX.jinbiget);
  }

  /** What comes next flies from there. */
  protected endsAt({ parent, x, y }: Node): void {
    this.win.at = parent?.convertToWorldSpace({ x, y }) ?? this.win.at;
  }
}
