import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { setTermsAndConditionsAcceptance } from '#/domain/rewards/zephyr/cashbackSlice';
import { createTestStore } from '#testing/createTestStore';
import { renderWithApp } from '#testing/renderWithApp';
import { ZephyrInputType } from '../membership/zephyrMembership';
import { SuccessModal, type SuccessModalRef } from './SuccessModal';

test('a finished linking leads on once, and the next one asks for the terms again', async () => {
  const store = createTestStore();
  store.dispatch(setTermsAndConditionsAcceptance(true));
  const isAccepted = () => store.getState().cashback.isTermsAndConditionsAccepted;
  const modal = createRef<SuccessModalRef>();
  const onConfirm = jest.fn(() => expect(isAccepted()).toBe(false));
  await renderWithApp(<SuccessModal ref={modal} inputType={ZephyrInputType.ADD} onConfirm={onConfirm} />, { store });

  await act(async () => modal.current?.isOpen());
  const done = screen.getByRole('button', { name: 'Done' });
  await fireEvent.press(done);
  await fireEvent.press(done);
  expect(onConfirm).toHaveBeenCalledTimes(1);
  expect(isAccepted()).toBe(false);
});
