/*
 * Shows new-funds enrolments on the accounts screen, one module drawing a single enrolment and the
 * other a list. Both take the same props, in which the rows and the state of their query arrive
 * together. Neither fetches anything: the owner runs the query and hands over the refetch that the
 * error cards get.
 */
import '../../ramplet/texts';
import { ErrorCard } from '#/components/listingCard/ErrorCard';
import { useTranslation } from '#/core/texts/useTranslation';
import type { CasaNewFundEnrolmentFragment } from '#/domain/deposits/newFunds/enrolments.generated';
import { CasaNewFundEnrolmentCard, CasaNewFundsEnrolmentsCard } from '../../ramplet/enrolmentCards';
import { LoadingCard } from './LoadingCard';
import type { ModuleQuery } from './ModuleQuery';

type Props = { enrolmentsQuery: ModuleQuery & { enrolments?: readonly CasaNewFundEnrolmentFragment[] } };

export function NewFundsEnrolmentModule({ enrolmentsQuery: { enrolments, isLoading, hasError, refetch } }: Props) {
  const t = useTranslation();
  const title = t('accounts.newFunds.enrolment.card.title');
  // Later enrolments are ignored; a missing list and an empty one both give undefined.
  const enrolment = enrolments?.[0];

  if (!enrolment) return null;
  if (isLoading) return <LoadingCard title={title} />;
  if (hasError) {
    return <ErrorCard title={title} errorTitle={t('accounts.newFunds.enrolment.card.error.title')} refetch={refetch} />;
  }
  return <CasaNewFundEnrolmentCard enrolmentInfo={enrolment} />;
}

export function NewFundsEnrolmentsModule({ enrolmentsQuery: { enrolments, isLoading, hasError, refetch } }: Props) {
  const t = useTranslation();
  const title = t('accounts.newFunds.enrolments.card.title');

  if (isLoading) return <LoadingCard title={title} />;
  if (hasError) {
    return (
      <ErrorCard title={title} errorTitle={t('accounts.newFunds.enrolments.card.error.title')} refetch={refetch} />
    );
  }
  // The ternary matters: with && an empty list would return the number 0, which React Native can't
  // render outside a Text.
  return enrolments?.length ? <CasaNewFundsEnrolmentsCard enrolments={enrolments} /> : null;
}
