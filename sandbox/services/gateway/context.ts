import type { MonthlyQuest } from '../../brand/loyalty';
import type { World } from '../../core/service';
import type { PoolUser } from '../identity/user-pool';

import { startAchievements } from './achievements';
import { Guest } from './guest';
import type { OrderSelection, Time } from './records';
import { refuse } from './refuse';

/** Everything that the gateway remembers between calls. */
export class Memory implements Time {
  readonly guests = new Map<string, Guest>();
  readonly selections = new Map<string, OrderSelection>();
  readonly usedCodes = new Set<string>();
  readonly signUps = new Map<string, { email: string; readyAt: number }>();
  /** The one-time codes that are under way, by e-mail address. */
  readonly codes = new Map<string, { expires: number; triesLeft: number }>();

  /** How many of the next pricings fail, for all guests together. */
  priceErrors = 0;
  monthlyQuest: MonthlyQuest = 'points';

  constructor(readonly world: World) {}

  takePriceError(): boolean {
    if (!this.priceErrors) return false;
    this.priceErrors -= 1;
    return true;
  }

  now = (): Date => this.world.clock.now();
  iso = (offsetMs = 0): string => new Date(this.now().getTime() + offsetMs).toISOString();

  guestOf(user: PoolUser): Guest {
    let guest = this.guests.get(user.id);
    if (!guest) {
      this.guests.set(user.id, (guest = new Guest(user, this)));
      startAchievements(guest);
    }
    return guest;
  }
}

/** One call: who makes it, from where. */
export interface Call {
  memory: Memory;
  user: PoolUser | undefined;
  region: 'US' | 'CA';
  language: 'en' | 'fr';
}

const refuseAccount = () => refuse('FORBIDDEN', 'Another account', { statusCode: 403 });

/** The signed-in guest. Without a token that holds, nobody gets anything of an account. */
export function guestOf({ user, memory }: Call, userId?: string | null): Guest {
  if (!user) throw refuse('UNAUTHENTICATED', 'Not signed in', { statusCode: 401 });
  if (userId && userId !== user.id) throw refuseAccount();
  return memory.guestOf(user);
}

/** An account's loyalty data is for that guest alone. */
export function loyaltyGuestOf(call: Call, loyaltyId: string): Guest {
  const guest = guestOf(call);
  if (guest.loyaltyId !== loyaltyId) throw refuseAccount();
  return guest;
}
