/*
 * Provides the screens for scanning a Hong Kong card, a mainland card and a travel permit, all
 * built on one layout with a start button. The button dispatches a thunk that runs the scan, and
 * the store's busy flag keeps it loading meanwhile. The card scans are finished by that thunk
 * alone. The permit takes two stages, with the chip popup between the scan and its confirmation.
 */
import './texts';
import { type ReactNode, useState } from 'react';
import type { ImageType } from '#/assets/images/imageTable';
import { FloatingPicture } from '#/components/waitingScreen/FloatingPicture';
import { Tagger } from '#/core/analytics/Tagger';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { onboardingTaggings } from '#/domain/onboarding/onboardingTaggings';
import type { ScanSession } from '#/platform/identityCheck/types';
import { useIsStepBusy } from '../flow/useIsStepBusy';
import { DocumentCapture } from './DocumentCapture';
import { confirmTravelPermit, scanIdentityCard, scanTravelPermit } from './identityActions';
import { NFCReader } from './NFCReader';
import { CnidSelfieInstruction, EepScanInstruction, HkIdSelfieInstruction } from './scanInstructions';

/**
 * The height on large screens; ScanStep scales it to 135 on medium ones and 105 on small ones.
 */
const PICTURE_HEIGHT = 150;
const LINE = 'BodyLightBlack';

type Props = { title: string; picture: ImageType; onStart: () => void; children: ReactNode };

/**
 * DocumentCapture is mounted next to the page from the start, so it is already subscribed when a
 * scan asks for a picture.
 */
function ScanStep({ title, picture, onStart, children }: Props) {
  const t = useTranslation();
  const isBusy = useIsStepBusy();
  const scale = useDimensions().selectOnScreenHeightSize({ LARGE: 1, MEDIUM: 0.9, SMALL: 0.7 });

  return (
    <>
      <UserInputTemplate
        centerVertically
        imageComponent={<FloatingPicture picture={picture} size={PICTURE_HEIGHT * scale} />}
        title={title}
        primaryBtn={{ label: t('onboarding.scan.cta'), isLoading: isBusy, onPress: onStart }}
      >
        {children}
      </UserInputTemplate>
      <DocumentCapture />
    </>
  );
}

export function HkidScan() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();

  // Tracked before the scan is dispatched, so each press counts as a start, even if the person
  // then cancels.
  function start() {
    Tagger.track(onboardingTaggings.HK_SCAN_HKID, { action: 'start' });
    void dispatch(scanIdentityCard());
  }

  return (
    <ScanStep title={t('onboarding.hkidScan.title')} picture="onboardingScanCard" onStart={start}>
      <HkIdSelfieInstruction fontType={LINE} />
    </ScanStep>
  );
}

/**
 * Dispatches the same thunk as HkidScan. Which scanner opens depends on the document type in the
 * store, not on which of the two screens is shown.
 */
export function CnidScan() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();

  return (
    <ScanStep
      title={t('onboarding.cnidScan.title')}
      picture="onboardingScanCard"
      onStart={() => void dispatch(scanIdentityCard())}
    >
      <CnidSelfieInstruction fontType={LINE} />
    </ScanStep>
  );
}

export function EepScan() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  // Set only when a scan still has its chip to be read. It stays undefined after a cancel, and
  // also when a remembered scan was judged straight away.
  const [scan, setScan] = useState<ScanSession & { identityVerificationId: string }>();

  // Runs after the chip was read and after a skip alike. If the confirmation gets no connection,
  // the scan is remembered for a while, and the start button then has it judged without asking for
  // a new one.
  function confirm() {
    if (scan) void dispatch(confirmTravelPermit(scan.identityVerificationId));
    // Closes the popup without waiting for the confirmation, whose progress the start button
    // shows.
    setScan(undefined);
  }

  return (
    <>
      <ScanStep
        title={t('onboarding.eepScan.title')}
        picture="onboardingScanPermit"
        onStart={() => void dispatch(scanTravelPermit()).then(setScan)}
      >
        <EepScanInstruction fontType={LINE} />
      </ScanStep>
      <NFCReader session={scan} onDone={confirm} />
    </>
  );
}
