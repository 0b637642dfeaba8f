import { clockLead } from './clockLead';
import { tellNewTime } from './tellNewTime';

/** Sets the one clock that the app and its libraries read. */
function setClockAhead() {
  const phoneClock = Date;
  const now = () => phoneClock.now() + clockLead.current;
  globalThis.Date = new Proxy(phoneClock, {
    construct: (target, values, caller) => Reflect.construct(target, values.length > 0 ? values : [now()], caller),
    get: (target, key) => (key === 'now' ? now : Reflect.get(target, key)),
  });
}

let isSet = false;

/** The page /practice moves the local bank's clock, and each of its answers says how far. The app goes by it too. */
export const fetchWithBankClock: typeof fetch = async (...request) => {
  const answer = await fetch(...request);
  const lead = Number(answer.headers.get('x-clock-lead'));
  if (lead !== clockLead.current) {
    if (!isSet) setClockAhead();
    isSet = true;
    clockLead.current = lead;
    tellNewTime();
  }
  return answer;
};
