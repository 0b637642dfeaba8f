/*
 * Turns groups of loans into a sectioned list and handles what may stand in its place: a loading
 * wheel, an error with retry, or an empty message. The callers keep the queries and pass in their
 * combined status, header and footer.
 */
import './texts';
import type { ReactNode } from 'react';
import { SectionList, View } from 'react-native';
import type { QueryStatus } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { GeneralPullToRefresh } from '#/designKit/pullToRefresh/GeneralPullToRefresh';
import { SectionHeader } from '#/designKit/sectionHeader/SectionHeader';
import type { LoanAccount } from './LoanAccount';
import { LoanAccountListItem } from './LoanAccountListItem';

/**
 * Without a title the group's rows follow with no heading.
 */
type LoanGroup = { title?: string; data: LoanAccount[] };

type Props = {
  groups: LoanGroup[];
  status: QueryStatus;
  isClosed: boolean;
  header?: ReactNode;
  footer?: ReactNode;
  onEndReached?: () => void;
};

/**
 * The closed view gets its own texts and no button. The other one offers a way to the loan hub.
 */
function NoLoans({ isClosed }: { isClosed: boolean }) {
  const t = useTranslation();
  const texts = isClosed ? 'lending.loanAccountList.emptyClosed' : 'lending.loanAccountList.empty';
  const borrow = {
    label: t('lending.loanAccountList.empty.button'),
    // Goes back to the hub already in the stack rather than opening a second one on top.
    onPress: () => NavigationService.popTo(Routes.LoanHubHome),
  };
  return (
    <NoItemsView
      imageType="noRule"
      title={t(`${texts}.title`)}
      description={t(`${texts}.description`)}
      buttonProps={isClosed ? undefined : borrow}
    />
  );
}

/** The body of both generations of the list. */
export function LoanRows({ groups, status, isClosed, header, footer, onEndReached }: Props) {
  // Drops empty groups, so no heading stands without rows and an empty result means there are no
  // loans at all.
  const sections = groups.filter(({ data }) => data.length > 0);

  // The order matters: groups are also empty while loading or after an error, and testing for
  // emptiness first would tell the customer there are no loans. Header and footer are mounted only
  // with the list, so a header that runs its own query starts it after these checks have passed.
  if (status.isLoading) return <FullscreenLoadingWheel />;
  if (status.hasError) return <FullscreenError refetch={status.refetch} />;
  if (sections.length === 0) return <NoLoans isClosed={isClosed} />;
  return (
    <GeneralPullToRefresh backgroundColor={Colors.Primary.white}>
      <SectionList
        sections={sections}
        keyExtractor={({ loanId }) => loanId}
        stickySectionHeadersEnabled={false}
        renderSectionHeader={({ section: { title } }) => (title ? <SectionHeader title={title} /> : null)}
        renderItem={({ item }) => <LoanAccountListItem loan={item} />}
        ListHeaderComponent={<View>{header}</View>}
        ListFooterComponent={<View>{footer}</View>}
        onEndReached={onEndReached}
      />
    </GeneralPullToRefresh>
  );
}
