import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { formatStatementDate } from '#/components/dates/screenFormatters';
import { BorrowingObstacle, PortfolioReviewRecommendation } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import {
  type CreditLimitManagementScreenQuery,
  type EligiblePortfolioReviewsQuery,
  useCreditLimitManagementScreenQuery,
  useEligiblePortfolioReviewsQuery,
  useLimitIncreaseApplicationsQuery,
} from '#/domain/credit/limit.generated';
import '../apply/errorTexts';
import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { getLatestCLIApplication } from '#/domain/loans/documents/applicationHistory';
import { describeObstacle } from '#/domain/loans/obstacles/useBorrowingObstacle';

export type LimitAccount = NonNullable<CreditLimitManagementScreenQuery['creditAccount']>;
export type PortfolioReview = NonNullable<EligiblePortfolioReviewsQuery['eligiblePortfolioReviews']>;

/** The customer decides on these figures, so each visit reads them anew. */
const FRESH = { fetchPolicy: 'network-only', nextFetchPolicy: 'cache-first' } as const;

export const useLimitAccount = () =>
  useQueryState(useCreditLimitManagementScreenQuery(FRESH), ({ creditAccount }) => creditAccount);

/** The review that offers a higher limit, if there is one. */
export const useLimitOffer = () =>
  useQueryState(useEligiblePortfolioReviewsQuery(FRESH), ({ eligiblePortfolioReviews: review }) =>
    review?.recommendation === PortfolioReviewRecommendation.Increase ? review : undefined,
  );

/** What to tell a customer who can't ask for more now. */
export function useLimitIncreaseBar() {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const { data } = useLimitIncreaseApplicationsQuery(FRESH);
  if (!data || data.mayApplyForLimitIncrease) return undefined;
  const { nextLimitIncreaseAt: next, limitIncreaseObstacles: obstacles } = data;
  if (obstacles.length > 0 && !obstacles.includes(BorrowingObstacle.CreditRisk)) return describeObstacle(t, obstacles);
  return {
    title: t('lending.application.errors.cannotIncrease.title'),
    description: next
      ? t('lending.creditLimit.higher.again', { date: formatStatementDate(next, dates) })
      : t(`lending.${obstacles.length > 0 ? 'obstacle.declined' : 'application.errors.cannotIncrease'}.description`),
  };
}

export const useLatestLimitApplication = () =>
  useQueryState(useLimitIncreaseApplicationsQuery(FRESH), (data) =>
    getLatestCLIApplication(data.limitIncreaseApplications),
  );

/** For a page that only tells of the application: at once what is known, and soon what is new. */
export function useToldLimitApplication() {
  const { data, loading } = useLimitIncreaseApplicationsQuery({
    fetchPolicy: 'cache-and-network',
    nextFetchPolicy: 'cache-first',
  });
  return { application: data && getLatestCLIApplication(data.limitIncreaseApplications), isLoading: loading && !data };
}
