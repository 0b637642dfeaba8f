import '../texts';
import { View } from 'react-native';
import { useBottomTabBarAwareStyle } from '#/components/bottomTabBar/useBottomTabBarAwareStyle';
import { AccountPage } from '#/components/cardPage/AccountPage';
import { DividedRows } from '#/components/listingCard/DividedRows';
import { ListingCard } from '#/components/listingCard/ListingCard';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ParamsOf } from '#/core/navigation/routes';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { PatternDot } from '../AccountPreviewIcon';
import { getSharedAccountStakeholdersName } from '../model/names';
import { getSharedAccountRequests } from '../model/roles';
import { useSharedAccounts } from '../model/useSharedAccounts';
import { SharedRow } from '../SharedRow';
import { SharedAccountModule } from './SharedAccountModule';

const openRequest = (params: ParamsOf<'SharedAccountDetailStack'>) =>
  NavigationService.navigateWithParams(Routes.SharedAccountDetailStack, params);

export function SharedAccountHomeScreen() {
  const t = useTranslation();
  const aboveTabBar = useBottomTabBarAwareStyle();
  const query = useSharedAccounts();
  const { inviteList, approvalList } = getSharedAccountRequests(query.sharedAccounts);

  return (
    <AccountPage rightComponent={{ icon: 'refresh', onPress: query.refetch }}>
      <SharedAccountModule {...query} />
      {inviteList.length + approvalList.length > 0 && (
        <ListingCard title={t('accounts.sharedAccount.requests.title')}>
          <DividedRows>
            {inviteList.map(({ id, name, backgroundPattern, accountOwner }) => (
              <SharedRow
                key={id}
                icon={<PatternDot backgroundPattern={backgroundPattern} />}
                title={name}
                description={t('accounts.sharedAccount.invitation.status', {
                  name: getSharedAccountStakeholdersName(accountOwner),
                })}
                onPress={() => openRequest({ screen: Routes.SharedAccountInvitation, params: { sharedAccountId: id } })}
              />
            ))}
            {approvalList.map(({ sharedAccount, targetStakeholder }) => (
              <SharedRow
                key={targetStakeholder.id}
                icon={<PatternDot backgroundPattern={sharedAccount.backgroundPattern} />}
                title={sharedAccount.name}
                description={t('accounts.sharedAccount.approval.status', {
                  name: getSharedAccountStakeholdersName(targetStakeholder),
                })}
                onPress={() =>
                  openRequest({
                    screen: Routes.SharedAccountApproval,
                    params: { sharedAccountId: sharedAccount.id, targetStakeholderId: targetStakeholder.id },
                  })
                }
              />
            ))}
          </DividedRows>
        </ListingCard>
      )}
      <View style={aboveTabBar} />
    </AccountPage>
  );
}
