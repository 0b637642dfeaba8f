/*
 * Edits a goal's name, look, target and end date. The outer screen loads the goal afresh and
 * mounts the form once it is there; the form keeps just the fields the customer has touched and
 * lays them over the loaded goal for display. Saving sends those touched fields alone, then either
 * goes back or explains what went wrong with the input still in place. A note under the fields
 * tells what a changed end date means for a saving rule tied to the goal.
 */
import './texts';
import '../avatar/texts';
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { toHongKongDay } from '#/components/dates/hongKongTime';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { toAppError } from '#/core/graphql/apolloErrorHandler';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import { GqlErrorCodes } from '#/core/graphql/schema.generated';
import { Logger } from '#/core/log/Logger';
import { Journey, Squad } from '#/core/log/logTags';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useRunInFront } from '#/core/navigation/useRunInFront';
import { useTypedDispatch } from '#/core/state/hooks';
import { useSubmitOnce } from '#/core/submission/useSubmitOnce';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { BackgroundPattern } from '#/domain/accounts/avatar/BackgroundPattern';
import { convertStringToBackgroundPatternType } from '#/domain/accounts/avatar/patterns';
import { useAvatar } from '#/domain/accounts/avatar/useAvatar';
import { setAvatarId } from '#/domain/accounts/depositsSlice';
import { useSavingRulesQuery } from '#/domain/payments/rules/accountRules.generated';
import { AccountNameInput, isValidAccountName } from '../look/AccountNameInput';
import { LookPicker } from '../look/LookPicker';
import { useAvatarSpec } from '../look/useAvatarSpec';
import { isValidTarget, TargetFields } from '../target/TargetFields';
import type { GoalUpdate } from './updateSubAccountWithAvatar';
import { updateSubAccountWithAvatar } from './updateSubAccountWithAvatar';
import type { Goal } from './useGoal';
import { useGoal } from './useGoal';
import { WhiteOverlay } from './WhiteOverlay';

const PICTURE_HEIGHT = 120;

export function EditSubAccountScreen({ route }: ScreenProps<'EditSubAccount'>) {
  // Asks the network even when the goal is cached, since a cached copy could show a name that has
  // been changed elsewhere.
  const { data: goal, isLoading, refetch } = useGoal(route.params.id, 'network-only');
  // The goal is checked before the loading state, so a later reload does not unmount the form and
  // lose what was typed.
  if (goal) return <EditForm accountInfo={goal} />;
  return isLoading ? <FullscreenLoadingWheel withNavbar /> : <FullscreenError withNavbar refetch={refetch} />;
}

/** A saving rule that ends with the target date follows it. */
function useRuleNote(goal: Goal, targetDate: Date | undefined): string | undefined {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const { data } = useSavingRulesQuery();
  // One rule that pays into this goal and has an end date is enough. Rules without an end, or for
  // other goals, bring no note.
  const endsWithGoal = data?.savingRules.some(({ toAccountId, endDate }) => toAccountId === goal.id && endDate);
  // Compared as Hong Kong days, so picking the same day at another hour does not count as a move.
  const day = targetDate && toHongKongDay(targetDate);
  // With no date before and none now, both sides are undefined and nothing has moved. Going from
  // the 10th to the 12th, or from the 10th to no date, counts as moved.
  const isMoved = day !== (goal.goalEndDate ? toHongKongDay(goal.goalEndDate) : undefined);
  if (!endsWithGoal || !isMoved) return undefined;
  // A new day gives the text with that date; a date that was taken away gives the text about a
  // rule without an end.
  return day
    ? t('accounts.edit.ruleUntil', { date: dates.getLocalisedFormat('dayMonthYear', day) })
    : t('accounts.edit.ruleWithoutEnd');
}

/**
 * Holds the touched fields apart from the loaded goal. Because of that, a reload can bring in
 * newer values for the untouched fields without overwriting the customer's own.
 */
