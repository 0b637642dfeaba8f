/*
 * Renders the footer that offers a chat, an in-app call or the hotline below help content. The
 * chat button stays in place and is disabled when chat is closed, while the two secondary buttons
 * come and go. Availability and the actions come from useContact, and the hotline comes from the
 * device hook.
 */
import '#/domain/service/texts';
import '../helpCentreTexts';
import { StyleSheet, View } from 'react-native';
import { useHotline } from '#/core/device/useHotline';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { ContactTopic } from '../../chat/state/topics';
import { useContact } from './useContact';

/**
 * Without a topic, the press handlers leave it to useContact to decide whether one must be chosen
 * first.
 */
type Props = { topic?: ContactTopic; topicRequired?: boolean; hasBothChatVoiceButtons: boolean };

export function BottomContactView({ topic, topicRequired, hasBothChatVoiceButtons: mayCall }: Props) {
  const t = useTranslation();
  const hotline = useHotline();
  // The modals must be rendered here, since useContact only hands them over.
  const { chat, call, isChatAvailable, isVoiceAvailable, isOnCall, permissionModals } = useContact({ topicRequired });
  // A running call counts even after voice has closed, so the user can get back to it. The same
  // flag keeps the hotline away while a call is possible. With voice closed and no call running,
  // the hotline shows if this place may offer calls or if chat is closed too.
  const canCall = isVoiceAvailable || isOnCall;

  return (
    <View style={styles.footer}>
      <Text type="Label1LightGrey700" textAlign="center">
        {t(
          isChatAvailable
            ? 'contactService.helpCentre.enquiry.needMore'
            : 'contactService.helpCentre.enquiry.chatClosed',
        )}
      </Text>
      <Button
        label={t('contactService.helpCentre.enquiry.chatWithUs')}
        isDisabled={!isChatAvailable}
        onPress={() => chat(topic)}
      />
      {mayCall && canCall && (
        <Button
          type="secondary"
          label={t(
            isOnCall ? 'contactService.helpCentre.enquiry.backToCall' : 'contactService.helpCentre.enquiry.callUs',
          )}
          onPress={() => call(topic)}
        />
      )}
      {hotline && !canCall && (mayCall || !isChatAvailable) && <Button type="secondary" {...hotline.button} />}
      {permissionModals}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {
    gap: Spacings.S,
    paddingTop: Spacings.SM,
    paddingHorizontal: Spacings.L,
    borderTopWidth: 1,
    borderTopColor: Colors.Supporting.grey200,
  },
});
