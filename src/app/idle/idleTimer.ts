import { config } from '#/core/config/config';
import { clockLead } from '#/platform/clock/clockLead';

const SECOND = 1000;

type Listeners = {
  /** The time left in whole seconds' worth of milliseconds, or null when no count-down is due. */
  onCountdown: (remaining: number | null) => void;
  onExpired: () => void;
};

// The wall clock runs on while the phone sleeps; the other cannot be set back. Nobody was idle for a day that a local
// bank has skipped.
const readClocks = () => ({ wall: Date.now() - clockLead.current, steady: performance.now() });

/** Timers sleep in the background, so they only say when to look at the clocks. */
export function startIdleTimer({ onCountdown, onExpired }: Listeners) {
  const { loggedOutIdleTime, sessionTimeoutAlertTime } = config;
  let lastActivity = readClocks();
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isOver = false;

  function getRemaining(): number {
    const now = readClocks();
    return loggedOutIdleTime - Math.max(now.wall - lastActivity.wall, now.steady - lastActivity.steady);
  }

  function stop() {
    isOver = true;
    clearTimeout(timer);
  }

  /** Says whether the session goes on. */
  function check(): boolean {
    if (isOver) return false;
    clearTimeout(timer);
    const remaining = getRemaining();
    if (remaining <= 0) {
      stop();
      onCountdown(null);
      onExpired();
      return false;
    }

    const untilAlert = remaining - sessionTimeoutAlertTime;
    onCountdown(untilAlert > 0 ? null : Math.ceil(remaining / SECOND) * SECOND);
    timer = setTimeout(check, untilAlert > 0 ? untilAlert : remaining % SECOND || SECOND);
    return true;
  }

  /** Starts the idle time again, unless it has already run out. */
  function stay() {
    if (getRemaining() > 0) lastActivity = readClocks();
    check();
  }

  /** During the count-down a touch is not enough: the customer must answer the alert. */
  function noteActivity() {
    if (getRemaining() > sessionTimeoutAlertTime) lastActivity = readClocks();
    else check();
  }

  check();
  return { check, stay, noteActivity, stop };
}

export type IdleTimer = ReturnType<typeof startIdleTimer>;
