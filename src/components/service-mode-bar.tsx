export interface ServiceModeBarProps {
  hideTsm?: boolean;
  hideTopOrderStatusBar?: boolean;
  isInCart?: boolean;
}

/** Says under the header where and how the order is picked up. There are no orders yet. */
export function ServiceModeBar(_props: ServiceModeBarProps) {
  return null;
}
