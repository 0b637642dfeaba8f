import './texts';
import type { ComponentType } from 'react';
import { getFeatures } from '#/core/features/registry';
import { lazyScreen } from '#/core/navigation/lazyScreen';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';

export type RebindingVideoCallProps = {
  idCardNumber: string;
  /** Ends the rebinding, as when the call cannot take place. */
  onLeave: () => void;
};

declare module '#/core/features/feature' {
  interface Feature {
    /**
     * The call with an agent, filling the dark space above the code field. It checks service hours and
     * permissions, connects with the pre-registration token that is held by then, and hangs up when it is removed.
     */
    rebindingVideoCall?: () => Promise<ComponentType<RebindingVideoCallProps>>;
  }
}

function NoVideoCalls() {
  const t = useTranslation();

  return (
    <Text type="BodyLightWhite" textAlign="center" px="XL">
      {t('iam.deviceRebinding.videoCall.notAvailable')}
    </Text>
  );
}

export const RebindingVideoCall = lazyScreen<RebindingVideoCallProps>(async () => {
  const [load] = getFeatures().flatMap((feature) => feature.rebindingVideoCall ?? []);
  return load ? load() : NoVideoCalls;
});
