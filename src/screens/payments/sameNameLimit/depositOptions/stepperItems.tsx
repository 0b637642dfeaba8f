/*
 * Turns a translated text into stepper items, one for each line that `splitLines` returns, and can
 * place the account card among them.
 */
import { splitLines } from '#/components/strings/splitLines';
import type { DepositStep } from './DepositOption';
import type { KivAccountDetails } from './KivAccountDetailsCard';
import { KivAccountDetailsCard } from './KivAccountDetailsCard';

/**
 * The text "A\nB" gives `[{ title: 'A' }, { title: 'B' }]`, with no description or children.
 */
export const extractStepTitlesFromStr = (text: string): DepositStep[] => splitLines(text).map((title) => ({ title }));

/** The account's details stand under the first step. */
export const extractBankTransferStepperItems = (text: string, account?: KivAccountDetails): DepositStep[] =>
  extractStepTitlesFromStr(text).map((item, index) =>
    index === 0 && account ? { ...item, children: <KivAccountDetailsCard {...account} /> } : item,
  );
