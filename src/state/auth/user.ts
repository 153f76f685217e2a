import type { GetMeQuery } from '@/generated/graphql-gateway';

/** The signed-in guest, as the gateway knows them. */
export type User = NonNullable<GetMeQuery['me']>;
export type UserDetails = NonNullable<User['details']>;
