/*
 * Compares one month's earnings with the doubled amount and with a year of the difference, for
 * either cashback or miles. The reward type picks one of the two amounts, and that amount alone
 * decides between the figures and the error block once loading is over. The sums come from
 * kivPlusEarnings and pass through one local formatter before they are drawn. The info button in
 * the header opens a drawer through the visibility state held here.
 */
import '../texts';
import { Image, StyleSheet, View } from 'react-native';
import { addCommas } from '#/components/numbers/decimalText';
import { formatNumberToTwoDecimals } from '#/components/numbers/rounding';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { ColorsHex } from '#/designKit/colors/ColorsHex';
import { Gradients } from '#/designKit/colors/Gradients';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { Icon } from '#/designKit/icon/Icon';
import { IconButton } from '#/designKit/iconButton/IconButton';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { GroundContext } from '#/designKit/styleThemes/ground';
import { GradientText } from '#/designKit/text/GradientText';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { CVP3RewardType } from '#/domain/rewards/programme/rewardRates';
import { ZephyrText } from '#/domain/rewards/zephyr/ZephyrText';
import { KivPlusModule } from './KivPlusModule';
import { toAnnualKivPlusEarnings, toKivPlusEarnings } from './kivPlusEarnings';
import { RewardLoading } from './RewardLoading';

export type RewardBenefitModuleProps = {
  title: string;
  isLoading: boolean;
  hasError: boolean;
  /**
   * The result is ignored, so a function that returns a promise fits as well as one that returns
   * nothing.
   */
  refetch: () => unknown;
  /**
   * Counts only when the reward type is Cashback. Left out, it becomes 0, which leads to the error
   * block and not to a row of zeros.
   */
  cashBackEarned?: number;
  zephyrEarned?: number;
  /**
   * Left out, the module takes the customer for a cashback earner and ignores the miles.
   */
  rewardType?: CVP3RewardType;
};

/**
 * Stands behind the two cashback figures of the comparison. Miles have no currency code, since
 * ZephyrText draws an icon with the number.
 */
const DENOMINATION = 'HKD';
/**
 * Adds the thousands separators but no closing zeros: 1234.1 becomes 1,234.1 and not 1,234.10.
 * Rounding has to be done before the number gets here.
 */
const write = (amount: number) => addCommas(String(amount));

