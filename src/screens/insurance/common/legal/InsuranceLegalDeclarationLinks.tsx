import '../texts';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '#/components/checkbox/Checkbox';
import { translateWithJsx } from '#/components/inlineText/translateWithJsx';
import { InsuranceContentfulSectionIds } from '#/components/legalDocument/sectionIds';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { TextLink } from '#/designKit/textLink/TextLink';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { openInsuranceDocument } from './openInsuranceDocument';

type Props = {
  isAccepted: boolean;
  onChange: (isAccepted: boolean) => void;
  /** Sections of the insurance document; those of accident cover when left out. */
  declarationsId?: string;
  wordingId?: string;
  onViewDeclarations?: () => void;
};

export function InsuranceLegalDeclarationLinks({
  isAccepted,
  onChange,
  declarationsId = InsuranceContentfulSectionIds.accidentDeclarations,
  wordingId = InsuranceContentfulSectionIds.accidentWording,
  onViewDeclarations,
}: Props) {
  const t = useTranslation();

  function openDeclarations() {
    onViewDeclarations?.();
    openInsuranceDocument(declarationsId);
  }

  return (
    <View style={styles.block}>
      <Text type="Label1LightGrey700">
        {translateWithJsx(t('insurance.legal.read'), {
          declarations: <TextLink text={t('insurance.legal.declarations')} onPress={openDeclarations} />,
          wording: <TextLink text={t('insurance.legal.wording')} onPress={() => openInsuranceDocument(wordingId)} />,
        })}
      </Text>
      <Checkbox
        checked={isAccepted}
        onChange={onChange}
        text={t('insurance.legal.accept')}
        containerStyle={styles.box}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginHorizontal: Spacings.L, marginTop: Spacings.M },
  box: { alignItems: 'flex-start', marginTop: Theme.spacing.m },
});
