import '../texts';
import { Image, StyleSheet, View } from 'react-native';
import { Checkbox } from '#/components/checkbox/Checkbox';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { isImageType } from '#/designKit/theme/ImageType';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { setMissingOutItemsChecked } from '#/domain/offboarding/offboardingSlice';
import { initOffboarding } from '../serverActions';
import { OffboardingStepContainer } from './OffboardingStepContainer';

const ITEMS = ['zephyr', 'cashback', 'newFunds'] as const;

export function OffboardingMissingOut() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { getResponsiveValue } = useDimensions();
  const { missingOutItemsChecked: ticks, isLoadingApi } = useTypedSelector((state) => state.offboarding);
  const size = { width: getResponsiveValue(80), height: getResponsiveValue(80) };

  const tick = (index: number, isTicked: boolean) =>
    dispatch(setMissingOutItemsChecked(ticks.map((held, position) => (position === index ? isTicked : held))));

  return (
    <SafeLinearGradient
      colors={[Colors.Primary.white, Colors.Supporting.selection, Colors.Supporting.selection]}
      style={styles.fill}
    >
      <OffboardingStepContainer
        subtitle={t('offboarding.missingOut.title')}
        description={t('offboarding.missingOut.description')}
        backgroundColor={Colors.Primary.transparent}
        footerFallbackBackgroundColor={colorOfOpacity(Colors.Primary.white, 0.75)}
        primaryBtn={{
          label: t('common.cta.continue'),
          isDisabled: !ticks.every(Boolean),
          isLoading: isLoadingApi,
          onPress: () => dispatch(initOffboarding()),
        }}
        tertiaryBtn={{ label: t('offboarding.keep'), isDisabled: isLoadingApi, onPress: NavigationService.goBack }}
      >
        {ITEMS.map((item, index) => {
          const image = t(`offboarding.missingOut.${item}.image`);
          return (
            <Checkbox
              key={item}
              checkOnRight
              checked={Boolean(ticks[index])}
              onChange={(isTicked) => tick(index, isTicked)}
              containerStyle={styles.card}
              contentComponent={
                <View style={styles.item}>
                  <Image aria-hidden source={getImage(isImageType(image) ? image : 'promotions')} style={size} />
                  <View style={styles.fill}>
                    <Text type="Label1MediumBlack">{t(`offboarding.missingOut.${item}`)}</Text>
                  </View>
                </View>
              }
            />
          );
        })}
      </OffboardingStepContainer>
    </SafeLinearGradient>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  card: {
    alignItems: 'center',
    paddingVertical: Spacings.SM,
    paddingHorizontal: Spacings.M,
    borderRadius: 24,
    backgroundColor: Colors.Primary.white,
  },
  item: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Spacings.SM },
});
