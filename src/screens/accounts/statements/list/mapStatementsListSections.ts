import type { StatementFragment } from '../statements.generated';

const AFTER_EVERY_DAY = 32;

/** Newest first. A statement without a day stands ahead of the dated ones of its month. */
export function mapStatementsListSections({ statements }: { statements: readonly StatementFragment[] }) {
  const sorted = [...statements].sort(
    (a, b) => b.year - a.year || b.month - a.month || (b.day ?? AFTER_EVERY_DAY) - (a.day ?? AFTER_EVERY_DAY),
  );
  return [...new Set(sorted.map(({ year }) => year))].map((year) => ({
    year,
    items: sorted.filter((statement) => statement.year === year),
  }));
}
