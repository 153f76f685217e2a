import { followLink } from '@/components/marketing/follow-link';
import { ActionButton } from '@/ruv/components/action-button';
import { Center } from '@/ruv/components/box';
import { useAuthContext } from '@/state/auth';
import { toContentLink } from '@/utils/routing/content-link';

import type { Widget } from './widget';

/** What a page asks for, always in sight below it; members are asked for something else. */
export function FixedCallToActionWidget({
  fixedCallToActionContent,
}: Pick<Widget<'fixedCallToActionWidget'>, 'fixedCallToActionContent'>) {
  const { user } = useAuthContext();
  if (!fixedCallToActionContent) return null;
  return (
    <Center gap="$2" pt="$4" px="$4">
      {fixedCallToActionContent.map((entry, position) => {
        const [text, link] = user?.loyaltyId
          ? [entry.buttonTextAuthenticated, entry.linkAuthenticated]
          : [entry.buttonTextUnauthenticated, entry.linkUnauthenticated];
        // Some buttons are for members only, or for all others.
        if (!text?.locale) return null;
        return (
          <ActionButton
            key={position}
            width="$80"
            onPress={() => followLink(toContentLink(link?.locale))}
          >
            {text.locale}
          </ActionButton>
        );
      })}
    </Center>
  );
}
