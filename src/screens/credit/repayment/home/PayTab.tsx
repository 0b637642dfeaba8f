import '#/domain/credit/texts';
import '#/domain/accounts/texts';
import '../../texts';
import { CardsInTurn, Turn } from '#/components/cardPage/CardsInTurn';
import { Headline } from '#/components/cardPage/Headline';
import { useOnTop } from '#/components/hooks/useOnTop';
import { ErrorCard } from '#/components/listingCard/ErrorCard';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { LoadingAccountList } from '#/domain/accounts/data/LoadingAccountList';
import { useCreditDue } from '#/domain/credit/account/useCreditDue';
import { navigateToCreditRepayment } from '#/domain/credit/navigation/repaymentNavigation';
import { getPayOptions, getRepaymentFigures, getStatementBalance } from '#/domain/credit/repayment/repaymentFigures';
import { useFailedRepayment } from '#/domain/credit/repayment/useFailedRepayment';
import { DuePill } from '../../account/DuePill';
import { useCanSplitStatement } from '../../account/useCanSplitStatement';
import { CreditApplicationClosed } from '../../home/applicationStates';
import { PayOptionItem } from '../PayOptionItem';
import { TouchableGrid, TouchableItem } from '../TouchableGrid';
import { FailedPaymentNoticeInsightBox } from './FailedPaymentNoticeInsightBox';

export function PayTab() {
  const t = useTranslation();
  const { creditAccount, creditAccountStatement, due, isLoading, refetch } = useCreditDue();
  const { failure, ...repayments } = useFailedRepayment();
  // A failure stands above the amounts to choose from, or below them when it comes after them.
  const onTop = useOnTop(failure ? [failure.at] : [], repayments.isLoading, Boolean(due));
  const { canSplit, isLoading: isSplitLoading } = useCanSplitStatement();

  if (isLoading) return <LoadingAccountList count={4} sidePadding={0} />;
  // A message about the account may be opened after it was closed.
  if (creditAccount === null) return <CreditApplicationClosed />;
  if (!creditAccount || !due) return <ErrorCard title={t('lending.creditAccount.header')} refetch={refetch} />;

  const figures = getRepaymentFigures(creditAccount);
  const isFailureOnTop = failure && onTop?.includes(failure.at);
  const failureNotice = failure && (
    <FailedPaymentNoticeInsightBox
      {...failure}
      daysLeft={due.state === 'OVERDUE' || figures.minimumPayment === 0 ? undefined : due.daysLeft}
    />
  );
  return (
    <>
      <Headline
        label={t('lending.statement.amountDue')}
        amount={getStatementBalance(creditAccount)}
        currency={CurrencyCode.HKD}
      >
        <DuePill due={due} dueDate={creditAccountStatement?.paymentDueDate} isCentred />
      </Headline>
      {onTop ? (
        <>
          {isFailureOnTop && failureNotice}
          <TouchableGrid>
            {getPayOptions(creditAccount).map((option) => (
              <PayOptionItem
                key={option}
                option={option}
                figures={figures}
                isPastDue={due.state === 'OVERDUE' || due.state === 'CARRIED'}
                onPress={() => navigateToCreditRepayment({ amountOption: option })}
              />
            ))}
          </TouchableGrid>
          <CardsInTurn>
            <Turn isSettled={!isSplitLoading}>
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
            </Turn>
            <Turn isSettled={!repayments.isLoading}>{!isFailureOnTop && failureNotice}</Turn>
          </CardsInTurn>
        </>
      ) : (
        <LoadingAccountList count={3} sidePadding={0} />
      )}
    </>
  );
}
