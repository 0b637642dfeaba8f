/*
 * Lays out the first page of a loan application: picture, title and description, then the caller's
 * children, the legal links, a closing line and the main button. It gets its texts and callbacks
 * through props and reads no flags or store itself, which leaves those choices to Intro.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { translateWithJsx } from '#/components/inlineText/translateWithJsx';
import { Text } from '#/designKit/text/Text';
import { TextLink } from '#/designKit/textLink/TextLink';
import type { ImageType } from '#/designKit/theme/ImageType';
import { Spacings } from '#/designKit/theme/Spacings';
import { LoanStepPage } from '#/domain/loans/application/LoanStepPage';
import { LoanPicture } from '../steps/LoanPicture';

export type IntroUiProps = {
  image: ImageType;
  introTitle: string;
  introDescription: string;
  bottomDescriptionFirstPart: string;
  buttonDescription: string;
  onPressNext: () => void;
  /** Takes the two links as `{kfsLink}` and `{tncLink}`. */
  kfsAndTncText: string;
  kfsLink: string;
  tncLink: string;
  /**
   * Left out, it counts as off.
   */
  isKFSLinkV2?: boolean;
  /** The one link that stands for the line with both while `isKFSLinkV2` is off. */
  kfsV1LinkText?: string;
  navigateToKeyFactStatements: () => void;
  navigateToTermsAndConditions: () => void;
  children?: ReactNode;
};

export function IntroUi(props: IntroUiProps) {
  // A function, since the same link appears under two texts: inside the sentence as kfsLink, or
  // alone as kfsV1LinkText. Both open the key facts.
  const keyFacts = (text: string) => (
    <TextLink type="Label2MediumBrand" text={text} onPress={props.navigateToKeyFactStatements} />
  );
  const terms = <TextLink type="Label2MediumBrand" text={props.tncLink} onPress={props.navigateToTermsAndConditions} />;
  // With isKFSLinkV2 on, the two link elements take the places of the placeholders in
  // kfsAndTncText. With it off, the key facts link stands alone, falling back to kfsLink when no
  // kfsV1LinkText is given, and the terms link is not shown.
  return (
    <LoanStepPage
      imageComponent={<LoanPicture image={props.image} />}
      title={props.introTitle}
      description={props.introDescription}
      primaryBtn={{ label: props.buttonDescription, onPress: props.onPressNext }}
    >
      <View style={styles.content}>
        {props.children}
        <Text type="Label2LightGrey700" textAlign="center">
          {props.isKFSLinkV2
            ? translateWithJsx(props.kfsAndTncText, { kfsLink: keyFacts(props.kfsLink), tncLink: terms })
            : keyFacts(props.kfsV1LinkText ?? props.kfsLink)}
        </Text>
        <Text type="Label2LightGrey700" textAlign="center">
          {props.bottomDescriptionFirstPart}
        </Text>
      </View>
    </LoanStepPage>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacings.SM, paddingHorizontal: Spacings.L, paddingBottom: Spacings.M },
});
