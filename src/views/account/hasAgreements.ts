import { AppConfig } from '#cfg/AppConfig';

/** Platforms that show the agreements on a page of their own. */
const elsewhere = [10076, 10077];

/** Whether the game itself shows the agreements. */
export const hasAgreements = (): boolean => !elsewhere.includes(AppConfig.release.APP_PLAT);
