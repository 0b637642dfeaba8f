import { useEffectOnce } from '#/components/hooks/useEffectOnce';
import { getGeolocation } from '#/core/device/geolocation';
import { checkPermission } from '#/core/device/permissions';
import { AppError } from '#/core/errors/AppError';
import { ErrorService } from '#/core/errors/ErrorService';
import { apolloClient } from '#/core/graphql/apolloClient';
import { CustomerExtendedStatus, IdDocumentType, ValidateGeolocationActionType } from '#/core/graphql/schema.generated';
import { isLoggedInSelector } from '#/core/state/authSelectors';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import type { AppThunk, RootState } from '#/core/state/types';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { CustomerAppErrorCodes } from '#/domain/customer/profile/CustomerErrors';
import { OnboardingServiceCodes } from '#/domain/onboarding/OnboardingErrors';
import { setCoordinates } from '#/domain/onboarding/onboardingSlice';
import type { Position } from '#/platform/location/types';
import { PermissionStatus } from '#/platform/permissions/types';
import { ValidateGeolocationDocument } from './confirmation.generated';
import { OnlyHKLocationPopupAlert } from './popups';

export const needsLocationSelector = ({ auth, onboarding }: RootState) =>
  auth.extendedStatus === CustomerExtendedStatus.Created && onboarding.idDocumentType === IdDocumentType.Cnid;

export const toCoordinates = ({ coords: { latitude, longitude } }: Position) => ({ latitude, longitude });

export const checkGeolocationIfNeeded = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (!needsLocationSelector(getState())) return;
  const { position } = await getGeolocation();
  if (!position) throw new AppError(CustomerAppErrorCodes.getGeolocationFailure);

  dispatch(setCoordinates(toCoordinates(position)));
  await apolloClient.mutate({
    mutation: ValidateGeolocationDocument,
    variables: { input: { action: ValidateGeolocationActionType.Resume, position: toCoordinates(position) } },
  });
};

/** Warns an applicant who comes back to the application outside Hong Kong. It asks for no permission itself. */
export function useResumeLocationCheck() {
  const dispatch = useTypedDispatch();
  const isResumed = useTypedSelector(isLoggedInSelector);
  const alert = useIsVisible();

  useEffectOnce(async () => {
    if (!isResumed || (await checkPermission('Location')) !== PermissionStatus.GRANTED) return;
    await dispatch(checkGeolocationIfNeeded()).catch((error: unknown) => {
      // The submission checks again, so any other failure need not stop the applicant here.
      const code = ErrorService.getErrorCode(error);
      if (code === OnboardingServiceCodes.outsideHongKong || code === CustomerAppErrorCodes.getGeolocationFailure)
        alert.show();
    });
  });

  return <OnlyHKLocationPopupAlert isVisible={alert.isVisible} onClose={alert.hide} />;
}
