/*
 * Brings together the approved products, the stored answers and the employer answer on one page,
 * with the drawer for choosing which answers to change. Separate hooks load the data, and each
 * card sits in a turn that is told when its own data has settled. Pulling to refresh runs the
 * profile's refetchers and the product list's refetch. The list is also fetched again when the
 * customer comes back to the screen.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { CardsInTurn, Turn } from '#/components/cardPage/CardsInTurn';
import { CardsPage } from '#/components/cardPage/CardsPage';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { useInvestmentProductEligibilityListQuery } from '../../common/eligibility/useInvestmentProductEligibilityList';
import { useKnownInvestmentAccount } from '../../product/useKnownInvestmentAccount';
import { useSupportedProductEligibilityFilter } from '../eligibility/productEligibility';
import { ApprovedAssetTypesModule } from './ApprovedAssetTypesModule';
import { EmploymentConsentModule, useEmploymentConsentModule } from './EmploymentConsentModule';
import { InvestmentProfileEditAnswersSelectorDrawer } from './InvestmentProfileEditAnswersSelectorDrawer';
import { InvestmentProfileModule } from './InvestmentProfileModule';
import { useInvestmentProfileModule } from './useInvestmentProfileModule';
import './texts';

/** What the customer has told the bank about investing, and what follows from it. */
export function InvestmentsProfileHubScreen({ route }: ScreenProps<'InvestmentsProfileHub'>) {
  const t = useTranslation();
  useKnownInvestmentAccount();
  const profile = useInvestmentProfileModule({ route: Routes.InvestmentsProfileHub });
  const { employmentConsentModuleProps } = useEmploymentConsentModule();
  const { data, loading, refetch } = useInvestmentProductEligibilityListQuery();
  const filterSupported = useSupportedProductEligibilityFilter();
  // Undefined until a reply has arrived, and passed on as such, so the module can tell a missing
  // list from an empty one.
  const list = data?.investmentAccountProductEligilibityList;

  // Reads the route parameter and the drawer at the time of the call, so neither has to be a
  // dependency of the effect below. That effect runs on mount, and a parameter that changes later
  // does not open the drawer.
  const openEditor = useEffectEvent(() => {
    if (route.params?.autoOpenProfileEditor) profile.editProfileOptionsDrawer.show();
  });
  useEffect(() => openEditor(), []);

  // An update or an enablement leads back here.
  const hasShown = useRef(false);
  // The first focus only sets the flag, because the query hook already loads the list on mount.
  // Each later focus fetches again. The callback is memoised because a new function would make the
  // focus effect run again while the screen is in view.
  useFocusEffect(
    useCallback(() => {
      if (hasShown.current) refetch().catch(() => undefined);
      hasShown.current = true;
    }, [refetch]),
  );

  // The first turn is settled once a list is on hand, even during a reload, or once loading ends
  // without one.
  return (
    <CardsPage title={t('investments.profile.hub.title')} onPullToRefresh={[...profile.refetchers, refetch]}>
      <CardsInTurn>
        <Turn isSettled={list !== undefined || !loading}>
          <ApprovedAssetTypesModule eligibility={list && filterSupported(list)} isLoading={loading} refetch={refetch} />
        </Turn>
        <Turn isSettled={!profile.investmentProfileModuleProps.isLoading}>
          <InvestmentProfileModule {...profile.investmentProfileModuleProps} />
        </Turn>
        <Turn isSettled={!employmentConsentModuleProps.isLoading}>
          <EmploymentConsentModule {...employmentConsentModuleProps} />
        </Turn>
      </CardsInTurn>
      <InvestmentProfileEditAnswersSelectorDrawer {...profile.investmentProfileEditAnswersSelectorDrawerProps} />
    </CardsPage>
  );
}
