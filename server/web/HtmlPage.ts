/** What a handler of the web backend returns for people to read in a browser. */
export class HtmlPage {
  constructor(readonly html: string) {}
}
