import { useEffect, useRef, useState } from 'react';

import { useLoyaltyUserId } from '@/state/loyalty/use-loyalty-user';
import { useCognitoId } from '@/utils/cognito/use-cognito-id';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { isRecord, readStored, StorageKeys, WebLocalStorage } from '@/utils/local-storage';

/** Whose My Code this phone holds. */
interface Owner {
  loyaltyId: string;
  /** Of their session. */
  cognitoId: string | null;
}

const isOwner = (value: unknown): value is Owner =>
  isRecord(value) && typeof value.loyaltyId === 'string';

const readOwner = (): Owner | null =>
  readStored<Owner | null>(
    StorageKeys.IN_RESTAURANT_REDEMPTION_OWNER,
    (value): value is Owner => isOwner(value),
    null,
  );

/** The signed-in guest's loyalty id, also when the app starts without a network to ask who it is. */
export function useGuestLoyaltyId(): string | undefined {
  const { loyaltyUserId } = useLoyaltyUserId();
  const cognitoId = useCognitoId();
  const [owner] = useState(readOwner);
  const isOwnSession = cognitoId !== null && owner?.cognitoId === cognitoId;
  return loyaltyUserId ?? (isOwnSession ? owner.loyaltyId : undefined);
}

/** Runs `onChange` when somebody else has signed in. What is there without an owner stays. */
export function useOwner(loyaltyId: string | undefined, onChange: () => void): void {
  const cognitoId = useCognitoId();
  // A sign-out clears what is stored, while My Code lives on.
  const lastId = useRef<string>(undefined);
  const follow = useStableCallback((id: string) => {
    const ownerId = lastId.current ?? readOwner()?.loyaltyId;
    lastId.current = id;
    if (ownerId && ownerId !== id) onChange();
    WebLocalStorage.setItem(StorageKeys.IN_RESTAURANT_REDEMPTION_OWNER, {
      loyaltyId: id,
      cognitoId,
    });
  });
  useEffect(() => {
    if (loyaltyId) follow(loyaltyId);
  }, [loyaltyId, cognitoId, follow]);
}
