/*
 * Shows the entry page for fees, with one row for banking and one for investing. Both rows lead to
 * the same `FeesCharges` route and differ only in the parameters, which say what tariff to fetch
 * and, if given, which section starts open. The import of the texts comes first and runs for its
 * effect: it defines the wording that `t` looks up here.
 */
import './texts';
import { View } from 'react-native';
import { SettingsCard } from '#/components/settingsList/SettingsCard';
import { SettingsPage } from '#/components/settingsList/SettingsPage';
import { SettingsRow } from '#/components/settingsList/SettingsRow';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ParamsOf } from '#/core/navigation/routes';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import { FeesChargesEntryIds, FeesChargesSectionIds } from './feesChargesIds';

export function FeesChargesHomeScreen() {
  const t = useTranslation();
  // Typed by the route's own parameters, so a row without an `entryId` doesn't compile. The
  // banking row leaves out `sectionId` and so opens on the tariff's first section.
  const open = (params: ParamsOf<'FeesCharges'>) => NavigationService.navigateWithParams(Routes.FeesCharges, params);

  return (
    <SettingsPage title={t('settings.feesCharges.title')}>
      <View>
        <NoItemsView
          imageType="exchangeRate"
          title={t('settings.feesCharges.heading')}
          description={t('settings.feesCharges.description')}
        />
      </View>
      <SettingsCard>
        <SettingsRow
          icon="bank"
          title={t('settings.feesCharges.general')}
          description={t('settings.feesCharges.general.description')}
          onPress={() => open({ entryId: FeesChargesEntryIds.General })}
        />
        <SettingsRow
          icon="investments"
          title={t('settings.feesCharges.invest')}
          description={t('settings.feesCharges.invest.description')}
          onPress={() =>
            open({
              entryId: FeesChargesEntryIds.KivInvest,
              sectionId: FeesChargesSectionIds.InvestmentHongKongMarketTrade,
            })
          }
        />
      </SettingsCard>
    </SettingsPage>
  );
}
