import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { User } from '@/state/auth';
import { useLocale } from '@/state/intl';
import { useFormatMessage } from '@/state/intl/format-message';
import { deepEqual } from '@/utils/equality';
import { Form, useForm } from '@/utils/form';
import { POSSIBLE_DEFAULT_OR_EMPTY_DOB_VALUES } from '@/utils/form-validation/rules';

import { CompletePhoneFromBrazeId } from './complete-phone';
import { findPhoneError, getFormErrors } from './get-form-errors';
import { UserInfoFields } from './user-info-fields';
import { getInitialValues, toUserInfo, type UserInfoFormValues } from './user-info-values';

interface PhoneCheckProps {
  onCheck: (error: string | undefined) => void;
}

/** Checks the number while it is typed. */
function PhoneCheck({ onCheck }: PhoneCheckProps) {
  const formatMessage = useFormatMessage();
  const { region } = useLocale();
  const { phoneNumber } = useForm().values as UserInfoFormValues;
  useEffect(() => {
    let isLatest = true;
    void findPhoneError(phoneNumber, { formatMessage, region }).then((error) => {
      if (isLatest) onCheck(error);
    });
    return () => {
      isLatest = false;
    };
  }, [phoneNumber, region, formatMessage, onCheck]);
  return null;
}

/** What changes in the account meanwhile fills only what the guest has left as it was. */
function AccountChanges({ account }: { account: UserInfoFormValues }) {
  const { values, setFieldValue } = useForm();
  const filled = useRef(account);
  const fill = useEffectEvent(() => {
    const before = filled.current;
    filled.current = account;
    for (const name of Object.keys(account) as (keyof UserInfoFormValues)[]) {
      const hasChanged = !deepEqual(account[name], before[name]);
      if (hasChanged && deepEqual(values[name], before[name])) setFieldValue(name, account[name]);
    }
  });
  // A load brings the same account as another object.
  const latest = JSON.stringify(account);
  useEffect(() => fill(), [latest]);
  return null;
}

/** What the account has wrong keeps everything else from being saved, so it shows at once. */
function AccountErrors({ account }: { account: UserInfoFormValues }) {
  const { errors, values, setFieldTouched } = useForm();
  const show = useEffectEvent(() => {
    for (const name of Object.keys(account) as (keyof UserInfoFormValues)[]) {
      if (errors[name] && deepEqual(values[name], account[name])) setFieldTouched(name, true);
    }
  });
  // The phone number's check takes longer than the rest.
  useEffect(() => show(), [errors.phoneNumber]);
  return null;
}

interface UserInfoFormProps {
  user: User | null;
  onSubmit: (values: Awaited<ReturnType<typeof toUserInfo>>) => Promise<void>;
  readOnly?: boolean;
  isLoading?: boolean;
}

function StartedForm({
  initialValues,
  onSubmit,
  ...state
}: Omit<UserInfoFormProps, 'user'> & {
  initialValues: UserInfoFormValues;
  isDobKnown: boolean;
}) {
  const formatMessage = useFormatMessage();
  const { region } = useLocale();
  const [phoneError, setPhoneError] = useState<string>();

  const submit = async (values: UserInfoFormValues) => {
    // The last digit may have been typed right before.
    const error = await findPhoneError(values.phoneNumber, { formatMessage, region });
    setPhoneError(error);
    if (!error) await onSubmit(await toUserInfo(values));
  };
  return (
    <Form
      initialValues={initialValues}
      validate={(values) => getFormErrors(values, { formatMessage, region, phoneError })}
      onSubmit={submit}
    >
      <AccountChanges account={initialValues} />
      <AccountErrors account={initialValues} />
      <CompletePhoneFromBrazeId />
      <PhoneCheck onCheck={setPhoneError} />
      <UserInfoFields {...state} />
    </Form>
  );
}

/** The guest's details, to correct. */
export function UserInfoForm({ user, ...form }: UserInfoFormProps) {
  return (
    <StartedForm
      key={user?.cognitoId}
      initialValues={getInitialValues(user)}
      isDobKnown={!POSSIBLE_DEFAULT_OR_EMPTY_DOB_VALUES.includes(user?.details?.dob)}
      {...form}
    />
  );
}
