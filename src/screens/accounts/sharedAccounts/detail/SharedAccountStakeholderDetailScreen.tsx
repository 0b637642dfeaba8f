import '../texts';
import { StyleSheet, View } from 'react-native';
import { AccountPage } from '#/components/cardPage/AccountPage';
import { FactCard } from '#/components/cardPage/FactRows';
import { IconInitials } from '#/components/initials/IconInitials';
import { StakeholderStatus } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import type { ButtonRecord } from '#/designKit/button/types';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { getMemberName, getSharedAccountStakeholdersName } from '../model/names';
import { useSharedAccount } from '../model/useSharedAccounts';
import { useSharedAccountSharing } from '../useSharedAccountSharing';
import { GoBack } from './GoBack';
import { useTakeBackInvitation } from './useTakeBackInvitation';

export function SharedAccountStakeholderDetailScreen({ route }: ScreenProps<'SharedAccountStakeholderDetail'>) {
  const { sharedAccountId, stakeholderId } = route.params;
  const t = useTranslation();
  const { sharedAccount, isLoading, hasError, refetch } = useSharedAccount(sharedAccountId);
  const { onPressShare } = useSharedAccountSharing(sharedAccount?.name ?? '');
  const stakeholder = sharedAccount?.stakeholders.find(({ id }) => id === stakeholderId);
  const { takeBackButton, takeBackDialogs } = useTakeBackInvitation(sharedAccount, stakeholder);

  if (isLoading) return <FullscreenLoadingWheel withNavbar />;
  if (hasError && !sharedAccount) return <FullscreenError withNavbar refetch={refetch} />;
  if (!sharedAccount || !stakeholder) return <GoBack />;

  const name = getMemberName(stakeholder);
  const invitedAs = getSharedAccountStakeholdersName(stakeholder);
  const actions: Partial<Record<StakeholderStatus, ButtonRecord>> = {
    [StakeholderStatus.Invited]: { label: t('accounts.sharedAccount.share'), onPress: onPressShare },
    [StakeholderStatus.Onboarded]: {
      label: t('accounts.sharedAccount.approval.review'),
      onPress: () =>
        NavigationService.navigateWithParams(Routes.SharedAccountApproval, {
          sharedAccountId,
          targetStakeholderId: stakeholderId,
        }),
    },
  };

  return (
    <AccountPage
      primaryBtn={actions[stakeholder.status]}
      secondaryBtn={stakeholder.status === StakeholderStatus.Invited ? takeBackButton : undefined}
    >
      <View style={styles.person}>
        <IconInitials name={name} size="LG" isKiv={!!stakeholder.customerId} />
        <Text type="H3MediumBlack" role="heading" textAlign="center">
          {name}
        </Text>
      </View>
      <FactCard
        facts={[
          [t('accounts.sharedAccount.name'), sharedAccount.name],
          ...(invitedAs === name ? [] : [[t('accounts.sharedAccount.invitedAs'), invitedAs] as const]),
          [t('accounts.sharedAccount.status'), t(`accounts.sharedAccount.status.${stakeholder.status}`)],
        ]}
      />
      {takeBackDialogs}
    </AccountPage>
  );
}

const styles = StyleSheet.create({ person: { alignItems: 'center', gap: Spacings.SM } });
