import { UndecidedPage, type UndecidedPageOptions } from '#/components/submission/UndecidedPage';
import type { SubmissionState } from '#/core/submission/useSubmission';
import { CoverLayer } from '#/designKit/modal/CoverLayer';

/** `SubmissionFrame` for an order that is sent from a sheet. It covers its parent, which must be the screen. */
export function SubmissionCover({ submission, ...options }: UndecidedPageOptions & { submission: SubmissionState }) {
  const { page } = submission;
  return (
    page && (
      <CoverLayer>
        <UndecidedPage {...options} {...submission} page={page} />
      </CoverLayer>
    )
  );
}
