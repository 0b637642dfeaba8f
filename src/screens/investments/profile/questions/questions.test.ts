/*
 * Checks how versions, flags and stored answers combine, from the lookup of texts to the answers a
 * customer may change to. The cases run against the real translation map and only Logger.warn is
 * replaced, so a change to the horizon's versions or their order shows up here. Warnings count as
 * part of the result: the first two tables check what was logged as well as what was returned.
 */
import { InvestmentAccountProfileQuestion as Q } from '#/core/graphql/schema.generated';
import { Logger } from '#/core/log/Logger';
import { getVersionedQuestionAnswerTranslation } from './getVersionedQuestionAnswerTranslation';
import { getProfileQuestionUpdateOptionConstraint } from './optionSequences';
import { buildQuestionAnswerMap } from './questionAnswerMap';
import { getProfileQuestionLatestVersion } from './versionedTranslations';

/**
 * Only single-fund trading is on, which gives the horizon two versions.
 */
const flags = { invest_single_fund_trading: { enabled: true } };
const warn = jest.spyOn(Logger, 'warn').mockImplementation(() => {});
// mockClear forgets the recorded calls but keeps the silent implementation, so each case counts
// only its own warnings.
beforeEach(() => warn.mockClear());

// Version 0 stops silently at the check for a missing version, while -1 and 3 get past it and are
// reported.
test.each([
  ['no version', { question: Q.InvestmentHorizon, version: 0 }, undefined],
  ['a version before the first', { question: Q.InvestmentHorizon, version: -1 }, 'Expect version starts at 1.'],
  ['a version after the last', { question: Q.InvestmentHorizon, version: 3 }, 'Expect version range from 1-2'],
  ['a question without texts', { question: Q.Unknown, version: 1 }, undefined],
])('%s has no texts', (_, questionAnswer, complaint) => {
  expect(getVersionedQuestionAnswerTranslation(questionAnswer, flags)).toBeNull();
  const expected = complaint
    ? [[`getVersionedQuestionAnswerTranslation: ${complaint}`, { questionAnswer }, expect.anything()]]
    : [];
  // Comparing the whole list of calls also proves that nothing more was logged.
  expect(warn.mock.calls).toEqual(expected);
});

// MEDIUM belongs to version 1 of the horizon alone, so version 2 yields null and one warning. A
// number isn't looked up at all and yields null without one.
test.each([
  ['MEDIUM', 1, 'investments.profile.question.horizon.MEDIUM', 0],
  ['MEDIUM', 2, null, 1],
  // Every object has this member, and no question this answer.
  ['constructor', 1, null, 1],
  [0.2, 1, null, 0],
])('the answer %p to version %d reads %p', (answer, version, text, warnings) => {
  const translation = getVersionedQuestionAnswerTranslation({ question: Q.InvestmentHorizon, answer, version }, flags);
  expect(translation?.answer).toBe(text);
  expect(warn).toHaveBeenCalledTimes(warnings);
});

test('an answer stays readable when its version is no longer asked', () => {
  // OVER_5_YEARS exists only in version 2, which null flags leave out of what is asked.
  const stored = { question: Q.InvestmentHorizon, answer: 'OVER_5_YEARS', version: 2 };
  expect(getVersionedQuestionAnswerTranslation(stored, null)?.answer).toBe(
    'investments.profile.question.horizon.OVER_5_YEARS',
  );
});

test('the flags decide which version of a question is the latest', () => {
  const latest = (question: Q, of = flags) => getProfileQuestionLatestVersion(question, of);
  expect([latest(Q.InvestmentHorizon), getProfileQuestionLatestVersion(Q.InvestmentHorizon, null)]).toEqual([2, 1]);
  // Neither question has texts, yet only Unknown gives 0; the other counts as being at its first
  // version.
  expect([latest(Q.Unknown), latest(Q.SourceOfFundsConfirmation)]).toEqual([0, 1]);
});

// The columns are the current answer, the options still open and those closed.
test.each([
  ['LESS_THAN_1_YEAR', ['MORE_THAN_1_YEAR'], ['NONE']],
  ['MORE_THAN_1_YEAR', [], ['LESS_THAN_1_YEAR', 'NONE']],
  [undefined, ['MORE_THAN_1_YEAR', 'LESS_THAN_1_YEAR', 'NONE'], []],
])('from %p, experience can become %p', (answer, availableOptions, disabledOptions) => {
  expect(getProfileQuestionUpdateOptionConstraint(Q.InvestmentExperienceInSecuritiesTrading, answer)).toEqual({
    availableOptions,
    disabledOptions,
  });
});

test('stored numbers are numbers, with the version that is asked today', () => {
  const answers = [
    { question: Q.TotalNetWorth, answer: '3900000', version: 1 },
    { question: Q.InvestmentHorizon, answer: 'SHORT', version: 1 },
  ];
  expect(buildQuestionAnswerMap(answers, flags)).toEqual({
    [Q.TotalNetWorth]: { answer: 3900000, version: 1, latestVersion: 1 },
    [Q.InvestmentHorizon]: { answer: 'SHORT', version: 1, latestVersion: 2 },
  });
});
