/*
 * Lets the customer name the loan, with a live preview and a character counter. The text is held
 * by the parent, and each keystroke goes up through onAddNameChangeText. Next is blocked while the
 * name is blank or already taken.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { EntityListingPreview } from '#/components/pressableCard/EntityListingPreview';
import { useTranslation } from '#/core/texts/useTranslation';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { TextInput } from '#/designKit/textInput/TextInput';
import { Spacings } from '#/designKit/theme/Spacings';
import { LoanStepPage } from '#/domain/loans/application/LoanStepPage';

const MAX_LENGTH = 20;

/**
 * Cuts before trimming, so the result neither exceeds 20 characters nor ends in a space: "Kitchen
 * renovations 2" is cut after the space and becomes "Kitchen renovations".
 */
export const toLoanName = (text: string) => text.slice(0, MAX_LENGTH).trim();

/**
 * For comparison only: " Car " and "car" count as the same name, and a name made of spaces becomes
 * empty, which disables the button. The text shown and counted stays as typed.
 */
const plain = (name: string) => name.trim().toLowerCase();

type Props = {
  name: string;
  title: string;
  btnTestId?: string;
  reservedNames?: readonly string[];
  onAddNameChangeText: (name: string) => void;
  onNextPress: () => void;
};

export function CashLocAddName({
  name,
  title,
  btnTestId,
  reservedNames = [],
  onAddNameChangeText,
  onNextPress,
}: Props) {
  const t = useTranslation();
  const isTaken = reservedNames.map(plain).includes(plain(name));
  return (
    <LoanStepPage
      title={t('loanOnCard.addName.heading')}
      primaryBtn={{
        label: t('common.cta.next'),
        testID: btnTestId,
        isDisabled: !plain(name) || isTaken,
        onPress: onNextPress,
      }}
    >
      <View style={styles.preview}>
        <EntityListingPreview name={name} />
      </View>
      <View style={styles.field}>
        <FieldGroup>
          <TextInput
            autoFocus
            title={title}
            value={name}
            maxLength={MAX_LENGTH}
            helperText={`${name.length}/${MAX_LENGTH}`}
            errorMessage={isTaken ? t('loanOnCard.addName.taken') : undefined}
            onChangeText={onAddNameChangeText}
          />
        </FieldGroup>
      </View>
    </LoanStepPage>
  );
}

const styles = StyleSheet.create({ preview: { alignItems: 'center' }, field: { margin: Spacings.L } });
