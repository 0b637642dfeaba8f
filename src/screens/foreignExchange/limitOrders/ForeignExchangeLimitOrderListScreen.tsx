import './texts';
import { SectionList, StyleSheet } from 'react-native';
import { ImageType } from '#/assets/images/imageTable';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { SectionHeader } from '#/designKit/sectionHeader/SectionHeader';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { CtaFooter } from '#/designKit/userInputTemplate/CtaFooter';
import { navigateToTargetPrice } from '#/domain/fx/exchange/newFxFlow';
import { LimitOrderRow } from './LimitOrderRow';
import type { LimitOrderFragment } from './limitOrders.generated';
import { OPEN_STATUSES, useGetFxLimitOrders } from './useGetFxLimitOrders';

export function ForeignExchangeLimitOrderListScreen() {
  const t = useTranslation();
  const { fxLimitOrders, isLoading, refetch } = useGetFxLimitOrders();
  if (!fxLimitOrders)
    return isLoading ? <FullscreenLoadingWheel withNavbar /> : <FullscreenError withNavbar refetch={refetch} />;

  const isOpen = ({ status }: LimitOrderFragment) => OPEN_STATUSES.includes(status);
  const sections = [
    { title: t('accounts.fx.targetPrice.list.open'), data: fxLimitOrders.filter(isOpen) },
    { title: t('accounts.fx.targetPrice.list.past'), data: fxLimitOrders.filter((order) => !isOpen(order)) },
  ].filter(({ data }) => data.length > 0);

  return (
    <>
      <TopNavBar leftComponent={BackButtonProps} centerComponent={t('accounts.fx.targetPrice.list.title')} />
      <SectionList
        sections={sections}
        keyExtractor={({ id }) => id}
        stickySectionHeadersEnabled={false}
        renderSectionHeader={({ section }) => <SectionHeader title={section.title} />}
        renderItem={({ item }) => (
          <Card disableShadow mx="L" mb="S" px="M">
            <LimitOrderRow order={item} />
          </Card>
        )}
        ListEmptyComponent={
          <NoItemsView
            imageType={ImageType.noActivity}
            title={t('accounts.fx.targetPrice.list.empty.title')}
            description={t('accounts.fx.targetPrice.list.empty.description')}
          />
        }
      />
      <CtaFooter
        isBlurred={false}
        footerStyle={styles.footer}
        primaryBtn={{ label: t('accounts.fx.targetPrice.list.new'), onPress: navigateToTargetPrice }}
      />
    </>
  );
}

// In the flow, so that it covers no order.
const styles = StyleSheet.create({ footer: { position: 'relative' } });
