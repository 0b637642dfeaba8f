/*
 * Loads what the limit form needs and shows a wheel, an error page or the form. Three sources come
 * together: the limits of all categories, the lock on payment features, and the customer details
 * that affect the restriction message. The lock counts only for transfer categories, so for others
 * its loading or failure doesn't hold up the form. The screen also settles how to leave, for the
 * top bar, the back gesture and the end of the form.
 */
import type { ReactNode } from 'react';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { TransactionLimitCategory } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { usePaymentFeatureLock } from '#/domain/payments/controls/usePaymentFeatureLock';
import { useMcvTransferRestrictionDetails } from '#/domain/payments/sameNameLimit/useMcvTransferRestrictionDetails';
import type { LimitScreenParams } from '../feature';
import type { EditableCategory } from '../limitCategories';
import { TRANSFER_CATEGORIES } from '../limitCategories';
import { useCategoryLimits } from '../useCategoryLimits';
import { LimitForm } from './LimitForm';
import { getRestrictionMessage } from './limitMessages';

export type LimitScreenProps = LimitScreenParams & { isModal?: boolean };

type Props = LimitScreenProps & {
  category: EditableCategory;
  /** Stands above the form. */
  header?: ReactNode;
  /** In place of closing the screen, once the customer has seen the success. */
  onDone?: () => void;
};

export function SetTransactionLimitScreen({ category, isModal, header, onDone, ...params }: Props) {
  const limits = useCategoryLimits();
  const lock = usePaymentFeatureLock();
  const mcv = useMcvTransferRestrictionDetails();
  // A caller's `onCancelClose` takes the place of going back.
  const close = params.onCancelClose ?? NavigationService.goBack;
  // Needed only for a caller's own way out; without one the usual back navigation already does the
  // right thing.
  useBackHandler({ backHandler: close, isDisabled: !params.onCancelClose });

  const isLockable = TRANSFER_CATEGORIES.includes(category);
  const canBeRestricted =
    category === TransactionLimitCategory.LocalTransfer || category === TransactionLimitCategory.OverseasTransfer;
  const limit = limits.data?.limits[category];

  function renderBody() {
    // The limits bring up the wheel only while there is no limit to show. Reading them again must
    // not unmount the form, which would lose the typed amount and the stage.
    if ((limits.isLoading && !limit) || (isLockable && lock.isLoading)) return <FullscreenLoadingWheel />;
    // The retry asks for both sources, whichever of them failed.
    if (!limits.data || !limit || (isLockable && lock.error)) {
      return <FullscreenError refetch={() => Promise.all([limits.refetch(), lock.refetch()])} />;
    }
    // For categories outside the transfers this is `false`, whatever the lock says.
    const isLocked = isLockable && !lock.paymentFeatureLock.isTransferLimitSettingEnable;
    // The key mounts the form anew when the category or the lock changes, since its amount and
    // period are set up only once. The customer details have no wheel of their own: until they
    // arrive, the customer counts as not being an MCV one. If the caller gave `onCancelClose`, the
    // form goes without `onSuccessClose`, shows its success menu and then calls `onDone`, or
    // `close` if there is none.
    return (
      <LimitForm
        // Once unlocked, the form suggests what the waiting payment needs.
        key={`${category} ${isLocked}`}
        {...params}
        category={category}
        limit={limit}
        limits={limits.data.limits}
        header={header}
        restriction={
          canBeRestricted ? getRestrictionMessage(limits.data.tags, Boolean(mcv.data?.isMcvCustomer)) : undefined
        }
        isLocked={isLocked}
        // Both would go back, and so leave the payment below as well.
        onSuccessClose={params.onCancelClose ? undefined : params.onSuccessClose}
        onDone={onDone ?? close}
      />
    );
  }

  // The arrow function keeps the press event from reaching `close` as an argument.
  return (
    <GroundPage leftComponent={{ icon: isModal ? 'close' : 'chevronBack', onPress: () => close() }}>
      {renderBody()}
    </GroundPage>
  );
}
