import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { KRVModal } from '#/designKit/modal/KRVModal';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import type { SurfaceTheme } from '#/designKit/theme/types';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import '../texts';

export type PreviewModalProps = {
  isVisible: boolean;
  onClose: () => void;
  title: string;
  /** Shows the button at the bottom. */
  onSend?: () => void;
  contentStyle?: StyleProp<ViewStyle>;
};

type Props = PreviewModalProps & { theme: SurfaceTheme; hasBottomShadow?: boolean; children: ReactNode };

export function PreviewModal(props: Props) {
  const { isVisible, onClose, title, onSend, contentStyle, theme, hasBottomShadow, children } = props;
  const t = useTranslation();
  const isDark = theme === 'dark';
  const backgroundColor = isDark ? Colors.Primary.black : Colors.Primary.white;

  return (
    <KRVModal
      isVisible={isVisible}
      onBackButtonPress={onClose}
      aria-label={title || t('contactService.chat.file.picture')}
    >
      {(progress) => (
        <Animated.View style={[styles.fill, { backgroundColor, opacity: progress }]}>
          <TopNavBar
            theme={isDark ? 'light' : 'dark'}
            headerBackgroundColor={backgroundColor}
            withManagedStatusBar
            leftComponent={{ icon: 'close', onPress: onClose }}
            centerComponent={
              <Text type={isDark ? 'H4MediumWhite' : 'H4MediumBlack'} numberOfLines={1}>
                {title}
              </Text>
            }
          />
          <View style={[styles.fill, contentStyle]}>{children}</View>
          {onSend && (
            <View style={[styles.footer, hasBottomShadow && styles.shadow]}>
              <Button label={t('contactService.chat.send')} theme={theme} isDisabled={!isVisible} onPress={onSend} />
            </View>
          )}
        </Animated.View>
      )}
    </KRVModal>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  footer: { paddingTop: Spacings.M, paddingHorizontal: Spacings.L, paddingBottom: Theme.bottomSpace },
  shadow: { boxShadow: `0 -2px 12px ${Colors.Supporting.grey400}` },
});
