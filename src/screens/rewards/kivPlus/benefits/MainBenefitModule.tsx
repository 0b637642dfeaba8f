/*
 * Shows what a card earns under the plan and, if a flag allows, a banner for the metal card.
 * Membership comes from useKivPlusInfo and the chosen programme from useCvpProgramData; together
 * they decide which reward is highlighted and what can be pressed. The small components above the
 * module only draw, and get their texts and handlers from it.
 */
import '../texts';
import { Image, StyleSheet, View } from 'react-native';
import { isNonEmptyString } from '#/components/strings/isNonEmptyString';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { CvpProgramType } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { Gradients } from '#/designKit/colors/Gradients';
import { GradientView } from '#/designKit/gradientView/GradientView';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { GradientText } from '#/designKit/text/GradientText';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useKivPlusInfo } from '#/domain/rewards/kivPlus/useKivPlusInfo';
import { navigateToCVP3Selection } from '#/domain/rewards/programme/navigation';
import { useCvpProgramData } from '#/domain/rewards/programme/useCvpProgramData';
import { KivPlusModule } from './KivPlusModule';
import { type RewardName, RewardSection } from './RewardSection';

/**
 * Translates the backend's programme into the name that RewardSection uses. As a Record over the
 * enum, it stops compiling when a programme is added without a name.
 */
const NAMES: Record<CvpProgramType, RewardName> = {
  [CvpProgramType.Cashback]: 'Cashback',
  [CvpProgramType.Zephyr]: 'Zephyr',
};

/**
 * An empty label draws nothing, so the text alone can switch the tag off.
 */
function Tag({ label }: { label: string }) {
  return isNonEmptyString(label) ? (
    <GradientView colors={Gradients.KivPlus.Tag} style={styles.tag}>
      <Text type="H4MediumWhite">{label}</Text>
    </GradientView>
  ) : null;
}

function Button({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <PressableOpacity inValue={0.3} onPress={onPress} rootStyle={styles.button}>
      <Text type="Label2BoldWhite">{label}</Text>
    </PressableOpacity>
  );
}

/**
 * Without onPress the banner is disabled but keeps its look, which lets it inform customers who
 * cannot order yet.
 */
function CardBanner({ title, description, onPress }: { title: string; description: string; onPress?: () => void }) {
  const sizes = useSizes();
  return (
    <PressableOpacity disabled={!onPress} onPress={onPress}>
      <GradientView
        colors={Gradients.KivPlus.Fill}
        start={{ x: 1, y: 1 }}
        end={{ x: 0, y: -1.5 }}
        style={styles.banner}
      >
        <View style={styles.bannerTexts}>
          <GradientText colors={Gradients.KivPlus.Stroke} type="H4BoldBlack">
            {title}
          </GradientText>
          <Text type="Label2LightWhite" mt="XS">
            {description}
          </Text>
        </View>
        <View style={sizes.frame}>
          <Image aria-hidden source={getImage('kivCardMetalV3')} resizeMode="contain" style={sizes.card as object} />
        </View>
      </GradientView>
    </PressableOpacity>
  );
}

