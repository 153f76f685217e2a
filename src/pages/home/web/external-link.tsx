import type { ReactNode } from 'react';

import { VisuallyHidden } from '@/components/common/visually-hidden';
import { useFormatMessage } from '@/state/intl/format-message';

interface Props {
  href: string;
  title: string;
  'data-testid'?: string;
  children: ReactNode;
}

/** Leads out of the web page, which stays open. */
export const ExternalLinkView = ({
  accessibilityText,
  children,
  ...link
}: Props & { accessibilityText?: string }) => (
  <a {...link} target="_blank" rel="noopener noreferrer">
    {children}
    {accessibilityText ? <VisuallyHidden accessibilityLabel={accessibilityText} /> : null}
  </a>
);

export function ExternalLink(props: Props) {
  const formatMessage = useFormatMessage();
  return (
    <ExternalLinkView {...props} accessibilityText={formatMessage({ id: 'linkOpensInNewTab' })} />
  );
}
