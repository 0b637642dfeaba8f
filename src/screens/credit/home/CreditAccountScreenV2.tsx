import { Theme } from '#/designKit/theme/Theme';
import '../account/texts';
import './texts';
import { StyleSheet, View } from 'react-native';
import { FOR_TWO_ANSWERS, useBriefWait } from '#/components/hooks/useBriefWait';
import { ErrorCard } from '#/components/listingCard/ErrorCard';
import { AccountType } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { useHideAccountBalance } from '#/domain/accounts/data/useHideAccountBalance';
import { ActivityListCard } from '#/domain/activities/list/ActivityListCard';
import { useCurrentLinkedAccount } from '#/domain/cards/data/useCurrentLinkedAccount';
import { Notices } from '#/domain/cards/notices/Notices';
import { LoadingNoticeTray } from '#/domain/cards/notices/NoticeTray';
import { useNoticeTray } from '#/domain/cards/notices/useNoticeTray';
import { isCreditAccountOpen } from '#/domain/credit/account/useCreditAccount';
import { useCreditDue } from '#/domain/credit/account/useCreditDue';
import { RulesHub } from '#/domain/payments/rules/repayment/RulesHub';
import { useCreditRules } from '#/domain/payments/rules/repayment/useCreditRules';
import { BankProductsCarousel } from './BankProductsCarousel';
import { CreditAccountScreen } from './CreditAccountScreen';
import { CreditBalancesWithBar, LoadingBalances } from './CreditBalancesWithBar';
import { CreditPage, Section } from './CreditPage';
import { PaymentHolidaysNavigationCard } from './PaymentHolidaysNavigationCard';
import { StatementCard } from './StatementCard';
import { useBorrowingEntries } from './useBorrowingEntries';
import { useOverlayBannerOnce } from './useOverlayBannerOnce';

/** A customer without an account sees where their application stands. */
export function CreditAccountScreenV2() {
  const details = useCreditDue();
  return details.creditAccount === null ? <CreditAccountScreen /> : <CreditAccountScreenBaseV2 {...details} />;
}

function CreditAccountScreenBaseV2({
  creditAccount,
  creditAccountStatement,
  due,
  hasError,
  refetch,
}: ReturnType<typeof useCreditDue>) {
  const t = useTranslation();
  const { hasHiddenAccountBalance: isHidden } = useHideAccountBalance();
  const rules = useCreditRules();
  const areRulesMissing = rules.rulesError || rules.accountsError || rules.isTriedAgain;
  const notices = useNoticeTray();
  const { isLoading: areEntriesLoading } = useBorrowingEntries();
  // What may be absent holds back only what stands below it, so that nothing moves away from a finger.
  const isWaiting = useBriefWait(!creditAccount || notices.isLoading, FOR_TWO_ANSWERS);
  const isWaitingForEntries = useBriefWait(areEntriesLoading, FOR_TWO_ANSWERS);
  const isWaitingForRules = useBriefWait(rules.isRepaymentLoading);
  useOverlayBannerOnce();

  if (hasError && !creditAccount) {
    return (
      <CreditPage>
        <Section>
          <ErrorCard title={t('lending.creditAccount.creditSpent')} refetch={refetch} />
        </Section>
      </CreditPage>
    );
  }
  return (
    <CreditPage>
      <Section>
        {creditAccount ? <CreditBalancesWithBar account={creditAccount} isHidden={isHidden} /> : <LoadingBalances />}
      </Section>
      {isWaiting && creditAccount && <LoadingNoticeTray />}
      <View style={isWaiting && styles.waiting}>
        {creditAccount && <Notices notices={notices.noticeTrayList} sourceScreen={Routes.CreditAccountHomeV2} />}
        {creditAccount && due && (
          <Section>
            <StatementCard account={creditAccount} statement={creditAccountStatement} due={due} isHidden={isHidden} />
          </Section>
        )}
        <BankProductsCarousel />
        {creditAccount && (
          <View style={isWaitingForEntries && styles.waiting}>
            <PaymentHolidaysNavigationCard />
            {isCreditAccountOpen(creditAccount) && !due?.isDPDBlocked && <NoLinkedCard />}
            {(rules.savingRules.length > 0 || areRulesMissing) && !isHidden && (
              <Section>
                <RulesHub {...rules} />
              </Section>
            )}
            <View style={isWaitingForRules && styles.waiting}>
              <Section>
                <ActivityListCard
                  filter={{ accountIds: [creditAccount.id] }}
                  accountType={AccountType.Credit}
                  areAmountsHidden={isHidden}
                />
              </Section>
            </View>
          </View>
        )}
      </View>
      {rules.errorAlert}
    </CreditPage>
  );
}

function NoLinkedCard() {
  const t = useTranslation();
  const { mainCard, isLinkedToCredit } = useCurrentLinkedAccount();
  if (!mainCard || isLinkedToCredit) return null;
  return (
    <Section>
      <InsightsBox
        isVisible
        type="white"
        hasPointer={false}
        borderRadius={Theme.borderRadius.l}
        title={t('lending.creditAccount.noCard.title')}
        description={t('lending.creditAccount.noCard.description')}
        primaryBtn={{
          label: t('lending.creditAccount.noCard.button'),
          onPress: () => NavigationService.navigateWithParams(Routes.CardSettings),
        }}
      />
    </Section>
  );
}

const styles = StyleSheet.create({ waiting: { display: 'none' } });
