import {
  useBirthdayLegalTextQuery,
  useSingleLoyaltyContentQuery,
} from '@/generated/sanity-graphql';

/** The legal texts of the loyalty programme. Their document has no fixed id: there is one. */
export function useLoyaltyContent() {
  const { data, loading } = useSingleLoyaltyContentQuery();
  const loyaltyContentId = data?.allLoyaltyContents[0]?._id ?? '';
  const { data: texts } = useBirthdayLegalTextQuery({
    variables: { loyaltyContentId },
    skip: loading || !loyaltyContentId,
  });
  return { birthdayLegalText: texts?.LoyaltyContent?.birthdayLegalText?.locale };
}
