/*
 * Groups events in a single pass, in the order given, and supplies fixed placeholder sections for
 * the loading state.
 */
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';

export type Section<Row> = { title: string; data: Row[] };

const PLACEHOLDER_ROWS = 20;

const dummyLoadingSections: Section<null>[] = [
  { title: '', data: Array.from({ length: PLACEHOLDER_ROWS }, () => null) },
];

/** One section for each run of events on the same Hong Kong day. */
export function useAuthenticationEventsList<Event extends { eventTimestamp: string }>(events: readonly Event[]) {
  const dates = useDayjsi18n();
  const sections: Section<Event>[] = [];

  for (const event of events) {
    const title = dates.getCalendarDate(event.eventTimestamp);
    const last = sections.at(-1);
    // Comparing with the last section alone keeps the input order: days A, B, A give three
    // sections, not two.
    if (last?.title === title) last.data.push(event);
    else sections.push({ title, data: [event] });
  }

  return { sections, dummyLoadingSections };
}
