import { act, waitFor } from '@testing-library/react-native';

import type { User } from '@/state/auth';
import { useForm } from '@/utils/form';

import { renderInApp } from '../../../../tools/jest/render-in-app';

import { UserInfoForm } from './user-info-form';

const mockUseForm = useForm;
let mockForm: ReturnType<typeof useForm>;
jest.mock('./complete-phone', () => ({ CompletePhoneFromBrazeId: () => null }));
jest.mock('./user-info-fields', () => ({
  UserInfoFields() {
    mockForm = mockUseForm();
    return null;
  },
}));

it('keeps what the guest corrects while the account changes, and takes over the rest', async () => {
  const submit = jest.fn(async () => {});
  const known = { name: 'Ann', zipcode: '33126', phoneNumber: '+13055550100', dob: '1990-02-03' };
  const show = (details: object) => {
    const user = { cognitoId: 'ann', details: { email: 'ann@velkaro.example', ...details } };
    return <UserInfoForm user={user as User} onSubmit={submit} />;
  };
  const { rerender } = renderInApp(show(known));
  act(() => mockForm.setFieldValue('name', 'Ann Miller'));
  rerender(show({ ...known, name: 'Ann M', zipcode: '33132', defaultAccountIdentifier: 'new' }));
  await act(() => mockForm.submitForm());
  const saved = { name: 'Ann Miller', zipcode: '33132', defaultCheckoutPaymentMethodId: 'new' };
  expect(submit).toHaveBeenCalledWith(expect.objectContaining(saved));
});

it('says from the start what is wrong in the account, as nothing can be saved before', async () => {
  const known = { email: 'ann@velkaro.example', name: 'Ann', dob: '0000-00-00', phoneNumber: '1' };
  const user = { cognitoId: 'ann', details: known } as User;
  renderInApp(<UserInfoForm user={user} onSubmit={async () => {}} />);
  expect(mockForm.touched).toEqual({ dob: true });
  await waitFor(() => expect(mockForm.touched).toEqual({ dob: true, phoneNumber: true }));
});
