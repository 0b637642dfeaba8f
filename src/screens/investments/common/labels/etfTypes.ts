import { InvestmentEtfTypeByKiv } from '#/core/graphql/schema.generated';

/** Both kinds need to be switched on before they are traded. */
export function getIsCryptoOrDerivatives(etfType: InvestmentEtfTypeByKiv | null | undefined) {
  const isCrypto = etfType === InvestmentEtfTypeByKiv.VaDerivativesEtf || etfType === InvestmentEtfTypeByKiv.VaSpotEtf;
  const isDerivatives = etfType === InvestmentEtfTypeByKiv.DerivativesEtf;
  return { isCrypto, isDerivatives, isCryptoOrDerivatives: isCrypto || isDerivatives };
}
