import { PageBase } from '#common/page/PageBase';

/** The moon lady visits the sea. */
export class ModuleHHYYChangEXiaFan extends PageBase {}
