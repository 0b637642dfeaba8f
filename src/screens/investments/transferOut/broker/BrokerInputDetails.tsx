import '../texts';
import { InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { useBrokersQuery } from '../transferOut.generated';
import { BrokerInputGroup } from './BrokerInputGroup';
import { isFilledIn, validateAllFields } from './validateField';

export function BrokerInputDetails({ onPressNext, isEditMode }: { onPressNext: () => void; isEditMode?: boolean }) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { brokerDetails, brokerDetailsInputErrorMap, selectedExchangeCountryCode } = useTypedSelector(
    (state) => state.investments.transferOut,
  );
  const country = selectedExchangeCountryCode ?? InvestmentExchangeCountryCode.Hk;
  const brokers = useQueryState(
    useBrokersQuery({ variables: { exchangeCountryCode: country } }),
    (data) => data.brokers,
  );
  if (!brokers.data) {
    return brokers.isLoading ? <FullscreenLoadingWheel /> : <FullscreenError refetch={brokers.refetch} />;
  }

  return (
    <UserInputTemplate
      title={isEditMode ? undefined : t('investments.stockTransferFlow.brokerInputDetails.title')}
      keyboardAwareScrollViewEnabled
      keyboardShouldPersistTaps="handled"
      primaryBtn={{
        label: isEditMode ? t('investments.stockTransferFlow.update') : t('common.cta.next'),
        isDisabled: !isFilledIn(brokerDetails),
        onPress: () => validateAllFields(brokerDetails, dispatch) && onPressNext(),
      }}
    >
      <BrokerInputGroup country={country} brokerListData={brokers.data} errorMap={brokerDetailsInputErrorMap} />
    </UserInputTemplate>
  );
}
