import '#/domain/deposits/opening/texts';
import '../texts';
import { useState } from 'react';
import { HeadlineAmountInput } from '#/components/amount/HeadlineAmountInput';
import { AccountPage } from '#/components/cardPage/AccountPage';
import { FactCard } from '#/components/cardPage/FactRows';
import { KeyValueMenuModal } from '#/components/keyValueMenu/KeyValueMenuModal';
import { amountWithCurrency } from '#/components/numbers/money';
import { SpokenResult } from '#/components/spokenValue/SpokenResult';
import { Tagger } from '#/core/analytics/Tagger';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { AccountStatus, CasaNewFundCampaignRewardType } from '#/core/graphql/schema.generated';
import { combineQueries } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { getAccountName } from '#/domain/accounts/data/getAccountName';
import { useDepositAccounts } from '#/domain/accounts/data/useDepositAccounts';
import {
  CASA_NEW_FUND_CAMPAIGN_ACTIVE_ENROLMENT_STATUSES,
  useCasaNewFundCampaignEnrolments,
} from '#/domain/deposits/newFunds/useCasaNewFundCampaignEnrolments';
import { useNewFunds } from '#/domain/deposits/newFunds/useNewFunds';
import { getBalance } from '#/domain/deposits/opening/depositOrder';
import { FundingAccountCard } from '../../timeDeposits/opening/FundingAccountCard';
import { useMilesMembership } from '../../timeDeposits/opening/useMilesMembership';
import { getTotalReward } from '../offer/offerRules';
import { RampletEvents, rampletTaggings } from '../rampletTaggings';
import { useFormatReward } from '../useFormatReward';
import { AddFundsDrawer } from './AddFundsDrawer';
import { findAmountProblem, MAX_ENROLMENTS } from './registrationRules';

