/** Returned by handlers of the web backend whose answer is a page for the browser. */
export class HtmlPage {
  constructor(readonly html: string) {}
}
