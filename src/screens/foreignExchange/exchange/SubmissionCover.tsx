import { UndecidedPage } from '#/components/submission/UndecidedPage';
import type { SubmissionState } from '#/core/submission/useSubmission';
import { CoverLayer } from '#/designKit/modal/CoverLayer';

/** `SubmissionFrame` for an order that is sent from a sheet. It covers its parent, which must be the screen. */
export function SubmissionCover({ submission, onLeave }: { submission: SubmissionState; onLeave: () => void }) {
  const { page } = submission;
  return (
    page && (
      <CoverLayer>
        <UndecidedPage {...submission} page={page} onLeave={onLeave} />
      </CoverLayer>
    )
  );
}
