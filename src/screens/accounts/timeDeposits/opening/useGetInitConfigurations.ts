/*
 * Turns content strings into the starting currency, reward, amount and term of the deposit form.
 * The getters share `read`, parse what it returns and cope with an unusable string by themselves.
 * The currency has to be settled first, because the other getters take it as their argument.
 */
import '../rewards/texts';
import { leadingNumber } from '#/components/numbers/leadingNumber';
import { mapStringToEnum } from '#/components/strings/mapStringToEnum';
import { CurrencyCode, TimeDepositInterestType, TimeDepositProductTenorUnit } from '#/core/graphql/schema.generated';
import { useOptionalText } from '#/core/texts/optionalText';

const DEFAULT_PRINCIPAL = 1000;

/** The values that the form starts with. Editors set them as content strings. */
export function useGetInitConfigurations() {
  const optionalText = useOptionalText();
  const read = (name: string, denomination?: CurrencyCode) =>
    optionalText(`accounts.timeDeposit.openingV2.${name}`, { denomination }).trim();

  return {
    getInitDenomination(available: readonly CurrencyCode[], requested?: CurrencyCode): CurrencyCode {
      const candidate = requested ?? mapStringToEnum(read('init.denomination'), CurrencyCode) ?? CurrencyCode.HKD;
      // With USD as candidate and only HKD on offer this gives HKD; with nothing on offer the
      // candidate itself comes back.
      return available.includes(candidate) ? candidate : (available[0] ?? candidate);
    },

    getInitRewardType(denomination: CurrencyCode): TimeDepositInterestType {
      return (
        mapStringToEnum(read('init.rewardType', denomination), TimeDepositInterestType) ?? TimeDepositInterestType.Cash
      );
    },

    getInitPrincipalAmount(denomination: CurrencyCode): number {
      return leadingNumber(read('depositAmount.initPrincipal', denomination)) ?? DEFAULT_PRINCIPAL;
    },

    getInitTenor(denomination: CurrencyCode) {
      // '6|MONTH' gives 6 and MONTH. A plain '6' leaves the unit undefined, which `chooseOffer`
      // takes as any unit.
      const [tenor, unit] = read('init.tenor', denomination).split('|');
      return { initTenor: leadingNumber(tenor), initTenorUnit: mapStringToEnum(unit, TimeDepositProductTenorUnit) };
    },
  };
}
