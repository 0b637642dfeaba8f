/*
 * Shows loans on the card page by page, followed by personal loans, for either the active or the
 * closed view. Two sources feed it: a customer loan list whose page size grows as the user
 * scrolls, and the aggregated query together with the open applications. Personal loans wait until
 * the last page has arrived. LoanRows draws the result and calls fetchMore at the end of the list.
 */
import { BorrowMoreButton } from './BorrowMoreButton';
import './texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDummyBottomPadding } from '#/components/hooks/useDummyBottomPadding';
import type { LoanDetailsResponseTypeEnum } from '#/core/graphql/schema.generated';
import { combineQueries, useQueryState } from '#/core/graphql/useQueryState';
import { useTranslation } from '#/core/texts/useTranslation';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { LIST_CUSTOMER_LOAN_TYPES_V2 } from '#/domain/credit/account/loanListInputs';
import { CLOSED_LOANS_STATUSES_V2, PENDING_AND_ACTIVE_LOANS_STATUSES_V2 } from '../common/loanStatusGroups';
import { aggregatedCustomerLoanQueryMappings } from './LoanAccount';
import { LoanRows } from './LoanRows';
import { useAggregatedCustomerLoansQuery } from './loanAccounts.generated';
import { useGetCustomerLoansListQuery } from './loanLists.generated';
import { mapLoanAccount, mapLoanAccountFromPersonalLoanApplicationResponse } from './mapLoanAccount';
import { StatementBox } from './reminders';
import { useOpenPersonalLoanApplications } from './useOpenPersonalLoanApplications';

/**
 * Both the first page size and the step by which it grows.
 */
const PAGE_SIZE = 30;

type BorrowingsType = 'active' | 'closed';

/**
 * Pages by asking for a longer list from the start, not for the next slice, so each answer
 * replaces the one before and nothing has to be merged. With 45 loans the first request brings 30,
 * the second asks for 60 and brings all 45, and paging ends.
 */
function useLoanOnCardListV2(kind: BorrowingsType, loanTypes: LoanDetailsResponseTypeEnum[]) {
  const [pageSize, setPageSize] = useState(PAGE_SIZE);
  const loanStatusesV2 = kind === 'active' ? PENDING_AND_ACTIVE_LOANS_STATUSES_V2 : CLOSED_LOANS_STATUSES_V2;
  const query = useGetCustomerLoansListQuery({ variables: { input: { loanTypes, loanStatusesV2, pageSize } } });
  const { isLoading, ...status } = useQueryState(query, (answer) => answer);
  // A larger page size means new variables, for which data is undefined until the answer comes.
  // The previous answer keeps the rows on screen meanwhile.
  const list = (query.data ?? query.previousData)?.listCustomerLoans;
  // Counts the raw items, not the mapped loans. Records dropped by the mapper would otherwise keep
  // the count below the total for good.
  const hasNextPage = list !== undefined && list.items.length < list.totalCount;

  // Loading is split in two: isLoading only while there is no list yet, which gives the
  // full-screen wheel, and isFetchingMore while a list is already shown, which gives the small one
  // in the footer.
  return {
    ...status,
    loans: list?.items.flatMap((item) => mapLoanAccount(item) ?? []) ?? [],
    isLoading: isLoading && !list,
    isFetchingMore: isLoading && list !== undefined,
    hasNextPage,
    fetchMore() {
      // The loading check keeps repeated end-of-list calls from raising the size again before the
      // answer is there.
      if (hasNextPage && !isLoading) setPageSize(pageSize + PAGE_SIZE);
    },
  };
}

type LoanOnCardListFooterProps = Record<'isLoading' | 'hasItems' | 'hasNextPage' | 'isFetchingMore', boolean>;

/**
 * The end-of-list text needs at least one item and no page left or under way, so it does not flash
 * between pages.
 */
function LoanOnCardListFooter({ isLoading, hasItems, hasNextPage, isFetchingMore }: LoanOnCardListFooterProps) {
  const t = useTranslation();
  const marginBottom = useDummyBottomPadding();
  return (
    <View style={[styles.footer, { marginBottom }]}>
      {!isLoading && hasItems && !hasNextPage && !isFetchingMore && (
        <Text type="Label2LightGrey700" textAlign="center">
          {t('loanOnCard.loanOnCardListV2.footer.endOfList')}
        </Text>
      )}
      {isFetchingMore && <LoadingWheel />}
    </View>
  );
}

/**
 * Brings the personal loans of one view into a single list, applications first.
 */
function usePersonalLoans(kind: BorrowingsType) {
  // Only the personalLoan part of the variables is passed on, as loans on the card come from the
  // paged query here.
  const { personalLoan } = aggregatedCustomerLoanQueryMappings[kind === 'active' ? 'Active' : 'Closed'];
  const { data = [], ...accounts } = useQueryState(
    useAggregatedCustomerLoansQuery({ variables: { personalLoan } }),
    (answer) => answer.aggregatedCustomerLoans.flatMap((record) => mapLoanAccount(record) ?? []),
  );
  const { applications, ...applied } = useOpenPersonalLoanApplications();
  // The applications hook above runs for both views, as hooks may not be conditional, but its
  // loans are used only in the active one.
  const underWay = kind === 'active' ? applications.map(mapLoanAccountFromPersonalLoanApplicationResponse) : [];
  return { loans: [...underWay, ...data], ...combineQueries(accounts, applied) };
}

/** The older list, page by page. */
export function LoanBorrowingsList({ borrowingsType }: { borrowingsType: BorrowingsType }) {
  const t = useTranslation();
  const { loans, fetchMore, ...state } = useLoanOnCardListV2(borrowingsType, LIST_CUSTOMER_LOAN_TYPES_V2);
  const { loans: personalLoans, ...personal } = usePersonalLoans(borrowingsType);
  // The heading separates personal loans from the loans above them, so it is left out when there
  // are none above.
  const title = loans.length > 0 ? t('lending.loanAccountList.summary.personalLoan') : undefined;
  // An empty data array keeps the personal group out of the list while pages remain. Showing it
  // earlier would push it down with each new page. The borrow button waits for the last page too,
  // and appears in the active view only.
  return (
    <LoanRows
      groups={[{ data: loans }, { title, data: state.hasNextPage ? [] : personalLoans }]}
      status={combineQueries(state, personal)}
      isClosed={borrowingsType === 'closed'}
      onEndReached={fetchMore}
      header={
        <View style={styles.header}>
          <StatementBox isVisible={borrowingsType === 'active' && loans.length > 0} />
        </View>
      }
      footer={
        <>
          {borrowingsType === 'active' && !state.hasNextPage && <BorrowMoreButton />}
          <LoanOnCardListFooter {...state} hasItems={loans.length + personalLoans.length > 0} />
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  header: { marginHorizontal: Spacings.L, marginVertical: Spacings.S },
  footer: { alignItems: 'center', marginTop: Spacings.M },
});
