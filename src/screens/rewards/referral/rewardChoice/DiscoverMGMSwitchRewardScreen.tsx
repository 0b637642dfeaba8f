import '#/components/moreMenu/texts';
import { StyleSheet, View } from 'react-native';
import { DiscoverDetailTopBar } from '#/components/campaignPage/DiscoverDetailTopBar';
import { MoreMenuModal } from '#/components/moreMenu/MoreMenuModal';
import { useMoreMenuModal } from '#/components/moreMenu/useMoreMenuModal';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTranslation } from '#/core/texts/useTranslation';
import { useTopBarEnd } from '#/designKit/campaignTemplate/OverflowScrollTopBar';
import { Colors } from '#/designKit/colors/Colors';
import { useStandardMenuItems } from '#/domain/service/useStandardMenuItems';
import { MGMRewardUserSelection } from './MGMRewardUserSelection';
import './texts';

export function DiscoverMGMSwitchRewardScreen() {
  const t = useTranslation();
  const { moreMenuIsVisible, openMoreMenu, closeMoreMenu } = useMoreMenuModal();
  const [, changeLanguage] = useStandardMenuItems();
  const paddingTop = useTopBarEnd();
  return (
    <View style={[styles.screen, { paddingTop }]}>
      <DiscoverDetailTopBar
        backIcon="chevronBack"
        darkIcon
        onPressBack={NavigationService.goBack}
        openMoreMenu={openMoreMenu}
      />
      <MGMRewardUserSelection />
      <MoreMenuModal
        title={t('common.moreMenu.changeLanguage.title')}
        isVisible={moreMenuIsVisible}
        onClose={closeMoreMenu}
        menuItems={[changeLanguage]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.Primary.white } });
