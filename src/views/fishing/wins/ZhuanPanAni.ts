import { setLabelFont } from '#common/res/loading';
import { GameSceneData } from '#data/room/GameSceneData';
import type { Skeleton } from '#engine/animation/Skeleton';
import { assets } from '#engine/assets/Assets';
import { Component } from '#engine/Component';
import type { Label } from '#engine/text/Label';
import { i18nLabel } from '#i18n/i18nLabel';

const height = 50;
/** How much higher plates with a tall emblem are. The keys are the last parts of their paths. */
const raised: Readonly<Record<string, number>> = {
  cuyip: 10,
  DuanWu_ZP: 20,
  shengdan2: 20,
  by_bkqcp: 15,
  Dy_zp: 15,
  nagyp: 20,
  turntable_lb: 20,
  LX_ZP: 10,
  ssryp: 15,
  Baoshi_sipan: 10,
  Emyp: 20,
  bhyp: 5,
  Niumo_dipan: -5,
  bhyp_shengji: 5,
  qixiyuanpan: 20,
  leishe_zp: -5,
  sjtmp: 20,
  yaziyp: 15,
  '22qixi_gao': 15,
  fenzl: 20,
  shclyp: 15,
  '22qixi_di': 15,
  thwp: 20,
  by_zqcp: 20,
  MOS_dipan: -10,
  by_xncjp: 10,
  by_zzxcp: 20,
  '9weihu_dipan': -5,
  xszsyp: 20,
  by_jxcp: 20,
};

/** The plate that shows what a catch has won. It disappears by itself. */
export class ZhuanPanAni extends Component {
  spAni!: Skeleton;
  txt_score!: Label;
  sp_name!: Label;

  /** Whether the cannon has a plate of its own, which is shown or loading. */
  private hasOwnLook = false;

  override onLoad(): void {
    this.spAni.cacheMode = 'shared';
    this.spAni.attach(this.txt_score.node, 'number');
    this.spAni.attach(this.sp_name.node, 'name');
    this.spAni.onEnd = () => this.node.destroy();
    if (!this.hasOwnLook) this.spAni.setAnimation(0, 'ZP_appear_gold');
  }

  /** Shows the cannon's own plate instead of the common one. */
  playSpAni(path: string): void {
    if (!path) return;
    this.hasOwnLook = true;
    this.spAni.clearTracks();
    assets.load('skeleton', path, (_error, data) => {
      if (!this.isValid) return;
      if (data) {
        this.spAni.data = data;
        this.spAni.node.y = this.getSpPosY(path);
      }
      this.spAni.setAnimation(0, data ? '1' : 'ZP_appear_gold');
    });
  }

  getSpPosY(path: string): number {
    return height + (raised[path.slice(path.lastIndexOf('/') + 1)] ?? 0);
  }

  setScore(text: string): void {
    this.txt_score.string = text;
    if (GameSceneData.isTimeTemple()) setLabelFont(this.txt_score, 'res/font/af_sec_14');
  }

  setFishName(key: string): void {
    const name = this.sp_name.getComponent(i18nLabel);
    if (name) name.string = key;
  }
}
