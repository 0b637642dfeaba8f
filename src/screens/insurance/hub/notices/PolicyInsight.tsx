/*
 * Shows a page note whose title and description are looked up by the name of the insight.
 */
import '../../claims/texts';
import './texts';
import { PageNote } from '#/components/groundPage/PageNote';
import { useTranslation } from '#/core/texts/useTranslation';

/**
 * Each name needs both a title and a description under `insurance.insightsBox`.
 */
export type InsightKey = 'rejected' | 'failed' | 'coverageHasLapsed' | 'canceled' | 'refunded' | 'ending' | 'inReview';

/**
 * Of these insights only `ending` has a {date} in its description, so its caller must pass one,
 * already formatted.
 */
export function PolicyInsight({ insight, date = '' }: { insight: InsightKey; date?: string }) {
  const t = useTranslation();
  return (
    <PageNote
      isVisible
      title={t(`insurance.insightsBox.${insight}.title`)}
      description={t(`insurance.insightsBox.${insight}.description`, { date })}
    />
  );
}
