export const isFrench = new URLSearchParams(window.location.search).get('language') === 'fr';

/** A sample text in the language of the page; French ones are the longest that screens show. */
export const say = (english: string, french: string): string => (isFrench ? french : english);
