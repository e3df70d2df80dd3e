import type { TextKey } from '#cache/names';
import { setLabelFont, setSpriteFrame } from '#common/res/loading';
import { GameSceneData } from '#data/room/GameSceneData';
import { fadeOut, moveBy, parallel, rotateBy, scaleTo, sequence } from '#engine/actions/index';
import { assets } from '#engine/assets/Assets';
import { Component } from '#engine/Component';
import { Sprite } from '#engine/draw/Sprite';
import type { SpriteFrame } from '#engine/draw/SpriteFrame';
import { Node } from '#engine/Node';
import { Label } from '#engine/text/Label';
import { AudioManager } from '#GameUtils/AudioManager';
import { say } from '#i18n/say';
import { GreatFish } from '#rules/GreatFish';

/** A case with four windows in which digits roll, one for each digit. */
interface Case {
  picture: string;
  size: number;
  /** The places of the windows on the board: the first one's middle, the distance to the next one, and their height. */
  first: number;
  step: number;
  y: number;
  /** The scale of the digits. At 1 they fill a window of 64 by 74. */
  digit: number;
  strip: string;
  font: string;
  /** The text above the case. */
  title?: TextKey;
  /** All digits roll for so many rounds. After that, one digit stops in each round. */
  rounds: number;
}

const koiCase: Case = {
  picture: 'res/img/qicaijinli/qicaijinli_1',
  size: 1.15,
  first: -180,
  step: 70,
  y: -33,
  digit: 1,
  strip: 'res/ani/qicaijinli/shuzi',
  font: 'res/font/fishdeadlabel',
  rounds: 2,
};
const duckCase: Case = {
  picture: 'res/img/yazi/yaziDi',
  size: 1.6,
  first: -74,
  step: 50,
  y: -17,
  digit: 0.68,
  strip: 'res/img/yazi/bl',
  font: 'res/font/ycfnt',
  title: 'art_62',
  rounds: 1,
};
const templeCase: Case = {
  picture: 'res/img/forging/forging_jsbl_bg',
  size: 2,
  first: -55,
  step: 40,
  y: -17,
  digit: 0.55,
  strip: 'res/img/forging/jsbl',
  font: 'res/font/af_sec_14',
  rounds: 1,
};
const upperTempleCase: Case = {
  ...templeCase,
  picture: 'res/img/forging/forging_jsbl_bg_1',
  first: -65,
  step: 50,
  digit: 0.66,
  strip: 'res/img/forging/jsbl_1',
  font: 'res/font/zuixinshuizi',
};

const windows = 4;
const secondsPerPicture = 0.134;
/** Seconds of a round while the pictures of the rolling digits aren't loaded. */
const plainRound = 1.5;
const letterSize = 54;
const titleSize = 50;
const titleAt = 94;
/** How fast the light around the next digit blinks. */
const blinks = 9;

interface Digit {
  strip: Sprite;
  label: Label;
  /** `light` shines behind a digit that has stopped. `rim` blinks around the digit that stops next. */
  light: Node;
  rim: Node;
  rolls: boolean;
}

/** Shows a multiple. Its digits roll and stop one after the other, beginning at the right. */
export class ModuleQiCaiJinLi extends Component {
  /** Whether it belongs to the player. Others make no sound. */
  isOwn = false;

  private style = koiCase;
  private readonly board = new Node('case');
  private readonly rays = new Node('rays');
  private digits: Digit[] = [];
  private pictures: SpriteFrame[] = [];
  /** Seconds since the digits began to roll. It is below 0 before that, and all digits show 0. */
  private time = -1;
  private callFunc: (() => void) | null = null;

  /** Creates the display. `fishId` is null for the game of the koi. */
  static new(number: number, fishId: number | null, kindId: number): ModuleQiCaiJinLi {
    const made = new Node('qicaijinli').addComponent(ModuleQiCaiJinLi);
    if (fishId !== null)
      made.style = kindId === GreatFish.LuckyDuck ? duckCase : GameSceneData.isRoom('temple', 2) ? upperTempleCase : templeCase;
    made.build(`${number}`.padStart(windows, '0'));
    return made;
  }

  /** Starts to roll the digits. `ended` is called when the number can be read. */
  showNumbers(ended: () => void): void {
    this.time = 0;
    this.callFunc = ended;
  }

