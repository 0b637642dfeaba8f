/** Reads the clock, and resolves when the logout that this may call for is over. */
type IdleCheck = () => Promise<void> | undefined;

let idleCheck: IdleCheck | undefined;

export function setIdleCheck(check: IdleCheck | undefined): void {
  idleCheck = check;
}

/**
 * A link or a push can wake the app long after its idle time has run out. Taken in only after that logout,
 * it waits for the next login, and is not spent on the session that is about to end.
 */
export async function afterIdleCheck(takeIn: () => unknown): Promise<void> {
  await idleCheck?.();
  takeIn();
}