/** The customer's last month beside what the plan would have made of it. */
export function RewardBenefitModule({
  title,
  isLoading,
  hasError,
  refetch,
  cashBackEarned = 0,
  zephyrEarned = 0,
  rewardType = CVP3RewardType.Cashback,
}: RewardBenefitModuleProps) {
  // Both hooks run before the early returns below. React needs the same hooks in the same order
  // when the module goes from loading to loaded.
  const t = useTranslation();
  const info = useIsVisible();
  // Whatever is not Cashback is drawn as miles, so a further reward type would get the miles
  // picture, icon and colours until it has a branch of its own.
  const isCashback = rewardType === CVP3RewardType.Cashback;
  // The other amount is dropped here. With Zephyr, cashback of 12 and no miles, this is 0 and the
  // cashback is not shown in its place.
  const earned = isCashback ? cashBackEarned : zephyrEarned;

  // Comes before the error check, so a retry that reports loading shows the bars even if the old
  // error is still set. It also keeps the default amount of 0 from being taken for an answer.
  if (isLoading) {
    return (
      <KivPlusModule>
        <RewardLoading />
      </KivPlusModule>
    );
  }
  // An amount of 0 ends here too, without any error, because a comparison of 0 with 0 says
  // nothing. The retry button calls the refetch that was passed in.
  if (hasError || !earned) {
    return (
      <KivPlusModule>
        <ErrorBlock
          imageSize="MODULE"
          backgroundColor={Colors.Primary.transparent}
          titleFont="H3MediumWhite"
          descriptionFont="H4LightWhite"
          buttonTheme="dark"
          onRetryPress={refetch}
        />
      </KivPlusModule>
    );
  }

  // Earnings of 1,234.1 show as 1,234.1 now, 2,468.2 with the plan, and 14,809.2 in the boost
  // line, which is twelve times the monthly gain and not twelve times the doubled sum. The 2X in
  // the badge is fixed text, so it has to change together with the factor in kivPlusEarnings.
  return (
    <KivPlusModule>
      <View style={styles.header}>
        <View style={styles.title}>
          <Text type="H4MediumWhite" role="heading">
            {title}
          </Text>
        </View>
        <IconButton icon="moreInfo" color={Colors.Primary.white} onPress={info.show} />
      </View>
      <View style={styles.comparison}>
        <Image
          aria-hidden
          source={getImage(isCashback ? 'programmeCashback' : 'programmeMiles')}
          resizeMode="contain"
          style={styles.picture}
        />
        <View style={styles.column}>
          <Text type="Label2LightWhite">{t('accounts.kivplus.benefit.rewardCompare.current')}</Text>
          {isCashback ? (
            <Text type="Label1LightWhite" hasTabularFigures>
              {`${write(formatNumberToTwoDecimals(earned))} ${DENOMINATION}`}
            </Text>
          ) : (
            <ZephyrText
              postIconText={write(formatNumberToTwoDecimals(earned))}
              iconSize={18}
              iconColor={Colors.Primary.white}
              fontType="Label1LightWhite"
            />
          )}
        </View>
        <View style={styles.arrow}>
          <View style={[styles.badge, !isCashback && styles.miles]}>
            <GroundContext value="light">
              <Text type={isCashback ? 'Label1BoldBlack' : 'Label1BoldWhite'}>2X</Text>
            </GroundContext>
          </View>
          <Icon name="chevronForward" size={20} color={isCashback ? Colors.KivPlus.kivPlus : ColorsHex.BLUE_ON_DARK} />
        </View>
        <View style={styles.column}>
          <GradientText colors={Gradients.KivPlus.Stroke} type="Label2BoldBlack">
            {t('accounts.kivplus.benefit.rewardCompare.kivplus')}
          </GradientText>
          {isCashback ? (
            <Text type="Label1BoldCashBack" hasTabularFigures>
              {write(toKivPlusEarnings(earned))}
              <Text type="Label1LightWhite">{` ${DENOMINATION}`}</Text>
            </Text>
          ) : (
            <ZephyrText
              postIconText={write(toKivPlusEarnings(earned))}
              iconSize={18}
              iconColor={Colors.Primary.white}
              fontType="Label1BoldCashBack"
            />
          )}
        </View>
      </View>
      <View style={styles.boost}>
        <Text type="Label2LightWhite">{t('accounts.kivplus.benefit.rewardCompare.boostDesc')}</Text>
        {isCashback ? (
          <Text type="Label1BoldWhite" hasTabularFigures>
            {` ${write(toAnnualKivPlusEarnings(earned))} HKD`}
          </Text>
        ) : (
          <ZephyrText
            postIconText={write(toAnnualKivPlusEarnings(earned))}
            iconSize={18}
            iconColor={Colors.Primary.white}
            fontType="Label1BoldWhite"
          />
        )}
      </View>
      <ScrollViewDrawer
        title={t('accounts.kivplus.benefit.rewardCompare.info.drawerTitle')}
        isVisible={info.isVisible}
        onDismiss={info.hide}
        scrollViewProps={{ tabIndex: 0 }}
      >
        <View style={styles.info}>
          <Text type="H4BoldBlack">{t('accounts.kivplus.benefit.rewardCompare.info.title')}</Text>
          <Text type="Label1LightGrey700">{t('accounts.kivplus.benefit.rewardCompare.info.content')}</Text>
        </View>
      </ScrollViewDrawer>
    </KivPlusModule>
  );
}

/**
 * The title takes the free width and so pushes the info button to the far edge. The comparison and
 * boost rows wrap, which gives long amounts a new line on narrow screens. The miles style sets
 * only a background and must come after badge in the style array to replace its colour.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  title: { flex: 1 },
  comparison: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Spacings.SM },
  picture: { width: Spacings.XXL, height: Spacings.XXL },
  column: { flexShrink: 1, gap: Spacings.XS },
  arrow: { alignItems: 'center' },
  badge: { paddingHorizontal: Spacings.S, borderRadius: 12, backgroundColor: Colors.KivPlus.kivPlus },
  miles: { backgroundColor: ColorsHex.ZEPHYR },
  boost: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Spacings.XS },
  info: { gap: Spacings.S, paddingHorizontal: Spacings.L },
});