export function CasaNewFundRegistrationScreen({ route }: ScreenProps<'CasaNewFundRegistration'>) {
  const { campaign, rewardType } = route.params;
  const { denomination, minAmount } = campaign;
  const t = useTranslation();
  const formatReward = useFormatReward();
  const [amount, setAmount] = useState<number>();
  const [accountId, setAccountId] = useState<string>();
  const [isTyping, setIsTyping] = useState(false);
  const { errorAlert, openErrorAlert } = useErrorAlert();
  /** The account that pays in the open confirmation. When it ends, no other takes its place there. */
  const [confirmedId, setConfirmedId] = useState<string>();
  const addFunds = useIsVisible();

  const fetchPolicy = 'network-only';
  const { customer, ...accountsQuery } = useDepositAccounts({ fetchPolicy });
  const { newFunds, ...newFundsQuery } = useNewFunds({ denominations: [denomination], fetchPolicy });
  const { enrolments = [], ...enrolmentsQuery } = useCasaNewFundCampaignEnrolments({
    statuses: CASA_NEW_FUND_CAMPAIGN_ACTIVE_ENROLMENT_STATUSES,
  });
  const membership = useMilesMembership();
  const { isLoading, hasError, refetch } = combineQueries(
    { ...accountsQuery, refetch: async () => void (await accountsQuery.refetch()) },
    newFundsQuery,
    enrolmentsQuery,
  );

  if (isLoading || membership.isLoading) return <FullscreenLoadingWheel withNavbar />;
  if (hasError || !customer) return <FullscreenError withNavbar leftButtonType="back" refetch={refetch} />;

  // The chosen one stays when its money has gone elsewhere: no other account may pay in its place.
  const goals = customer.subAccounts.filter(
    (goal) =>
      goal.status === AccountStatus.AccountStatusOpen && (getBalance(goal, denomination) > 0 || goal.id === accountId),
  );
  const account = goals.find(({ id }) => id === accountId) ?? customer.mainAccount;
  const newFundAmount = newFunds?.[denomination]?.newFundsAmount ?? 0;
  const balance = getBalance(account, denomination);
  const problem = findAmountProblem(amount, { minAmount, balance, newFundAmount });
  // Every amount is too small while its first digits are typed.
  const shownProblem = problem === 'belowMinimum' && (isTyping || amount === undefined) ? undefined : problem;
  const minimum = amountWithCurrency(minAmount, denomination);
  const enrolmentAmount = amount ?? 0;
  const reward = formatReward(getTotalReward(campaign, rewardType, enrolmentAmount), { rewardType, denomination });
  const period = t('accounts.newFunds.period.days', { days: campaign.campaignPhases.at(-1)?.cumulativeDayDuration });

  const hasNoRoom = enrolments.length >= MAX_ENROLMENTS;
  const maximum = t('accounts.newFunds.registration.maximum.description', { max: MAX_ENROLMENTS });

  function next() {
    if (hasNoRoom) {
      return openErrorAlert({ title: t('accounts.newFunds.registration.maximum.title'), description: maximum });
    }
    if (rewardType === CasaNewFundCampaignRewardType.Zephyr && !membership.isReady()) return;
    Tagger.track(rampletTaggings[RampletEvents.RAMPLET_CONFIRM_SCREEN], { rewardType, denomination });
    setConfirmedId(account.id);
  }

  const closeConfirmation = () => setConfirmedId(undefined);

  function confirm() {
    const registration = { campaign, rewardType, newFundAmount, enrolmentAmount, sourceAccountId: account.id };
    NavigationService.navigateWithParams(Routes.CasaNewFundRegistrationLoading, registration);
    closeConfirmation();
  }

  return (
    <AccountPage
      title={t('accounts.newFunds.detail.join')}
      primaryBtn={{ label: t('common.cta.next'), isDisabled: problem !== undefined, onPress: next }}
    >
      <HeadlineAmountInput
        label={t('accounts.newFunds.registration.amount')}
        currency={denomination}
        value={amount}
        onChange={setAmount}
        onFocus={() => setIsTyping(true)}
        onBlur={() => setIsTyping(false)}
        helperText={hasNoRoom ? maximum : t('accounts.newFunds.registration.belowMinimum', { minimum })}
        errorMessage={shownProblem && t(`accounts.newFunds.registration.${shownProblem}`, { minimum })}
      />
      <FundingAccountCard
        accounts={[customer.mainAccount, ...goals]}
        selected={account}
        currency={denomination}
        minAmount={minAmount}
        onSelect={({ id }) => setAccountId(id)}
        drawerTitle={t('accounts.newFunds.registration.accountsDrawer.title')}
        transferLabel={t('accounts.newFunds.registration.accountsDrawer.button')}
      />
      <FactCard
        facts={[
          [t('accounts.newFunds.registration.newFunds'), amountWithCurrency(newFundAmount, denomination)],
          [t('accounts.newFunds.period'), period],
          [t('accounts.newFunds.bonus'), !problem && reward],
        ]}
      />
      <SpokenResult>{problem ? undefined : `${t('accounts.newFunds.bonus')} ${reward}`}</SpokenResult>
      <Button type="tertiary" label={t('accounts.newFunds.registration.addFunds')} onPress={addFunds.show} />
      <AddFundsDrawer drawer={addFunds} />
      <KeyValueMenuModal
        cancelLabel={t('common.cta.cancel')}
        isVisible={confirmedId === account.id}
        onClose={closeConfirmation}
        onBackButtonPress={closeConfirmation}
        menuTitle={t('accounts.newFunds.registration.confirm.title')}
        menuDescription={t('accounts.newFunds.detail.insight.held')}
        keyValues={[
          { keyTitle: t('accounts.newFunds.registration.amount'), value: amountWithCurrency(amount, denomination) },
          { keyTitle: t('accounts.timeDeposit.opening.from'), value: getAccountName(t, account) },
          { keyTitle: t('accounts.newFunds.period'), value: period },
          { keyTitle: t('accounts.newFunds.bonus'), value: reward },
        ]}
        primaryButton={{ label: t('common.cta.confirm'), onPress: confirm }}
      />
      {errorAlert}
      {membership.errorAlert}
    </AccountPage>
  );
}
