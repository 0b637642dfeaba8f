/*
 * Builds the credit home page from cards that appear in turn. `useCreditDue` is called once at the
 * top: a `null` account hands over to `CreditAccountScreen`, and any other result is spread into
 * `CreditAccountScreenBaseV2`. That component gathers the loading flags of the cards' data and
 * passes them to the `Turn` around each group. The balances stand outside the turns and have their
 * own loading shape.
 */
import { Theme } from '#/designKit/theme/Theme';
import '../account/texts';
import './texts';
import { CardsInTurn, Turn } from '#/components/cardPage/CardsInTurn';
import { ErrorCard } from '#/components/listingCard/ErrorCard';
import { AccountType } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { useHideAccountBalance } from '#/domain/accounts/data/useHideAccountBalance';
import { ActivityListCard, useCardActivities } from '#/domain/activities/list/ActivityListCard';
import { useCardInfo } from '#/domain/cards/data/useCardInfo';
import { useCurrentLinkedAccount } from '#/domain/cards/data/useCurrentLinkedAccount';
import { Notices } from '#/domain/cards/notices/Notices';
import { LoadingNoticeTray } from '#/domain/cards/notices/NoticeTray';
import { useNoticePlaces } from '#/domain/cards/notices/useNoticePlaces';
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
  // Only `null` means that there is no account. `undefined` goes to the base component, which
  // shows loading balances or an error.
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
  // Any of these three flags keeps the rules card on the page even when `savingRules` is empty, so
  // `RulesHub` can deal with the failure instead of the card silently vanishing.
  const areRulesMissing = rules.rulesError || rules.accountsError || rules.isTriedAgain;
  const notices = useNoticePlaces(Boolean(creditAccount));
  // The entries themselves are not used here. This flag and the card's below just keep the turn
  // with the payment holidays and the unlinked card closed until both answers are in.
  const { isLoading: areEntriesLoading } = useBorrowingEntries();
  const { isLoading: isCardLoading } = useCardInfo();
  // Stays undefined until the account is known. The activities hook still has to be called then,
  // as hooks may not be skipped between renders.
  const activityFilter = creditAccount ? { accountIds: [creditAccount.id] } : undefined;
  const { isLoading: areActivitiesLoading } = useCardActivities(activityFilter);
  useOverlayBannerOnce();

  // Stands after all the hooks, so that their order is the same on each render. An error while an
  // account is at hand does not end up here: the page stays up with the data it has.
  if (hasError && !creditAccount) {
    return (
      <CreditPage>
        <Section>
          <ErrorCard title={t('lending.creditAccount.creditSpent')} refetch={refetch} />
        </Section>
      </CreditPage>
    );
  }
  // The order of the turns is the order on screen. The statement's turn is settled from the start
  // because `due` comes in with the account. The unlinked-card box needs an open account that is
  // not DPD blocked, and a missing `due` counts as not blocked. The rules card is left out while
  // amounts are hidden. `errorAlert` sits outside the account check, so it can show without an
  // account.
  return (
    <CreditPage>
      <Section>
        {creditAccount ? <CreditBalancesWithBar account={creditAccount} isHidden={isHidden} /> : <LoadingBalances />}
      </Section>
      {creditAccount && (
        <CardsInTurn>
          <Turn isSettled={!notices.isWaiting}>
            {notices.isWaiting ? (
              <LoadingNoticeTray />
            ) : (
              <Notices notices={notices.onTop} sourceScreen={Routes.CreditAccountHomeV2} />
            )}
          </Turn>
          <Turn isSettled>
            {due && (
              <Section>
                <StatementCard
                  account={creditAccount}
                  statement={creditAccountStatement}
                  due={due}
                  isHidden={isHidden}
                />
              </Section>
            )}
            <BankProductsCarousel />
          </Turn>
          <Turn isSettled={!areEntriesLoading && !isCardLoading}>
            <PaymentHolidaysNavigationCard />
            {isCreditAccountOpen(creditAccount) && !due?.isDPDBlocked && <NoLinkedCard />}
          </Turn>
          <Turn isSettled={!rules.isRepaymentLoading}>
            {(rules.savingRules.length > 0 || areRulesMissing) && !isHidden && (
              <Section>
                <RulesHub {...rules} />
              </Section>
            )}
          </Turn>
          <Turn isSettled={!areActivitiesLoading}>
            <Section>
              <ActivityListCard filter={activityFilter} accountType={AccountType.Credit} areAmountsHidden={isHidden} />
            </Section>
          </Turn>
          <Turn isSettled={notices.isBelowSettled}>
            <Notices notices={notices.below} sourceScreen={Routes.CreditAccountHomeV2} />
          </Turn>
        </CardsInTurn>
      )}
      {rules.errorAlert}
    </CreditPage>
  );
}

function NoLinkedCard() {
  const t = useTranslation();
  const { mainCard, isLinkedToCredit } = useCurrentLinkedAccount();
  // No main card gives nothing, whether the card is unknown or does not exist, so the prompt
  // appears only for a card known to be linked elsewhere or not at all.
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
