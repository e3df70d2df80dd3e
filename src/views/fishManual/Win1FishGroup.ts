/*
 * Builds one tab per row of `CfgTuJian` and selects the one for the player's current room. `onSea`
 * finds the row that belongs to a tab, and `show` fills the description and the list of fish from
 * it.
 */
import type { Pages, PageTab } from '#common/forms/Pages';
import type { Rows } from '#common/forms/Rows';
import { WinBase } from '#common/windows/WinBase';
import { FuncCfg } from '#data/FuncCfg';
import { GameSceneData } from '#data/room/GameSceneData';
import type { Label } from '#engine/text/Label';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import type { Tables } from '#rules/Tables';
import type { ShownFish } from '../lobby/SeaFish';

type Sea = Tables['CfgTuJian'][number];

/** Lists the fish of each sea, and what they are worth. The window opens with the sea in which the player is. */
export class Win1FishGroup extends WinBase {
  readonly pages!: Pages;
  readonly about!: Label;
  readonly fish!: Rows<ShownFish>;

  private readonly seas = FuncCfg.findCfg('CfgTuJian');

  override onLoad(): void {
    const here = this.seas.findIndex(({ Room }) => {
      const { GameName = '', Level } = FuncCfg.getFishExplain(Room) ?? {};
      // A sea of the game `by` also counts as the current one in a `cpl` room of the same level.
      return GameSceneData.isRoom(GameName, Level) || (GameName === 'by' && GameSceneData.isRoom('cpl', Level));
    });
    // Outside these rooms `findIndex` gives -1, which becomes 0, the first sea.
    this.pages.fill(
      this.seas.map(({ Title }) => ({ text: Title })),
      Math.max(0, here),
    );
  }

  onSea(tab: PageTab): void {
    // A tab carries only its text, so the titles have to be unique: of two equal ones, the first
    // would be shown.
    const sea = this.seas.find(({ Title }) => Title === tab.text);
    if (sea) this.show(sea);
  }

  private show({ Room, Fish }: Sea): void {
    const room = FuncCfg.getFishExplain(Room);
    if (room) say(this.about, room.desc);
    this.fish.fill(
      Fish.flatMap(([kind, least, most]): ShownFish[] => {
        const name = FuncCfg.getFishCfg(kind)?.fishName;
        // Kinds without a name in the fish table are left out.
        return name ? [[kind, name, i18nMgr._getLabel('manual_worth', [least, most])]] : [];
      }),
    );
  }
}
