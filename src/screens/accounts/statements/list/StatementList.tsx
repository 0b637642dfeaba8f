/*
 * Lists the statements of one account type under a heading for each year, and opens the detail of
 * the one that is pressed. The rows come from useGetStatementsUseCase, already sorted and grouped.
 * For Casa the header also gets a link to the credit statements, which takes a second read. Header
 * parts that come late would push the rows down, so until they are settled the list is treated as
 * empty and a loading wheel stands in the place of the rows.
 */
import { OptionItemView } from '#/components/cardPage/OptionItemView';
import { SectionView } from '#/components/cardPage/SectionView';
import { useCreditAccount } from '#/domain/credit/account/useCreditAccount';
import { navigateToCreditStatementsScreen } from '#/domain/statements/navigateToCasaStatementsScreen';
import '../texts';
import type { ReactNode } from 'react';
import { Pressable, SectionList, StyleSheet, View } from 'react-native';
import { CenteredLoadingWheel } from '#/components/centeredLoadingWheel/CenteredLoadingWheel';
import { useBriefWait } from '#/components/hooks/useBriefWait';
import { AccountType } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Divider } from '#/designKit/divider/Divider';
import { NoItemsAnimatedView } from '#/designKit/emptyState/NoItemsAnimatedView';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import type { StatementFragment } from '../statements.generated';
import { StatementListHeaderView } from './StatementListHeaderView';
import { useGetStatementsUseCase } from './useGetStatementsUseCase';

/**
 * accountType also goes into the text keys, so a further type needs its own title and empty
 * description.
 */
export type StatementListProps = { accountType: AccountType; showOffboardingInsightBox: boolean };

type Props = StatementListProps & {
  /** The statements wait, since they would be pushed down. */
  isHeaderGrowing?: boolean;
  children?: ReactNode;
};

/** Its children stand between the title and the statements. */
export function StatementList({ accountType, showOffboardingInsightBox, isHeaderGrowing = false, children }: Props) {
  const t = useTranslation();
  const { isLoading, error, ...list } = useGetStatementsUseCase({ accountType });
  // Only the Casa list carries the link; for other types the reads behind it are skipped.
  const credit = useCreditStatementsLink({ skip: accountType !== AccountType.Casa });
  const isLinkAwaited = useBriefWait(credit.isLoading);
  const isWaiting = isHeaderGrowing || isLinkAwaited;
  const statements = isWaiting ? [] : list.statements;

  // The hook for the link reports no error of its own, so the one retry button reads both lists
  // again.
  function retry() {
    list.refetch();
    credit.refetch();
  }

  // The result is shown only when there are no rows, so an error does not replace statements that
  // are already there. The wheel comes first because a list that is loading or held back must not
  // look failed or empty.
  function renderNothing() {
    if (isLoading || isWaiting) return <CenteredLoadingWheel />;
    if (error)
      return <ErrorBlock imageSize="FULL_PAGE" backgroundColor={Colors.Supporting.background} onRetryPress={retry} />;
    return (
      <NoItemsAnimatedView
        animationType="NoActivity"
        imageSize="FULL_PAGE"
        title={t('transactions.statementList.empty.title')}
        description={t(`transactions.statementList.empty.description.${accountType}`)}
      />
    );
  }

  // The header and the empty view are passed as elements. Written as inline components they would
  // be a new type on each render, and the children would be mounted again every time.
  return (
    <SectionList
      sections={statements.map(({ year, items }) => ({ key: String(year), data: items }))}
      initialNumToRender={24}
      stickySectionHeadersEnabled={false}
      contentContainerStyle={styles.list}
      ListHeaderComponent={
        <View style={styles.header}>
          <StatementListHeaderView
            title={t(`transactions.statementList.title.${accountType}`)}
            showOffboardingInsightBox={showOffboardingInsightBox}
          />
          {credit.link}
          {children}
        </View>
      }
      ListEmptyComponent={<View style={styles.nothing}>{renderNothing()}</View>}
      ItemSeparatorComponent={StatementListDivider}
      renderSectionHeader={({ section }) => (
        <Text type="H2MediumBlack" role="heading" aria-level={2} mt="L" mb="M">
          {section.key}
        </Text>
      )}
      renderItem={({ item, index, section }) => (
        <StatementListItemView item={item} isFirstRow={index === 0} isLastRow={index === section.data.length - 1} />
      )}
    />
  );
}

/** The way from those of the accounts to those of the credit line, which stay when it is closed. */
function useCreditStatementsLink({ skip }: { skip: boolean }) {
  const t = useTranslation();
  const { creditAccount } = useCreditAccount({ skip });
  const { statements, isLoading, refetch } = useGetStatementsUseCase({ accountType: AccountType.Credit, skip });
  const link = (creditAccount || statements.length > 0) && (
    <SectionView>
      <OptionItemView
        iconName="credit"
        label={t('transactions.statementList.title.CREDIT')}
        onPress={navigateToCreditStatementsScreen}
      />
    </SectionView>
  );
  // Once the credit account is there the link is certain to show, so nothing needs to wait for its
  // statements.
  return { link, isLoading: isLoading && !creditAccount, refetch };
}

type RowProps = { item: StatementFragment; isFirstRow: boolean; isLastRow: boolean };

/**
 * Positions count within one year, so each year forms its own white card with round ends; a year
 * with a single statement gets both ends on one row.
 */
function StatementListItemView({ item: { id, title }, isFirstRow, isLastRow }: RowProps) {
  return (
    <Pressable
      role="button"
      aria-label={title}
      onPress={() => NavigationService.navigateWithParams(Routes.StatementDetail, { id })}
      style={[styles.strip, styles.row, isFirstRow && styles.first, isLastRow && styles.last]}
    >
      <Text type="Label1LightBlack">{title}</Text>
      <Icon name="chevronForward" size={Spacings.M} />
    </Pressable>
  );
}

/**
 * Uses the same strip as the rows, so the white of the card stays unbroken beside the line.
 */
function StatementListDivider() {
  return (
    <View style={styles.strip}>
      <Divider />
    </View>
  );
}

/**
 * paddingTop and paddingBottom win over the paddingVertical of the row, which gives the ends of a
 * card more room than the rows between.
 */
const styles = StyleSheet.create({
  list: { paddingHorizontal: Spacings.L, paddingBottom: Theme.bottomSpace },
  header: { gap: Spacings.L },
  nothing: { marginTop: 64 },
  strip: { paddingHorizontal: Spacings.L, backgroundColor: Colors.Primary.white },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingVertical: Spacings.M },
  first: { paddingTop: Spacings.XXL, borderTopLeftRadius: Spacings.L, borderTopRightRadius: Spacings.L },
  last: { paddingBottom: Spacings.XXL, borderBottomLeftRadius: Spacings.L, borderBottomRightRadius: Spacings.L },
});