  override update(dt: number): void {
    if (this.time >= 0) this.time += dt;
    const { digits, pictures, style } = this;
    const time = Math.max(0, this.time);
    const round = (pictures.length || plainRound / secondsPerPicture) * secondsPerPicture;
    const turned = Math.floor(time / secondsPerPicture);
    const next = digits.findLastIndex(({ rolls }) => rolls);
    for (const [i, digit] of digits.entries()) {
      if (!digit.rolls) continue;
      digit.strip.frame = pictures[(turned * (i + 3)) % pictures.length] ?? null;
      digit.rim.active = this.time > 0 && i === next;
      digit.rim.opacity = 127 * (1 + Math.sin(time * blinks));
      if (time < (digits.length - i + style.rounds) * round) continue;
      this.stop(digit);
      if (i === 0) this.shine();
      if (i !== 1) continue;
      this.callFunc?.();
      this.callFunc = null;
    }
  }

  private stop(digit: Digit): void {
    const { strip, label, light, rim } = digit;
    digit.rolls = strip.node.active = false;
    label.node.active = light.active = true;
    rim.opacity = 255;
    rim.runAction(sequence(scaleTo(0.1, 1.3), parallel(scaleTo(0.3, 1.8), fadeOut(0.3))));
    label.node.runAction(sequence(scaleTo(0.07, 1.7), scaleTo(0.16, 1)));
    this.board.runAction(sequence(moveBy(0.05, 0, -9), moveBy(0.12, 0, 9)));
    if (this.isOwn) AudioManager.sound('effect/turntable_selected');
  }

  /** Called when the last digit has stopped. Adds rays behind the board, and darkens the leading zeros. */
  private shine(): void {
    const { rays, board, style } = this;
    rays.active = true;
    rays.setScale(0.4);
    rays.runAction(scaleTo(0.25, 2.2));
    rays.runAction(rotateBy(6, 90));
    board.runAction(sequence(scaleTo(0.1, style.size * 1.14), scaleTo(0.2, style.size)));
    const zeros = this.digits.findIndex(({ label }) => label.string !== '0');
    for (const { label, light } of this.digits.slice(0, Math.max(0, zeros))) {
      light.active = false;
      label.node.opacity = 110;
    }
  }

  private build(text: string): void {
    const { picture, size, first, step, y, digit, strip, font, title } = this.style;
    const { board, rays } = this;
    this.show(rays, 'res/img/qicaijinli/rays').blend = 'add';
    rays.active = false;
    board.scale = size;
    this.show(board, picture);
    for (const node of [rays, board]) this.node.addChild(node);
    if (title) this.name(title);
    assets.load('atlas', strip, (_error, atlas) => {
      this.pictures = (atlas?.names ?? []).map((name) => atlas?.frame(name)).filter((frame) => !!frame);
    });
    // If there are more digits than windows, they are closer together.
    const part = windows / text.length;
    this.digits = Array.from(text, (character, i) => {
      const cell = new Node('item1');
      cell.setPosition(first - step / 2 + step * part * (i + 0.5), y);
      cell.scale = digit * part;
      board.addChild(cell);
      const [light, rolling, still, rim] = [new Node('light'), new Node('strip'), new Node('digit'), new Node('rim')];
      for (const node of [light, rolling, still, rim]) cell.addChild(node);
      this.show(light, 'res/img/qicaijinli/lit');
      this.show(rim, 'res/img/qicaijinli/next').blend = 'add';
      light.active = still.active = rim.active = false;
      const label = still.addComponent(Label);
      label.fontSize = letterSize;
      label.string = character;
      setLabelFont(label, font);
      return { strip: rolling.addComponent(Sprite), label, light, rim, rolls: true };
    });
  }

  private name(title: TextKey): void {
    const node = new Node('title');
    const label = node.addComponent(Label);
    Object.assign(label, { fontSize: titleSize, outline: 4, outlineColor: 0x6b2a06 });
    say(label, title);
    node.color = 0xfffc00;
    node.y = titleAt;
    this.node.addChild(node);
  }

  private show(node: Node, path: string): Sprite {
    const sprite = node.addComponent(Sprite);
    setSpriteFrame(sprite, path);
    return sprite;
  }
}
