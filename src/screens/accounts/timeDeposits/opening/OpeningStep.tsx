/*
 * Lays out a step of the opening flow: a top bar with title and progress, a scrolling body and a
 * footer holding the note and the main button. It has no state of its own and reads the loading
 * flag of the button to decide whether the bar offers a way out.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLeaveFlow } from '#/core/navigation/useLeaveFlow';
import type { ButtonRecord } from '#/designKit/button/types';
import { Colors } from '#/designKit/colors/Colors';
import { BackButtonProps, CloseButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';

type Props = {
  title: string;
  progress: number;
  /**
   * Left out, it means no back button; the close button does not depend on it.
   */
  canGoBack?: boolean;
  primaryBtn: ButtonRecord;
  footerNote?: ReactNode;
  children: ReactNode;
};

/** The frame of the flow's two steps. While its button is busy, there is no way out of it. */
export function OpeningStep({ title, progress, canGoBack, primaryBtn, footerNote, children }: Props) {
  const leaveFlow = useLeaveFlow();
  // Both bar buttons go away while the main button is loading, so the customer cannot leave
  // through them in the middle of a request. A button without a loading flag counts as idle.
  const canLeave = !primaryBtn.isLoading;

  // Taps are handled while the keyboard is up, so a control in the body reacts to the first tap
  // instead of only closing the keyboard.
  return (
    <View style={styles.page}>
      <TopNavBar
        isTransparent
        leftComponent={canLeave && canGoBack ? BackButtonProps : undefined}
        centerComponent={title}
        rightComponent={canLeave ? { ...CloseButtonProps, onPress: leaveFlow } : undefined}
        progress={progress}
      />
      <UserInputTemplate
        keyboardAwareScrollViewEnabled
        keyboardShouldPersistTaps="handled"
        keyboardAvoidingViewStyle={styles.page}
        isFooterBlurred={false}
        footerFallbackBackgroundColor={Colors.Supporting.background}
        footerStyle={styles.footer}
        footerChildren={footerNote}
        primaryBtn={primaryBtn}
      >
        {children}
      </UserInputTemplate>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.Supporting.background },
  footer: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Colors.Supporting.grey200 },
});
