/** For a page that closes with Escape. A sheet or an alert above it takes the key for itself. */
export function onEscape(act: () => void): () => void {
  const listener = ({ key, repeat }: KeyboardEvent) => {
    if (key === 'Escape' && !repeat && !document.querySelector('[role="dialog"]')) act();
  };
  document.addEventListener('keydown', listener);
  return () => document.removeEventListener('keydown', listener);
}
