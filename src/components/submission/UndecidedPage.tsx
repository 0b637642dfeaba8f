/*
 * Fills the screen when a submission has no plain result to show: still processing, unanswered, or
 * matching an earlier one. The page name picks the icon, the buttons and the text keys, while the
 * submission state supplies the actions behind the buttons. Leaving goes through `onLeave`, by
 * button or by back.
 */
import './texts';
import type { ReactNode } from 'react';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import type { SubmissionPage, SubmissionState } from '#/core/submission/useSubmission';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';

export type UndecidedPageOptions = {
  /** Closes the whole flow. Back does the same: the form behind would make a second order. */
  onLeave: () => void;
  /** What the order is about, such as its amount. */
  headline?: ReactNode;
  /** The feature's own words, in place of the general ones. */
  wording?: Partial<Record<SubmissionPage, { title?: string; description?: string }>>;
};

type Props = UndecidedPageOptions & SubmissionState & { page: SubmissionPage };

const ICONS = { processing: 'timer', unanswered: 'offline', earlierDone: 'tick', earlierProcessing: 'timer' } as const;

/**
 * `actions` gathers what is left of the submission state; `retry`, `dismissEarlier` and
 * `showEarlier` are taken from it.
 */
export function UndecidedPage({ page, sentAt, isSubmitting, onLeave, headline, wording, ...actions }: Props) {
  const t = useTranslation();
  const time = useDayjsi18n().getLocalisedFormat('timeDayMonth', sentAt);
  // Back is switched off while a submission runs, in step with the "check later" button, which is
  // disabled for the same time.
  useBackHandler({ backHandler: onLeave, isDisabled: isSubmitting });

  const finish = { label: t('common.cta.done'), onPress: onLeave };
  const makeAnother = { label: t('submission.makeAnother'), onPress: actions.dismissEarlier };
  const buttons = {
    processing: { primaryBtn: finish },
    unanswered: {
      primaryBtn: { label: t('common.tryAgain'), isLoading: isSubmitting, onPress: actions.retry },
      secondaryBtn: { label: t('submission.checkLater'), isDisabled: isSubmitting, onPress: onLeave },
    },
    earlierDone: {
      primaryBtn: { label: t('submission.showEarlier'), onPress: actions.showEarlier },
      secondaryBtn: makeAnother,
    },
    earlierProcessing: { primaryBtn: finish, secondaryBtn: makeAnother },
  };

  // `??` falls back only on a missing wording, so an empty string from the feature stays empty.
  // Title and description fall back separately.
  return (
    <ConfirmationTemplate
      {...buttons[page]}
      headerDisplay={{
        iconName: ICONS[page],
        title: wording?.[page]?.title ?? t(`submission.${page}.title`),
        description: wording?.[page]?.description ?? t(`submission.${page}.description`, { time }),
        headline,
      }}
    />
  );
}
