/** What the parts of a content page share. */
export const staticPageTheme = {
  expandedAccordionActiveAccentColor: Styles.color.primary,
  rowInversionBackgroundColor: Styles.color.black,
  rowInversionTextColor: Styles.color.white,
  backgroundColor: Styles.color.white,
} as const;
