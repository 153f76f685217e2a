import {
  isListOf,
  isRecord,
  readStored,
  StorageKeys,
  WebLocalStorage,
} from '@/utils/local-storage';

import type { UserQuest } from '../quests';

/** What a guest tells of themselves, as the steps of the profile's challenge name it. */
export enum UserJourneyFields {
  DateOfBirth = 'dob',
  ZipCode = 'zipCode',
  Email = 'email',
  PushNotification = 'pushNotification',
  PhoneNumber = 'phoneNumber',
}

export enum UserJourneySections {
  ProfileSetting,
  Communications,
}

export const USER_JOURNEY_FIELDS_BY_SECTION = {
  [UserJourneySections.ProfileSetting]: [UserJourneyFields.DateOfBirth, UserJourneyFields.ZipCode],
  [UserJourneySections.Communications]: [
    UserJourneyFields.Email,
    UserJourneyFields.PushNotification,
    UserJourneyFields.PhoneNumber,
  ],
} as const;

export type UserJourneyStep = NonNullable<UserQuest['steps']>[number];
export type UserJourneySteps = Partial<Record<UserJourneyFields, UserJourneyStep>>;

/** The steps that are taken on one page, by their fields. */
export function getUserJourneyStepsForSection(
  quest: Pick<UserQuest, 'steps'> | undefined,
  section: UserJourneySections,
): UserJourneySteps {
  const steps: UserJourneySteps = {};
  for (const field of USER_JOURNEY_FIELDS_BY_SECTION[section]) {
    steps[field] = quest?.steps?.find((step) => step.field === field);
  }
  return steps;
}

const isText = (value: unknown): value is string => typeof value === 'string';
const isListOfTexts = isListOf(isText);

const readSeenFields = () => readStored(StorageKeys.COMPLETED_USER_JOURNEY_FIELDS, isRecord, {});

function fieldsSeenBy(loyaltyId: string): string[] {
  const fields = readSeenFields()[loyaltyId];
  return isListOfTexts(fields) ? fields : [];
}

/** Whether this guest has been told on this device what the field has earned them. */
export const isCompletedFieldSeen = (loyaltyId: string, field: UserJourneyFields): boolean =>
  fieldsSeenBy(loyaltyId).includes(field);

export function markCompletedFieldAsSeen(loyaltyId: string, field: UserJourneyFields): void {
  if (isCompletedFieldSeen(loyaltyId, field)) return;
  WebLocalStorage.setItem(StorageKeys.COMPLETED_USER_JOURNEY_FIELDS, {
    ...readSeenFields(),
    [loyaltyId]: [...fieldsSeenBy(loyaltyId), field],
  });
}
