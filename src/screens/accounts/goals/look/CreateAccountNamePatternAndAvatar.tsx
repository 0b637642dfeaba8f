/*
 * Lays out a page for choosing a goal's name or look: a preview with the name, pattern and photo,
 * the caller's input as `children` beneath, and a next button. It holds no state, so the preview
 * follows whatever the caller passes in.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { EntityListingPreview } from '#/components/pressableCard/EntityListingPreview';
import { useTranslation } from '#/core/texts/useTranslation';
import { Spacings } from '#/designKit/theme/Spacings';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import type { PickedImage } from '#/domain/accounts/avatar/avatarStore';
import { BackgroundPattern } from '#/domain/accounts/avatar/BackgroundPattern';
import { convertStringToBackgroundPatternType } from '#/domain/accounts/avatar/patterns';

type Props = {
  title: string;
  name: string | undefined;
  /**
   * A plain string, turned into a pattern type when drawn; without it the preview gets no pattern.
   */
  pattern: string | undefined;
  avatar?: PickedImage;
  onNextPress: () => void;
  isNextDisabled: boolean;
  children: ReactNode;
};

export function CreateAccountNamePatternAndAvatar({
  title,
  name = '',
  pattern,
  avatar,
  onNextPress,
  isNextDisabled,
  children,
}: Props) {
  const t = useTranslation();
  // The preview is hidden from screen readers, and `handled` lets a button take the first tap
  // while the keyboard is open.
  return (
    <UserInputTemplate
      title={title}
      keyboardShouldPersistTaps="handled"
      primaryBtn={{ label: t('common.cta.next'), onPress: onNextPress, isDisabled: isNextDisabled }}
    >
      <View aria-hidden style={styles.preview}>
        <EntityListingPreview
          name={name}
          pattern={pattern && <BackgroundPattern type={convertStringToBackgroundPatternType(pattern)} />}
          avatar={avatar && <Image source={{ uri: avatar.uri }} style={StyleSheet.absoluteFill} />}
        />
      </View>
      {children}
    </UserInputTemplate>
  );
}

const styles = StyleSheet.create({
  preview: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', marginBottom: Spacings.XXL },
});
