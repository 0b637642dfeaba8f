/*
 * Keeps the visibility of the exit alert and returns a function that opens it together with the
 * element to render. The caller has to place that element in its tree, or opening shows nothing.
 */
import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';

/**
 * hasProgramme only picks the description: true says the card goes on earning as it does now,
 * false that purchases earn nothing until a choice is made.
 */
export type ExitAlertOptions = { onQuit: () => void; hasProgramme: boolean };

/** Asks before the customer leaves without a choice. */
export function useExitAlert({ onQuit, hasProgramme }: ExitAlertOptions) {
  const t = useTranslation();
  const { isVisible, show, hide } = useIsVisible();

  function quit() {
    // Hidden first, so the alert is not left open if the screen stays mounted after onQuit.
    hide();
    onQuit();
  }

  return {
    quitCvpSelection: show,
    exitAlertComponent: (
      <PopupAlert
        isVisible={isVisible}
        title={t('cards.cvp3.selection.exit.title')}
        description={t(`cards.cvp3.selection.exit.description.${hasProgramme ? 'chosen' : 'none'}`)}
        primaryButton={{ label: t('cards.cvp3.selection.exit.stay'), onPress: hide }}
        secondaryButton={{ label: t('cards.cvp3.selection.exit.moreMenu.quitSelection'), onPress: quit }}
        onCancel={hide}
      />
    ),
  };
}
