/*
 * Shows a sentence with a link to terms inside it. The wording, the link text and the address are
 * all text keys, so each can differ by language, and the defaults are those of the credit transfer
 * fee.
 */
import './texts';
import { translateWithJsx } from '#/components/inlineText/translateWithJsx';
import { useLaunchUrl } from '#/core/device/useLaunchUrl';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { ExternalLinkPopup } from '#/designKit/popupAlert/ExternalLinkPopup';
import { Text } from '#/designKit/text/Text';
import { TextLink } from '#/designKit/textLink/TextLink';

type Props = { titleTranslationKey?: TextKey; link?: TextKey; linkTextTranslationKey?: TextKey };

export function CreditTransferTncLink({
  titleTranslationKey = 'payment.creditTransferFee.applyTnc',
  link = 'payment.creditTransferFee.tnc.link',
  linkTextTranslationKey = 'payment.creditTransferFee.tnc',
}: Props) {
  const t = useTranslation();
  // One launcher serves both the link and the popup: a press hands it the address, and the popup
  // works from its state.
  const launcher = useLaunchUrl();
  const creditTransferFeeTnc = (
    <TextLink
      type="Label2MediumBlack"
      text={t(linkTextTranslationKey)}
      onPress={() => launcher.checkIfExternalUrl(t(link))}
    />
  );
  return (
    <>
      <Text type="Label2LightBlack">{translateWithJsx(t(titleTranslationKey), { creditTransferFeeTnc })}</Text>
      <ExternalLinkPopup launcher={launcher} />
    </>
  );
}
