import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { MoreMenuModal } from '#/components/moreMenu/MoreMenuModal';
import { useMoreMenuModal } from '#/components/moreMenu/useMoreMenuModal';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { CloseButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { changeLocale } from '#/domain/customer/setLocale';
import '#/components/moreMenu/texts';

export function useKivBonusMoreMenu() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  return [{ name: t('common.moreMenu.cta.changeLanguage'), onPress: () => void dispatch(changeLocale()) }];
}

/** The frame of the new customers' bonus pages. */
export function KivBonusTemplate({
  title,
  subtitle,
  children,
}: {
  title: string;
  subtitle: string;
  children: ReactNode;
}) {
  const menuItems = useKivBonusMoreMenu();
  const { moreMenuIsVisible, openMoreMenu, closeMoreMenu } = useMoreMenuModal();
  return (
    <View style={styles.page}>
      <TopNavBar leftComponent={CloseButtonProps} rightComponent={{ icon: 'moreHz', onPress: openMoreMenu }} />
      <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
        <Text type="H1BoldBlack" role="heading" mb="S">
          {title}
        </Text>
        <Text type="BodyLightGrey700" mb="L">
          {subtitle}
        </Text>
        {children}
      </ScrollView>
      <MoreMenuModal isVisible={moreMenuIsVisible} onClose={closeMoreMenu} menuItems={menuItems} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.Primary.white },
  content: { paddingHorizontal: Spacings.L, paddingBottom: 60 },
});
