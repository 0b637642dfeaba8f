import '#/screens/payments/rules/texts';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { MenuItem } from '#/components/moreMenu/MoreMenu';
import { MoreMenuModal } from '#/components/moreMenu/MoreMenuModal';
import { useMoreMenuModal } from '#/components/moreMenu/useMoreMenuModal';
import type { ActionButtonProps } from '#/components/pressableCard/ActionButton';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { GeneralPullToRefresh } from '#/designKit/pullToRefresh/GeneralPullToRefresh';
import { Spacings } from '#/designKit/theme/Spacings';
import { iPhoneXPadding } from '#/designKit/theme/safeArea';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { useHideAccountBalance } from '#/screens/accounts/data/useHideAccountBalance';
import type { BackgroundPatternType } from '#/screens/accounts/goals/avatar/patterns';
import { ErrorCard } from '#/screens/accounts/home/modules/ErrorCard';
import { useCardMargin } from '#/screens/accounts/home/modules/useCardMargin';
import { ActivityListCard } from '#/screens/activity/list/ActivityListCard';
import type { Rule } from '#/screens/payments/rules/Rule';
import { AccountHeader, type AccountHeaderProps } from './AccountHeader';
import { AccountActionsModuleV2 } from './actionsModules';
import { DebitRulesCard } from './DebitRulesCard';
import { HeaderBackgroundView } from './HeaderBackgroundView';
import { InterestCard } from './InterestCard';

export const ACTIONS_MODULE_BOTTOM_PADDING = Spacings.L;

/** Reaches below the header on the shortest phone too. */
const MIN_BACKGROUND_HEIGHT = 420;

export type AccountDetailScreenProps = AccountHeaderProps & {
  hasError: boolean;
  refetchQueries: () => Promise<unknown>;
  /** Absent while the account loads. */
  id: string | undefined;
  isMainAccount?: boolean;
  name: string;
  backgroundPattern: BackgroundPatternType;
  avatar?: string | null;
  actionsModuleProps: readonly ActionButtonProps[];
  actionButtonModuleButtonComponent?: ReactNode;
  menuItems: readonly MenuItem[];
  /** Absent while they load; null for an account that has no rules card. */
  rules: readonly Rule[] | null | undefined;
  /** Given while the rules have failed to load. */
  onRetryRules?: () => unknown;
  onAddRulePress?: () => void;
  interestRate?: number;
  interestEarnedCurrentMonth?: number | null;
  shouldShowInterestCard?: boolean;
  /** Stands above the account's activity. */
  children?: ReactNode;
};

/** The frame of every account's own screen. Its cards slide up over the account's picture, which stays in place. */
export function AccountDetailScreen({
  hasError,
  refetchQueries,
  id,
  isMainAccount,
  name,
  backgroundPattern,
  avatar,
  actionsModuleProps,
  actionButtonModuleButtonComponent,
  menuItems,
  rules,
  onRetryRules,
  onAddRulePress,
  interestRate,
  interestEarnedCurrentMonth,
  shouldShowInterestCard = true,
  children,
  ...header
}: AccountDetailScreenProps) {
  const t = useTranslation();
  const { height } = useDimensions();
  const paddingHorizontal = useCardMargin();
  const { moreMenuIsVisible, openMoreMenu, closeMoreMenu } = useMoreMenuModal();
  const { hasHiddenAccountBalance } = useHideAccountBalance();

  if (hasError) return <FullscreenError withNavbar refetch={refetchQueries} />;

  // The main account's currencies share its id.
  const activitiesFilter = id
    ? { accountIds: [id], ...(isMainAccount && { currency: header.currencyCode }) }
    : undefined;

  const rulesCard =
    rules !== null &&
    (onRetryRules ? (
      <ErrorCard title={t('payment.rules.label')} refetch={onRetryRules} />
    ) : (
      <DebitRulesCard
        rules={rules}
        accountParams={id ? { accountId: id } : undefined}
        activitiesFilter={activitiesFilter}
        onAddRulePress={onAddRulePress}
      />
    ));

  return (
    <View style={styles.screen}>
      <View style={styles.background}>
        <HeaderBackgroundView
          // Only goals have photos to look for.
          accountId={isMainAccount ? undefined : id}
          avatar={avatar}
          backgroundPattern={backgroundPattern}
          height={Math.max(height / 2, MIN_BACKGROUND_HEIGHT)}
        />
      </View>
      <TopNavBar
        theme="light"
        leftComponent={BackButtonProps}
        centerComponent={name}
        rightComponent={menuItems.length > 0 && { icon: 'moreHz', onPress: openMoreMenu }}
      />
      <GeneralPullToRefresh>
        <ScrollView contentContainerStyle={styles.content}>
          <AccountHeader {...header} />
          <View style={[styles.actions, { paddingHorizontal }]}>
            <View style={styles.strip} />
            <AccountActionsModuleV2 buttons={actionsModuleProps} bottomComponent={actionButtonModuleButtonComponent} />
          </View>
          <View style={[styles.cards, { paddingHorizontal }]}>
            {shouldShowInterestCard && (
              <InterestCard
                isLoading={header.isLoading}
                currencyCode={header.currencyCode}
                interestRate={interestRate}
                interestEarnedCurrentMonth={interestEarnedCurrentMonth}
              />
            )}
            {children}
            <ActivityListCard filter={activitiesFilter} areAmountsHidden={hasHiddenAccountBalance} below={rulesCard} />
          </View>
        </ScrollView>
      </GeneralPullToRefresh>
      <MoreMenuModal isVisible={moreMenuIsVisible} onClose={closeMoreMenu} menuItems={menuItems} />
    </View>
  );
}

const { background } = Colors.Supporting;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: background },
  background: { position: 'absolute', top: 0, left: 0, right: 0 },
  content: { flexGrow: 1 },
  actions: { paddingBottom: ACTIONS_MODULE_BOTTOM_PADDING },
  // Reaches a point further, or the picture would show through the seam.
  strip: {
    position: 'absolute',
    top: Spacings.XXL + Spacings.M,
    bottom: -1,
    left: 0,
    right: 0,
    backgroundColor: background,
  },
  cards: {
    flexGrow: 1,
    gap: Spacings.L,
    paddingBottom: Spacings.ML + iPhoneXPadding('sm'),
    backgroundColor: background,
  },
});
