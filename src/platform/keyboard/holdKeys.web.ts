const isTypedInField = ({ key, target }: KeyboardEvent) =>
  key === ' ' && target instanceof Element && target.matches('input, textarea');

/** Enter, Space and Escape do nothing, nor does a screen reader's press, until the returned function is called. */
export function holdKeys(): () => void {
  const listeners = new AbortController();
  const options = { signal: listeners.signal, capture: true };
  function hold(event: Event) {
    event.preventDefault();
    event.stopImmediatePropagation();
  }
  window.addEventListener(
    'keydown',
    (event) => {
      if (['Enter', ' ', 'Escape'].includes(event.key) && !isTypedInField(event)) hold(event);
    },
    options,
  );
  // A pointer's click has a count. Those are for the shield that lies over the page.
  window.addEventListener('click', (event) => event.isTrusted && event.detail === 0 && hold(event), options);
  return () => listeners.abort();
}