function EditForm({ accountInfo: goal }: { accountInfo: Goal }) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const runInFront = useRunInFront();
  const { maxImageSize } = useAvatarSpec();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const storedPhoto = useAvatar(goal.id, goal.avatar).sourceUri;
  // What is left alone stays as another phone or window has saved it since.
  const [changes, setChanges] = useState<Omit<GoalUpdate, 'id'>>({});
  // What the inputs show. The changes are spread last, and a key that is present with undefined
  // still wins: clearing the end date hides the stored one, while a key that is absent lets the
  // stored value through. Nulls from the bank become undefined, so the fields have one way of
  // being empty.
  const form = {
    name: goal.name,
    backgroundPattern: goal.backgroundPattern ?? undefined,
    targetAmount: goal.targetAmount ?? undefined,
    goalEndDate: goal.goalEndDate ? new Date(goal.goalEndDate) : undefined,
    ...changes,
  };
  // Merges into the latest state rather than the rendered one, so two changes in the same tick
  // both survive.
  const change = (fields: Omit<GoalUpdate, 'id'>) => setChanges((before) => ({ ...before, ...fields }));
  const ruleNote = useRuleNote(goal, form.goalEndDate);
  // A newly picked photo comes first, then a removal, then the stored photo. Undefined means that
  // the pattern is drawn instead.
  const photo = form.avatar?.uri ?? (form.removeAvatar ? undefined : storedPhoto);

  // The goal's present avatar goes along with the update, next to the size limit for a new photo.
  const { submit, isSubmitting } = useSubmitOnce((update: GoalUpdate) =>
    updateSubAccountWithAvatar(update, maxImageSize, goal.avatar),
  );

  // Does not throw when the submission fails: the failure is caught, logged and turned into an
  // undefined result, and the lines after it choose the message. The changes are never reset here,
  // so the customer can press save again with the same input.
  async function save() {
    // Set inside the catch, because the result is undefined for each kind of failure and could not
    // tell them apart.
    let isClosed = false;
    // The id and the trimmed name come after the spread so that they win over it. A typed name of
    // " Trip " is sent as "Trip", and an untouched name stays undefined rather than being sent as
    // the loaded one.
    const result = await submit({ ...changes, id: goal.id, name: changes.name?.trim() }).catch((error: unknown) => {
      // On another phone or window, so that trying again would not help.
      isClosed = toAppError(error).additionalData?.reason === 'NOT_OPEN';
      // A goal closed elsewhere is logged as well, not just unexpected failures.
      Logger.error(error, {}, { squad: Squad.PFM, journey: Journey.SAVING_GOALS });
      // The bank may have stored it all the same.
      refetchActivitiesAndBalances();
      // Leads to one of the two alerts below and keeps the screen open.
      return undefined;
    });
    // The photo may have changed even if the rest has failed.
    if (form.avatar || form.removeAvatar)
      dispatch(setAvatarId({ accountId: goal.id, avatarId: result?.avatarId ?? '' }));
    // Of the three outcomes, just a result leaves the screen. A closed goal gets the text for a
    // forbidden action, as the usual one would invite another try in vain.
    if (result) runInFront(NavigationService.goBack);
    else if (isClosed) openErrorAlert({ errorCodeToTranslate: GqlErrorCodes.Forbidden });
    else openErrorAlert({ title: t('accounts.edit.error.title'), description: t('accounts.edit.error.description') });
  }

  // Save stays disabled while the name or target is invalid, judged on the merged form, so
  // untouched fields count too. Picking a pattern drops a newly chosen photo and asks for removal
  // if the goal has one stored, since a photo would otherwise go on covering the pattern. For the
  // same reason the picker marks no pattern while a photo is shown.
  return (
    <View style={styles.screen}>
      <TopNavBar leftComponent={BackButtonProps} centerComponent={t('accounts.edit.title')} />
      <UserInputTemplate
        keyboardShouldPersistTaps="handled"
        primaryBtn={{
          label: t('accounts.edit.save'),
          isLoading: isSubmitting,
          isDisabled: !isValidAccountName(form.name) || !isValidTarget(form),
          onPress: save,
        }}
      >
        <View style={styles.picture}>
          {photo ? (
            <Image
              accessible
              aria-label={t('accounts.avatar.chosenPhoto')}
              source={{ uri: photo }}
              style={StyleSheet.absoluteFill}
            />
          ) : (
            <BackgroundPattern type={convertStringToBackgroundPatternType(form.backgroundPattern)} />
          )}
        </View>
        <LookPicker
          pattern={photo ? undefined : form.backgroundPattern}
          onPattern={(backgroundPattern) =>
            change({ backgroundPattern, avatar: undefined, removeAvatar: Boolean(storedPhoto ?? goal.avatar) })
          }
          onPhoto={(avatar) => change({ avatar })}
        />
        <View style={styles.fields}>
          <FieldGroup isInset>
            <AccountNameInput name={form.name} onChange={(name) => change({ name })} />
            <TargetFields target={form} onChange={change} />
            {ruleNote && (
              <Text type="Label2LightGrey700" textAlign="center">
                {ruleNote}
              </Text>
            )}
          </FieldGroup>
        </View>
      </UserInputTemplate>
      <WhiteOverlay visible={isSubmitting} />
      {errorAlert}
    </View>
  );
}

/**
 * The photo fills the picture frame absolutely, so the hidden overflow is what cuts it to the
 * rounded corners.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.Primary.white },
  picture: {
    height: PICTURE_HEIGHT,
    marginHorizontal: Spacings.L,
    marginBottom: Spacings.M,
    borderRadius: Theme.borderRadius.xl,
    overflow: 'hidden',
  },
  fields: { marginTop: Spacings.XL },
});
