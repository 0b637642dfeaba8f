/*
 * Shows, for reading only, whether the customer's employer is a registered or licensed
 * institution, as one labelled row with a note below it. One hook fetches the stored answers and
 * shapes them into props, and the component hands the answer map to a second hook that turns it
 * into display items. It draws skeletons while loading, an error block with a retry after a
 * failure, and otherwise the row.
 */
import '#/domain/investments/texts';
import type { FeatureFlags } from '#/core/flags/FeatureFlags';
import { useAllCustomerFeatureFlags } from '#/core/flags/useAllCustomerFeatureFlags';
import { InvestmentAccountProfileQuestion as Q } from '#/core/graphql/schema.generated';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { KeyValueField } from '#/designKit/keyValueField/KeyValueField';
import { Module } from '#/designKit/moduleContainer/Module';
import { Text } from '#/designKit/text/Text';
import { composeQuestionItem } from '../questions/composeQuestionItem';
import type { InvestmentProfileQuestionAnswerMap } from '../questions/questionAnswerMap';
import { useInvestmentProfileQuestionAnswers } from '../questions/useInvestmentProfileQuestionAnswers';
import type { InvestmentProfileModuleProps } from './InvestmentProfileModule';
import { LoadingSkeletons } from './LoadingSkeletons';
import './texts';

export type EmploymentConsentModuleProps = InvestmentProfileModuleProps;

/**
 * The skip flag goes straight to the answers query. The refetch is also returned beside the props,
 * so a caller can reload without going through the error retry.
 */
export function useEmploymentConsentModule(skip = false) {
  const { questionAnswerMap, loading, error, refetch } = useInvestmentProfileQuestionAnswers(skip);
  const employmentConsentModuleProps: EmploymentConsentModuleProps = {
    // Another employer may have to agree first, so this does not change here.
    onEditPress() {},
    questionAnswerMap,
    isLoading: loading,
    hasError: Boolean(error),
    // The catch keeps a failed retry from surfacing as an unhandled rejection, and void lets the
    // handler return nothing.
    onErrorRetry: () => void refetch().catch(() => undefined),
  };
  return { employmentConsentModuleProps, refetch };
}

type ItemOptions = {
  questionAnswerMap: InvestmentProfileQuestionAnswerMap;
  customerFeatureFlags: FeatureFlags | null;
  fallbackString?: TextKey;
  useLatestVersion?: boolean;
};

/**
 * Gives a list of exactly one item, so the component can map over it. The fallback is taken out of
 * the options for its default and then put back, because both the callback and the composer need
 * it.
 */
export function useEmploymentConsentQuestionAnswerItems({
  fallbackString = 'investments.unknown',
  ...options
}: ItemOptions) {
  const t = useTranslation();
  const item = composeQuestionItem(
    Q.SfcRegisteredEmployerOrLicensedInstitution,
    (translation) => {
      // A missing translation, or an answer that is not a string, shows the fallback: with no
      // translation the row reads t('investments.unknown').
      const text = translation?.answer;
      return t(typeof text === 'string' ? text : fallbackString);
    },
    { ...options, t, fallbackString },
  );
  return [item];
}

export function EmploymentConsentModule({
  questionAnswerMap,
  isLoading,
  hasError,
  onErrorRetry,
}: EmploymentConsentModuleProps) {
  const t = useTranslation();
  const items = useEmploymentConsentQuestionAnswerItems({
    questionAnswerMap,
    customerFeatureFlags: useAllCustomerFeatureFlags(),
  });

  // This return stays below the hooks, since React needs the same hooks to run on each render.
  if (isLoading) return <LoadingSkeletons />;
  return (
    <Module headerTitle={t('investments.profile.hub.employer.title')}>
      {hasError ? (
        <ErrorBlock imageSize="MODULE" onRetryPress={onErrorRetry} />
      ) : (
        <>
          {items.map(({ question, value }) => (
            <KeyValueField key={question} my="S" keyTitle={t('investments.profile.hub.employer.label')} value={value} />
          ))}
          <Text type="Label2LightGrey700">{t('investments.profile.hub.employer.note')}</Text>
        </>
      )}
    </Module>
  );
}
