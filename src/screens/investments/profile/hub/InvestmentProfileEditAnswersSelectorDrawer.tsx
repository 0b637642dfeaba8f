/*
 * Lets the customer tick the profile answers that need changing and takes the ticked questions to
 * the update flow. Each opening asks the bank which questions may be updated, and a question is
 * locked by that reply or because its current answer leaves no other option. Locked questions show
 * a lock button in place of a checkbox, which opens a second drawer with the reason. Ticks are
 * kept as they were made, and locked ones are filtered out on render, so a late reply still takes
 * effect.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '#/components/checkbox/Checkbox';
import { InvestmentAccountProfileQuestion as Q } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { type RouteName, Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { IconButton } from '#/designKit/iconButton/IconButton';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { getProfileQuestionUpdateOptionConstraint } from '../questions/optionSequences';
import type { InvestmentProfileQuestionAnswerMap } from '../questions/questionAnswerMap';
import { deserializeMaxLossPercentage } from '../update/maxLossPercentage';
import { UPDATABLE_QUESTIONS, type UpdatableQuestion } from '../update/questionOrder';
import { useAnswerText } from '../update/useAnswerText';
import { useIneligibleQuestionForEdit } from '../update/useIneligibleQuestionForEdit';
import { useQuestionRestrictedInfo } from './useQuestionRestrictedInfo';
import './texts';

/** No other answer is left to choose. */
function isAtTheTop(question: Q, stored: InvestmentProfileQuestionAnswerMap[Q]): boolean {
  // An answer that is missing or was given to an older wording never counts as being at the top.
  // With version 1 stored and 2 the latest this returns false, so the question stays open even if
  // its answer leaves no other option.
  if (!stored || stored.version < stored.latestVersion) return false;
  // Without a constraint the optional chain gives undefined, which is not 0, so the question is
  // not locked. Only an empty list of options locks it.
  return getProfileQuestionUpdateOptionConstraint(question, String(stored.answer))?.availableOptions.length === 0;
}

export type InvestmentProfileEditAnswersSelectorDrawerProps = {
  isVisible: boolean;
  onDismiss: () => void;
  questionAnswerMap: InvestmentProfileQuestionAnswerMap;
  /** Where the update leads back to. */
  route: RouteName;
};

