import { useState } from 'react';
import { View } from 'react-native';
import { useBriefWait } from '#/components/hooks/useBriefWait';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { CurrencyCode, InvestmentPermission, InvestmentPermissionBlockReason } from '#/core/graphql/schema.generated';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullScreenLoadingOverlay } from '#/designKit/loadingOverlay/FullScreenLoadingOverlay';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Spacings } from '#/designKit/theme/Spacings';
import { AccountDetailFrame } from '#/domain/activities/accountPage/AccountDetailFrame';
import { HeaderProgressCash } from '../../common/HeaderProgressCash';
import { findPermissionBlockByName } from '../../common/permissions/permissionBlocks';
import { getInvestmentPermissions } from '../../state/accountState';
import { useInvestmentBalanceDetailQuery } from './cashBalance.generated';
import { type CashBalance, getProgressHeader } from './getProgressHeader';
import { InvestmentDefinitionBlock } from './InvestmentDefinitionBlock';
import { type CashMenu, useActionsMenu } from './useActionsMenu';
import './texts';

type Props = {
  hasError: boolean;
  investmentBalance: CashBalance | undefined;
  isLoading: boolean;
  isLoadingOverlay: boolean;
  refetch: () => Promise<unknown>;
  checkHasPermissionBlock: (name: InvestmentPermission, reason?: InvestmentPermissionBlockReason) => Promise<boolean>;
  route: ScreenProps<'InvestmentsCashAccountDetails'>['route'];
};

export function InvestmentsCashAccountDetailsScreen({ route }: ScreenProps<'InvestmentsCashAccountDetails'>) {
  const dispatch = useTypedDispatch();
  const [isLoadingOverlay, setIsLoadingOverlay] = useState(false);
  const { data, error, loading, refetch } = useInvestmentBalanceDetailQuery();
  const found = data?.investmentBalance?.balances.find(
    ({ primaryCurrency }) => primaryCurrency === route.params.currencyCode,
  );

  // The bank refuses what it has to, so a list that could not be read stops nobody here.
  async function checkHasPermissionBlock(name: InvestmentPermission, reason?: InvestmentPermissionBlockReason) {
    setIsLoadingOverlay(true);
    try {
      const blocks = await dispatch(getInvestmentPermissions());
      return findPermissionBlockByName(blocks, name, reason) !== undefined;
    } finally {
      setIsLoadingOverlay(false);
    }
  }

  return (
    <InvestmentsCashAccountDetailsScreenComponent
      hasError={Boolean(error) || (!loading && !found)}
      investmentBalance={found}
      isLoading={loading && !found}
      isLoadingOverlay={isLoadingOverlay}
      refetch={() => refetch().catch(() => undefined)}
      checkHasPermissionBlock={checkHasPermissionBlock}
      route={route}
    />
  );
}

export function InvestmentsCashAccountDetailsScreenComponent({
  hasError,
  investmentBalance,
  isLoading,
  isLoadingOverlay,
  refetch,
  checkHasPermissionBlock,
  route,
}: Props) {
  const t = useTranslation();
  const { currencyCode, tmAccountId } = route.params;
  const currency = currencyCode === CurrencyCode.HKD ? CurrencyCode.HKD : CurrencyCode.USD;
  const definitions = useIsVisible();
  const [openMenu, setOpenMenu] = useState<CashMenu>();
  const menu = useActionsMenu(currencyCode, () => setOpenMenu(undefined), openMenu, tmAccountId);
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const isHeaderGrowing = useBriefWait(isLoading);

  async function openMoneyIn() {
    const isBlocked = await checkHasPermissionBlock(
      InvestmentPermission.MfBuy,
      InvestmentPermissionBlockReason.NoActivePermission,
    );
    if (isBlocked)
      openErrorAlert({
        title: t('investments.cashAccountDetails.blocked.title'),
        description: t('investments.cashAccountDetails.blocked'),
      });
    else setOpenMenu('in');
  }

  return (
    <>
      <AccountDetailFrame
        hasError={hasError}
        refetchQueries={refetch}
        isLoading={isLoading}
        isHeaderGrowing={isHeaderGrowing}
        id={tmAccountId}
        isMainAccount
        name={t('investments.cashAccountDetails.title', { currency: currencyCode })}
        balance={investmentBalance?.buyingPower}
        currencyCode={currency}
        backgroundPattern="InvestmentAccount"
        menuItems={[]}
        informationComponent={
          investmentBalance && (
            <View style={{ marginTop: Spacings.M }}>
              <HeaderProgressCash {...getProgressHeader(t, investmentBalance)} />
            </View>
          )
        }
        actionsModuleProps={[
          { label: t('investments.cashAccountDetails.cta.in'), icon: 'add', onPress: openMoneyIn },
          {
            label: t('investments.cashAccountDetails.cta.out'),
            icon: 'moneyMove',
            onPress: () => setOpenMenu('out'),
          },
          { label: t('investments.cashAccountDetails.cta.explain'), icon: 'moreInfo', onPress: definitions.show },
        ]}
      />
      {menu}
      <ScrollViewDrawer
        isVisible={definitions.isVisible}
        onDismiss={definitions.hide}
        title={t('investments.cashAccountDetails.definitions.title')}
        contentContainerStyle={{ paddingHorizontal: Spacings.L }}
        scrollViewProps={{ tabIndex: 0 }}
      >
        <InvestmentDefinitionBlock
          title={t('investments.cashAccountDetails.buyingPower')}
          description={t('investments.cashAccountDetails.definitions.buyingPower')}
        />
        <InvestmentDefinitionBlock
          title={t('investments.cashAccountDetails.cashValue')}
          description={t('investments.cashAccountDetails.definitions.cashValue')}
        />
        <InvestmentDefinitionBlock
          title={t('investments.cashAccountDetails.unsettledCash')}
          description={t('investments.cashAccountDetails.definitions.unsettledCash')}
        />
        <InvestmentDefinitionBlock
          title={t('investments.cashAccountDetails.cashOnHold')}
          description={t('investments.cashAccountDetails.definitions.onHold')}
          noBottomPadding
        />
      </ScrollViewDrawer>
      <FullScreenLoadingOverlay isVisible={isLoadingOverlay} />
      {errorAlert}
    </>
  );
}
