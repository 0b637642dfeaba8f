import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLateModule } from '#/components/hooks/useLateModule';
import { isLoggedInSelector } from '#/core/state/authSelectors';
import { useTypedSelector } from '#/core/state/hooks';

const loadVoiceCalls = () => import('#/screens/contactService/calls/voice/bar/VoiceCallLayer');

/** Keeps a voice call going above all stacks. Its bar covers the status bar, so the screens below leave no room for that. */
export function CallFrame({ children }: { children: ReactNode }) {
  const insets = useSafeAreaInsets();
  const canCall = useTypedSelector((state) => isLoggedInSelector(state) && 'voiceCall' in state);
  const isBarShown = useTypedSelector((state) => state.callBar.isActive);
  const voiceCalls = useLateModule(loadVoiceCalls, canCall);

  return (
    <View style={styles.fill}>
      {voiceCalls && <voiceCalls.VoiceCallLayer />}
      <SafeAreaInsetsContext value={isBarShown ? { ...insets, top: 0 } : insets}>
        <View style={styles.fill}>{children}</View>
      </SafeAreaInsetsContext>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
