const THIS_MACHINE = ['localhost', '127.0.0.1', '[::1]'];

/** The name in a Host header, without the port. All names of this machine give "localhost". */
export function hostName(host: string | undefined): string | undefined {
  const name = URL.canParse(`http://${host}`) ? new URL(`http://${host}`).hostname : undefined;
  return name && THIS_MACHINE.includes(name) ? 'localhost' : name;
}

/** Whether the page that calls comes from the host it calls, on whatever port. Calls that no page makes have no origin. */
export function isOwnPage(origin: string | undefined, host: string | undefined): boolean {
  return !origin || (URL.canParse(origin) && hostName(new URL(origin).host) === hostName(host));
}
