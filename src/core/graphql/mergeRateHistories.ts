type DayRate = { rate: number; timestamp: string };
type RateHistory = { eodRates?: readonly DayRate[] };

/**
 * The new histories, with the stored objects for the days that have not changed. Each answer differs in its last rate,
 * and the cache remembers its reading of every object that it has held: hundreds more with each answer, if all were new.
 */
export function mergeRateHistories(stored: readonly RateHistory[] | undefined, incoming: readonly RateHistory[]) {
  return incoming.map((history, pair): RateHistory => {
    const storedDays = stored?.[pair]?.eodRates;
    if (!storedDays || !history.eodRates) return history;
    const eodRates = history.eodRates.map((day, index) => {
      const storedDay = storedDays[index];
      return storedDay && storedDay.rate === day.rate && storedDay.timestamp === day.timestamp ? storedDay : day;
    });
    return { ...history, eodRates };
  });
}
