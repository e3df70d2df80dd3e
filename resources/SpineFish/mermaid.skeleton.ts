import { mermaid } from '#art/skeletons/mermaidFigure';

/** A guard of the palace, with a trident and a shield. */
export default mermaid();
