import './texts';
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import type { ButtonRecord } from '#/designKit/button/types';
import { Colors } from '#/designKit/colors/Colors';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { CloseButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';

/** The rewards hub takes this page's place, so that nobody comes back to it. */
const openRewardsHub = () => NavigationService.replace(Routes.RewardsHubHome, { source: 'Post not found redirect' });

type Props = { title?: string; description?: string; button?: ButtonRecord };

export function ContentNotFound({ title, description, button }: Props) {
  const t = useTranslation();
  const { label, onPress } = button ?? { label: t('discover.featured.notFound.cta'), onPress: openRewardsHub };
  return (
    <View style={styles.page}>
      <TopNavBar leftComponent={CloseButtonProps} />
      <View style={styles.message}>
        <Illustration imageType="sorry" style={styles.picture} />
        <Text type="H3BoldBlack" role="heading" textAlign="center">
          {title ?? t('discover.featured.notFound.title')}
        </Text>
        <Text type="BodyLightGrey700" textAlign="center">
          {description ?? t('discover.featured.notFound.description')}
        </Text>
      </View>
      <Button mx="L" label={label} onPress={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    justifyContent: 'space-between',
    paddingBottom: Theme.bottomSpace + Spacings.M,
    backgroundColor: Colors.Primary.white,
  },
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Spacings.S, paddingHorizontal: Spacings.L },
  picture: { flexShrink: 1, width: 190, height: 190 },
});
