/** Colours of full-screen modals. */
export const modalTheme = {
  closeButtonBoxShadow: 'none',
  modalContentBackground: Styles.color.white,
  modalWrapperBackground: Styles.color.white,
} as const;
