/*
 * Lists the customer's stored answer to each updatable question, with a card on why the bank asks
 * and a button to change the answers. It holds no data of its own: the answer map, the loading and
 * error flags and the handlers come in as props. Each stored answer is turned into a title and
 * value for the version in which it was given, and is marked when a newer version of the question
 * exists.
 */
import '../update/answerTexts';
import { StyleSheet, View } from 'react-native';
import { InvestmentAccountProfileQuestion as Q } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { NoteCard } from '#/designKit/insightsBox/NoteCard';
import { KeyValueField } from '#/designKit/keyValueField/KeyValueField';
import { Module } from '#/designKit/moduleContainer/Module';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { InvestmentProfileQuestionAnswerMap } from '../questions/questionAnswerMap';
import { deserializeMaxLossPercentage } from '../update/maxLossPercentage';
import { UPDATABLE_QUESTIONS } from '../update/questionOrder';
import { useAnswerText } from '../update/useAnswerText';
import { LoadingSkeletons } from './LoadingSkeletons';
import './texts';

/**
 * The employment module takes the same props, so a change here reaches both modules and the hooks
 * that build them.
 */
export type InvestmentProfileModuleProps = {
  onEditPress: () => void;
  questionAnswerMap: InvestmentProfileQuestionAnswerMap;
  isLoading: boolean;
  hasError: boolean;
  onErrorRetry: () => void;
};

/** The stored answers, in their own words. A question that has been reworded since asks to be answered again. */
export function InvestmentProfileModule({
  onEditPress,
  questionAnswerMap,
  isLoading,
  hasError,
  onErrorRetry,
}: InvestmentProfileModuleProps) {
  const t = useTranslation();
  const answerText = useAnswerText();

  // Loading wins over an error, so a retry that sets the loading flag shows skeletons in place of
  // the error block. The check comes after the hooks, which must run on each render.
  if (isLoading) return <LoadingSkeletons />;
  return (
    <Module headerTitle={t('investments.profile.hub.answers.title')}>
      {hasError ? (
        <ErrorBlock imageSize="MODULE" onRetryPress={onErrorRetry} />
      ) : (
        <>
          <NoteCard
            isVisible
            containerStyle={styles.note}
            title={t('investments.profile.hub.answers.tooltip')}
            description={t('investments.profile.hub.answers.tooltip.description')}
          />
          {UPDATABLE_QUESTIONS.map((question) => {
            // Undefined when the question has never been answered. The row is still drawn, with an
            // undefined answer and version passed to the text lookup.
            const stored = questionAnswerMap[question];
            // Only the maximum loss needs converting from its stored form, and only when there is
            // something stored.
            const answer =
              question === Q.MaximumLossPerYear && stored
                ? deserializeMaxLossPercentage(stored.answer)
                : stored?.answer;
            // The outdated label compares versions: stored 1 with latest 2 shows it, stored 2 with
            // latest 2 does not. An unanswered question gets no label.
            return (
              <View key={question}>
                <KeyValueField my="S" {...answerText(question, answer, stored?.version)} />
                {stored && stored.version < stored.latestVersion && (
                  <Text type="Label2MediumBrand" textAlign="right">
                    {t('investments.profile.label.outdated')}
                  </Text>
                )}
              </View>
            );
          })}
          <Button
            type="secondary"
            size="SM"
            mt="M"
            label={t('investments.profile.hub.answers.edit')}
            onPress={onEditPress}
          />
        </>
      )}
    </Module>
  );
}

const styles = StyleSheet.create({ note: { marginHorizontal: 0, marginBottom: Spacings.S } });
