/*
 * The add-on step of the travel journey: heading, promotion banner, list of add-ons and a link
 * that opens the explanatory drawer. The screen itself reads only the quote, for the banner. List
 * and drawer get the selection from the add-on provider, so this screen has to be rendered inside
 * it.
 */
import { View } from 'react-native';
import { PageHeading } from '#/components/groundPage/PageHeading';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { useTravelQuote } from '../quote/useTravelQuote';
import { TravelStepPage } from '../steps/TravelStepPage';
import { AddOnDrawer } from './AddOnDrawer';
import { AddOnList } from './AddOnList';
import { AddOnPromotionBanner } from './AddOnPromotionBanner';
import './texts';

export function TravelInsuranceAddOnScreen() {
  const t = useTranslation();
  // Without a quote the saving falls back to 0, so the banner always gets a number.
  const { quote, isLoading } = useTravelQuote();
  const drawer = useIsVisible();

  return (
    <TravelStepPage step="TravelInsuranceAddOnScreen">
      <PageHeading title={t('insurance.travel.addOns.title')} description={t('insurance.travel.addOns.description')} />
      <AddOnPromotionBanner totalPromotionValue={quote?.totalPromotionValue ?? 0} loading={isLoading} />
      <AddOnList />
      <View>
        <Button type="tertiary" size="SM" label={t('insurance.travel.addOns.drawer.link')} onPress={drawer.show} />
        <AddOnDrawer isVisible={drawer.isVisible} onDismiss={drawer.hide} />
      </View>
    </TravelStepPage>
  );
}
