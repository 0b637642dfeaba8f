import { CurrencyCode } from '#/core/graphql/schema.generated';
import { DuePill } from '#/screens/credit/account/DuePill';
import { ErrorCard } from '#/screens/accounts/home/modules/ErrorCard';
import { FailedPaymentNoticeInsightBox } from './FailedPaymentNoticeInsightBox';
import { Headline } from '#/screens/accounts/detail/shell/Headline';
import { LoadingAccountList } from '#/screens/accounts/data/LoadingAccountList';
import { NavigationService } from '#/core/navigation/NavigationService';
import { PayOptionItem } from '../PayOptionItem';
import { Routes } from '#/core/navigation/routes';
import { TouchableGrid } from '../TouchableGrid';
import { TouchableItem } from '../TouchableGrid';
import { getPayOptions } from '../repaymentFigures';
import { getRepaymentFigures } from '../repaymentFigures';
import { getStatementBalance } from '../repaymentFigures';
import { navigateToCreditRepayment } from '#/screens/credit/navigation/repaymentNavigation';
import { useCanSplitStatement } from '#/screens/credit/account/useCanSplitStatement';
import { useCreditDue } from '#/screens/credit/account/useCreditDue';
import { useFailedRepayment } from './useFailedRepayment';
import { useTranslation } from '#/core/texts/useTranslation';
import { useTypedDispatch } from '#/core/state/hooks';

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
      <Headline label={t('lending.statement.amountDue')} amount={getStatementBalance(creditAccount)} currency={CurrencyCode.HKD}>
        <DuePill due={due} dueDate={creditAccountStatement?.paymentDueDate} isCentred />
      </Headline>
      {failure && <FailedPaymentNoticeInsightBox {...failure} daysLeft={due.state === 'OVERDUE' || figures.minimumPayment === 0 ? undefined : due.daysLeft} />}
      <TouchableGrid>
        {getPayOptions(creditAccount).map((option) => (
          <PayOptionItem key={option} option={option} figures={figures} onPress={() => navigateToCreditRepayment({ amountOption: option }, dispatch)} />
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
