/** The canvas's connection to the graphics card. Browsers sometimes close it, and lose everything on the card, and open it again later. */
export class Graphics {
  readonly gl: WebGL2RenderingContext;
  private readonly whenBack: (() => void)[] = [];

  constructor(readonly canvas: HTMLCanvasElement) {
    const gl = canvas.getContext('webgl2', { alpha: false, antialias: false, stencil: true, powerPreference: 'high-performance' });
    if (!gl) throw new Error("the browser doesn't support WebGL 2");
    this.gl = gl;
    canvas.addEventListener('webglcontextlost', (event) => event.preventDefault());
    canvas.addEventListener('webglcontextrestored', () => {
      for (const begin of this.whenBack) begin();
    });
  }

  /** Calls `begin` when the connection is open again. Everything on the graphics card is lost then. */
  onBack(begin: () => void): void {
    this.whenBack.push(begin);
  }
}
