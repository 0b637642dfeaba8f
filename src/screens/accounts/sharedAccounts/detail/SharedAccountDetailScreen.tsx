import '../texts';
import { StyleSheet, View } from 'react-native';
import { HIDDEN_AMOUNT } from '#/components/amount/HIDDEN_AMOUNT';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { AccountPage } from '#/components/cardPage/AccountPage';
import { FactCard } from '#/components/cardPage/FactRows';
import { IconInitials } from '#/components/initials/IconInitials';
import { DividedRows } from '#/components/listingCard/DividedRows';
import { ListingCard } from '#/components/listingCard/ListingCard';
import { amountWithCurrency } from '#/components/numbers/money';
import { CurrencyCode, StakeholderStatus } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { Pill, PillType } from '#/designKit/pill/Pill';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { BackgroundPattern } from '#/domain/accounts/avatar/BackgroundPattern';
import { convertStringToBackgroundPatternType } from '#/domain/accounts/avatar/patterns';
import { useHideAccountBalance } from '#/domain/accounts/data/useHideAccountBalance';
import { getMemberName, getSharedAccountStakeholdersName } from '../model/names';
import { useSharedAccount } from '../model/useSharedAccounts';
import { SharedRow } from '../SharedRow';
import { useSharedAccountSharing } from '../useSharedAccountSharing';
import { GoBack } from './GoBack';
import { SharedAccountMaskedAccountNumber } from './SharedAccountMaskedAccountNumber';
import { useLeaveSharedAccount } from './useLeaveSharedAccount';

const PILL_TYPES = {
  INVITED: PillType.PROGRESS,
  ONBOARDED: PillType.PROGRESS,
  JOINED: PillType.POSITIVE,
  DECLINED: PillType.SUPPORTING,
  LEFT: PillType.SUPPORTING,
} as const;

export function SharedAccountDetailScreen({ route }: ScreenProps<'SharedAccountDetail'>) {
  const { sharedAccountId } = route.params;
  const t = useTranslation();
  const { hasHiddenAccountBalance: isHidden } = useHideAccountBalance();
  const dates = useDayjsi18n();
  const { sharedAccount, isLoading, hasError, refetch } = useSharedAccount(sharedAccountId);
  const { onPressShare } = useSharedAccountSharing(sharedAccount?.name ?? '');
  const { leaveButton, leaveDialogs } = useLeaveSharedAccount(sharedAccountId);

  if (isLoading) return <FullscreenLoadingWheel withNavbar />;
  if (hasError && !sharedAccount) return <FullscreenError withNavbar leftButtonType="back" refetch={refetch} />;
  // The customer has left it, on another phone maybe.
  if (!sharedAccount) return <GoBack />;

  const { name, backgroundPattern, accountNumber, balance, accountOwner, createdAt, stakeholders } = sharedAccount;
  const isPending = stakeholders.some(({ status }) => PILL_TYPES[status] === PillType.PROGRESS);
  const share = { label: t('accounts.sharedAccount.share'), onPress: onPressShare };

  return (
    <AccountPage
      primaryBtn={{
        label: t('accounts.sharedAccount.move'),
        onPress: () => NavigationService.navigateWithParams(Routes.OwnAccountTransferStack),
      }}
      secondaryBtn={stakeholders.some(({ status }) => status === StakeholderStatus.Invited) ? share : undefined}
      tertiaryBtn={leaveButton}
    >
      <View style={styles.header}>
        <View style={StyleSheet.absoluteFill}>
          <BackgroundPattern
            type={convertStringToBackgroundPatternType(backgroundPattern)}
            borderRadius={Theme.borderRadius.xl}
          />
        </View>
        <Text type="H2MediumWhite" role="heading" textAlign="center">
          {name}
        </Text>
        <SharedAccountMaskedAccountNumber accountNumber={accountNumber} />
      </View>
      {isPending && <SharedAccountPendingBanner />}
      <FactCard
        facts={[
          [
            t('accounts.sharedAccount.balance'),
            isHidden ? HIDDEN_AMOUNT : amountWithCurrency(balance, CurrencyCode.HKD),
          ],
          [t('accounts.sharedAccount.openedBy'), getSharedAccountStakeholdersName(accountOwner)],
          [t('accounts.sharedAccount.openedOn'), dates.getLocalisedFormat('dayMonthYear', createdAt)],
        ]}
      />
      <ListingCard title={t('accounts.sharedAccount.members')}>
        <DividedRows>
          {stakeholders.map((stakeholder) => (
            <SharedRow
              key={stakeholder.id}
              icon={<IconInitials name={getMemberName(stakeholder)} isKiv={!!stakeholder.customerId} />}
              title={getMemberName(stakeholder)}
              end={
                <Pill
                  type={PILL_TYPES[stakeholder.status]}
                  text={t(`accounts.sharedAccount.status.${stakeholder.status}`)}
                  containerStyle={styles.pill}
                />
              }
              onPress={() =>
                NavigationService.navigateWithParams(Routes.SharedAccountStakeholderDetail, {
                  sharedAccountId,
                  stakeholderId: stakeholder.id,
                })
              }
            />
          ))}
        </DividedRows>
      </ListingCard>
      {leaveDialogs}
    </AccountPage>
  );
}

function SharedAccountPendingBanner() {
  const t = useTranslation();
  return (
    <Card disableShadow px="L" py="M">
      <View style={styles.banner}>
        <View style={styles.bannerTexts}>
          <Text type="Label1BoldBlack">{t('accounts.sharedAccount.detail.pendingBanner.title')}</Text>
          <Text type="Label2LightBlack">{t('accounts.sharedAccount.detail.pendingBanner.description')}</Text>
        </View>
        <Illustration imageType="comingSoon" style={styles.picture} />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: Spacings.XS, paddingHorizontal: Spacings.L, paddingVertical: Spacings.XXL },
  pill: { maxWidth: 150, alignSelf: 'center' },
  banner: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  bannerTexts: { flex: 1, gap: Spacings.XS },
  picture: { maxWidth: 84, maxHeight: 84 },
});
