/*
 * Offers FPS registration in a card and opens the drawer that carries it out. The card depends on
 * the show rate and on the caller's `isRegistered`; the drawer depends only on local state, so it
 * can finish closing after the card has gone.
 */
import { NoteCard } from '#/designKit/insightsBox/NoteCard';
import '../texts';
import { useState } from 'react';
import { useTranslation } from '#/core/texts/useTranslation';
import { useDisplayRegistrationShowRate } from '#/domain/payments/fps/useDisplayRegistrationShowRate';
import { FpsRegistrationDrawer } from './FpsRegistrationDrawer';

export function FpsRegistrationCallout({
  isRegistered,
  onRegistered,
}: {
  isRegistered: boolean;
  onRegistered: () => void;
}) {
  const t = useTranslation();
  const { shouldShow } = useDisplayRegistrationShowRate();
  // The drawer exists only while it is wanted, so that its query and its tick start afresh.
  const [drawer, setDrawer] = useState<'open' | 'closing'>();
  // `closing` hides the drawer but keeps it mounted until `afterDismiss` clears the state;
  // clearing it here would cut the animation short.
  const close = () => setDrawer('closing');

  return (
    <>
      {shouldShow && !isRegistered && (
        <NoteCard
          containerStyle={null}
          isVisible
          title={t('payment.onboard.fpsRegistration.title')}
          description={t('payment.registration.callout.description')}
          primaryBtn={{ label: t('payment.registration.callout.cta'), onPress: () => setDrawer('open') }}
        />
      )}
      {drawer && (
        <FpsRegistrationDrawer
          isVisible={drawer === 'open'}
          onDismiss={close}
          afterDismiss={() => setDrawer(undefined)}
          onRegistered={() => {
            // The drawer is told to close before the caller hears of the registration.
            close();
            onRegistered();
          }}
        />
      )}
    </>
  );
}
