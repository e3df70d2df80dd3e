/*
 * Stands in for the user interface, and keeps what the player would see in plain fields that tests
 * read. Creating one connects it to the `Ui` port, so the client's calls arrive here. Changing to
 * the lobby or a room goes through `goTo`, which waits for the loading time, and then `run`; the
 * login scene starts at once.
 */
import { clock } from '#engine/time/Clock';
import { connect } from '#GameUtils/ports/port';
import { Ui } from '#GameUtils/ports/Ui';
import type { AwardItem } from '#rules/AwardItem';
import { SocketMananger } from '../socket/SocketMananger';

/** How many milliseconds it takes to load a scene. */
const loading = 3000;

interface Dialog {
  text: string;
  confirm?: () => void;
}

/** What the player sees, for tests. Scenes need some time to load, and dialogs disappear with their scene. */
export class FakeScreen implements Ui {
  /**
   * The scene that started last. It keeps its value while the next one is loading.
   */
  name = 'ViewLogin';
  masked = false;
  restoring = false;
  dialog: Dialog | null = null;
  /** All toasts and dialogs, in order. */
  readonly said: string[] = [];
  /**
   * The scene that is being loaded, or empty if none is.
   */
  private aim = '';

  constructor() {
    connect(Ui, this);
  }

  scene(): string {
    // Empty during loading, which is what `whenSceneRuns` waits for.
    return this.aim ? '' : this.name;
  }

  showLogin(): void {
    // At the login already, nothing changes: the connection, a dialog and a scene that is loading
    // all stay.
    if (this.name === 'ViewLogin') return;
    SocketMananger.disconnect(false);
    this.run('ViewLogin');
  }

  showMain(): void {
    this.goTo('ViewMain');
  }

  quickGame(): void {
    this.goTo('ViewFishing');
  }

  showWin1(): void {}

  showWin2(): void {}
  open(): void {}
  jump(): void {}
  redPoint(): void {}
  credit(): void {}
  tellMissing(): void {}
  mayPopUp = () => false;
  popUp: Ui['popUp'] = (open) => open(async () => {});

  waiting(on: boolean): void {
    this.masked = on;
  }

  showReconnectTip(on: boolean): void {
    this.restoring = on;
  }

  toast(text: string, params: unknown[] = []): void {
    this.said.push([text, ...params].join(' '));
  }

  alert(text: string, confirm?: () => void): void {
    this.said.push(text);
    this.dialog = { text, confirm };
  }

  disconnected(text: string, _params?: unknown[], confirmed = () => this.showLogin()): void {
    this.alert(text, confirmed);
  }

  ask(text: string): void {
    this.alert(text);
  }

  showAwards(_items: AwardItem[]): void {}

  confirm(): void {
    const dialog = this.dialog;
    // Cleared before the callback runs, because the callback may open another dialog, which must
    // stay.
    this.dialog = null;
    dialog?.confirm?.();
  }

  private goTo(name: string): void {
    this.aim = name;
    clock.after(loading, () => {
      // A later call may have chosen another scene. If the lobby is requested at 0 s and a room at
      // 1 s, the timer at 3 s does nothing, and the room starts at 4 s.
      if (this.aim === name) this.run(name);
    });
  }

  private run(name: string): void {
    this.name = name;
    this.aim = '';
    // A new scene begins uncovered, whatever hid the old one.
    this.masked = this.restoring = false;
    this.dialog = null;
    // As in the real game, the room itself requests a seat.
    if (name === 'ViewFishing') SocketMananger.send('LoginResp', { UserID: 7, ServerID: 1, AutoSit: true });
  }
}
