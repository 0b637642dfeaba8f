import {
  type ComponentRef,
  type CSSProperties,
  Fragment,
  memo,
  type RefObject,
  startTransition,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react';
import { flushSync } from 'react-dom';
import { ScrollView } from 'react-native';
import { extractKey } from '#/domain/activities/list/listEntries';
import { ActivityListSeparator, renderActivityListItem } from '#/domain/activities/list/renderActivityListItem';
import type { DayListProps } from './DayListProps';
import { DayTitle } from './DayTitle';

type Day = DayListProps['days'][number];
type Scroller = ComponentRef<typeof ScrollView>;

const ROWS_ON_SCREEN = 12;
const DAYS_AT_ONCE = 4;
/** Days are drawn up to ten screens ahead, and asked for one screen before the last. */
const DRAWN_MARGIN = '1000% 0px';
const END_MARGIN = '100% 0px';

const numberOf = ({ key, timestamp }: Day) => (timestamp ? Number(key) : Infinity);
const findOldest = (days: readonly Day[]) => Math.min(...days.map(numberOf));

function findOldestOnScreen(days: readonly Day[]) {
  let rows = 0;
  const last = days.findIndex(({ data }) => {
    rows += data.length;
    return rows >= ROWS_ON_SCREEN;
  });
  return findOldest(last < 0 ? days : days.slice(0, last + 1));
}

const findInSight = (elements: Iterable<Element>, top: number) =>
  [...elements].find((each) => each.getBoundingClientRect().bottom > top);

/**
 * A browser keeps the customer's place at best while the list is in sight. So what changes under another screen waits
 * until the customer is back, and then the row that she was at stays where it is, or its day if the row has moved.
 */
function useDaysInSight(latest: DayListProps['days'], scroller: RefObject<Scroller | null>) {
  const [days, setDays] = useState(latest);
  useEffect(() => {
    const element: unknown = scroller.current;
    if (!(element instanceof Element)) return;
    const observer = new IntersectionObserver((entries) => {
      if (!entries.some(({ isIntersecting }) => isIntersecting)) return;
      const { top } = element.getBoundingClientRect();
      const day = findInSight(element.querySelectorAll('[data-day]'), top);
      const places = [day && findInSight(day.children, top), day].flatMap((part) =>
        part ? { part, y: part.getBoundingClientRect().top } : [],
      );
      flushSync(() => setDays(latest));
      const place = places.find(({ part }) => part.isConnected);
      const moved = place ? place.part.getBoundingClientRect().top - place.y : 0;
      // Even an equal value would end a scroll that is under way.
      if (moved !== 0 && element.scrollTop > 0) element.scrollTop += moved;
    });
    observer.observe(element);
    return () => observer.disconnect();
  }, [latest, scroller]);
  return days;
}

/** Calls `onNear` whenever the end of the list comes within the margin of what is in sight. */
function watchEnd(scroller: unknown, end: Element | null, rootMargin: string, onNear: () => void) {
  if (!end) return;
  const observer = new IntersectionObserver(
    // Under another screen the list has no size, and nothing that is said of its end counts.
    (entries) => entries.some(({ isIntersecting, rootBounds }) => isIntersecting && rootBounds?.height) && onNear(),
    { root: scroller instanceof Element ? scroller : undefined, rootMargin },
  );
  observer.observe(end);
  return () => observer.disconnect();
}

/**
 * The platform's list measures each of its rows in a browser, which holds up a fast scroll. This one draws each day
 * once, in the time that scrolling leaves, and lets the browser skip those that are out of sight.
 */
export function DayList({ days: latest, empty, footer, onEndReached }: DayListProps) {
  const scroller = useRef<Scroller>(null);
  const end = useRef<HTMLDivElement>(null);
  const days = useDaysInSight(latest, scroller);
  // A day and not a count, so that a new one on top pushes none out.
  const [oldest, setOldest] = useState(() => findOldestOnScreen(days));

  const firstHidden = days.findIndex((day) => numberOf(day) < oldest);
  const isWhole = firstHidden < 0;
  const shown = isWhole ? days : days.slice(0, firstHidden);

  const drawMore = useEffectEvent(() => setOldest(findOldest(days.slice(0, firstHidden + DAYS_AT_ONCE))));
  const reportEnd = useEffectEvent(onEndReached);
  useEffect(
    () =>
      isWhole
        ? watchEnd(scroller.current, end.current, END_MARGIN, () => reportEnd())
        : watchEnd(scroller.current, end.current, DRAWN_MARGIN, () => startTransition(() => drawMore())),
    [days, oldest, isWhole],
  );

  return (
    <ScrollView ref={scroller} testID="ActivityList" keyboardShouldPersistTaps="handled" keyboardDismissMode="on-drag">
      {days.length === 0 && empty}
      {shown.map((day) => (
        <DrawnDay key={day.key} day={day} />
      ))}
      <div ref={end}>{footer}</div>
    </ScrollView>
  );
}

const TITLE_HEIGHT = 34;
const ROW_HEIGHT = 66;

/** The browser goes by the estimate until it has drawn the day. */
const styleOf = ({ data }: Day): CSSProperties => ({
  display: 'flex',
  flexDirection: 'column',
  contentVisibility: 'auto',
  containIntrinsicHeight: `auto ${TITLE_HEIGHT + data.length * ROW_HEIGHT}px`,
});

const areSame = (one: Day, other: Day) =>
  one.data.length === other.data.length && one.data.every((record, index) => record === other.data[index]);

// A further page, or a new record, redraws only the days that it changes.
const DrawnDay = memo(
  function DrawnDay({ day }: { day: Day }) {
    return (
      <div data-day={day.key} style={styleOf(day)}>
        <DayTitle timestamp={day.timestamp} />
        {day.data.map((record, index) => (
          <Fragment key={extractKey(record, index)}>
            {index > 0 && <ActivityListSeparator />}
            {renderActivityListItem({ item: record })}
          </Fragment>
        ))}
      </div>
    );
  },
  (before, after) => areSame(before.day, after.day),
);
