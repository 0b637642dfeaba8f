import '../texts';
import { StyleSheet, View } from 'react-native';
import { InsuranceContentfulSectionIds } from '#/components/legalDocument/sectionIds';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { TextLink } from '#/designKit/textLink/TextLink';
import { getSpacingStyle, type SpacingProps } from '#/designKit/theme/getSpacingStyle';
import { Spacings } from '#/designKit/theme/Spacings';
import { openInsuranceDocument } from './openInsuranceDocument';

type Props = SpacingProps & { contentKey?: TextKey; contentfulSectionId?: string; pressable?: boolean };

export function InsuranceDisclaimerLink({
  contentKey = 'insurance.common.disclaimer',
  contentfulSectionId = InsuranceContentfulSectionIds.disclaimerPeronalAccident,
  pressable = true,
  ...spacing
}: Props) {
  const t = useTranslation();
  return (
    <View style={getSpacingStyle(spacing)}>
      <TextLink
        type="Label2LightGrey700"
        text={t(contentKey)}
        withUnderline={pressable}
        isDisabled={!pressable}
        onPress={() => openInsuranceDocument(contentfulSectionId)}
        style={styles.link}
      />
    </View>
  );
}

const styles = StyleSheet.create({ link: { textAlign: 'center', paddingVertical: Spacings.SM } });