/** What a card earns with the plan, and the metal card. */
export function MainBenefitModule() {
  const t = useTranslation();
  const { hasKivPlus, isEligibleMetalCardDate } = useKivPlusInfo();
  const { data, loading, error, refetch } = useCvpProgramData();
  // Undefined until the query has data, or if the customer has no programme; the button for
  // changing the reward is then left out.
  const programme = data?.customerCvpProgramType;
  // Needs both the plan and a programme. A customer with Cashback but no plan gets undefined, so
  // both rewards are highlighted, as is the divider, and neither is marked as selected.
  const selected = hasKivPlus && programme ? NAMES[programme] : undefined;
  // Gives the banner three states. With the plan and an eligible date it has the normal
  // description and opens card replacement. With the plan but no eligible date it has the 'later'
  // description and no press. Without the plan it has the normal description and no press.
  const canOrderCard = hasKivPlus && isEligibleMetalCardDate;
  // Without the choice of a card, a replacement is one like the last.
  const isMetalOffered = useIsCustomerFeatureFlagEnabled('kiv_plus_card_replacement');
  // Both programmes must have the same set of text keys, because one template builds them.
  // Zephyr's miles text is the exception and is added where the strings are put together.
  const textsOf = (name: 'cashback' | 'zephyr') =>
    ({
      title: t(`accounts.kivPlus.benefit.rewards.${name}.title`),
      topValue: t(`accounts.kivPlus.benefit.rewards.${name}.topValue`),
      topDescription: t(`accounts.kivPlus.benefit.rewards.${name}.topDescription`),
      bottomValue: t(`accounts.kivPlus.benefit.rewards.${name}.bottomValue`),
      bottomDescription: t(`accounts.kivPlus.benefit.rewards.${name}.bottomDescription`),
      selected: t('accounts.kivPlus.benefit.rewards.selected'),
    }) as const;

  return (
    <KivPlusModule>
      <Tag label={t('accounts.kivPlus.benefit.rewards.tag')} />
      <RewardSection
        isLoading={loading}
        hasError={Boolean(error)}
        refetch={refetch}
        strings={{
          Cashback: { ...textsOf('cashback'), icon: 'wallet' },
          Zephyr: {
            ...textsOf('zephyr'),
            icon: 'Zephyr',
            topValueMiles: t('accounts.kivPlus.benefit.rewards.zephyr.topValueMiles'),
          },
        }}
        rewards={{
          highlighted: selected ? [selected] : ['Cashback', 'Zephyr'],
          selected,
          hasDivider: true,
          hasDividerHighlight: !selected,
        }}
      />
      {programme && (
        <Button label={t('accounts.kivPlus.benefit.rewards.change')} onPress={() => navigateToCVP3Selection()} />
      )}
      {isMetalOffered && (
        <CardBanner
          title={t('accounts.kivPlus.benefit.card.title')}
          description={t(
            hasKivPlus && !canOrderCard
              ? 'accounts.kivPlus.benefit.card.description.later'
              : 'accounts.kivPlus.benefit.card.description',
          )}
          onPress={canOrderCard ? () => NavigationService.navigateWithParams(Routes.CardReplacement) : undefined}
        />
      )}
    </KivPlusModule>
  );
}

/**
 * Height divided by width of the card picture; width and height below must both follow from it.
 */
const CARD_RATIO = 208 / 330;

/**
 * The card takes a third of the window's width after the side margins. A card 165 wide is 165 *
 * 208 / 330 = 104 high, and its frame gets a bottom margin of -104 / 8 = -13. The frame thus
 * claims less height in the row than it draws, and the banner's hidden overflow cuts off what
 * hangs past its edge.
 */
const useSizes = createDynamicStyleSheet(({ width }) => {
  const cardWidth = (width - 2 * Spacings.L) / 3;
  return {
    card: { width: cardWidth, height: cardWidth * CARD_RATIO },
    frame: {
      marginTop: Spacings.M,
      marginBottom: (-cardWidth * CARD_RATIO) / 8,
      borderRadius: Spacings.S,
      overflow: 'hidden',
      boxShadow: `6px 3px 2px ${colorOfOpacity(Colors.Primary.black, 0.4)}`,
    },
  };
});

/**
 * The components above can use these styles although they are defined later, because they read
 * them when they render, after the module has loaded. The banner's overflow must stay hidden for
 * the card to be cut at the rounded edge.
 */
const styles = StyleSheet.create({
  tag: {
    alignSelf: 'center',
    paddingVertical: Spacings.XS,
    paddingHorizontal: Spacings.M,
    borderRadius: Theme.borderRadius.l,
  },
  button: { alignSelf: 'center' },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.M,
    paddingHorizontal: Spacings.M,
    borderRadius: Theme.borderRadius.l,
    overflow: 'hidden',
  },
  bannerTexts: { flex: 1, paddingVertical: Spacings.M },
});
