/*
 * Shows the saved payment instructions in a card on the remittance hub. `useSavedInstructions`
 * joins the overseas and mainland lists under one status; the hub calls it and passes the result
 * in as `saved`, because it needs `isSettled` for the order of its cards too. From that status the
 * card picks its body: a failure, a skeleton, an invitation to set one up, or the list. The only
 * state held here is whether the list is opened in full.
 */
import './texts';
import '../texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GradientCircleIcon } from '#/components/gradientShapes/GradientCircleIcon';
import { joinLists } from '#/core/graphql/joinLists';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Divider } from '#/designKit/divider/Divider';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { Module } from '#/designKit/moduleContainer/Module';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import {
  openInstruction,
  type SavedInstruction,
  useInstructionLists,
} from '#/domain/remit/instructions/savedInstructions';
import { RemitInstructionListFooter } from '../instructions/RemitInstructionListFooter';
import { SavedInstructionList } from '../instructions/SavedInstructionList';
import { ShowMoreButton } from '../instructions/ShowMoreButton';

/**
 * With 3 instructions all are listed and there is no button; with 4 the last one waits behind
 * "Show more".
 */
const SHOWN_INSTRUCTIONS = 3;

/** The next one first, and those that have ended last. */
const byNextDay = (a: SavedInstruction, b: SavedInstruction) =>
  (a.nextInstanceDate ?? '9').localeCompare(b.nextInstanceDate ?? '9');

function RemitInstructionEmptyList({ onPress }: { onPress: () => void }) {
  const t = useTranslation();
  return (
    <View style={styles.empty}>
      <GradientCircleIcon
        iconName="recurring"
        backgroundGradient="RecurringRemit"
        iconSize={Spacings.ML}
        circleSize={Spacings.XXL}
      />
      <View style={styles.words}>
        <Text type="Label1BoldBlack">{t('remit.actionScreen.instructionList.empty.title')}</Text>
        <Text type="Label2LightGrey700">{t('remit.actionScreen.instructionList.empty.description')}</Text>
      </View>
      <Button
        type="secondary"
        size="SM"
        label={t('remit.actionScreen.instructionList.setup.button')}
        onPress={onPress}
      />
    </View>
  );
}

/** Both kinds, which show together. */
export function useSavedInstructions() {
  const { overseas, mainland } = useInstructionLists();
  const { items, ...status } = joinLists(overseas, mainland);
  // An instruction without a next date is compared as '9', which sorts behind any date that starts
  // with its year: '2031-04-02' comes before it. Two without a date compare as equal and keep
  // their order.
  return { instructions: items.sort(byNextDay), ...status };
}

type Props = {
  saved: ReturnType<typeof useSavedInstructions>;
  canSchedule: boolean;
  onPressNavigateRecurringRemit: () => void;
};

/** Without `canSchedule` nothing new is set up, but what the bank still pays can be seen and stopped. */
export function InstructionsModule({ saved, canSchedule, onPressNavigateRecurringRemit }: Props) {
  const t = useTranslation();
  const { instructions, isSettled, hasError, refetch } = saved;
  const [showsAll, setShowsAll] = useState(false);
  const isEmpty = instructions.length === 0;
  // An error keeps the card, so that the retry button can be reached. Without `canSchedule` the
  // card is also absent while the lists load, and appears once there is a row. The return stands
  // after the hooks, which have to run in every render.
  if (!canSchedule && isEmpty && !hasError) return null;

  function renderBody() {
    // The order of these checks matters. The invitation is reached only when both lists have
    // settled without an error, so it cannot say that nothing is saved when a list has merely
    // failed. If one list fails and the other has rows, the rows stay and the error goes below
    // them.
    const failure = hasError && <ErrorBlock imageSize="MODULE" onRetryPress={refetch} />;
    if (failure && isEmpty) return failure;
    if (!isSettled) return <SavedInstructionList isLoading onPressRemitInstruction={openInstruction} />;
    if (isEmpty) return <RemitInstructionEmptyList onPress={onPressNavigateRecurringRemit} />;
    // An end of `undefined` makes `slice` keep every row, which is how the opened list is shown.
    return (
      <>
        <SavedInstructionList
          remitInstructions={instructions.slice(0, showsAll ? undefined : SHOWN_INSTRUCTIONS)}
          isLoading={false}
          onPressRemitInstruction={openInstruction}
        />
        {instructions.length > SHOWN_INSTRUCTIONS && <ShowMoreButton isOpen={showsAll} onChange={setShowsAll} />}
        {failure}
        {canSchedule && (
          <>
            <Divider mx="L" />
            <RemitInstructionListFooter
              text={t('remit.actionScreen.instructionList.footer.slug')}
              onPress={onPressNavigateRecurringRemit}
            />
          </>
        )}
      </>
    );
  }

  return (
    <Module headerTitle={t('remit.hub.instructions')} moduleBodyStyle={styles.body}>
      {renderBody()}
    </Module>
  );
}

const styles = StyleSheet.create({
  body: { padding: 0, overflow: 'hidden' },
  empty: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM, padding: Spacings.M },
  words: { flex: 1 },
});
