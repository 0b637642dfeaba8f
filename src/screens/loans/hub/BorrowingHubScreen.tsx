/*
 * Puts the borrowing hub together: header banners, the monthly repayment card and the products
 * with their tabs. The screen asks for the gate state and the header data first, and the gate
 * holds back the page until both the main data and the decision on the header's place are there.
 * The body is mounted only then, so the hooks of the repayment card and the products start later
 * than the header's. Products come from two sources and are merged into one list before filtering.
 */
import './texts';
import '../borrowings/texts';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useBottomTabBarAwareStyle } from '#/components/bottomTabBar/useBottomTabBarAwareStyle';
import { CenteredLoadingWheel } from '#/components/centeredLoadingWheel/CenteredLoadingWheel';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { useIsInTime } from '#/components/hooks/useBriefWait';
import { useTranslation } from '#/core/texts/useTranslation';
import { GeneralPullToRefresh } from '#/designKit/pullToRefresh/GeneralPullToRefresh';
import { Spacings } from '#/designKit/theme/Spacings';
import { BorrowingHubLoanProductType } from '#/domain/credit/lendingTypes';
import { navigateToLocList } from '#/domain/credit/navigation/borrowingNavigation';
import { BorrowingHubHeaderCarousel } from './BorrowingHubHeaderCarousel';
import { BorrowingHubLoanProducts } from './BorrowingHubLoanProducts';
import { HubGate } from './HubGate';
import { useProductsOnLine } from './loanProducts';
import { ProductsHeading } from './ProductsHeading';
import { useBorrowingHubHeaderCarouselPresenter } from './useBorrowingHubHeaderCarouselPresenter';
import { useBorrowingHubScreenPresenter } from './useBorrowingHubScreenPresenter';
import { usePersonalLoanEligibilityUseCase } from './usePersonalLoanEligibilityUseCase';
import { YourLoansCard } from './YourLoansCard';

/**
 * The values double as the last part of the text keys for the labels, so a new tab needs a text of
 * the same name.
 */
const TABS = ['all', 'cash', 'spread'] as const;

/**
 * Decides the tab of a product: those listed here go under 'cash', and whatever is not listed
 * falls under 'spread'.
 */
const GIVE_CASH: BorrowingHubLoanProductType[] = ['LOC_CASH', 'LOC_TOP_UP', 'PLOAN_INSTALMENT_LOAN'];

/** Up to so many products are seen at a glance, and need no tabs. */
const FEW_PRODUCTS = 4;

function Products() {
  const t = useTranslation();
  const [tab, setTab] = useState<(typeof TABS)[number]>('all');
  const onLine = useProductsOnLine();
  const { instalmentLoan, balanceConsolidation } = usePersonalLoanEligibilityUseCase().eligibility;
  // Products on the credit line come first, then the personal loans that are enabled. Being
  // enabled puts a loan in the list, while being eligible is what gives the instalment loan its
  // promotion mark further down.
  const all = [
    ...onLine.products,
    ...(instalmentLoan.isEnabled ? [BorrowingHubLoanProductType.PLOAN_INSTALMENT_LOAN] : []),
    ...(balanceConsolidation.isEnabled ? [BorrowingHubLoanProductType.PLOAN_BALANCE_CONSOLIDATION] : []),
  ];
  // Four products give no tabs, five give all three.
  const tabs =
    all.length > FEW_PRODUCTS ? TABS.map((value) => ({ value, label: t(`lending.hub.products.tab.${value}`) })) : [];
  // Without tabs everything is shown, whatever `tab` still holds. If the list shrinks from five to
  // four while 'cash' is chosen, the customer would otherwise be stuck in a filter with no way to
  // leave it.
  const showsAll = tabs.length === 0 || tab === 'all';

  // Stays below the hooks, which must run in the same order on each render.
  if (onLine.isLoading) return <CenteredLoadingWheel />;
  return (
    <>
      <View style={{ marginHorizontal: Spacings.L }}>
        <ProductsHeading {...onLine} hasProducts={all.length > 0} />
      </View>
      <BorrowingHubLoanProducts
        tabs={tabs}
        selectedTab={tab}
        selectTab={setTab}
        loanProducts={all.filter((product) => showsAll || GIVE_CASH.includes(product) === (tab === 'cash'))}
        loanProductsWithPromotion={instalmentLoan.isEligible ? [BorrowingHubLoanProductType.PLOAN_INSTALMENT_LOAN] : []}
      />
    </>
  );
}

/**
 * `isHeaderInTime` has lost its undefined state by now, because the gate does not show the page
 * before it is settled.
 */
type HubProps = { header: ReturnType<typeof useBorrowingHubHeaderCarouselPresenter>; isHeaderInTime: boolean };

/**
 * A header that is ready in time stands on top. A late one goes below the products, so it does not
 * push down what the customer is already reading.
 */
function BorrowingHub({ header, isHeaderInTime }: HubProps) {
  const clearOfTabBar = useBottomTabBarAwareStyle(Spacings.L);
  return (
    <GeneralPullToRefresh>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={clearOfTabBar}>
        {isHeaderInTime && <BorrowingHubHeaderCarousel {...header} />}
        <YourLoansCard />
        <Products />
        {!isHeaderInTime && <BorrowingHubHeaderCarousel {...header} />}
      </ScrollView>
    </GeneralPullToRefresh>
  );
}

export function BorrowingHubScreen() {
  const t = useTranslation();
  const label = t('lending.loanAccountList.header.activeAndPending.title');
  // `isLoading` is taken out of the rest because the gate gets a wider version of it, which also
  // covers the wait for the header.
  const { isLoading, ...gate } = useBorrowingHubScreenPresenter();
  // Called here and not in the body, so the header's data is requested while the gate still shows
  // its wheel.
  const header = useBorrowingHubHeaderCarouselPresenter();
  // Its banner is as high as its words need, and stands above all else.
  const isHeaderInTime = useIsInTime(header.isApplicationLoading, !isLoading);
  // Undefined means that the header's place is still open, and counts as loading. Passing it on as
  // false would put the header at the bottom too early.
  return (
    <HubGate {...gate} isLoading={isLoading || isHeaderInTime === undefined}>
      <GroundPage
        title={t('lending.hub.borrowing.title')}
        rightComponent={{ icon: 'statement', label, onPress: navigateToLocList }}
      >
        <BorrowingHub header={header} isHeaderInTime={isHeaderInTime === true} />
      </GroundPage>
    </HubGate>
  );
}
