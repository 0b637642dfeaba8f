import { View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { Markdown } from '#/designKit/markdown/Markdown';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Spacings } from '#/designKit/theme/Spacings';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { KivBonusTnC } from '../missions/KivBonusTnC';
import { usePayrollPromoPost } from './payrollPromo';
import './texts';
import { StyleSheet } from 'react-native';

export function PayrollCvpPromoScreen() {
  const t = useTranslation();
  const { featuredPost, isLoading, refetch } = usePayrollPromoPost();
  if (!featuredPost)
    return isLoading ? <FullscreenLoadingWheel withNavbar /> : <FullscreenError withNavbar refetch={refetch} />;

  return (
    <View style={styles.screen}>
      <TopNavBar leftComponent={BackButtonProps} centerComponent={t('accounts.payroll.title')} />
      <UserInputTemplate
        imageComponent={<Illustration imageType="promotions" imageSize="MODULE" />}
        title={featuredPost.title ?? ''}
        primaryBtn={{
          label: featuredPost.ctaText || t('accounts.payroll.title'),
          onPress: () => NavigationService.navigateWithParams(Routes.PayrollDetailScreen),
        }}
      >
        <View style={styles.body}>
          <Markdown>{featuredPost.body}</Markdown>
          <KivBonusTnC />
        </View>
      </UserInputTemplate>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.Primary.white },
  body: { gap: Spacings.M, paddingHorizontal: Spacings.L },
});
