import '../common/errors/texts';
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { ImageType } from '#/designKit/theme/ImageType';
import { Spacings } from '#/designKit/theme/Spacings';
import { CtaFooter } from '#/designKit/userInputTemplate/CtaFooter';

export function EarlyRepaymentError() {
  const t = useTranslation();
  return (
    <View style={styles.screen}>
      <View style={styles.column}>
        <ErrorBlock
          imageSize="FULL_PAGE"
          customImage={ImageType.error}
          titleWhenOnline={t('common.errors.fullscreenError.serverError.title')}
          descriptionWhenOnline={t('loanOnCard.loanOnCardError.subtitle')}
        />
      </View>
      <CtaFooter isBlurred={false} primaryBtn={{ label: t('common.cta.gotIt'), onPress: NavigationService.goBack }} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.Supporting.background },
  column: { paddingTop: 72, paddingHorizontal: Spacings.L },
});
