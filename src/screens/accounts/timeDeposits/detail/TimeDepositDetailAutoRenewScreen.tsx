import '#/domain/deposits/opening/texts';
import './texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HIDDEN_AMOUNT } from '#/components/amount/HIDDEN_AMOUNT';
import { AccountPage } from '#/components/cardPage/AccountPage';
import { Headline } from '#/components/cardPage/Headline';
import { OptionRow } from '#/components/drawerOptionsInput/OptionRow';
import { useFirstValue } from '#/components/hooks/useFirstValue';
import { errorCodeOf } from '#/core/errors/errorCodeOf';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import { TimeDepositRenewalStrategyType } from '#/core/graphql/schema.generated';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { Icon } from '#/designKit/icon/Icon';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useHideAccountBalance } from '#/domain/accounts/data/useHideAccountBalance';
import type { TimeDepositAccount } from '#/domain/deposits/useTimeDepositAccounts';
import { ConfirmationInfoRows } from '../ConfirmationInfoRows';
import { renewsAutomatically, TD_AUTO_RENEW_STRATEGIES } from '../timeDepositRules';
import { useTDAutoRenewEnabled } from '../useTDAutoRenewEnabled';
import { useAutoRenewStrings, useInterpolationStrings } from './autoRenewStrings';
import { DepositNotOpen } from './DepositNotOpen';
import { SuccessModal } from './SuccessModal';
import { TimeDepositDetailScreen } from './TimeDepositDetailScreen';
import { useTimeDeposit } from './useTimeDeposit';
import { useTimeDepositAutoRenew } from './useTimeDepositAutoRenew';

export function TimeDepositDetailAutoRenewScreen({ route }: ScreenProps<'TimeDepositDetailAutoRenew'>) {
  const mayRenew = useTDAutoRenewEnabled();
  const { deposit: latest, isLoading, hasError, refetch } = useTimeDeposit(route.params.id);
  // A refresh that fails must not take the choice, or what became of it, off the screen.
  const firstRead = useFirstValue(latest);
  const deposit = latest ?? (isLoading || hasError ? firstRead : undefined);
  const [hasRenewal, setHasRenewal] = useState(false);
  // What renews can always be stopped, and the page stays to say that it was.
  if (!hasRenewal && deposit && renewsAutomatically(deposit)) setHasRenewal(true);

  if (!deposit) {
    if (isLoading) return <FullscreenLoadingWheel withNavbar />;
    if (hasError) return <FullscreenError withNavbar leftButtonType="back" refetch={refetch} />;
    return <DepositNotOpen deposit={deposit} />;
  }
  // The message about a renewal leads here for as long as it is kept.
  if (!mayRenew && !hasRenewal) return <TimeDepositDetailScreen route={route} />;
  return <AutoRenewBody deposit={deposit} mayRenew={mayRenew} />;
}

function AutoRenewBody({ deposit, mayRenew }: { deposit: TimeDepositAccount; mayRenew: boolean }) {
  const t = useTranslation();
  const { title, iconName, principalLabel, keyValues } = useAutoRenewStrings(useInterpolationStrings(deposit));
  const { hasHiddenAccountBalance } = useHideAccountBalance();
  const [newChoice, setNewChoice] = useState<TimeDepositRenewalStrategyType>();
  const choice = newChoice ?? deposit.renewalStrategy;
  const { updateRenewalStrategy, isLoading } = useTimeDepositAutoRenew({ ...deposit, newRenewalStrategy: choice });
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const success = useIsVisible();

  // Miles cannot join a principal.
  const choices = [TimeDepositRenewalStrategyType.NoRenewal, ...TD_AUTO_RENEW_STRATEGIES].filter(
    (strategy) =>
      strategy === deposit.renewalStrategy ||
      strategy === TimeDepositRenewalStrategyType.NoRenewal ||
      (mayRenew &&
        (strategy !== TimeDepositRenewalStrategyType.RenewPrincipalWithInterests || deposit.interestAmount > 0)),
  );

  const save = () =>
    updateRenewalStrategy().then(success.show, (error: unknown) => {
      // The bank may have stored it all the same.
      refetchActivitiesAndBalances();
      openErrorAlert({ errorCodeToTranslate: errorCodeOf(error) });
    });

  return (
    <AccountPage
      title={t('accounts.timeDeposit.detail.autoRenew')}
      primaryBtn={{
        label: t('common.cta.confirm'),
        isDisabled: choice === deposit.renewalStrategy,
        isLoading,
        onPress: save,
      }}
    >
      <View style={styles.title}>
        <Icon name={iconName} size={Spacings.XL} color={Colors.Primary.brand} />
        <Text type="H3MediumBlack" role="heading" textAlign="center">
          {title}
        </Text>
      </View>
      <Headline
        label={principalLabel}
        amount={hasHiddenAccountBalance ? HIDDEN_AMOUNT : deposit.principalAmount}
        currency={deposit.currencyCode}
      />
      <View role="radiogroup" aria-label={t('accounts.timeDeposit.summary.atMaturity')} style={styles.choices}>
        {choices.map((strategy) => (
          <OptionRow
            key={strategy}
            title={t(`accounts.timeDeposit.summary.atMaturity.${strategy}`)}
            isSelected={strategy === choice}
            isDisabled={isLoading}
            onPress={() => setNewChoice(strategy)}
          />
        ))}
      </View>
      <ConfirmationInfoRows items={keyValues} />
      <SuccessModal modal={success} label={t('accounts.timeDeposit.detail.autoRenew.saved')} />
      {errorAlert}
    </AccountPage>
  );
}

const styles = StyleSheet.create({
  title: { alignItems: 'center', gap: Spacings.S },
  choices: { overflow: 'hidden', borderRadius: Theme.borderRadius.xl, backgroundColor: Colors.Primary.white },
});
