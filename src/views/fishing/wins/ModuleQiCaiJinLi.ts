import { assets } from '#engine/assets/Assets';
import { Component } from '#engine/Component';
import { Sprite } from '#engine/draw/Sprite';
import type { SpriteFrame } from '#engine/draw/SpriteFrame';
import { Node } from '#engine/Node';
import { Label } from '#engine/text/Label';
import { setLabelFont, setSpriteFrame } from '../../../common/utils/loading';
import { padStart } from '../../../common/utils/texts';
import { GameSceneData } from '../../../data/room/GameSceneData';

/** A case with four windows, in which digits roll. */
interface Case {
  picture: string;
  size: number;
  /** The windows' middles: the first one's, from one to the next, and how high. */
  first: number;
  step: number;
  y: number;
  /** Of the digits, which fill a window of 64 by 74. */
  digit: number;
  strip: string;
  font: string;
  /** Rounds before the last digit stops, beyond one for each digit. */
  rounds: number;
}

const duck = 318;
const koiCase: Case = {
  picture: 'res/img/qicaijinli/qicaijinli_1',
  size: 1,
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
/** Of a round whose pictures have not come. */
const plainRound = 1.5;
const letterSize = 54;

interface Digit {
  strip: Sprite;
  label: Label;
}

/** A multiple whose digits roll, and stop one after the other from the right. */
export class ModuleQiCaiJinLi extends Component {
  private style = koiCase;
  private digits: Digit[] = [];
  private pictures: SpriteFrame[] = [];
  /** Seconds since the digits began to roll; below 0 they all stand at 0. */
  private time = -1;
  private callFunc: (() => void) | null = null;

  /** The koi's own game has no fish. */
  static new(number: number, fishId: number | null, kindId: number): ModuleQiCaiJinLi {
    const made = new Node('qicaijinli').addComponent(ModuleQiCaiJinLi);
    if (fishId !== null) made.style = kindId === duck ? duckCase : GameSceneData.isRoom('temple', 2) ? upperTempleCase : templeCase;
    made.build(padStart(`${number}`, windows, '0'));
    return made;
  }

  /** The digits roll; `ended` is called when the number can be read. */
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
    for (const [i, { strip, label }] of digits.entries()) {
      const rolls = time < (digits.length - i + style.rounds) * round;
      if (rolls) strip.frame = pictures[(turned * (i + 3)) % pictures.length] ?? null;
      strip.node.active = rolls;
      label.node.active = !rolls;
      if (rolls || i !== 1) continue;
      this.callFunc?.();
      this.callFunc = null;
    }
  }

  private build(text: string): void {
    const { picture, size, first, step, y, digit, strip, font } = this.style;
    const board = new Node('case');
    board.scale = size;
    setSpriteFrame(board.addComponent(Sprite), picture);
    this.node.addChild(board);
    assets.load('atlas', strip, (_error, atlas) => {
      this.pictures = (atlas?.names ?? []).map((name) => atlas?.frame(name)).filter((frame) => !!frame);
    });
    // More digits than windows stand closer.
    const part = windows / text.length;
    this.digits = Array.from(text, (character, i) => {
      const cell = new Node('item1');
      cell.setPosition(first - step / 2 + step * part * (i + 0.5), y);
      cell.scale = digit * part;
      board.addChild(cell);
      const [rolling, still] = [new Node('strip'), new Node('digit')];
      for (const node of [rolling, still]) cell.addChild(node);
      const label = still.addComponent(Label);
      label.fontSize = letterSize;
      label.string = character;
      setLabelFont(label, font);
      return { strip: rolling.addComponent(Sprite), label };
    });
  }
}
