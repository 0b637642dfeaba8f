/*
 * Shows who is typing, by the identity that the chat connection holds; undefined and null both
 * draw nothing.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useChatConnection } from '../service/useChatConnection';
import { AgentAvatar } from './AgentAvatar';
import { useFriendlyName } from './useFriendlyName';
import '../texts';

/**
 * Separate from TypingIndicator, so that the name hook runs only when there is an identity.
 */
function Typist({ identity }: { identity: string }) {
  const t = useTranslation();
  const name = useFriendlyName(identity);

  return (
    <View style={styles.row}>
      <AgentAvatar />
      <Text type="Label2LightGrey700">{t('contactService.chat.typing', { name })}</Text>
    </View>
  );
}

export function TypingIndicator() {
  const identity = useChatConnection(({ typingIdentity }) => typingIdentity);
  // The key mounts Typist anew for another identity. useFriendlyName reads its starting name only
  // on mount, so without the key the former typist's name would stay until the new one is found.
  return identity ? <Typist key={identity} identity={identity} /> : null;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S, paddingTop: Spacings.SM },
});
