import { PageBase } from '#common/page/PageBase';

/** Announces that the moon lady visits the sea. */
export class ModuleHHYYChangEXiaFan extends PageBase {}
