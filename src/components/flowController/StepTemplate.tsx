/*
 * Sets up `UserInputTemplate` for a step: the children go into a padded column with even gaps, and
 * the footer gets a hairline on top and the same background as the page.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Spacings } from '#/designKit/theme/Spacings';
import { UserInputTemplate, type UserInputTemplateProps } from '#/designKit/userInputTemplate/UserInputTemplate';

/** A column of cards on the flow's ground, above buttons that stay in view. */
export function StepTemplate({ children, ...template }: UserInputTemplateProps) {
  // The caller's props come after these defaults and win over them. A `footerStyle` from outside
  // therefore replaces the hairline style whole instead of adding to it.
  return (
    <UserInputTemplate
      keyboardAwareScrollViewEnabled
      disableEnteringAnimation
      keyboardShouldPersistTaps="handled"
      keyboardAvoidingViewStyle={styles.page}
      isFooterBlurred={false}
      footerFallbackBackgroundColor={Colors.Supporting.background}
      footerStyle={styles.footer}
      {...template}
    >
      <View style={styles.column}>{children}</View>
    </UserInputTemplate>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.Supporting.background },
  column: { gap: Spacings.M, paddingHorizontal: Spacings.L, paddingTop: Spacings.S, paddingBottom: Spacings.M },
  footer: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Colors.Supporting.grey200 },
});
