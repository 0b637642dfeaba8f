/*
 * Lays out the FPS offer: logo, explanation, the identifier to be registered and a checkbox. It
 * holds no state of its own; the tick is reported through `onClickCheckbox`, and the caller keeps
 * it and passes it back as `isChecked`.
 */
import { Divider } from '#/designKit/divider/Divider';
import '../texts';
import { CheckboxItem } from '#/components/keyValueMenu/CheckboxItem';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { IdentifierKeyValueFields } from '#/domain/payments/payees/identifier/IdentifierKeyValueFields';
import type { PayeeIdentifier } from '#/domain/payments/payees/model/Payee';
import { FpsLogo } from '../FpsLogo';

type Props = {
  identifier: PayeeIdentifier;
  /** As the customer left it: a drawer mounts its content afresh at each opening. */
  isChecked?: boolean;
  onClickCheckbox: (isChecked: boolean) => void;
};

/**
 * The box starts ticked unless the caller says otherwise. `isChecked` goes in as `defaultChecked`,
 * a starting value, so remembering later ticks is up to the caller.
 */
export function FpsRegistrationContent({ identifier, isChecked = true, onClickCheckbox }: Props) {
  const t = useTranslation();
  const { selectOnScreenHeightSize } = useDimensions();
  // Medium and small screens share this size, leaving more room for the text and the checkbox.
  const compact = { width: 110, height: 100 };

  return (
    <>
      <FpsLogo
        imageStyle={selectOnScreenHeightSize({ LARGE: { width: 170, height: 160 }, MEDIUM: compact, SMALL: compact })}
      />
      <Text type="H2BoldBlack" role="heading" textAlign="center" mx="L">
        {t('payment.onboard.fpsRegistration.title')}
      </Text>
      <Text type="BodyLightGrey700" textAlign="center" mx="L" mt="S" mb="M">
        {t('payment.onboard.fpsRegistration.body')}
      </Text>
      <IdentifierKeyValueFields identifier={identifier} />
      <Divider mx="L" my="S" />
      <CheckboxItem
        label={t('payment.onboard.fpsRegistration.checkbox.label')}
        defaultChecked={isChecked}
        onChange={onClickCheckbox}
      />
    </>
  );
}
