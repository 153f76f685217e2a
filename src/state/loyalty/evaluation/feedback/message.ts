import { differenceInMinutes } from 'date-fns/differenceInMinutes';
import { parseISO } from 'date-fns/parseISO';

import { LoyaltyServiceMode, type LoyaltyPromotionType } from '@/generated/graphql-gateway/enums';
import type { MessageId } from '@/state/intl/format-message';

import { makeIncentiveOutOfDayPartMessage, type IncentiveFormatters } from '../../day-parts';
import { IncentiveEvaluationErrorCodes, type IncentiveEvaluationResult } from '../../incentives';

const Codes = IncentiveEvaluationErrorCodes;

interface Question {
  evaluationResult: IncentiveEvaluationResult;
  formatters: IncentiveFormatters;
  incentiveType: LoyaltyPromotionType;
  /** Named when they stand in the incentive's way. */
  cartEntries?: readonly { _id: string; name: string }[];
  /** Other wordings, by code, for where there is little room. */
  experimentalMessages?: Partial<Record<string, MessageId>>;
  /** Several days stand side by side, not one below the other. */
  isOneLine?: boolean;
}

type Values = Record<string, string | number>;

/** Which message it is depends on the code, so its values can't be checked by the compiler. */
const say = ({ formatters, incentiveType }: Question, id: MessageId, values?: Values): string =>
  (formatters.formatMessage as (message: { id: MessageId }, values: Values) => string)(
    { id },
    { incentiveType: incentiveType.toLowerCase(), ...values },
  );

type Describe = (question: Question) => string | undefined;

/** The engine's values have another form for each code, and may be missing. */
const targetOf = <T>({ evaluationResult }: Question) =>
  (evaluationResult.targetValue ?? undefined) as T | undefined;

const describeMinimumSpend: Describe = (question) => {
  const { evaluationResult, formatters, experimentalMessages } = question;
  const { currentValue, targetValue } = evaluationResult;
  if (typeof currentValue !== 'number' || typeof targetValue !== 'number') return undefined;
  return say(
    question,
    experimentalMessages?.[Codes.BELOW_MINIMUM_SPEND] ?? 'incentiveFeedbackSubtotal',
    {
      currentValue: formatters.formatDollars(currentValue),
      targetValue: formatters.formatDollars(targetValue),
      calculatedValue: formatters.formatDollars(targetValue - currentValue),
    },
  );
};

const describeDays: Describe = (question) => {
  const days = targetOf<string[]>(question);
  if (!days?.length) return undefined;
  const names = days.map((day) => say(question, day.toLowerCase() as MessageId));
  const isListed = names.length > 1 && !question.isOneLine;
  const targetValue = isListed ? `\n${names.join('\n')}` : names.join(', ');
  return say(question, 'incentiveFeedbackInvalidDay', { targetValue });
};

function toTimeToday(time: string): Date {
  const [hours = 0, minutes = 0, seconds = 0] = time.split(':').map(Number);
  const today = new Date();
  today.setHours(hours, minutes, seconds, 0);
  return today;
}

const describeTimes: Describe = (question) => {
  const { startTime, endTime } = targetOf<{ startTime?: string; endTime?: string }>(question) ?? {};
  if (!startTime || !endTime) return undefined;
  const { formatTime } = question.formatters;
  return say(question, 'incentiveFeedbackInvalidTime', {
    startTime: formatTime(toTimeToday(startTime)),
    endTime: formatTime(toTimeToday(endTime)),
  });
};

const describeEnd: Describe = (question) => {
  // A day without a time is that day on the guest's calendar.
  const end = parseISO(String(targetOf<{ endDate?: string }>(question)?.endDate));
  if (Number.isNaN(end.getTime())) return undefined;
  const endDate = question.formatters.formatDate(end);
  return say(question, 'incentiveFeedbackExpired', { endDate });
};

const describeServiceModes: Describe = (question) => {
  const modes = targetOf<string[]>(question);
  if (!modes?.length) return undefined;
  const id = modes.includes(LoyaltyServiceMode.DELIVERY) ? 'delivery' : 'pickUp';
  return say(question, 'incentiveFeedbackServiceMode', { targetValue: say(question, id) });
};

