import type { ItemStrip } from '#common/forms/ItemStrip';
import { WinBase } from '#common/windows/WinBase';
import { tourAwards, tourCosts } from '#rules/moonTour';

/** Shows the ultimate treasures of each floor of the tour. */
export class Win2HHYYYXYYJLYL extends WinBase {
  readonly floors!: ItemStrip[];

  override onLoad(): void {
    tourCosts.forEach((_, i) => {
      this.floors[i]?.fill(tourAwards.filter(({ floor, isUltimate }) => isUltimate && floor === i + 1).map(({ award }) => award));
    });
  }
}
