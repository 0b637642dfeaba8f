import { StepTemplate } from '#/components/flowController/StepTemplate';
import { PageHeading } from '#/components/groundPage/PageHeading';
import { EddaStatus } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import type { SavedBankFragment } from '#/domain/payments/pulls/pullFunds.generated';
import { SavedBankList } from '../banks/SavedBankList';
import { identifierOf } from '../banks/useLinkChanges';
import type { LinkedBanks } from '../banks/useLinkedBanks';
import { PullFundsSteps, TransitionTypes } from '../flow/pullFundsFlow';
import { moveToNextStep, setData } from '../flow/pullFundsSlice';
import { FundsPullOtherMethodsInsightsBox } from './FundsPullOtherMethodsInsightsBox';
import '../texts';

export function ChooseBank({ savedBanks }: Pick<LinkedBanks, 'savedBanks'>) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();

  function choose(saved: SavedBankFragment) {
    dispatch(setData('identifier', identifierOf(saved)));
    dispatch(moveToNextStep(TransitionTypes.OK));
  }

  return (
    <StepTemplate>
      <PageHeading
        title={t('payment.pullFunds.chooseBank.title')}
        description={t('payment.pullFunds.chooseBank.subtitle')}
      />
      {savedBanks.length > 0 ? (
        <SavedBankList
          savedBanks={savedBanks}
          rightIcon="chevronForward"
          getOnPress={(saved) => (saved.status === EddaStatus.Confirmed ? () => choose(saved) : undefined)}
        />
      ) : (
        <NoItemsView imageType="emptyState" title={t('payment.pullFunds.noBanks')} />
      )}
      <Button
        type="secondary"
        label={t('payment.pullFunds.link.cta')}
        onPress={() => dispatch(moveToNextStep(TransitionTypes.ADD_BANK))}
      />
      {savedBanks.length > 0 && (
        <Button
          type="tertiary"
          label={t('payment.pullFunds.edit.cta')}
          onPress={() => NavigationService.navigateWithParams(Routes.EditPullFundsBankListScreen)}
        />
      )}
      <FundsPullOtherMethodsInsightsBox isVisible step={PullFundsSteps.CHOOSE_BANK} />
    </StepTemplate>
  );
}
