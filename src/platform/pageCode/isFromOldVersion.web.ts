/** So fails the bundler's loader when a file has gone, or when a server sends its page in the file's place. */
const isMissingCode = (error: unknown) =>
  error instanceof Error && (error.name === 'AsyncRequireError' || error.message.startsWith('Chunk '));

/** Whether code did not arrive because the server has a newer version, whose files have other names. */
export async function isFromOldVersion(error: unknown): Promise<boolean> {
  if (!isMissingCode(error)) return false;
  const page = await fetch('/', { cache: 'no-store' })
    .then((response) => response.text())
    .catch(() => '');
  const [...scripts] = page.matchAll(/<script src="(\/_expo\/[^"]+)"/g);
  return scripts.some(([, script]) => !document.querySelector(`script[src="${script}"]`));
}
