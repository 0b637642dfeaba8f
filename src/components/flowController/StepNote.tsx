import type { InsightsBoxProps } from '#/designKit/insightsBox/InsightsBox';
import { NoteCard } from '#/designKit/insightsBox/NoteCard';

/** A note in a step's column, which has the margins already. */
export function StepNote(props: InsightsBoxProps) {
  return <NoteCard containerStyle={null} {...props} />;
}
