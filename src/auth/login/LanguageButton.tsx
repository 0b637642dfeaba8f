import './texts';
import { StyleSheet } from 'react-native';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import type { SurfaceTheme } from '#/designKit/theme/types';
import { changeLocale } from '#/domain/customer/setLocale';

/** Names the other language, in that language. */
export function LanguageButton({ theme = 'dark' }: { theme?: SurfaceTheme }) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const color = theme === 'dark' ? Colors.Primary.white : Colors.Primary.black;

  return (
    <PressableOpacity
      onPress={() => dispatch(changeLocale())}
      viewStyle={[styles.pill, { backgroundColor: colorOfOpacity(color, 0.12) }]}
    >
      <Icon name="language" size={16} color={color} />
      <Text type={theme === 'dark' ? 'Label1MediumWhite' : 'Label1MediumBlack'}>{t('login.cta.otherLanguage')}</Text>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.XS,
    paddingVertical: Spacings.S,
    paddingHorizontal: Spacings.SM,
    borderRadius: Theme.borderRadius.xl,
  },
});
