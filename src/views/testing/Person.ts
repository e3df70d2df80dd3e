import { Mgr } from '#common/Mgr';
import { scenes } from '#common/windows/scenes';
import { StepPaymentData } from '#data/StepPaymentData';
import { Button } from '#engine/controls/Button';
import { ProgressBar } from '#engine/controls/ProgressBar';
import { Toggle } from '#engine/controls/Toggle';
import { Sprite } from '#engine/draw/Sprite';
import { host } from '#engine/host/Host';
import type { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { TextDrawable } from '#engine/text/TextDrawable';
import { SocketMananger } from '#network/socket/SocketMananger';
import { SocketMgrSender } from '#network/socket/SocketMgrSender';
import { ItemId } from '#rules/ItemId';
import { pick } from '#rules/pick';
import type { Account } from '../../../server/accounts/Account';
import { bag } from '../../../server/accounts/bag';
import { ViewFishing } from '../fishing/ViewFishing';
import type { WholeGame } from './WholeGame';

/** Buttons that are never tapped, because they would end the session. */
const shunned = /logout|switch|delete|Logoff|language|exit|change_?acc/i;

const { Rage, Lock, Freeze, Scatter, NuclearBomb, Lamp } = ItemId;
const items = [Rage, Lock, Freeze, Scatter, NuclearBomb, Lamp];
const games = [6, 9, 13, 14, 15, 23, 32];
/** Kinds of fish that it catches on purpose, because they bring all kinds of shows. */
const prizes = [13, 54, 550, 750, 500, 418, 800, 91, 92, 330, 1300, 920, 1100, 1200, 1400, 1810, 59];
const goods = [1000, 1002, 1009, 1011, 7060, 7061, 7020, 7055, 4002, 4001, 7062, 9025, 7001, 9022, 9023, 8001, 7044];

/** A simulated player of the whole game, who sees what is on the screen and taps on it. */
export class Person {
  /** Payments for which the payment page has said something else than the server has done. */
  readonly deceits: string[] = [];

  constructor(private readonly game: WholeGame) {}

  get scene(): string | undefined {
    return stage.scene?.name;
  }

  /** All texts on the screen. */
  get texts(): string[] {
    return this.reads();
  }

  /** Everything on the screen: its texts and pictures, how far bars are filled, and which buttons can be tapped. */
  get sights(): string[] {
    return visible().flatMap((node) => {
      const { drawable } = node;
      const path = pathOf(node);
      const [button, bar] = [node.getComponent(Button), node.getComponent(ProgressBar)];
      return [
        ...(drawable instanceof TextDrawable ? [`${path}: ${drawable.string}`] : []),
        ...(drawable instanceof Sprite ? [`${path}: ${drawable.frame?.name}${drawable.grey ? ', grey' : ''}`] : []),
        ...(button ? [`${path}: ${button.interactable ? 'can be tapped' : 'is locked'}`] : []),
        ...(bar ? [`${path}: filled by ${bar.progress.toFixed(3)}`] : []),
      ];
    });
  }

  /** The tabs and switches of the windows on the screen. */
  get tabs(): Node[] {
    return buttons().filter((node) => /Win[1-4]/.test(pathOf(node)) && (node.getComponent(Toggle) || /^tab\d/.test(node.name)));
  }

  reads(where = /./): string[] {
    return visible().flatMap((node) => (node.drawable instanceof TextDrawable && where.test(pathOf(node)) ? node.drawable.string : []));
  }

  /** Waits until `isSo` returns something true. Throws after `patience` seconds. */
  async until(what: string, isSo: () => unknown, patience = 120): Promise<void> {
    for (let waited = 0; !(await isSo()); waited += 0.5) {
      if (waited > patience)
        throw new Error(`Waited in vain for ${what} in ${this.scene}. Texts on the screen: ${this.texts.slice(-8).join(' | ')}`);
      await this.game.pass(0.5);
    }
  }

  /** Brings a player with this profile and these items to the lobby. */
  async arrives(profile: Partial<Account['profile']>, items: Record<number, number> = {}): Promise<void> {
    await this.logsIn();
    const { account } = this.game;
    Object.assign(account.profile, profile);
    Object.assign(bag(account).items, items);
    // The next login sends all this to the client. It also opens windows.
    await this.logsIn();
    await this.game.pass(2);
    this.closesAll();
  }

  /** Disconnects for good: the client doesn't reconnect, and windows that were still to open are forgotten. */
  hangsUp(): void {
    SocketMananger.disconnect(false);
    StepPaymentData.clearTopupQuene();
  }

  async logsIn(): Promise<void> {
    this.hangsUp();
    await this.game.pass(3);
    scenes.load('ViewLogin');
    await this.until('the login', () => this.scene === 'ViewLogin' && find('Guest Login'));
    await this.game.pass(1);
    for (const what of ['Guest Login', 'Agree', 'Guest Login']) await this.taps(what);
    await this.until('the lobby', () => this.isIn('ViewMain'));
    await this.game.pass(3);
  }

  /** Goes on after an error, wherever it has led: confirms messages, and logs in again if necessary. */
  async goesOn(): Promise<void> {
    await this.until('a way on', async () => {
      if (this.scene === 'ViewLogin') SocketMgrSender.doConnect();
      if (Mgr.isShowIngDisConnected) this.tapsAny(/Alert/);
      return this.isIn('ViewMain') || this.isIn('ViewFishing');
    });
  }

  /** Returns false if the lobby doesn't let the player in. */
  async enters(kind: string, level: number): Promise<boolean> {
    this.closesAll();
    if (!Mgr.enterRoom(kind, level)) return false;
    await this.until(`${kind} ${level}`, () => this.game.place && this.scene === 'ViewFishing');
    await this.game.pass(3);
    return true;
  }

  async goesHome(): Promise<void> {
    await this.until('the lobby', async () => {
      // On a slow connection, the lobby comes only now. Its windows stay open.
      if (this.scene === 'ViewMain') return true;
      this.closesAll();
      for (const what of ['closeBtn', 'menu/fold', 'menu/row/leave', 'Confirm', 'toLobby', 'Confirm']) await this.taps(what);
      if (this.scene === 'ViewLogin') await this.goesOn();
      return this.scene === 'ViewMain';
    });
  }

  async taps(what: string): Promise<void> {
    const node = find(what);
    if (node) this.game.finger.tap(node);
    await this.game.pass(1);
  }

  /** Taps a random button, more often one that lies on top. */
  tapsAny(where = /./): void {
    const all = buttons().filter((node) => where.test(pathOf(node)) && !shunned.test(pathOf(node)));
    const node = this.pick(this.chance(0.6) ? all.slice(-6) : all);
    if (!node) return;
    this.game.note(`taps ${pathOf(node)}`);
    this.game.finger.tap(node);
  }

  /** Closes all windows, and forgets those that were still to open. */
  closesAll(): void {
    // The loading window can't be closed by a player.
    if (Mgr.getWin1()?.name === 'Win1Loading') return;
    for (const close of [Mgr.closeWin4, Mgr.closeWin3, Mgr.closeWin2, Mgr.closeWin1]) close();
    StepPaymentData.clearTopupQuene();
  }

  /** Hides the game for a while, as another page or app would. */
  async looksAway(seconds = 60 * this.game.random() ** 2): Promise<void> {
    this.game.note(`looks away for ${seconds.toFixed(1)} seconds`);
    host.events.emit('hide');
    await this.game.pass(seconds);
    host.events.emit('show');
  }

  /** Taps around in the lobby. */
  async strolls(seconds: number): Promise<void> {
    for (const end = this.game.clock.now() + seconds * 1000; this.game.clock.now() < end && this.scene === 'ViewMain'; ) {
      this.tapsAny();
      await this.game.pass(0.3 + 2 * this.game.random());
      if (this.chance(0.06)) this.buys();
      if (this.chance(0.12)) this.closesAll();
      if (this.chance(0.04)) await this.looksAway();
    }
  }

  /** Fires at random places, and now and then does one of the `whims`. */
  async fishes(seconds: number, whims = this.allWhims): Promise<void> {
    for (const end = this.game.clock.now() + seconds * 1000; this.game.clock.now() < end && this.scene === 'ViewFishing'; ) {
      const { random, finger } = this.game;
      finger.down({ x: stage.width * (0.3 + 0.4 * random()), y: stage.height * (0.35 + 0.4 * random()) });
      await this.game.pass(0.3 + 3 * random());
      finger.up();
      if (this.chance(0.5)) await this.pick(whims)?.();
      await this.game.pass(random());
    }
  }

  /** Things to do now and then that belong to fishing. */
  readonly whims: readonly (() => unknown)[] = [
    () => SocketMananger.send('UseProp', { PID: this.pick(items), Counts: 1 }),
    () =>
      stage.scene
        ?.getChildByName('Canvas')
        ?.getComponent(ViewFishing)
        ?.ui.stepMultiple(this.chance(0.5) ? 1 : -1),
    () => this.closesAll(),
  ];

  private readonly allWhims: readonly (() => unknown)[] = [
    ...this.whims,
    () => this.tapsAny(),
    () => this.tapsAny(),
    () => this.buys(),
    () => this.game.place && this.game.direct('game', { game: this.pick(games) }),
    () => this.catchesPrize(),
    () => this.catchesPrize(),
    () => this.looksAway(),
  ];

  private async catchesPrize(): Promise<void> {
    const kind = this.pick(prizes);
    if (this.game.place) this.game.direct('fish', { kind });
    await this.game.pass(2);
    const isThere = this.game.place?.table.sea.all().some(({ swimmer }) => swimmer.kind.kind === kind);
    if (isThere) this.game.direct('catch', { kind, worth: 100 + Math.floor(200 * this.game.random()) });
  }

  /** Buys something. Sometimes the payment page is submitted twice. */
  private buys(): void {
    const [what, order] = [this.pick(goods) ?? 0, `${this.game.random()}`];
    const pay = (isNew: boolean) => {
      const before = this.game.account.profile.TotalRecharge;
      const isPaid = this.game.pay(what, order);
      const isBooked = this.game.account.profile.TotalRecharge > before;
      if (isBooked && !(isPaid && isNew)) this.deceits.push(`${what} was booked, and told otherwise`);
      if (isPaid && isNew && !isBooked) this.deceits.push(`${what} was told as paid, and not booked`);
    };
    pay(true);
    if (this.chance(0.3)) this.game.clock.after(3000, () => pay(false));
  }

  private isIn(scene: string): boolean {
    return SocketMananger.loggedIn && this.scene === scene;
  }

  private chance(part: number): boolean {
    return this.game.random() < part;
  }

  private pick<Item>(from: readonly Item[]): Item | undefined {
    return pick(from, this.game.random());
  }
}

const pathOf = (node: Node): string => (node.parent ? `${pathOf(node.parent)}/${node.name}` : node.name);

/** All visible nodes, in the order in which they are drawn. */
function visible(node: Node | null = stage.scene): Node[] {
  if (!node?.awake || node.opacity === 0 || node.scaleX === 0) return [];
  return [node, ...node.children.flatMap((child) => visible(child))];
}

/** Finds a visible node by its text or by the end of its path. */
function find(what: string): Node | undefined {
  const isIt = (node: Node) =>
    (node.drawable instanceof TextDrawable && node.drawable.string === what) || pathOf(node).endsWith(`/${what}`);
  return visible().findLast(isIt);
}

function buttons(): Node[] {
  return visible().filter((node) => {
    if (!node.getComponent(Button)?.interactable) return false;
    const { x, y } = node.convertToWorldSpace({ x: (0.5 - node.anchorX) * node.width, y: (0.5 - node.anchorY) * node.height });
    return x > 0 && y > 0 && x < stage.width && y < stage.height;
  });
}
