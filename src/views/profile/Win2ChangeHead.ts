import type { Rows } from '#common/forms/Rows';
import { Mgr } from '#common/Mgr';
import { request } from '#common/page/requests';
import { WinBase } from '#common/windows/WinBase';
import { BagData } from '#data/BagData';
import { UserData } from '#data/UserData';
import { G } from '#GameUtils/G';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import type { HeadChoice } from './HeadItem';

/** The pictures that every player has. All others are items. */
const builtIn = Array.from({ length: 12 }, (_, i) => i + 1);

/** Changes the player's picture. */
export class Win2ChangeHead extends WinBase {
  readonly heads!: Rows<HeadChoice>;

  private chosen = 0;

  override start(): void {
    this.choose(UserData.FaceID());
  }

  onChoose({ face }: HeadChoice): void {
    this.choose(face);
  }

  /** Changes the picture. The new one is shown even if the window closes before the answer. */
  onSure(): void {
    const FaceID = this.chosen;
    const answered = () => {
      UserData.setFaceId(FaceID);
      LNotificationCenter.postNotification(G.NotifyKey.ON_UPDATE_USER_INFO);
      Mgr.alertTxt('tip_470');
      if (this.isValid) this.close();
    };
    request({ owner: this, name: 'ModifyUserInfo', body: { FaceID }, answered });
  }

  private choose(face: number): void {
    this.chosen = face;
    this.heads.fill([...builtIn, ...BagData.getAllHaveHeads()].map((one) => ({ face: one, isChosen: one === face })));
  }
}
