import { InvestmentRuleScreen } from './detail/InvestmentRuleScreen';
import { InvestmentRulesV2Screen } from './list/InvestmentRulesV2Screen';

export const screens = { InvestmentRulesV2: InvestmentRulesV2Screen, InvestmentRule: InvestmentRuleScreen };
