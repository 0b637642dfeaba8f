/*
 * Lists the plan's lifestyle benefits as rows that may lead to another screen or to the chat. The
 * translated texts decide which rows exist and in what order: the module splits a comma-separated
 * list of names, and each name selects a row's texts, icon and destination. Plan and voucher then
 * decide which rows can be pressed.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import { isNonEmptyString } from '#/components/strings/isNonEmptyString';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import type { KivPlusPlanType } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useOptionalText } from '#/core/texts/optionalText';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { Icon } from '#/designKit/icon/Icon';
import { isKivIcon, type KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { KIV_PLUS_VOUCHER_POST } from '#/domain/rewards/kivPlus/KIV_PLUS_VOUCHER_POST';
import { useChatNavigation } from '#/domain/service/useChatNavigation';

/**
 * Adds the flag's name to the shared list of customer flags, so that the hook below accepts it.
 */
declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    kiv_plus_voucher: true;
  }
}

const LIFESTYLE_BENEFIT_ICON_SIZE = 28;
const BENEFIT_PREFIX = 'accounts.kivPlus.benefit.lifestyle';

/**
 * enableRedirect set to false turns all rows into plain text, whatever the plan or voucher.
 */
type Props = { enableRedirect?: boolean; planType: KivPlusPlanType | null | undefined; holdsVoucher: boolean };

/**
 * Any plan opens all rows that have a destination. Without a plan, a customer who holds a voucher
 * can open the coffee row alone, so planType null with holdsVoucher true gives a pressable coffee
 * row with the 'held' text and leaves the rest disabled. The 'held' text gives way to the normal
 * description when the customer has a plan and the voucher flag is on.
 */
export function LifestyleBenefitModule({ enableRedirect = true, planType, holdsVoucher }: Props) {
  const t = useTranslation();
  const optionalText = useOptionalText();
  const givesVouchers = useIsCustomerFeatureFlagEnabled('kiv_plus_voucher');
  const icon = optionalText(`${BENEFIT_PREFIX}.title.icon`);
  const title = optionalText(`${BENEFIT_PREFIX}.title`);
  // A held voucher selects the second list even with the flag off. Names are not trimmed, so the
  // text must have no spaces around its commas: "coffee, support" would yield " support", which
  // matches no icon or destination. Names also serve as React keys and must not repeat.
  const names = t(givesVouchers || holdsVoucher ? `${BENEFIT_PREFIX}.list.v2` : `${BENEFIT_PREFIX}.list`).split(',');

  return (
    <View style={styles.module}>
      <View style={styles.title}>
        {isKivIcon(icon) && (
          <GradientIcon
            iconName={icon}
            gradient={Gradients.KivPlus.Stroke}
            width={LIFESTYLE_BENEFIT_ICON_SIZE}
            height={LIFESTYLE_BENEFIT_ICON_SIZE}
          />
        )}
        {isNonEmptyString(title) && (
          <Text type="H3MediumWhite" role="heading">
            {title}
          </Text>
        )}
      </View>
      {names.map((name) => (
        <LifestyleBenefit
          key={name}
          name={name}
          isOpen={enableRedirect && (Boolean(planType) || (name === 'coffee' && holdsVoucher))}
          description={name === 'coffee' && holdsVoucher && !(planType && givesVouchers) ? 'held' : 'description'}
        />
      ))}
    </View>
  );
}

/**
 * A name missing here falls back to the gift icon, so a new name in the list needs no code to be
 * drawn.
 */
const ICONS: Record<string, KivIconName> = {
  coffee: 'gift',
  deposits: 'timeDeposit',
  exchange: 'Remit',
  support: 'chat',
};

type BenefitProps = { name: string; isOpen: boolean; description: 'description' | 'held' };

/** A member's row leads to the benefit. */
function LifestyleBenefit({ name, isOpen, ...props }: BenefitProps) {
  const optionalText = useOptionalText();
  const openChat = useChatNavigation();
  // A new name without an entry here stays a disabled row with no chevron, even for a member.
  const destinations: Record<string, (() => void) | undefined> = {
    coffee: () =>
      NavigationService.navigateWithParams(Routes.DiscoverFeatured, {
        featuredPostMetadata: { slug: KIV_PLUS_VOUCHER_POST },
      }),
    deposits: () => NavigationService.navigateWithParams(Routes.TimeDepositOpening),
    exchange: () => NavigationService.navigateWithParams(Routes.ForeignExchangeStack),
    support: openChat,
  };
  // Undefined both for a closed row and for an unknown name; this one value drives the press, the
  // disabled state and the chevron.
  const open = isOpen ? destinations[name] : undefined;
  const title = optionalText(`${BENEFIT_PREFIX}.${name}.title`);
  const description = optionalText(`${BENEFIT_PREFIX}.${name}.${props.description}`);
  // A row without a title is left out, so a name in the list shows nothing until its title text
  // exists. The hooks above must stay ahead of this return.
  if (!title) return null;

  return (
    <PressableOpacity disabled={!open} onPress={open} viewStyle={styles.row}>
      <Icon name={ICONS[name] ?? 'gift'} size={24} color={Colors.KivPlus.kivPlus} />
      <View style={styles.texts}>
        <Text type="Label1MediumWhite">{title}</Text>
        {description ? <Text type="Label2LightGrey400">{description}</Text> : null}
      </View>
      {open && <Icon name="chevronForward" size={16} color={Colors.Primary.white} />}
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  module: { gap: Spacings.S },
  title: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.M, minHeight: 44, paddingVertical: Spacings.S },
  texts: { flex: 1 },
});
