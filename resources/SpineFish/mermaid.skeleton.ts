import { mermaid } from '#art/skeletons/mermaidFigure';

/** A guard of the palace, with trident and shield. */
export default mermaid();
