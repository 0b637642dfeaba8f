/*
 * Lists the customer's investment agreements with title and date of acceptance, and shows the
 * order terms in a drawer. The state of the query decides between loading wheel, error block,
 * empty state and list. A single visibility state serves the rows, so the drawer shows the same
 * fixed text whichever one is pressed.
 */
import './texts';
import '../orders/texts';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useTranslation } from '#/core/texts/useTranslation';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { Module } from '#/designKit/moduleContainer/Module';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { useFundText } from '../common/fundLanguage';
import { screenStyles } from '../detail/screenStyles';
import { useMutualFundInvestmentAgreementsQuery } from './documents.generated';
import { FundDocumentRows } from './FundDocumentRows';

/**
 * A base value that goes through getResponsiveValue before it is used as the margin.
 */
const EMPTY_STATE_TOP = 64;

/** The terms that come with every order, and since when they hold. */
export function MutualFundInvestmentAgreementScreen() {
  const t = useTranslation();
  const textOf = useFundText();
  const dates = useDayjsi18n();
  const { getResponsiveValue } = useDimensions();
  // Holds whether the drawer is open, not which agreement was pressed.
  const terms = useIsVisible();
  // With cache-and-network a cached list can be shown at once while the server is asked again, so
  // loading and data may be there together.
  const agreements = useQueryState(
    useMutualFundInvestmentAgreementsQuery({ fetchPolicy: 'cache-and-network' }),
    (data) => data.mutualFundInvestmentAgreements,
  );

  function renderContent() {
    // The wheel is for a load with nothing to show yet. A refresh behind an existing list leaves
    // that list standing.
    if (agreements.isLoading && !agreements.data) return <FullscreenLoadingWheel withNavbar={false} />;
    // Failure is told by missing data and not by hasError, so a list that is still at hand is
    // shown in preference to the error block.
    if (!agreements.data) return <ErrorBlock onRetryPress={agreements.refetch} />;
    // An empty list is a proper answer, not an error. The check must follow the one above, which
    // makes sure that there is a list to measure.
    if (agreements.data.length === 0) {
      return (
        <View style={{ marginTop: getResponsiveValue(EMPTY_STATE_TOP) }}>
          <NoItemsView
            imageType="file"
            title={t('mutualFunds.agreement.empty.title')}
            description={t('mutualFunds.agreement.empty.description')}
          />
        </View>
      );
    }
    return (
      <Module>
        <FundDocumentRows
          rows={agreements.data.map(({ id, title, acceptedAt }) => ({
            key: id,
            title: textOf(title),
            subtitle: t('mutualFunds.agreement.accepted', {
              date: dates.getLocalisedFormat('dayMonthYear', acceptedAt),
            }),
            onPress: terms.show,
          }))}
        />
      </Module>
    );
  }

  // The drawer stands outside the scrolled content, so it is mounted whatever state the query is
  // in.
  return (
    <View style={screenStyles.screen}>
      <TopNavBar isTransparent leftComponent={BackButtonProps} centerComponent={t('mutualFunds.agreement.title')} />
      <ScrollView contentContainerStyle={styles.content}>{renderContent()}</ScrollView>
      <ScrollViewDrawer
        isVisible={terms.isVisible}
        title={t('mutualFunds.order.tnc.title')}
        onDismiss={terms.hide}
        scrollViewProps={{ tabIndex: 0 }}
      >
        <Text type="Label1LightBlack" mx="L">
          {t('mutualFunds.order.tnc.content')}
        </Text>
      </ScrollViewDrawer>
    </View>
  );
}

const styles = StyleSheet.create({ content: { padding: Spacings.L } });
