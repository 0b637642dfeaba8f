/*
 * Draws one login history event as a row: an icon, a title with a result pill, the time and
 * methods, and the IP address if there is one. Titles and method names are looked up by keys built
 * from the event's own values, with fallbacks, so a value without a text still gives a usable row.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { joinFacts } from '#/components/strings/joinFacts';
import { AuthenticationEventStatus, type AuthenticationEventType } from '#/core/graphql/schema.generated';
import { useDynamicTranslation } from '#/core/texts/useDynamicTranslation';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Pill, PillType } from '#/designKit/pill/Pill';
import { ACTIVITY_ITEM_SKELETON_ICON_DIAMETER as DIAMETER } from '#/designKit/skeleton/LoadingActivityItemSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { AuthenticationEventFragment } from './history.generated';

/**
 * Partial, because some types have no icon of their own: a STEP_UP event gets 'security' in the
 * row below.
 */
const ICONS: Partial<Record<AuthenticationEventType, KivIconName>> = {
  LOGIN: 'user',
  DEVICE_BINDING: 'mobile',
  PASSCODE_RESET: 'lockOn',
  BIOMETRIC_SETUP: 'fingerprint',
  SELFIE_SETUP: 'faceID',
};

export function AuthenticationEventRow({ event }: { event: AuthenticationEventFragment }) {
  const t = useTranslation();
  const translate = useDynamicTranslation();
  const dates = useDayjsi18n();
  const { eventType, eventTimestamp, status, ipAddress } = event;

  // Whatever isn't Success counts as failed, so a status added to the schema would show in red
  // with the FAILED text.
  const hasFailed = status !== AuthenticationEventStatus.Success;
  const title = translate(`iam.authenticationEvents.eventType.${eventType}`, {
    fallback: t('iam.authenticationEvents.eventType.other'),
  });
  // A method without a text becomes an empty string, which is filtered out below so that no stray
  // ' + ' is left.
  const methods = event.methods.map((method) =>
    translate(`iam.authenticationEvents.method.${method}`, { fallback: '' }),
  );
  // In English, PASSCODE and SMS give 'Passcode + SMS code'. With no known method the second entry
  // is an empty string.
  const details = [dates.getLocalisedFormat('time', eventTimestamp), methods.filter(Boolean).join(' + ')];

  // Being accessible makes the row a single element for screen readers, so its texts are read
  // together. The ternary turns an empty ipAddress into null, since React Native doesn't accept a
  // bare string outside Text.
  return (
    <View accessible style={styles.row} testID="AuthenticationEvent">
      <View style={[styles.disc, hasFailed && styles.failedDisc]}>
        <Icon
          name={ICONS[eventType] ?? 'security'}
          size={20}
          color={hasFailed ? Colors.State.negative : Colors.Primary.brand}
        />
      </View>
      <View style={styles.texts}>
        <View style={styles.headline}>
          <Text type="H4MediumBlack">{title}</Text>
          <Pill
            type={hasFailed ? PillType.NEGATIVE : PillType.POSITIVE}
            text={t(`iam.authenticationEvents.status.${hasFailed ? 'FAILED' : 'SUCCESS'}`)}
          />
        </View>
        <Text type="Label1LightGrey700">{joinFacts(details)}</Text>
        {ipAddress ? (
          <Text type="Label2LightGrey700">{t('iam.authenticationEvents.ipAddress', { ipAddress })}</Text>
        ) : null}
      </View>
    </View>
  );
}

/**
 * DIAMETER comes from the loading skeleton, so a change there resizes this disc as well; half of
 * it as the radius makes a circle. In the row, failedDisc follows disc and overrides its
 * background.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacings.SM, paddingVertical: Spacings.SM, paddingHorizontal: Spacings.L },
  disc: {
    width: DIAMETER,
    height: DIAMETER,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DIAMETER / 2,
    backgroundColor: Colors.Supporting.selection,
  },
  failedDisc: { backgroundColor: Colors.Supporting.lightRed },
  texts: { flex: 1 },
  headline: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Spacings.S },
});
