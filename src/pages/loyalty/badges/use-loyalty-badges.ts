import { useLoyaltyBadgesQuery, type LoyaltyBadgesQuery } from '@/generated/graphql-gateway';
import { useLocale } from '@/state/intl';
import { useLoyaltyUserId } from '@/state/loyalty/use-loyalty-user';
import type { RichTextBlock } from '@/utils/intl/content-locale';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { noop } from '@/utils/noop';

type GatewayBadge = NonNullable<NonNullable<LoyaltyBadgesQuery['loyaltyUserV2']>['badges']>[number];
type Language = 'en' | 'fr';
type RichText = Partial<Record<Language, RichTextBlock[] | null>> | null | undefined;

/** What a guest has achieved, or can. */
export interface AppLoyaltyBadge {
  id: string;
  /** Without it the badge is still to be earned. */
  earnedAt?: string | null;
  name?: string | null;
  description?: RichTextBlock[] | null;
  shortDescription?: RichTextBlock[] | null;
  imageId?: string | null;
  imageAlt?: string | null;
  /** The file that plays when it has just been earned. */
  lottie?: string | null;
  lockedCtaLink?: string | null;
  lockedCtaText?: string | null;
}

export const createBadge = (badge: GatewayBadge, language: Language): AppLoyaltyBadge => ({
  id: badge.id,
  earnedAt: badge.earnedAt,
  name: badge.name?.[language],
  description: (badge.description as RichText)?.[language],
  shortDescription: (badge.shortDescription as RichText)?.[language],
  imageId: badge.image?.[language]?.imageUrl,
  imageAlt: badge.image?.[language]?.imageAlt,
  lottie: badge.lottie,
  lockedCtaLink: badge.ctaLink?.[language],
  lockedCtaText: badge.ctaText?.[language],
});

/** All badges, earned or not. */
export function useGetLoyaltyBadges({ skip = false }: { skip?: boolean } = {}) {
  const { loyaltyUserId } = useLoyaltyUserId();
  const { language } = useLocale();
  const isSkipped = skip || !loyaltyUserId;
  const { data, loading, error, refetch } = useLoyaltyBadgesQuery({
    variables: { loyaltyId: loyaltyUserId ?? '', where: { fetchAll: true } },
    skip: isSkipped,
  });
  return {
    badges: data?.loyaltyUserV2?.badges?.map((badge) =>
      createBadge(badge, language === 'fr' ? 'fr' : 'en'),
    ),
    loading,
    error,
    refetch: useStableCallback(async () => {
      // A query that is skipped would still be sent.
      if (!isSkipped) await refetch().catch(noop);
    }),
  };
}
