/*
 * Lays out a question with its title, picture, inputs and one main button. The button's label and
 * state come from the store and the step's busy state, so a step supplies just its validity and
 * what to do on submit.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Illustration } from '#/designKit/emptyState/Illustration';
import type { ImageType } from '#/designKit/theme/ImageType';
import { Spacings } from '#/designKit/theme/Spacings';
import { UserInputTemplate, type UserInputTemplateProps } from '#/designKit/userInputTemplate/UserInputTemplate';
import { useIsStepBusy } from '../../flow/useIsStepBusy';
import './texts';

type Props = Pick<UserInputTemplateProps, 'title' | 'description' | 'footerChildren'> & {
  picture?: ImageType;
  /**
   * Left out, it counts as true, for steps that can be submitted as they are.
   */
  isValid?: boolean;
  /** A rejection goes on to the app's error alert. */
  onSubmit: () => unknown;
  children: ReactNode;
};

/** The page of one question, in the flow and on its Update screen alike. */
export function QuestionStep({ picture, isValid = true, onSubmit, children, ...page }: Props) {
  const t = useTranslation();
  const isLoadingApi = useIsStepBusy();
  // True while an answer is edited from the review, where the button says Update instead of Next.
  const isInConfirmation = useTypedSelector((state) => state.onboarding.isInConfirmation);

  // The button is off while a step is busy, so a second press cannot send the answer twice. With
  // "handled", a tap on the button works while the keyboard is open, instead of merely closing it.
  return (
    <UserInputTemplate
      imageComponent={picture && <Illustration imageType={picture} imageSize="MODULE" style={styles.picture} />}
      {...page}
      keyboardAwareScrollViewEnabled
      keyboardShouldPersistTaps="handled"
      primaryBtn={{
        label: t(isInConfirmation ? 'common.cta.update' : 'common.cta.next'),
        onPress: onSubmit,
        isDisabled: !isValid || isLoadingApi,
        isLoading: isLoadingApi,
      }}
    >
      <View style={styles.body}>{children}</View>
    </UserInputTemplate>
  );
}

const styles = StyleSheet.create({
  picture: { marginTop: Spacings.S },
  body: { gap: Spacings.M, marginHorizontal: Spacings.L, paddingVertical: Spacings.S },
});
