const THIS_MACHINE = ['localhost', '127.0.0.1', '[::1]'];

/** The name in a Host header, without the port. All names of this machine are returned as "localhost". */
export function hostName(host: string | undefined): string | undefined {
  const name = URL.canParse(`http://${host}`) ? new URL(`http://${host}`).hostname : undefined;
  return name && THIS_MACHINE.includes(name) ? 'localhost' : name;
}

/** Whether a call comes from a page of the same host, on any port. Calls that no page has made have no origin, and are allowed, too. */
export function isOwnPage(origin: string | undefined, host: string | undefined): boolean {
  return !origin || (URL.canParse(origin) && hostName(new URL(origin).host) === hostName(host));
}
