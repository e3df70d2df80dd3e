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

/** Seconds after which the game is closed, because an answer must have been lost. */
const longest = 85;

/**
 * The window of a game that a player can play after catching a certain fish. The cannon is paused while it is open. When it closes, the
 * other players are told.
 */
export abstract class PrizeWindow extends WinBase {
  protected win!: Win;
  /** The type of the message that tells the table that the game is over. */
  protected readonly endReport: number = AutoDefine.flipFish;
  /** Whether automatic fire stays off afterwards, because the player hasn't watched the sea for a long time. */
  protected readonly endsAutoFire: boolean = false;
  private goOn: (() => void) | null = null;

  /** Must be called before the node is added to the scene. */
  init(win: Win, { cannon }: Pick<Room, 'cannon'>): void {
    this.win = win;
    if (this.endsAutoFire) cannon.doAutoShoot(false);
    // A callback of its own: games schedule `close` for their end, and scheduling it twice would only change the first timer.
    this.scheduleOnce(() => this.close(), longest);
    this.goOn = cannon.pause('the game of a caught fish');
  }

  override onDestroy(): void {
    this.goOn?.();
    SocketMananger.send('RedundantResp', { Type: this.endReport, SubType: this.win.score });
  }

  /** Shows an amount that rises from a point of the window. The label is a copy of `template`. */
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

  /** The coins will fly from this node. */
  protected endsAt({ parent, x, y }: Node): void {
    this.win.at = parent?.convertToWorldSpace({ x, y }) ?? this.win.at;
  }
}
