/*
 * Shows the credit home page in one of three ways, decided by the value of `creditAccount`. An
 * account gives the spent balance, the statement and then further offers; `null` means there is no
 * account, so the state of the latest application is shown; `undefined` means no answer yet, so a
 * loading or an error card stands in. Applications are fetched only on the `null` path, because
 * `ApplicationState` starts the query when it mounts. The hidden-amounts setting is read from a
 * shared hook and applied to both the balance and the statement.
 */
import '#/domain/credit/texts';
import { StyleSheet } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { useBorrowingEntries } from './useBorrowingEntries';
import { useCalculateGradientColor } from './useCalculateGradientColor';
import '../account/texts';
import './texts';
import '#/domain/accounts/pickers/texts';
import { HIDDEN_AMOUNT } from '#/components/amount/HIDDEN_AMOUNT';
import { useEffectOnce } from '#/components/hooks/useEffectOnce';
import { ErrorCard } from '#/components/listingCard/ErrorCard';
import { inHkd } from '#/components/numbers/inHkd';
import { AccountApplicationStatus, AccountStatus, CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { Module } from '#/designKit/moduleContainer/Module';
import { Spacings } from '#/designKit/theme/Spacings';
import { LoadingAccountList } from '#/domain/accounts/data/LoadingAccountList';
import { useHideAccountBalance } from '#/domain/accounts/data/useHideAccountBalance';
import { AccountItemBase } from '#/domain/accounts/pickers/AccountItemBase';
import { getProgressRatio } from '#/domain/accounts/pickers/getProgressRatio';
import { RowNote } from '#/domain/accounts/pickers/RowNote';
import { type CreditAccountOverview, useCreditAccountBaseData } from '#/domain/credit/account/creditAccountHooks';
import { useCreditDue } from '#/domain/credit/account/useCreditDue';
import { parseLatestCreditApplication } from '#/domain/credit/creditApplications';
import { navigateToAccountDetails } from '#/domain/credit/navigation/accountNavigation';
import { useCreditApplicationsQuery } from '../apply/useCreditApplicationsQuery';
import {
  CreditApplicationClosed,
  CreditApplicationDeclinedComponent,
  CreditProgressComponent,
  NoAccountComponent,
} from './applicationStates';
import { CheckAlso } from './CheckAlso';
import { CreditPage, Section } from './CreditPage';
import { LendingHub } from './LendingHub';
import { StatementCard } from './StatementCard';

/**
 * The keys matter: `YouOweComponent` passes them by name as the first and second colour of the
 * gradient.
 */
const RING_COLORS = { unused: Colors.Primary.brand, used: Colors.Gradients.DarkPurple };

export function CreditAccountScreen() {
  return (
    <CreditPage>
      <CreditAccountScreenBase />
    </CreditPage>
  );
}

/**
 * Kept apart from `CreditAccountScreen` so that the page frame stays mounted while the content
 * below it changes from loading to account, application or error.
 */
function CreditAccountScreenBase() {
  const { creditAccount, hasError, refetch } = useCreditAccountBaseData();
  const t = useTranslation();

  if (creditAccount) {
    return (
      <>
        <YouOweComponent account={creditAccount} />
        <MoreForYou />
      </>
    );
  }
  // Must be a strict comparison. `undefined` is also falsy, and a loose check would send a
  // customer whose account is still loading into the application states.
  if (creditAccount === null) return <ApplicationState />;
  return (
    <Section>
      {hasError ? <ErrorCard title={t('lending.creditAccount.header')} refetch={refetch} /> : <LoadingComponent />}
    </Section>
  );
}

/** Waits for all that may stand here, so that nothing is pushed down. */
function MoreForYou() {
  // `LendingHub` calls the same hook for its rows. `CheckAlso` needs none of that data, but it
  // stands below the hub and so is held back with it.
  if (useBorrowingEntries().isLoading) return null;
  return (
    <>
      <LendingHub />
      <CheckAlso />
    </>
  );
}

function ApplicationState() {
  const t = useTranslation();
  const { fetchCreditApplications, creditApplications, error } = useCreditApplicationsQuery();
  // The query does not run by itself; this starts it once on mount. `void` drops the promise, and
  // the outcome is read from `creditApplications` and `error` instead.
  useEffectOnce(() => void fetchCreditApplications());
  const application = parseLatestCreditApplication(creditApplications?.customer.creditAccountApplications);

  function renderState() {
    // Has to come before the check on `application`, which is worked out even when no answer has
    // arrived. Otherwise loading could pass for having never applied. Once data is here it wins
    // over `error`, so a failed later fetch does not replace what is shown.
    if (!creditApplications)
      return error ? (
        <ErrorCard
          title={t('lending.creditAccount.header')}
          refetch={async () => void (await fetchCreditApplications())}
        />
      ) : (
        <LoadingComponent />
      );
    if (!application) return <NoAccountComponent />;
    if (application.status === AccountApplicationStatus.Rejected) {
      return <CreditApplicationDeclinedComponent application={application} />;
    }
    // Reached with an application but no account. Accepted therefore shows the closed state, and
    // any status other than rejected or accepted counts as in progress.
    return application.status === AccountApplicationStatus.Accepted ? (
      <CreditApplicationClosed />
    ) : (
      <CreditProgressComponent application={application} />
    );
  }

  return <Section>{renderState()}</Section>;
}

function LoadingComponent() {
  const t = useTranslation();
  return (
    <Module headerTitle={t('lending.creditAccount.header')} moduleBodyStyle={styles.bare}>
      <LoadingAccountList count={1} />
    </Module>
  );
}

function YouOweComponent({ account }: { account: CreditAccountOverview }) {
  const t = useTranslation();
  // This `creditAccount` comes from a different hook than the `account` prop, so it can still be
  // missing here. The statement card waits until account, due and statement are all present, while
  // the balance card needs just the prop.
  const { creditAccount, creditAccountStatement, due } = useCreditDue();
  const { hasHiddenAccountBalance } = useHideAccountBalance();
  const { creditSpentBalance, availableBalance } = account.balances;
  const progress = getProgressRatio(creditSpentBalance.amount, -account.creditLimit);
  // Turns the ratio into a percentage capped at 100: 0.25 gives 25, 1.3 gives 100, and a missing
  // ratio gives 0. It is worked out even while amounts are hidden, since a hook has to run on
  // every render; the ring itself then gets no `progress`, so it cannot give the share away.
  const progressColor = useCalculateGradientColor(RING_COLORS, Math.min(progress ?? 0, 1) * 100, {
    first: 'unused',
    second: 'used',
  });
  const remaining = hasHiddenAccountBalance ? HIDDEN_AMOUNT : inHkd(availableBalance.amount);

  return (
    <>
      <Section>
        <Card disableShadow>
          <AccountItemBase
            icon="credit"
            backgroundPattern="KivCredit"
            sidePadding={Spacings.M}
            title={t('lending.creditAccount.creditSpent')}
            titleDescription={<RowNote>{t('lending.creditAccount.remaining')}</RowNote>}
            balance={creditSpentBalance.amount}
            currency={CurrencyCode.HKD}
            amountDescription={<RowNote>{remaining}</RowNote>}
            namesBothAmounts
            progress={hasHiddenAccountBalance ? undefined : progress}
            progressColor={progressColor}
            label={
              account.status === AccountStatus.AccountStatusPendingClosure
                ? t('accounts.pendingToClose.pill')
                : undefined
            }
            hasHiddenAccountBalance={hasHiddenAccountBalance}
            onPress={navigateToAccountDetails}
          />
        </Card>
      </Section>
      {creditAccount && due && creditAccountStatement && (
        <Section>
          <StatementCard
            account={creditAccount}
            statement={creditAccountStatement}
            due={due}
            isHidden={hasHiddenAccountBalance}
          />
        </Section>
      )}
    </>
  );
}

/**
 * In React Native `paddingHorizontal` and `paddingVertical` win over `padding`, so all three are
 * zeroed to override whichever of them the module's body sets.
 */
const styles = StyleSheet.create({ bare: { padding: 0, paddingHorizontal: 0, paddingVertical: 0 } });
