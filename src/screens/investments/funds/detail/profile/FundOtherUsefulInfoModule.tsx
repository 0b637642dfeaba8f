/*
 * Offers two further reads on a fund: an explanation of VaR, which opens in a drawer over the
 * page, and the investment agreement, which has a screen of its own. While the page loads, two
 * placeholders stand in for the two rows. The drawer is exported as well and leaves its visibility
 * to whoever renders it; here the module keeps that state.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { InvestmentsContenfulSectionIds } from '#/components/legalDocument/sectionIds';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Module } from '#/designKit/moduleContainer/Module';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { ScrollViewDrawer, type ScrollViewDrawerProps } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Spacings } from '#/designKit/theme/Spacings';
import { VersionedDocumentContent } from '../../../documents/VersionedDocumentContent';
import { FundDocumentRows } from '../../documents/FundDocumentRows';
import { screenStyles } from '../screenStyles';

export function FundOtherUsefulInfoModule({ isLoading }: { isLoading: boolean }) {
  const t = useTranslation();
  // The drawer is rendered beside the loading check, not within it, so it stays mounted with its
  // state when isLoading changes.
  const varDrawer = useIsVisible();
  return (
    <Module headerTitle={t('mutualFunds.product.details.otherInfo.title')} moduleContainerStyle={screenStyles.module}>
      {isLoading ? (
        <>
          <RectangleLoadingSkeleton width="100%" height={32} borderRadius="m" containerStyle={styles.upperBlock} />
          <RectangleLoadingSkeleton width="100%" height={32} borderRadius="m" />
        </>
      ) : (
        <FundDocumentRows
          rows={[
            { key: 'VaR', title: t('mutualFunds.product.details.otherInfo.VaR'), onPress: varDrawer.show },
            {
              key: 'agreement',
              title: t('mutualFunds.product.details.otherInfo.agreement'),
              // Wrapped in a function so that navigation happens on press and not during
              // rendering.
              onPress: () => NavigationService.navigateWithParams(Routes.MutualFundInvestmentAgreement),
            },
          ]}
        />
      )}
      <VaRInfoDrawer isVisible={varDrawer.isVisible} onDismiss={varDrawer.hide} />
    </Module>
  );
}

/**
 * Title and content are fixed, so the type keeps callers from passing them. The other drawer
 * props, such as isVisible and onDismiss, go straight through. They are spread first, which lets
 * the title and scroll settings below win: scrollViewProps passed by a caller are replaced, not
 * merged. The tabIndex of 0 puts the scroll area in the tab order, so that the text can be
 * scrolled from a keyboard.
 */
export function VaRInfoDrawer(props: Omit<ScrollViewDrawerProps, 'title' | 'children'>) {
  const t = useTranslation();
  return (
    <ScrollViewDrawer
      {...props}
      title={t('mutualFunds.product.details.VaRInfoDrawer.title')}
      scrollViewProps={{ tabIndex: 0 }}
    >
      <View style={styles.drawer}>
        <VersionedDocumentContent sectionId={InvestmentsContenfulSectionIds.fundPortfolioRiskVaRDetailedExplanation} />
      </View>
    </ScrollViewDrawer>
  );
}

const styles = StyleSheet.create({
  upperBlock: { marginBottom: Spacings.ML },
  drawer: { padding: Spacings.L },
});
