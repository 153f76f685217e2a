interface Props {
  /** An ISO date-time. */
  dateString: string;
  showIcon?: boolean;
  onPress?: () => void;
}

/** Repeats the later time for which the order was put off. */
export function FutureOrderTimeCard(_props: Props) {
  return null;
}
