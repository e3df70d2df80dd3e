/** The canvas's line to the graphics card. Browsers take it away now and then, with everything on the card, and give it back. */
export class Graphics {
  readonly gl: WebGL2RenderingContext;
  private readonly whenBack: (() => void)[] = [];

  constructor(readonly canvas: HTMLCanvasElement) {
    const gl = canvas.getContext('webgl2', { alpha: false, antialias: false, stencil: true, powerPreference: 'high-performance' });
    if (!gl) throw new Error('WebGL 2 is needed');
    this.gl = gl;
    canvas.addEventListener('webglcontextlost', (event) => event.preventDefault());
    canvas.addEventListener('webglcontextrestored', () => {
      for (const begin of this.whenBack) begin();
    });
  }

  /** Hears that everything on the card is gone, and that it can be used again. */
  onBack(begin: () => void): void {
    this.whenBack.push(begin);
  }
}
