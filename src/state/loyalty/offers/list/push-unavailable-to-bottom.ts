interface ListItem {
  /** Why it can't be used now. */
  inlineAlertMessage?: string | null;
}

const rank = (item: object): number => ((item as ListItem).inlineAlertMessage ? 1 : 0);

/** Sorts what can't be used now behind the rest. */
export const pushUnavailableOffersToBottom = (a: object, b: object): number => rank(a) - rank(b);
