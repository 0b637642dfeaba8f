import './texts';
import { Image, StyleSheet, View } from 'react-native';
import { useBriefWait } from '#/components/hooks/useBriefWait';
import { PressableCard } from '#/components/pressableCard/PressableCard';
import { DocumentSubType, DocumentType } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { type TranslationFunction, useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { KivIcon } from '#/designKit/icon/KivIcon';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { type FeatureLine, FeatureLines } from '#/domain/credit/account/FeatureLines';
import { documentSubTypeToLabelV3 } from '#/domain/credit/documents/documentLabels';
import { LendingStep } from '#/domain/credit/LendingPage';
import { usePersonalDetailsScreenQuery } from '#/domain/customer/profile/details.generated';
import { useDisplayOccupationDetails } from '#/domain/loans/application/useDisplayOccupationDetails';
import { documentSubTypeToSlides } from './documentSubTypeToSlides';
import { EditAddressBox, EditEmployerBox } from './editBoxes';
import type { Paper } from './Paper';

const THUMBNAIL_SIZE = 56;

const OTHERS = [
  ['pages', 'file'],
  ['clear', 'seePassword'],
  ['unlocked', 'lockOff'],
] as const;

const getOtherRequirementsList = (t: TranslationFunction) =>
  OTHERS.map(
    ([name, icon]): FeatureLine => ({
      icon,
      title: t(`lending.documentUpload.requirementDetail.others.${name}.title`),
      text: t(`lending.documentUpload.requirementDetail.others.${name}.description`),
    }),
  );

function OtherRequirement() {
  const t = useTranslation();
  return (
    <>
      <Text type="H4MediumBlack" role="heading" mx="L">
        {t('lending.documentUpload.requirementDetail.others.title')}
      </Text>
      <FeatureLines lines={getOtherRequirementsList(t)} />
    </>
  );
}

function generalRequirementsOf({ documentType, subType }: Paper) {
  if (subType === DocumentSubType.StudentId) return ['name', 'valid'] as const;
  const age = subType === DocumentSubType.TaxDemandNote ? 'taxYear' : 'date';
  if (documentType === DocumentType.IncomeProof) return ['name', age, 'income'] as const;
  return documentType === DocumentType.AddressProof ? (['name', age, 'address'] as const) : (['name', age] as const);
}

const editOccupation = () => NavigationService.navigateWithParams(Routes.EditOccupation);

type Props = Paper & { onShowSlides: () => void; onAdd: () => void };

export function DocumentRequirementDetail({ onShowSlides, onAdd, ...paper }: Props) {
  const t = useTranslation();
  const { occupation, isCompanyRequired, isLoading } = useDisplayOccupationDetails();
  const address = usePersonalDetailsScreenQuery({ skip: paper.documentType !== DocumentType.AddressProof });
  const isWaiting = useBriefWait(isLoading || address.loading);
  const [firstSlide] = documentSubTypeToSlides(paper, t);
  const example = t('lending.documentUpload.requirementDetail.example');

  return (
    <LendingStep
      subtitle={t(documentSubTypeToLabelV3(paper.subType))}
      description={t('lending.documentUpload.requirementDetail.description')}
      primaryBtn={{ label: t('lending.documentUpload.requirementDetail.add'), onPress: onAdd }}
    >
      <View style={styles.body}>
        <PressableCard disableShadow accessibilityLabel={example} onPress={onShowSlides}>
          <View style={[styles.row, styles.example]}>
            <Image aria-hidden source={getImage(firstSlide.image)} style={styles.thumbnail} />
            <View style={styles.grow}>
              <Text type="Label1BoldBlack">{example}</Text>
            </View>
            <KivIcon name="chevronForward" size={Spacings.M} color={Colors.Supporting.grey700} />
          </View>
        </PressableCard>
        <Text type="H4MediumBlack" role="heading" mt="S">
          {t('lending.documentUpload.requirementDetail.general.title')}
        </Text>
        {generalRequirementsOf(paper).map((name) => (
          <View key={name} style={styles.row}>
            <KivIcon name="tickCircle" size={Spacings.ML} color={Colors.Primary.brand} />
            <View style={styles.grow}>
              <Text type="Label1LightBlack">{t(`lending.documentUpload.requirementDetail.general.${name}`)}</Text>
            </View>
          </View>
        ))}
        <EditEmployerBox
          isVisible={paper.documentType === DocumentType.IncomeProof}
          showEmptyAlert={isCompanyRequired && !occupation?.companyOrEmployer}
          onEditPress={editOccupation}
        />
        <EditAddressBox isVisible={paper.documentType === DocumentType.AddressProof} />
      </View>
      {!isWaiting && <OtherRequirement />}
    </LendingStep>
  );
}

const styles = StyleSheet.create({
  body: { gap: Spacings.SM, padding: Spacings.L },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM },
  example: { padding: Spacings.SM },
  thumbnail: { width: THUMBNAIL_SIZE, height: THUMBNAIL_SIZE },
  grow: { flex: 1 },
});
