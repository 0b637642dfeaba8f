import './texts';
import { ScrollView, StyleSheet, View } from 'react-native';
import { MoreMenuModal } from '#/components/moreMenu/MoreMenuModal';
import { config } from '#/core/config/config';
import { InvestmentIpoStatus } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { getLocalized } from '#/core/referenceData/localized';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { PullToRefresh } from '#/designKit/pullToRefresh/PullToRefresh';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { CtaFooter } from '#/designKit/userInputTemplate/CtaFooter';
import { formatStockTitle } from '#/domain/investments/instruments/stockTitles';
import { TradeNotices } from '../../product/TradeNotices';
import { useIsBarredFromBuying } from '../../product/useIsBarredFromBuying';
import { useKnownInvestmentAccount } from '../../product/useKnownInvestmentAccount';
import { useIsIpoProcessing } from '../activity/useRecentlySubmittedIpoOrder';
import type { IpoItem } from '../ipoStatuses';
import { useFollowIpos } from '../useFollowIpos';
import { AllotmentDetailsSection } from './AllotmentDetailsSection';
import { ApplicationsClosed } from './ApplicationsClosed';
import { BasicInformationSection } from './BasicInformationSection';
import { IpoTimeline } from './IpoTimeline';
import { IssuePriceCard } from './IssuePriceCard';
import { ScreenLoadingSkeleton } from './ScreenLoadingSkeleton';
import { SubscriptionDetailsSection } from './SubscriptionDetailsSection';
import { useDefaultScreenMoreMenu } from './useDefaultScreenMoreMenu';
import { useIpoDetail } from './useIpoDetail';
import { useProspectusUrl } from './useProspectusUrl';

const openSubscription = (ipoId: string) =>
  NavigationService.navigateWithParams(Routes.InvestmentsIPOSubscription, { ipoId });

type SectionsProps = { item: IpoItem; isProcessing: boolean; isAccountKnown: boolean; isBarred: boolean };

function IpoSections({ item, isProcessing, isAccountKnown, isBarred }: SectionsProps) {
  const t = useTranslation();
  const locale = useLocale();
  const { id, productNameEn, productNameZh } = item.ipo;
  const { isProspectusUrlValid } = useProspectusUrl(item.ipo);
  const canEdit =
    config.investments.isIpoEditOrderEnabled && item.status === InvestmentIpoStatus.Applied && !isProcessing;

  return (
    <>
      <Text type="H2BoldBlack" role="heading" textAlign="center" mx="L">
        {getLocalized(locale, { english: productNameEn, chinese: productNameZh })}
      </Text>
      <IssuePriceCard ipo={item.ipo} />
      {isBarred && item.status === InvestmentIpoStatus.Available && (
        <View style={styles.note}>
          <TradeNotices isAccountKnown={isAccountKnown} />
        </View>
      )}
      {isProcessing && (
        <InsightsBox
          isVisible
          type="blue"
          hasPointer={false}
          borderRadius={Theme.borderRadius.xl}
          title={t('investments.ipo.detail.processing.title')}
          description={t('investments.ipo.detail.processing.description')}
          containerStyle={styles.note}
        />
      )}
      <AllotmentDetailsSection item={item} />
      <SubscriptionDetailsSection
        item={item}
        editButton={
          canEdit && (
            <Button
              type="secondary"
              size="SM"
              label={t('investments.ipo.detail.edit')}
              onPress={() => openSubscription(id)}
            />
          )
        }
      />
      <BasicInformationSection ipo={item.ipo} />
      <IpoTimeline item={item} isProcessing={isProcessing} />
      {item.status === InvestmentIpoStatus.Available && (
        <Text type="Label2LightGrey700" mx="L">
          {t(isProspectusUrlValid ? 'investments.ipo.detail.risk' : 'investments.ipo.detail.riskWithoutProspectus')}
        </Text>
      )}
    </>
  );
}

export function InvestmentsIpoDetailScreen({ route }: ScreenProps<'InvestmentsIpoDetail'>) {
  const { ipoId } = route.params;
  const { moreMenuModalProps, showMoreMenu } = useDefaultScreenMoreMenu();
  const detail = useIpoDetail({ ipoId });
  const { ipoDetail, isLoading, hasScreenError, onPressErrorRetry, refetch } = detail;
  const t = useTranslation();
  const footer = useComponentLayout();
  const isProcessing = useIsIpoProcessing(ipoDetail);
  // A message or an activity leads here without the hub.
  const isAccountKnown = useKnownInvestmentAccount();
  const isBarred = useIsBarredFromBuying(isAccountKnown);
  const canApply = ipoDetail?.status === InvestmentIpoStatus.Available && !isProcessing && !isBarred;

  useFollowIpos(detail.hasEnded ? undefined : ipoDetail, refetch);

  return (
    <View style={styles.screen}>
      <TopNavBar
        leftComponent={BackButtonProps}
        centerComponent={ipoDetail && formatStockTitle(ipoDetail.ipo.ric)}
        rightComponent={{ icon: 'moreHz', onPress: showMoreMenu }}
      />
      {isLoading ? (
        <ScreenLoadingSkeleton />
      ) : detail.hasEnded ? (
        <ApplicationsClosed />
      ) : hasScreenError || !ipoDetail ? (
        <FullscreenError refetch={onPressErrorRetry} bgColor={Colors.Primary.white} />
      ) : (
        <>
          <PullToRefresh {...detail.refresh}>
            <ScrollView
              tabIndex={0}
              contentContainerStyle={[styles.sections, { paddingBottom: footer.height + Spacings.L }]}
            >
              <IpoSections item={ipoDetail} {...{ isProcessing, isAccountKnown, isBarred }} />
            </ScrollView>
          </PullToRefresh>
          {canApply && (
            <CtaFooter
              primaryBtn={{ label: t('investments.ipo.detail.apply'), onPress: () => openSubscription(ipoId) }}
              onLayout={footer.onLayout}
            />
          )}
        </>
      )}
      <MoreMenuModal {...moreMenuModalProps} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.Primary.white },
  sections: { gap: Spacings.XL, paddingTop: Spacings.M },
  note: { gap: Spacings.M, marginHorizontal: Spacings.L },
});
