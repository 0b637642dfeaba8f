/*
 * Asks the customer to confirm a programme, showing its name, the fee if one is passed, and a link
 * to the terms. It keeps no state of its own: visibility, loading and the callbacks come from the
 * caller. The presence of a fee also picks the note, since the wording for a first choice leaves
 * out the sentence on rewards already earned.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { TextWithTextLink } from '#/components/inlineText/TextWithTextLink';
import type { CvpProgramType } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { CustomMenuModal } from '#/designKit/blurModal/CustomMenuModal';
import { KeyValueField } from '#/designKit/keyValueField/KeyValueField';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { KivPlusBenefitsPill } from '#/domain/fx/flow/MarkupDiscountPill';
import { useKivPlusInfo } from '#/domain/rewards/kivPlus/useKivPlusInfo';
import { CVPSwitchingFee } from './CVPSwitchingFee';
import { useProgrammeText } from './useProgrammeText';

type Props = {
  isVisible: boolean;
  isLoading: boolean;
  programme: CvpProgramType;
  /** None for a first choice, which is always free. */
  fee?: { originalFee: number; chargingFee: number };
  onConfirm: () => void;
  onOpenTerms: () => void;
  onClose: () => void;
};

/**
 * What remains in sheet is isVisible, isLoading and onClose, handed straight to the modal. It is
 * spread before title and primaryBtn, so it cannot override those two.
 */
export function SelectionConfirmationModal({ programme, fee, onConfirm, onOpenTerms, ...sheet }: Props) {
  const t = useTranslation();
  const textOf = useProgrammeText();
  const { hasKivPlus } = useKivPlusInfo();
  // Resolved first because the same string fills {terms} in the sentence and serves as linkText,
  // so the two match in either language.
  const terms = t('cards.cvp3.selection.confirmation.terms.name');
  // The pill needs both the plan and a real reduction: 100 lowered to 40 shows it with the plan,
  // while 100 against 100, or a reduction without the plan, does not. The undefined test has to
  // come before the amounts are read.
  const isReducedByPlan = hasKivPlus && fee !== undefined && fee.chargingFee < fee.originalFee;

  return (
    <CustomMenuModal
      cancelLabel={t('common.cta.cancel')}
      {...sheet}
      title={t('cards.cvp3.selection.confirmation.title', { programme: textOf(programme, 'label') })}
      primaryBtn={{ label: t('common.cta.confirm'), onPress: onConfirm }}
    >
      <View style={styles.body}>
        <KeyValueField
          keyTitle={t('cards.cvp3.selection.confirmation.programme')}
          value={textOf(programme, 'name')}
          multipleLines
        />
        {fee && (
          <KeyValueField keyTitle={t('cards.cvp3.selection.confirmation.fee')} value={<CVPSwitchingFee {...fee} />} />
        )}
        {isReducedByPlan && (
          <KivPlusBenefitsPill
            description={t('cards.cvp3.selection.confirmation.kivPlus')}
            containerStyle={styles.pill}
          />
        )}
        <Text type="Label2LightGrey700">
          {t(fee ? 'cards.cvp3.selection.confirmation.note' : 'cards.cvp3.selection.confirmation.note.first')}
        </Text>
        <TextWithTextLink
          textType="Label2LightGrey700"
          text={t('cards.cvp3.selection.confirmation.terms', { terms })}
          link={{ linkText: terms, textType: 'Label2MediumGrey700', onPress: onOpenTerms }}
        />
      </View>
    </CustomMenuModal>
  );
}

const styles = StyleSheet.create({
  body: { gap: Spacings.M, paddingHorizontal: Spacings.L },
  pill: { alignSelf: 'flex-end' },
});
