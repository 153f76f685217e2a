import { useLocale } from '@/state/intl';

/** How the guest's language writes when something was bought. What has no date stays empty. */
export function useTransactionDateFormatters() {
  const { locale } = useLocale();
  const month = new Intl.DateTimeFormat(locale, { month: 'long' });
  const day = new Intl.DateTimeFormat(locale, {
    year: '2-digit',
    month: 'numeric',
    day: 'numeric',
  });
  const clock = new Intl.DateTimeFormat(locale, { hour: 'numeric', minute: '2-digit' });
  const write = (format: Intl.DateTimeFormat, timeStamp: string): string => {
    const date = new Date(timeStamp);
    return Number.isNaN(date.getTime()) ? '' : format.format(date);
  };
  return {
    getMonth: ({ timeStamp }: { timeStamp: string }) => write(month, timeStamp),
    formatTransactionDate: (timeStamp: string) => ({
      date: write(day, timeStamp),
      time: write(clock, timeStamp),
    }),
  };
}
