import { Journey, Logger, Squad } from '#/core/log/Logger';
import { useOptionalText } from '#/core/texts/optionalText';
import './industryTexts';

/** The names of sectors and groups. A code that nobody has translated yet stands for itself. */
export function useIndustrySectorGroupTranslation() {
  const optionalText = useOptionalText();

  return (type: 'industrySector' | 'industryGroup', code: string | null | undefined): string => {
    if (!code) return '';
    const name = optionalText(`investments.stock.${type}.${code}`);
    if (name) return name;
    Logger.info(
      'Missing translation for IndustrySectorGroup',
      { type, code },
      { squad: Squad.INVESTMENTS, journey: Journey.INVESTMENT_APPLICATION },
    );
    return code;
  };
}
