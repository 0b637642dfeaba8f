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
import { ScrollView } from 'react-native';
import { extractKey } from '#/domain/activities/list/listEntries';
import { ActivityListSeparator, renderActivityListItem } from '#/domain/activities/list/renderActivityListItem';
import type { DayListProps } from './DayListProps';
import { DayTitle } from './DayTitle';

type Day = DayListProps['days'][number];
type Scroller = ComponentRef<typeof ScrollView>;

const ROWS_ON_SCREEN = 12;
const DAYS_AT_ONCE = 4;
/** Days are drawn up to ten screens away, and asked for one screen before the last. */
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

function watch(
  scroller: RefObject<Scroller | null>,
  rootMargin: string,
  targets: Iterable<Element>,
  follow: (entries: IntersectionObserverEntry[]) => void,
) {
  const root: unknown = scroller.current;
  const observer = new IntersectionObserver(
    // Under another screen the list has no size, and nothing that is said of its days counts.
    (entries) => follow(entries.filter(({ rootBounds }) => rootBounds?.height)),
    { root: root instanceof Element ? root : undefined, rootMargin },
  );
  for (const target of targets) observer.observe(target);
  return () => observer.disconnect();
}

/**
 * The platform's list measures each of its rows in a browser, which holds up a fast scroll. This one draws whole days
 * in the time that scrolling leaves, and gives those that are far away a fixed height in place of their rows.
 */
export function DayList({ days, empty, footer, onEndReached }: DayListProps) {
  const scroller = useRef<Scroller>(null);
  const list = useRef<HTMLDivElement>(null);
  const end = useRef<HTMLDivElement>(null);
  // A day and not a count, so that a new one on top pushes none out.
  const [oldest, setOldest] = useState(() => findOldestOnScreen(days));
  const [farHeights, setFarHeights] = useState<ReadonlyMap<string, number>>(new Map());

  const firstHidden = days.findIndex((day) => numberOf(day) < oldest);
  const isWhole = firstHidden < 0;
  const shown = isWhole ? days : days.slice(0, firstHidden);

  const follow = useEffectEvent((entries: IntersectionObserverEntry[]) => {
    if (!isWhole && entries.some(({ target, isIntersecting }) => target === end.current && isIntersecting)) {
      setOldest(findOldest(days.slice(0, firstHidden + DAYS_AT_ONCE)));
    }
    setFarHeights((current) => {
      const heights = new Map(current);
      for (const { target, isIntersecting, boundingClientRect } of entries) {
        const key = target.getAttribute('data-day');
        if (!key) continue;
        if (isIntersecting) heights.delete(key);
        // The keyboard goes on from the row that it has reached.
        else if (!target.contains(document.activeElement)) heights.set(key, boundingClientRect.height);
      }
      return heights;
    });
  });
  useEffect(() => {
    const targets = [...(list.current?.children ?? []), ...(end.current ? [end.current] : [])];
    return watch(scroller, DRAWN_MARGIN, targets, (entries) => startTransition(() => follow(entries)));
  }, [days, oldest]);

  const reportEnd = useEffectEvent(onEndReached);
  useEffect(() => {
    if (!isWhole || !end.current) return;
    return watch(scroller, END_MARGIN, [end.current], (entries) => {
      if (entries.at(-1)?.isIntersecting) reportEnd();
    });
  }, [days, isWhole]);

  return (
    <ScrollView ref={scroller} testID="ActivityList" keyboardShouldPersistTaps="handled" keyboardDismissMode="on-drag">
      {days.length === 0 && empty}
      <div ref={list}>
        {shown.map((day) => (
          <DrawnDay key={day.key} day={day} farHeight={farHeights.get(day.key)} />
        ))}
      </div>
      <div ref={end}>{footer}</div>
    </ScrollView>
  );
}

const COLUMN: CSSProperties = { display: 'flex', flexDirection: 'column' };

// The list is drawn again whenever one of its days comes near.
const DrawnDay = memo(function DrawnDay({ day, farHeight }: { day: Day; farHeight: number | undefined }) {
  const { key, timestamp, data } = day;
  if (farHeight !== undefined) return <div data-day={key} style={{ height: farHeight }} />;
  return (
    <div data-day={key} style={COLUMN}>
      <DayTitle timestamp={timestamp} />
      {data.map((record, index) => (
        <Fragment key={extractKey(record, index)}>
          {index > 0 && <ActivityListSeparator />}
          {renderActivityListItem({ item: record })}
        </Fragment>
      ))}
    </div>
  );
});