const describePaymentMethod: Describe = (question) => {
  const method = targetOf<string>(question);
  if (!method) return undefined;
  return say(
    question,
    question.experimentalMessages?.[Codes.INVALID_PAYMENT_METHOD] ??
      'incentiveFeedbackPaymentMethod',
    { targetValue: say(question, 'loyaltyPaymentMethod', { method }) },
  );
};

const describeCooldown: Describe = (question) => {
  const { currentValue, targetValue } = question.evaluationResult;
  const [now, end] = [currentValue, targetValue].map((value) => new Date((value ?? '') as string));
  const minutes = differenceInMinutes(end!, now!);
  if (Number.isNaN(minutes)) return undefined;
  const calculatedValue = Math.max(minutes, 0);
  return say(question, 'incentiveFeedbackWithinCooldown', { calculatedValue });
};

const describeDayPart: Describe = (question) => {
  type Target = Pick<
    Parameters<typeof makeIncentiveOutOfDayPartMessage>[0],
    'incentive' | 'dayParts'
  >;
  const target = targetOf<Partial<Target>>(question);
  return (
    target &&
    makeIncentiveOutOfDayPartMessage({
      incentive: target.incentive ?? {},
      // The engine may not know the restaurant's.
      dayParts: target.dayParts ?? [],
      formatters: question.formatters,
    })
  );
};

const always =
  (id: MessageId): Describe =>
  (question) =>
    say(question, id);

const DESCRIBE: Record<string, Describe> = {
  [Codes.BELOW_MINIMUM_SPEND]: describeMinimumSpend,
  [Codes.INVALID_DAY_OF_THE_WEEK]: describeDays,
  [Codes.INVALID_TIME_SPAN]: describeTimes,
  [Codes.INVALID_END_DATE]: describeEnd,
  [Codes.INVALID_SERVICE_MODE]: describeServiceModes,
  [Codes.INVALID_PAYMENT_METHOD]: describePaymentMethod,
  [Codes.WITHIN_COOL_DOWN_PERIOD]: describeCooldown,
  [Codes.OUT_OF_DAY_PART]: describeDayPart,
  [Codes.UNSATISFIED_CART_REQUIREMENTS]: (question) =>
    say(
      question,
      question.experimentalMessages?.[Codes.UNSATISFIED_CART_REQUIREMENTS] ??
        'incentiveFeedbackCartRequirement',
    ),
  [Codes.EXCEEDS_MAX_REDEMPTION]: always('incentiveFeedbackMaxRedemptions'),
  [Codes.INVALID_STORE_ID]: always('incentiveFeedbackInvalidStore'),
  [Codes.NOT_AVAILABLE_IN_STORE]: always('incentiveFeedbackNotAvailableInStore'),
  [Codes.OFFER_NOT_AVAILABLE]: always('incentiveFeedbackOfferNotAvailable'),
  [Codes.REWARD_NOT_AVAILABLE]: always('incentiveFeedbackRewardNotAvailable'),
};

/** The lines of the cart beside which the incentive can't stand. */
function namesInTheWay(question: Question): string {
  const excluded = new Set(targetOf<{ id: string }[]>(question)?.map(({ id }) => id));
  const lines = (question.cartEntries ?? []).filter(({ _id }) => excluded.has(_id));
  return lines.map(({ name }) => name).join(', ');
}

const isAboutOtherLines = ({ evaluationResult }: Question) =>
  evaluationResult.code === Codes.UNSATISFIED_CART_REQUIREMENTS_EXCLUSION;

/** Tells the guest in one sentence what is in an incentive's way. */
export function getEvaluationResultMessage(question: Question): string {
  const inTheWay = isAboutOtherLines(question) ? namesInTheWay(question) : '';
  if (inTheWay) {
    return `${say(question, 'incentiveFeedbackCartRequirementExclusion')} ${inTheWay}`;
  }
  const describe = DESCRIBE[question.evaluationResult.code];
  return describe?.(question) ?? say(question, 'incentiveFeedbackDefault');
}
