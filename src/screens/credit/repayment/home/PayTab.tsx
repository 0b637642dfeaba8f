import '#/screens/credit/texts';
import '#/screens/accounts/statements/texts';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { LoadingAccountList } from '#/screens/accounts/data/LoadingAccountList';
import { Headline } from '#/screens/accounts/detail/shell/Headline';
import { ErrorCard } from '#/screens/accounts/home/modules/ErrorCard';
import { DuePill } from '#/screens/credit/account/DuePill';
import { useCanSplitStatement } from '#/screens/credit/account/useCanSplitStatement';
import { useCreditDue } from '#/screens/credit/account/useCreditDue';
import { navigateToCreditRepayment } from '#/screens/credit/navigation/repaymentNavigation';
import { PayOptionItem } from '../PayOptionItem';
import { getPayOptions, getRepaymentFigures, getStatementBalance } from '../repaymentFigures';
import { TouchableGrid, TouchableItem } from '../TouchableGrid';
import { FailedPaymentNoticeInsightBox } from './FailedPaymentNoticeInsightBox';
import { useFailedRepayment } from './useFailedRepayment';

export function PayTab() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { creditAccount, creditAccountStatement, due, isLoading, refetch } = useCreditDue();
  const failure = useFailedRepayment();
  const canSplit = useCanSplitStatement();

  if (isLoading) return <LoadingAccountList count={4} sidePadding={0} />;
  if (!creditAccount || !due) return <ErrorCard title={t('lending.creditAccount.header')} refetch={refetch} />;

  const figures = getRepaymentFigures(creditAccount);
  return (
    <>
      <Headline
        label={t('lending.statement.amountDue')}
        amount={getStatementBalance(creditAccount)}
        currency={CurrencyCode.HKD}
      >
        <DuePill due={due} dueDate={creditAccountStatement?.paymentDueDate} isCentred />
      </Headline>
      {failure && (
        <FailedPaymentNoticeInsightBox
          {...failure}
          daysLeft={due.state === 'OVERDUE' || figures.minimumPayment === 0 ? undefined : due.daysLeft}
        />
      )}
      <TouchableGrid>
        {getPayOptions(creditAccount).map((option) => (
          <PayOptionItem
            key={option}
            option={option}
            figures={figures}
            onPress={() => navigateToCreditRepayment({ amountOption: option }, dispatch)}
          />
        ))}
      </TouchableGrid>
      {canSplit && (
        <TouchableGrid>
          <TouchableItem
            icon="splitInstalments"
            title={t('lending.hub.splitStatement.title')}
            description={t('lending.hub.splitStatement.description')}
            onPress={() => NavigationService.navigateWithParams(Routes.SplitStatementLoc)}
          />
        </TouchableGrid>
      )}
    </>
  );
}
