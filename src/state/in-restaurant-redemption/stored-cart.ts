import {
  hasFields,
  isListOf,
  isNumber,
  isRecord,
  isText,
  type ShapeCheck,
} from '@/utils/local-storage';

import { ICartEntryType, type InRestaurantCart, type InRestaurantCartEntry } from './cart-entry';

const hasContent = hasFields<{ _id: string }>({ _id: isText });

const isEntry = (value: unknown): value is InRestaurantCartEntry => {
  const isEntryOfSomething = hasFields<InRestaurantCartEntry>({
    referenceId: isText,
    quantity: isNumber,
    type: isText,
    details: isRecord,
  });
  if (!isEntryOfSomething(value)) return false;
  const { offer, reward, engineReward } = value.details as Record<string, unknown>;
  return value.type === ICartEntryType.REWARD
    ? hasContent(reward) && hasFields<{ id: string }>({ id: isText })(engineReward)
    : hasContent(offer);
};

/** What an earlier run has left on My Code, if this version of the app can read it. */
export const isInRestaurantCart: ShapeCheck<InRestaurantCart> = isListOf(isEntry);
