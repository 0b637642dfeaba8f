import { fireEvent, screen } from '@testing-library/react-native';
import { Button } from '#/designKit/button/Button';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderWithApp } from '#testing/renderWithApp';
import { createPracticeClient } from '../../../../../bank/practice/client.ts';
import { RulesHub } from './RulesHub';
import { useCreditRules } from './useCreditRules';

const bank = withLocalBank();

function Page() {
  const rules = useCreditRules();
  return (
    <>
      <RulesHub {...rules} />
      <Button label="Read again" onPress={() => void rules.rulesRefetch()} />
    </>
  );
}

test('the card keeps its place while its rules are read again', async () => {
  const practice = createPracticeClient(bank.url);
  await practice.addFault({ kind: 'code', operation: 'RecurringRepayments' });
  await renderWithApp(<Page />, { store: await bindAs(bank, 'ada') });
  await screen.findByText('Try again', {}, { timeout: 10_000 });

  await practice.addFault({ kind: 'slow', operation: 'RecurringRepayments', ms: 1000 });
  await fireEvent.press(screen.getByText('Read again'));
  expect(screen.queryByText('Try again')).toBeNull();
  expect(screen.getByText('Repayment rules')).toBeOnTheScreen();
});
