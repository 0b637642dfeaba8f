type DayRate = { rate: number; timestamp: string };
type RateHistory = { eodRates?: readonly DayRate[] };

/** To the minute, which is all that the app shows. The last rate is always of this very moment. */
const isSame = (stored: DayRate, day: DayRate) =>
  stored.rate === day.rate && stored.timestamp.slice(0, 16) === day.timestamp.slice(0, 16);

/**
 * The new histories, with the stored objects for what has not changed. Each answer differs in its last rate, and the
 * cache remembers its reading of every object that it has held: hundreds more with each answer, if all were new.
 */
export function mergeRateHistories(stored: readonly RateHistory[] | undefined, incoming: readonly RateHistory[]) {
  return incoming.map((history, pair): RateHistory => {
    const storedDays = stored?.[pair]?.eodRates;
    if (!storedDays || !history.eodRates) return history;
    const eodRates = history.eodRates.map((day, index) => {
      const storedDay = storedDays[index];
      return storedDay && isSame(storedDay, day) ? storedDay : day;
    });
    return { ...history, eodRates };
  });
}
