/*
 * Lists what is known of the merchant on a card, leaving out the fields that are empty.
 */
import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { KeyValueField } from '#/designKit/keyValueField/KeyValueField';
import type { UpiPaymentData } from '#/domain/payments/transfers/PaymentData';

/**
 * The order here is the order on screen. Each name is both a key of `merchantInfo` and the end of
 * a text key, so a new one needs its `payment.upiPayment.field` text.
 */
const FIELDS = ['merchantName', 'merchantNameOther', 'subMerchantName', 'merchantCategory', 'merchantId'] as const;

export function UpiMerchantKeyValueFields({ identifier }: { identifier: UpiPaymentData['merchantInfo'] }) {
  const t = useTranslation();
  return (
    <Card disableShadow py="S">
      {FIELDS.filter((field) => identifier[field]).map((field) => (
        <KeyValueField
          key={field}
          px="M"
          py="XS"
          multipleLines
          dynamicFlex={{ key: 0 }}
          keyTitle={t(`payment.upiPayment.field.${field}`)}
          value={identifier[field]}
        />
      ))}
    </Card>
  );
}
