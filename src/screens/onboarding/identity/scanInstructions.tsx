/*
 * Lists what the person has to do in a scan, one row for each instruction. The three exported
 * variants differ only in their text keys and hand them to one shared list, which pairs each text
 * with an icon by its position.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { InstructionRow } from '#/components/steps/InstructionRow';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { Gradients } from '#/designKit/colors/Gradients';
import { Spacings } from '#/designKit/theme/Spacings';
import type { FontType } from '#/designKit/typography/FontType';

type Props = { fontType: FontType };

const { BrandDebit, S2BluePurple, S3PinkOrange } = Gradients.Main;

/**
 * Matched to labels by index, so the order here must follow the order of the instructions. The
 * mainland card's four rows use all the marks, with the face icon on the third and fourth.
 */
const MARKS = [
  { iconName: 'insight', gradient: BrandDebit },
  { iconName: 'cardDetailView', gradient: S2BluePurple },
  { iconName: 'faceID', gradient: S3PinkOrange },
  { iconName: 'faceID', gradient: S3PinkOrange },
] as const;

/**
 * A label beyond the last mark falls back to the first one: a fifth row, at index 4, would get
 * 'insight'. The label is also the React key, so a list must not repeat one.
 */
function Instructions({ fontType, labels }: Props & { labels: readonly TextKey[] }) {
  const t = useTranslation();

  return (
    <View style={styles.list}>
      {labels.map((label, index) => (
        <InstructionRow
          key={label}
          {...(MARKS[index] ?? MARKS[0])}
          label={t(label)}
          fontType={fontType}
          isVerticallyAlignCenter
        />
      ))}
    </View>
  );
}

export const HkIdSelfieInstruction = (props: Props) => (
  <Instructions
    {...props}
    labels={[
      'onboarding.hkidScan.firstInstruction',
      'onboarding.hkidScan.secondInstruction',
      'onboarding.hkidScan.thirdInstruction',
    ]}
  />
);

export const CnidSelfieInstruction = (props: Props) => (
  <Instructions
    {...props}
    labels={[
      'onboarding.cnidScan.firstInstruction',
      'onboarding.cnidScan.secondInstruction',
      'onboarding.cnidScan.thirdInstruction',
      'onboarding.cnidScan.fourthInstruction',
    ]}
  />
);

/**
 * With two labels, only the first two marks are used and no face icon appears.
 */
export const EepScanInstruction = (props: Props) => (
  <Instructions {...props} labels={['onboarding.eepScan.firstInstruction', 'onboarding.eepScan.secondInstruction']} />
);

const styles = StyleSheet.create({ list: { marginHorizontal: Spacings.XXL, marginTop: Spacings.S } });
