/** A browser announces by `role="alert"` and `aria-live`, which the caller sets on what it shows. */
export function useAnnouncement(_message: string | undefined): void {}
