/*
 * Renders the enrolments from useCasaNewFundProgress as tappable rows, each with its balance,
 * enrolment date and progress label. An enrolment's status picks both the icon and the screen that
 * a tap opens. A failed request shows an error card that can refetch, and an empty list shows
 * nothing at all.
 */
import '../texts';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { OptionItemView } from '#/components/cardPage/OptionItemView';
import { SectionView } from '#/components/cardPage/SectionView';
import { ErrorCard } from '#/components/listingCard/ErrorCard';
import { CasaNewFundEnrolmentStatus } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { useShownAmount } from '#/domain/accounts/data/useShownAmount';
import type { CasaNewFundEnrolmentFragment } from '#/domain/deposits/newFunds/enrolments.generated';
import { useCasaNewFundProgress } from './useCasaNewFundProgress';

/**
 * The two routes name the same id differently: the summary takes `id`, the enrolment screen
 * `targetId`. Any status but Completed, so Pending as well, goes to the enrolment screen.
 */
function open({ id, status }: CasaNewFundEnrolmentFragment) {
  if (status === CasaNewFundEnrolmentStatus.Completed)
    NavigationService.navigateWithParams(Routes.CasaNewFundSummary, { id });
  else NavigationService.navigateWithParams(Routes.CasaNewFundEnrolment, { targetId: id });
}

export function EnrolmentProgressList() {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const show = useShownAmount();
  const { casaNewFundProgress, error, refetch } = useCasaNewFundProgress();
  const title = t('accounts.newFunds.progress.title');

  if (error) return <ErrorCard title={title} refetch={refetch} />;
  // Covers undefined data as well, since the hook turns it into an empty list.
  if (casaNewFundProgress.length === 0) return null;
  return (
    <SectionView header={title}>
      {casaNewFundProgress.map(({ enrolment, label }) => (
        <OptionItemView
          key={enrolment.id}
          iconName={enrolment.status === CasaNewFundEnrolmentStatus.Completed ? 'tickCircle' : 'ChevronDoubleUp'}
          label={`${show(enrolment.balance, enrolment.denomination)} · ${dates.getLocalisedFormat('dayMonthYear', enrolment.enrolledAt)}\n${label}`}
          onPress={() => open(enrolment)}
        />
      ))}
    </SectionView>
  );
}
