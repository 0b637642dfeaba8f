/*
 * Supplies what a campaign group adds to its list, which at present is a handler that opens the
 * referral terms. The group id is compared with the referral group, and for any other group the
 * profile and content hooks are told to skip. What they return decides whether there is a handler
 * at all, and the screen shows its terms button only when there is one.
 */
import type { ReactNode } from 'react';
import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { Routes } from '#/core/navigation/routes';
import { useKivPlusInfo } from '#/domain/rewards/kivPlus/useKivPlusInfo';
import { useMgmProfile } from '#/domain/rewards/referral/useMgmProfile';
import { useMgmScreenContent } from '../../referral/page/useMgmScreenContent';
import { useReferralGroupId } from './useReferralGroupId';

/** What a group's list has beside its campaigns. */
interface ExtraData {
  readonly extraFooterComponent?: ReactNode;
  readonly alertComponent?: ReactNode;
  readonly onClosePress?: () => void;
  readonly onTncPress?: () => void;
}

/**
 * One shared object, so groups without extras get the same reference on each render.
 */
export const NO_EXTRA_DATA: ExtraData = {};

/** Opens the terms of the referral programme; nothing while there are none. */
export function useOnPressMgmTnc(code: string | undefined, skip: boolean): (() => void) | undefined {
  const { hasKivPlus, isLoading } = useKivPlusInfo();
  const { id, terms } = useMgmScreenContent({ code, hasKivPlus, isLoading, skip });
  // Comes after the hooks, which have to run on each render even when skipped. Content without an
  // id also gives no handler.
  if (skip || !id) return undefined;
  return () =>
    NavigationService.navigateWithParams(Routes.DiscoverV2TermsAndConditionsScreen, {
      sections: terms ?? [],
      tncType: 'featuredPost',
      id,
      navAnimation: NavigationAnimation.FromBottom,
    });
}

/** Only the referral group has any. */
function useMgmExtraData(groupId: string | undefined): ExtraData {
  const referralGroupId = useReferralGroupId();
  // The first test matters when neither id is set: two empty ids would otherwise count as a match.
  const skip = !groupId || groupId !== referralGroupId;
  const { data } = useMgmProfile(skip);
  // The code is undefined until the profile has data.
  return { onTncPress: useOnPressMgmTnc(data?.mgmCode, skip) };
}

export function useExtraData(groupId: string | undefined): ExtraData {
  const data = useMgmExtraData(groupId);
  // An object whose values are all undefined counts as no extras.
  return Object.values(data).some(Boolean) ? data : NO_EXTRA_DATA;
}
