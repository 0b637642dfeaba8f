import './texts';
import { Image, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { type FeatureLine, FeatureLines } from '#/domain/credit/account/FeatureLines';
import { documentSubTypeToLabelV3, documentTypeToLabel } from '#/domain/credit/documents/documentLabels';
import { getDocumentTypeDetails } from '#/domain/credit/documents/getDocumentTypeDetails';
import type { RequiredDocument } from '#/domain/credit/documents/requiredDocuments';

type Props = { documents: readonly RequiredDocument[]; isVisible: boolean; onDismiss: () => void };

/** What to have at hand before the upload begins. */
export function AcceptedDocumentsDrawer({ documents, ...drawer }: Props) {
  const t = useTranslation();
  const { getResponsiveValue } = useDimensions();
  const size = { width: getResponsiveValue(215, 'width'), height: getResponsiveValue(200, 'width') };
  const lines = documents.map(
    ({ documentType, documentSubTypes }): FeatureLine => ({
      icon: getDocumentTypeDetails(documentType)?.[0]?.icon ?? 'file',
      title: t(documentTypeToLabel(documentType)),
      text: documentSubTypes.map((paper) => t(documentSubTypeToLabelV3(paper))).join('\n'),
    }),
  );

  return (
    <ScrollViewDrawer {...drawer} title={t('loanOnCard.documentUploadInfo.papers')}>
      <View style={styles.stage}>
        <Image aria-hidden source={getImage('creditApplyBankStatementS1')} resizeMode="contain" style={size} />
      </View>
      <FeatureLines lines={lines} />
      <Button mx="L" my="M" label={t('common.cta.gotIt')} onPress={drawer.onDismiss} />
    </ScrollViewDrawer>
  );
}

const styles = StyleSheet.create({
  stage: {
    alignItems: 'center',
    paddingTop: Spacings.L,
    borderTopLeftRadius: Theme.borderRadius.ml,
    borderTopRightRadius: Theme.borderRadius.ml,
    backgroundColor: Colors.Supporting.grey200,
  },
});
