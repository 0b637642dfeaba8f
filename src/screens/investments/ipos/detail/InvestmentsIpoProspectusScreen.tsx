import './texts';
import { StyleSheet, View } from 'react-native';
import { VersionedDocumentSectionPdf } from '#/components/legalDocument/VersionedDocumentSectionPdf';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';

export function InvestmentsIpoProspectusScreen({ route }: ScreenProps<'InvestmentsIpoProspectus'>) {
  const t = useTranslation();
  return (
    <View style={styles.screen}>
      <TopNavBar leftComponent={BackButtonProps} centerComponent={t('investments.ipo.field.label.prospectus')} />
      <VersionedDocumentSectionPdf fileUrl={route.params.fileUrl} addCachedPdfOnLoadComplete={() => {}} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
