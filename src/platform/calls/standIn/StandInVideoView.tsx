import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { type CameraFacing, CameraPreview } from '#/platform/camera/CameraPreview';
import type { VideoViewProps } from '../types';
import { createRoom, type Room, type RoomView } from './createRoom';

const AGENT_PICTURE = require('#/assets/images/videoCall.webp');

/** The own camera's picture, a still of the agent, and captions in place of the agent's voice. */
export function StandInVideoView({ ref, isMuted, onCallEvent }: VideoViewProps) {
  const room = useRef<Room>(undefined);
  const [view, setView] = useState<RoomView>();
  const [facing, setFacing] = useState<CameraFacing>('front');
  const report = useEffectEvent(onCallEvent);

  useEffect(() => {
    const opened = createRoom({ onEvent: (event) => report(event), onView: setView });
    room.current = opened;
    return opened.leave;
  }, []);

  useEffect(() => room.current?.setMuted(isMuted), [isMuted]);

  useImperativeHandle(
    ref,
    () => ({
      connect: async (token) => room.current?.join(token),
      flipCamera: () => setFacing((current) => (current === 'front' ? 'back' : 'front')),
    }),
    [],
  );

  const isAnswered = view?.status === 'answered';

  return (
    <View style={[styles.view, isAnswered && styles.answered]}>
      <View style={styles.top}>
        <Text maxFontSizeMultiplier={LARGEST_TEXT} style={isAnswered ? styles.agentName : styles.note}>
          {isAnswered ? view.agentName : view?.caption}
        </Text>
        <View aria-hidden style={styles.ownPicture}>
          <CameraPreview facing={facing} fallback={null} />
        </View>
      </View>
      {isAnswered && (
        <View style={styles.agent}>
          <Image aria-hidden source={AGENT_PICTURE} resizeMode="contain" style={styles.agentPicture} />
          <Text aria-live="polite" maxFontSizeMultiplier={LARGEST_TEXT} style={styles.caption}>
            {view.caption}
          </Text>
        </View>
      )}
    </View>
  );
}

// A vendor's view knows nothing of the design kit, and neither does this one.
const LARGEST_TEXT = 1.2;
const styles = StyleSheet.create({
  view: { flex: 1, padding: 16 },
  answered: { backgroundColor: '#1C2B34' },
  top: { flexDirection: 'row', alignItems: 'flex-start', gap: 16 },
  note: { flex: 1, fontSize: 12, lineHeight: 18, color: '#5A6672' },
  agentName: { flex: 1, fontSize: 16, lineHeight: 24, fontWeight: '600', color: 'white' },
  ownPicture: { width: 78, height: 104, overflow: 'hidden', borderRadius: 14, backgroundColor: '#A9B2B9' },
  agent: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, marginBottom: '34%' },
  agentPicture: { width: 180, height: 180, flexShrink: 1 },
  caption: { minHeight: 48, fontSize: 16, lineHeight: 24, textAlign: 'center', color: 'white' },
});
