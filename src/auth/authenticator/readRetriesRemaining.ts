const COUNTERS = ['com.daon.passcode.retriesRemaining', 'com.daon.user.retriesRemaining'];

/** The smaller of the counts in a server's verdict; null when it has none or cannot be read. */
export function readRetriesRemaining(verdict: string): number | null {
  try {
    const extensions: { id: string; data: string }[] = JSON.parse(verdict)[0].header.exts;
    const counts = extensions
      .filter(({ id }) => COUNTERS.includes(id))
      .map(({ data }) => Number.parseInt(data, 10))
      .filter((count) => !Number.isNaN(count));
    return counts.length > 0 ? Math.min(...counts) : null;
  } catch {
    return null;
  }
}
