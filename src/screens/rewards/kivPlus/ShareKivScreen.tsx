/*
 * Offers a general invitation to the bank, with a link but no referral code. One message is built
 * per render and serves both ways out: the platform's share function, and the clipboard if sharing
 * fails. The press is tracked before either is tried.
 */
import './texts';
import { View } from 'react-native';
import { useCopyToClipboard } from '#/components/hooks/useCopyToClipboard';
import { SharedEvents } from '#/core/analytics/AnalyticsEvent';
import type { EventDefinition } from '#/core/analytics/EventDefinition';
import { Tagger } from '#/core/analytics/Tagger';
import { config } from '#/core/config/config';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { shareMessage } from '#/platform/share/shareMessage';

const PICTURE_SIZE = 190;

/**
 * Kept in one constant because the event carries its name twice, at the top level and in the
 * firebase part, and the two must agree.
 */
const eventName = SharedEvents.SharedShareKivInit;

/**
 * "as const" keeps the literal values, while "satisfies" checks the shape against EventDefinition
 * without widening them.
 */
const shareKivTagging = {
  eventName,
  trigger: 'press',
  description: 'Shares the bank without a referral code',
  firebase: { eventName, parameters: [] },
} as const satisfies EventDefinition;

/** For the time when no referral programme runs. */
export function ShareKivScreen() {
  const t = useTranslation();
  const styles = useStyles();
  // The scheme is added here, so the configured value must be a bare host.
  const message = t('drawer.share.message', { link: `https://${config.universalLinkHost}` });
  const copy = useCopyToClipboard(message);

  return (
    <View style={styles.page}>
      <TopNavBar leftComponent={BackButtonProps} centerComponent={t('drawer.share.title')} />
      <UserInputTemplate
        imageComponent={<Illustration imageType="shareKiv" style={styles.picture as object} />}
        title={t('drawer.share.heading')}
        description={t('drawer.share.description')}
        primaryBtn={{
          label: t('drawer.share.title'),
          // Not every browser can share.
          onPress() {
            // Comes before the share call, so the event counts presses, not completed shares; a
            // press that ends in the clipboard counts too.
            Tagger.track(shareKivTagging);
            // Any rejection leads to the copy, whatever its cause, and the customer still gets the
            // same text.
            shareMessage(message).catch(copy);
          },
        }}
      />
    </View>
  );
}

/**
 * Both sides of the picture scale by height, which keeps it square on any screen.
 */
const useStyles = createDynamicStyleSheet(({ getResponsiveValue }) => ({
  page: { flex: 1, backgroundColor: Colors.Primary.white },
  picture: {
    width: getResponsiveValue(PICTURE_SIZE, 'height'),
    height: getResponsiveValue(PICTURE_SIZE, 'height'),
    alignSelf: 'center',
  },
}));
