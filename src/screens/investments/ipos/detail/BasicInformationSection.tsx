import './texts';
import { View } from 'react-native';
import { KeyValueItems } from '#/components/keyValueMenu/KeyValueItems';
import { findOwnContent } from '#/core/content/findOwnContent';
import { useLaunchUrl } from '#/core/device/useLaunchUrl';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { ExternalLinkPopup } from '#/designKit/popupAlert/ExternalLinkPopup';
import { TextLink } from '#/designKit/textLink/TextLink';
import type { IpoItem } from '../ipoStatuses';
import { SectionHeader } from './SectionHeader';
import { useBasicInformationCalculations } from './useBasicInformationCalculations';
import { useProspectusUrl } from './useProspectusUrl';

export function BasicInformationSection({ ipo }: { ipo: IpoItem['ipo'] }) {
  const t = useTranslation();
  const launcher = useLaunchUrl();
  const { prospectusUrl, isProspectusUrlValid } = useProspectusUrl(ipo);
  const { minQuantityValue, minAmountValue, sharesOfferedFormatted } = useBasicInformationCalculations(ipo);

  function read(address: string) {
    const fileUrl = findOwnContent(address);
    if (fileUrl) NavigationService.navigateWithParams(Routes.InvestmentsIpoProspectus, { fileUrl });
    else launcher.checkIfExternalUrl(address);
  }

  const prospectus =
    prospectusUrl && isProspectusUrlValid ? (
      <TextLink
        type="Label1MediumBrand"
        text={t('investments.ipo.detail.readProspectus')}
        onPress={() => read(prospectusUrl)}
      />
    ) : (
      t('investments.ipo.detail.noProspectus')
    );

  return (
    <View>
      <SectionHeader title={t('investments.ipo.detail.basicInformation')} />
      <KeyValueItems
        keyValues={[
          { keyTitle: t('investments.ipo.field.label.minimumQuantity'), value: minQuantityValue },
          { keyTitle: t('investments.ipo.field.label.minimumAmount'), value: minAmountValue },
          { keyTitle: t('investments.ipo.field.label.sharesOffered'), value: sharesOfferedFormatted },
          { keyTitle: t('investments.ipo.field.label.prospectus'), value: prospectus },
        ]}
      />
      <ExternalLinkPopup launcher={launcher} />
    </View>
  );
}
