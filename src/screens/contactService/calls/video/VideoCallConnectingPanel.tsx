import '../texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { CallConnectingPanel } from '../CallConnectingPanel';

export function VideoCallConnectingPanel({ onEndCallDidPress }: { onEndCallDidPress: () => void }) {
  const t = useTranslation();

  return (
    <CallConnectingPanel
      callDescriptions={[
        t('contactService.video.call.connecting.description.one'),
        t('contactService.video.call.connecting.description.two'),
      ]}
      onEndCallDidPress={onEndCallDidPress}
    />
  );
}