export function InvestmentProfileEditAnswersSelectorDrawer({
  isVisible,
  onDismiss,
  questionAnswerMap,
  route,
}: InvestmentProfileEditAnswersSelectorDrawerProps) {
  const t = useTranslation();
  const answerText = useAnswerText();
  const { evaluateQuestionsUpdatePermission, errorAlert } = useIneligibleQuestionForEdit(questionAnswerMap);
  const { restrictedInfoTranslation, onPressRestrictedInfo, moreInfoDrawer } =
    useQuestionRestrictedInfo(questionAnswerMap);
  // Holds the raw ticks in the order they were made, and may include questions that have been
  // locked since. Use toUpdate for anything that leaves the drawer.
  const [selected, setSelected] = useState<readonly UpdatableQuestion[]>([]);
  // Empty until the first reply, so up to then only the check on the stored answer can lock a
  // question.
  const [restricted, setRestricted] = useState<readonly Q[]>([]);

  // As an effect event this can call the current permission function without being a dependency,
  // so the effect below runs when visibility changes and not on each render.
  const checkPermissions = useEffectEvent(async () => {
    const questions = [...UPDATABLE_QUESTIONS];
    const { data } = await evaluateQuestionsUpdatePermission({ variables: { input: { questions } } });
    // A reply without data counts as an empty list, which also clears the locks from an earlier
    // opening.
    const permissions = data?.investmentAccountProfileQuestionUpdatePermissions ?? [];
    // Only questions reported as not eligible are locked. One that the reply leaves out stays
    // open.
    setRestricted(permissions.filter(({ isEligible }) => !isEligible).map(({ question }) => question));
  });
  useEffect(() => {
    // Without the list every question can be ticked, and the bank refuses what it has to.
    if (isVisible) checkPermissions().catch(() => undefined);
  }, [isVisible]);

  // Builds on the current state, so quick taps don't overwrite each other. From [A], ticking B
  // gives [A, B], and pressing A again then gives [B].
  const toggle = (question: UpdatableQuestion) =>
    setSelected((current) =>
      current.includes(question) ? current.filter((other) => other !== question) : [...current, question],
    );

  const isLocked = (question: UpdatableQuestion) =>
    restricted.includes(question) || isAtTheTop(question, questionAnswerMap[question]);
  // What is locked may have been ticked before the bank said so.
  const toUpdate = selected.filter((question) => !isLocked(question));

  // Closes the drawer and clears the ticks before leaving, so that coming back does not find it
  // open with old choices. Clearing is harmless to the navigation below, because toUpdate was
  // computed during render and keeps its value. Dismissing the drawer does not pass through here,
  // so the ticks then remain while the component stays mounted.
  function update() {
    onDismiss();
    setSelected([]);
    NavigationService.navigateWithParams(Routes.InvestmentProfileUpdateFlowScreen, {
      selectedQuestions: toUpdate,
      originRoute: route,
    });
  }

  return (
    <>
      <ScrollViewDrawer
        isVisible={isVisible}
        onDismiss={onDismiss}
        title={t('investments.profile.hub.drawer.title')}
        contentContainerStyle={styles.rows}
        primaryBtn={{ label: t('common.cta.continue'), onPress: update, isDisabled: toUpdate.length === 0 }}
      >
        <InsightsBox
          isVisible
          type="blue"
          hasPointer={false}
          description={t('investments.profile.hub.drawer.banner')}
        />
        {UPDATABLE_QUESTIONS.map((question) => {
          const stored = questionAnswerMap[question];
          // The maximum loss is stored in another form than the one the answer text takes, so it
          // is converted first. A question never answered passes undefined on.
          const answer =
            question === Q.MaximumLossPerYear && stored ? deserializeMaxLossPercentage(stored.answer) : stored?.answer;
          const { keyTitle, value } = answerText(question, answer, stored?.version);
          if (!isLocked(question)) {
            return (
              <Checkbox
                key={question}
                checkOnRight
                checked={selected.includes(question)}
                onChange={() => toggle(question)}
                text={keyTitle}
                description={value}
                containerStyle={styles.row}
              />
            );
          }
          // A locked row has no checkbox and cannot be toggled. It still shows the stored answer,
          // and its only action is to ask for the reason.
          return (
            <View key={question} style={[styles.row, styles.restricted]}>
              <View style={styles.texts}>
                <Text type="Label1LightGrey700">{keyTitle}</Text>
                <Text type="Label2LightGrey700">{value}</Text>
              </View>
              <IconButton
                icon="lockOn"
                size={Spacings.ML}
                aria-label={t('investments.profile.hub.drawer.restricted')}
                onPress={() => onPressRestrictedInfo(question)}
              />
            </View>
          );
        })}
      </ScrollViewDrawer>
      <ScrollViewDrawer
        isVisible={moreInfoDrawer.isVisible}
        onDismiss={moreInfoDrawer.hide}
        title={t('investments.profile.hub.restricted.title')}
        scrollViewProps={{ tabIndex: 0 }}
      >
        <Text type="BodyLightGrey700" mx="L" mb="L">
          {restrictedInfoTranslation ? t(restrictedInfoTranslation) : ''}
        </Text>
      </ScrollViewDrawer>
      {errorAlert}
    </>
  );
}

/**
 * Open and locked rows share the row style, so a question keeps its height and padding when a late
 * reply locks it.
 */
const styles = StyleSheet.create({
  rows: { paddingHorizontal: Spacings.L, gap: Spacings.S },
  row: { minHeight: 56, paddingVertical: Spacings.S, paddingHorizontal: Spacings.SM },
  restricted: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: Theme.borderRadius.l,
    backgroundColor: Colors.Supporting.grey100,
  },
  texts: { flex: 1 },
});
