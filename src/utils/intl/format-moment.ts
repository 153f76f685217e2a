/** A moment as clocks show it in that zone. A device may not know the zone: then its own counts. */
export function formatMoment(
  moment: Date | string,
  locale: string,
  options: Intl.DateTimeFormatOptions,
): string {
  const date = new Date(moment);
  if (Number.isNaN(date.getTime())) return '';
  try {
    return new Intl.DateTimeFormat(locale, options).format(date);
  } catch {
    const { timeZone: _unknown, ...others } = options;
    return new Intl.DateTimeFormat(locale, others).format(date);
  }
}
