/** The host of a web address, without "www." at its start. `undefined` for any other link. */
export function webHostOf(address: string | undefined): string | undefined {
  try {
    const { protocol, host } = new URL(address ?? '');
    return /^https?:$/.test(protocol) ? host.replace(/^www\./, '') : undefined;
  } catch {
    return undefined;
  }
}
