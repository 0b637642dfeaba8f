import './texts';
import { HIDDEN_AMOUNT } from '#/components/amount/HIDDEN_AMOUNT';
import { AccountPage } from '#/components/cardPage/AccountPage';
import { FactRows } from '#/components/cardPage/FactRows';
import { Headline } from '#/components/cardPage/Headline';
import { OptionItemView } from '#/components/cardPage/OptionItemView';
import { SectionView } from '#/components/cardPage/SectionView';
import { EventTaggingAttributeName } from '#/core/analytics/EventTaggingAttributeName';
import { Tagger } from '#/core/analytics/Tagger';
import { TimeDepositAccountStatus } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ParamsOf } from '#/core/navigation/routes';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Card } from '#/designKit/card/Card';
import { Divider } from '#/designKit/divider/Divider';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { useHideAccountBalance } from '#/domain/accounts/data/useHideAccountBalance';
import { HkdEquivalent } from '#/domain/accounts/pickers/HkdEquivalent';
import { DepositSummary } from '#/domain/deposits/opening/DepositSummary';
import type { TimeDepositAccount } from '#/domain/deposits/useTimeDepositAccounts';
import { useTimeDepositProductLabel } from '#/domain/deposits/useTimeDepositProductLabel';
import { useStartEarlyWithdrawal } from '../earlyWithdrawal/useStartEarlyWithdrawal';
import { navigateToTimeDepositOpening } from '../navigateToTimeDepositOpening';
import { canRenew, renewsAutomatically } from '../timeDepositRules';
import { TimeDepositEntryPoints, TimeDepositEvents, timeDepositTaggings } from '../timeDepositTaggings';
import { trackTimeDepositEntry } from '../trackTimeDepositEntry';
import { useTDAutoRenewEnabled } from '../useTDAutoRenewEnabled';
import { DepositNotOpen } from './DepositNotOpen';
import { TermProgress } from './TermProgress';
import { useTimeDeposit } from './useTimeDeposit';

function openAnother(denomination: string) {
  trackTimeDepositEntry(TimeDepositEntryPoints.TIME_DEPOSIT_HUB_ENTRY_TIME_DEPOSIT_DETAIL);
  navigateToTimeDepositOpening({ denomination });
}

function navigateToTimeDepositAutoRenew(id: string) {
  Tagger.track(timeDepositTaggings[TimeDepositEvents.TIME_DEPOSIT_HUB_AUTO_RENEW_SCREEN], {
    [EventTaggingAttributeName.EntryPoint]: TimeDepositEntryPoints.TIME_DEPOSIT_HUB_ENTRY_TIME_DEPOSIT_DETAIL,
  });
  NavigationService.navigateWithParams(Routes.TimeDepositDetailAutoRenew, { id });
}

export function TimeDepositDetailScreen({ route }: { route: { params: ParamsOf<'TimeDepositDetail'> } }) {
  const { deposit, isLoading, hasError, refetch } = useTimeDeposit(route.params.id);

  if (isLoading) return <FullscreenLoadingWheel withNavbar />;
  if (hasError) return <FullscreenError withNavbar leftButtonType="back" refetch={refetch} />;
  if (deposit?.status !== TimeDepositAccountStatus.Opened) return <DepositNotOpen deposit={deposit} />;
  return <DetailBody deposit={deposit} hideRedirect={route.params.hideRedirect} />;
}

function DetailBody({ deposit, hideRedirect }: { deposit: TimeDepositAccount; hideRedirect?: boolean }) {
  const t = useTranslation();
  const term = useTimeDepositProductLabel(deposit);
  const isRenewalEnabled = useTDAutoRenewEnabled();
  const { hasHiddenAccountBalance: isHidden } = useHideAccountBalance();
  const { start, isBusy, errorAlert } = useStartEarlyWithdrawal(deposit);
  const { id, currencyCode, referenceNumber } = deposit;

  return (
    <AccountPage title={t('accounts.timeDeposit.detail.title', { term })}>
      <Headline
        label={t('accounts.timeDeposit.detail.principal')}
        amount={isHidden ? HIDDEN_AMOUNT : deposit.principalAmount}
        currency={currencyCode}
      >
        <HkdEquivalent currency={currencyCode} hkdAmount={deposit.hkdEquivalentPrincipalAmount} isHidden={isHidden} />
      </Headline>
      <TermProgress deposit={deposit} />
      <Card disableShadow px="M" py="XS">
        <DepositSummary terms={deposit} isEarningHidden={isHidden} />
        <Divider />
        <FactRows facts={[[t('accounts.timeDeposit.detail.reference'), referenceNumber]]} />
      </Card>
      <SectionView>
        {(isRenewalEnabled ? canRenew(deposit) : renewsAutomatically(deposit)) && (
          <OptionItemView
            iconName="recurringPayment"
            label={t('accounts.timeDeposit.detail.autoRenew')}
            onPress={() => navigateToTimeDepositAutoRenew(id)}
          />
        )}
        <OptionItemView
          iconName="statement"
          label={t('accounts.timeDeposit.detail.advice')}
          onPress={() =>
            NavigationService.navigateWithParams(Routes.TimeDepositDetailAdvice, { accountId: id, referenceNumber })
          }
        />
        {!hideRedirect && (
          <OptionItemView
            iconName="add"
            label={t('accounts.timeDeposit.detail.openAnother')}
            onPress={() => openAnother(currencyCode)}
          />
        )}
      </SectionView>
      <Button type="tertiary" label={t('accounts.timeDeposit.detail.withdraw')} isLoading={isBusy} onPress={start} />
      {errorAlert}
    </AccountPage>
  );
}
