import type { InsightsBoxProps } from '#/designKit/insightsBox/InsightsBox';
import { NoteCard } from '#/designKit/insightsBox/NoteCard';

/** A note in a column that has margins and gaps of its own. */
export function PageNote(props: InsightsBoxProps) {
  return <NoteCard {...props} containerStyle={undefined} />;
}
